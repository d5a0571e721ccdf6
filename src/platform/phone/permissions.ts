/*
 * Decides whether an action that needs a permission may run, and explains the permission while the
 * system asks for it. A kind leads to the permissions to ask for and to its notice. askPermission
 * checks, asks and reduces the answers to one state; withPermission runs the action on 'granted'
 * only.
 */
import type { Permission, PermissionState } from './phonePermissions'
import { say } from '../pages/usePage'
import { present } from '../sheets/present'
import { system } from '../system'
import { checkPermission, requestPermissions } from './phonePermissions'

export { openPermissionSettings } from './phonePermissions'

/** Tells the user what a permission is for. */
export interface Notice {
  title: string
  text: string
}

function storageNotice(): Notice {
  // Built on each call, so the language is chosen when the notice is needed, not at import.
  return {
    title: say('文件存储权限使用说明', 'Why Korvane asks for your files'),
    text: say(
      '用于上传头像、存储照片至本地相册、发布公司产品、上传公司认证图片。为了实现上述功能，Korvane将收集您在上述场景中的图片。若您拒绝授权，将影响上述功能的使用，但不会影响Korvane基本功能使用。',
      'To upload and save pictures: your avatar, products and company certificates. Korvane collects these pictures only. Without the permission everything else still works.',
    ),
  }
}

/** The first permission of a kind is the one that is checked. */
const kinds = {
  call: {
    asks: ['CALL_PHONE'],
    notice: () => ({
      title: say('拨打/管理电话权限说明', 'Instructions for dialing/managing phone permissions'),
      text: say(
        '便于您使用该功能联系HR或者HR与您联系、联系商家或者商家与您联系等场景',
        'Convenient for you to use this function to contact HR or HR to contact you, contact merchants or merchants to contact you, and other scenarios',
      ),
    }),
  },
  camera: {
    asks: ['CAMERA'],
    notice: () => ({
      title: say('摄像头使用说明', 'Why Korvane asks for the camera'),
      text: say(
        '用于使用拍摄头像、公司产品、公司认证。为了实现上述功能，Korvane将收集您在上述场景中的图片信息，若您拒绝授权，将影响上述功能的使用，但不会影响Korvane基本功能使用。',
        'To take pictures of yourself, your products and company certificates. Korvane collects these pictures only. Without the permission everything else still works.',
      ),
    }),
  },
  /** reading pictures */
  storage: { asks: ['READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'], notice: storageNotice },
  microphone: {
    asks: ['RECORD_AUDIO'],
    notice: () => ({
      title: say('麦克风权限使用说明', 'Why Korvane asks for the microphone'),
      text: say(
        '用于发送语音消息、进行语音沟通。为了实现上述功能，Korvane将收集您在上述场景中的音频信息。若您拒绝授权，将影响上述功能的使用，但不会影响Korvane基本功能使用。',
        'To send voice messages. Korvane collects these recordings only. Without the permission everything else still works.',
      ),
    }),
  },
  /** adding pictures to the album */
  album: { asks: ['WRITE_EXTERNAL_STORAGE'], notice: storageNotice },
} satisfies Record<string, { asks: Permission[], notice: () => Notice }>

/**
 * `satisfies` keeps the literal keys, so a kind added above is accepted here without another
 * change.
 */
type PermissionKind = keyof typeof kinds

/** Android asks for a permission while a notice explains it; other systems ask by themselves. `blocked` is refused for good. */
export async function askPermission(kind: PermissionKind, notice = kinds[kind].notice()): Promise<PermissionState> {
  const { asks } = kinds[kind]
  // The system's name is tested first, so elsewhere nothing is checked. Only -1 leads to a
  // question; a check that throws rejects before a notice opens.
  if (system.name !== 'android' || await checkPermission(asks[0]) !== -1)
    return 'granted'

  // Not awaited: the notice has to stand while the question is open.
  const panel = present(() => import('../sheets/PermissionNotice.vue'), notice)
  try {
    const { granted, blocked } = await requestPermissions(asks)
    // One granted permission is enough, and 'blocked' outranks 'refused': one refused and one
    // blocked give 'blocked'.
    return granted.length ? 'granted' : blocked.length ? 'blocked' : 'refused'
  }
  finally {
    // Also runs when the request fails, so no notice stays behind; the error still reaches the
    // caller.
    panel.close()
  }
}

/** Does something that needs a permission. Without it nothing happens. */
export async function withPermission<T>(kind: PermissionKind, action: () => T, notice?: Notice): Promise<Awaited<T> | undefined> {
  // A failed check or request counts as a refusal. The action runs after this catch, so its own
  // errors reach the caller. An undefined `notice` falls back to that of the kind.
  const state = await askPermission(kind, notice).catch(() => 'refused')
  if (state === 'granted')
    return await action()
}
