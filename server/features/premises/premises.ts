/*
 * Runs the market where users offer factory premises to others. Visitors search and read offers
 * through `plant`; signed-in users manage their own through `auth.plant` and ask there for an
 * owner's phone number. What is sent to `set` passes through `form`, which either ends the request
 * or returns the fields to store. An offer is open or closed, and closing it keeps the record but
 * withholds the number.
 */
import type { Call, Platform } from '../../platform'
import type { Located, Stored } from '../../records'
import type { Person } from '../../sessions'
import { files } from '../../files'
import { picture } from '../../pictures'
import { ago, contains, lengthOf, listOf, matches, page, pick, places, Records } from '../../records'
import { isFilled, needComplete, no, ok, texts } from '../../replies'
import { sms } from '../../sms'
import { people, refusePlatformName } from '../people/people'
import { floors, modes, premisesSeeds, types } from './seeds'

interface Machine {
  name: string
  year: string
  number: string
}

/**
 * Fields that a form must fill in. They are stored as text, numbers included, so the seeds convert
 * theirs with `String`.
 */
const described = ['title', 'mode', 'price', 'line', 'type', 'floor', 'area', 's_province', 'content', 'company', 'username', 'phone'] as const

/** Premises that somebody wants to hand over. */
interface Premises extends Stored, Located, Record<typeof described[number] | 'address', string> {
  device: Machine[]
  images: string[]
  /** 1: open, 2: closed */
  status: number
}

/**
 * Lists go without `company`, `username` and `phone`, also the owner's own list.
 */
const brief = ['id', 'title', 'mode', 'price', 'line', 'type', 'floor', 'area', ...places, 'content', 'status', 'create_at'] as const

/** The machines that a form sent; none in an empty text or one that can't be read. */
function machinesIn(text: string): Machine[] {
  // Text that is valid JSON but no list ends in the catch as well: `""` parses to an empty string,
  // which has no `map`.
  try {
    return JSON.parse(text).map((machine: Machine) => pick(machine, 'name', 'year', 'number'))
  }
  catch {
    return []
  }
}

/** The market of factory premises. */
export function premises({ api, use }: Platform) {
  const { get, personal } = use(people)
  const { needOwn } = use(files)
  const { needProof } = use(sms)
  // Through `personal`, offers are removed when their owner cancels the account, and their phone
  // number follows when the owner's changes.
  const offers = personal(new Records<Premises>())

  const rows = (found: Premises[], { fields }: Call) => ok(page(found, fields, offer => pick(offer, ...brief)))

  api('plant', {
    // Closed offers are found too, unless the request filters by `status`.
    getItem: call => rows(offers.all.filter(offer =>
      matches(offer, call.fields, [...places, 'mode', 'type', 'floor', 'status'])
      && contains(call.fields.keywords, offer.title, offer.content, offer.address, offer.s_city, offer.s_county)), call),

    /** How the owner is reached is told apart. */
    getDetail({ fields }) {
      const { phone, company, ...offer } = offers.get(fields.id)
      return ok(offer)
    },
  })

  /** What a form sent, checked. */
  function form({ user, fields }: Call<Person>) {
    const device = machinesIn(fields.device)
    const images = listOf(fields.images)
    // An edit of somebody else's offer ends here, before anything else in the form is judged.
    const kept = fields.id ? offers.own(user, fields.id) : undefined
    needComplete(isFilled(pick(fields, ...described)) && modes.includes(fields.mode) && types.includes(fields.type) && floors.includes(fields.floor))
    // Text that is no number becomes NaN and fails these comparisons. A price of 0 passes, an area
    // of 0 doesn't.
    needComplete(Number(fields.price) >= 0 && Number(fields.price) < Infinity && Number(fields.area) > 0 && lengthOf(fields.content) <= 500 && /^1\d{10}$/.test(fields.phone))
    // `every` is true for an empty list, so missing machines get past this line and are caught by
    // the next check, which has its own message.
    needComplete(images.length >= 2 && device.every(({ name, year, number }) => name && year && number))
    if (!device.length && fields.mode !== modes[2])
      throw no(400, '请填写设备信息')
    refusePlatformName(user, pick(fields, 'company', 'username'))
    needOwn(user, images, kept?.images)
    needProof(user, fields.phone, kept?.phone)
    // `status` isn't taken from the form; it changes through `setStatus` alone.
    return { ...pick(fields, ...described, 's_city', 's_county', 'address'), device, images }
  }

  api('auth.plant', {
    getPlant: call => rows(offers.of(call.user).filter(offer => matches(offer, call.fields, ['status'])), call),
    get({ user, fields }) {
      const offer = offers.own(user, fields.id)
      // Images go out as one text with commas, the shape in which `set` takes them back.
      return ok({ ...offer, images: offer.images.join() })
    },
    set(call) {
      // `form` runs before `save`, so a refused form stores nothing. The status is for new offers;
      // an edited one keeps its own.
      offers.save(call, form(call), { status: 1 })
      return ok('', call.fields.id ? texts.saved : '发布成功')
    },
    setStatus({ user, fields }) {
      // The field arrives as text but is stored as a number, because `getPhone` compares it with
      // `=== 1`.
      needComplete(['1', '2'].includes(fields.status))
      offers.own(user, fields.id).status = Number(fields.status)
      return ok()
    },
    getPhone({ fields }) {
      const { status, username, phone } = offers.get(fields.id)
      return status === 1 ? ok({ username, phone }) : no(400, '该厂房转让已关闭')
    },
  })

  // Samples keep the rules of the form: 2 + index % 2 gives two or three images, never fewer than
  // two. Those at index 4, 9 and so on are closed. Contact data are copied from the owner, who
  // must exist already.
  for (const [index, [uuid, title, mode, type, floor, area, line, price, address, content, ...machines]] of premisesSeeds.entries()) {
    const owner = get(uuid)
    offers.add({
      ...pick(owner, ...places, 'company', 'username', 'phone'),
      uuid,
      edition: 'zh',
      title,
      mode: modes[mode],
      price: String(price),
      line: String(line),
      type: types[type],
      floor: floors[floor],
      area: String(area),
      address,
      content,
      device: machines.map(([name, year, number]) => ({ name, year: `${year}年`, number: String(number) })),
      images: [picture('building', index), picture('workshop', index), picture('store', index)].slice(0, 2 + index % 2),
      status: index % 5 === 4 ? 2 : 1,
      create_at: ago(5 + index * 31),
    })
  }
}
