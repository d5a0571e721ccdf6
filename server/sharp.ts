import type Sharp from 'sharp'
import { createRequire } from 'node:module'
import process from 'node:process'

// With threads that come and go, libvips now and then forgets a picture that is asked for some 15 seconds after the last one:
// it never gets done, nor does the process end. The setting counts when the library is loaded.
process.env.VIPS_MAX_THREADS ??= '16'

export const sharp: typeof Sharp = createRequire(import.meta.url)('sharp')
