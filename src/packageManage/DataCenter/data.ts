import { get } from '@/utils/script/table'

interface Interview { job_title: string, names: string, ms_status: number, ms_opinion: string }
interface Contact { company: string, username: string, create_at: string }

/** What a user has done on the platform, in figures and in the records behind them. */
export interface CenterData {
  time: string
  /** the user's orders */
  order?: { totalCount: number, quoteCount: number, optionCount: number, orderData: { title: string, count: number, option: string }[] }
  /** the user's quotes */
  option: { quoteCount: number, optionCount: number, siftCount: number, orderData: { title: string, create_at: string, status: number }[] }
  /** what the user does to find staff */
  zhaopin: { totalCount: number, jobsCount: number, byjobsCount: number, maishiCount: number, auditionData: Interview[] }
  /** who has come by the user's jobs */
  zhaopinChakan: { totalCount: number, jobsCount: number, weichakanCount: number, auditionCount: number, jieshouCount: number, auditionData: Interview[] }
  /** the user's applications */
  jobsToudi: { totalCount: number, daiCount: number, maishiCount: number, auditionData: { job_title: string, names: string, td_status: number, ms_opinion: string }[] }
  /** who has obtained the user's resume */
  jobsChakan: { totalCount: number, auditionData: Contact[] }
  /** the people whose contact the user has obtained */
  renmai: { totalCount: number, renmaiData: Contact[] }
}

export const auth = {
  getDataCenter: get<Partial<CenterData>>('/api/v3.auth.Center/dataCenter', 'data'),
}
