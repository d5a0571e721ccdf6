/*
 * Keeps the addresses that users save, apart for the Chinese and the English edition. All four
 * endpoint names work on one store, and which addresses a call lists depends on its edition, not
 * on the name it used.
 */
import type { Call, Platform } from '../../platform'
import type { Located, Stored } from '../../records'
import type { Person } from '../../sessions'
import { pick, Records } from '../../records'
import { no, ok, texts } from '../../replies'
import { people } from '../people/people'
import { chen, lin } from '../people/seeds'

interface Address extends Stored, Located {
  type: string
  address: string
}

/** The users' saved addresses. */
export function address({ api, use }: Platform) {
  const addresses = use(people).personal(new Records<Address>())
  // An address belongs to the edition it was saved in, so a user with two Chinese and one English
  // address sees two or one, never three.
  const getItem = ({ user, edition }: Call<Person>) => ok(addresses.of(user).filter(address => address.edition === edition))

  api(['auth.address', 'auth.Enaddress'], { getItem })

  api(['auth.Address', 'auth.EnAddress'], {
    getItem,
    get: ({ user, fields }) => ok(addresses.own(user, fields.id)),
    set(call) {
      const place = pick(call.fields, 's_province', 's_city', 's_county', 'address')
      // Only the province and the street address are required; city and county may be empty. An
      // address of nothing but spaces counts as missing.
      if (!place.s_province || !place.address.trim())
        return no(400, ['请填写完整地址', 'Please enter the full address'])
      addresses.save(call, place, { type: '' })
      return ok('', texts.saved)
    },
    uptdel: addresses.delete,
  })

  addresses.add({ uuid: chen, edition: 'zh', type: '', s_province: '广东省', s_city: '东莞市', s_county: '长安镇', address: '振安东路118号衡栎工业园A栋2楼' })
  addresses.add({ uuid: chen, edition: 'zh', type: '', s_province: '广东省', s_city: '深圳市', s_county: '宝安区', address: '松岗街道沙江路26号仓库' })
  addresses.add({ uuid: chen, edition: 'en', type: '', s_province: 'Bac Ninh', s_city: 'Yen Phong', s_county: 'Cho', address: 'Lot C7, Yen Phong Industrial Park' })
  addresses.add({ uuid: lin, edition: 'zh', type: '', s_province: '广东省', s_city: '深圳市', s_county: '宝安区', address: '松岗街道沙江路26号昱冲工业园3栋' })
  addresses.add({ uuid: lin, edition: 'en', type: '', s_province: 'Hai Phong', s_city: 'An Duong', s_county: 'Le Loi', address: 'Warehouse 4, Nomura Industrial Zone' })
}
