export interface Resume {
  id: number
  names: string
  activity: string
  job_suffer: string
  education: string
  minsalary: string
  maxsalary: string
  avatar: string
  jobs_name: string
  skills: string
}
