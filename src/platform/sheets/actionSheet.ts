import type { ActionSheetAction } from 'vant'
import { say } from '../pages/usePage'
import { present } from './present'

/** Lets the user choose one of a few actions. Gives its index; undefined when cancelled. */
export function actionSheet(items: (string | ActionSheetAction)[], cancel = say('取消', 'Cancel')): Promise<number | undefined> {
  const actions = items.map(item => typeof item === 'string' ? { name: item } : item)
  return present<number>(() => import('./ActionSheet.vue'), { actions, cancelText: cancel }).answered
}
