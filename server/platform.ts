import type { Hono } from 'hono'
import type { Edition, Reply, Text } from './replies'
import type { Person } from './sessions'

export interface PushMessage {
  title: Text
  content: Text
  payload: { msgType: string, [field: string]: unknown }
}

/** What an operator of the platform sets. */
export interface Options {
  /** the code of every SMS: nobody gets a real message from here */
  smsCode: string
  /** the app version that a store is reviewing, empty when none is */
  reviewing: string
  /** the invitation campaign is on */
  inviting: boolean
  /** the text of the book offer on the home tab, empty when there is none */
  bookOffer: string
  hotline: string
  /** what a yuan buys; more than one in a promotion */
  pointsPerYuan: number
  /** how long a seeded person takes to answer a chat message */
  answersAfter: number
  /** how the assistant answers: as it should, slowly, only half, with an error or without a word */
  assistant: 'well' | 'slowly' | 'half' | 'error' | 'mute'
}

/** One request. A field that wasn't sent reads as the empty text. */
export interface Call<Viewer = Person | undefined> {
  user: Viewer
  fields: Record<string, string>
  file?: File
  token: string
  edition: Edition
  /** the address under which the app was opened */
  origin: string
  /** the user's record that it has added, which can be changed from then on */
  added?: number
}
export type Action<Viewer = Person | undefined> = (call: Call<Viewer>) => Reply | Promise<Reply>
type ViewerOf<Controller> = Controller extends `auth.${string}` ? Person : Person | undefined

/** A feature registers its endpoints and returns what other features use of it. */
export type Feature<Shared = unknown> = (platform: Platform) => Shared

export interface Platform {
  options: Options
  /** pages and files beside the API */
  web: Hono
  /** Answers `/api/v3.CONTROLLER/ACTION`; controllers that begin with `auth.` need a token. */
  api: <Controller extends string>(controllers: Controller | Controller[], actions: Record<string, Action<ViewerOf<Controller>>>) => void
  /** What another feature shares. */
  use: <Shared>(feature: Feature<Shared>) => Shared
  /** Sends a notification to a user's phones, or to the one with this client id. */
  push: (to: number | string, message: PushMessage, edition?: Edition) => void
}
