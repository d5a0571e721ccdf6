import type { Call, Platform } from '../../platform'
import type { Stored } from '../../records'
import type { Person } from '../../sessions'
import { picture, subjectOf } from '../../pictures'
import { ago, contains, pick, Records } from '../../records'
import { no, ok, texts } from '../../replies'
import { levelOf } from '../membership/membership'
import { comparable, people, refusePlatformName } from '../people/people'
import { companySeeds, companyTypes, olderSeeds } from './seeds'

/** An enterprise, which belongs to its administrator. Both editions share them; `edition` is where it signed up. */
export interface Company extends Stored {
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
  /** the users whom customers turn to */
  heads: number[]
}

/** What others see of an enterprise, with the membership that it holds today. */
export const profile = <Name extends keyof Company>(company: Company, ...names: Name[]) => ({ ...pick(company, ...names), vip_code: levelOf(company)?.vip_code ?? 0 })

export function enterprise({ api, use }: Platform) {
  const { all, get } = use(people)
  const companies = new Records<Company>()
  const companyOf = (person: Person) => companies.find(person.cid)

  /** The user's certified enterprise; the request ends here for who has none. */
  function certified(user: Person, code = 202): Company {
    const company = companyOf(user)
    if (company?.status !== 1)
      throw no(code, texts.uncertified)
    return company
  }

  /** Ends the request of whoever would pass as the platform or another certified enterprise, whose full name is its own. */
  function refuseTakenName(user: Person, names: Record<string, string>) {
    refusePlatformName(user, names)
    if (companies.all.some(({ id, name, status }) => status === 1 && id !== user.cid && Object.values(names).some(given => comparable(given) === comparable(name))))
      throw no(400, ['该名称属于已认证的企业，请换一个或先加入该企业', 'This name belongs to a certified company. Please choose another or join that company first'])
  }

  function search({ fields, edition }: Call) {
    return companies.all.filter(company =>
      company.edition === edition
      && company.status === 1
      && contains(fields.keywords, company.name, company.alias, company.content, ...company.type, ...company.main, company.region_city))
  }

  /** Who speaks for the other enterprises that make such goods. */
  const suppliersOf = (goods: string, buyer: Person) => companies.all.filter(({ id, main }) => id !== buyer.cid && main.some(name => subjectOf(name) === subjectOf(goods))).map(({ uuid }) => get(uuid))

  /** An enterprise as lists show it. */
  const row = (company: Company) => profile(company, 'id', 'name', 'alias', 'logo', 'type', 'scale', 'rongzi', 'nature', 'region_province', 'region_city', 'region_area', 'region_addr', 'content')

  api(['auth.company', 'auth.Encompany'], {
    hasCompanyRz({ user }) {
      return ok({ ...pick(certified(user), 'name', 'region_province', 'region_city', 'region_area'), ...pick(user, 'username', 'phone') })
    },
  })

  api(['company', 'Encompany'], {
    getCompanyType: ({ edition }) => ok(companyTypes[edition].map(name => ({ name, val: name }))),
  })

  for (const [index, [alias, name, type, region_province, region_city, region_area, region_addr, scale, vip_code, main, content]] of companySeeds.entries()) {
    const english = /^\w/.test(name)
    const [head, ...others] = all.filter(({ cid }) => cid === index + 1).map(({ id }) => id)
    companies.add({
      uuid: head,
      heads: [head, ...others.slice(0, 1)],
      edition: english ? 'en' : 'zh',
      name,
      alias,
      logo: picture('logo', index),
      license: picture('licence'),
      type: type.split(','),
      main: main.split(','),
      cover: [picture('building', index), picture('workshop', index), picture('store', index), picture(subjectOf(main), index)],
      scale,
      rongzi: english ? 'No financing required' : scale === '200-250人' ? '已上市' : '未融资',
      nature: english ? 'Private' : '民营',
      region_province,
      region_city,
      region_area,
      region_addr,
      content,
      status: 1,
      status_opinion: '',
      vip_code,
      vip_end_datetime: ago(-24 * 300).slice(0, 10),
      create_at: ago(24 * (30 + index * 9)),
    })
  }

  /** Enterprises that have never signed up: an older directory knows them, some with a showcase. */
  const older = olderSeeds.map(([Name, address, OperName, RegistCapi, StartDate, EconKind, main_category, Scope, showcase], index) => ({
    id: index + 1,
    Name,
    address,
    ImageUrl: picture('logo', companySeeds.length + index),
    OperName,
    RegistCapi,
    StartDate,
    CreditCode: `9244190${index}MA4W${7310 + index * 427}X${index}`,
    EconKind,
    main_category,
    Scope,
    showcase,
  }))

  return { companies, companyOf, certified, refuseTakenName, older, row, search, suppliersOf }
}
