/** 138****0001 */
export function maskPhone(phone: string): string {
  return phone && `${phone.slice(0, 3)}****${phone.slice(-4)}`
}
