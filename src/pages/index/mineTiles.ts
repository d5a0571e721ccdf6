import type { Pending } from './api'

interface Tile {
  title: string
  icon: string
  /** without one, the tap opens a sheet of the tab */
  url?: string
  badge?: string | number
}

interface Shown {
  isShenhe: boolean
  /** the invitation campaign is on */
  invite: boolean
  newMsg: number
  pending: Partial<Pending>
}

function tile(title: string, icon: string, url?: string, badge?: string | number): Tile {
  return { title, icon: `/static/image/icon/mine/${icon}.png`, url, badge }
}

function waiting(label: string, count = 0) {
  return count > 0 ? label + count : ''
}

const recruitment = '/packageManage/recruitment'
const enterprise = '/packageManage/enterprise'
const record = '/packageManage/jianli/wd-record'

/** The services of the mine tab, with what waits in them. */
export function operateData({ isShenhe, invite, newMsg, pending }: Shown) {
  return {
    base: [
      ...isShenhe ? [] : [tile('充值中心', 'chongzhi', '/packageManage/jifen/chongzhi', (pending.isyouhui ?? 0) > 0 ? '有优惠' : '')],
      tile('企业认证', 'renzheng', `${enterprise}/wd-qiye`),
      tile('我的订单', 'dingdan', '/packageManage/order/gl-order'),
      tile('我的接单', 'jiedan', '/packageManage/order/wd-jiedan'),
      tile('我的消息', 'xiaoxi', '/packageJichu/friends/index', newMsg),
      tile('账号管理', 'zhanghao', '/packageManage/setup/secure/index'),
      tile('地址管理', 'dizhi', '/packageManage/setup/address'),
      tile('我的收藏', 'shoucang'),
    ],
    enterprise: [
      tile('我的招聘', 'zhaopin', `${recruitment}/gl-recruitment-list`),
      tile('收到简历', 'shoudao-jianli', `${recruitment}/deliverList`, waiting('新简历', pending.newsjianli)),
      tile('招聘进度', 'zhaopin-jindu', `${recruitment}/gl-mianshi`),
      tile('查看简历', 'chakan-jianli', `${recruitment}/gl-chakanjianli`),
      tile('我的企业', 'qiye', `${enterprise}/wd-qiye`),
      tile('员工管理', 'yuangong', `${enterprise}/wd-qiye-yg`, waiting('待审核', pending.daishihe)),
      tile('我的产品', 'chanpin', '/packageManage/supply/gl-supply'),
      tile('产品咨询', 'zixun', '/packageManage/supply/supply-ask-list'),
    ],
    jobHunt: [
      tile('我的简历', 'jianli', '/packageManage/jianli/wd-jianli'),
      tile('我的投递', 'toudi', `${record}?status=2`),
      tile('我的面试', 'mianshi', `${record}?status=3`, waiting('待处理', pending.daimianshi)),
      tile('求职记录', 'jilu', `${record}?status=0`),
    ],
    climb: [
      tile('报名的活动', 'huodong', '/packageManage/activity/wd-activity'),
      tile('厂房转让', 'changfang', '/packageManage/enterpriseTransfer/list'),
      tile('邀友填简历', 'yaoyou'),
      ...invite ? [tile('邀请有礼', 'youli', '/packageLogin/invite/inviteLi')] : [],
    ],
  }
}

export const collect = [
  tile('收藏的订单', 'dingdan', '/packageManage/order/sc-order'),
  tile('收藏的简历', 'jianli', '/packageManage/jianli/sc-jinali'),
  tile('收藏的企业', 'qiye', `${enterprise}/sc-qiye`),
  tile('收藏的职位', 'sc-zhiwei', `${record}?status=4`),
  tile('收藏的产品', 'chanpin', '/packageManage/supply/sc-supply'),
  tile('收藏的活动', 'huodong', '/packageManage/activity/sc-activity'),
  tile('收藏的资讯', 'sc-zixun', '/packageManage/news/sc-news'),
  tile('查看的报告', 'ck-baogao', '/packageManage/baogao/ck-baogao'),
]
