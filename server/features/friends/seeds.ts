import { chen, lin } from '../people/seeds'

type RequestSeed = [from: number, to: number, status: 0 | 1 | 2]

/** Chen has more friends than fit on a page, and three requests to answer. */
export const requestSeeds: RequestSeed[] = [
  [9, chen, 0],
  [13, chen, 0],
  [42, chen, 0],
  ...[7, 8, 10, 12, 14, 16, 19, 21, 23, 25, 27, 29, 31].map((from): RequestSeed => [from, chen, 1]),
  [17, chen, 2],
  [9, lin, 1],
  [lin, 26, 1],
  [30, lin, 0],
]
