import type { Feature } from './platform'
import { accounts } from './accounts'
import { address } from './address'
import { buyers } from './buyers'
import { chat } from './chat'
import { enTabs } from './enTabs'
import { friends } from './friends'
import { order } from './order'
import { push } from './push'
import { quotes } from './quotes'
import { security } from './security'
import { tabs } from './tabs'

/** Every feature of the platform, a line each. */
export const features: Feature<any>[] = [
  accounts,
  address,
  buyers,
  chat,
  enTabs,
  friends,
  order,
  push,
  quotes,
  security,
  tabs,
]
