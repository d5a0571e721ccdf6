import type { DeliveryAddress } from './address'
import { computed, reactive, ref } from 'vue'
import { useAddresses } from '@/composables/addresses'
import { useApi } from '@/composables/api'
import { usePage } from '@/platform/pages'
import { auth } from './address'

export type Delivery = ReturnType<typeof useDelivery>

/** Where to send what is ordered: the user's first address, or the one chosen since the screen was last come to, or ever if that `lasts`. */
export function useDelivery({ lasts = false } = {}) {
  const api = useApi(auth)
  const list = useAddresses(() => api.getAddressItem())
  const chosen = ref<DeliveryAddress['id']>()

  usePage().onHide(() => chosen.value = lasts ? chosen.value : undefined)

  return reactive({
    list,
    /** None while the book can't be read: it may have been changed. */
    address: computed(() => list.failed ? undefined : list.rows.find(({ id }) => id === chosen.value) ?? list.rows[0]),
    choose: ({ id }: DeliveryAddress) => chosen.value = id,
  })
}
