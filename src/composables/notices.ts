import { wechat } from '@/platform/phone/wechat'
import { session } from '@/utils/script/session'

/** Leads to the code in WeChat by which the signed-in user gets the platform's notices there. */
export function turnOnWeChatNotices() {
  wechat.openMiniProgram(`/packageManage/setup/wx-xiaoxi2?uuid=${session.user?.id}`)
}
