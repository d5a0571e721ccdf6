/*
 * Holds the product categories of both editions and translates between their ids and names. Two
 * indented texts are read once, at loading, into trees whose ids are simply counted in reading
 * order. International products are filed under a separate flat list, so categoryNames and
 * categoryIds use the tree for zh only and the flat list for en. Products keep ids, so the order
 * of the entries is part of the data.
 */
import type { Edition } from '../../replies'

/**
 * The pid is the id of the category above, and 0 for those of the first level.
 */
interface Category {
  id: number
  pid: number
  title: string
  children: Category[]
}

/**
 * Lines without indentation are first-level categories; indented ones give a second-level title, a
 * colon and a space, then the leaves. Leaves are parted by spaces here, so none may contain one,
 * which is why the English text uses a bar. A new entry shifts the ids of all that follow, so only
 * the end leaves them alone.
 */
const zh = `
原材料
  胶粘制品: 双面胶 泡棉胶 PET胶带 醋酸布胶带 高温胶带 美纹纸 无基材胶
  薄膜: 保护膜 离型膜 PET膜 防爆膜 哑黑膜 扩散膜 增亮膜
  缓冲材料: 泡棉 EVA 海绵 珍珠棉 硅胶 橡胶
  屏蔽导电: 导电布 导电泡棉 铜箔 铝箔 吸波材料
  导热绝缘: 石墨片 导热硅胶 麦拉片 快巴纸 青稞纸
模切加工
  消费电子: 手机辅料 平板辅料 笔电辅料 穿戴辅料
  汽车电子: 车载屏辅料 电池绝缘片 减震隔音件
  家电照明: 密封垫 脚垫 反光纸
  加工方式: 圆刀模切 平刀模切 激光切割 分条复卷 贴合背胶
设备
  模切设备: 圆刀机 平刀机 小孔套位机 激光模切机
  辅助设备: 贴合机 分条机 复卷机 切片机 除尘机
  检测设备: CCD检测机 二次元 拉力机
刀模工具
  刀模: 蚀刻刀模 雕刻刀模 激光刀模 圆刀
  配件: 磁性滚筒 底座 弹垫 刀皮
服务
  软件: ERP系统 排版软件
  培训: 调机培训 品质培训
其他
`

const en = `
Materials
  Tapes: Double-sided tape|Foam tape|PET tape|Acetate cloth tape|Masking tape
  Films: Protective film|Release film|PET film|Diffuser film
  Cushioning: Foam|EVA|Sponge|Silicone|Rubber
  Shielding: Conductive fabric|Copper foil|Aluminum foil
  Thermal: Graphite sheet|Thermal pad|Insulation film
Die cutting
  Electronics: Phone parts|Tablet parts|Wearable parts
  Automotive: Display parts|Battery insulation|Damping parts
  Processes: Rotary die cutting|Flatbed die cutting|Laser cutting|Slitting
Machines
  Die-cutting machines: Rotary press|Flatbed press|Laser cutter
  Other machines: Laminator|Slitter|Sheeter
Tooling
  Dies: Etched die|Engraved die|Rotary die
`

/** Each line is a category of the first or, with its leaves, of the second level. */
function tree(text: string, separator: string): Category[] {
  const tops: Category[] = []
  let id = 0
  // Numbers run on through all levels. 原材料 is 1, 胶粘制品 is 2 and its seven leaves are 3 to 9, so 薄膜
  // becomes 10 and 保护膜 11.
  const node = (pid: number, title: string): Category => ({ id: ++id, pid, title: title.trim(), children: [] })
  // Trimming the text drops the line breaks at both ends, which would otherwise become categories
  // without a title.
  for (const line of text.trim().split('\n')) {
    if (!line.startsWith(' ')) {
      tops.push(node(0, line))
      continue
    }
    const [title, leaves] = line.split(': ')
    // Made before its leaves, since they need its id as their pid. A first-level line must have
    // come before, or there is nothing to hang it on.
    const middle = node(tops.at(-1)!.id, title)
    middle.children = leaves.split(separator).map(leaf => node(middle.id, leaf))
    tops.at(-1)!.children.push(middle)
  }
  return tops
}

/** Products stand in a tree of three levels. */
export const productCategories: Record<Edition, Category[]> = { zh: tree(zh, ' '), en: tree(en, '|') }

/** International products know only one level. */
export const internationalCategories = ['Tapes', 'Films', 'Foam', 'Thermal & shielding', 'Die cutting', 'Machines', 'Tooling']
  .map((val, index) => ({ val, cate_id_0: index + 1 }))

/** What a product's category is called, level by level; nothing when there is none. */
export function categoryNames(edition: Edition, [first, ...deeper]: (string | number)[]): string[] {
  // One level is all there is, so deeper ids are ignored, and an unknown id gives an empty list.
  if (edition === 'en')
    return internationalCategories.filter(({ cate_id_0 }) => cate_id_0 === Number(first)).map(({ val }) => val)
  let level = productCategories.zh
  const names: string[] = []
  // Each id is looked for only among the children of the one before. So 1, 10, 11 gives 原材料, 薄膜,
  // 保护膜, while 1, 0, 0 stops after 原材料 because ids start at 1.
  for (const id of [first, ...deeper]) {
    const node = level.find(node => node.id === Number(id))
    if (!node)
      break
    names.push(node.title)
    level = node.children
  }
  return names
}

/** The ids that lead to the category with this name. */
export function categoryIds(edition: Edition, name: string) {
  if (edition === 'en')
    return { cate_id_0: internationalCategories.find(({ val }) => val === name)!.cate_id_0, cate_id_1: 0, cate_id_2: 0 }
  // Only leaves are compared, and the first with the title wins: 保护膜 gives 1, 10 and 11. The title
  // of a first or second level, such as 其他, ends in the error below.
  for (const top of productCategories.zh) {
    for (const middle of top.children) {
      const leaf = middle.children.find(({ title }) => title === name)
      if (leaf)
        return { cate_id_0: top.id, cate_id_1: middle.id, cate_id_2: leaf.id }
    }
  }
  throw new Error(`no category ${name}`)
}
