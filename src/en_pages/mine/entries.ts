const icon = (name: string) => `/static/image/icon/mine/${name}.png`
const order = '/packageManage/order'
const enterprise = '/packageManage/enterprise'
const recruitment = '/packageManage/recruitment'
const supply = '/packageManage/supply'
const resume = '/packageManage/jianli'

export const basicData = [
  { text: 'Order Quotation', icon: icon('jiedan'), url: `${order}/wd-jiedan` },
  { text: 'Manage Address', icon: icon('dizhi'), url: '/packageManage/setup/address' },
  { text: 'Manage Collect', icon: icon('shoucang'), url: '/en_packageManage/setup/collects' },
]

export const companyData = [
  { text: 'Company Information', icon: icon('qiye'), url: `${enterprise}/wd-qiye` },
  { text: 'Team Members', icon: icon('yuangong'), url: `${enterprise}/wd-qiye-yg` },
  { text: 'Manage Jobs', icon: icon('zhaopin'), url: `${recruitment}/gl-recruitment-list` },
  { text: 'Requested Resume', icon: icon('shoudao-jianli'), url: `${recruitment}/deliverList` },
  { text: 'Manage Interview', icon: icon('zhaopin-jindu'), url: `${recruitment}/gl-mianshi` },
  { text: 'View Resume', icon: icon('chakan-jianli'), url: `${recruitment}/gl-chakanjianli` },
  { text: 'Manage Product', icon: icon('chanpin'), url: `${supply}/gl-supply` },
  { text: 'Product Consultation', icon: icon('zixun'), url: `${supply}/supply-ask-list` },
]

export const JobData = [
  { text: 'Online Resume', icon: icon('jianli'), url: `${resume}/wd-jianli` },
  { text: 'Resume Sent', icon: icon('toudi'), url: `${resume}/wd-record?status=2` },
  { text: 'Job search records', icon: icon('jilu'), url: `${resume}/wd-record` },
]

export const collects = [
  { text: 'Collected Resumes', url: `${resume}/sc-jinali` },
  { text: 'Collected Jobs', url: `${resume}/wd-record?status=4` },
  { text: 'Collected Order', url: `${order}/sc-order` },
  { text: 'Collected Company', url: `${enterprise}/sc-qiye` },
  { text: 'Collected News', url: '/packageManage/news/sc-news' },
]
