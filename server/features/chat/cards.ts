import type { Platform } from '../../platform'
import type { Person } from '../../sessions'
import { pick } from '../../records'
import { ok } from '../../replies'
import { enterprise, profile } from '../enterprise/enterprise'
import { people } from '../people/people'
import { auditions } from '../recruitment/auditions'
import { recruitment } from '../recruitment/recruitment'
import { resume } from '../resume/resume'
import { supply } from '../supply/supply'

/** A kind of message that carries something: whether the sender may send it, and what the message shows of it. */
export interface Attachment {
  accepts: (sender: Person, id: string) => boolean
  show: (id: string, sender: Person) => object
  /** has a notification of its own */
  isTold?: (id: string, sender: Person) => boolean
}

/** The records that two people show each other in a chat. */
export function cards({ api, use }: Platform) {
  const { get } = use(people)
  const { companies, companyOf } = use(enterprise)
  const { resumes, row: resumeRow } = use(resume)
  const { auditions: records, mayRead, openTo, resumeOf, show, takesPart } = use(auditions)
  const { jobs, open, row: jobRow } = use(recruitment)
  const { products, row: productRow } = use(supply)

  const certified = (person: Person) => companyOf(person)?.status === 1 ? person.cid : 0
  const jobsOf = (person: Person) => open().filter(({ cid }) => cid === certified(person))
  const shownJob = (id: string | number) => jobs.find(id) && jobRow(jobs.get(id))
  const shownResume = (id: string | number) => resumes.find(id) && resumeRow(resumes.get(id))

  api('auth.center', {
    getCenterData({ user, fields }) {
      const other = get(fields.uuid)
      const [theirs, own] = [openTo(user, other), jobsOf(user)]
      // Each edition has resumes of its own.
      const edition = theirs[0]?.edition
      const seeker = own.map(job => resumeOf(other, job.edition)).find(resume => resume?.phone)
      return ok({
        JobsData: { Jobs: resumeOf(user, edition ?? 'zh') ? 1 : 0, Joinus: theirs.length, edition },
        CompanyData: { Company: certified(user), Product: products.of(user).filter(({ edition }) => edition === 'zh').length },
        JoinusData: { Joinus: own.length, Jobs: seeker ? pick(seeker, 'id', 'edition') : '' },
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
    /** An application and an invitation can be one record. The card says which of them the sender means. */
    audition: {
      accepts: (sender, id) => takesPart(sender, records.get(id)),
      show: (id, sender) => ({ audition: { ...show(records.get(id)), from: records.get(id).uuid === sender.id ? 1 : 0 } }),
      isTold: (id, sender) => records.get(id).uuid !== sender.id,
    },
    /** A job seeker writes about a job, an employer about a resume; each shows what the other wants to know. */
    joinus: {
      accepts: (_, id) => !!jobs.find(id),
      show: (id, sender) => ({ joinus: shownJob(id), jobs: shownResume(resumeOf(sender, jobs.get(id).edition)?.id ?? 0) }),
    },
    jobs: {
      accepts: (sender, id) => !!resumes.find(id) && mayRead(sender, resumes.get(id)),
      show: (id, sender) => ({ jobs: shownResume(id), joinus: shownJob(jobsOf(sender).find(({ edition }) => edition === resumes.get(id).edition)?.id ?? 0) }),
    },
  }
  return attachments
}
