import { follow } from './links'
import { withPermission } from './permissions'
import { toast } from './toast'

/** Hands a number to the phone's own call screen. */
export function dial(number: string | number) {
  follow(`tel:${encodeURI(String(number))}`)
  // A computer may have nothing that dials.
  if (matchMedia('(pointer: fine)').matches)
    toast(`☎ ${number}`, 5000)
  return true
}

/** Dials a number. Gives true when the phone was allowed to. */
export function call(number: string | number) {
  return withPermission('call', () => dial(number))
}
