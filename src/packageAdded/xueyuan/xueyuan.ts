/*
 * Holds the stages of a course as fixed Chinese text, next to the post request `baoming`. The
 * stages come with the code and not from the server, so a change of the course is a change of this
 * data.
 */
import { post } from '@/utils/script/table'

export const auth = {
  baoming: post('/api/v3.common/baoming', 'toast', { adds: true }),
}

interface Stage {
  /**
   * The position is written out by hand here and again in `net`: the third stage has '第三阶段' and
   * '三'. A stage put in between means renumbering both fields in those after it.
   */
  name: string
  /** its numeral */
  net: string
  skills: string
  problems: string[]
  /**
   * From three to six topics. Some, such as '蚀刻刀模', stand in two stages, so a topic alone doesn't
   * identify its stage.
   */
  contents: string[]
}

/** The course, stage by stage. */
export const stages: Stage[] = [
  {
    name: '第一阶段',
    net: '一',
    skills: '了解什么是模切，掌握影响模切的主要因素、行业的区域分布和服务领域。',
    problems: ['刚入行，听不懂同事和客户说的行话。', '不清楚模切产品用在哪里、客户在哪里。'],
    contents: ['模切的定义和主要因素', '区域分析及服务领域', '模切行业的特点'],
  },
  {
    name: '第二阶段',
    net: '二',
    skills: '掌握打样的方法，并能保证样品的品质。',
    problems: ['样品反复修改，客户迟迟不确认。', '样品合格，量产时却做不出同样的品质。'],
    contents: ['打样的目的和流程', '打样的重要性', '样品的品质保证'],
  },
  {
    name: '第三阶段',
    net: '三',
    skills: '认识常用原材料，会计算材料米数，了解刀模的制作。',
    problems: ['1）材料种类多，不知道怎样选择和替代。', '2）用料算不准，报价偏高或者亏本。'],
    contents: ['认识原材料', '材料米数的计算', '材料应用举例', '蚀刻刀模', '各类刀模的比较', '刀模的制作'],
  },
  {
    name: '第四阶段',
    net: '四',
    skills: '掌握各类刀模的优缺点和制作方法，能为产品选对刀模。',
    problems: ['1）刀模寿命短，换刀频繁，成本居高不下。', '2）精度达不到图纸要求，找不出原因。'],
    contents: ['认识刀模', '激光刀模', 'QDC刀模', '蚀刻刀模', '各类刀模的比较', '刀模的制作'],
  },
  {
    name: '第五阶段',
    net: '五',
    skills: '能够操作各类模切设备，完成调机和日常保养。',
    problems: ['1）调机时间长，废料多，交期总是赶不上。', '2）设备选型没有把握，买回来用不好。'],
    contents: ['圆刀多工位模切机', '平刀模切机', 'CCD自动定位高性能QDC模切机', '设备的应用和发展'],
  },
  {
    name: '第六阶段',
    net: '六',
    skills: '掌握各类产品的模切工艺，能独立评审图纸、设计工艺。',
    problems: ['1）溢胶、毛边、排废断带反复出现。', '2）多层材料贴合偏位、起泡。', '3）拿到图纸不知道从哪一步做起。'],
    contents: ['常见工艺问题的处理', '材料组合与实例', '图纸的工艺评审'],
  },
]
