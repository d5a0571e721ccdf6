/*
 * Supplies the sample job seekers and works out a whole career from each short row. The resume
 * feature loops over the rows, stores a resume for each and has `careerOf` add birth, first job,
 * work and education. Dates count back from the current year, and the row's index picks schools
 * and employers, so the same rows in the same month give the same careers.
 */
import type { Resume } from './resume'
import { now } from '../../records'

/**
 * A row with an alias becomes a Chinese resume, one without an English one. The first job, up to
 * the comma, must be one that `categoryOf` knows.
 */
type ResumeSeed = [person: number, age: number, education: string, min: number, max: number, jobs: string, skills: string, alias?: string]

export const resumeSeeds: ResumeSeed[] = [
  [51, 28, 'Diploma', 1, 2, 'Rotary press operator, Shift leader', 'Sets up twelve-station rotary presses independently and keeps waste below 2%.'],
  [52, 26, 'Bachelor', 1, 2, 'Quality inspector', 'Uses 2D optical measuring systems and writes 8D reports in English.'],
  [39, 31, 'Bachelor', 1, 2, 'Key account manager', 'Eight years with phone and display makers in northern Vietnam.'],
  [3, 29, '大专', 10, 14, '模切工程师', '熟悉圆刀和平刀工艺，能独立完成排版、选材和调机，做过手机背光和电池绝缘件，良率稳定在九成八以上。', '周先生'],
  [42, 26, '高中', 8, 11, '圆刀机调机师傅', '十二工位圆刀机独立调机，能看图纸，带过四个徒弟。', '丁女士'],
  [43, 25, '大专', 6, 8, '品质检验员', '二次元和CCD检测熟练，会写8D报告，做过手机整机厂项目。', '韩磊'],
  [45, 24, '本科', 6, 9, '业务员', '跑过珠三角的显示屏和电池厂，手上有二十多个辅料客户。', '卢先生'],
  [44, 20, '中专/中技', 5, 7, '模切学徒,平刀机操作员', '跟过两年平刀机，会装模、调压力和自检，肯加班。', '钟女士'],
  [46, 27, '高中', 8, 10, '平刀机操作员', '平刀机和贴合机都能独立操作，管过六人小组。', '任女士'],
  [18, 36, '本科', 12, 16, '模切工程师', '背光膜组和遮光胶排版，材料利用率平均提高百分之六。', '唐女士'],
  [28, 25, '大专', 6, 8, '采购跟单', '跟过胶带和泡棉订单，能同时管五十个料号。', '冯女士'],
  [20, 29, '大专', 10, 14, '刀模设计师', '蚀刻刀和雕刻刀都做过，熟练使用制图软件。', '彭女士'],
  [24, 26, '本科', 9, 13, '业务员', '会做圆刀机选型和产线布局，出差随叫随到。', '袁女士'],
  [32, 23, '大专', 5, 7, '业务助理,跟单', '熟悉报价、打样和出货流程，表格用得熟。', '陶女士'],
  [38, 38, 'Bachelor', 1, 3, 'Production manager', 'Manages two shifts with forty people and plans their materials.'],
  [41, 23, 'Diploma', 1, 2, 'Buyer', 'Buys tapes and films from Korea and Japan, speaks Korean.'],
]

/**
 * The first matching pattern wins, so /./ has to stay last. `careerOf` counts employers modulo 4,
 * so each edition needs four. The empty English school list is never reached, since only 高中 and 中专
 * lead to level 0.
 */
const places: Record<'zh' | 'en', { employers: string[], fields: [words: RegExp, sector: string, major: string][], schools: string[][], beginning: string }> = {
  zh: {
    employers: ['东莞精锐模切有限公司', '深圳联辉胶粘制品有限公司', '苏州恒达电子材料有限公司', '惠州宏图精密刀模厂'],
    /** by the kind of job, the last for all others */
    fields: [[/采购/, '采购部', '物流管理'], [/业务|跟单/, '销售部', '市场营销'], [/品质/, '品质部', '质量管理'], [/工程师|设计/, '工程部', '模具设计与制造'], [/./, '生产部', '机电一体化']],
    /** secondary ones, colleges, universities */
    schools: [['东莞理工学校', '惠州工程技术学校'], ['广东机电职业技术学院', '深圳职业技术学院'], ['华南理工大学', '广东工业大学']],
    beginning: '从基础岗位做起，熟悉材料、刀模和常用工艺，半年后能独立工作。',
  },
  en: {
    employers: ['Hanoi Precision Die-Cut', 'Saigon Tape Converting', 'Bac Ninh Electronics', 'Da Nang Packaging'],
    fields: [[/account|buyer/i, 'Sales and purchasing', 'Business administration'], [/quality/i, 'Quality', 'Electronics'], [/designer/i, 'Engineering', 'Mechanical engineering'], [/./, 'Production', 'Mechanical engineering']],
    schools: [[], ['Hanoi Industrial College', 'Da Nang Technical College'], ['Ho Chi Minh City University of Technology']],
    beginning: 'Learned materials, dies and presses from the ground up and worked independently after six months.',
  },
}

/** Where somebody has learnt and worked, since school without a break; the last for their `employer`, if there is one. */
export function careerOf(edition: 'zh' | 'en', { age, education, jobs_name, skills }: { age: number } & Record<'education' | 'jobs_name' | 'skills', string>, index: number, employer: string): Pick<Resume, 'birth' | 'job_first' | 'work' | 'edu'> {
  const { employers, fields, schools, beginning } = places[edition]
  const [thisYear, month] = now().split('-').map(Number)
  // Level 0, 1 or 2 picks the graduation age, the length of study and the schools; 本科 and Bachelor
  // fall through to /./.
  const level = [/高中|中专/, /大专|Diploma/, /./].findIndex(words => words.test(education))
  const graduated = thisYear - age + [18, 21, 22][level]
  const changed = thisYear - 2
  const [position] = jobs_name.split(/, ?/)
  // 采购跟单 matches both 采购 and 跟单, and gets 采购部 because that pattern comes first.
  const [, sector, major] = fields.find(([words]) => words.test(position))!
  const job = (id: number, company: string, from: number, lizhitime: string, workcontent: string) =>
    ({ id, company, sector, position, entrytime: `${from}/7`, lizhitime, workcontent })
  // In 2025, age 29 with 大专 gives graduation in 2017, a first job from 2017/7 to 2023/6 and this
  // one from 2023/7. Age 20 with 中专/中技 gives 2023, which equals `changed`, so this is the only
  // job. The offsets 2 and 1 keep the two sample employers different.
  const latest = job(2, employer || employers[(index + 2) % 4], Math.max(graduated, changed), `${thisYear}/${month}`, skills)
  return {
    birth: `${thisYear - age}/${1 + index % 12}`,
    job_first: `${graduated}/7`,
    work: graduated < changed ? [latest, job(1, employers[(index + 1) % 4], graduated, `${changed}/6`, beginning)] : [latest],
    edu: [{
      id: 1,
      school: schools[level][index % schools[level].length],
      education,
      type: level && edition === 'zh' ? '全日制' : '',
      major: level ? major : '',
      start_time: `${graduated - [3, 3, 4][level]}/9`,
      end_time: `${graduated}/6`,
    }],
  }
}
