// @vitest-environment node
import { expect, it } from 'vitest'
import { newPlatform, signIn } from '../../testing'

it('counts for an international user what the lists behind the counts show', async () => {
  const { api } = await signIn(newPlatform(), 37)
  // Everything beside `user` in the reply is taken as a count and looked up by name below.
  const { data: { user, ...counts } } = await api('auth.Encenter/get')
  const lists = { orderTotal: 'auth.Enorder/getOrder', jobsTotal: 'auth.Enjoinus/getItem', productTotal: 'auth.Enproduct/getItem', mianshiTotal: 'auth.Enjoinus/getAuditionByHr' }
  // Putting the name into both arrays makes a failure say which count is off.
  for (const [name, path] of Object.entries(lists))
    expect([name, counts[name]]).toEqual([name, (await api(path)).data.total])
})
