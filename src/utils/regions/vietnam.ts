import type { Region } from '.'
import provinces from './en-pca-code.json'

/** The Vietnamese table as every screen sees it: by the names without diacritics. */
export default provinces.map(({ NameEn, District }): Region => ({
  name: NameEn,
  children: District.map(({ NameEn, Ward }) => ({
    name: NameEn,
    children: Ward?.map(({ NameEn }) => ({ name: NameEn })),
  })),
}))
