import type { Paged } from './api'

/** Rows under a heading, as a rule a day, as the server sends them. */
export interface RecordGroup<Row> {
  name: string
  res: Row[]
}

/** Knows the heading it stands under, so that a group can go on on the next page. */
export type Headed<Row> = Row & { heading: string }

/** A page of groups as a page of rows, for `usePagedList` and `<DayList>`. */
export function ungroup<Row>({ data, ...page }: Paged<RecordGroup<Row>>): Paged<Headed<Row>> {
  return { ...page, data: (data ?? []).flatMap(({ name, res }) => res.map(row => ({ ...row, heading: name }))) }
}
