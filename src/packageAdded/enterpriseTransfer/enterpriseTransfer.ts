import type { Paged } from '@/utils/script/table'
import { ifKnown } from '@/utils/ifKnown'
import { cityOf } from '@/utils/place'
import { get, getOne } from '@/utils/script/table'

/** What is handed over. */
export const modes = ['厂房、设备及客户一起转让', '只转让厂房和设备，不转让客户', '只转让厂房，不转让设备和客户']
export const types = ['标准厂房', '独院厂房', '园区厂房', '特种厂房', '其它']
export const floors = ['独栋', '一楼', '二楼以上', '其它']

/** Machines of one kind that go with the premises. */
export interface Device {
  name: string
  year: string
  number: string
}

/** What lists show of factory premises. */
export interface PlantBrief {
  id: number
  title: string
  mode: string
  price: string
  /** production lines at work */
  line: string
  type: string
  floor: string
  /** in square metres */
  area: string
  s_city: string
  content: string
  /** 1: open, 2: closed */
  status: number
  create_at: string
}

export const isOffered = ({ status }: PlantBrief): boolean => status === 1

/** Factory premises that somebody hands over. */
export interface PlantListing extends PlantBrief {
  s_province: string
  s_county: string
  address: string
  device?: Device[] | ''
  images?: string[]
  /** the owner */
  uuid: number
  username: string
}

/** The user's own premises: with whom to call, and the photos as one text. */
export interface OwnPlant extends Omit<PlantListing, 'images'> {
  images: string
  company: string
  phone: string
}

export const base = {
  getItem: get<Paged<PlantBrief>>('/api/v3.plant/getItem', 'toast'),
  getDetail: getOne<PlantListing>('/api/v3.plant/getDetail', 'data'),
}

export const auth = {
  /** refused to who may not chat */
  getUserData: get('/api/v3.auth.product/getUserData', 'toast'),
  /** whom to call about the premises */
  callPhone: getOne<{ username: string, phone: string }>('/api/v3.auth.plant/getPhone', 'toast'),
}

/** What the premises are, in a few words. */
export function traitsOf({ type, floor, area, line, ...place }: PlantBrief) {
  return [cityOf(place), type, floor, ifKnown`${area}㎡`, ifKnown`${line}条在投产线`]
}

export function photosOf({ images }: OwnPlant) {
  return images ? images.split(',') : []
}
