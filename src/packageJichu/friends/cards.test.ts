/*
 * Checks which screen a chat message opens and what its bubble shows, by building small messages
 * and passing them to `screenOf` and `bubbleOf`. The table of cases covers both directions of job,
 * resume and audition messages; the last test covers the state label and messages whose record is
 * absent.
 */
import type { ChatMessage } from './chat'
import { expect, it } from 'vitest'
import { bubbleOf, screenOf } from './cards'

/**
 * The cast lets a case name just the fields it needs; later fields override the defaults.
 */
const message = (fields: object) => ({ from_uid: 1, isMe: 1, ...fields }) as ChatMessage
/**
 * The three ids differ so that an expected 5, 6 or 7 shows which one the screen was given.
 */
const audition = (fields: object) => ({ id: 5, joinus_id: 6, jobs_id: 7, td_status: 0, ms_status: 0, ...fields })

it.each([
  ['a post that was written about', { type: 'joinus', isMe: 1, joinus: { id: 3 } }, 'recruitmentDetails', 3],
  ['the resume of who wrote', { type: 'joinus', isMe: 0, jobs: { id: 4 } }, 'jianliDetails', 4],
  ['a resume that was written about', { type: 'jobs', isMe: 1, jobs: { id: 4 } }, 'jianliDetails', 4],
  ['the post of who wrote', { type: 'jobs', isMe: 0, joinus: { id: 3 } }, 'recruitmentDetails', 3],
  ['one\'s application', { type: 'audition', isMe: 1, audition: audition({ from: 1 }) }, 'recruitmentDetails', 6],
  ['one\'s application once invited', { type: 'audition', isMe: 1, audition: audition({ from: 1, td_status: 2 }) }, 'wd-mianshi', 5],
  ['an application', { type: 'audition', isMe: 0, audition: audition({ from: 1 }) }, 'deliverDetails', 7],
  ['an application that was answered', { type: 'audition', isMe: 0, audition: audition({ from: 1, td_status: 3 }) }, 'mianshiState', 5],
  ['one\'s invitation', { type: 'audition', isMe: 1, audition: audition({ from: 0 }) }, 'mianshiState', 5],
  ['an invitation', { type: 'audition', isMe: 0, audition: audition({ from: 0 }) }, 'wd-mianshi', 5],
])('opens %s', (_, fields, screen, id) => {
  const [path, query] = screenOf(message(fields))!
  expect([path.split('/').at(-1), query.id]).toEqual([screen, id])
})

it('shows how far an application has come, and no card without its record', () => {
  // `JobsData` has to be there, if only empty: without it an application has no card.
  const stateOf = (td_status: number, ms_status = 0) =>
    bubbleOf(message({ type: 'audition', audition: { ...audition({ from: 1, td_status, ms_status }), JobsData: {} } })).card!.state?.[1]
  // The second number counts only when the first is 2: (3, 1) still reads 不合适, and the unknown 9
  // gives no state.
  expect([stateOf(0), stateOf(1), stateOf(2), stateOf(2, 4), stateOf(3, 1), stateOf(2, 9)]).toEqual(['HR未读', 'HR已读', '邀面试', '未面试', '不合适', undefined])
  expect(bubbleOf(message({ type: 'audition' }))).toEqual({})
  expect(bubbleOf(message({ type: 'company', isMe: 0 }))).toEqual({})
})
