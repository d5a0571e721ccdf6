/*
 * Turns a chat message into what its bubble displays and into the screen that a tap opens.
 * `bubbleOf` picks a builder by message type, and for auditions by which side began; `screenOf`
 * makes its own choice from the same fields. Both are pure functions of the message, and the
 * wording or target often depends on whether the signed-in user sent it.
 */
import type { ChatMessage } from './chat'
import { dotted } from '@/utils/ifKnown'
import { cityOf } from '@/utils/place'
import { timeAgo } from '@/utils/time'
import { addressOf } from '../enterprise/enterprise'
import { payOf } from '../jianli/jianli'
import { accepted, cancelled, declined, held, hired, invited, read, salaryOf, unread, unsuitable, waiting } from '../recruitment/recruitment'

type State = readonly [meaning: 'running' | 'chosen' | 'refused' | 'over', text: string]

/** A record as a bubble shows it. */
interface Card {
  /** a person's is round */
  picture?: { path: string, round?: boolean }
  title: string
  /** beside the title */
  mark?: string
  price?: string
  /** one line of facts */
  line?: string
  tags?: string[]
  text?: string
  /** what the job offers beside its pay */
  welfare?: string
  note?: string
  state?: State
}

/**
 * `invited` is left out because from then on the interview's own status decides the label.
 */
const applicationStates: Record<number, State> = { [unread]: ['over', 'HR未读'], [read]: ['over', 'HR已读'], [unsuitable]: ['refused', '不合适'], [hired]: ['running', '已入职'] }
/**
 * `waiting` is left out because each side words it differently; the two audition bubbles add it
 * themselves.
 */
const interviewStates: Record<number, State> = { [accepted]: ['running', '已接受'], [declined]: ['refused', '已拒绝'], [held]: ['over', '已面试'], [cancelled]: ['over', '未面试'] }

/** What stands in a bubble: a few words, and the record if it has come along. */
interface Bubble {
  heading?: string
  card?: Card
}

type SentAudition = NonNullable<ChatMessage['audition']>

/**
 * Type and main business may each be one value or a list; `flat` makes a single row of tags from
 * either.
 */
function companyBubble({ isMe, company }: ChatMessage): Bubble {
  const card = company && {
    picture: { path: company.logo },
    title: company.alias,
    mark: company.vip_code ? '优质厂家' : '',
    tags: [company.type, company.main].flat(),
    note: addressOf(company),
  }
  // One's own message keeps its heading without the record, whereas a received one without it
  // becomes an empty bubble.
  return isMe || card ? { heading: '您好，这是我的公司信息，希望能与您有合作机会', card } : {}
}

function productBubble({ isMe, product }: ChatMessage): Bubble {
  return {
    heading: isMe ? '您好，这是我司产品信息，希望与您 有合作的机会' : '您好，这是我司产品信息，希望与您有合作的机会',
    card: product && { picture: { path: product.product_cover_photo_pic }, title: product.pro_name, note: `型号: ${product.pro_model}` },
  }
}

/**
 * The state is looked up by `ms_status` once `td_status` is `invited`, otherwise by `td_status`
 * alone. A code that neither table knows leaves the card without a state. A missing resume drops
 * the card but keeps the heading.
 */
function applicationBubble({ td_status, ms_status, create_at, JobsData: resume }: SentAudition): Bubble {
  return {
    heading: '您好，我投递了贵司的职位，希望得到面试的机会',
    card: resume && {
      picture: { path: resume.avatar, round: true },
      title: `期望：${resume.jobs_name}`,
      price: payOf(resume, false),
      line: dotted(resume.job_suffer, resume.xueli, resume.age),
      text: resume.skills,
      note: `${timeAgo(create_at)}投递简历`,
      state: td_status === invited ? { [waiting]: ['running', '邀面试'] as const, ...interviewStates }[ms_status] : applicationStates[td_status],
    },
  }
}

/**
 * Here the heading itself needs the job's title, so without the job nothing is shown at all.
 */
function invitationBubble({ ms_status, JoinusData: job }: SentAudition): Bubble {
  if (!job)
    return {}
  return {
    heading: `您好，我们急招${job.job_title}，能邀您面试吗?`,
    card: {
      title: job.job_title,
      price: salaryOf(job),
      line: [job.company?.alias, job.company?.scale, job.company?.rongzi].filter(Boolean).join(' '),
      tags: [cityOf(job), job.job_suffer, job.job_xueli],
      welfare: [job.job_welfare].flat().join(','),
      state: { [waiting]: ['chosen', '待处理'] as const, ...interviewStates }[ms_status],
    },
  }
}

/** The bubble of a message that carries a record. */
export function bubbleOf(message: ChatMessage): Bubble {
  const { type, audition } = message
  if (type === 'company')
    return companyBubble(message)
  if (type === 'product')
    return productBubble(message)
  // Messages of type `jobs` and `joinus` end here too, with an empty bubble.
  if (type !== 'audition' || !audition)
    return {}
  return audition.from === 1 ? applicationBubble(audition) : invitationBubble(audition)
}

/** Of two who write about a job, each is shown what the other offers. */
export function showsResume({ type, isMe }: ChatMessage): boolean {
  // True for a `jobs` message one has sent and for a `joinus` message one has received. Other
  // types give a meaningless answer, so check the type first as `screenOf` does.
  return (type === 'jobs') === !!isMe
}

/** The screen of the record that a message carries, with its query. */
export function screenOf(message: ChatMessage): [path: string, query: Record<string, number | undefined>] | undefined {
  // Company, product, job and resume messages give a path even when their record is missing, with
  // an undefined id; an audition without its record gives no screen.
  const { type, isMe, company, product, audition, jobs, joinus } = message
  const jobScreen = '/packageJichu/recruitment/recruitmentDetails'
  if (type === 'company')
    return ['/packageJichu/enterprise/enterpriseDetails', { id: company?.id }]
  if (type === 'product')
    return ['/packageJichu/supply/supplyDetails', { id: product?.id }]
  if (type === 'jobs' || type === 'joinus')
    return showsResume(message) ? ['/packageJichu/jianli/jianliDetails', { id: jobs?.id }] : [jobScreen, { id: joinus?.id }]
  if (!audition)
    return
  // `from` is 1 for an application and 0 for an invitation, so comparing it with `isMe` finds the
  // seeker in both: the sender of the first, the receiver of the second.
  const { id, from, td_status, joinus_id, jobs_id } = audition
  /** the one who has applied or been invited */
  const isSeeker = isMe === from
  // An invitation has an interview from the start, an application once its status has passed
  // `read`. That includes a refusal: status 3 opens the interview screen too.
  const hasInterview = from === 0 || td_status > read
  if (hasInterview)
    return [isSeeker ? '/packageManage/jianli/wd-mianshi' : '/packageManage/recruitment/mianshiState', { id }]
  // Only applications still unanswered get here. With audition 5, post 6 and resume 7, the seeker
  // opens post 6, while the recruiter opens resume 7 with 5 and 6 alongside.
  return isSeeker
    ? [jobScreen, { id: joinus_id }]
    : ['/packageManage/recruitment/deliverDetails', { id: jobs_id, auditionId: id, joinus_id }]
}
