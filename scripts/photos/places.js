/*
 * Builds the larger scenes: a building outdoors, a talk or a booth, a hall with machines, a store
 * room and printed reports on a table. All exported functions take a variant from 0 to 5 and
 * return things, a ground and a view, most of them by way of onTable. People, screens, pages and
 * trees are made by local helpers, and workshop reuses the presses of goods.js. Rooms are built at
 * a larger scale and then halved as a whole.
 */
import * as THREE from 'three'
import { press } from './goods.js'
import { box, grounds, group, matte, metal, onTable, painted, plastic, put, rod, roll } from './parts.js'

const { PI } = Math
const tapeColours = ['#e3a83a', '#2f6fc4', '#3f9c6b', '#cf3a2c', '#8cc4ec', '#3b3e44']

const glass = () => new THREE.MeshStandardMaterial({ color: '#5f8fb8', metalness: 0.85, roughness: 0.12 })

function tree(height, x, z) {
  // The colour depends on the place alone, so a tree looks the same in each picture: x = 3.1 and z
  // = 1.5 give 23.2, rounded 23, and 23 % 3 = 2.
  const leaves = matte(['#5c9a4c', '#6fa857', '#4f8d50'][Math.round(Math.abs(x * 7 + z)) % 3], { roughness: 1 })
  // The crown's offsets and radii are shares of the height, so a taller tree keeps its
  // proportions.
  return put(group(
    put(rod(0.03, height, matte('#7a5a3c'), 8), [0, height / 2, 0]),
    [[0, 1, 0, 0.3], [0.14, 0.8, 0.08, 0.22], [-0.14, 0.82, -0.05, 0.24]].map(([dx, y, dz, radius]) => put(new THREE.Mesh(new THREE.IcosahedronGeometry(radius * height, 2), leaves), [dx * height, y * height, dz * height])),
  ), [x, 0, z])
}

export function building(variant) {
  const accent = ['#c8392c', '#2a64ad', '#2d8a74', '#dd8a34', '#4c5b73', '#a8433c'][variant]
  const [wall, trim] = [matte(variant % 2 ? '#f1f2f3' : '#e7e3db'), matte(accent)]
  // Variants 2 and 5 get four floors and have the front block at the right of the hall; the others
  // have two or three floors and the block at the left.
  const office = variant % 3 !== 2
  const floors = 2 + variant % 3
  const hall = group(
    put(box(4.4, 1.3, 2.4, wall, 0.02), [0.4, 0.65, -0.6]),
    put(box(4.44, 0.12, 2.44, trim, 0.02), [0.4, 1.3, -0.6]),
    Array.from({ length: 9 }, (_, index) => put(box(0.34, 0.26, 0.04, glass(), 0.01), [-1.5 + index * 0.47, 0.95, 0.6])),
    [0.6, 1.4, 2.1].map(x => put(box(0.5, 0.55, 0.04, matte('#aab2bb'), 0.01), [x, 0.28, 0.6])),
    Array.from({ length: 4 }, (_, index) => put(box(0.5, 0.14, 1.6, matte('#c8ced4')), [-1 + index * 1, 1.4, -0.7])),
  )
  const front = put(group(
    put(box(1.5, floors * 0.55 + 0.2, 1.5, wall, 0.02), [0, floors * 0.275 + 0.1, 0]),
    Array.from({ length: floors }, (_, floor) => [put(box(1.36, 0.34, 0.06, glass(), 0.01), [0, 0.36 + floor * 0.55, 0.74]), put(box(0.06, 0.34, 1.36, glass(), 0.01), [0.74, 0.36 + floor * 0.55, 0])]),
    put(box(0.12, floors * 0.55 + 0.5, 0.5, trim, 0.02), [-0.78, floors * 0.275 + 0.25, 0.6]),
    put(box(0.7, 0.05, 0.4, trim), [0, 0.62, 0.95]),
  ), office ? [-1.9, 0, 0.5] : [2.2, 0, 0.7])
  // subject tells the camera what to fill the picture with; without it, the 40 units of road and
  // the rows of trees would make the building tiny. It holds clones because adding hall and front
  // to a second group would take them out of things.
  return {
    things: group(
      put(box(40, 0.04, 1.7, matte('#9da3aa', { roughness: 1 }), 0.01), [0, -0.01, 2.6]),
      put(box(5.8, 0.04, 1.4, matte('#c6c9cc', { roughness: 1 }), 0.01), [0.2, 0, 1.2]),
      Array.from({ length: 26 }, (_, index) => tree(0.9 + index % 4 * 0.15, (index - 12.5) * 0.8, -4 - index % 3 * 0.5)),
      hall,
      front,
      [[-3.1, 1.3], [-3.2, -0.4], [3.1, 1.5], [3.3, 0.2], [1, 1.75], [-0.2, 1.7]].map(([x, z], index) => tree(0.5 + index % 3 * 0.14, x, z)),
      [[1.7, '#d9dde2'], [2.3, accent]].map(([x, color]) => put(group(put(box(0.42, 0.12, 0.2, plastic(color), 0.04), [0, 0.1, 0]), put(box(0.24, 0.1, 0.18, plastic('#39414c'), 0.04), [0, 0.19, 0])), [x, 0.02, 1.25])),
    ),
    ground: '#9fc07f',
    subject: group(hall.clone(), front.clone()),
    outdoors: true,
    from: [[24, 9], [-26, 11], [-18, 8], [30, 12], [16, 10], [-32, 9]][variant],
  }
}

/** Somebody in the hall. */
function person(x, z, clothes, turn = 0, sitting = false) {
  // With turn 0 a person looks towards +z. Sitting leaves out the legs and lowers the body by
  // 0.16, so that it meets a seat whose top is at 0.29.
  const cloth = matte(clothes, { roughness: 0.9 })
  return put(group(
    sitting ? [] : [-0.05, 0.05].map(side => put(new THREE.Mesh(new THREE.CapsuleGeometry(0.042, 0.34, 4, 12), matte('#3b4250')), [side, 0.22, 0])),
    put(new THREE.Mesh(new THREE.CapsuleGeometry(0.1, 0.2, 6, 16).scale(1, 1, 0.7), cloth), [0, 0.56, 0]),
    [-1, 1].map(side => put(new THREE.Mesh(new THREE.CapsuleGeometry(0.032, 0.24, 4, 10), cloth), [side * 0.13, 0.53, 0.02], [0, 0, side * 0.14])),
    put(new THREE.Mesh(new THREE.SphereGeometry(0.075, 24, 16), matte('#eebf9a')), [0, 0.83, 0]),
    put(new THREE.Mesh(new THREE.SphereGeometry(0.08, 24, 16, 0, PI * 2, 0, PI * 0.55), matte('#2d2622')), [0, 0.84, -0.012], [-0.3, 0, 0]),
  ), [x, sitting ? -0.16 : 0, z], [0, turn, 0])
}

function screen(width, height, colors) {
  const texture = painted(512, (context, size) => {
    const fill = context.createLinearGradient(0, 0, size, size)
    // The stops are spread evenly from 0 to 1. At least two colours are needed, since a single one
    // would divide 0 by 0.
    colors.forEach((color, index) => fill.addColorStop(index / (colors.length - 1), color))
    context.fillStyle = fill
    context.fillRect(0, 0, size, size)
    context.fillStyle = '#fff'
    context.fillRect(size * 0.1, size * 0.3, size * 0.5, size * 0.1)
    // The transparency stays set for whatever is drawn next, so the order from solid to faint
    // matters.
    context.globalAlpha = 0.7
    context.fillRect(size * 0.1, size * 0.48, size * 0.36, size * 0.05)
    context.fillRect(size * 0.1, size * 0.58, size * 0.28, size * 0.05)
    context.globalAlpha = 0.25
    for (const radius of [0.1, 0.17, 0.24]) {
      context.beginPath()
      context.arc(size * 0.78, size * 0.52, size * radius, 0, 7)
      context.fill()
    }
  })
  texture.colorSpace = THREE.SRGBColorSpace
  // The same texture serves as colour and as glow, so the screen shines in its own colours even
  // where little light falls.
  const picture = new THREE.Mesh(new THREE.PlaneGeometry(width, height), new THREE.MeshStandardMaterial({ map: texture, emissiveMap: texture, emissive: '#fff', emissiveIntensity: 0.45, roughness: 0.4 }))
  // The frame's front ends at -0.045 + 0.04 = -0.005, just behind the picture, which would
  // otherwise be covered.
  return group(put(box(width + 0.08, height + 0.08, 0.08, plastic('#2c3138')), [0, 0, -0.045]), picture)
}

export function event(variant) {
  const [main, light] = [['#d43a2a', '#ff9a5c'], ['#1f5fb0', '#5cc0e8'], ['#6b3fb0', '#c68af0'], ['#1f8a70', '#8fdcae'], ['#c9542a', '#ffc45c'], ['#27407c', '#7fa4ee']][variant]
  const clothes = ['#37537c', '#d8d3c8', '#8a3f3a', '#4d7a68', '#2f333b', '#b98a4a', '#7e8aa6']
  // talk and booth are both built on each call, and the variant decides at the end which one is
  // shown.
  const talk = [
    put(box(4.2, 0.16, 1.1, matte('#5b4a42')), [0, 0.08, -1.5]),
    put(screen(3.4, 1.5, [main, light]), [0, 1.2, -1.95]),
    put(box(0.3, 0.5, 0.24, plastic(main)), [-1.35, 0.4, -1.3]),
    put(person(-1.35, -1.5, '#2f333b'), [-1.35, 0.16, -1.52]),
    Array.from({ length: 21 }, (_, index) => {
      // Seven seats in each of three rows, centred on x = 0. Seats 3, 8, 13 and 18 stay empty. The
      // step of 3 through seven clothes gives each place in a row its own colour: 0, 3, 6, 2, 5,
      // 1, 4. The turn by PI makes the audience face the stage.
      const [x, z] = [(index % 7 - 3) * 0.55, -0.2 + Math.floor(index / 7) * 0.62]
      return [put(box(0.34, 0.06, 0.3, matte(main)), [x, 0.26, z]), put(box(0.34, 0.34, 0.05, matte(main)), [x, 0.42, z + 0.16]), index % 5 === 3 ? [] : person(x, z, clothes[index * 3 % 7], PI, true)]
    }),
  ]
  const booth = [
    put(box(3.8, 0.06, 2.6, matte(main, { roughness: 1 })), [0, 0.03, -0.2]),
    put(box(3.8, 2, 0.1, matte('#f6f6f4')), [0, 1, -1.45]),
    put(box(0.1, 2, 1.5, matte('#f6f6f4')), [-1.85, 1, -0.75]),
    put(box(3.9, 0.26, 0.16, plastic(main)), [0, 2.02, -1.42]),
    put(screen(1.5, 0.85, [main, light]), [0.2, 1.25, -1.36]),
    put(box(1.3, 0.55, 0.4, plastic('#f4f4f2')), [0.5, 0.33, 0.1]),
    put(box(1.34, 0.05, 0.44, plastic(light)), [0.5, 0.62, 0.1]),
    put(roll(0.16, 0.08, 0.12, '#e3a83a'), [0.3, 0.8, 0.1], [0, 0.4, 0]),
    put(roll(0.13, 0.07, 0.12, '#2f6fc4'), [0.75, 0.77, 0.1], [0, -0.3, 0]),
    put(box(0.5, 1.3, 0.03, matte(light)), [-1.35, 0.7, -0.2], [0, 0.5, 0]),
    person(0.5, -0.3, '#2f333b'),
    person(0.1, 0.75, '#37537c', 2.7),
    person(0.75, 0.85, '#d8d3c8', 3.5),
    person(-0.9, 0.5, '#8a3f3a', 2.2),
    person(1.7, 0.5, '#4d7a68', -2.2),
  ]
  return {
    things: group(variant % 2 ? talk : booth),
    ground: grounds[variant],
    from: [[22, 18], [14, 26], [-20, 16], [-16, 28], [28, 20], [4, 24]][variant],
  }
}

function sized(part, scale) {
  // Only the size changes: a part that was put at x = -1.2 stays there, as scaling works around
  // its own origin.
  part.scale.setScalar(scale)
  return part
}

/** A room without its two front walls. */
function room(floor, ...things) {
  // The floor's top is at 0.1, so the contents are raised by that much and can be placed as if the
  // floor were at 0. Halving brings the width from 9 to 4.5, which fits into the 8 units that the
  // studio's lamps cover with shadows.
  return sized(group(
    put(box(9, 0.1, 6.4, matte(floor, { roughness: 0.5 })), [0, 0.05, 0]),
    put(box(9, 3.6, 0.12, matte('#f3f4f4')), [0, 1.9, -3.2]),
    [-2.9, 0, 2.9].map(x => put(box(2.2, 0.9, 0.06, glass()), [x, 2.85, -3.12])),
    put(group(things), [0, 0.1, 0]),
  ), 0.5)
}

export function workshop(variant) {
  // Only things is taken from a press; its own ground and view are dropped. The remainder wraps
  // the second machine round, so variant 5 stands next to variant 0.
  const row = z => [-2.1, 2.1].map((x, place) => put(press((variant + place) % 6).things, [x, 0, z]))
  return onTable(variant, room(
    ['#8fc2ae', '#a9bccb', '#9fc3a0', '#b9c1c9', '#8fbcc2', '#a8c4b4'][variant],
    [-0.35, 1.05].map(z => put(box(9, 0.02, 0.08, matte('#f0c63c')), [0, 0.005, z])),
    row(-1.7),
    row(2.2),
    sized(person(-1.2, 0.3, '#2f6fc4', 1.2), 1.9),
    sized(person(2.6, 0.4, '#2f6fc4', -2), 1.9),
  ))
}

export function store(variant) {
  // Three rolls serve as patterns. The shelf holds clones of them, as an object can have one
  // parent only, and the clones share geometry and textures.
  const rolls = [tapeColours[variant], tapeColours[(variant + 2) % 6], '#f2f2ee'].map(color => roll(0.42, 0.2, 0.5, color))
  // One place in three holds a box, shifted by one from level to level: with variant 0 these are
  // places 0, 3 and 6 at the bottom and 2 and 5 above. The eight places run from -3.57 to 3.57.
  // Boards end at 0.19, so a roll of radius 0.42 sits at 0.62 and a box 0.62 high at 0.51.
  const goods = (level, place) => (level + place + variant) % 3
    ? put(rolls[(level * 2 + place) % 3].clone(), [place * 1.02 - 3.57, level * 1.12 + 0.62, 0])
    : put(box(0.84, 0.62, 0.7, matte('#c99f6d')), [place * 1.02 - 3.57, level * 1.12 + 0.51, 0])
  const shelf = z => put(group(
    [0, 1, 2].map(level => put(box(8.4, 0.08, 0.9, plastic('#e07a2c')), [0, level * 1.12 + 0.15, 0])),
    [-4.15, -1.4, 1.4, 4.15].flatMap(x => [-0.4, 0.4].map(side => put(box(0.09, 3.4, 0.09, plastic('#2a5fa8')), [x, 1.7, side]))),
    [0, 1, 2].flatMap(level => Array.from({ length: 8 }, (_, place) => goods(level, place))),
  ), [0, 0, z])
  return onTable(variant, room(
    '#c3c9cf',
    shelf(-2.2),
    put(box(1.1, 0.12, 0.9, matte('#b98d58')), [-2.4, 0.06, 1.6]),
    [0, 1, 2].map(level => put(box(0.96, 0.44, 0.8, matte('#c99f6d')), [-2.4, 0.36 + level * 0.46, 1.6])),
    put(box(1.1, 0.12, 0.9, matte('#b98d58')), [1.5, 0.06, 1.2]),
    put(box(0.96, 0.5, 0.8, matte('#c99f6d')), [1.5, 0.38, 1.2]),
    sized(person(0, 0.9, '#d0672f', 2.6), 1.9),
  ))
}

/** A printed page; its texts are lines. */
function page(color, layout) {
  const texture = painted(1024, (context, size) => {
    // Takes shares of the page, measured from its upper left corner with y pointing down. A bar
    // that stands on a line therefore starts at that line minus its height.
    const ink = (x, y, width, height, fill = '#9aa1ab') => {
      context.fillStyle = fill
      context.fillRect(x * size, y * size, width * size, height * size)
    }
    ink(0, 0, 1, 1, '#fdfdfb')
    if (layout === 'cover') {
      ink(0, 0, 1, 0.55, color)
      ink(0.1, 0.16, 0.6, 0.07, '#fff')
      ink(0.1, 0.27, 0.4, 0.035, '#ffffffb0')
      ;[0.14, 0.22, 0.18, 0.3, 0.36].forEach((height, index) => ink(0.12 + index * 0.15, 0.92 - height, 0.1, height, index % 2 ? color : '#97a1ae'))
      // The cover ends here; the lines and the chart below belong to the other layout.
      return
    }
    ink(0.1, 0.08, 0.45, 0.04, '#3c434d')
    ink(0.1, 0.145, 0.8, 0.004, color)
    for (let line = 0; line < 5; line++)
      ink(0.1, 0.18 + line * 0.03, line === 4 ? 0.5 : 0.8, 0.012)
    ;[0.1, 0.16, 0.13, 0.2, 0.24, 0.22, 0.28].forEach((height, index) => ink(0.12 + index * 0.115, 0.68 - height, 0.075, height, index % 3 === 2 ? '#f0b64a' : color))
    ink(0.1, 0.68, 0.8, 0.005, '#8a919b')
    for (let line = 0; line < 6; line++)
      ink(0.1, 0.74 + line * 0.03, line === 5 ? 0.3 : 0.8, 0.012)
  })
  texture.colorSpace = THREE.SRGBColorSpace
  // The square canvas is stretched over 1.48 by 2.1, so everything on it comes out about 1.4 times
  // as tall as it was drawn. The turn puts the top of the page at the back.
  const sheet = new THREE.Mesh(new THREE.PlaneGeometry(1.48, 2.1).rotateX(-PI / 2), matte('#fff', { map: texture, roughness: 0.6 }))
  // The sheet floats 0.001 above the paper block, as two faces at the same height would flicker
  // into each other.
  return group(put(sheet, [0, 0.021, 0]), put(box(1.48, 0.02, 2.1, matte('#f4f4f0'), 0.004), [0, 0.01, 0]))
}

export function report(variant) {
  const color = ['#d43a2a', '#2a64ad', '#2d8a74', '#7a4fb0', '#dd8a34', '#33507c'][variant]
  const pen = group(put(rod(0.035, 1, plastic(color)), [0, 0, 0]), put(rod(0.03, 0.16, metal('#d9dce0')), [0, 0.56, 0]))
  // Heights build up from the table: the loose pages end at 0.021 and 0.046, the thick block
  // starts at 0.05 and ends at 0.21, and the cover lies on that.
  return onTable(variant, group(
    put(page(color, 'text'), [0.62, 0, 0.1], [0, -0.32, 0]),
    put(page(color, 'text'), [0.5, 0.025, 0.05], [0, -0.12, 0]),
    put(box(1.5, 0.16, 2.12, matte('#f1efe9')), [-0.5, 0.13, 0], [0, 0.18, 0]),
    put(page(color, 'cover'), [-0.5, 0.21, 0], [0, 0.18, 0]),
    put(pen, [0.95, 0.1, 0.7], [PI / 2, 0, 0.5]),
  ), 24)
}
