import { computed, ref } from 'vue'
import { storage } from '@/platform/storage'

// Nothing stored means on.
const stored = ref(storage.get('personalize') !== false)

/** Whether lists show what the platform promotes. */
export const personalize = computed({
  get: () => stored.value,
  set(on) {
    storage.set('personalize', on)
    stored.value = on
  },
})
