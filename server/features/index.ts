import type { Feature } from '../platform'
import { accounts } from './accounts/accounts'
import { activities } from './activities/activities'
import { signups } from './activities/signups'
import { address } from './address/address'
import { delivery } from './address/delivery'
import { assistant } from './assistant/assistant'
import { books } from './books/books'
import { callbacks } from './callbacks/callbacks'
import { chat } from './chat/chat'
import { contacts } from './contacts/contacts'
import { activity } from './enterprise/activity'
import { certification } from './enterprise/certification'
import { directory } from './enterprise/directory'
import { enterprise } from './enterprise/enterprise'
import { staff } from './enterprise/staff'
import { exhibition } from './exhibition/exhibition'
import { factory } from './factory/factory'
import { feedback } from './feedback/feedback'
import { friends } from './friends/friends'
import { halls } from './halls/halls'
import { help } from './help/help'
import { home } from './home/home'
import { browsing } from './jianli/browsing'
import { jianli } from './jianli/jianli'
import { owning } from './jianli/owning'
import { purchases } from './jianli/purchases'
import { writing } from './jianli/writing'
import { intentions } from './market/intentions'
import { listings } from './market/listings'
import { requests } from './market/requests'
import { visitor } from './market/visitor'
import { dataCenter } from './member/dataCenter'
import { points } from './member/points'
import { recharge } from './member/recharge'
import { upgrade } from './member/upgrade'
import { mine } from './mine/mine'
import { news } from './news/news'
import { buyers } from './order/buyers'
import { order } from './order/order'
import { quotes } from './order/quotes'
import { parks } from './parks/parks'
import { auditions } from './recruitment/auditions'
import { interviews } from './recruitment/interviews'
import { posts } from './recruitment/posts'
import { recruitment } from './recruitment/recruitment'
import { reports } from './recruitment/reports'
import { seeking } from './recruitment/seeking'
import { visitors } from './recruitment/visitors'
import { singles } from './reports/singles'
import { wholeReports } from './reports/wholeReports'
import { search } from './search/search'
import { notices } from './security/notices'
import { security } from './security/security'
import { share } from './share/share'
import { inquiries } from './supply/inquiries'
import { supply } from './supply/supply'

/** Every feature of the platform, a line each. */
export const features: Feature<any>[] = [
  accounts,
  activities,
  activity,
  address,
  assistant,
  auditions,
  books,
  browsing,
  buyers,
  callbacks,
  certification,
  chat,
  contacts,
  delivery,
  dataCenter,
  directory,
  enterprise,
  exhibition,
  factory,
  feedback,
  friends,
  halls,
  help,
  home,
  inquiries,
  intentions,
  interviews,
  jianli,
  listings,
  mine,
  news,
  notices,
  order,
  owning,
  parks,
  points,
  posts,
  purchases,
  quotes,
  recharge,
  recruitment,
  reports,
  requests,
  search,
  security,
  seeking,
  share,
  signups,
  singles,
  staff,
  supply,
  visitor,
  upgrade,
  visitors,
  wholeReports,
  writing,
]
