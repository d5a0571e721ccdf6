import { bring } from '../lost'
import { sleep } from '../sleep'
import { withPermission } from './permissions'

/** Begins to record. Gives the function that ends it and hands over the recording; undefined when it isn't allowed. */
export async function startRecording() {
  return withPermission('microphone', async () => {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true })
    const recorder = new MediaRecorder(stream)
    const parts: Blob[] = []
    recorder.ondataavailable = ({ data }) => parts.push(data)
    recorder.start()
    navigator.vibrate?.(30)
    return () => new Promise<Blob>((resolve) => {
      recorder.onstop = () => resolve(new Blob(parts, { type: recorder.mimeType }))
      recorder.stop()
      stream.getTracks().forEach(track => track.stop())
    })
  })
}

const SAMPLE_RATE = 16_000
/** encoded at once, so that the screen goes on meanwhile */
const SLICE = 1152 * 20

/** What browsers record differs; every phone plays this. Some platforms know it by the end of its name. */
export async function toMp3(recording: Blob): Promise<File> {
  const [{ Mp3Encoder }, samples] = await Promise.all([bring(() => import('@breezystack/lamejs')), decode(recording)])
  const encoder = new Mp3Encoder(1, SAMPLE_RATE, 32)
  const parts: BlobPart[] = []
  for (let start = 0; start < samples.length; start += SLICE) {
    parts.push(encoder.encodeBuffer(samples.subarray(start, start + SLICE)) as BlobPart)
    await sleep(0)
  }
  return new File([...parts, encoder.flush() as BlobPart], `${Date.now()}.mp3`, { type: 'audio/mpeg' })
}

async function decode(recording: Blob) {
  const context = new OfflineAudioContext(1, 1, SAMPLE_RATE)
  const wave = (await context.decodeAudioData(await recording.arrayBuffer())).getChannelData(0)
  return Int16Array.from(wave, value => Math.max(-1, Math.min(1, value)) * 32767)
}

let player: HTMLAudioElement | undefined

/** Plays a sound from its start, the only one at a time. Resolves when it has ended or was stopped. */
export function play(url: string): Promise<void> {
  stopPlaying()
  player = new Audio(url)
  const sound = player
  return new Promise((resolve) => {
    sound.onended = sound.onpause = sound.onerror = () => resolve()
    sound.play().catch(() => resolve())
  })
}

export function stopPlaying() {
  player?.pause()
}
