import type { Platform } from '../../platform'
import type { Stored } from '../../records'
import type { Person } from '../../sessions'
import { files } from '../../files'
import { goods, logo } from '../../pictures'
import { ago, pick, Records } from '../../records'
import { no, ok, texts } from '../../replies'
import { people } from '../people/people'
import { companySeeds, olderSeeds } from './seeds'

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
}

export function enterprise({ api, use }: Platform) {
  const { all } = use(people)
  const { draw } = use(files)
  const companies = new Records<Company>()
  const companyOf = (person: Person) => companies.find(person.cid)

  api(['auth.center', 'auth.Encenter'], {
    hasCompany: ({ user }) => companyOf(user) ? ok() : no(202, texts.uncertified),
  })

  api(['auth.company', 'auth.Encompany'], {
    hasCompanyRz({ user }) {
      const company = companyOf(user)
      return company?.status === 1
        ? ok({ ...pick(company, 'name', 'region_province', 'region_city', 'region_area'), ...pick(user, 'username', 'phone') })
        : no(202, texts.uncertified)
    },
  })

  api('auth.company', {
    myCompany: ({ user }) => companyOf(user) ? ok({ cid: user.cid, company: companyOf(user) }) : no(202, '您还没有加入企业'),
  })

  for (const [index, [alias, name, region_province, region_city, region_area, region_addr, scale, vip_code, main, content]] of companySeeds.entries()) {
    const english = /^\w/.test(name)
    companies.add({
      uuid: all.find(({ cid }) => cid === index + 1)!.id,
      edition: english ? 'en' : 'zh',
      name,
      alias,
      logo: draw(`company/${index + 1}`, logo(alias, index)),
      license: draw(`license/${index + 1}`, logo(alias, index)),
      type: english ? ['Die-cutting'] : index % 4 === 3 ? ['材料商'] : ['模切厂'],
      main: main.split(','),
      cover: [0, 1, 2, 3].map(style => draw(`cover/${style}`, goods(style))),
      scale,
      rongzi: english ? 'No financing required' : '未融资',
      nature: english ? 'Private' : '民营企业',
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

  /** Enterprises that have never signed up: an older directory knows them. */
  const older = olderSeeds.map(([Name, address], index) => ({ id: index + 1, Name, address, ImageUrl: draw(`older/${index + 1}`, logo(Name.slice(2), index + 1)) }))

  return { companies, companyOf, older }
}
