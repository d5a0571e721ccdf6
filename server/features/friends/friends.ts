/*
 * Keeps friend requests and derives friendships from them: a friendship is a request with status
 * 1, whichever of the two sent it. Asking adds a request, reopens a refused one or accepts the one
 * that the other person has sent; answering moves a waiting request to 1 or 2. The lists, the
 * counts and the functions returned to other features read the same records, so no separate list
 * of friends has to be kept in step.
 */
import type { Action, Platform } from '../../platform'
import type { Stored } from '../../records'
import type { Person } from '../../sessions'
import { ago, contains, page, Records } from '../../records'
import { no, ok } from '../../replies'
import { brief } from '../contacts/brief'
import { mine } from '../mine/mine'
import { people } from '../people/people'
import { requestSeeds } from './seeds'

/** Somebody's wish to be friends with another. */
interface FriendRequest extends Stored {
  friend_id: number
  /** 0 waits for an answer, 1 accepted, 2 refused */
  status: number
}

/** Who is friends with whom, and who would like to be. */
export function friends({ api, use }: Platform) {
  const { get } = use(people)
  const briefOf = use(brief)
  const requests = new Records<FriendRequest>()

  // Direction matters: a request from 3 to 1 isn't found when asking for 1 to 3. Callers that mean
  // either direction look twice.
  const request = (from: number, to: number) => requests.all.find(({ uuid, friend_id }) => uuid === from && friend_id === to)
  // Requests from people whose profile isn't complete are left out here, and so out of the waiting
  // count as well.
  const received = (user: Person) => requests.all.filter(({ uuid, friend_id }) => friend_id === user.id && get(uuid).complete)
  const waiting = (user: Person) => received(user).filter(({ status }) => status === 0).length

  function friendsOf(user: Person) {
    return requests.all
      .filter(({ uuid, friend_id, status }) => status === 1 && [uuid, friend_id].includes(user.id))
      .map(({ id, uuid, friend_id }) => ({ id, person: get(uuid === user.id ? friend_id : uuid) }))
      .filter(({ person }) => person.complete)
  }

  /** The user has asked this person, or they are friends. */
  function asked(user: Person | undefined, id: number): boolean {
    // No request reads as 2, the same as a refused one. If A has asked B and B hasn't answered,
    // this is true for A and false for B; once B agrees, it is true for both.
    return !!user && ([0, 1].includes(request(user.id, id)?.status ?? 2) || request(id, user.id)?.status === 1)
  }

  function answer(status: 1 | 2): Action<Person> {
    return ({ user, fields }) => {
      // The sender comes from the fields and the addressee is the signed-in user, so nobody can
      // accept a request of their own. A request that doesn't exist fails the check below just
      // like one already answered.
      const waiting = request(Number(fields.friend_id), user.id)
      if (waiting?.status !== 0)
        return no(400, '该请求已处理')
      waiting.status = status
      return ok()
    }
  }

  api('auth.center', {
    addFriends({ user, fields }) {
      const friend = get(fields.friend_id)
      if (friend === user)
        return no(400, ['不能添加自己为好友', 'You can\'t add yourself'])
      const theirs = request(friend.id, user.id)
      const own = request(user.id, friend.id)
      // The order matters. A request waiting from the other side becomes a friendship at once; a
      // refused one of the user's own is reopened, unless the two are friends through the other's
      // request; a new one is added only if none is waiting and they aren't friends.
      if (theirs?.status === 0)
        theirs.status = 1
      else if (own?.status === 2 && theirs?.status !== 1)
        requests.renew(Object.assign(own, { status: 0 }))
      else if (!asked(user, friend.id))
        requests.add({ uuid: user.id, friend_id: friend.id, edition: 'zh', status: 0 })
      // The answer is the same when nothing had to change, for instance on asking a second time.
      return ok('', ['好友申请已发送', 'Friend request sent'])
    },

    friends({ user, fields }) {
      const found = friendsOf(user).filter(({ person }) => contains(fields.keywords, person.username, person.company, person.position))
      return ok({
        haoyou: page(found, fields, ({ id, person }) => ({ id, userData: { id: person.id, ...briefOf(person) } })),
        request: waiting(user),
      })
    },

    request: ({ user }) => ok(received(user).map(({ id, uuid, status }) => ({ id, user_id: uuid, status, user: briefOf(get(uuid)) }))),
    agree: answer(1),
    refuse: answer(2),
  })

  use(mine).counts.haoyou = user => friendsOf(user).length

  for (const [index, [uuid, friend_id, status]] of requestSeeds.entries())
    requests.add({ uuid, friend_id, status, edition: 'zh', create_at: ago(5 + index * 31) })

  return { requests, received, waiting, friendsOf, asked }
}
