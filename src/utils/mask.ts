/** 138****0001, however it's written */
export function maskPhone(phone = ''): string {
  const plain = phone.replace(/[^\d+*]/g, '')
  return plain && `${plain.slice(0, 3)}****${plain.slice(7).slice(-4)}`
}

/** The same for mobile numbers alone: a landline, whose area code stands apart, and what holds no number show whole. */
export function maskMobile(phone = ''): string {
  return phone.replace(/\d(?:[\s.()\p{Pd}\p{Cf}]*\d){10,}/gu, (number) => {
    const [landline] = number.match(/^0[1-9]\d*\D+\d(?:\D*\d){6,7}(?!\d)/) ?? []
    return landline ? landline + maskMobile(number.slice(landline.length)) : maskPhone(number)
  })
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
