/** On what terms an employer gets a job seeker's contact. */
export interface ContactTerms {
  /** the membership that counts */
  type: string
  /** free chances left */
  lavecount?: number | string
  /** goes back with the purchase */
  showType: string
}

const members = ['exclusivemember', 'diamondmember', 'platinumemember']
const reasons: Record<string, string> = {
  nopermission: '您所在的企业管理员未授权您使用会员权益',
  expiredmember: '您所在企业的会员已过期',
}

/** What an employer is told before buying a contact; what stands between asterisks is set off. */
export function contactPriceLines({ type, lavecount }: ContactTerms): string[] {
  const price = '此次购买简历将扣取*15*积分'
  const [member, count] = [members.includes(type), Number(lavecount ?? 0)]
  if (count < 0 || !(member || type in reasons))
    return ['您所在企业的还不是平台会员', price]
  if (count)
    return ['您确定要购买此简历吗?', `${member ? '您所在企业账号还剩' : '您当前账号还剩'}*${count}次*免费机会`, '此次购买简历将扣取*1次*免费机会']
  return [reasons[type] ?? '您当前账号已无免费次数', price]
}
