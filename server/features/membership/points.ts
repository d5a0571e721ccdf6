import type { Platform } from '../../platform'
import type { Edition } from '../../replies'
import type { Person } from '../../sessions'
import { ago, now, page, today } from '../../records'
import { no, ok } from '../../replies'
import { people, phoneHash } from '../people/people'
import { chen, lin } from '../people/seeds'

interface Entry {
  uuid: number
  number: string
  comment: string
  jifen: number
  create_at: string
}

/** What earns points and what costs them; users read it too. */
const rules = {
  certify: { comment: '认证企业', english: 'Company certified', jifen: 50, directions: '企业首次认证时获得' },
  publishOrder: { comment: '发布订单', english: 'Order published', jifen: 5, directions: '每天前3条获得' },
  publishJob: { comment: '发布职位', english: 'Job published', jifen: 5, directions: '每天前3条获得' },
  firstFriend: { comment: '邀请好友注册', english: '', jifen: 20, directions: '邀请第1位好友时获得' },
  thirdFriend: { comment: '邀请好友注册', english: '', jifen: 50, directions: '邀请第3位好友时获得' },
  sixthFriend: { comment: '邀请好友注册', english: '', jifen: 90, directions: '邀请第6位好友时获得' },
  takeOrder: { comment: '接单报价', english: '', jifen: -10, directions: '金牌会员每天前10条、钻石会员不限次数免费' },
  takeRequest: { comment: '求购接单', english: '', jifen: -15, directions: '会员免费' },
  buyResume: { comment: '购买简历', english: '', jifen: -15, directions: '企业会员先使用免费次数' },
}
type Rule = keyof typeof rules

export const recharged = '充值积分'

/** Everybody's points: what comes and goes passes through here. */
export function points({ api, use }: Platform) {
  const { all, byPhone } = use(people)
  /** the newest first */
  const entries: Entry[] = []

  function book(person: Person, jifen: number, comment: string) {
    person.jifen += jifen
    entries.unshift({ uuid: person.id, number: phoneHash(person), comment, jifen, create_at: now() })
  }

  /** Takes points; false when there are too few. */
  function charge(person: Person, jifen: number, comment: string): boolean {
    const enough = person.jifen >= jifen
    if (enough)
      book(person, -jifen, comment)
    return enough
  }

  /** How often points came or went for this, on one day or at all, for the account or its phone number. */
  function countOf(person: Person, comment: string, day = '') {
    const number = phoneHash(person)
    return entries.filter(entry => (entry.uuid === person.id || entry.number === number) && entry.comment === comment && entry.create_at.startsWith(day)).length
  }

  api('auth.center', {
    getMyJifen({ user, fields }) {
      const mine = entries.filter(({ uuid }) => uuid === user.id)
      return ok({
        jifen: user.jifen,
        list: page(mine, fields, ({ comment, jifen, create_at }) => ({ comment, jifen: jifen > 0 ? `+${jifen}` : String(jifen), create_at })),
      })
    },

    getJifenRule: () => ok(Object.values(rules).map(({ comment, jifen, directions }) =>
      ({ comment, jifentype: jifen > 0 ? '+' : '-', jifen: Math.abs(jifen), directions }))),

    fxjifen({ user, fields }) {
      const jifen = Number(fields.jifen)
      const receiver = byPhone(fields.phone)
      if (!Number.isInteger(jifen) || jifen < 1)
        return no(400, '分享的积分必须是整数')
      if (!receiver?.complete)
        return no(400, '该手机号码未注册')
      if (receiver === user)
        return no(400, '不能分享给自己')
      if (!charge(user, jifen, `分享积分给${receiver.username}`))
        return no(400, '您的积分不足')
      book(receiver, jifen, `${user.username}分享的积分`)
      return ok('', '分享成功')
    },
  })

  for (const [index, person] of all.entries()) {
    const recent = [chen, lin].includes(person.id) ? lastMonths(18 - index * 6) : []
    const earlier = person.jifen - recent.reduce((sum, { jifen }) => sum + jifen, 0)
    for (const [i, { comment, jifen }] of [...recent, { comment: '上年度积分结转', jifen: earlier }].entries())
      entries.push({ uuid: person.id, number: phoneHash(person), comment, jifen, create_at: ago(51 + i * 220) })
  }

  return {
    book,
    countOf,
    /** Gives what a rule promises; the text tells the user, and is empty when nothing came. */
    earn(person: Person, rule: Rule, edition: Edition = 'zh'): string {
      const { comment, english, jifen } = rules[rule]
      const isOver = rule === 'certify'
        ? countOf(person, comment) > 0
        : rule.startsWith('publish') && countOf(person, comment, today()) >= 3
      if (isOver)
        return ''
      book(person, jifen, comment)
      return edition === 'en' ? `${english}: ${jifen} points` : `${comment}，获得${jifen}积分`
    },
    charge,
    /** Takes what a rule costs; false when there are too few. The request ends here for who has `agreed` to something else than points. */
    spend(person: Person, rule: Rule, agreed: string): boolean {
      if (agreed !== 'jifen')
        throw no(400, ['免费权益已变动，本次需要积分，请返回重新确认', 'This is no longer free. Please go back and confirm again'])
      return charge(person, -rules[rule].jifen, rules[rule].comment)
    },
  }
}

/** What Chen and Lin have earned and spent. */
function lastMonths(count: number): Pick<Entry, 'comment' | 'jifen'>[] {
  const turns = [rules.publishOrder, rules.takeOrder, rules.publishJob, rules.buyResume, rules.publishOrder]
  return [...Array.from({ length: count }, (_, i) => turns[i % turns.length]), { comment: recharged, jifen: 300 }]
}
