import { storage } from '@/platform/storage'

/** What lists show until the server answers, and what a form carries from step to step. */
export const cache = {
  set(key: string, value: unknown) {
    try {
      storage.set(key, value)
    }
    catch {
      console.warn(`"${key}" could not be stored`)
    }
  },
  /** The empty text when nothing is stored; the fallback when the phone can't read. */
  get(key: string, fallback?: unknown): any {
    try {
      return storage.get(key)
    }
    catch {
      return fallback
    }
  },
  del(key: string) {
    storage.remove(key)
  },
}
