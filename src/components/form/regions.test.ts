/*
 * Drives the region wheels and the place filter by tapping their texts, then compares the three
 * names left in the bound form or query. The path given to show decides the edition, and with it
 * the language and the places offered. The wheels start on a full choice, while the filters start
 * with nothing bound and can stop at a province or city.
 */
import { expect, it } from 'vitest'
import { nextTick, reactive } from 'vue'
import RegionWheel from '@/components/form/RegionWheel.vue'
import PlaceFilter from '@/components/list/PlaceFilter.vue'
import { show, tap } from '@/components/testing'

const anywhere = { s_province: '', s_city: '', s_county: '' }

/** Opens the wheels of a region field, and gives the form that it fills. */
async function openWheels(path: string) {
  // A copy for each test, because the component writes into it and the shared constant must stay
  // empty.
  const form = reactive({ ...anywhere })
  await show(RegionWheel, { modelValue: form, placeholder: '请选择您所在城市' }, path)
  // Clicked directly, since tap looks only among buttons, list items, links and overlays.
  document.querySelector<HTMLElement>('.van-field')!.click()
  await nextTick()
  return form
}

it('region wheels start at the first entries and reset those right of a turned one', async () => {
  const form = await openWheels('/packageLogin/login/complete')
  await tap('确定')
  expect(Object.values(form)).toEqual(['广东省', '广州市', '荔湾区'])

  // Turning the province last discards the city and district chosen before it: 深圳市 and 南山区 give
  // way to the first entries of 河北省.
  await tap('深圳市', '南山区', '河北省', '确定')
  expect(Object.values(form)).toEqual(['河北省', '石家庄市', '长安区'])

  // Cancelling leaves the form alone, but the wheels stay where they were turned, so the next
  // confirmation delivers 唐山市 with its first district.
  await tap('唐山市', '取消')
  expect(Object.values(form)).toEqual(['河北省', '石家庄市', '长安区'])
  await tap('确定')
  expect(Object.values(form)).toEqual(['河北省', '唐山市', '路南区'])
})

it('a district without wards leaves the third text empty', async () => {
  const form = await openWheels('/packageLogin/enlogin/complete')
  await tap('Confirm')
  expect(Object.values(form)).toEqual(['Ha Noi', 'Ba Dinh', 'Phuc Xa'])
  await tap('Hai Phong', 'Bach Long Vi', 'Confirm')
  expect(Object.values(form)).toEqual(['Hai Phong', 'Bach Long Vi', ''])
})

// The label is the deepest name chosen. Confirming at once yields the province already marked, the
// "全" entry clears the level below its city, and a cancelled choice is gone when the filter opens
// again.
it.each([
  { taps: ['确定'], names: ['广东省', '', ''], label: '广东省' },
  { taps: ['北京市', '市辖区', '确定'], names: ['北京市', '市辖区', ''], label: '市辖区' },
  { taps: ['深圳市', '南山区', '确定'], names: ['广东省', '深圳市', '南山区'], label: '南山区' },
  { taps: ['深圳市', '南山区', '全深圳市', '确定'], names: ['广东省', '深圳市', ''], label: '深圳市' },
  { taps: ['深圳市', '南山区', '河北省', '确定'], names: ['河北省', '', ''], label: '河北省' },
  { taps: ['内蒙古自治区', '确定'], names: ['内蒙古自治区', '', ''], label: '内蒙古自治区' },
  { taps: ['深圳市', '取消'], names: ['', '', ''], label: '城市' },
  { taps: ['深圳市', '取消', '城市', '确定'], names: ['广东省', '', ''], label: '广东省' },
])('the Chinese place filter says $label after $taps', async ({ taps, names, label }) => {
  const query = reactive({ ...anywhere })
  await show(PlaceFilter, { modelValue: query }, '/pages/index/order')
  await tap('城市', ...taps)
  expect(Object.values(query)).toEqual(names)
  expect(document.querySelector('button')!.textContent).toBe(label)
})

// Here nothing is marked at first, so confirming at once leaves the query empty. Tapping Ba Dinh
// again drops its ward, and choosing another province drops both levels below.
it.each([
  { taps: ['Confirm'], names: ['', '', ''], label: 'Location' },
  { taps: ['Ha Noi', 'Ba Dinh', 'Phuc Xa', 'Truc Bach', 'Confirm'], names: ['Ha Noi', 'Ba Dinh', 'Truc Bach'], label: 'Truc Bach' },
  { taps: ['Ha Noi', 'Ba Dinh', 'Phuc Xa', 'Ba Dinh', 'Confirm'], names: ['Ha Noi', 'Ba Dinh', ''], label: 'Ba Dinh' },
  { taps: ['Ha Noi', 'Ung Hoa', 'Ha Noi', 'Ha Giang', 'Meo Vac', 'Confirm'], names: ['Ha Giang', 'Meo Vac', ''], label: 'Meo Vac' },
  { taps: ['Hai Phong', 'Bach Long Vi', 'Confirm'], names: ['Hai Phong', 'Bach Long Vi', ''], label: 'Bach Long Vi' },
  { taps: ['Ha Noi', 'Ba Dinh', 'Cancel All'], names: ['', '', ''], label: 'Location' },
])('the international place filter says $label after $taps', async ({ taps, names, label }) => {
  const query = reactive({ ...anywhere })
  await show(PlaceFilter, { modelValue: query }, '/en_pages/en_app')
  await tap('Location', ...taps)
  expect(Object.values(query)).toEqual(names)
  expect(document.querySelector('button')!.textContent).toBe(label)
})
