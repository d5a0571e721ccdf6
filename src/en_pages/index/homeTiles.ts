const icon = (name: string) => `/static/image/icon/index/${name}.png`

export const homeTiles = [
  { title: 'Companies', line: 'Popular Companies', icon: icon('zqy'), url: '/packageJichu/enterprise/enterpriseList' },
  { title: 'Find Jobs', line: 'Find On-site Jobs', icon: icon('zgz'), url: '/packageJichu/recruitment/recruitmentList' },
  { title: 'Resume', line: 'Online Resume', icon: icon('zrc'), url: '/packageJichu/jianli/jianliList' },
  { title: 'Latest News', line: 'Latest Industry News', icon: icon('zzx'), url: '/en_packageJichu/news/list' },
]
