/*
 * Supplies the materials, meshes and outlines that the photographed scenes are made of. Outlines
 * are drawn flat, get their holes from cut and become solid in plate; group and put then nest and
 * place the meshes. Surfaces are painted on a canvas with repeatable random numbers, and two of
 * these textures are made on import, so the module needs a document. onTable wraps the finished
 * group in the description that a photo is taken from.
 */
import * as THREE from 'three'
import { RoundedBoxGeometry } from 'three/addons/geometries/RoundedBoxGeometry.js'

const { PI } = Math

/**
 * The colour space keeps its default, which suits bump maps; roll sets SRGBColorSpace itself
 * because its texture holds colours.
 */
export function painted(size, paint, repeat = 1) {
  const canvas = document.createElement('canvas')
  canvas.width = canvas.height = size
  paint(canvas.getContext('2d'), size)
  const texture = new THREE.CanvasTexture(canvas)
  texture.wrapS = texture.wrapT = THREE.RepeatWrapping
  texture.repeat.setScalar(repeat)
  texture.anisotropy = 4
  return texture
}

/** Always the same "random" numbers, so that a picture can be drawn again. */
export function dice(seed = 1) {
  // The seed must lie between 1 and 2147483646, as 0 would stay 0. The product stays below 2 **
  // 53, so it is exact, and the results lie between 0 and 1 without reaching either.
  return () => (seed = seed * 16807 % 2147483647) / 2147483647
}

export function grain(size, count, radius) {
  return painted(size, (context) => {
    const random = dice(7)
    context.fillStyle = '#888'
    context.fillRect(0, 0, size, size)
    for (let index = 0; index < count; index++) {
      context.fillStyle = random() > 0.5 ? '#0003' : '#fff3'
      context.beginPath()
      context.arc(random() * size, random() * size, radius * (0.4 + random()), 0, 7)
      context.fill()
    }
  })
}
export const pores = grain(512, 9000, 3)
export const silk = grain(512, 30000, 1)

export const matte = (color, more) => new THREE.MeshStandardMaterial({ color, roughness: 0.75, ...more })
export const plastic = (color, more) => new THREE.MeshPhysicalMaterial({ color, roughness: 0.35, clearcoat: 0.4, clearcoatRoughness: 0.25, ...more })
export const foamy = color => matte(color, { roughness: 0.95, bumpMap: pores, bumpScale: 2.5, envMapIntensity: 0.6 })
export const metal = (color, roughness = 0.28, more) => new THREE.MeshStandardMaterial({ color, metalness: 1, roughness, ...more })
/**
 * Without depthWrite: false the sheet could hide things behind it that are drawn later.
 */
export const clear = (color, opacity) => plastic(color, { transparent: true, opacity, roughness: 0.08, clearcoat: 1, side: THREE.DoubleSide, depthWrite: false })
export const steel = () => metal('#c9ced6')
export const cardboard = () => matte('#c49a6c')

export function group(...parts) {
  // Flattening lets callers mix meshes, nested arrays and empty arrays, which simply disappear.
  const all = new THREE.Group()
  all.add(...parts.flat(9))
  return all
}

export function put(part, [x, y, z], [a = 0, b = 0, c = 0] = []) {
  // Position and rotation are overwritten, so a second put replaces the first one. Turns that are
  // baked into a geometry, as in plate, remain.
  part.position.set(x, y, z)
  part.rotation.set(a, b, c)
  return part
}

/**
 * The radius is held under half of the smallest side: a box 0.03 high gets 0.03 / 2.1 = 0.014
 * instead of 0.02.
 */
export const box = (width, height, depth, material, radius = 0.02) => new THREE.Mesh(new RoundedBoxGeometry(width, height, depth, 3, Math.min(radius, width / 2.1, height / 2.1, depth / 2.1)), material)
export const rod = (radius, length, material, sides = 64) => new THREE.Mesh(new THREE.CylinderGeometry(radius, radius, length, sides), material)

/** The round surface alone, without ends. */
export const tube = (radius, length, material) => new THREE.Mesh(new THREE.CylinderGeometry(radius, radius, length, 128, 1, true).rotateX(PI / 2), Object.assign(material, { side: THREE.DoubleSide }))

/** A flat part of this outline, lying on the ground. */
export function plate(shape, thickness, material, bevel = 0.008) {
  const geometry = new THREE.ExtrudeGeometry(shape, { depth: thickness, bevelSize: bevel, bevelThickness: bevel, bevelSegments: 2, curveSegments: 40 })
  // The thickness now points up from y = 0 and the outline's positive y points to the back, to -z.
  // The bevel adds its size below and above.
  geometry.rotateX(-PI / 2)
  return new THREE.Mesh(geometry, material)
}

export function rounded(width, height, radius, x = 0, y = 0, Kind = THREE.Shape) {
  // Runs counterclockwise from the lower left, each arc starting where the line before it ends.
  // The radius may be at most half of the shorter side.
  const [w, h] = [width / 2, height / 2]
  return new Kind()
    .moveTo(x - w + radius, y - h)
    .lineTo(x + w - radius, y - h)
    .absarc(x + w - radius, y - h + radius, radius, -PI / 2, 0)
    .lineTo(x + w, y + h - radius)
    .absarc(x + w - radius, y + h - radius, radius, 0, PI / 2)
    .lineTo(x - w + radius, y + h)
    .absarc(x - w + radius, y + h - radius, radius, PI / 2, PI)
    .lineTo(x - w, y - h + radius)
    .absarc(x - w + radius, y - h + radius, radius, PI, PI * 1.5)
}
export const circle = (radius, x = 0, y = 0, Kind = THREE.Shape) => new Kind().absarc(x, y, radius, 0, PI * 2)
export const round = (radius, x, y) => circle(radius, x, y, THREE.Path)
export const slot = (width, height, radius, x, y) => rounded(width, height, radius, x, y, THREE.Path)

export function cut(shape, ...holes) {
  // The shape itself is changed, so one that is cut twice collects the holes of both calls.
  shape.holes.push(...holes)
  return shape
}

/** A roll standing on its side: windings around a core. */
export function roll(radius, core, width, color, surface = plastic(color)) {
  const windings = painted(1024, (context, size) => {
    const random = dice(3)
    context.fillStyle = color
    context.fillRect(0, 0, size, size)
    // The rings share the canvas centre, and a RingGeometry maps its own centre there, so they
    // look like windings.
    for (let ring = size / 2; ring > 0; ring -= 2.2) {
      context.strokeStyle = random() > 0.5 ? `rgba(255,255,255,${random() * 0.22})` : `rgba(0,0,0,${random() * 0.16})`
      context.lineWidth = 1.6
      context.beginPath()
      context.arc(size / 2, size / 2, ring, 0, 7)
      context.stroke()
    }
  })
  windings.colorSpace = THREE.SRGBColorSpace
  const side = matte('#fff', { map: windings, roughness: 0.6 })
  return group(
    tube(radius, width, surface),
    tube(core * 0.86, width + 0.02, cardboard()),
    [0, PI].map(turn => group(
      put(new THREE.Mesh(new THREE.RingGeometry(core, radius, 128), side), [0, 0, width / 2]),
      put(new THREE.Mesh(new THREE.RingGeometry(core * 0.86, core, 96), cardboard()), [0, 0, width / 2 + 0.01]),
    ).rotateY(turn)),
  )
}

/** A thin band through these points (side view), as wide as its roll. */
export function band(points, width, material, thickness = 0.012) {
  const curve = new THREE.CatmullRomCurve3(points.map(([x, y]) => new THREE.Vector3(x, y, 0)))
  const spine = curve.getSpacedPoints(80)
  // The outline runs along the underside and returns 0.012 higher. reverse() changes spine in
  // place, which is harmless here because the first map has already copied it.
  const shape = new THREE.Shape(spine.map(({ x, y }) => new THREE.Vector2(x, y)).concat(spine.reverse().map(({ x, y }) => new THREE.Vector2(x, y + thickness))))
  return new THREE.Mesh(new THREE.ExtrudeGeometry(shape, { depth: width, bevelEnabled: false }).translate(0, 0, -width / 2), material)
}

export const grounds = ['#e9ecf0', '#efebe5', '#e6edf0', '#ecebf1', '#e8eee9', '#f1ece9']

/** A table photo: each variant has its ground and side. `lift` looks at flat things from higher up. */
export function onTable(variant, things, lift = 0) {
  // Degrees around the subject and above the table: variant 3 with a lift of -10 is seen from 22 -
  // 10 = 12 degrees up.
  const [turn, height] = [[32, 24], [-28, 30], [40, 34], [-38, 22], [22, 38], [-18, 26]][variant]
  return { things, ground: grounds[variant], from: [turn, height + lift] }
}
