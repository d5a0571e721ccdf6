import { follow } from '../links'
import { say } from '../pages/usePage'
import { toast } from '../toast'
import { withPermission } from './permissions'

/** Hands a number to the phone's own call screen. Who has cancelled their account has none. */
export function dial(number: string | number) {
  if (!number)
    return toast(say('对方没有留下电话', 'There is no phone number'))
  follow(`tel:${encodeURI(String(number))}`)
  // A computer may have nothing that dials.
  if (matchMedia('(pointer: fine)').matches)
    toast(`☎ ${number}`, 5000)
  return true
}

/** Dials a number. Gives true when the phone was allowed to. */
export const call = (number: string | number) => withPermission('call', () => dial(number))
