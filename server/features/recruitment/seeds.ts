/*
 * Holds the jobs that a new platform starts with, and chooses the description of a seeded or
 * former job. recruitment walks through the lists of each edition in a mixed order: three
 * full-time jobs, one part-time, the remaining full-time ones, then the other part-time ones. The
 * position in that order sets the age, 5 hours plus 17 for each place, so the first job is 5 hours
 * old and the first part-time job, in fourth place, 56. Moving an entry therefore changes its
 * date. The search tests expect exact titles, so a new or altered entry can change their results
 * too.
 */
import type { Edition } from '../../replies'
import { describeJob } from './jobDescription'

/**
 * Read by position, so the order must match the destructuring in recruitment. The publisher is a
 * user's id: the enterprise, the place and the phone number come from that user, who must exist
 * and belong to an enterprise. The category must be one that categoryOf knows. Welfare names are
 * joined by plain commas, at which they are later split. Without months the job gets an empty
 * text. The kind isn't part of the tuple but follows from the list it stands in: 25 to 28 under
 * part becomes a wage in 元/时.
 */
type JobSeed = [category: string, title: string, publisher: number, min: number, max: number, experience: string, education: string, welfare: string, months?: string]

/** A salary by the hour marks a part-time job. */
export const jobSeeds: Record<'zh' | 'en', { full: JobSeed[], part: JobSeed[] }> = {
  zh: {
    full: [
      ['圆刀机调机师傅', '圆刀机调机师傅', 2, 8, 12, '经验3-5年', '学历不限', '五险一金,全勤奖,包吃,包住', '13薪'],
      ['采购跟单', '采购跟单', 2, 6, 8, '经验1-3年', '大专', '五险一金,双休'],
      ['模切工程师', '模切工艺工程师', 7, 12, 18, '经验5-10年', '大专', '五险一金,双休,绩效奖', '14薪'],
      ['分条分切操作工', '石墨片分切操作工', 25, 6, 9, '经验1-3年', '初中', '社保,加班补助,包吃,包住'],
      ['业务员', '胶带业务员', 28, 8, 15, '经验1-3年', '大专', '五险,绩效奖'],
      ['刀模设计师', '刀模设计师', 19, 9, 13, '经验3-5年', '大专', '五险一金,加班补助', '13薪'],
      ['品质工程师', '品质工程师', 10, 9, 12, '经验3-5年', '本科', '五险一金,双休'],
      ['排版技术员', '背光膜排版技术员', 31, 7, 10, '经验1-3年', '高中', '全勤奖,包住'],
      ['仓库管理员', '仓库管理员', 17, 5, 7, '经验不限', '高中', '五险一金,包吃'],
      ['圆刀机调机师傅', '圆刀模切师傅', 8, 8, 12, '经验3-5年', '学历不限', '社保,包吃,包住'],
      ['平刀机操作员', '平刀机操作员', 14, 6, 9, '经验1年以上', '初中', '社保,加班补助,包住'],
      ['模切工程师', '新能源绝缘件模切工程师', 36, 15, 22, '经验5-10年', '本科以上', '五险一金,双休,绩效奖', '15薪'],
      ['外贸业务', '外贸业务经理', 33, 10, 20, '经验3-5年', '本科', '五险一金,双休,绩效奖'],
      ['模切学徒', '模切学徒，师傅带教', 29, 4, 6, '经验1年以下', '学历不限', '社保,包吃,包住'],
      ['设备维修', '圆刀机售后工程师', 24, 8, 13, '经验3-5年', '大专', '五险一金,加班补助,绩效奖', '13薪'],
      ['品质检验员', '光学膜品质检验员', 31, 5, 7, '经验不限', '高中', '五险,全勤奖,包吃'],
      ['会计', '工厂成本会计', 12, 7, 9, '经验3-5年', '本科', '五险一金,双休'],
      ['平刀机操作员', '胶带冲型平刀机长', 27, 7, 10, '经验3-5年', '初中', '社保,全勤奖,包住'],
    ],
    part: [
      ['包装工', '周末包装临时工', 2, 25, 28, '经验不限', '学历不限', '加班补助,包吃'],
      ['包装工', '礼盒内衬装配兼职', 16, 20, 22, '经验不限', '学历不限', '包吃'],
      ['行政文员', '周末行政文员，录入订单', 23, 20, 25, '经验不限', '大专', '包吃'],
    ],
  },
  en: {
    full: [
      ['Production', 'Rotary press operator', 38, 350, 500, '1-3 Yrs Exp', 'Edu not required', 'Free Meals,Performance Bonus'],
      ['Sales', 'Tape sales engineer', 40, 700, 1100, '3-5 Yrs Exp', 'Bachelor', 'Paid Holidays,Performance Bonus'],
      ['Engineering', 'Die designer', 50, 600, 900, '3-5 Yrs Exp', 'Diploma', '13th Month Pay,Paid Holidays'],
      ['Quality', 'Quality inspector', 40, 350, 500, '1-3 Yrs Exp', 'Diploma', '13th Month Pay,Free Meals'],
      ['Production', 'Slitting operator', 48, 350, 480, '1-3 Yrs Exp', 'Edu not required', 'Free Meals,Performance Bonus'],
      ['Purchasing', 'Purchasing assistant', 37, 400, 550, 'No Exp Required', 'Edu not required', 'Paid Holidays,Free Meals'],
      ['Warehouse', 'Warehouse clerk', 49, 300, 450, '1-3 Yrs Exp', 'Edu not required', '13th Month Pay,Free Meals'],
      ['Engineering', 'Maintenance technician', 40, 600, 900, '3-5 Yrs Exp', 'Diploma', 'Paid Holidays,Medical Reimbursement'],
      ['Sales', 'Export clerk', 49, 450, 700, '1-3 Yrs Exp', 'Bachelor', 'Paid Holidays,Performance Bonus'],
      ['Production', 'Tool grinder', 50, 500, 800, '3-5 Yrs Exp', 'Edu not required', 'Free Meals,Performance Bonus'],
      ['Administration', 'Office administrator', 48, 400, 600, '<1 Yr Exp', 'Bachelor', 'Paid Holidays,Meal Allowance'],
      ['Engineering', 'Process engineer for battery parts', 38, 900, 1400, '5-10 Yrs Exp', 'Bachelor', 'Housing Allowance,Performance Bonus'],
    ],
    part: [
      ['Production', 'Weekend packer', 48, 2, 3, 'No Exp Required', 'Edu not required', 'Free Meals'],
      ['Sales', 'Weekend customer service agent', 40, 3, 5, 'No Exp Required', 'Bachelor', 'Free Meals'],
    ],
  },
}

/** What the jobs of an international category have in common. */
const duties: Record<string, string> = {
  Production: 'Your work:\n- Finish your shift\'s orders as the work sheet says\n- Have quality control check the first pieces\n- Keep your workstation clean\nExperience with die cutting or tapes is welcome, but we also provide training.',
  Engineering: 'Your work:\n- Prepare dies, machines and work sheets for new parts\n- Find out why machines stop or parts fail, and fix the cause\n- Write down solutions for your colleagues\nYou can read technical drawings and some English.',
  Quality: 'Your work:\n- Check materials, first parts and finished goods against the drawing\n- Keep the records that customers ask for\n- Work with production to find the causes of defects\nYou can use calipers and an optical measuring machine.',
  Sales: 'Your work:\n- Answer customers\' questions and send samples and quotations\n- Follow up on orders until they are delivered\n- Tell production what customers will need next\nYou speak and write clearly, in English as well.',
  Purchasing: 'Your work:\n- Request quotations and place orders for tapes, films and foams\n- Track deliveries and warn production about delays\n- Check invoices against deliveries\nYou are good with spreadsheets and on the phone.',
  Warehouse: 'Your work:\n- Receive, store and issue materials, oldest rolls first\n- Keep inventory records up to date\n- Pack and load deliveries\nYou are careful and can lift 20 kg.',
  Administration: 'Your work:\n- Welcome visitors and answer the phone\n- Keep contracts and records in order\n- Order office supplies\nYou know standard office software and some English.',
}

/**
 * The two editions use different arguments. In the English one the category picks the text and the
 * title plays no part, so 'Slitting operator' and 'Tool grinder', both Production, read the same;
 * a category that isn't a key of duties gives undefined, so a new English category needs an entry
 * there. Otherwise describeJob works from the title, and the category is ignored. Former jobs get
 * their descriptions here as well.
 */
export const descriptionOf = (edition: Edition, category: string, title: string) => edition === 'en' ? duties[category] : describeJob(title)
