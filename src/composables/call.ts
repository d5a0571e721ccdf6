import { call } from '@/platform/calls'
import { usePage } from '@/platform/pages'

const notice = {
  title: 'Instructions for dialing/managing phone permissions',
  text: 'Convenient for you to use this function to contact HR or HR to contact you, contact merchants or merchants to contact you, and other scenarios',
}

/**
 * Gives the function that dials a number; a phone that has to permit it first is asked in the screen's language.
 * A number that comes once the screen has been left isn't dialled.
 */
export function useCall() {
  const page = usePage()
  return async (number: string | number) => page.onTop ? call(number, page.international ? notice : undefined) : undefined
}
