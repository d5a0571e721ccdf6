import type { Comment, CommentPage } from '@/composables/comments'
import type { Paged } from '@/utils/script/table'
import { get, getAll, getOne, post } from '@/utils/script/table'

/** What every screen knows of an article. */
export interface NewsBrief {
  id: number
  title: string
  /** a summary, plain text */
  newsdesc: string
  local_url: string
}

/** An article as lists show it. */
export interface NewsArticle extends NewsBrief {
  cat_name: string
  /** the colours of its category: of the ground and of the word on it */
  bgcolour: string
  colour: string
  /** when it came out, as it is shown */
  datetime: string
  read: number
  /** the same in the international edition's lists */
  true_read?: number
}

export interface NewsDetail extends NewsBrief {
  /** where it comes from; empty: from the platform */
  author: string
  create_at: string
  read: number
  /** HTML */
  content: string
  /** 1: among the user's favourites */
  collect: number
}

export interface NewsCategory {
  id: number
  cat_name: string
}

export const base = {
  getCategory: getAll<NewsCategory[]>('/api/v3.(En)news/getCategory', 'data'),
  getItem: get<Paged<NewsArticle>>('/api/v3.news/getItem', 'data'),
  getEnItem: get<Paged<NewsArticle>>('/api/v3.Ennews/getItem', 'data'),
  getDetail: getOne<NewsDetail>('/api/v3.(En)news/getDetail', 'data'),
  getComment: get<CommentPage>('/api/v3.(En)news/getComment', 'data'),
}

/** `code` is always an article's id. */
export const auth = {
  addCollect: post('/api/v3.auth.(En)news/addCollect', 'always', { loading: true }),
  delCollect: post('/api/v3.auth.(En)news/delCollect', 'always', { loading: true }),
  addComment: post<Comment>('/api/v3.auth.(En)news/addComment', 'toast', { loading: true, adds: true }),
  delComment: post('/api/v3.auth.(En)news/delComment', 'toast', { loading: true }),
}

export function sourceOf({ author }: NewsDetail): string {
  return author || 'Korvane'
}
