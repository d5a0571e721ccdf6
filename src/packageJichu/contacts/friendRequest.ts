import { useApi } from '@/composables/api'
import { auth } from './contacts'

/** Gives the function that asks a person to be friends: it shows at once, and goes back when the server refuses. */
export function useFriendRequest() {
  const api = useApi(auth)

  return async function addFriends(person: { status: number }, friend_id: number) {
    person.status = 1
    try {
      await api.addFriends({ friend_id })
    }
    catch (e) {
      person.status = 0
      throw e
    }
  }
}
