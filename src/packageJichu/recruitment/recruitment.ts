export interface JobPost {
  id: number
  job_title: string
  /** 0 full-time, 1 part-time */
  job_type: number
  min_salary: string
  max_salary: string
  /** how many salaries a year has, such as "13薪", if more than twelve */
  months?: string
  /** of a part-time post, such as "USD/day" */
  salary_unit: string
  company?: { alias: string, scale: string, rongzi: string }
  s_city: string
  s_county: string
  /** the experience and the education asked for */
  job_suffer: string
  job_xueli: string
  job_welfare: string
  user?: { face: string, username: string, position: string }
  /** how lately the poster was there */
  activity: string
}
