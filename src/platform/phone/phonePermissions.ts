import { present } from '../sheets/present'
import { storage } from '../storage'

/**
 * A browser has no app permissions, so this plays the phone's: the system's question, its memory
 * (kept in this browser) and its settings.
 */
export type Permission = 'CALL_PHONE' | 'CAMERA' | 'READ_EXTERNAL_STORAGE' | 'WRITE_EXTERNAL_STORAGE' | 'PHOTOS' | 'RECORD_AUDIO'
export type PermissionState = 'granted' | 'refused' | 'blocked'

const KEY = 'phone.permissions'

function states(): Partial<Record<Permission, PermissionState>> {
  return storage.get(KEY) || {}
}

export function setPermissions(permissions: Permission[], state: PermissionState) {
  storage.set(KEY, { ...states(), ...Object.fromEntries(permissions.map(name => [name, state])) })
}

/** 0 when the app holds the permission, -1 when it doesn't. */
export async function checkPermission(permission: Permission): Promise<number> {
  return states()[permission] === 'granted' ? 0 : -1
}

/** Asks the user, unless a permission was refused for good. */
export async function requestPermissions(permissions: Permission[]): Promise<Record<PermissionState, Permission[]>> {
  if (permissions.some(name => states()[name] !== 'blocked')) {
    const question = present<PermissionState>(() => import('../sheets/PermissionQuestion.vue'), { permission: permissions[0] })
    setPermissions(permissions, await question.answered ?? 'refused')
  }
  const now = states()
  const having = (state: PermissionState) => permissions.filter(name => now[name] === state)
  return { granted: having('granted'), refused: having('refused'), blocked: having('blocked') }
}

/** The page of the phone's settings where the app's permissions stand. */
export function openPermissionSettings() {
  present(() => import('../sheets/PermissionSettings.vue'))
}
