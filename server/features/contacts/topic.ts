/*
 * Makes the directory of people a topic of the assistant, with the search and row of contacts and
 * its own words and texts.
 */
import type { Platform } from '../../platform'
import type { Person } from '../../sessions'
import type { Topic } from '../assistant/topic'
import { contacts } from './contacts'

export function personTopic({ use }: Platform): Topic<Person> {
  const { row, search } = use(contacts)
  return {
    name: '人脉',
    words: /人脉|老板|经理|联系人/,
    subject: 'CONTACTS',
    search,
    // row only gives the id as user_id, so it is added here as id.
    row: person => ({ id: person.id, ...row(person) }),
    names: ({ username }) => [username],
    about: ({ company, position }) => `${company}${position}。点击卡片可以查看名片并联系。`,
  }
}
