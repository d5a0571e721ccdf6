import { chen, deng, dong, liang, lin, wu } from '../people/seeds'

type Line = [from: number, hours: number, content: string]

/** What has been said before; the last conversation is the latest, and its last line unread. */
export const conversations: Line[][] = [
  [
    [liang, 200, '陈总，您要的泡棉双面胶有现货，0.15和0.2两种厚度。'],
    [chen, 199, '0.15的先寄两卷过来试试。'],
    [liang, 198, '好，今天发出。'],
  ],
  [
    [chen, 96, '你们的圆刀机现在交期多久？'],
    [dong, 95, '标准十二工位现货，选配CCD的话四周。'],
    [dong, 95, '欢迎带料来试机。'],
    [chen, 90, '下周三过去。'],
  ],
  [
    [deng, 70, '林经理，导电布的报价单方便更新一下吗？'],
    [lin, 69, '可以，下午发您。'],
  ],
  [
    [wu, 26, '陈总，昨天那批背胶客户已经验收了。'],
    [chen, 25, '辛苦了👍'],
  ],
  [
    [chen, 30, '林经理您好，缓冲泡棉的样品今天寄出，顺丰明天到。'],
    [lin, 27, '好的，收到后安排装机测试。'],
    [lin, 2, '样品测试通过了，首批五万片什么时候可以交？'],
  ],
]
