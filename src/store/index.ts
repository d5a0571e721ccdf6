import type { PushMessage } from '@/platform/phone/push'
import { reactive } from 'vue'

interface GlobalModal {
  visible: boolean
  /** the message shown */
  Data?: Partial<PushMessage>
}

/** State of the notification banner. */
export const store = reactive<{ globalModal: GlobalModal }>({
  globalModal: { visible: false, Data: {} },
})

/** Replaces the banner's state as a whole. */
export function setModal(value: GlobalModal) {
  store.globalModal = value
}
