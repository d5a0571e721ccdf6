/** The tabs of the upgrade screen: the levels of membership, and all of them side by side. */
export const gold = 0
export const platinum = 1
export const exclusive = 2
export const diamond = 3
export const comparison = 4
