/*
 * Turns the figures of a `CenterData` into titled blocks of sentences and tables. `reportOf` hands
 * the groups to small builders, which return parts with their lines worded and their rows already
 * in column order. Parameter defaults stand in for missing groups, so a partial answer still gives
 * whole blocks; they replace undefined only, not null. Status numbers become words by their
 * position in the lists of states.
 */
import type { CenterData } from './data'

export interface Table {
  /**
   * The cells of a row follow the order of these captions; the types don't enforce it, so change
   * both together.
   */
  columns: readonly string[]
  rows: (string | number | undefined)[][]
  empty: string
  /** the last column holds names of different lengths */
  named?: boolean
}

/** Sentences, in which what stands between asterisks is set off, and the records behind them. */
export interface Part { lines: string[], table: Table }
export interface Block { title: string, parts: Part[] }

/**
 * The position is the status number, so the order matters: 1 gives 已中标. A number outside the list
 * gives undefined, which a cell may hold.
 */
const quoteStates = ['筛选中', '已中标', '被拒绝']
const interviewStates = ['待回复', '已接受', '已拒绝', '已面试', '未面试']
const applicationStates = ['待查看', '已查看', '邀面试', '不合适', '已入职']

const noMore = '暂无更多数据'

/** A group that the server has left out has done nothing. */
function orders({ totalCount = 0, quoteCount, optionCount, orderData = [] }: Partial<CenterData['order']> = {}): Part {
  // A total of zero replaces the three sentences with one of advice; the table is built either
  // way.
  return {
    lines: totalCount
      ? [`您一共发布了*${totalCount}*条订单，`, `共有*${quoteCount}家*供应商给你提交了报价`, `其中*${optionCount}家*供应商获得您的同意，成为您此次订单的供应商`]
      : ['后台监测到您还没有发布订单求购信息，建议您可以去发布订单信息，相信您发布后一定会找到优质的产品供应服务商'],
    table: { columns: ['订单名称', '报价总数', '中标供应商'], rows: orderData.map(({ title, count, option }) => [title, count, option]), empty: '暂无订单数据', named: true },
  }
}

function quotes({ quoteCount = 0, optionCount = 0, siftCount = 0, orderData = [] }: Partial<CenterData['option']> = {}): Part {
  // A chosen quote outranks the rest. Without one, 3 quotes with 3 open are all still being
  // screened, while 5 with 2 open get the regretful sentence.
  const outcome = optionCount
    ? `特大喜报，恭喜您成为了 *${optionCount}* 订单的供应商`
    : quoteCount === siftCount
      ? '您所提交的报价信息采购商均还在筛选供应商，请耐心等待采购商的并选择，相信您的方案一定会获得采购商的青睐的，'
      : '但很遗憾，您所提交的报价信息还没有被采购商选择，您下次报价时可填写您更详细的报价方案，让采购商一眼相中您，'
  // The spread takes in the whole conditional, so it adds one line or none. With 5 quotes and 2
  // open the line appears; with 3 and 3 it would only repeat `outcome`.
  return {
    lines: quoteCount
      ? [`您一共给*${quoteCount}条*订单提交了您专有的报价方案，`, outcome, ...quoteCount > siftCount && siftCount > 0 ? [`其中还有*${siftCount}条报价*采购商正在筛选供应商`] : []]
      : ['后台监测到您还没有订单接单记录，您可以去订单中心进行接单哦，既能让贵公司增加订单收入，同时也能让贵公司结识更多的采购商拓宽销售渠道'],
    table: { columns: ['订单名称', '报价时间', '报价进度'], rows: orderData.map(({ title, create_at, status }) => [title, create_at, quoteStates[status]]), empty: '暂无接单记录' },
  }
}

/**
 * Serves both `hiring` and `applicants`, which pass their rows on without a default; the one here
 * covers a missing list.
 */
function interviews(rows: CenterData['zhaopin']['auditionData'] = []): Table {
  return {
    columns: ['岗位名称', '求职者', '面试进度', '面试结果'],
    rows: rows.map(({ job_title, names, ms_status, ms_opinion }) => [job_title, names, interviewStates[ms_status], ms_opinion]),
    empty: noMore,
  }
}

/**
 * Zeros are printed as figures here, with no separate sentence for an empty group as in `orders`
 * and `quotes`.
 */
function hiring({ totalCount = 0, jobsCount = 0, byjobsCount = 0, maishiCount = 0, auditionData }: Partial<CenterData['zhaopin']> = {}): Part {
  return {
    lines: [`您当前共有*${totalCount}个*岗位正在招聘中`, `你一共查看了*${jobsCount}份*简历，其中购买了*${byjobsCount}份*简历`, `共发出*${maishiCount}份*面试邀约`],
    table: interviews(auditionData),
  }
}

function applicants({ totalCount = 0, jobsCount = 0, weichakanCount = 0, auditionCount = 0, jieshouCount = 0, auditionData }: Partial<CenterData['zhaopinChakan']> = {}): Part {
  return {
    lines: [
      `您的职位共有*${totalCount}位*求职者查看了您的职位信息`,
      `你共收获了*${jobsCount}份*简历， 其中*${weichakanCount}份*简历您还未查看， *${auditionCount}份*简历您发送了面试邀约， *${jieshouCount}位*求职者接受了您的面试邀约`,
    ],
    table: interviews(auditionData),
  }
}

/**
 * Looks up `td_status` in a list of its own: 2 reads 邀面试 here, but 已拒绝 as an interview's status.
 */
function applications({ totalCount = 0, daiCount = 0, maishiCount = 0, auditionData = [] }: Partial<CenterData['jobsToudi']> = {}): Part {
  return {
    lines: [`您一共投递了*${totalCount}家*企业的岗位信息，其中*${daiCount}家*企业正在查看您的简历，*${maishiCount}家*企业给您发送了面试邀约`],
    table: {
      columns: ['岗位名称', '求职者', '面试进度', '面试情况'],
      rows: auditionData.map(({ job_title, names, td_status, ms_opinion }) => [job_title, names, applicationStates[td_status], ms_opinion]),
      empty: noMore,
    },
  }
}

/**
 * Captions vary by caller, but must name company, person and time in that order.
 */
function contacts(columns: string[], rows: CenterData['renmai']['renmaiData'] = []): Table {
  return { columns, rows: rows.map(({ company, username, create_at }) => [company, username, create_at]), empty: noMore }
}

/** The report that a user reads; empty until there are figures. */
export function reportOf({ order, option, zhaopin, zhaopinChakan, jobsToudi, jobsChakan, renmai }: Partial<CenterData>): Block[] {
  // `order` decides for the whole report: without it the other groups are ignored, while an object
  // full of zeros is truthy and brings all five blocks.
  return order
    ? [
        { title: '订单数据: ', parts: [orders(order)] },
        { title: '接单数据: ', parts: [quotes(option)] },
        { title: '招聘数据: ', parts: [hiring(zhaopin), applicants(zhaopinChakan)] },
        { title: '求职数据: ', parts: [applications(jobsToudi), {
          lines: [`共有*${jobsChakan?.totalCount ?? 0}家*企业HR获取了您的简历，通过电话或线上聊一聊 及邀约面试的方式向你发送了面试的邀请。`],
          table: contacts(['公司名称', 'HR', '获取时间'], jobsChakan?.auditionData),
        }] },
        { title: '人脉数据: ', parts: [{
          lines: [`您主动获取了*${renmai?.totalCount ?? 0}位*行业人脉的联系方式，充分使用了您的会员权限`],
          table: contacts(['公司名称', '联系姓名', '获取时间'], renmai?.renmaiData),
        }] },
      ]
    : []
}
