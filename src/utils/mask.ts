/** 138****0001 */
export function maskPhone(phone: string): string {
  return phone && `${phone.slice(0, 3)}****${phone.slice(-4)}`
}

/** 138****0001; what holds no mobile number shows whole. */
export function maskMobile(phone: string): string {
  return phone.replace(/(\d{3})\d{4}(\d{4})/, '$1****$2')
}

/** 东莞市****限公司, 自****业 */
export function maskCompany(name: string): string {
  // The server may have masked it.
  if (!name || name.includes('****'))
    return name || ''
  const shown = name.length > 6 ? 3 : 1
  return `${name.slice(0, shown)}****${name.slice(shown).slice(-shown)}`
}

/** 陈**, however long the name is */
export function maskName(name: string): string {
  return name ? `${name.slice(0, 1)}**` : ''
}
