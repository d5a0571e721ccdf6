/*
 * Fetches partners in named groups, each partner with a picture.
 */
import { getAll } from '@/utils/script/table'

interface PartnerGroup {
  name: string
  partner: { id: number, name: string, photo_pic: string }[]
}

export const base = {
  partner: getAll<PartnerGroup[]>('/api/v3.Investment/partner', 'data'),
}
