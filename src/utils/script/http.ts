import { createClient } from './client'

export { showLoading as loading, toast as msg } from '@/platform/toast'

/** The Chinese edition's client. */
export const http = createClient('/packageLogin/login/login')
