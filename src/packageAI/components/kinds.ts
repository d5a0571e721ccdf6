import type { Component } from 'vue'
import type { Answer } from '@/composables/assistant'
import type { Activity } from '@/packageJichu/activity/activity'
import type { Report } from '@/packageJichu/baogao/baogao'
import type { ContactRow } from '@/packageJichu/contacts/contacts'
import type { Enterprise } from '@/packageJichu/enterprise/enterprise'
import type { Resume } from '@/packageJichu/jianli/jianli'
import type { NewsBrief } from '@/packageJichu/news/news'
import type { Order } from '@/packageJichu/order/order'
import type { JobPost } from '@/packageJichu/recruitment/recruitment'
import type { Product } from '@/packageJichu/supply/supply'
import type { Paged } from '@/utils/script/table'
import { get } from '@/utils/script/table'
import ActivityItem from './ActivityItem.vue'
import BaogaoItem from './BaogaoItem.vue'
import ContactsItem from './ContactsItem.vue'
import EnterpriseItem from './EnterpriseItem.vue'
import HelpItem from './HelpItem.vue'
import JianliItem from './JianliItem.vue'
import NewsItem from './NewsItem.vue'
import OrderItem from './OrderItem.vue'
import RecruitmentItem from './RecruitmentItem.vue'
import SupplyItem from './SupplyItem.vue'

/** A kind of records that answers are about. */
export interface Kind {
  /** draws a record, in full where it is the only one, and opens it */
  item: Component
  name: string
  /** names what a question asks for: SEARCH_ORDER lists some, ORDER_INFO shows one */
  subject: string
  /** other names of questions whose answer lists some, or tells how to deal with one */
  lists?: string[]
  dealings?: string[]
  /** asks for all that were found */
  getItem?: ReturnType<typeof get<Paged<any>>>
  /** where all of them have another name */
  all?: string
  /** shown when none was found, in place of the heading alone */
  none?: 'nothing' | 'more'
}

const kinds: Kind[] = [
  {
    item: EnterpriseItem,
    name: '企业',
    subject: 'COMPANY',
    lists: ['HOT_COMPANIES'],
    dealings: ['COMPANY_CONTACT'],
    getItem: get<Paged<Enterprise>>('/api/v3.Company/getCompany', 'toast'),
    none: 'more',
  },
  {
    item: OrderItem,
    name: '订单',
    subject: 'ORDER',
    dealings: ['ORDER_QUOTE', 'ORDER_CONTACT'],
    getItem: get<Paged<Order>>('/api/v3.order/getItem', 'toast'),
  },
  {
    item: SupplyItem,
    name: '产品',
    subject: 'PRODUCT',
    dealings: ['PRODUCT_QUOTE'],
    getItem: get<Paged<Product>>('/api/v3.Product/getItem', 'toast'),
  },
  {
    item: RecruitmentItem,
    name: '职位',
    all: '招聘',
    subject: 'JOINUS',
    lists: ['COMPANY_JOINUS'],
    dealings: ['APPLY_JOB', 'JOINUS_CONTACT'],
    getItem: get<Paged<JobPost>>('/api/v3.joinus/getItem', 'toast'),
    none: 'nothing',
  },
  {
    item: JianliItem,
    name: '简历',
    subject: 'RESUME',
    dealings: ['APPLY_INVITE', 'RESUME_CONTACT'],
    getItem: get<Paged<Resume>>('/api/v3.jobs/getItem', 'toast'),
  },
  {
    item: ActivityItem,
    name: '活动',
    subject: 'ACTIVITY',
    getItem: get<Paged<Activity>>('/api/v3.activity/getItem', 'toast'),
  },
  {
    item: NewsItem,
    name: '资讯',
    subject: 'NEWS',
    getItem: get<Paged<NewsBrief>>('/api/v3.news/getItemAi', 'toast'),
    none: 'more',
  },
  {
    item: BaogaoItem,
    name: '报告',
    subject: 'REPORTS',
    getItem: get<Paged<Report>>('/api/v3.Reports/getlst', 'toast'),
  },
  {
    item: ContactsItem,
    name: '人脉',
    subject: 'CONTACTS',
    getItem: get<Paged<ContactRow>>('/api/v3.center/getItem', 'toast'),
  },
  {
    item: HelpItem,
    name: '帮助',
    subject: 'HEIP',
  },
]

/** The records that an answer brings, if it does. */
export function shownIn({ intent, cards }: Pick<Answer, 'intent' | 'cards'>) {
  const kind = kinds.find(({ subject, lists = [], dealings = [] }) => [`SEARCH_${subject}`, `${subject}_INFO`, ...lists, ...dealings].includes(intent))
  if (!kind || !cards)
    return
  if (kind.dealings?.includes(intent))
    return { kind, record: cards.target_data, steps: cards.title ? cards : undefined }
  const list = [cards].flat()
  return intent === `${kind.subject}_INFO` ? { kind, record: list[0] } : { kind, list }
}
