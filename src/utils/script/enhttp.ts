import { createClient } from './client'

export { showLoading as loading, toast as msg } from '@/platform/toast'

/** The international edition's client. */
export const enhttp = createClient('/packageLogin/enlogin/login', 'En')
