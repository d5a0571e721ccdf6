type RequestSeed = [from: number, to: number, status: 0 | 1 | 2]

/** The first user has more friends than fit on a page, and three requests to answer. */
export const requestSeeds: RequestSeed[] = [
  [9, 1, 0],
  [13, 1, 0],
  [42, 1, 0],
  ...[7, 8, 10, 12, 14, 16, 19, 21, 23, 25, 27, 29, 31].map((from): RequestSeed => [from, 1, 1]),
  [17, 1, 2],
  [9, 2, 1],
  [2, 26, 1],
  [30, 2, 0],
]
