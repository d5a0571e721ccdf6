import { duc, lin } from '../people/seeds'

/** Jobs that aren't offered any more, closed or deleted, by who published them. */
export const formerJobs: [publisher: number, category: string, title: string, min: number, max: number, experience: string, deleted?: 'deleted'][] = [
  [lin, '会计', '往来账会计', 8, 10, '经验3-5年'],
  [lin, '设备维修', '圆刀机维修技术员', 8, 11, '经验3-5年'],
  [lin, '人事专员', '招聘专员', 6, 8, '经验1-3年'],
  [lin, '包装工', '旺季包装工', 5, 7, '经验不限', 'deleted'],
  [lin, '品质检验员', '夜班品质检验员', 6, 8, '经验1-3年'],
  [lin, '模切学徒', '暑期模切学徒', 4, 5, '经验不限', 'deleted'],
  [lin, '业务助理', '华南区业务助理', 6, 8, '经验1-3年'],
  [lin, '仓库管理员', '辅料仓管理员', 6, 7, '经验1-3年'],
  [lin, '外贸业务', '越南语外贸跟单', 8, 12, '经验1-3年', 'deleted'],
  [duc, 'Quality', 'Incoming inspector', 350, 450, '1-3 Yrs Exp'],
  [duc, 'Sales', 'Regional account manager', 800, 1200, '3-5 Yrs Exp'],
  [duc, 'Production', 'Seasonal packer', 300, 350, 'No Exp Required', 'deleted'],
  [duc, 'Engineering', 'Tooling engineer', 700, 1000, '3-5 Yrs Exp'],
  [duc, 'Warehouse', 'Forklift driver', 350, 450, '1-3 Yrs Exp'],
  [duc, 'Administration', 'Receptionist', 350, 450, 'No Exp Required', 'deleted'],
  [duc, 'Purchasing', 'Junior buyer', 400, 550, '<1 Yr Exp'],
  [duc, 'Production', 'Slitting shift leader', 500, 700, '3-5 Yrs Exp'],
]
