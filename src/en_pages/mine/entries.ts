/**
 * Lists menu entries in four groups, each entry pairing a caption with the page it opens. Most
 * paths grow from the five folder prefixes below, so a folder that moves is changed once for all
 * groups. The lists are plain data, built on import.
 */
const order = '/packageManage/order'
const enterprise = '/packageManage/enterprise'
const recruitment = '/packageManage/recruitment'
const supply = '/packageManage/supply'
const resume = '/packageManage/jianli'

/**
 * The address and collection pages lie outside the five prefixes, so their paths are written in
 * full.
 */
export const basicData = [
  { text: 'Order Quotation', icon: 'mine/jiedan', url: `${order}/wd-jiedan` },
  { text: 'Manage Address', icon: 'mine/dizhi', url: '/packageManage/setup/address' },
  { text: 'Manage Collect', icon: 'mine/shoucang', url: '/en_packageManage/setup/collects' },
] as const

export const companyData = [
  { text: 'Company Information', icon: 'mine/qiye', url: `${enterprise}/wd-qiye` },
  { text: 'Team Members', icon: 'mine/yuangong', url: `${enterprise}/wd-qiye-yg` },
  { text: 'Manage Jobs', icon: 'mine/zhaopin', url: `${recruitment}/gl-recruitment-list` },
  { text: 'Requested Resume', icon: 'mine/shoudao-jianli', url: `${recruitment}/deliverList` },
  { text: 'Manage Interview', icon: 'mine/zhaopin-jindu', url: `${recruitment}/gl-mianshi` },
  { text: 'View Resume', icon: 'mine/chakan-jianli', url: `${recruitment}/gl-chakanjianli` },
  { text: 'Manage Product', icon: 'mine/chanpin', url: `${supply}/gl-supply` },
  { text: 'Product Consultation', icon: 'mine/zixun', url: `${supply}/supply-ask-list` },
] as const

/**
 * `wd-record` serves several entries and tells them apart by its query: `status=2` for resumes
 * sent, `status=4` for the collected jobs in `collects`, and no status for the records as a whole.
 */
export const JobData = [
  { text: 'Online Resume', icon: 'mine/jianli', url: `${resume}/wd-jianli` },
  { text: 'Resume Sent', icon: 'mine/toudi', url: `${resume}/wd-record?status=2` },
  { text: 'Job search records', icon: 'mine/jilu', url: `${resume}/wd-record` },
] as const

/**
 * Unlike the groups above, these entries have no icon.
 */
export const collects = [
  { text: 'Collected Resumes', url: `${resume}/sc-jinali` },
  { text: 'Collected Jobs', url: `${resume}/wd-record?status=4` },
  { text: 'Collected Order', url: `${order}/sc-order` },
  { text: 'Collected Company', url: `${enterprise}/sc-qiye` },
  { text: 'Collected News', url: '/packageManage/news/sc-news' },
]
