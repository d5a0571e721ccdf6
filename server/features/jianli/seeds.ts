/**
 * Lists the resumes that the platform starts with, as tuples read by position, so a change of
 * order here has to be made in the loop that reads them too. A row with an alias goes to the
 * Chinese edition, one without to the English. The row's place sets its age: 4 hours for the
 * first, 34 for the second.
 */
type ResumeSeed = [person: number, activity: string, experience: string, education: string, min: number, max: number, jobs: string, skills: string, alias?: string, age?: string]

export const resumeSeeds: ResumeSeed[] = [
  [51, 'Active today', '5-10 Yrs Exp', 'Diploma', 1, 2, 'Rotary press operator, Shift leader', 'Sets up twelve-station rotary presses alone and keeps waste below two percent.'],
  [52, 'Active yesterday', '3-5 Yrs Exp', 'Bachelor', 1, 2, 'Quality inspector', 'Measures with 2D optical systems, writes 8D reports in English.'],
  [39, 'Active this week', '5-10 Yrs Exp', 'Bachelor', 2, 3, 'Key account manager', 'Eight years with phone and display makers in northern Vietnam.'],
  [3, '今日活跃', '5-10年', '大专', 10, 14, '模切工程师', '熟悉圆刀和平刀工艺，能独立完成排版、选材和调机，做过手机背光和电池绝缘件，良率稳定在九成八以上。', '周先生', '32岁'],
  [42, '今日活跃', '5-10年', '高中', 8, 11, '圆刀机调机师傅', '十二工位圆刀机独立调机，能看图纸，带过四个徒弟。', '丁女士', '35岁'],
  [43, '3日内活跃', '3-5年', '大专', 6, 8, '品质检验员', '二次元和CCD检测熟练，会写8D报告，做过苹果供应链项目。', '韩磊', '29岁'],
  [45, '本周活跃', '1-3年', '本科', 6, 9, '业务员', '跑过珠三角的显示屏和电池厂，手上有二十多个辅料客户。', '卢先生', '27岁'],
]
