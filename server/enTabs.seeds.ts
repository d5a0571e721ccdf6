/**
 * Sample rows for the international shell: jobs, resumes, product categories and products. They
 * are tuples, so the place of a value decides what it means. `enTabs` turns the rows into records,
 * takes each id from the position (the first row becomes 1) and looks up people and companies by
 * the numbers given here. Moving a row therefore changes ids.
 */
type JobSeed = [title: string, publisher: number, type: 0 | 1, min: number, max: number, unit: string, experience: string, education: string, welfare: string, activity: string]

/**
 * The publisher must be a user whose company exists, because `enTabs` reads the company of a job
 * without a fallback.
 */
export const jobSeeds: JobSeed[] = [
  ['Rotary press operator', 38, 0, 1, 2, '', '1-3 Yrs Exp', 'Edu not required', 'Shuttle bus, lunch, health insurance', 'Active today'],
  ['Sales engineer for tapes', 40, 0, 2, 3, '', '3-5 Yrs Exp', 'Bachelor', 'Commission, phone allowance', 'Active 2 hours ago'],
  ['Packing helper for the night shift', 48, 1, 2, 3, 'USD/hour', 'No Exp Required', 'Edu not required', 'Night allowance, free dinner', 'Active yesterday'],
  ['Die designer', 50, 0, 2, 4, '', '3-5 Yrs Exp', 'Diploma', 'Training abroad, thirteenth salary', 'Active this week'],
]

type ResumeSeed = [person: number, activity: string, experience: string, education: string, min: number, max: number, jobs: string, skills: string]

/**
 * Name and picture come from the person's account, so a row holds only what the account lacks. The
 * two salary numbers are sent as texts.
 */
export const resumeSeeds: ResumeSeed[] = [
  [51, 'Active today', '5-10 Yrs Exp', 'Diploma', 1, 2, 'Rotary press operator, Shift leader', 'Sets up twelve-station rotary presses alone and keeps waste below two percent.'],
  [52, 'Active yesterday', '3-5 Yrs Exp', 'Bachelor', 1, 2, 'Quality inspector', 'Measures with 2D optical systems, writes 8D reports in English.'],
  [39, 'Active this week', '5-10 Yrs Exp', 'Bachelor', 2, 3, 'Key account manager', 'Eight years with phone and display makers in northern Vietnam.'],
]

/**
 * Products refer to these by position, counted from 1, so category 3 is 'Foam'. A name inserted
 * further up would shift the products of all names after it; a new one belongs at the end.
 */
export const productCategories = ['Tapes', 'Films', 'Foam', 'Thermal & shielding', 'Die cutting', 'Machines', 'Tooling']

/**
 * The row `[3, 17, …]` becomes a product in 'Foam' by company 17, which also supplies its place.
 */
type ProductSeed = [category: number, company: number, name: string, model: string]

/** A product of company 0 belongs to no enterprise. */
export const productSeeds: ProductSeed[] = [
  [3, 17, 'High-rebound foam gasket with adhesive', 'SK-F050'],
  [1, 18, 'Double-sided PET tape, 0.1 mm', 'HL-D100'],
  [4, 20, 'Artificial graphite sheet, 25 micron', 'SH-G25'],
  [2, 19, 'Low-tack protective film for displays', 'BA-P168'],
  [7, 21, 'Flexible rotary die, regrindable', 'DP-R12'],
  [4, 20, 'Conductive fabric over foam', 'SH-C32'],
  [1, 18, 'High-temperature masking dots', 'HL-M10'],
  [5, 17, 'Contract die cutting to drawing', 'SK-OEM'],
  [3, 17, 'EVA feet with strong adhesive', 'SK-E08'],
  [2, 19, 'Release film, 10 gram', 'BA-R10'],
  [6, 0, 'Used rotary press, three stations, 250 mm', 'RP-250'],
  [4, 20, 'Copper foil grounding pad', 'SH-CU5'],
  [1, 18, 'Acrylic foam tape for car badges', 'HL-A08'],
  [7, 21, 'Magnetic cylinder', 'DP-M96'],
  [2, 19, 'Diffuser film, cut to size', 'BA-D07'],
  [4, 20, 'Silicone thermal pad, 6 W/mK', 'SH-T60'],
  [3, 17, 'Thin foam for hinges, 0.15 mm', 'SK-F015'],
  [1, 18, 'Removable tape for sheet metal', 'HL-R50'],
  [5, 19, 'Laser cutting of films, small series', 'BA-LC'],
  [7, 21, 'Regrinding of solid dies', 'DP-RG'],
  [2, 19, 'PC insulation film, cut and folded', 'BA-I43'],
  [1, 18, 'Cloth tape for wire harnesses', 'HL-C19'],
  [3, 17, 'Foam frame for car displays', 'SK-FR7'],
]
