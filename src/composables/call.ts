import { call } from '@/platform/calls'
import { useEdition } from './edition'

const notice = {
  title: 'Instructions for dialing/managing phone permissions',
  text: 'Convenient for you to use this function to contact HR or HR to contact you, contact merchants or merchants to contact you, and other scenarios',
}

/** Gives the function that dials a number; a phone that has to permit it first is asked in the screen's language. */
export function useCall() {
  const { en } = useEdition()
  return (number: string | number) => call(number, en ? notice : undefined)
}
