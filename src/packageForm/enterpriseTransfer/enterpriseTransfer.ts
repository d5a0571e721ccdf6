/*
 * Gives the form for an owner's premises: its shape, a blank one, and the requests to read and
 * store it. `get` brings the photos as one text, while the form holds a list, and `set` takes
 * `device` and `images` in joined form, so both ways need a conversion.
 */
import type { Published } from '@/composables/publishing'
import type { Device, OwnPlant } from '@/packageAdded/enterpriseTransfer/enterpriseTransfer'
import type { Joined } from '@/utils/script/table'
import { getOne, post } from '@/utils/script/table'

/** Premises as their owner describes them. */
export interface PlantForm extends Omit<OwnPlant, 'id' | 'device' | 'images' | 'uuid' | 'status' | 'create_at'> {
  /** empty until they have been published */
  id: number | ''
  device: Device[] | ''
  images: string[]
}

export function newPlant(): PlantForm {
  // Built anew on each call, so two forms never share the `images` array.
  return {
    id: '',
    title: '',
    mode: '',
    price: '',
    line: '',
    type: '',
    floor: '',
    area: '',
    s_province: '',
    s_city: '',
    s_county: '',
    address: '',
    content: '',
    device: '',
    images: [],
    company: '',
    username: '',
    phone: '',
  }
}

export const auth = {
  get: getOne<OwnPlant>('/api/v3.auth.plant/get', 'toast', { loading: true }),
  set: post<Published, Joined<PlantForm, 'device' | 'images'>>('/api/v3.auth.plant/set', 'toast', { loading: true }),
}
