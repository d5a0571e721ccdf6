import { present } from './sheets/present'

/** Plays a video on the full screen until it is closed. */
export function playVideo(src: string) {
  present(() => import('./sheets/VideoPlayer.vue'), { src })
}
