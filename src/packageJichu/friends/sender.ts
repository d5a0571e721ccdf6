/*
 * Sends chat messages into one room and lets the user retry or remove those that weren't sent. New
 * and retried messages alike go through `send`, which hands `post` the preparation for their kind:
 * a word check for text, converting and uploading for pictures and voice. An upload leaves its id
 * on the message itself. What `post` throws ends in a toast here instead of reaching the caller.
 */
import type { MessageType } from './chat'
import type { Outgoing } from './outbox'
import type { Notice } from '@/platform/phone/permissions'
import { onScopeDispose } from 'vue'
import { toMp3 } from '@/platform/phone/audio'
import { shrinkPicture, takePicture } from '@/platform/phone/pictures'
import { actionSheet } from '@/platform/sheets/actionSheet'
import { toast } from '@/platform/toast'
import { user } from '@/utils/script/api'
import { Refused } from '@/utils/script/client'
import { apiOf, refusal } from '@/utils/script/table'
import { base } from './chat'
import { carrying, outgoing, post, withdraw } from './outbox'

const api = apiOf(base)

const notices: Record<'album' | 'camera', Notice> = {
  album: {
    title: '文件存储权限使用说明',
    text: '用于上传聊天图片。为了实现上述功能，Korvane将收集您在上述场景中的图片。若您拒绝授权，将影响上述功能的使用，但不会影响Korvane基本功能使用。',
  },
  camera: {
    title: '摄像头使用说明',
    text: '用于使用聊天发送拍摄图片。为了实现上述功能，Korvane将收集您在上述场景中的图片信息，若您拒绝授权，将影响上述功能的使用，但不会影响Korvane基本功能使用。',
  },
}

/** What comes before the server is handed a message of a kind. */
const preparations: { [Type in MessageType]?: (message: Outgoing) => Promise<unknown> } = {
  text: ({ content }) => api.getCheckWord({ message: content }),
  image: message => upload(message, 'uploadImg', 'image', shrinkPicture),
  voice: message => upload(message, 'uploadVoice', 'voice', toMp3),
}

async function upload(message: Outgoing, action: string, name: string, convert: (file: Blob) => Promise<Blob>) {
  // The id stays from an earlier upload, so a message sent again after a later failure isn't
  // converted and uploaded twice.
  if (message.attach_id)
    return
  const reply = await user.uploadAvatar<string>({ url: `/api/v3.auth.Workerman/${action}`, name, file: await convert(message.file!), loading: false })
  // Throwing before `attach_id` is set means that the next try uploads the file again.
  if (reply.code !== 200)
    throw new Refused(reply)
  message.attach_id = reply.data
}

/** The ways to send something into a room. `handBack` gets a text that may not be sent. */
export function useSender(room_id: string, handBack: (text: string) => void) {
  let left = false
  onScopeDispose(() => left = true)

  async function send(message: Outgoing) {
    try {
      await post(message, preparations[message.type])
    }
    catch (e) {
      toast(refusal(e).msg)
      // Only a text goes back to the input, and only while the scope that called `useSender`
      // lives; otherwise the message isn't withdrawn here.
      if (message.type === 'text' && !left) {
        withdraw(message)
        handBack(message.content!)
      }
    }
  }

  const sendNew = (message: Parameters<typeof outgoing>[1]) => send(outgoing(room_id, message))

  return {
    text: (content: string) => sendNew({ type: 'text', content }),
    card: (type: MessageType, attach_id: string | number) => sendNew({ type, attach_id }),

    async picture(source: 'album' | 'camera') {
      const file = await takePicture(source, { notice: notices[source] })
      if (file)
        await sendNew({ type: 'image', ...carrying('image', file) })
    },

    voice: (file: Blob, length: number) => sendNew({ type: 'voice', length, ...carrying('voice', file) }),

    /** For a message that hasn't been sent. */
    async again(message: Outgoing) {
      const choice = await actionSheet(['重新发送', '删除'])
      // 0 sends again, 1 deletes; any other result leaves the message as it is.
      if (choice === 0)
        await send(message)
      else if (choice === 1)
        withdraw(message)
    },
  }
}
