import type { FilterGroup } from '@/components/list/GroupFilter.vue'
import { natures, scales } from '../enterprise/traits'

/** Salaries are in thousands a month. */
export const jobFilters: Record<'zh' | 'en', readonly FilterGroup[]> = {
  zh: [
    { name: '学历', field: 'job_xueli', options: ['初中及以下', '中专/中技', '高中', '大专', '本科', '硕士', '博士'] },
    { name: '薪资', field: 'pay', options: [['0-3', '3K以下'], ['3-5', '3-5K'], ['5-10', '5-10K'], ['10-20', '10-20K'], ['20-30', '20-30K'], ['30-50', '30-50K'], ['50', '50K以上']] },
    { name: '经验', field: 'job_suffer', options: ['1年以下', '1年以上', '1-3年', '3-5年', '5-10年'] },
    { name: '公司规模', field: 'scale', options: scales.zh },
    { name: '融资', field: 'rongzi', options: ['未融资', 'A轮', 'B轮', 'C轮', 'D轮及以上', '已上市', '无需融资'] },
    { name: '公司性质', field: 'nature', options: natures.zh },
    { name: '工作性质', field: 'job_type', options: [['0', '全职'], ['1', '兼职']] },
  ],
  en: [
    { name: 'Education', field: 'job_xueli', options: ['Edu not required', 'High/Senior High School', 'Diploma', 'Bachelor', 'Doctor'] },
    { name: 'Experience', field: 'job_suffer', options: [['0-1', '<1 Yr Exp'], ['1-60', '>1 Yr Exp'], ['1-3', '1-3 Yrs Exp'], ['3-5', '3-5 Yrs Exp'], ['5-10', '5-10 Yrs Exp']] },
    { name: 'Salary', field: 'pay', options: [['0-3', '<$3K'], ['3-5', '$3-5K'], ['5-10', '$5-10K'], ['10-20', '$10-20K'], ['20-30', '$20-30K'], ['30-50', '$30-50K'], ['50', '>$50K']] },
  ],
}
