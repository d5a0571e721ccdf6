import type { Call, Platform } from '../../platform'
import type { Person } from '../../sessions'
import { needComplete, no, ok } from '../../replies'
import { resume } from './resume'

function choice(text: string, count: number): number {
  const chosen = Number(text)
  needComplete(text && Number.isInteger(chosen) && chosen >= 0 && chosen < count)
  return chosen
}

/** How soon a job seeker would come, as a form says it. */
export function seekingState({ fields, edition }: Call) {
  return edition === 'en'
    ? { job_status: choice(fields.job_status, 3), earliest: choice(fields.earliest, 3) }
    : { job_status: choice(fields.job_status, 4) }
}

/** Job seekers decide who reads their resume, and say how soon they would come. */
export function owning({ api, use }: Platform) {
  const { resumes, detail } = use(resume)

  function own({ user, edition }: Call<Person>) {
    const resume = resumes.of(user).find(resume => resume.edition === edition)
    if (!resume)
      throw no(201, ['您还没有在线简历', 'You have no online resume yet'])
    return resume
  }

  api(['auth.jobs', 'auth.Enjobs'], {
    get(call) {
      const resume = own(call)
      return ok({ ...detail(resume), ...resume })
    },

    /** Whoever looks for a job stands in front. */
    setUpdateAt({ user, edition }) {
      resumes.of(user).filter(resume => resume.edition === edition).forEach(resume => resumes.renew(resume))
      return ok()
    },

    setStatus(call) {
      own(call).status = choice(call.fields.status, 2)
      return ok()
    },

    aloneSetJobstatus(call) {
      Object.assign(own(call), seekingState(call))
      return ok()
    },
  })
}
