/** Kinds of jobs. */
const trees = {
  zh: {
    生产制造: ['圆刀机调机师傅', '平刀机操作员', '分条分切操作工', '包装工', '模切学徒'],
    工艺技术: ['模切工程师', '刀模设计师', '排版技术员', '设备维修'],
    品质管理: ['品质工程师', '品质检验员'],
    采购仓储: ['采购跟单', '仓库管理员'],
    销售业务: ['业务员', '业务助理', '外贸业务'],
    行政人事: ['人事专员', '会计', '行政文员'],
  },
  en: {
    Production: ['Rotary press operator', 'Flatbed press operator', 'Slitting operator', 'Shift leader', 'Production manager'],
    Engineering: ['Process engineer', 'Die designer', 'Maintenance technician'],
    Quality: ['Quality engineer', 'Quality inspector'],
    Sales: ['Sales engineer', 'Key account manager', 'Customer service'],
    Purchasing: ['Buyer', 'Purchasing manager'],
    Warehouse: ['Warehouse clerk', 'Forklift driver'],
    Administration: ['Accountant', 'HR officer', 'Office assistant'],
  },
}

/**
 * Ids come from positions in the tree: 平刀机操作员, the second child of the first branch, gets 1 * 100
 * + 1 + 1 = 102 with `pid` 1. Moving or inserting an entry therefore changes the ids after it, and
 * a branch must stay below 100 children to keep them apart. Both editions count from 1, so an id
 * means something only within its edition.
 */
function levels(tree: Record<string, string[]>) {
  return Object.entries(tree).map(([title, children], index) => ({
    id: index + 1,
    title,
    children: children.map((title, child) => ({ id: (index + 1) * 100 + child + 1, pid: index + 1, sort: child + 1, status: 1, title })),
  }))
}

export const jobCategories = { zh: levels(trees.zh), en: levels(trees.en) }

/** International job posts know only the first level. */
export const jobFunctions = jobCategories.en.map(({ title, id }) => ({ val: title, job_cate_id_1: id }))

/** The ids of a kind of job by its name, of either level. */
export function categoryOf(name: string): { job_cate_id_1: number, job_cate_id_2: number | '' } | undefined {
  // The second level is searched first: 'Forklift driver' gives 6 and 602, 'Quality' gives 3 and
  // an empty second id. An unknown name gives undefined; ids start at 1, so the truth test loses
  // none.
  const all = Object.values(jobCategories).flat()
  const part = all.flatMap(({ children }) => children).find(({ title }) => title === name)
  const job_cate_id_1 = part?.pid ?? all.find(({ title }) => title === name)?.id
  return job_cate_id_1 ? { job_cate_id_1, job_cate_id_2: part?.id ?? '' } : undefined
}
