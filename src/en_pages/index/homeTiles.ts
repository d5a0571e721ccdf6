/**
 * Lists four home tiles with their captions, icons and pages. News opens under `/en_packageJichu`,
 * the other three under `/packageJichu`. `as const` keeps each path a literal type.
 */
export const homeTiles = [
  { title: 'Companies', line: 'Popular Companies', icon: 'home/zqy', url: '/packageJichu/enterprise/enterpriseList' },
  { title: 'Find Jobs', line: 'Find On-site Jobs', icon: 'home/zgz', url: '/packageJichu/recruitment/recruitmentList' },
  { title: 'Resume', line: 'Online Resume', icon: 'home/zrc', url: '/packageJichu/jianli/jianliList' },
  { title: 'Latest News', line: 'Latest Industry News', icon: 'home/zzx', url: '/en_packageJichu/news/list' },
] as const
