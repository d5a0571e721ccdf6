/** Writes a text such as ifKnown`${area}㎡`: nothing, where one of its parts is missing. */
export function ifKnown(texts: TemplateStringsArray, ...parts: (number | string)[]): string {
  return parts.includes('') ? '' : String.raw({ raw: texts }, ...parts)
}

/** What is known of something in one line. Where that is too short, it breaks after a dot. */
export function dotted(...parts: (string | number | false | undefined)[]): string {
  return parts.filter(Boolean).join('·\u200B')
}

/** The record without what the server has left empty, so that defaults take its place. */
export function withoutEmpty<T>(record: T): T {
  return JSON.parse(JSON.stringify(record), (_, value) => value === '' ? undefined : value)
}
