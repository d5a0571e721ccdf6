/*
 * Passes the shared `shenheStatus` on unchanged, as the sole member of `login`.
 */
import { shenheStatus } from '@/utils/script/common'

export const login = { shenheStatus }
