import type { Notice } from './permissions'
import { download, pictureFile } from '../files'
import { say } from '../pages/usePage'
import { actionSheet } from '../sheets/actionSheet'
import { present } from '../sheets/present'
import { system } from '../system'
import { askPermission, withPermission } from './permissions'
import { checkPermission, requestPermissions } from './phonePermissions'

type PictureSource = 'camera' | 'album'

interface Pick {
  /** cropped by the user to a square of 600 × 600 pixels */
  square?: boolean
  notice?: Notice
}

/** Kept while the system's chooser is open, or its answer may get lost. */
let input: HTMLInputElement

function chooseFiles(multiple: boolean, camera = false): Promise<File[]> {
  input = document.createElement('input')
  input.type = 'file'
  input.accept = 'image/*'
  input.multiple = multiple
  if (camera)
    input.capture = 'environment'
  return new Promise((resolve) => {
    input.onchange = () => resolve([...input.files!].filter(file => file.type.startsWith('image/')))
    input.oncancel = () => resolve([])
    input.click()
  })
}

async function cropped(file: File | undefined, square = false) {
  return file && square
    ? present<File>(() => import('../sheets/CropEditor.vue'), { file }).answered
    : file
}

/** Any number of pictures from the system's own chooser; none when cancelled. */
export function pickPictures(): Promise<File[]> {
  return chooseFiles(true)
}

/** One picture from the system's own chooser, which offers camera and album; undefined when cancelled. */
export async function pickPicture({ square }: Pick = {}): Promise<File | undefined> {
  const [file] = await chooseFiles(false)
  return cropped(file, square)
}

/** One picture from the camera or from the album; undefined when cancelled or not permitted. */
export async function takePicture(source: PictureSource, { square, notice }: Pick = {}): Promise<File | undefined> {
  const files = await withPermission(source === 'camera' ? 'camera' : 'storage', () => chooseFiles(false, source === 'camera'), notice)
  return cropped(files?.[0], square)
}

/** One after another: several at once are too much for a phone's memory. */
let last: Promise<unknown> = Promise.resolve()

/**
 * What a camera takes is many times larger than a screen: this leaves a picture so many pixels at most, and a name that tells its kind.
 * What this phone can't read is left to the server.
 */
export function shrinkPicture(file: Blob, pixels = 2_000_000): Promise<Blob> {
  const smaller = last.then(() => shrink(file, pixels)).then(pictureFile).catch(() => file)
  last = smaller
  return smaller
}

async function shrink(file: Blob, pixels: number) {
  // Unlike an ImageBitmap it stands upright on every phone, and may be of any size.
  const picture = new Image()
  picture.src = URL.createObjectURL(file)
  await new Promise(done => picture.onload = picture.onerror = done)
  URL.revokeObjectURL(picture.src)
  const scale = Math.sqrt(pixels / (picture.width * picture.height))
  // One that moves would stand still.
  if (scale >= 1 || file.type === 'image/gif')
    return file
  const canvas = document.createElement('canvas')
  canvas.width = picture.width * scale
  canvas.height = picture.height * scale
  const pen = canvas.getContext('2d')!
  // A JPEG would show black where a drawing has no ground.
  pen.fillStyle = 'white'
  pen.fillRect(0, 0, canvas.width, canvas.height)
  pen.drawImage(picture, 0, 0, canvas.width, canvas.height)
  return new Promise<Blob>(resolve => canvas.toBlob(small => resolve(small ?? file), 'image/jpeg', 0.85))
}

/** Asks where the picture comes from first. */
export async function choosePicture(pick: Pick = {}): Promise<File | undefined> {
  const index = await actionSheet([say('拍照', 'Camera'), say('从相册中选择', 'Photos')])
  if (index !== undefined)
    return takePicture(index === 0 ? 'camera' : 'album', pick)
}

/**
 * Adds a picture to the phone's album; a browser downloads it.
 * `blocked`: only the phone's settings can give the access that is missing.
 */
export async function savePicture(picture: string | Blob): Promise<'saved' | 'failed' | 'refused' | 'blocked'> {
  try {
    const file = await pictureFile(picture)
    const access = system.name === 'ios' ? await photosAccess() : await askPermission('album')
    if (access !== 'granted')
      return access
    download(file)
    return 'saved'
  }
  catch {
    return 'failed'
  }
}

/** An iPhone asks once, when the first picture is saved. */
async function photosAccess() {
  return await checkPermission('PHOTOS') === 0 || (await requestPermissions(['PHOTOS'])).granted.length ? 'granted' : 'blocked'
}
