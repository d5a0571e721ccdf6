import * as goods from './goods.js'
import * as places from './places.js'
import { Studio } from './studio.js'

const subjects = { ...goods, ...places }
const studios = {}

/** A square picture of the subject as a PNG address; on coloured paper when there is one. */
export function photograph(subject, variant, { size, frames, paper }) {
  studios[size] ??= new Studio(size)
  const scene = subjects[subject](variant)
  return studios[size].shoot(paper ? { ...scene, ground: paper, bright: 1.35 } : scene, frames)
}
