import { returns } from '../platform/online'

/**
 * The pictures of tiles. Those that show together lie side by side in one file, since a slow phone pays more for a
 * request than for a picture. `npm run pictures` draws them.
 */
export const sheets = {
  home: ['zgz', 'zrc', 'zqy', 'zkc', 'zrm', 'zzx', 'zhd', 'baogao', 'zcy', 'zcf', 'erp', 'zhanlan', 'ai', 'book'],
  erp: ['varn', 'qelt'],
  publish: ['order', 'job', 'resume', 'product', 'premises', 'stock'],
  mine: [
    'chongzhi',
    'renzheng',
    'dingdan',
    'jiedan',
    'xiaoxi',
    'zhanghao',
    'dizhi',
    'shoucang',
    'zhaopin',
    'shoudao-jianli',
    'zhaopin-jindu',
    'chakan-jianli',
    'qiye',
    'yuangong',
    'chanpin',
    'zixun',
    'jianli',
    'toudi',
    'mianshi',
    'jilu',
    'huodong',
    'changfang',
    'yaoyou',
    'youli',
    'sc-zhiwei',
    'sc-zixun',
    'ck-baogao',
  ],
  help: ['phone', 'password', 'certify', 'resume', 'report', 'feedback', 'points', 'address'],
  market: ['sell-stock', 'buy-stock', 'sell-device', 'buy-device'],
} as const

export type Sheet = keyof typeof sheets
export type TilePicture = { [S in Sheet]: `${S}/${typeof sheets[S][number]}` }[Sheet]

/** Shows one of them as the background of an element that is as high as it is wide. */
export function tilePicture(picture: TilePicture) {
  const [sheet, name] = picture.split('/') as [Sheet, string]
  const names: readonly string[] = sheets[sheet]
  return { background: `url(/static/image/tiles/${sheet}.webp#${returns.value}) ${100 * names.indexOf(name) / (names.length - 1)}% 0 / ${100 * names.length}% 100%` }
}
