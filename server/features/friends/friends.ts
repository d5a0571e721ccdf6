import type { Platform } from '../../platform'
import type { Person } from '../../sessions'
import { ago } from '../../records'
import { no, ok } from '../../replies'
import { people } from '../people/people'

interface FriendRequest {
  uuid: number
  friend_id: number
  create_at: string
}

/** Who asked whom to be friends. */
export function friends({ api, use }: Platform) {
  const { get } = use(people)
  const requests: FriendRequest[] = []
  const asked = (user: Person | undefined, id: number) => requests.some(({ uuid, friend_id }) => uuid === user?.id && friend_id === id)

  api('auth.center', {
    addFriends({ user, fields }) {
      const friend = get(fields.friend_id)
      if (friend === user)
        return no(400, ['不能添加自己为好友', 'You can\'t add yourself'])
      if (!asked(user, friend.id))
        requests.unshift({ uuid: user.id, friend_id: friend.id, create_at: ago(0) })
      return ok('', ['好友申请已发送', 'Friend request sent'])
    },
  })

  return { requests, asked }
}
