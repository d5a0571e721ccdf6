import type { SavedAddress } from './addresses'
import { computed, reactive, ref } from 'vue'
import { usePage } from '@/platform/pages/usePage'
import { ask, change, getOne, post } from '@/utils/script/table'
import { useAddresses } from './addresses'
import { useApi } from './api'

/** Where goods are sent, and to whom. */
export interface DeliveryAddress extends SavedAddress {
  username: string
  phone: string
}

export const deliveryBook = {
  setAddress: post<unknown, DeliveryAddress>('/api/v3.auth.weminiaddress/set', 'toast'),
  /** the default address comes first */
  getAddressItem: ask<DeliveryAddress[]>('/api/v3.auth.weminiaddress/getItem', 'data'),
  getAddress: getOne<DeliveryAddress>('/api/v3.auth.weminiaddress/get', 'toast'),
  delAddess: change<unknown, { id: DeliveryAddress['id'] }>('/api/v3.auth.weminiaddress/remove', 'toast'),
}

export type Delivery = ReturnType<typeof useDelivery>

/** Where to send what is ordered: the user's first address, or the one chosen since the screen was last come to, or ever if that `lasts`. */
export function useDelivery({ lasts = false } = {}) {
  const api = useApi(deliveryBook)
  const list = useAddresses(() => api.getAddressItem())
  const chosen = ref<DeliveryAddress['id']>()

  usePage().onHide(() => chosen.value = lasts ? chosen.value : undefined)

  return reactive({
    list,
    /** None while the book can't be read: it may have been changed. */
    address: computed(() => list.problem ? undefined : list.rows.find(({ id }) => id === chosen.value) ?? list.rows[0]),
    choose: ({ id }: DeliveryAddress) => chosen.value = id,
  })
}
