/*
 * Builds objects for table photos from the meshes and materials of parts.js. Each exported
 * function takes a variant, which sets the ground and the view and in many cases colours or shapes
 * too, collects its parts in one group and passes that to onTable. The table is at y = 0 with y
 * pointing up, so each height follows from the sizes of the parts below it. Small helpers supply
 * the outlines, unrolled bands, liners and blade rows that several objects share.
 */
import * as THREE from 'three'
import { band, box, circle, clear, cut, foamy, group, matte, metal, onTable, painted, plastic, plate, put, rod, roll, round, rounded, silk, slot, steel } from './parts.js'

const { PI } = Math

const tapes = [['#e3a83a', '#d23c2a', '#f2f2ee'], ['#2f6fc4', '#f3f3f0', '#e8c23c'], ['#f0efe9', '#3a3d42', '#3f9c6b'], ['#cf3a2c', '#efe6d2', '#2b5fb0'], ['#3a9a72', '#e9b23f', '#f2f2ee'], ['#3b3e44', '#d9a441', '#c8d6e6']]

export function tape(variant) {
  const [one, two, three] = tapes[variant]
  // A roll's axis runs along z, so an upright one touches the table when y equals its radius. The
  // quarter turn about x lays the other two flat: the lower one fills 0.01 to 0.41, the upper one
  // starts at 0.42.
  return onTable(variant, group(
    put(roll(1, 0.55, 0.62, one), [-0.35, 1, -0.25], [0, 0.35, 0]),
    put(roll(0.78, 0.5, 0.4, two), [0.95, 0.21, 0.75], [PI / 2, 0, 0]),
    put(roll(0.78, 0.5, 0.26, three), [0.98, 0.55, 0.72], [PI / 2, 0, 0]),
  ))
}

export function foam(variant) {
  const colors = [['#3c3f45', '#5d6168', '#f0f0ee'], ['#f1f0ec', '#7fb3d9', '#3e4248'], ['#e88a9a', '#f4f2ef', '#4a4d54'], ['#f0c84b', '#3c3f45', '#f2f1ee'], ['#6aa8d8', '#eef0f1', '#2f3237'], ['#9aa0a8', '#33363b', '#e7694a']][variant]
  // A box is placed by its centre, a plate by its underside. The boxes end at 0.42 and 0.72, so
  // the plate starts at 0.73. The loose rings lie at 0.01 because a bevel reaches 0.008 below its
  // plate.
  return onTable(variant, group(
    put(box(2.5, 0.42, 1.8, foamy(colors[0]), 0.05), [0, 0.21, 0]),
    put(box(2.3, 0.3, 1.65, foamy(colors[1]), 0.04), [-0.05, 0.57, -0.03], [0, 0.12, 0]),
    put(plate(cut(rounded(1.5, 1.1, 0.2), slot(1.1, 0.7, 0.12, 0, 0)), 0.22, foamy(colors[2])), [-0.25, 0.73, 0], [0, 0.3, 0]),
    put(plate(cut(circle(0.42), round(0.22)), 0.2, foamy(colors[2])), [1, 0.01, 1.45]),
    put(plate(cut(circle(0.3), round(0.14)), 0.2, foamy(colors[1])), [0.2, 0.01, 1.5]),
  ))
}

export function film(variant) {
  const color = ['#8cc4ec', '#dbe7ec', '#f1b3c1', '#a5d8c0', '#c3ccef', '#ecdc96'][variant]
  const width = 2.1
  const display = cut(rounded(0.8, 1.5, 0.14))
  // The dark plates end at 0.01 + 0.05 + 0.008 = 0.068, just under the film at 0.07, and show
  // through it because clear() is transparent.
  return onTable(variant, group(
    put(group(
      put(roll(0.62, 0.3, width, color, plastic(color, { roughness: 0.12, clearcoat: 1, clearcoatRoughness: 0.05 })), [0, 0.62, 0]),
      put(band([[0, 0.07], [0.6, 0.07], [1.5, 0.07], [2.2, 0.09], [2.6, 0.22]], width, clear(color, 0.3)), [0, 0, 0]),
      [-0.48, 0.48].map(z => put(plate(display, 0.05, plastic('#22262c', { roughness: 0.06, clearcoat: 1 })), [1.5, 0.01, z], [0, PI / 2, 0])),
    ), [-0.95, 0, -0.2], [0, -0.5, 0]),
  ))
}

/**
 * Holes and corners keep the radius 0.1 while the rest follows the outline, so below a height of
 * about 0.46 the holes would break through the edge. The smallest one in use is 1.9 / 3 * 0.8 =
 * 0.507.
 */
const pattern = (width, height) => cut(rounded(width, height, 0.1), round(0.1, -width * 0.34, height * 0.28), round(0.1, width * 0.34, height * 0.28), slot(width * 0.5, height * 0.28, 0.05, 0, -height * 0.14))

export function graphite(variant) {
  const dark = metal(['#70757d', '#62666d', '#7b7f86', '#585c63', '#6a717c', '#75757a'][variant], 0.34, { bumpMap: silk, bumpScale: 0.4 })
  const [columns, rows] = variant % 2 ? [3, 3] : [2, 3]
  const [width, depth] = [2.5 / columns, 1.9 / rows]
  return onTable(variant, group(
    put(box(2.7, 0.03, 2.1, matte('#fbfbf8'), 0.01), [0, 0.015, 0.2]),
    Array.from({ length: columns * rows }, (_, index) => put(plate(pattern(width * 0.84, depth * 0.8), 0.025, dark, 0.004), [(index % columns - (columns - 1) / 2) * width, 0.04, 0.2 + (Math.floor(index / columns) - (rows - 1) / 2) * depth])),
    put(roll(0.52, 0.26, 0.8, '#4b4f55', metal('#70757d', 0.3)), [0.35, 0.52, -1.35], [0, 0.9, 0]),
  ), 20)
}

/** A roll whose end lies on the table. */
function unrolled(color, wound, loose = wound) {
  // The band starts under the roll's axis, just above the table, so it seems to leave the roll at
  // its lowest point.
  return put(group(
    put(roll(0.82, 0.36, 1.25, color, wound), [0, 0.82, 0]),
    band([[0, 0.004], [0.7, 0.004], [1.3, 0.05], [1.8, 0.01], [2.3, 0.08], [2.55, 0.22]], 1.25, loose),
  ), [-0.75, 0, -0.2], [0, -0.45, 0])
}

const foil = color => variant => onTable(variant, unrolled(color, metal(color, 0.2, { bumpMap: silk, bumpScale: 0.25, side: THREE.DoubleSide })))
export const copper = foil('#e39a6c')
export const aluminium = foil('#dfe2e6')

/** Conductive cloth, and strips of foam that are wrapped in it. */
export function fabric(variant) {
  const weave = painted(64, (context) => {
    for (const [x, y, shade] of [[0, 0, '#fff'], [32, 32, '#e6e6e6'], [32, 0, '#858585'], [0, 32, '#6c6c6c']]) {
      context.fillStyle = shade
      context.fillRect(x, y, 32, 32)
    }
  }, 9)
  // The repeat belongs to the texture, so without a clone the roll's setting would change the
  // loose cloth as well. A cylinder's texture coordinates run once around and once along, while
  // those of the extruded band follow its length. 44 repeats over 2 * PI * 0.82 = 5.15 come to
  // about 8.5 per unit, close to the band's 9.
  const wound = weave.clone()
  wound.repeat.set(44, 11)
  const cloth = map => metal('#c3c6c4', 0.55, { map, side: THREE.DoubleSide })
  return onTable(variant, group(
    unrolled('#8d9190', cloth(wound), cloth(weave)),
    [0, 1, 2].map(index => put(group(box(1.5, 0.22, 0.22, cloth(weave)), box(1.53, 0.16, 0.16, foamy('#2f3237'))), [-0.5 + index * 0.12, 0.11, 1.15 + index * 0.34], [0, -0.1 * index, 0])),
  ))
}

export function insulator(variant) {
  const color = ['#d98a1e', '#33363b', '#f1efe8', '#5f8f5a', '#c9752a', '#e7e0cd'][variant]
  const sheet = plastic(color, { roughness: 0.3, side: THREE.DoubleSide })
  // A plate lies flat until PI / 2 about x stands it up. The turn about z is applied before that,
  // and PI / 2 there makes the width run along z.
  const wall = (width, x, z, turn) => put(plate(cut(rounded(width, 0.7, 0.08), slot(width * 0.4, 0.14, 0.05, 0, 0.05)), 0.025, sheet, 0.003), [x, 0.36, z], [PI / 2, 0, turn])
  return onTable(variant, group(
    put(group(
      plate(cut(rounded(1.7, 1.15, 0.04), round(0.14, -0.5, 0), round(0.14, 0.5, 0), slot(0.4, 0.5, 0.05, 0, 0)), 0.025, sheet, 0.003),
      wall(1.66, 0, -0.575, 0),
      wall(1.66, 0, 0.575, 0),
      wall(1.1, -0.85, 0, PI / 2),
    ), [-0.3, 0.01, -0.2], [0, 0.25, 0]),
    put(plate(pattern(1.2, 0.8), 0.025, sheet, 0.003), [0.75, 0.01, 1.15], [0, -0.2, 0]),
    put(plate(pattern(1.2, 0.8), 0.025, sheet, 0.003), [0.85, 0.045, 1.1], [0, 0.05, 0]),
  ), 8)
}

/** A sheet of parts, one of them missing, and two beside it. */
function onLiner(variant, part, height) {
  // An object can have only one parent, so part is a function that makes a new one for each place.
  // height is the distance from a part's origin to its underside. The empty array at index 3, the
  // back right corner, vanishes when group flattens its list.
  return onTable(variant, group(
    put(box(2.7, 0.03, 2.1, matte('#fdfcf4'), 0.01), [0, 0.015, 0]),
    Array.from({ length: 12 }, (_, index) => index === 3 ? [] : put(part(), [-0.99 + index % 4 * 0.66, height + 0.03, -0.66 + Math.floor(index / 4) * 0.66])),
    [0.45, 1.2].map(x => put(part(), [x, height, 1.5], [0, x / 2, 0])),
  ), 20)
}
const rubber = color => matte(color, { roughness: 0.55, bumpMap: silk, bumpScale: 0.4 })
export const pads = variant => onLiner(variant, () => box(0.46, 0.16, 0.46, rubber(['#7f9fc6', '#e58ba0', '#9ea4ab'][variant]), 0.04), 0.08)
/**
 * The half sphere has its origin on the flat side, hence the height 0. There are three colours, so
 * variant runs from 0 to 2.
 */
export const feet = variant => onLiner(variant, () => new THREE.Mesh(new THREE.SphereGeometry(0.24, 48, 24, 0, PI * 2, 0, PI / 2).scale(1, 0.75, 1), rubber(['#34373c', '#c9cdd2', '#8a6a4a'][variant])), 0)

/** Blades on a round surface, side by side along it; so many rows make a full turn. */
function blades(length, radius, rows, turn, shape) {
  // Rows are centred on the +z side, with five blades in each. 9 rows at turn 9 go all the way
  // round in steps of 40 degrees; 3 rows at turn 12 stand at -30, 0 and 30 degrees.
  return Array.from({ length: 5 * rows }, (_, index) => {
    const [angle, along] = [(Math.floor(index / 5) - (rows - 1) / 2) / turn * PI * 2, (index % 5 - 2) * length * 0.17]
    // The inner plate is raised to the radius, then its group is tipped so that it faces +z.
    // rotateZ has to follow put, which sets the whole rotation; it turns about the group's own z,
    // by then parallel to the cylinder's axis.
    return put(group(put(plate(shape(), 0.02, metal('#eef1f5', 0.15), 0.002), [0, radius - 0.012, 0])), [0, along, 0], [PI / 2, 0, 0]).rotateZ(-angle)
  })
}
const ring = () => cut(circle(0.12), round(0.095))
const frame = () => cut(rounded(0.2, 0.26, 0.05), slot(0.15, 0.21, 0.03, 0, 0))

function rotaryDie(length, radius, shape) {
  return group(rod(radius, length, steel()), blades(length, radius, 9, 9, shape), [1, -1].flatMap(side => [put(rod(radius * 1.12, 0.16, metal('#aab0b9', 0.2)), [0, side * (length / 2 + 0.05), 0]), put(rod(radius * 0.45, 0.5, steel()), [0, side * (length / 2 + 0.3), 0])]))
}

export function cylinder(variant) {
  // The end rings are the widest part and decide the height: 0.52 * 1.12 = 0.582 fits under 0.6,
  // and 0.3 * 1.12 = 0.336 under 0.34.
  return onTable(variant, group(
    put(rotaryDie(2, 0.52, variant % 2 ? ring : frame), [0, 0.6, 0], [0, 0, PI / 2]),
    put(rotaryDie(1.7, 0.3, variant % 2 ? frame : ring), [0.1, 0.34, 1.15], [0, 0.25, PI / 2]),
  ))
}

/** Thin steel sheets with etched blades: one lies flat, one is bent for its cylinder. */
export function die(variant) {
  const [sheet, edge] = [metal('#8f98a3', 0.35, { side: THREE.DoubleSide }), metal('#f6f8fa', 0.12)]
  const outline = () => variant % 2 ? cut(circle(0.27), round(0.23)) : cut(rounded(0.62, 0.5, 0.1), slot(0.54, 0.42, 0.07, 0, 0))
  const corners = [[-1.2, -0.8], [1.2, -0.8], [-1.2, 0.8], [1.2, 0.8]]
  // The bent sheet is a 120 degree piece of a cylinder of radius 1, turned with its arch up. Its
  // long edges are at cos(60 degrees) = 0.5 above the axis, so y = -0.5 sets them on the table.
  return onTable(variant, group(
    put(plate(cut(rounded(2.7, 1.9, 0.08), ...corners.map(([x, y]) => round(0.06, x, y))), 0.02, sheet, 0.003), [0, 0, 0.6]),
    Array.from({ length: 6 }, (_, index) => put(plate(outline(), 0.05, edge, 0.003), [(index % 3 - 1) * 0.76, 0.02, 0.3 + Math.floor(index / 3) * 0.6])),
    put(group(
      new THREE.Mesh(new THREE.CylinderGeometry(1, 1, 2.4, 64, 1, true, -PI / 3, PI * 2 / 3), sheet),
      blades(2.4, 1, 3, 12, variant % 2 ? frame : ring),
    ), [0, -0.5, -1.3], [-PI / 2, 0, PI / 2]),
  ), 6)
}

export function press(variant) {
  const accent = ['#d8392b', '#2c68b8', '#2f8f78', '#e08a2c', '#4a5568', '#7a4fb0'][variant]
  const [white, dark] = [plastic('#eceef0'), plastic('#3a3f48')]
  const stations = [-0.95, -0.1, 0.75]
  const web = ['#8fc3ea', '#f0c95a', '#f2f2ee', '#9ad0b5', '#f0a0b0', '#c8d2da'][variant]
  // The lower rollers end at 1 + 0.2 = 1.2 and the upper ones start at 1.38 - 0.16 = 1.22; the
  // thin web at 1.2 runs through that gap.
  return onTable(variant, group(
    put(box(3.5, 0.6, 1, white, 0.04), [0, 0.42, 0]),
    put(box(3.52, 0.1, 1.02, plastic(accent), 0.02), [0, 0.66, 0]),
    [-1.5, 1.5].map(x => put(box(0.22, 0.14, 0.9, dark), [x, 0.07, 0])),
    put(box(3.3, 1.25, 0.14, white, 0.04), [0, 1.3, -0.35]),
    stations.map(x => [
      put(rod(0.2, 0.62, steel()), [x, 1, 0.04], [PI / 2, 0, 0]),
      put(rod(0.16, 0.62, metal('#b9bec7', 0.15)), [x, 1.38, 0.04], [PI / 2, 0, 0]),
      [-1, 1].map(side => put(box(0.1, 0.95, 0.1, dark), [x + side * 0.27, 1.2, 0.32])),
      put(box(0.66, 0.12, 0.14, plastic(accent)), [x, 1.7, 0.32]),
    ]),
    put(roll(0.42, 0.14, 0.5, web), [-1.35, 2.05, 0.02]),
    put(roll(0.34, 0.14, 0.5, '#f4f3ee'), [1.3, 2, 0.02]),
    put(box(3.1, 0.015, 0.5, plastic(web)), [0, 1.2, 0.04], [0, 0, 0]),
    put(group(box(0.5, 0.62, 0.1, white, 0.03), put(box(0.4, 0.28, 0.02, plastic('#1d3f63', { roughness: 0.1 })), [0, 0.12, 0.05]), [-0.12, 0, 0.12].map((x, index) => put(rod(0.035, 0.04, plastic(['#d8392b', '#3aa45c', '#e6b43a'][index])), [x, -0.15, 0.06], [PI / 2, 0, 0]))), [1.62, 1.25, 0.55], [0, -0.2, 0]),
  ), -10)
}

const gasket = (width, height) => cut(rounded(width, height, 0.1), round(height * 0.14, -width * 0.34, 0), slot(width * 0.5, height * 0.55, 0.05, width * 0.12, 0))

/** A press that cuts sheet by sheet. */
export function flatbed(variant) {
  const [white, accent] = [plastic('#eceef0'), plastic(['#2f8f78', '#e08a2c', '#2c68b8'][variant])]
  // The columns reach from 0.85 to 2.35, so their ends are hidden in the housings, which stop at
  // 0.9 and begin again at 2.1.
  return onTable(variant, group(
    [[0.9, 0.45, 0.82], [0.5, 2.35, 2.18]].map(([height, y, edge]) => [put(box(2.3, height, 1.6, white, 0.04), [0, y, 0]), put(box(2.32, 0.1, 1.62, accent), [0, edge, 0])]),
    [-0.95, 0.95].flatMap(x => [-0.6, 0.6].map(z => put(rod(0.09, 1.5, metal('#d8dde3', 0.12)), [x, 1.6, z]))),
    [0.94, 1.6].map(y => put(box(2, 0.12, 1.3, steel()), [0, y, 0])),
    put(plate(gasket(1.3, 0.9), 0.03, plastic('#f0c95a')), [0, 1.01, 0.5]),
  ), -8)
}

/** A measuring machine with its camera and screen. */
export function gauge(variant) {
  const [white, dark] = [plastic('#eceef0'), plastic('#33373d')]
  // The screen's outline is stood up by PI / 2 about x. It sits at z = 0.05 since the dark box
  // ends at 0.04 and the bevel needs another 0.008.
  return onTable(variant, group(
    put(box(1.9, 0.4, 1.7, white, 0.04), [0, 0.2, 0]),
    put(box(1.7, 0.16, 1.5, dark), [0, 0.48, 0]),
    put(plate(gasket(0.9, 0.6), 0.03, metal('#c98a5a', 0.3)), [0, 0.57, 0.3]),
    put(box(0.5, 2.1, 0.4, white, 0.04), [0, 1.5, -0.6]),
    put(box(0.52, 0.7, 0.7, plastic(['#2c68b8', '#2f8f78', '#d8392b'][variant]), 0.04), [0, 1.9, -0.1]),
    put(rod(0.17, 0.6, dark), [0, 1.3, 0.1]),
    put(group(
      put(box(1.5, 0.95, 0.08, dark, 0.03), [0, 1.2, 0]),
      put(plate(gasket(1.1, 0.66), 0.01, plastic('#7fe0a8')), [0, 1.2, 0.05], [PI / 2, 0, 0]),
      put(box(0.2, 0.8, 0.3, dark), [0, 0.4, -0.05]),
    ), [1.85, 0, 0.1], [0, -0.25, 0]),
  ), -8)
}
