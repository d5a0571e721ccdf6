import type { Advertisement } from '@/composables/advertisement'
import type { Paged } from '@/utils/script/table'
import { ask, change, get, getAll, getOne, getOnly } from '@/utils/script/table'

/** A mark of single reports. */
export interface ReportMark {
  id: number
  name: string
}

/** A single report as lists show it. */
export interface Report {
  id: number
  photo_pic: string
  title: string
  desc?: string
  /** its mark, and the colour that is written in */
  name: string
  color: string
  /** how many have read it */
  read: number
  create_at: string
}

/** Whether the user may read a report, and else what can be done about it. */
export interface ReportAccess {
  /** 0: not yet */
  isread: number
  text: string
  /** 0: for points or with a membership, 2: by agreeing to it, 3: with a better membership or for points */
  model: number
}

export interface ReportDocument {
  auth: ReportAccess
  reports: { id: number, title: string, photo_pic?: string, price: number | string, local_url: string }
}

/** A whole report, which is read by chapters. */
export interface WholeReport extends Pick<Report, 'id' | 'photo_pic' | 'title' | 'read'> {
  desc: string
}

/** Where a chapter is found: `rid` is its whole report. */
export interface ChapterPlace {
  id: number
  rid: number
}

export interface Chapter extends ChapterPlace {
  title: string
  /** it is opened by its first one where it has any */
  children?: Chapter[]
}

export interface Contents {
  desc: { desc: string }
  ml: { title: string[], children: Chapter[] }[]
}

/** A chapter recommended by itself, with the number and name of the headings it stands under. */
export interface SelectedChapter extends ChapterPlace {
  photo_pic: string
  ReportsTitle: string
  ReportsListTitle0: [number: string, name: string]
  ReportsListTitle1: [number: string, name: string]
  read: number
}

export interface ChapterDocument {
  base: { title: string, local_url: string }
  /** the chapter before, if there is one */
  next: ChapterPlace[]
  /** the chapter after */
  prev: ChapterPlace[]
}

export const base = {
  getmark: getAll<ReportMark[]>('/api/v3.Reports/getmark', 'data'),
  getSlider: getOnly<Advertisement>('/api/v3.reports/getSlider', 'data'),
  getChoice: get<Paged<SelectedChapter>>('/api/v3.reports/getChoice', 'data'),
  getItemOne: get<Paged<Report>>('/api/v3.Reports/getlst', 'data'),
  /** `type` 2 pays the report's price in points, 1 agrees to read it without */
  setOrder: change<unknown, { id: number, type: number }>('/api/v3.auth.reports/setOrder', 'toast', { adds: true }),
  getItemAll: get<Paged<WholeReport>>('/api/v3.Reports/getItem', 'data'),
  prevandnext: getOne<ChapterDocument, { id?: number | string, rid?: number | string }>('/api/v3.Reports/prevandnext', 'data'),
  reportsPdf: getOne<ReportDocument>('/api/v3.auth.reports/get', 'toast', { loading: true }),
  getItemMl: getOne<Contents>('/api/v3.Reports/getItemMl', 'data'),
}

export const auth = {
  /** 200: the user may read the chapter */
  isread: ask<unknown, { id: number }>('/api/v3.auth.reports/isread', 'toast'),
}
