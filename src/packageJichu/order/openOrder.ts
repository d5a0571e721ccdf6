import type { Order } from './order'
import { useApi } from '@/composables/api'
import { useGates } from '@/composables/gates'
import { usePage } from '@/platform/pages/usePage'
import { shenheStatus } from '@/utils/script/common'
import { refusal } from '@/utils/script/table'

/** Gives the function that opens an order from a public list, for whoever is signed in. */
export function useOpenOrder() {
  const page = usePage()
  const api = useApi({ shenheStatus })
  const { hasLogin } = useGates()

  /** While a store reviews the Chinese app, orders open for everybody. */
  async function mayRead() {
    const reviewing = !page.international && await api.shenheStatus().then(() => false, e => !!refusal(e))
    if (!reviewing)
      await hasLogin()
  }

  return ({ id }: Order) => page.togo('/packageJichu/order/orderDetails', { id }, { after: mayRead() })
}
