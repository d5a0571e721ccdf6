import * as THREE from 'three'
import { band, box, circle, clear, cut, dice, foamy, group, matte, metal, onTable, painted, plastic, plate, pores, put, rod, roll, round, rounded, silk, slot, steel } from './parts.js'

const { PI } = Math

const tapes = [['#e3a83a', '#d23c2a', '#f2f2ee'], ['#2f6fc4', '#f3f3f0', '#e8c23c'], ['#f0efe9', '#3a3d42', '#3f9c6b'], ['#cf3a2c', '#efe6d2', '#2b5fb0'], ['#3a9a72', '#e9b23f', '#f2f2ee'], ['#3b3e44', '#d9a441', '#c8d6e6']]

export function tape(variant) {
  const [one, two, three] = tapes[variant]
  return onTable(variant, group(
    put(roll(1, 0.55, 0.62, one), [-0.35, 1, -0.25], [0, 0.35, 0]),
    put(roll(0.78, 0.5, 0.4, two), [0.95, 0.21, 0.75], [PI / 2, 0, 0]),
    put(roll(0.78, 0.5, 0.26, three), [0.98, 0.55, 0.72], [PI / 2, 0, 0]),
  ))
}

export function foam(variant) {
  const colors = [['#3c3f45', '#5d6168', '#f0f0ee'], ['#f1f0ec', '#7fb3d9', '#3e4248'], ['#e88a9a', '#f4f2ef', '#4a4d54'], ['#f0c84b', '#3c3f45', '#f2f1ee'], ['#6aa8d8', '#eef0f1', '#2f3237'], ['#9aa0a8', '#33363b', '#e7694a']][variant]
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
  return onTable(variant, group(
    put(group(
      put(roll(0.62, 0.3, width, color, plastic(color, { roughness: 0.12, clearcoat: 1, clearcoatRoughness: 0.05 })), [0, 0.62, 0]),
      put(band([[0, 0.07], [0.6, 0.07], [1.5, 0.07], [2.2, 0.09], [2.6, 0.22]], width, clear(color, 0.3)), [0, 0, 0]),
      [-0.48, 0.48].map(z => put(plate(display, 0.05, plastic('#22262c', { roughness: 0.06, clearcoat: 1 })), [1.5, 0.01, z], [0, PI / 2, 0])),
    ), [-0.95, 0, -0.2], [0, -0.5, 0]),
  ))
}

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

export function foil(variant) {
  const color = ['#e39a6c', '#dfe2e6', '#e0a070', '#d8dbe0', '#e8b07c', '#e5c07a'][variant]
  const shine = metal(color, 0.2, { bumpMap: silk, bumpScale: 0.25, side: THREE.DoubleSide })
  return onTable(variant, group(
    put(group(
      put(roll(0.82, 0.36, 1.25, color, shine), [0, 0.82, 0]),
      band([[0, 0.004], [0.7, 0.004], [1.3, 0.05], [1.8, 0.01], [2.3, 0.08], [2.55, 0.22]], 1.25, shine),
    ), [-0.75, 0, -0.2], [0, -0.45, 0]),
  ))
}

export function insulator(variant) {
  const color = ['#d98a1e', '#33363b', '#f1efe8', '#5f8f5a', '#c9752a', '#e7e0cd'][variant]
  const sheet = plastic(color, { roughness: 0.3, side: THREE.DoubleSide })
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

export function pads(variant) {
  const color = ['#7f9fc6', '#34373c', '#e58ba0', '#9ea4ab', '#e3c765', '#7cc0a4'][variant]
  const rubber = matte(color, { roughness: 0.55, bumpMap: silk, bumpScale: 0.4 })
  const flat = variant % 2 === 0
  const pad = () => flat
    ? box(0.46, 0.16, 0.46, rubber, 0.04)
    : new THREE.Mesh(new THREE.SphereGeometry(0.24, 48, 24, 0, PI * 2, 0, PI / 2).scale(1, 0.75, 1), rubber)
  const y = flat ? 0.11 : 0.03
  return onTable(variant, group(
    put(box(2.7, 0.03, 2.1, matte('#fdfcf4'), 0.01), [0, 0.015, 0]),
    Array.from({ length: 12 }, (_, index) => index === 3 ? [] : put(pad(), [-0.99 + index % 4 * 0.66, y, -0.66 + Math.floor(index / 4) * 0.66])),
    put(pad(), [1.2, flat ? 0.08 : 0, 1.45], [0, 0.6, 0]),
    put(pad(), [0.45, flat ? 0.08 : 0, 1.5], [0, 0.2, 0]),
  ), 20)
}

/** A blade that stands along an outline. */
function blade(path, height) {
  const points = path.getSpacedPoints(160)
  const outline = new THREE.Shape(points.map(point => point.clone()))
  const inner = path.getSpacedPoints(160).map(({ x, y }) => new THREE.Vector2(x * 0.985, y * 0.98))
  outline.holes.push(new THREE.Path(inner))
  return plate(outline, height, metal('#eef0f3', 0.22), 0.002)
}

function woodGrain() {
  const texture = painted(1024, (context, size) => {
    const random = dice(11)
    context.fillStyle = '#d9b483'
    context.fillRect(0, 0, size, size)
    for (let line = 0; line < 260; line++) {
      context.strokeStyle = `rgba(${random() > 0.4 ? '120,78,36' : '255,232,196'},${random() * 0.22})`
      context.lineWidth = 1 + random() * 3
      const y = random() * size
      context.beginPath()
      context.moveTo(0, y)
      context.bezierCurveTo(size * 0.3, y + random() * 24 - 12, size * 0.6, y + random() * 24 - 12, size, y)
      context.stroke()
    }
  })
  texture.colorSpace = THREE.SRGBColorSpace
  return texture
}

function rotaryDie(length, radius, pattern) {
  const body = rod(radius, length, steel())
  const ridges = Array.from({ length: 5 * 9 }, (_, index) => {
    const [turn, along] = [Math.floor(index / 5) / 9 * PI * 2, (index % 5 - 2) * length * 0.17]
    const shape = pattern ? cut(rounded(0.2, 0.26, 0.05), slot(0.15, 0.21, 0.03, 0, 0)) : cut(circle(0.12), round(0.095))
    return put(group(put(plate(shape, 0.02, metal('#eef1f5', 0.15), 0.002), [0, radius - 0.012, 0])), [0, along, 0], [PI / 2, 0, 0]).rotateZ(-turn)
  })
  return group(body, ridges, [1, -1].flatMap(side => [put(rod(radius * 1.12, 0.16, metal('#aab0b9', 0.2)), [0, side * (length / 2 + 0.05), 0]), put(rod(radius * 0.45, 0.5, steel()), [0, side * (length / 2 + 0.3), 0])]))
}

export function die(variant) {
  if (variant % 2) {
    return onTable(variant, group(
      put(rotaryDie(2, 0.52, variant % 4 === 1), [0, 0.6, 0], [0, 0, PI / 2]),
      put(rotaryDie(1.7, 0.3, variant % 4 !== 1), [0.1, 0.34, 1.15], [0, 0.25, PI / 2]),
    ))
  }
  const rubber = matte(['#3c8556', '', '#c8642e', '', '#356ba6'][variant], { roughness: 0.9, bumpMap: pores, bumpScale: 1 })
  const outlines = [rounded(1.5, 1, 0.18), circle(0.3, 0, 0), circle(0.3, 0, 0)]
  const tops = [[-0.35, 0], [0.95, -0.42], [0.95, 0.42]]
  return onTable(variant, group(
    put(box(2.9, 0.26, 2, matte('#fff', { map: woodGrain(), roughness: 0.6 }), 0.02), [0, 0.13, 0]),
    outlines.map((outline, index) => put(blade(outline, 0.34), [tops[index][0], 0.24, tops[index][1]])),
    put(plate(rounded(1.2, 0.7, 0.1), 0.2, rubber), [-0.35, 0.27, 0]),
    put(plate(circle(0.18), 0.2, rubber), [0.95, 0.27, -0.42]),
    put(plate(circle(0.18), 0.2, rubber), [0.95, 0.27, 0.42]),
    [-0.82, 0.82].map(z => put(box(1.7, 0.2, 0.14, rubber), [-0.35, 0.36, z * 0.85])),
  ), 16)
}

export function press(variant) {
  const accent = ['#d8392b', '#2c68b8', '#2f8f78', '#e08a2c', '#4a5568', '#7a4fb0'][variant]
  const [white, dark] = [plastic('#eceef0'), plastic('#3a3f48')]
  const stations = [-0.95, -0.1, 0.75]
  const web = ['#8fc3ea', '#f0c95a', '#f2f2ee', '#9ad0b5', '#f0a0b0', '#c8d2da'][variant]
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
