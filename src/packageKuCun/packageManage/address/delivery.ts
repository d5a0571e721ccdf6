import type { DeliveryAddress } from './address'
import { reactive, ref } from 'vue'
import { useAddresses } from '@/composables/addresses'
import { useApi } from '@/composables/api'
import { usePage } from '@/platform/pages'
import { auth } from './address'

export type Delivery = ReturnType<typeof useDelivery>

/** Where to send what is ordered: the user's first address, or the one chosen since the screen was last come to. */
export function useDelivery() {
  const api = useApi(auth)
  const list = useAddresses(() => api.getAddressItem())
  const address = ref<DeliveryAddress>()
  let chosen = false

  usePage().onHide(() => chosen = false)

  async function load() {
    await list.reload()
    if (!chosen)
      address.value = list.rows[0]
  }

  return reactive({
    list,
    address,
    load,
    /** Forgets what was chosen. */
    begin() {
      chosen = false
      return load()
    },
    choose(other: DeliveryAddress) {
      chosen = true
      address.value = other
    },
  })
}
