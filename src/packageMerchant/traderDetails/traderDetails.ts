import type { Located } from '@/utils/place'
import { joinPlace } from '@/utils/place'
import { getOne } from '@/utils/script/table'

/** What lists show of an industrial park. */
export interface ParkBrief extends Located {
  id: number
  title: string
  photo: string
  parklevel: string
  /** who looks for enterprises: the government or the park itself */
  investtype: string
  address: string
  /** the industries that it is made for */
  leading: string
}

/** An industrial park. */
export interface ParkRecord extends ParkBrief {
  selltype: string
  /** with its unit */
  area: string
  /** These are rich texts. */
  introduce: string
  policy: string
  company: string
  labortalent: string
  periphery: string
  photo_url?: string[]
  video_url: string
  /** longitude, latitude */
  Amap?: [number | string, number | string]
}

export const parkDetailApi = {
  getDetail: getOne<ParkRecord>('/api/v3.Investment/getDetail', 'data'),
}

/** What a park tells of itself, one text at a time. */
export const introductions = [['introduce', '园区介绍'], ['policy', '政策优惠'], ['company', '园区企业']] as const

export const addressOf = ({ s_province, s_city, s_county, address }: ParkBrief) => joinPlace(s_province, s_city, s_county, address)
