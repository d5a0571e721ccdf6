import type { SuggestionSet } from './search'

/** The texts to search for instead of what is typed: of each record the words that hold it. */
export function textsOf({ company, product, jobcate, order, center }: SuggestionSet, typed: string): string[] {
  const fitting = (first: string | undefined, second: string) => first?.includes(typed) ? first : second
  return [...new Set([
    ...(company || []).map(({ alias, name }) => fitting(alias, name)),
    ...(product || []).map(({ pro_name, pro_model }) => fitting(pro_name, pro_model)),
    ...(jobcate || []).map(({ title }) => title),
    ...(order || []).map(({ title }) => title),
    ...(center || []).map(({ company, username }) => fitting(company, username)),
  ])]
}

/** A text cut where the keyword stands in it, whatever its case: every second piece is the keyword. */
export function highlightKeyword(text: string, keyword: string): string[] {
  return text.split(new RegExp(`(${keyword.replace(/[$()*+.?[\\\]^{|}]/g, '\\$&')})`, 'i'))
}
