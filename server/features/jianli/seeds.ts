type ResumeSeed = [person: number, activity: string, experience: string, education: string, min: number, max: number, jobs: string, skills: string]

export const resumeSeeds: ResumeSeed[] = [
  [51, 'Active today', '5-10 Yrs Exp', 'Diploma', 1, 2, 'Rotary press operator, Shift leader', 'Sets up twelve-station rotary presses alone and keeps waste below two percent.'],
  [52, 'Active yesterday', '3-5 Yrs Exp', 'Bachelor', 1, 2, 'Quality inspector', 'Measures with 2D optical systems, writes 8D reports in English.'],
  [39, 'Active this week', '5-10 Yrs Exp', 'Bachelor', 2, 3, 'Key account manager', 'Eight years with phone and display makers in northern Vietnam.'],
]
