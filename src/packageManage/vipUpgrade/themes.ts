export interface Theme {
  text: string
  /** of the chosen tab's text */
  accent: string
  /** of the title bar and the page below it */
  ground: string
  /** the page doesn't fade */
  flat?: boolean
}
