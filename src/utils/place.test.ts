/*
 * Checks joined addresses and the city taken from the same names. A label such as 市辖区 is dropped,
 * so cityOf falls back to the province.
 */
import { expect, it } from 'vitest'
import { cityOf, joinPlace } from './place'

it.each([
  [['广东省', '东莞市', '长安镇'], '广东省东莞市长安镇', '东莞市'],
  [['上海市', '市辖区', '嘉定区'], '上海市嘉定区', '上海市'],
  [['海南省', '省直辖县级行政区划', '文昌市'], '海南省文昌市', '海南省'],
  [['Ha Noi', 'Ba Dinh', ''], 'Ha Noi - Ba Dinh', 'Ba Dinh'],
])('%o reads %s, its city %s', ([s_province, s_city, s_county], address, city) => {
  expect([joinPlace(s_province, s_city, s_county), cityOf({ s_province, s_city })]).toEqual([address, city])
})
