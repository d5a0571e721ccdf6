/*
 * Lists what a user can publish, once for the Chinese and once for the English interface, each
 * entry with the form to open and what the user needs beforehand. Both lists write out their
 * paths, so a form that moves has to be changed in each.
 */
import type { TilePicture } from '@/utils/tilePictures'

/**
 * The requirement is a text, and 'no' is truthy too, so compare it with 'yes' or 'no'.
 */
interface ReleaseTile {
  title: string
  icon: TilePicture
  url: string
  /** whether a certified enterprise is needed, or just an account */
  hascompany: 'yes' | 'no'
}

export const releaseList: ReleaseTile[] = [
  { title: '发布订单', icon: 'publish/order', url: '/packageForm/order/orderForm1', hascompany: 'yes' },
  { title: '发布招聘', icon: 'publish/job', url: '/packageForm/recruitment/recruitmentFoem', hascompany: 'yes' },
  { title: '发布简历', icon: 'publish/resume', url: '/packageManage/jianli/wd-jianli', hascompany: 'no' },
  { title: '发布产品', icon: 'publish/product', url: '/packageForm/supply/supplyForm', hascompany: 'yes' },
  { title: '厂房转让', icon: 'publish/premises', url: '/packageForm/enterpriseTransfer/transfer1', hascompany: 'no' },
  { title: '发布库存', icon: 'publish/stock', url: '/packageKuCun/app-kc?index=2', hascompany: 'no' },
]

/**
 * Four of the six entries above, with product before job, so an index in one list doesn't fit the
 * other.
 */
export const enReleaseList: ReleaseTile[] = [
  { title: 'Create Demand', icon: 'publish/order', url: '/packageForm/order/orderForm1', hascompany: 'yes' },
  { title: 'Create Product', icon: 'publish/product', url: '/packageForm/supply/supplyForm', hascompany: 'yes' },
  { title: 'Create Job', icon: 'publish/job', url: '/packageForm/recruitment/recruitmentFoem', hascompany: 'yes' },
  { title: 'Create Resume', icon: 'publish/resume', url: '/packageManage/jianli/wd-jianli', hascompany: 'no' },
]
