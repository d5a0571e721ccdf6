import type { Platform } from './platform'
import { randomBytes } from 'node:crypto'
import { files } from './files'
import { companySeeds, personSeeds } from './people.seeds'
import { avatar, logo } from './pictures'
import { ago, pick } from './records'
import { no } from './replies'

/** A user; both editions share them. */
export interface Person {
  id: number
  phone: string
  password: string
  /** the profile is filled in: until then nobody can sign in with the account */
  complete: boolean
  username: string
  position: string
  company: string
  /** the enterprise the user belongs to, 0 for none */
  cid: number
  face: string
  s_province: string
  s_city: string
  s_county: string
  /** the WeChat user bound to the account, and its notice account */
  wxunionid: string
  openid1: string
  /** notices, 1 on, 2 off */
  is_receive_sms: number
  is_receive_push: number
  is_chat_push: number
  jifen: number
  /** résumés that may still be read without points */
  jobtotal: number
  /** 1 for a gold member, until the date */
  vip_type: number
  dq_create_at: string
  /** 1 while the user is to be asked to confirm the personal data */
  isShow: number
  create_at: string
}

/** An enterprise; both editions share them. */
export interface Company {
  id: number
  /** its administrator */
  uuid: number
  name: string
  alias: string
  logo: string
  license: string
  type: string[]
  main: string[]
  cover: string[]
  scale: string
  rongzi: string
  nature: string
  region_province: string
  region_city: string
  region_area: string
  region_addr: string
  content: string
  /** 0 under review, 1 certified, 2 refused with an opinion */
  status: number
  status_opinion: string
  /** 1 exclusive, 2 diamond, 3 platinum member, 0 none, until the date */
  vip_code: number
  vip_end_datetime: string
  create_at: string
}

interface PointsEntry {
  uuid: number
  title: string
  jifen: number
  create_at: string
}

interface Session {
  token: string
  user: Person
  clientId: string
}

const blank: Omit<Person, 'id' | 'phone' | 'create_at'> = {
  password: '',
  complete: false,
  username: '',
  position: '',
  company: '',
  cid: 0,
  face: '',
  s_province: '',
  s_city: '',
  s_county: '',
  wxunionid: '',
  openid1: '',
  is_receive_sms: 1,
  is_receive_push: 1,
  is_chat_push: 1,
  jifen: 0,
  jobtotal: 3,
  vip_type: 0,
  dq_create_at: '',
  isShow: 0,
}

export function people({ use }: Platform) {
  const { draw } = use(files)
  const all: Person[] = []
  const companies: Company[] = []
  const points: PointsEntry[] = []
  let sessions: Session[] = []

  function add(values: Partial<Person> & { phone: string }): Person {
    const person = { ...blank, create_at: ago(0), ...values, id: all.length + 1 }
    all.push(person)
    return person
  }

  /** The person; the request ends here when there is none. */
  function get(id: string | number): Person {
    return all.find(person => person.id === Number(id)) ?? missing()
  }

  for (const [index, [alias, name, province, city, area, address, scale, vip, main, content]] of companySeeds.entries()) {
    const english = /^\w/.test(name)
    companies.push({
      id: index + 1,
      uuid: 0,
      name,
      alias,
      logo: draw(`company/${index + 1}`, logo(alias, index)),
      license: draw(`license/${index + 1}`, logo(alias, index)),
      type: english ? ['Die-cutting'] : index % 4 === 3 ? ['材料商'] : ['模切厂'],
      main: main.split(','),
      cover: [],
      scale,
      rongzi: english ? 'No financing required' : '未融资',
      nature: english ? 'Private' : '民营企业',
      region_province: province,
      region_city: city,
      region_area: area,
      region_addr: address,
      content,
      status: 1,
      status_opinion: '',
      vip_code: Number(vip),
      vip_end_datetime: ago(-24 * 300).slice(0, 10),
      create_at: ago(24 * (400 - index * 9)),
    })
  }

  for (const [index, [username, position, cid, more]] of personSeeds.entries()) {
    const employer = companies[cid - 1]
    const person = add({
      phone: String(13800000001 + index),
      complete: true,
      username,
      position,
      cid,
      company: employer?.name ?? '',
      face: draw(`face/${index + 1}`, avatar(index)),
      s_province: employer?.region_province ?? '广东省',
      s_city: employer?.region_city ?? '东莞市',
      s_county: employer?.region_area ?? '长安镇',
      jifen: 100 + index * 37 % 400,
      create_at: ago(24 * (380 - index * 6)),
      ...more,
    })
    if (employer && !employer.uuid)
      employer.uuid = person.id
  }

  return {
    all,
    companies,
    points,
    add,
    get,
    byPhone: (phone: string) => all.find(person => person.phone === phone),
    companyOf: (person: Person) => companies.find(company => company.id === person.cid),

    /** Gives or takes points and notes what for. */
    credit(person: Person, jifen: number, title: string) {
      person.jifen += jifen
      points.unshift({ uuid: person.id, title, jifen, create_at: ago(0) })
    },

    /** Begins a session on a phone; the result is what the app keeps of its user. */
    signIn(user: Person, clientId: string) {
      const token = randomBytes(24).toString('hex')
      sessions.push({ token, user, clientId })
      return { ...card(user), phone: user.phone, token: { token } }
    },
    signedIn: (token: string) => sessions.find(session => session.token === token)?.user,
    isSignedIn: (id: number) => sessions.some(session => session.user.id === id),
    signOut(token: string) {
      sessions = sessions.filter(session => session.token !== token)
    },
    userOf: (clientId: string) => sessions.findLast(session => session.clientId === clientId)?.user,
    /** The client ids of the phones on which the user is signed in. */
    phonesOf: (id: number) => sessions.filter(session => session.user.id === id && session.clientId).map(session => session.clientId),
  }
}

/** What everybody may know of a person. */
export function card(person: Person) {
  return pick(person, 'id', 'username', 'face', 'company', 'position', 'cid', 's_province', 's_city', 's_county')
}

function missing(): never {
  throw no(404, '用户不存在')
}
