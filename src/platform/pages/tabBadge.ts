import { ref } from 'vue'

/** What the badge of the fifth tab says; empty for none. */
export const tabBadge = ref('')
