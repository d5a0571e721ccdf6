type JobSeed = [title: string, publisher: number, type: 0 | 1, min: number, max: number, unit: string, experience: string, education: string, welfare: string, activity: string]

export const jobSeeds: JobSeed[] = [
  ['Rotary press operator', 38, 0, 1, 2, '', '1-3 Yrs Exp', 'Edu not required', 'Shuttle bus, lunch, health insurance', 'Active today'],
  ['Sales engineer for tapes', 40, 0, 2, 3, '', '3-5 Yrs Exp', 'Bachelor', 'Commission, phone allowance', 'Active 2 hours ago'],
  ['Packing helper for the night shift', 48, 1, 2, 3, 'USD/hour', 'No Exp Required', 'Edu not required', 'Night allowance, free dinner', 'Active yesterday'],
  ['Die designer', 50, 0, 2, 4, '', '3-5 Yrs Exp', 'Diploma', 'Training abroad, thirteenth salary', 'Active this week'],
]
