/**
 * Draws photos onto a canvas one after another while a MediaRecorder captures it, then returns the
 * WebM recording as a data URL.
 */
const [width, height, seconds] = [640, 360, 2]

/** A video of photos that come nearer one after the other, as an address. */
export async function record(addresses) {
  const canvas = Object.assign(document.createElement('canvas'), { width, height })
  const context = canvas.getContext('2d')
  const photos = await Promise.all(addresses.map(async address => createImageBitmap(await (await fetch(address)).blob())))
  const recorder = new MediaRecorder(canvas.captureStream(24), { mimeType: 'video/webm;codecs=vp8', videoBitsPerSecond: 400_000 })
  // Without a timeslice in start(), the data arrives as one blob after stop(), so the first event
  // holds the whole video.
  const recorded = new Promise(resolve => recorder.ondataavailable = ({ data }) => resolve(data))
  const start = performance.now()

  await new Promise((resolve) => {
    function draw() {
      // Time counted in photos: after 5 s, 5 / 2 = 2.5 picks the third photo, halfway through its
      // zoom.
      const time = (performance.now() - start) / 1000 / seconds
      const photo = photos[Math.floor(time)]
      if (!photo)
        return resolve()
      const side = width * (1 + time % 1 * 0.15)
      context.drawImage(photo, (width - side) / 2, (height - side) / 2, side, side)
      requestAnimationFrame(draw)
    }
    draw()
    recorder.start()
  })
  recorder.stop()

  const reader = new FileReader()
  reader.readAsDataURL(await recorded)
  await new Promise(resolve => reader.onload = resolve)
  return reader.result
}
