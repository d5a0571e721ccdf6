import type { Notice } from './permissions'
import { actionSheet } from './actionSheet'
import { download, pictureFile } from './files'
import { askPermission, withPermission } from './permissions'
import { checkPermission, requestPermissions } from './phonePermissions'
import { present } from './present'
import { system } from './system'
import { say } from './usePage'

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
    ? present<File>(() => import('./sheets/CropEditor.vue'), { file }).answered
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

const LONGEST_SIDE = 1600

/** What a camera takes is many times larger than a screen. What this phone can't read is left to the server. */
export async function shrinkPicture(file: Blob): Promise<Blob> {
  const picture = await createImageBitmap(file).catch(() => undefined)
  const scale = picture && LONGEST_SIDE / Math.max(picture.width, picture.height)
  if (!scale || scale >= 1)
    return file
  const canvas = document.createElement('canvas')
  canvas.width = picture.width * scale
  canvas.height = picture.height * scale
  const pen = canvas.getContext('2d')!
  // A JPEG would show black where a drawing has no ground.
  pen.fillStyle = 'white'
  pen.fillRect(0, 0, canvas.width, canvas.height)
  pen.drawImage(picture, 0, 0, canvas.width, canvas.height)
  return new Promise(resolve => canvas.toBlob(small => resolve(small ?? file), 'image/jpeg', 0.85))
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
