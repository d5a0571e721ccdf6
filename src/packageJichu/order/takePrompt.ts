import type { TakeOrderGate } from './order'

interface TakePrompt {
  picture: string
  /** what taking the order costs, and what would make it free */
  lines: string[]
  /** leads to the membership that fits; without it there is only one way on */
  upgrade?: string
  go: string
}

const goOn = '继续积分接单'
const diamond = { lines: ['接单需要扣除10积分', '升级钻石会员免费接单'], upgrade: '了解钻石会员', go: goOn }

const prompts: Record<string, TakePrompt> = {
  expiredmember: { picture: 'order-vip-guoqi', lines: ['此次接单将要扣除10积分', '重新续约会员可免费接单'], upgrade: '重新续约会员', go: goOn },
  registermember: { picture: 'order-vip-no', lines: ['此次接单将要扣除10积分', '升级金牌会员或钻石会员可免费接单'], upgrade: '了解会员权限', go: goOn },
  exclusivemember: { picture: 'order-vip-zx', ...diamond },
  platinumemember: { picture: 'order-vip-bj', ...diamond },
}

/** What a supplier is told before taking an order; a diamond member is told nothing. */
export function takePrompt({ type, count, totalcount, lavecount }: TakeOrderGate): TakePrompt | undefined {
  if (type !== 'goldmedalmember')
    return prompts[type]
  return Number(count) < Number(totalcount)
    ? { picture: 'order-vip-jp', lines: ['提交接单扣取一次免费机会', `您今天还剩${lavecount}次免费机会`], go: '立即接单报价' }
    : { picture: 'order-vip-zx', lines: [`您今天${totalcount}次接单机会已用完`, '此次接单将要扣取10积分', '升级钻石会员将不限接单次数'], upgrade: '了解钻石会员', go: goOn }
}
