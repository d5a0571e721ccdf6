/** 138****0001 */
export function maskPhone(phone: string): string {
  return phone && `${phone.slice(0, 3)}****${phone.slice(-4)}`
}

/** 东莞市****限公司 */
export function maskCompany(name: string): string {
  return name ? `${name.slice(0, 3)}****${name.slice(-3)}` : ''
}

/** 陈 */
export function maskName(name: string): string {
  return name ? `${name.slice(0, 1)}**` : ''
}
