import type { ResumeTerms } from './chat'

const members = ['exclusivemember', 'diamondmember']
const reasons: Record<string, string> = {
  expiredmember: '您的会员已过期',
  registermember: '您还不是会员',
  goldmedalmember: '金牌会员无查看简历权限',
}

/** What an employer is told in a chat before buying a resume; what stands between asterisks is set off. */
export function chatPriceLines({ type, lavecount, totalcount }: ResumeTerms): string[] {
  const isMember = members.includes(type)
  if (isMember && Number(lavecount) > 0)
    return ['您确定要购买此简历吗?', `您当前账号还剩*${lavecount}次*免费机会`, '此次购买简历将扣取*1次*免费机会']
  const reason = isMember ? `您今年已免费获取*${totalcount || 0}*次简历` : reasons[type]
  // What others pay, only the platform knows.
  return reason ? [reason, '此次购买简历将扣取*15*积分'] : ['您确定要购买此简历吗?']
}
