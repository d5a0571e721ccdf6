type JobSeed = [category: string, title: string, publisher: number, min: number, max: number, experience: string, education: string, welfare: string, months?: string]

/** A salary by the hour marks a part-time job. */
export const jobSeeds: Record<'zh' | 'en', { full: JobSeed[], part: JobSeed[] }> = {
  zh: {
    full: [
      ['圆刀机调机师傅', '圆刀机调机师傅', 2, 8, 12, '经验3-5年', '学历不限', '五险一金,全勤奖,包吃,包住', '13薪'],
      ['采购跟单', '采购跟单', 2, 6, 8, '经验1-3年', '大专', '五险一金,双休'],
      ['模切工程师', '模切工艺工程师', 7, 12, 18, '经验5-10年', '大专', '五险一金,双休,绩效奖', '14薪'],
      ['分条分切操作工', '石墨片分切操作工', 25, 6, 9, '经验1-3年', '初中', '社保,加班补助,包吃,包住'],
      ['业务员', '胶带业务员', 28, 8, 15, '经验1-3年', '大专', '五险,绩效奖'],
      ['刀模设计师', '刀模设计师', 20, 9, 13, '经验3-5年', '大专', '五险一金,加班补助', '13薪'],
      ['品质工程师', '品质工程师', 10, 9, 12, '经验3-5年', '本科', '五险一金,双休'],
      ['排版技术员', '背光膜排版技术员', 31, 7, 10, '经验1-3年', '高中', '全勤奖,包住'],
      ['仓库管理员', '仓库管理员', 17, 5, 7, '经验不限', '高中', '五险一金,包吃'],
      ['圆刀机调机师傅', '圆刀模切师傅', 8, 8, 12, '经验3-5年', '学历不限', '社保,包吃,包住'],
      ['平刀机操作员', '平刀机操作员', 14, 6, 9, '经验1年以上', '初中', '社保,加班补助,包住'],
      ['模切工程师', '新能源绝缘件模切工程师', 36, 15, 22, '经验5-10年', '本科以上', '五险一金,双休,绩效奖', '15薪'],
      ['外贸业务', '外贸业务经理', 33, 10, 20, '经验3-5年', '本科', '五险一金,双休,绩效奖'],
      ['模切学徒', '模切学徒，师傅带教', 29, 4, 6, '经验1年以下', '学历不限', '社保,包吃,包住'],
      ['设备维修', '圆刀机售后工程师', 24, 8, 13, '经验3-5年', '大专', '五险一金,加班补助,绩效奖', '13薪'],
      ['品质检验员', '光学膜品质检验员', 31, 5, 7, '经验不限', '高中', '五险,全勤奖,包吃'],
      ['会计', '工厂成本会计', 12, 7, 9, '经验3-5年', '本科', '五险一金,双休'],
      ['平刀机操作员', '泡棉平刀机长', 27, 7, 10, '经验3-5年', '初中', '社保,全勤奖,包住'],
    ],
    part: [
      ['包装工', '夜班包装临时工', 2, 20, 25, '经验不限', '学历不限', '加班补助,包吃'],
      ['包装工', '周末包装兼职', 16, 15, 20, '经验不限', '学历不限', '包吃'],
      ['行政文员', '展会接待兼职', 23, 25, 30, '经验不限', '大专', '包吃'],
    ],
  },
  en: {
    full: [
      ['Production', 'Rotary press operator', 38, 1000, 2000, '1-3 Yrs Exp', 'Edu not required', 'SSS/GSIS,Free Meals'],
      ['Sales', 'Sales engineer for tapes', 40, 3000, 4500, '3-5 Yrs Exp', 'Bachelor', 'Paid Holidays,Performance Bonus'],
      ['Engineering', 'Die designer', 50, 2500, 4000, '3-5 Yrs Exp', 'Diploma', '13th Month Pay,Paid Holidays', '13th Month Pay'],
      ['Quality', 'Quality inspector', 41, 400, 600, '1-3 Yrs Exp', 'Diploma', 'SSS/GSIS,Free Meals'],
      ['Production', 'Slitting operator', 48, 350, 500, '1-3 Yrs Exp', 'Edu not required', 'Free Meals,Performance Bonus'],
      ['Purchasing', 'Purchasing assistant', 37, 400, 550, 'No Exp Required', 'Bachelor', 'SSS/GSIS,Paid Holidays'],
      ['Warehouse', 'Warehouse keeper', 49, 300, 450, '1-3 Yrs Exp', 'Edu not required', '13th Month Pay,Free Meals', '13th Month Pay'],
      ['Engineering', 'Maintenance technician', 40, 600, 900, '3-5 Yrs Exp', 'Diploma', 'SSS/GSIS,Medical Reimbursement'],
      ['Sales', 'Export clerk', 49, 450, 700, '1-3 Yrs Exp', 'Bachelor', 'Paid Holidays,Performance Bonus'],
      ['Production', 'Tool grinder', 50, 500, 800, '3-5 Yrs Exp', 'Edu not required', 'Free Meals,Performance Bonus'],
      ['Administration', 'Office administrator', 48, 400, 600, '<1 Yr Exp', 'Bachelor', 'Paid Holidays,Meal Allowance'],
      ['Engineering', 'Process engineer for battery parts', 38, 5000, 8000, '5-10 Yrs Exp', 'Bachelor', 'SSS/GSIS,Housing Allowance'],
    ],
    part: [
      ['Production', 'Packing helper for the night shift', 48, 5, 10, 'No Exp Required', 'Edu not required', 'Free Meals,Meal Allowance'],
      ['Sales', 'Interpreter at the expo', 40, 10, 15, 'No Exp Required', 'Bachelor', 'Free Meals'],
    ],
  },
}

export const duties = {
  zh: [
    '岗位职责：\n1. 按图纸和工艺单完成当班任务，做好首件确认；\n2. 日常点检和保养设备，保持工位整洁；\n3. 配合品质部处理异常，提出改善建议。\n任职要求：做事踏实，有模切或胶粘行业经验者优先。',
    '岗位职责：\n1. 跟进客户订单，从打样、报价到出货全程负责；\n2. 与生产、品质和仓库每天对接进度；\n3. 整理数据，每周向主管汇报。\n任职要求：沟通清楚，熟练使用办公软件，能接受短期出差。',
  ],
  en: [
    'Your work:\n- Carry out the orders of your shift by drawing and work sheet\n- Check and clean the machines every day\n- Help quality control with first samples\nExperience with die-cutting or tapes is welcome.',
    'Your work:\n- Follow orders from the first sample to delivery\n- Talk with production, quality and warehouse every day\n- Report to your manager once a week\nYou write clearly and like to solve problems.',
  ],
}
