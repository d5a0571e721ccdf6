const icon = (name: string) => `/static/image/icon/index/${name}.png`

interface Tile {
  title: string
  icon: string
  /** without one, the tap opens the choice of ERP systems */
  url?: string
  /** marked as a member's service */
  vip?: true
}

export const shortcutTiles: Tile[] = [
  { title: '找工作', icon: icon('zgz'), url: '/packageJichu/recruitment/recruitmentList' },
  { title: '找人才', icon: icon('zrc'), url: '/packageJichu/jianli/jianliList' },
  { title: '找厂家', icon: icon('zqy'), url: '/packageJichu/enterprise/enterpriseIndex' },
  { title: '找库存', icon: icon('zkc'), url: '/packageKuCun/app-kc' },
  { title: '找人脉', icon: icon('zrm'), url: '/packageJichu/contacts/contactsList', vip: true },
  { title: '找资讯', icon: icon('zzx'), url: '/packageJichu/news/news' },
  { title: '找活动', icon: icon('zhd'), url: '/packageJichu/activity/activityList' },
  { title: '找报告', icon: icon('baogao'), url: '/packageJichu/baogao/baogaoIndex' },
  { title: '找园区', icon: icon('zcy'), url: '/packageMerchant/traderIndex/traderIndex' },
]

export const serviceTiles: Tile[] = [
  { title: '厂房转让', icon: icon('zcf'), url: '/packageAdded/enterpriseTransfer/list' },
  { title: 'ERP服务', icon: icon('erp') },
  { title: '云展览', icon: icon('zhanlan'), url: '/packageJichu/zhanguan/zg-index' },
]

export const erpTiles: Tile[] = [
  { title: 'VarnERP', icon: icon('erp-layer-varn'), url: '/packageAdded/varnERP/varnERP' },
  { title: 'QeltERP', icon: icon('erp-layer-qelt'), url: '/packageAdded/qeltERP/qeltERP' },
]
