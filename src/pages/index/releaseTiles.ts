const icon = (name: string) => `/static/image/icon/fb-${name}-icon.png`

interface ReleaseTile {
  title: string
  icon: string
  url: string
  /** whether a certified enterprise is needed, or just an account */
  hascompany: 'yes' | 'no'
}

export const releaseList: ReleaseTile[] = [
  { title: '发布订单', icon: icon('dd'), url: '/packageForm/order/orderForm1', hascompany: 'yes' },
  { title: '发布招聘', icon: icon('zp'), url: '/packageForm/recruitment/recruitmentFoem', hascompany: 'yes' },
  { title: '发布简历', icon: icon('jl'), url: '/packageManage/jianli/wd-jianli', hascompany: 'no' },
  { title: '发布产品', icon: icon('cp'), url: '/packageForm/supply/supplyForm', hascompany: 'yes' },
  { title: '厂房转让', icon: icon('cf'), url: '/packageForm/enterpriseTransfer/transfer1', hascompany: 'no' },
  { title: '发布库存', icon: icon('kc'), url: '/packageKuCun/app-kc?index=2', hascompany: 'no' },
]

export const enReleaseList: ReleaseTile[] = [
  { title: 'Create Demand', icon: icon('dd'), url: '/packageForm/order/orderForm1', hascompany: 'yes' },
  { title: 'Create Product', icon: icon('cp'), url: '/packageForm/supply/supplyForm', hascompany: 'yes' },
  { title: 'Create Job', icon: icon('zp'), url: '/packageForm/recruitment/recruitmentFoem', hascompany: 'yes' },
  { title: 'Create Resume', icon: icon('jl'), url: '/packageManage/jianli/wd-jianli', hascompany: 'no' },
]
