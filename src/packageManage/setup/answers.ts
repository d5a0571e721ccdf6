/** What a user has told the platform, with its answer. */
export interface Answered {
  id: number
  content: string
  images?: string[]
  create_at: string
  /** empty until there is one */
  reply: string
  reply_at: string
}
