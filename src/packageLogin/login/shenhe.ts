import { shenheStatus } from '@/composables/review'

export const login = { shenheStatus }
