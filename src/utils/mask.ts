/** 138****0001 */
export function maskPhone(phone: string): string {
  return phone && `${phone.slice(0, 3)}****${phone.slice(-4)}`
}

/** 138****0001; what holds no mobile number shows whole. */
export function maskMobile(phone: string): string {
  return phone.replace(/(\d{3})\d{4}(\d{4})/, '$1****$2')
}

/** 东莞市****限公司 */
export function maskCompany(name: string): string {
  return name ? `${name.slice(0, 3)}****${name.slice(-3)}` : ''
}

/** 陈**, however long the name is */
export function maskName(name: string): string {
  return name ? `${name.slice(0, 1)}**` : ''
}
