/*
 * Lets users report jobs and orders and follow what becomes of their reports. One factory builds
 * the same endpoints for either kind, each with a store of its own that is filled with examples at
 * the start. The two levels of reasons come from fixed tables chosen by kind and edition: a client
 * asks for the categories, then for the finer reasons of one, and sends the report. A new report
 * is checked against the same table, stored with an empty reply and handed to the shared answers.
 */
import type { Action, Platform } from '../../platform'
import type { Edition } from '../../replies'
import type { Person } from '../../sessions'
import type { Answered } from '../feedback/answers'
import { files } from '../../files'
import { ago, listOf, page, pick, Records } from '../../records'
import { inEdition, needComplete, ok } from '../../replies'
import { answers } from '../feedback/answers'
import { order } from '../order/order'
import { chen, huang, wu } from '../people/seeds'
import { recruitment } from '../recruitment/recruitment'

/** What can be reported. */
type Kind = 'joinus' | 'order'

/** What a user tells the platform's staff of a record. */
interface Complaint extends Answered {
  /** the record */
  code: number
  /**
   * The name of a category in the language of the edition; addReport compares it with the table
   * word for word.
   */
  reason: string
  /**
   * A finer reason within the category, such as 薪资不符 under 虚假招聘.
   */
  definite: string
  content: string
  images: string[]
}

/**
 * The names are both what users see and what reports store, so renaming a category leaves older
 * reports with the old name.
 */
type Category = [name: string, remark: string, reasons: string[]]

const categories: Record<Kind, Category[]> = {
  joinus: [
    ['虚假招聘', '职位、薪资或公司信息与实际不符', ['薪资不符', '职位不存在', '冒用公司名义', '工作地点不符']],
    ['收取费用', '以押金、培训费、服装费等名义收费', ['收押金', '收培训费', '收体检费']],
    ['违法违规', '传销、集资、扣押证件等行为', ['传销', '集资入股', '扣押证件']],
    ['骚扰与歧视', '言语骚扰，或按性别、年龄、地域歧视求职者', ['言语骚扰', '性别歧视', '年龄歧视']],
    ['简历滥用', '未经同意使用或转卖求职者简历', ['转卖简历', '频繁推销']],
  ],
  order: [
    ['虚假订单', '需求不存在，或数量、规格与实际不符', ['需求不存在', '数量不符', '重复发布']],
    ['收取费用', '以保证金、打样费等名义先行收费', ['收保证金', '收打样费']],
    ['侵犯权益', '盗用图纸、图片或商标', ['盗用图纸', '盗用图片', '冒用商标']],
    ['广告骚扰', '借订单发布广告或索要联系方式', ['发布广告', '索要联系方式']],
  ],
}

/** Only jobs are reported in the international edition. */
const international: Category[] = [
  ['Fake job', 'The job, pay or company isn\'t as described', ['Wrong pay', 'No such job', 'Uses another company\'s name', 'Wrong location']],
  ['Asks for money', 'A deposit, or a fee for training or uniforms', ['Deposit', 'Training fee', 'Medical exam fee']],
  ['Illegal activity', 'Pyramid schemes, forced investment, ID cards taken away', ['Pyramid scheme', 'Forced investment', 'ID card taken away']],
  ['Harassment', 'Insults, or discrimination by sex, age or origin', ['Insults', 'Sex discrimination', 'Age discrimination']],
  ['Resume misuse', 'Uses or sells resumes without permission', ['Sold my resume', 'Sales calls']],
]
/**
 * The kind makes no difference in the 'en' edition, which has a single table.
 */
const categoriesFor = (kind: Kind, edition: Edition) => edition === 'en' ? international : categories[kind]

/** Reports of jobs and orders. */
export function complaints({ api, use }: Platform) {
  const { needOwn, upload } = use(files)
  const answer = use(answers)
  const { jobs, row } = use(recruitment)

  /** Chen has reported something of other enterprises for each reason. */
  function seed(complaints: Records<Complaint>, kind: Kind, reported: Records<any>) {
    // Leaves out what the reporter and the two colleagues have posted themselves, and everything
    // outside the 'zh' edition, whose reasons are used.
    const others = reported.all.filter(({ uuid, edition }) => ![chen, huang, wu].includes(uuid) && edition === 'zh')
    // One pair for each finer reason: 15 for jobs, 10 for orders. others must hold at least that
    // many records, since reading an id past its end throws.
    const reasons = categories[kind].flatMap(([reason, , reasons]) => reasons.map(definite => ({ reason, definite })))
    // Each report is 70 hours older than the one before. The third, at index 2, was made 160 hours
    // ago and answered 152 hours ago; the first two are still waiting for a reply.
    reasons.forEach(({ reason, definite }, index) => complaints.add({
      code: others[index].id,
      reason,
      definite,
      content: `${definite}：沟通后发现与发布的内容不符，请平台核实处理。`,
      images: [],
      uuid: chen,
      edition: 'zh',
      create_at: ago(20 + index * 70),
      reply: index < 2 ? '' : '已联系发布方整改，感谢您的监督。',
      reply_at: index < 2 ? '' : ago(12 + index * 70),
    }))
  }

  function endpoints(kind: Kind, reported: Records<any>, brief: (record: any) => object): Record<string, Action<Person>> {
    // Made anew for each kind, so a job report can't turn up among the order reports.
    const complaints = new Records<Complaint>()
    seed(complaints, kind, reported)
    // Swaps code for the record itself, under the name of its kind. If the record can't be found
    // any more, nothing is spread and the report shows without it.
    const shown = ({ code, ...complaint }: Complaint) => {
      const record = reported.find(code)
      return { ...complaint, ...record && { [kind]: brief(record) } }
    }

    return {
      getReport: ({ user, fields }) => ok(page(complaints.of(user), fields, shown, 8)),
      getReportDetail: ({ user, fields }) => ok(shown(complaints.own(user, fields.id))),
      // Categories have no stored id: it is the position counted from 1, so changing the order of
      // a table changes the ids that clients get.
      getReportCate: ({ edition }) => ok(categoriesFor(kind, edition).map(([name, remark], index) => ({ id: index + 1, name, remark }))),
      // Turns that id back into an index: pid 2 reads index 1, the category about charging money.
      // A pid that is out of range or no number gives an empty list.
      getReportCateByPid: ({ fields, edition }) => ok((categoriesFor(kind, edition)[Number(fields.pid) - 1]?.[2] ?? []).map(name => ({ name }))),
      addReport({ user, fields, edition }) {
        const images = listOf(fields.images)
        // The category must come from the table of the caller's edition, so a Chinese name sent in
        // the 'en' edition is refused. Pictures may be left out, but six is the limit.
        needComplete(fields.content.trim() && categoriesFor(kind, edition).some(([name]) => name === fields.reason) && images.length <= 6)
        needOwn(user, images)
        // The reported record is looked up before add runs, so a code without a record ends the
        // call with nothing stored.
        const complaint = complaints.add({ ...pick(fields, 'reason', 'definite', 'content'), images, code: reported.get(fields.code).id, uuid: user.id, edition, reply: '', reply_at: '' })
        answer(complaint, inEdition(['举报已受理，我们正在核实，结果会在这里告诉您。', 'We are looking into it and will post the result here.'], edition))
        return ok('', ['举报成功，我们会尽快核实', 'Thank you. We will look into it soon.'])
      },
    }
  }

  // Both routes share one store of job reports; the edition of the call, not the route's name,
  // picks the table of reasons.
  api(['auth.joinus', 'auth.Enjoinus'], endpoints('joinus', jobs, row))
  api('auth.order', endpoints('order', use(order).orders, record => pick(record, 'id', 'title', 'content')))
  api('auth.joinus', { upload })
}
