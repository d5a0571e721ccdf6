/*
 * Builds the tiles of the mine tab in four groups from the state handed in, and holds a fixed list
 * of collections beside them. Nothing is remembered between calls: operateData makes its tiles
 * anew each time, so changed counts show only after another call. Two tiles come and go with
 * flags, and the counts of what is pending turn into badges.
 */
import type { Pending } from './api'
import type { TilePicture } from '@/utils/tilePictures'

interface Tile {
  title: string
  icon: TilePicture
  /** without one, the tap opens a sheet of the tab */
  url?: string
  badge?: string | number
}

interface Shown {
  isShenhe: boolean
  /** the invitation campaign is on */
  invite: boolean
  /**
   * Becomes a badge just as it is, also when it is 0, unlike the pending counts.
   */
  newMsg: number
  /**
   * Counts may be missing; each is then taken as 0, so an empty object gives no badge.
   */
  pending: Partial<Pending>
}

/**
 * Without a url or badge the key is still there and holds undefined, so test the value and not
 * whether the key exists.
 */
function tile(title: string, icon: TilePicture, url?: string, badge?: string | number): Tile {
  return { title, icon, url, badge }
}

/**
 * Puts the count behind its label: 新简历 and 3 give 新简历3. A count that is 0, negative or missing
 * gives an empty text.
 */
function waiting(label: string, count = 0) {
  return count > 0 ? label + count : ''
}

const recruitment = '/packageManage/recruitment'
const enterprise = '/packageManage/enterprise'
/**
 * One page serves several tiles, told apart by the status in the query: 0, 2 and 3 among the job
 * hunt tiles, 4 for collected posts.
 */
const record = '/packageManage/jianli/wd-record'

/** The services of the mine tab, with what waits in them. */
export function operateData({ isShenhe, invite, newMsg, pending }: Shown) {
  // Spreading an empty list leaves no gap: base has eight tiles, or seven when isShenhe is set,
  // and then begins with 企业认证. Find a tile by something other than its index.
  return {
    base: [
      ...isShenhe ? [] : [tile('充值中心', 'mine/chongzhi', '/packageManage/jifen/chongzhi', (pending.isyouhui ?? 0) > 0 ? '有优惠' : '')],
      tile('企业认证', 'mine/renzheng', `${enterprise}/wd-qiye`),
      tile('我的订单', 'mine/dingdan', '/packageManage/order/gl-order'),
      tile('我的接单', 'mine/jiedan', '/packageManage/order/wd-jiedan'),
      tile('我的消息', 'mine/xiaoxi', '/packageJichu/friends/index', newMsg),
      tile('账号管理', 'mine/zhanghao', '/packageManage/setup/secure/index'),
      tile('地址管理', 'mine/dizhi', '/packageManage/setup/address'),
      tile('我的收藏', 'mine/shoucang'),
    ],
    enterprise: [
      tile('我的招聘', 'mine/zhaopin', `${recruitment}/gl-recruitment-list`),
      tile('收到简历', 'mine/shoudao-jianli', `${recruitment}/deliverList`, waiting('新简历', pending.newsjianli)),
      tile('招聘进度', 'mine/zhaopin-jindu', `${recruitment}/gl-mianshi`),
      tile('查看简历', 'mine/chakan-jianli', `${recruitment}/gl-chakanjianli`),
      tile('我的企业', 'mine/qiye', `${enterprise}/wd-qiye`),
      tile('员工管理', 'mine/yuangong', `${enterprise}/wd-qiye-yg`, waiting('待审核', pending.daishihe)),
      tile('我的产品', 'mine/chanpin', '/packageManage/supply/gl-supply'),
      tile('产品咨询', 'mine/zixun', '/packageManage/supply/supply-ask-list'),
    ],
    jobHunt: [
      tile('我的简历', 'mine/jianli', '/packageManage/jianli/wd-jianli'),
      tile('我的投递', 'mine/toudi', `${record}?status=2`),
      tile('我的面试', 'mine/mianshi', `${record}?status=3`, waiting('待处理', pending.daimianshi)),
      tile('求职记录', 'mine/jilu', `${record}?status=0`),
    ],
    climb: [
      tile('报名的活动', 'mine/huodong', '/packageManage/activity/wd-activity'),
      tile('厂房转让', 'mine/changfang', '/packageManage/enterpriseTransfer/list'),
      tile('邀友填简历', 'mine/yaoyou'),
      ...invite ? [tile('邀请有礼', 'mine/youli', '/packageLogin/invite/inviteLi')] : [],
    ],
  }
}

/**
 * These depend on no state and carry no badge, so they are made once, when the module loads.
 */
export const collect = [
  tile('收藏的订单', 'mine/dingdan', '/packageManage/order/sc-order'),
  tile('收藏的简历', 'mine/jianli', '/packageManage/jianli/sc-jinali'),
  tile('收藏的企业', 'mine/qiye', `${enterprise}/sc-qiye`),
  tile('收藏的职位', 'mine/sc-zhiwei', `${record}?status=4`),
  tile('收藏的产品', 'mine/chanpin', '/packageManage/supply/sc-supply'),
  tile('收藏的活动', 'mine/huodong', '/packageManage/activity/sc-activity'),
  tile('收藏的资讯', 'mine/sc-zixun', '/packageManage/news/sc-news'),
  tile('查看的报告', 'mine/ck-baogao', '/packageManage/baogao/ck-baogao'),
]
