import type { Platform } from '../../platform'
import type { Person } from '../../sessions'
import { ok } from '../../replies'
import { enterprise, profile } from '../enterprise/enterprise'
import { jianli } from '../jianli/jianli'
import { people } from '../people/people'
import { auditions } from '../recruitment/auditions'
import { recruitment } from '../recruitment/recruitment'
import { supply } from '../supply/supply'

/** A kind of message that carries something: whether the sender may send it, and what the message shows of it. */
export interface Attachment {
  accepts: (sender: Person, id: string) => boolean
  show: (id: string, sender: Person) => object
}

/** The records that two people show each other in a chat. */
export function cards({ api, use }: Platform) {
  const { get } = use(people)
  const { companies, companyOf } = use(enterprise)
  const { resumes, row: resumeRow } = use(jianli)
  const { auditions: records, mayRead, openJobs, resumeOf, show, takesPart } = use(auditions)
  const { jobs, row: jobRow } = use(recruitment)
  const { products, row: productRow } = use(supply)

  const certified = (person: Person) => companyOf(person)?.status === 1 ? person.cid : 0
  const jobsOf = (person: Person) => certified(person) ? openJobs('cid', person.cid) : []
  const job = (id: string | number) => jobs.find(id) && jobRow(jobs.get(id))
  const resume = (id: string | number) => resumes.find(id) && resumeRow(resumes.get(id))

  api('auth.center', {
    getCenterData({ user, fields }) {
      const other = get(fields.uuid)
      const theirs = resumeOf(other)
      return ok({
        JobsData: { Jobs: resumeOf(user) ? 1 : 0, Joinus: openJobs('uuid', other.id).length },
        CompanyData: { Company: certified(user), Product: products.of(user).filter(({ edition }) => edition === 'zh').length },
        JoinusData: { Joinus: jobsOf(user).length, Jobs: theirs ? { id: theirs.id } : '' },
      })
    },
  })

  const attachments: Record<string, Attachment> = {
    product: {
      accepts: (sender, id) => products.find(id)?.uuid === sender.id,
      show: id => ({ product: products.find(id) && productRow(products.get(id)) }),
    },
    company: {
      accepts: (sender, id) => !!companies.find(id) && Number(id) === certified(sender),
      show: id => ({ company: profile(companies.get(id), 'id', 'logo', 'alias', 'type', 'main', 'region_province', 'region_city', 'region_area', 'region_addr') }),
    },
    audition: {
      accepts: (sender, id) => takesPart(sender, records.get(id)),
      show: id => ({ audition: show(records.get(id)) }),
    },
    /** A job seeker writes about a job, an employer about a resume; each shows what the other wants to know. */
    joinus: {
      accepts: (_, id) => !!jobs.find(id),
      show: (id, sender) => ({ joinus: job(id), jobs: resume(resumeOf(sender)?.id ?? 0) }),
    },
    jobs: {
      accepts: (sender, id) => !!resumes.find(id) && mayRead(sender, resumes.get(id)),
      show: (id, sender) => ({ jobs: resume(id), joinus: job(jobsOf(sender)[0]?.id ?? 0) }),
    },
  }
  return attachments
}
