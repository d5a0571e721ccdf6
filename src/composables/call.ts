import { call } from '@/platform/calls'
import { usePage } from '@/platform/usePage'

/** Gives the function that dials a number. One that comes once the screen has been left isn't dialled. */
export function useCall() {
  const page = usePage()
  return async (number: string | number) => page.onTop ? call(number) : undefined
}
