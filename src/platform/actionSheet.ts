import type { ActionSheetAction } from 'vant'
import { present } from './present'
import { say } from './usePage'

/** Lets the user choose one of a few actions. Gives its index; undefined when cancelled. */
export function actionSheet(items: (string | ActionSheetAction)[], cancel = say('取消', 'Cancel')): Promise<number | undefined> {
  const actions = items.map(item => typeof item === 'string' ? { name: item } : item)
  return present<number>(() => import('./sheets/ActionSheet.vue'), { actions, cancelText: cancel }).answered
}
