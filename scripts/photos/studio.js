/*
 * Turns a scene description into a square PNG. A Studio keeps its renderer, reflections and two
 * render targets between pictures, while stage, lamps and camera are new for each shoot. There,
 * build sets up the stage, frame finds the camera's place, and expose adds many slightly different
 * frames into one sum. develop then brings that sum into the range of a screen and draws it on the
 * canvas that is read out.
 */
import * as THREE from 'three'
import { FullScreenQuad } from 'three/addons/postprocessing/Pass.js'

/** Softboxes that shine in polished surfaces. */
function softboxes(renderer) {
  const room = new THREE.Scene()
  room.background = new THREE.Color(0.42, 0.43, 0.45)
  const panel = (width, height, x, y, z, strength) => {
    // The panels are unlit, so their strength is what gets reflected; values above 1 make bright
    // highlights.
    const mesh = new THREE.Mesh(new THREE.PlaneGeometry(width, height), new THREE.MeshBasicMaterial({ color: new THREE.Color(strength, strength, strength), side: THREE.DoubleSide }))
    mesh.position.set(x, y, z)
    mesh.lookAt(0, 0, 0)
    room.add(mesh)
  }
  panel(6, 6, -5, 6, 2, 5)
  panel(3, 8, 7, 3, 1, 2.5)
  panel(9, 2, 0, 3, -8, 2)
  panel(9, 1.2, 0, 1.5, 9, 1.4)
  return new THREE.PMREMGenerator(renderer).fromScene(room, 0.02).texture
}

/** How far the lens moves while it takes a picture: what isn't in the middle gets softer. */
const softness = 0.07

/** An even spread of points in the unit square. */
const spread = index => [(0.5 + index * 0.7548776662) % 1, (0.5 + index * 0.5698402910) % 1]

export class Studio {
  constructor(size) {
    this.renderer = new THREE.WebGLRenderer({ preserveDrawingBuffer: true })
    this.renderer.setSize(size, size)
    this.renderer.shadowMap.enabled = true
    // Each frame has hard shadow edges; the soft ones come from averaging many lamp positions.
    this.renderer.shadowMap.type = THREE.BasicShadowMap
    this.renderer.setClearColor(0, 1)
    this.size = size
    this.environment = softboxes(this.renderer)
    // Float targets keep light above 1, which 8 bits would cut off, and let the small shares of
    // many frames add up without visible steps.
    this.frame = new THREE.WebGLRenderTarget(size, size, { type: THREE.HalfFloatType })
    this.sum = new THREE.WebGLRenderTarget(size, size, { type: THREE.FloatType, depthBuffer: false })
    const quad = fragmentShader => new FullScreenQuad(new THREE.ShaderMaterial({
      uniforms: { picture: { value: null }, share: { value: 1 } },
      vertexShader: 'varying vec2 place; void main() { place = uv; gl_Position = vec4(position.xy, 0., 1.); }',
      fragmentShader: `uniform sampler2D picture; uniform float share; varying vec2 place; void main() { ${fragmentShader} }`,
      depthTest: false,
    }))
    // The limit of 8 keeps a single glint from outweighing the other frames at its pixel.
    this.add = quad('gl_FragColor = vec4(min(texture2D(picture, place).rgb, 8.) * share, 1.);')
    Object.assign(this.add.material, { transparent: true, blending: THREE.CustomBlending, blendSrc: THREE.OneFactor, blendDst: THREE.OneFactor })
    // Light up to 0.8 stays as it is and stronger light is pressed together: 1 becomes 0.94, and
    // about 1.2 reaches full white. The curve joins without a kink because its slope starts at 1.
    this.develop = quad(`
      vec3 light = texture2D(picture, place).rgb;
      light = mix(light, .8 + .25 * (1. - exp(-(light - .8) / .25)), step(.8, light));
      gl_FragColor = sRGBTransferOETF(vec4(light, 1.));`)
  }

  /** Photographs a scene: many frames with moving lamps add up to soft shadows. */
  shoot({ from, ...scene }, frames) {
    const [turn, height] = from.map(THREE.MathUtils.degToRad)
    const { stage, key, fill } = this.build(scene, turn)
    const camera = new THREE.PerspectiveCamera(26, 1, 0.5, 80)
    const view = new THREE.Vector3(Math.sin(turn) * Math.cos(height), Math.sin(height), Math.cos(turn) * Math.cos(height))
    // This also moves the camera, so eye has to be copied afterwards.
    const centre = frame(camera, view, scene.subject ?? scene.things)
    const eye = camera.position.clone()

    this.renderer.setRenderTarget(this.sum)
    // The sum still holds the previous picture and is cleared once, before the first frame is
    // added.
    this.renderer.clear()
    for (let index = 0; index < frames; index++) {
      const [a, b] = spread(index)
      const [c, d] = spread(index * 3 + 1)
      // a wide lamp at the left, and light from all over the sky
      key.position.setFromCylindricalCoords(9, turn - 0.95 + (a - 0.5) * 0.5, 9.5 + b * 3)
      // The square root crowds the lamp towards the zenith, and 0.97 keeps it at most about 80
      // degrees away from it, above the ground.
      fill.position.setFromSphericalCoords(14, Math.asin(Math.sqrt(c * 0.97)), d * 2 * Math.PI)
      // Shifts the eye by up to 0.035 sideways and up or down. Looking at the same centre again
      // keeps that point sharp while nearer and farther ones blur.
      camera.position.copy(eye).add(new THREE.Vector3((c - 0.5) * Math.cos(turn), d - 0.5, (0.5 - c) * Math.sin(turn)).multiplyScalar(softness))
      camera.lookAt(centre)
      // Moving the image by up to half a pixel each way smooths the edges once the frames are
      // averaged.
      camera.setViewOffset(this.size, this.size, a - 0.5, b - 0.5, this.size, this.size)
      this.expose(stage, camera, 1 / frames)
    }

    this.renderer.setRenderTarget(null)
    this.develop.material.uniforms.picture.value = this.sum.texture
    this.develop.render(this.renderer)
    return this.renderer.domElement.toDataURL('image/png')
  }

  /** The things on a ground that has no edge, and two lamps. */
  build({ things, ground, outdoors, bright = outdoors ? 1.15 : 1.65 }, turn) {
    const stage = new THREE.Scene()
    stage.background = outdoors ? heaven() : new THREE.Color(ground)
    // The fog has the colour of the lower sky, so the far meadow fades into it.
    if (outdoors)
      stage.fog = new THREE.Fog('#dcecf8', 17, 46)
    things.traverse((part) => {
      if (!part.isMesh)
        return
      // A shadow map knows no transparency, so a clear film would throw a solid shadow.
      part.castShadow = !part.material.transparent
      part.receiveShadow = true
      for (const material of [part.material].flat())
        material.envMap = this.environment
    })
    const floor = new THREE.Mesh(outdoors ? meadow() : backdrop(), new THREE.MeshLambertMaterial({ color: new THREE.Color(ground).multiplyScalar(bright), side: THREE.DoubleSide }))
    floor.receiveShadow = true
    // The floor turns with the camera, which keeps the backdrop's wall behind the subject.
    floor.rotation.y = turn
    const [key, fill] = [lamp('#fff6ea'), lamp('#eef4ff')]
    stage.add(things, floor, key, fill)
    return { stage, key, fill }
  }

  /** Adds a frame to the picture. */
  expose(stage, camera, share) {
    this.renderer.setRenderTarget(this.frame)
    this.renderer.autoClear = true
    this.renderer.render(stage, camera)
    // Clearing has to be off here, or drawing the quad would wipe the sum of the earlier frames.
    this.renderer.autoClear = false
    this.renderer.setRenderTarget(this.sum)
    this.add.material.uniforms.picture.value = this.frame.texture
    this.add.material.uniforms.share.value = share
    this.add.render(this.renderer)
  }
}

function lamp(color) {
  const light = new THREE.DirectionalLight(color, 1.35)
  light.castShadow = true
  light.shadow.mapSize.set(512, 512)
  light.shadow.normalBias = 0.02
  light.shadow.bias = -0.0005
  // Shadows fall only within 4 units around the line from the lamp to the origin.
  Object.assign(light.shadow.camera, { left: -4, right: 4, top: 4, bottom: -4, near: 1, far: 30 })
  return light
}

/** Moves the camera back and aside until the subject fills the picture; the result is the point it looks at. */
function frame(camera, view, subject) {
  // Nothing has been rendered yet, so the world matrices must be brought up to date before points
  // are measured.
  subject.updateWorldMatrix(true, true)
  const points = []
  subject.traverse(({ geometry, matrixWorld }) => {
    const { array = [] } = geometry?.attributes.position ?? {}
    for (let index = 0; index < array.length; index += 3)
      points.push(new THREE.Vector3(array[index], array[index + 1], array[index + 2]).applyMatrix4(matrixWorld))
  })
  const centre = new THREE.Vector3()
  let distance = 12
  for (let step = 0; step < 6; step++) {
    camera.position.copy(centre).addScaledVector(view, distance)
    camera.lookAt(centre)
    camera.updateMatrixWorld()
    const seen = new THREE.Box3().setFromPoints(points.map(point => point.clone().project(camera)))
    // Half of the visible width at this distance: 12 * tan(13 degrees) = 2.77. It turns screen
    // positions from -1 to 1 into units.
    const reach = distance * Math.tan(THREE.MathUtils.degToRad(camera.fov / 2))
    const [right, up] = [0, 1].map(column => new THREE.Vector3().setFromMatrixColumn(camera.matrixWorld, column))
    centre.addScaledVector(right, (seen.min.x + seen.max.x) / 2 * reach).addScaledVector(up, (seen.min.y + seen.max.y) / 2 * reach)
    // The larger side should fill 82 percent of the picture: a span of 1 out of 2 moves the camera
    // from 12 to 12 * 0.5 / 0.82 = 7.3. Perspective changes with the distance, hence the repeated
    // steps.
    distance *= Math.max(seen.max.x - seen.min.x, seen.max.y - seen.min.y) / 2 / 0.82
  }
  return centre
}

/** A clear sky, paler towards the horizon. */
function heaven() {
  const canvas = document.createElement('canvas')
  canvas.width = 4
  canvas.height = 512
  const context = canvas.getContext('2d')
  const fill = context.createLinearGradient(0, 0, 0, 512)
  fill.addColorStop(0, '#5f9fdc')
  fill.addColorStop(0.6, '#dcecf8')
  context.fillStyle = fill
  context.fillRect(0, 0, 4, 512)
  const texture = new THREE.CanvasTexture(canvas)
  texture.colorSpace = THREE.SRGBColorSpace
  return texture
}

function meadow() {
  return new THREE.CircleGeometry(60, 64).rotateX(-Math.PI / 2).translate(0, -0.06, 0)
}

/** A floor that bends up into a wall, so that no edge is seen. */
function backdrop() {
  // Pairs of depth and height: flat from 14 to -4, then a quarter circle of radius 5 up to depth
  // -9 and height 5, then straight up to 24.
  const points = [[14, 0], [-4, 0]]
  for (let step = 1; step <= 12; step++) {
    const angle = step / 12 * Math.PI / 2
    points.push([-4 - Math.sin(angle) * 5, 5 - Math.cos(angle) * 5])
  }
  points.push([-9, 24])
  const geometry = new THREE.PlaneGeometry(60, 1, 1, points.length - 1)
  const place = geometry.attributes.position
  // The plane has one row of two vertices for each point, and its rows are moved onto the profile.
  // The normals still fit the flat plane after that, so they are computed again.
  for (let row = 0; row < points.length; row++) {
    for (const column of [0, 1])
      place.setXYZ(row * 2 + column, column ? 30 : -30, points[row][1], points[row][0])
  }
  geometry.computeVertexNormals()
  return geometry
}
