/*
 * Holds the choices and sample texts that resume forms offer and that other code looks up by
 * position.
 */
import { picture } from '../../pictures'

/** The levels of education, from the lowest. */
export const levels = {
  zh: ['初中及以下', '中专/中技', '高中', '大专', '本科', '硕士', '博士'],
  en: ['High/Senior High School', 'Diploma', 'Bachelor', 'Master', 'Doctor'],
}

/**
 * The index is how many of the limits 1, 3, 5 and 10 years are reached: four years reach two,
 * which gives 3-5年. Each list needs five entries in rising order.
 */
export const experience = {
  zh: ['1年以下', '1-3年', '3-5年', '5-10年', '10年以上'],
  en: ['<1 Yr Exp', '1-3 Yrs Exp', '3-5 Yrs Exp', '5-10 Yrs Exp', '>10 Yrs Exp'],
}

/**
 * Only offered: `setJobWork` takes any filled sector, so renaming one here leaves stored entries
 * unchanged.
 */
export const sectors = {
  zh: ['生产部', '工程部', '品质部', '研发部', '采购部', '仓储部', '销售部', '客服部', '人事部', '财务部', '行政部'],
  en: ['Production', 'Engineering', 'Quality', 'Development', 'Purchasing', 'Warehouse', 'Sales', 'Service', 'Human resources', 'Finance'],
}

/**
 * A position found in both example lists has the same variant in each, and so asks for the same
 * picture.
 */
const example = (variant: number, position: string, text: string) => ({ img: picture('press', variant), position, text })

export const skillExamples = [
  example(0, '圆刀机调机师傅', '八年圆刀模切经验，十二工位圆刀机独立调机，背光、双面胶和泡棉都做过。\n能看懂图纸，会排刀和省料，良率稳定在98%以上，带过四名徒弟。'),
  example(1, '品质检验员', '五年模切品质经验，熟练使用二次元和CCD检测设备，会写8D报告。\n做事仔细，能独立处理客户投诉，带过三人小组。'),
  example(2, '业务员', '三年辅料销售经验，熟悉珠三角的显示屏和电池客户。\n能看懂图纸并快速报价，从打样到量产全程跟进，老客户返单率高。'),
  example(3, '仓库管理员', '四年仓库管理经验，熟悉胶带、薄膜的存放条件和先进先出。\n会用ERP系统，账物相符率保持在99%以上。'),
]

export const workExamples = [
  example(0, '圆刀机调机师傅', '1.负责两台十二工位圆刀机的调机和首件确认；\n2.根据图纸选刀、排材料，每月节省材料约5%；\n3.培训新员工，两年内带出四名独立上机的徒弟。'),
  example(4, '模切工程师', '1.评估客户图纸，制定圆刀或平刀工艺；\n2.跟进打样和试产，解决溢胶、偏位等问题；\n3.负责的背光项目良率从92%提高到98%。'),
  example(1, '品质检验员', '1.负责首件、巡检和出货检验；\n2.用二次元测量尺寸并整理检验报告；\n3.每月汇总不良原因，与生产一起改善，客诉减少一半。'),
  example(5, '采购跟单', '1.跟进胶带、泡棉和离型膜的采购交期；\n2.比价并开发新供应商，年采购成本降低8%；\n3.每周盘点库存，避免停线待料。'),
]
