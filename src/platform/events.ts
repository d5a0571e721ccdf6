import { onScopeDispose } from 'vue'

/** What screens announce to each other. */
export interface AppEvents {
  /** true after a sign-in, false after signing out */
  isLogin: boolean
  /** an enterprise certification or an application to join was submitted */
  hasCompany: boolean
  /** an interview was answered */
  gongxin: { id: number, ms_status: number, ms_date: string, ms_datetime: string }
  /** an interview was offered in a chat: its id */
  audition: number | ''
  /** what was sent may have changed a record, as a rule that of the screen's `id`; `left`: the screen that sent it is no longer there; `failed`: refused or not answered */
  sent: { id?: string, left: boolean, failed: boolean }
  /** a notification tells of something new */
  notified: true
  /** a text editor hands its text back */
  getuser: string
  /** a part-time job's days and hours were chosen */
  getTime: { work_day: number[], period_type: number, period: string }
}

type Listener = (value: any) => void
const listeners = new Map<keyof AppEvents, Set<Listener>>()

export const events = {
  emit<K extends keyof AppEvents>(name: K, value: AppEvents[K]) {
    for (const listener of [...listeners.get(name) ?? []])
      listener(value)
  },
  /** Returns the function that ends the listening. */
  on<K extends keyof AppEvents>(name: K, listener: (value: AppEvents[K]) => void) {
    if (!listeners.has(name))
      listeners.set(name, new Set())
    listeners.get(name)!.add(listener)
    return () => listeners.get(name)!.delete(listener)
  },
}

/** Listens until the component that calls it is gone. */
export function useEvent<K extends keyof AppEvents>(name: K, listener: (value: AppEvents[K]) => void) {
  onScopeDispose(events.on(name, listener))
}
