import { useApi } from '@/composables/api'
import { events } from '@/platform/events'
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
    finally {
      // What got no answer may have arrived.
      events.emit('sent', true)
    }
  }
}
