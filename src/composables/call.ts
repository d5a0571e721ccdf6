import { usePage } from '@/platform/pages/usePage'
import { call } from '@/platform/phone/calls'

/** Gives the function that dials a number. One that comes once the screen has been left isn't dialled. */
export function useCall() {
  const page = usePage()
  return async (number: string | number) => page.onTop ? call(number) : undefined
}
