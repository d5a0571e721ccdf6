/*
 * Holds three lists of tiles, each tile with a title, a picture and mostly a page to open. They
 * are plain data: what a tap does is decided by whoever shows them, from whether a tile has a url.
 */
import type { TilePicture } from '@/utils/tilePictures'

interface Tile {
  title: string
  icon: TilePicture
  /** without one, the tap opens the choice of ERP systems */
  url?: string
  /** marked as a member's service */
  vip?: true
}

export const shortcutTiles: Tile[] = [
  { title: '找工作', icon: 'home/zgz', url: '/packageJichu/recruitment/recruitmentList' },
  { title: '找人才', icon: 'home/zrc', url: '/packageJichu/jianli/jianliList' },
  { title: '找厂家', icon: 'home/zqy', url: '/packageJichu/enterprise/enterpriseIndex' },
  { title: '找库存', icon: 'home/zkc', url: '/packageKuCun/app-kc' },
  { title: '找人脉', icon: 'home/zrm', url: '/packageJichu/contacts/contactsList', vip: true },
  { title: '找资讯', icon: 'home/zzx', url: '/packageJichu/news/news' },
  { title: '找活动', icon: 'home/zhd', url: '/packageJichu/activity/activityList' },
  { title: '找报告', icon: 'home/baogao', url: '/packageJichu/baogao/baogaoIndex' },
  { title: '找园区', icon: 'home/zcy', url: '/packageMerchant/traderIndex/traderIndex' },
]

/**
 * The ERP tile leaves out its url on purpose; with one, a tap would skip the choice between the
 * systems in erpTiles.
 */
export const serviceTiles: Tile[] = [
  { title: '厂房转让', icon: 'home/zcf', url: '/packageAdded/enterpriseTransfer/list' },
  { title: 'ERP服务', icon: 'home/erp' },
  { title: '云展览', icon: 'home/zhanlan', url: '/packageJichu/zhanguan/zg-index' },
]

/**
 * Each of these needs a url, as a tile without one stands for the choice itself.
 */
export const erpTiles: Tile[] = [
  { title: 'VarnERP', icon: 'erp/varn', url: '/packageAdded/varnERP/varnERP' },
  { title: 'QeltERP', icon: 'erp/qelt', url: '/packageAdded/qeltERP/qeltERP' },
]
