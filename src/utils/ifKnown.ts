/** Writes a text such as ifKnown`${area}㎡`: nothing, where one of its parts is missing. */
export function ifKnown(texts: TemplateStringsArray, ...parts: (number | string)[]): string {
  return parts.includes('') ? '' : String.raw({ raw: texts }, ...parts)
}
