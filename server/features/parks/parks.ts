/*
 * Answers requests about industrial parks: lists, filter choices, one park in detail, and the
 * partners, news and slides shown beside them. Calling `parks` registers the handlers and then
 * adds a record for each seed; no handler adds or changes a park. Lists and details read the same
 * records, cut down by `row` or extended by `texts`.
 */
import type { Platform } from '../../platform'
import type { Located, Stored } from '../../records'
import { picture } from '../../pictures'
import { ago, contains, matches, page, pick, Records } from '../../records'
import { ok } from '../../replies'
import { ads } from '../ads/ads'
import { news } from '../news/news'
import { industries, introduction, inviters, labour, levels, parkSeeds, partners, policies, residents, surroundings } from './seeds'

/** An industrial park that looks for enterprises. */
interface Park extends Stored, Located {
  title: string
  photo: string
  parklevel: string
  investtype: string
  address: string
  leading: string
  selltype: string
  area: string
  photo_url: string[]
  video_url: string
  /** longitude, latitude */
  Amap: [string, string]
}

/** the category of their news */
const newsOfParks = 99
const options = (names: string[]) => names.map(name => ({ name, val: name }))

/** Industrial parks, and the platform's service that brings enterprises to them. */
export function parks({ api, use, options: { hotline } }: Platform) {
  const { zh } = use(ads)
  const { articles } = use(news)
  const parks = new Records<Park>()
  // `area`, `selltype`, the further photos, the video and the coordinates aren't in lists; they
  // come with `getDetail`.
  const row = (park: Park) => pick(park, 'id', 'title', 'photo', 'parklevel', 'investtype', 's_province', 's_city', 's_county', 'address', 'leading')

  function texts({ title, s_city, s_county, leading, area, photo_url }: Park) {
    // `&amp;` reads as `&` only inside HTML, and `photo_url` needs at least one entry to make a
    // path.
    const park = { title, city: s_city, county: s_county, leading, area, photo: `/timthumb.php?src=${photo_url[0]}&amp;w=720&amp;h=440` }
    return { introduce: introduction(park), policy: policies, company: residents(park), labortalent: labour(park), periphery: surroundings(park) }
  }

  api('Investment', {
    getlxData: () => ok({ lxphone: hotline, lxwechat: picture('wechat') }),
    getSlider: () => ok(zh.parks),
    getInvestment: () => ok(parks.all.slice(0, 4).map(row)),
    // Filtering comes before the cut, so other news can't use up the four places.
    getNews: () => ok(articles.all.filter(({ cat_id }) => cat_id === newsOfParks).slice(0, 4).map(article => pick(article, 'id', 'title', 'newsdesc', 'local_url'))),
    // Ids stay unique while a group has at most ten names: the first of group 1 gets 1 * 10 + 0 +
    // 1 = 11, which an eleventh name in group 0 would get too.
    partner: () => ok(partners.map(([name, subject, names], group) => ({
      name,
      partner: names.map((name, i) => ({ id: group * 10 + i + 1, name, photo_pic: picture(subject, i) })),
    }))),

    getParklevel: () => ok(options(levels)),
    getLeading: () => ok(options(industries)),
    // An empty `leading` lets all parks through, since any text includes the empty one.
    getItem: ({ fields }) => ok(page(parks.all.filter(park =>
      matches(park, fields, ['s_province', 's_city', 's_county', 'investtype', 'parklevel'])
      && park.leading.includes(fields.leading)
      && contains(fields.keywords, park.title, park.leading, park.s_city, park.s_county, park.address)), fields, row)),
    getDetail({ fields }) {
      const park = parks.get(fields.id)
      return ok({ ...park, ...texts(park) })
    },
  })

  // The index varies the samples: the park at index 3 has a video, as 3 % 3 is 0, and is dated 150
  // hours back.
  for (const [index, [title, parklevel, inviter, s_province, s_city, s_county, address, leading, acres, selltype, longitude, latitude]] of parkSeeds.entries()) {
    parks.add({
      uuid: 0,
      edition: 'zh',
      title,
      photo: picture('building', index),
      parklevel,
      investtype: inviters[inviter],
      s_province,
      s_city,
      s_county,
      address,
      leading,
      selltype,
      area: `${acres}亩`,
      photo_url: [picture('building', index + 1), picture('workshop', index), picture('store', index), picture('workshop', index + 2)],
      video_url: index % 3 ? '' : '/upload/park.webm',
      Amap: [String(longitude), String(latitude)],
      create_at: ago(index * 50),
    })
  }
}
