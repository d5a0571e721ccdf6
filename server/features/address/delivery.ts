/*
 * Keeps delivery addresses, with at most one default for each user. Saving checks the fields,
 * stores the address and, if it is the new default, takes that mark from the user's others. The
 * list relies on the mark alone to put the default first.
 */
import type { Platform } from '../../platform'
import type { Located, Stored } from '../../records'
import { pick, Records } from '../../records'
import { isFilled, needComplete, ok, texts } from '../../replies'
import { people } from '../people/people'
import { chen, lin } from '../people/seeds'

interface DeliveryAddress extends Stored, Located {
  username: string
  phone: string
  /** 1 for the default, which is the first to be offered */
  type: number
  address: string
}

/** Where the buyers of the marketplace and of books have their goods sent. */
export function delivery({ api, use }: Platform) {
  const addresses = use(people).personal(new Records<DeliveryAddress>())

  api('auth.weminiaddress', {
    // Sorting is stable, so addresses that aren't the default keep the order of the store.
    getItem: ({ user }) => ok(addresses.of(user).sort((a, b) => b.type - a.type)),
    get: ({ user, fields }) => ok(addresses.own(user, fields.id)),
    set(call) {
      const values = pick(call.fields, 'username', 'phone', 's_province', 's_city', 's_county', 'address')
      // The phone number must be 1 and ten more digits, without spaces or country code. City and
      // county may be empty.
      needComplete(isFilled([values.username, values.s_province, values.address]) && /^1\d{10}$/.test(values.phone))
      // Fields come as text, so only '1' makes a default; an empty or absent type becomes 0.
      const saved = addresses.save(call, { ...values, type: call.fields.type === '1' ? 1 : 0 }, {})
      // Needs the saved record, to leave it out while the others are reset. Saving the default
      // with another type leaves the user with none, which is allowed: the list then simply has no
      // first choice.
      if (saved.type)
        addresses.of(call.user).filter(other => other !== saved).forEach(other => other.type = 0)
      return ok('', texts.saved)
    },
    remove: addresses.delete,
  })

  addresses.add({ uuid: chen, edition: 'zh', username: '陈立衡', phone: '13800000001', type: 1, s_province: '广东省', s_city: '东莞市', s_county: '长安镇', address: '振安东路118号衡栎工业园A栋2楼' })
  addresses.add({ uuid: chen, edition: 'zh', username: '周师傅（仓库）', phone: '13800000004', type: 0, s_province: '广东省', s_city: '深圳市', s_county: '宝安区', address: '松岗街道沙江路26号仓库' })
  addresses.add({ uuid: lin, edition: 'zh', username: '林昱晴', phone: '13800000002', type: 0, s_province: '广东省', s_city: '深圳市', s_county: '宝安区', address: '松岗街道沙江路26号昱冲工业园3栋' })
}
