type JobSeed = [title: string, publisher: number, type: 0 | 1, min: number, max: number, unit: string, experience: string, education: string, welfare: string, activity: string, months?: string]

export const jobSeeds: JobSeed[] = [
  ['Rotary press operator', 38, 0, 1, 2, '', '1-3 Yrs Exp', 'Edu not required', 'Shuttle bus, lunch, health insurance', 'Active today'],
  ['Sales engineer for tapes', 40, 0, 2, 3, '', '3-5 Yrs Exp', 'Bachelor', 'Commission, phone allowance', 'Active 2 hours ago'],
  ['Packing helper for the night shift', 48, 1, 2, 3, 'USD/hour', 'No Exp Required', 'Edu not required', 'Night allowance, free dinner', 'Active yesterday'],
  ['Die designer', 50, 0, 2, 4, '', '3-5 Yrs Exp', 'Diploma', 'Training abroad, thirteenth salary', 'Active this week'],
  ['圆刀机调机师傅', 2, 0, 8, 12, '', '3-5年', '学历不限', '包吃住,五险一金,全勤奖', '今日活跃', '13薪'],
  ['采购跟单', 2, 0, 6, 8, '', '1-3年', '大专', '双休,五险一金', '今日活跃'],
  ['夜班包装临时工', 2, 1, 22, 25, '元/时', '经验不限', '学历不限', '夜宵,班车接送', '3日内活跃'],
  ['模切工艺工程师', 7, 0, 12, 18, '', '5-10年', '大专', '项目奖金,年度旅游,节日福利', '今日活跃', '14薪'],
]
