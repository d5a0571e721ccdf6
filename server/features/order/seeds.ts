import type { Comments } from '../../comments'
import type { Marks } from '../../marks'
import type { Records } from '../../records'
import type { Edition } from '../../replies'
import type { people } from '../people/people'
import type { Order } from './types'
import { picture, subjectOf } from '../../pictures'
import { ago, pick } from '../../records'
import { writesIn } from '../people/people'
import { chen, duc, lin, mai } from '../people/seeds'

export const categories: Record<Edition, { id: number, name: string }[]> = {
  zh: ['泡棉类', '胶带背胶', '保护膜', '导热屏蔽', '绝缘材料', '模切加工', '刀模设备', '其他'].map((name, index) => ({ id: index + 1, name })),
  en: ['Foam', 'Tapes', 'Films', 'Thermal & shielding', 'Die cutting', 'Others'].map((name, index) => ({ id: index + 21, name })),
}

/** a real purchase, and looking for samples */
const forms: Record<Edition, [string, string]> = {
  zh: ['实单采购', '寻找样品'],
  en: ['Real order', 'Search for samples'],
}

/** Questions under orders, with the buyer's answers; the first two fit any order. */
const talks: Record<Edition, [question: string, answer?: string][]> = {
  zh: [
    ['付款方式是月结还是现款？', '首单现款，后面可以谈月结。'],
    ['报价要含税和运费吗？', '要含税，送到厂里。'],
    ['请问可以提供图纸吗？', '可以的，接单后发您。'],
    ['首批数量多少，后续每月大概用量？', '首批按订单数量，之后每月差不多。'],
    ['材料有指定品牌吗？'],
    ['样品需要几套？'],
    ['公差可以放宽到0.15吗？'],
    ['外地的厂可以发快递吗？', '可以，运费您这边承担。'],
    ['出货包装用吸塑盘还是卷料？'],
    ['有现成刀模吗？', '没有，需要开模。'],
    ['报告需要哪家机构的？'],
    ['我们做过同款，可以先寄样给您看。', '好的，麻烦寄两片。'],
  ],
  en: [
    ['What are your payment terms?', 'Thirty days after delivery.'],
    ['Should the price include delivery?', 'Yes, to our factory.'],
    ['Could you share the drawing?', 'Yes, I\'ll send it once you have quoted.'],
    ['How many do you need per month?', 'About the same as this order.'],
    ['Do you have a preferred brand for the material?'],
    ['Do you need samples first?', 'Two pieces, please.'],
    ['Would a tolerance of 0.15 mm be OK?'],
    ['Should the parts come on sheets or in rolls?'],
    ['Do you already have the cutting die?', 'No, it has to be made.'],
    ['Which test reports do you accept?'],
    ['We made the same part last year and can send one.', 'Great, please do.'],
  ],
}

type OrderSeed = [category: number, publisher: number, hoursAgo: number, title: string, number: string, content: string]

const zhOrders: OrderSeed[] = [
  [1, 2, 1, '高回弹泡棉冲型件，用于平板屏幕缓冲', '50000片', '厚度0.5毫米，单面背亚克力胶，外形126×8毫米，公差±0.1毫米。\n需提供材质证明和RoHS报告，首批三天内交样。'],
  [2, 30, 3, '强力泡棉双面胶模切，车载支架用', '8000套', '丙烯酸泡棉胶，厚度1.1毫米，圆形直径32毫米带撕手。\n要求-40到90度高低温测试合格，分两批交货。'],
  [6, 11, 5, '石墨片模切加工，来料代工', '12万片/月', '我司提供25微米人工石墨膜，需上下包边，边缘露出0.5毫米。\n卷料出货，每卷3000片，请报加工费。'],
  [3, 13, 8, 'PE保护膜分切加冲型，要求低粘无残胶', '20000张', '厚度50微米，粘性3到5克，尺寸168×78毫米，四角R3。\n用于喷涂外壳出货保护，撕除后不能有胶痕。'],
  [4, 26, 11, '导电布包泡棉，EMI屏蔽用', '30000条', '截面3×2毫米，长度85毫米，表面电阻小于0.1欧姆，底部背导电胶。'],
  [5, 30, 15, '电池绝缘片麦拉片模切，急单', '15000套', 'PET麦拉片厚0.25毫米，黑色，阻燃等级VTM-0。\n一套五片，图纸可提供，一周内交齐。'],
  [2, 9, 19, '手机后盖背胶采购，整版出货', '100000片', 'PET双面胶，厚度0.1毫米，排废后带离型纸，按图定位孔出货。\n长期需求，每月下单。'],
  [7, 28, 22, '蚀刻刀模一套，共六款', '6副', '刀高1.0毫米，刃角45度，适合0.2毫米PET和泡棉复合材料。\n需要免费修模一次，送到中山小榄。'],
  [1, 17, 26, '汽车门板减震泡棉条，长期采购', '每周5000条', '材料为EPDM发泡，厚度6毫米，宽15毫米，长度420毫米，单面背胶。\n要求低气味，通过整车厂VOC标准。'],
  [6, 9, 30, '扩散片加遮光胶复合模切', '40000片', '三层结构，遮光胶0.05毫米加扩散片0.1毫米，孔位公差±0.08毫米。\n需要十级无尘包装，全检出货。'],
  [8, 12, 34, '珍珠棉内衬开模冲型，配精装礼盒', '3000个', '白色珍珠棉密度25，外形240×180×30毫米，内部四个异形槽。\n请先打样一个确认手感。'],
  [4, 17, 39, '笔电散热模组用导热硅胶片', '25000片', '导热系数6W以上，厚度1.0毫米，规格20×20毫米，灰色，双面自粘。'],
  [3, 2, 44, '防爆膜样品，7寸车载屏', '样品20片', '透光率大于91%，硬度3H以上，85℃、85%湿度老化500小时无气泡。\n样品确认后月用量约两万片。'],
  [5, 27, 48, '快巴纸折弯绝缘盒，变压器用', '10000只', '0.4毫米快巴纸，按图开槽折弯，需要UL黄卡。'],
  [2, 33, 52, '高温美纹纸圆点贴片，喷涂遮蔽', '500卷', '直径6、8、10毫米三种规格，每卷1000粒，耐温150度30分钟无残胶。'],
  [6, 17, 57, '硅胶脚垫背胶冲型', '200000粒', '黑色硅胶厚2毫米，直径10毫米，背强粘胶，整版100粒。\n硬度50度，表面磨砂。'],
  [1, 17, 63, '笔电转轴位置用超薄泡棉', '18000片', '总厚0.15毫米，压缩率50%时回弹大于90%，图纸接单后提供。'],
  [4, 26, 68, '动力电池气凝胶隔热片封边加工', '8000片', '气凝胶厚2毫米，外包PET膜热压封边，尺寸148×95毫米。\n需提供导热系数和压缩曲线报告。'],
  [8, 13, 73, '格拉辛离型纸，分条宽度38毫米', '60卷', '80克黄色格拉辛，双面离型，轻重面离型力10克和25克，纸芯三寸。'],
  [6, 9, 80, 'FPC补强板加胶纸模切代工', '60000片', 'PI补强0.1毫米加热固胶，外形公差±0.05毫米，来料加工报价即可。'],
  [3, 2, 88, '背光模组反射片裁切', '15000片', '银反射片0.08毫米，尺寸312×176毫米，一侧带六个耳位。\n表面不可有划伤和白点。'],
  [2, 20, 95, '激光刀模木板固定用双面胶', '120卷', '布基双面胶，宽50毫米，初粘高，方便更换不残胶。'],
  [7, 7, 102, '二手三工位圆刀机一台', '1台', '幅宽250毫米以上，带收废和张力控制，成色八成新以上，可上门看机。'],
  [5, 28, 110, '电源适配器青稞纸垫片', '30000片', '厚0.3毫米，外形62×41毫米，中间开方孔，耐压3000伏。'],
  [1, 34, 119, '家电面板密封泡棉圈，单面胶', '45000个', 'PU泡棉厚3毫米，外径86毫米内径74毫米，防水等级IPX4装配要求。'],
  [4, 17, 128, '铜箔麦拉接地片模切', '22000片', '铜箔0.05毫米复合PET，局部露铜，背导电胶，整卷出货。'],
  [6, 36, 138, '石墨烯导热膜小孔套位模切', '9000片', '两个直径1.2毫米定位孔，孔位精度±0.1毫米，要求无毛边无掉粉。'],
  [3, 9, 149, '手表表镜保护膜，带易撕贴', '80000片', '直径36.5毫米，PET 50微米加硅胶，易撕贴蓝色，吸塑盘包装。'],
  [2, 29, 160, '汽车标牌泡棉胶异形模切', '6000套', '亚克力泡棉胶0.8毫米，字母形状共七片，需转移膜定位，图档CAD。'],
  [8, 12, 172, 'EVA脚垫多规格，找长期供应商', '100000片', '黑白两色，直径8到20毫米，厚度2和3毫米，背胶整版出货，含税到惠阳。'],
  [5, 30, 185, '充电桩控制板绝缘罩', '2500只', 'PC薄膜0.43毫米黑色磨砂，折弯成型，阻燃V-0，附图纸。'],
  [6, 16, 198, '铝箔胶带冲圆片，封口用', '300000片', '铝箔0.06毫米，直径28毫米，带半圆撕手，食品级胶。'],
  [1, 31, 212, '车载显示屏四周缓冲泡棉框', '12000个', '一体成型不接驳，外框292×168毫米，宽3毫米，厚0.8毫米。'],
  [2, 26, 227, '电池易拉胶模切，整版出货', '90000片', '易拉胶0.15毫米，尺寸45×12毫米，拉手印刷箭头，拉伸率大于800%。'],
  [7, 22, 243, '磁性滚筒和配套圆刀', '2套', '周长304.8毫米，宽250毫米，刀高0.48毫米，用于离型膜半断。'],
  [4, 11, 260, '吸波材料背胶裁切成片', '5000片', '厚0.3毫米，13.56兆赫兹频段，尺寸40×60毫米，样品先测磁导率。'],
]

const enOrders: OrderSeed[] = [
  [24, 37, 2, 'Graphite sheets with PET edge wrap', '15,000 pcs', '25-micron artificial graphite, PET overlaps by 0.5 mm on every side.\nRoHS report needed with the first samples.'],
  [22, 58, 7, 'Double-sided tape, die cut to drawing', '25,000 sets', 'PET carrier 0.1 mm, five parts per set, on one liner with pull tabs.'],
  [25, 41, 16, 'Rotary die cutting of protective film', '120,000 pcs per month', '50-micron PE film, low tack, 168 x 78 mm with rounded corners. Delivered in rolls.'],
  [21, 41, 27, 'High-rebound foam gaskets for tablet displays', '60,000 pcs', 'Thickness 0.5 mm, single-sided adhesive, 126 x 8 mm, tolerance 0.1 mm.\nRoHS report needed with the first samples.'],
  [23, 40, 41, 'Diffuser film samples for a 7-inch display', '20 samples', 'Haze over 90%. Please send the data sheet with your quote.'],
  [26, 40, 55, 'EVA feet with adhesive, several sizes', '100,000 pcs', 'Black and white, 8 to 20 mm across, 2 and 3 mm thick, on sheets.'],
  [24, 41, 74, 'Conductive fabric over foam for shielding', '30,000 pcs', 'Profile 3 x 2 mm, length 85 mm, surface resistance below 0.1 ohm.'],
  [22, 53, 96, 'High-temperature masking dots', '500 rolls', '6, 8 and 10 mm across. No residue after 30 minutes at 150 °C.'],
  [21, 58, 121, 'Foam frame for car displays, in one piece', '12,000 pcs', 'Outer size 292 x 168 mm, width 3 mm, thickness 0.8 mm.'],
  [25, 40, 150, 'Insulation film, cut and folded', '10,000 pcs', 'PC film 0.43 mm, flame class V-0. Drawing on request.'],
  [23, 41, 177, 'Release film slit to 38 mm', '60 rolls', 'Release force of 10 and 25 grams, three-inch core.'],
  [24, 37, 204, 'Copper foil grounding pads', '22,000 pcs', 'Copper 0.05 mm on PET, conductive adhesive, delivered in rolls.'],
]

/** What the people who can be signed in have ordered before: each batch for another device. */
const repeats: Record<Edition, { devices: string[], orders: [category: number, title: string, number: string, content: string][] }> = {
  zh: {
    devices: ['路由器', '充电器', '投影仪', '打印机', '机顶盒', '对讲机'],
    orders: [
      [4, '导热硅胶片', '20000片', '厚1毫米，20×20毫米，导热系数3W以上，双面自粘。'],
      [8, '硅胶脚垫', '30000粒', '厚2毫米，直径10毫米，背胶，每版100粒。'],
      [5, '绝缘垫片', '15000片', '青稞纸厚0.3毫米，按图冲型，耐压3000伏。'],
      [7, '标贴刀模', '2副', '蚀刻刀模，刀高0.8毫米，按图制作，免费修模一次。'],
    ],
  },
  en: {
    devices: ['Router', 'Charger', 'Projector', 'Printer', 'Scanner', 'Camera', 'Speaker', 'Monitor', 'Keyboard'],
    orders: [
      [24, 'thermal pads', '20,000 pcs', '1 mm thick, 20 x 20 mm, 3 W/mK or more, tacky on both sides.'],
      [26, 'rubber feet', '30,000 pcs', '2 mm thick, 10 mm across, with adhesive, 100 per sheet.'],
      [23, 'insulators', '15,000 pcs', 'PC film 0.25 mm, cut to drawing, flame class V-0.'],
      [26, 'label dies', '2 pcs', 'Etched dies, 0.8 mm high, made to drawing.'],
    ],
  },
}

/** What is filled, and with whom. */
interface Stores {
  people: ReturnType<typeof people>
  orders: Records<Order>
  likes: Marks<Order>
  favourites: Marks<Order>
  comments: Comments<Order>
}

/** Fills both editions with orders, as if people had traded for months. */
export function seedOrders({ people: { all, get }, orders, likes, favourites, comments }: Stores) {
  function seed(edition: Edition, seeds: OrderSeed[], state: Partial<Order> = {}) {
    for (const [index, [category, uuid, hours, title, number, content]] of seeds.entries()) {
      const buyer = get(uuid)
      // A Chinese buyer has the goods delivered to an agent.
      const receiver = edition === 'en' && !writesIn(buyer, edition) ? get(mai) : buyer
      const order = orders.add({
        uuid,
        edition,
        title,
        number,
        content,
        order_cate_id: category,
        order_cate_name: categories[edition].find(({ id }) => id === category)!.name,
        xingshi: forms[edition][/样品|samples/.test(number) ? 1 : 0],
        ...pick(receiver, 's_province', 's_city', 's_county'),
        lx_company_show: 1,
        lx_company: receiver.company,
        lx_xingming: receiver.username,
        lx_phone: receiver.phone,
        photo_pic: Array.from({ length: index % 3 }, (_, step) => picture(subjectOf(title), index + step)),
        status: index % 7 === 5 ? 1 : 0,
        is_delete: 1,
        read: 20 + hours * 3 + index * 7 % 40,
        create_at: ago(hours),
        ...state,
      })
      const visitors = all.filter(person => person.cid && person.cid !== buyer.cid && writesIn(person, edition))
      const visitor = (place: number) => visitors[(index * 11 + place * 7) % visitors.length]
      for (let place = 0; place < index * 3 % 8; place++)
        likes.set(visitor(place), order, ago(hours / 2))
      // The newest order is much discussed.
      for (const [place, [question, answer]] of talks[edition].slice(0, hours > 2 ? Math.max(0, 2 - index % 3) : undefined).entries()) {
        const asked = comments.write(visitor(place), order, question, undefined, ago(hours * (0.9 - place / 20)))
        if (answer)
          comments.write(buyer, order, answer, asked, ago(hours / 3))
      }
    }
  }
  seed('zh', zhOrders)
  seed('en', enOrders)

  // The people who can be signed in have favourites and a history of their own.
  for (const [edition, users] of [['zh', [chen, lin]], ['en', [chen, lin, duc]]] as const) {
    for (const [place, uuid] of users.entries()) {
      const favoured = orders.all.filter(order => order.edition === edition && order.is_delete === 1 && order.uuid !== uuid).slice(0, 14)
      favoured.reverse().forEach((order, index) => favourites.set(get(uuid), order, ago((14 - index) * 5)))
      for (const [batch, state] of [{ status: 0 }, { status: 1 }, { is_delete: 2 }].entries()) {
        const device = repeats[edition].devices[place * 3 + batch]
        seed(edition, repeats[edition].orders.map(([category, title, number, content], index) =>
          [category, uuid, 300 + uuid % 5 + index * 9 + batch * 40, edition === 'en' ? `${device} ${title}` : device + title, number, content]), { photo_pic: [], ...state })
      }
    }
  }
}
