/*
 * Holds the two region tables to their known size and order, level by level, since the wheels open
 * at the first entry of each level.
 */
import type { Region } from '.'
import { expect, it } from 'vitest'
import china from './pca-code.json'
import vietnam from './vietnam'

function below(regions: Region[]) {
  return regions.flatMap(region => region.children ?? [])
}

it.each<[string, Region[], number[], string[]]>([
  ['China', china, [31, 342, 3062], ['广东省', '广州市', '荔湾区']],
  ['Vietnam', vietnam, [63, 696, 10051], ['Ha Noi', 'Ba Dinh', 'Phuc Xa']],
])('%s is whole and starts where the wheels start', (_, provinces, counts, first) => {
  const levels = [provinces, below(provinces), below(below(provinces))]
  expect(levels.map(level => level.length)).toEqual(counts)
  expect(levels.map(level => level[0].name)).toEqual(first)
})

it('only the island districts of Vietnam have no wards', () => {
  // An empty list of wards would not be found here, only an absent one, which `Ward?.map` leaves
  // undefined.
  const islands = below(vietnam).filter(district => !district.children)
  expect(islands.map(district => district.name)).toEqual(['Bach Long Vi', 'Con Co', 'Hoang Sa', 'Ly Son', 'Con Dao'])
})
