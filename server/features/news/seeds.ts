/*
 * Supplies the starting content of the news in Chinese and English: the categories, the articles
 * and what readers say about them. The small markup helpers run while the module loads and turn
 * headings, lists and tables into HTML strings, which become parts of an article's body. news.ts
 * then walks the seeds of each edition, has bodyOf join each body around a photo, and adds
 * comments from talks to the first article and from remarks to the others. Position therefore
 * carries meaning: reordering the seeds changes the read counts and the comments an article gets.
 */
import type { Subject } from '../../pictures'
import type { Edition } from '../../replies'

/**
 * The cat_id of a seed must be listed here under the same edition, because row() in news.ts
 * searches only that edition's list and counts on a hit. The seed that starts with 4 in the
 * Chinese list gets 材料行情 with its two colours; 14 in the English list gets Materials with the same
 * pair. The ids do not overlap between editions, so 4 under English would find nothing. The
 * Chinese categories 7 and 99 have no English counterpart. Before removing an entry, move the
 * seeds that use it; getCategory also hands these lists out whole, in this order.
 */
export const categories: Record<Edition, { id: number, cat_name: string, bgcolour: string, colour: string }[]> = {
  zh: [
    { id: 1, cat_name: '行业动态', bgcolour: '#e8f1ff', colour: '#1b57b0' },
    { id: 2, cat_name: '企业新闻', bgcolour: '#ffece7', colour: '#c81c05' },
    { id: 3, cat_name: '工艺技术', bgcolour: '#e6f6ef', colour: '#0c6b4a' },
    { id: 4, cat_name: '材料行情', bgcolour: '#fff0dd', colour: '#a04600' },
    { id: 5, cat_name: '设备资讯', bgcolour: '#f0ebfd', colour: '#5b3bb0' },
    { id: 6, cat_name: '展会活动', bgcolour: '#fdeaf3', colour: '#a81d63' },
    { id: 7, cat_name: '政策法规', bgcolour: '#eaeef2', colour: '#3c5068' },
    { id: 99, cat_name: '招商动态', bgcolour: '#e4f5f8', colour: '#0b6476' },
  ],
  en: [
    { id: 11, cat_name: 'Industry', bgcolour: '#e8f1ff', colour: '#1b57b0' },
    { id: 12, cat_name: 'Companies', bgcolour: '#ffece7', colour: '#c81c05' },
    { id: 13, cat_name: 'Technology', bgcolour: '#e6f6ef', colour: '#0c6b4a' },
    { id: 14, cat_name: 'Materials', bgcolour: '#fff0dd', colour: '#a04600' },
    { id: 15, cat_name: 'Machines', bgcolour: '#f0ebfd', colour: '#5b3bb0' },
    { id: 16, cat_name: 'Trade fairs', bgcolour: '#fdeaf3', colour: '#a81d63' },
  ],
}

/** The photo stands behind the first paragraph. */
export function bodyOf([first, ...more]: string[], photo: string): string {
  // The first character decides: a string that starts with '<' counts as finished markup and
  // passes unchanged, and anything else is wrapped in a p element. This keeps headings, lists and
  // tables out of paragraphs, where HTML does not allow them and a browser would close the
  // paragraph early. A space before the '<' is enough to get the string wrapped. Text goes in as
  // HTML without conversion, so a sentence with a literal ampersand or less-than sign needs the
  // entity, above all at its start, where the sign would also cost it the paragraph.
  const paragraph = (text: string) => text.startsWith('<') ? text : `<p>${text}</p>`
  // The body needs at least one string, since paragraph(first) fails on undefined. With exactly
  // one, more is empty, the join gives an empty string and the article ends with the photo. The
  // foam tape test in English has three parts and comes out as paragraph, photo, table, paragraph.
  // The photo address goes into the query string as it is, so it must not contain an ampersand or
  // a quotation mark. The separators are written as entities because they stand inside an HTML
  // attribute; the browser turns them back into plain ampersands. Joining with an empty string
  // avoids the commas an array would otherwise leave between the parts.
  return `${paragraph(first)}<p><img src="/timthumb.php?src=${photo}&amp;w=720&amp;h=440&amp;zc=1" alt=""></p>${more.map(paragraph).join('')}`
}

/**
 * The result starts with '<', which is how bodyOf recognises it, so a heading must be a body part
 * of its own. Glued to the end of a sentence, it would land inside that sentence's paragraph. It
 * should not be the first part either, because the photo would then separate it from its text.
 * This constant and list must stay above newsSeeds: the seeds call them while the module loads,
 * and a const used before its line has run throws a ReferenceError. The English graphite article
 * writes the same h3 element by hand, with the same effect.
 */
const heading = (text: string) => `<h3>${text}</h3>`
/**
 * Takes the items as separate arguments and returns one string, so a list of five points is still
 * a single part of the body. That matters for the layout: as a first part it would stand before
 * the photo, and the sentence introducing it would be missing there. For two items the result is a
 * ul element with two li elements and nothing between them, since the join adds no commas. Items
 * are inserted as HTML like the paragraphs, so the same rule for literal signs holds. Without
 * items it gives an empty ul.
 */
const list = (...items: string[]) => `<ul>${items.map(item => `<li>${item}</li>`).join('')}</ul>`

/**
 * The first array is the heading row and the others are data rows, so the order of the arguments
 * matters. The number of cells is not compared: a row that is one cell short still compiles, and
 * its later values slip under the wrong headings. The Chinese price table, for example, has six
 * headings and five rows of six cells each. A heading row alone gives a table with an empty body,
 * while a call without arguments fails, because head is then undefined. Being a function
 * declaration, it is hoisted and could stand below the seeds, unlike heading and list.
 */
function table(...[head, ...rows]: string[][]) {
  // Builds one row for either part of the table; tag names the cell element and is used for both
  // its opening and its closing tag. With 'td' and the cells '25微米' and '88' it gives a tr holding
  // two td elements, and with 'th' the same row as headings. Cells are strings and not numbers, so
  // units, signs and formats such as '+3%' or '$13,200' appear as typed. An empty string still
  // produces a cell, which is the way to leave a gap without shifting the columns after it.
  const line = (tag: string, cells: string[]) => `<tr>${cells.map(cell => `<${tag}>${cell}</${tag}>`).join('')}</tr>`
  // The heading row goes into thead and the rest into tbody, both built by line() so that they
  // cannot differ in structure. The string begins with the table element itself, and bodyOf relies
  // on that to leave it unwrapped; text or a space put in front would place the table inside a
  // paragraph. The rows are joined without a separator, because stray commas between tr elements
  // would show up as text on the page.
  return `<table><thead>${line('th', head)}</thead><tbody>${rows.map(row => line('td', row)).join('')}</tbody></table>`
}

/**
 * Only the positions count: news.ts unpacks the tuple in this order, and the labels here merely
 * document it. The compiler catches less than one might expect, since category and hours are both
 * numbers, and title, summary, author and body are all strings. An article without an author needs
 * an empty string in that place. If it is left out, the first paragraph silently becomes the
 * author, and with a single paragraph the body is then empty and bodyOf throws. The body itself
 * may be empty as far as the type goes, but not for bodyOf.
 */
type NewsSeed = [category: number, hours: number, picture: Subject, title: string, summary: string, author: string, ...body: string[]]

/**
 * Keep each edition sorted by hours, smallest first. The first entry is treated as the newest
 * article and receives the whole of talks, which speaks of graphite prices and twelve days'
 * delivery, so a new first entry needs new talks too. The others take remarks by position modulo
 * 4: entry 5 gets group 1, which is empty, and entry 6 gets group 2. Inserting an article shifts
 * the groups of those after it. The hours count back from the moment news() runs, so the articles
 * keep their age relative to each start. The news test also depends on the number of English
 * entries and of those in category 99.
 */
export const newsSeeds: Record<Edition, NewsSeed[]> = {
  zh: [
    [4, 2, 'graphite', '人工石墨膜本月报价出炉：薄规格持平，厚规格上调3%', '25微米以下规格供应充足，70微米以上因烧结产能紧张小幅上涨，模切厂备货建议以两周用量为宜。', '', '进入本月，人工石墨膜的供需出现分化。手机用的25微米及以下规格产能充足，多数厂家维持上月报价；用于平板和笔记本的70微米以上规格，受烧结炉检修影响，交期普遍延长到十二天。', heading('本月参考价'), table(['规格', '导热系数', '上月(元/平方米)', '本月(元/平方米)', '涨跌', '交期'], ['17微米', '1900 W/mK', '96', '96', '持平', '3天'], ['25微米', '1700 W/mK', '88', '88', '持平', '3天'], ['40微米', '1500 W/mK', '102', '103', '+1%', '7天'], ['70微米', '1200 W/mK', '134', '138', '+3%', '12天'], ['100微米', '1000 W/mK', '168', '173', '+3%', '12天']), '东莞一家模切厂的采购负责人表示，厚规格的订单多集中在月底，现在锁价比较划算；薄规格则不必多备，放久了卷边反而影响贴合良率。', heading('备货建议'), list('薄规格按周下单，控制库存', '厚规格提前两周锁定交期', '新项目先确认包边方式，再谈单价'), '以上价格为珠三角含税参考价，不含模切加工费，实际成交以双方合同为准。'],
    [3, 4, 'die', '排废断带怎么办？老师傅总结的五个检查点', '圆刀排废断带，八成问题出在刀深、走纸角度和张力上。按顺序检查，半小时内基本能恢复生产。', '模切工艺圈', '排废断带是圆刀机上最常见的停机原因。很多新手一断就加大张力，结果越拉越断。干了二十年的调机师傅建议，按下面的顺序来查。', list('看刀深：底纸上只该有一道轻压痕，切透了就必断', '看角度：废料边越窄，剥离角度越要小', '看张力：从低往高加，废料绷直即可', '看胶：胶层太厚或没熟化，废料会把产品带起来', '看排版：转角处加一毫米圆角，受力就均匀了'), '如果五项都没问题，再检查刀辊两端的压力是否一致。一头高一头低，断点总会落在同一侧。', '把每次断带的位置记在工单上，一周后就能看出规律。'],
    [1, 6, 'workshop', '上季度模切订单同比增长12%，新能源类占比首次过三成', '平台数据显示，电池绝缘、隔热和缓冲类订单增长最快，传统手机辅料订单保持平稳。', '', '根据平台上季度的订单统计，模切加工需求同比增长12%。其中新能源类订单占比达到31%，首次超过三成，主要集中在电芯间隔热垫、绝缘片和缓冲泡棉。', '从地区看，珠三角仍占一半以上，长三角增长最快。订单的单笔数量在变小，交期要求却更短：要求一周内交首批的订单，从去年的四成上升到了五成半。', '业内人士认为，能快速打样、能提供完整检测报告的中小模切厂，今年拿到新客户的机会明显更多。'],
    [2, 8, 'building', '东莞一模切厂新厂房投产，千级无尘车间增至三千平方米', '新增十二条圆刀线，主打车载显示和电池辅料，计划三个月内招聘八十名一线员工。', '东莞制造观察', '上周五，位于长安镇的一家模切企业新厂房正式投产。新厂房共三层，千级无尘车间由原来的一千一百平方米扩大到三千平方米。', '企业负责人介绍，新增的十二条圆刀线都带在线视觉检测，不良品会自动标记并剔除，每班可少用四名检验员。多出来的人手将转到打样组，样品交期从三天缩短到一天半。', '公司目前正在招聘调机师傅、品质检验员和业务跟单，有经验者优先。'],
    [5, 22, 'press', '伺服追标圆刀机降价，十二工位机型进入六十万元区间', '国产伺服和控制系统成熟后，高精度圆刀机的价格比两年前低了近两成，中小厂开始换机。', '', '两年前，一台十二工位的伺服追标圆刀机要七十五万元左右。今年以来，几家设备厂先后把价格调到六十万元出头，精度仍保持在正负0.05毫米。', '设备厂销售人员说，降价主要来自国产伺服电机和控制系统，占整机成本的比例从四成降到了三成。', heading('买新机还是二手？'), '如果产品公差在0.1毫米以内，建议买新机；只做双面胶和保护膜，车况好的三年内二手机更划算，但要先看刀座磨损和丝杆间隙。'],
    [6, 24, 'event', '华南模切与功能材料展5月开幕，观展登记今起开放', '四百多家材料、设备和加工企业参展，现场设打样区，凭登记码可免费入场并领取展商名录。', '', '华南模切与功能材料展将于5月18日至20日在东莞举行。今年的展览面积比去年扩大三成，设材料、设备、刀模和加工四个展区。', '展会首次设置现场打样区：带上图纸，两小时内可以拿到样品。同期还有六场公开课，内容包括圆刀排废、石墨包边和无尘车间管理。', '观展登记从今天起开放，登记后凭二维码免费入场。外地观众可以预约从高铁站到展馆的接驳车。'],
    [3, 27, 'tape', '泡棉胶压缩率选多少？车载屏贴合的三组实测数据', '同样1毫米厚，压缩30%和50%的密封效果差别很大。三家材料的实测结果供结构工程师参考。', '功能材料实验室', '车载屏的边框缝隙越做越窄，泡棉胶选硬了会顶屏，选软了又漏光进灰。我们把三款1毫米泡棉胶放进85度高温箱，测了七十二小时后的回弹。', table(['材料', '压缩30%后回弹', '压缩50%后回弹', '防尘等级'], ['聚氨酯泡棉', '96%', '91%', '5级'], ['丙烯酸泡棉', '93%', '84%', '6级'], ['聚乙烯泡棉', '88%', '71%', '5级']), '结论是：缝隙均匀的结构用丙烯酸泡棉更密封；缝隙公差较大时，选回弹好的聚氨酯泡棉，压缩率控制在三到四成。'],
    [7, 30, 'report', '出口包装新规明年执行，胶粘制品要补哪些检测报告', '涉及欧洲客户的模切件，需提供更完整的有害物质声明。建议现在就向上游材料商索要报告。', '外贸合规通', '从明年起，出口到欧洲的电子辅料包装将执行新的有害物质要求。模切厂作为加工方，需要向客户提供每一层材料的声明。', list('胶带和泡棉：限用物质检测报告', '保护膜：高关注物质声明', '离型纸：可回收标识说明'), '检测一次大约要七个工作日。几位外贸经理建议，先把用量最大的十种材料整理出来，直接向材料厂索要最新报告，比自己送检省钱。'],
    [4, 47, 'film', '离型膜供应趋紧，部分型号交期延长至二十天', '原膜厂检修叠加光学订单回升，50微米和75微米离型膜最紧张，多家涂布厂暂停接新单。', '', '近两周，离型膜的交期明显变长。原因有两个：两家原膜厂同时检修，光学胶订单又比预期回升得早。', '目前50微米和75微米规格最紧，部分涂布厂已暂停接新客户的订单。模切厂如果可以改用100微米，交期能控制在一周内，成本每平方米增加约0.3元。', '预计下月中旬检修结束后，供应会逐步恢复。'],
    [99, 50, 'building', '惠州产业园推出模切专区，首年租金减半', '园区配套危废处理和集中供气，适合三千平方米以内的中小模切厂，首批开放二十个单元。', '', '惠州一处电子材料产业园近日推出模切专区，首批开放二十个标准单元，面积从八百到三千平方米，层高六米，楼面承重每平方米一吨。', '入驻企业首年租金减半，第二年七五折。园区统一提供压缩空气和危废处理，环评由园区协助办理，一般两个月内可以投产。', '园区距离主要的手机和电池工厂都在一小时车程内，有意向的企业可以预约实地参观。'],
    [1, 52, 'store', '辅料采购转向小批量多批次，模切厂如何算好换线账', '单笔订单变小，换线次数翻倍。把换线时间算进报价，才能知道哪些单真的赚钱。', '模切工艺圈', '过去一个型号能连续做三天，现在一天要换四次线。订单总量没有少，利润却薄了，问题往往出在换线上。', '以一条八工位圆刀线为例，一次换线平均四十分钟，加上调机废料，成本在三百元左右。单笔不足五千片的订单，换线成本就占了加工费的两成。', '比较可行的做法是：同材料的订单排在同一天，刀模提前挂好，报价时把换线费单独列出来。客户看得懂，也更愿意合并下单。'],
    [2, 55, 'foam', '气凝胶隔热垫量产提速，佛山企业拿下两家电池厂订单', '新产线把单片包封时间从九秒降到四秒，月产能提升到三百万片。', '新能源材料网', '佛山一家材料企业宣布，其气凝胶隔热垫的第二条产线已经量产，月产能由一百二十万片提升到三百万片。', '隔热垫放在电芯之间，防止一颗电芯过热后波及旁边的电芯。气凝胶容易掉粉，包封是最慢的一步。新产线改用连续热封，单片时间从九秒降到了四秒。', '公司同时在寻找华东地区的模切合作厂，负责裁切和背胶。'],
    [5, 72, 'press', '在线视觉检测值不值得装？三家工厂算了一笔账', '一套设备八到十二万元，节省的人工和退货损失大约十个月回本，前提是产品型号不要换得太勤。', '', '三家不同规模的模切厂，分别装了在线视觉检测。我们请他们把账摊开来算。', table(['工厂', '投入', '每月节省人工', '每月减少退货', '回本时间'], ['八条线，手机辅料', '96万元', '6.4万元', '3.1万元', '10个月'], ['三条线，车载', '33万元', '1.6万元', '2.2万元', '9个月'], ['两条线，杂单', '18万元', '0.5万元', '0.4万元', '20个月']), '差别主要在换型号的次数。每换一次都要重新建模板，杂单多的工厂，设备有三分之一的时间在等调试。'],
    [6, 75, 'event', '模切工艺公开课本周六开讲，主题：石墨片包边', '免费报名，限八十人。现场演示单边、双边和整体包边，可带自己的样品请老师傅看。', '', '本周六下午两点，模切工艺公开课将在东莞长安开讲，主题是石墨片包边。', '石墨片切开后边缘容易掉粉，掉在电路板上会造成短路。讲师会现场演示三种包边方式，并比较各自的成本和良率。', '课程免费，限八十人。可以带上自己的样品，课后有一小时答疑。'],
    [3, 78, 'insulator', '绝缘片折弯发白开裂，换材料之前先试试这三招', '多数开裂不是材料问题，而是压痕深度和折弯方向不对。', '老麦说模切', '麦拉片和聚碳酸酯片折弯后发白，很多人第一反应是换材料。其实先看这三点，能省下一次重新送样。', list('压痕深度控制在厚度的一半，不要贪深', '折弯线尽量与材料拉伸方向垂直', '冬天先把材料放在车间回温四小时'), '三点都做到仍然开裂，再考虑换更韧的材料，或者把折弯半径放大到厚度的两倍。'],
    [4, 98, 'copper', '铜箔价格回落，导电布报价有望下调', '国际铜价连跌三周，铜箔加工费保持稳定，导电布厂预计月底调整报价。', '有色金属日报', '受国际铜价回落影响，电子用铜箔本周每公斤下降约1.8元，加工费保持稳定。', '导电布和导电泡棉的价格通常滞后两到三周。两家导电布厂表示，月底会根据库存调整报价，预计下调2%到4%。', '近期有屏蔽材料需求的工厂，可以先签框架协议，把单价与铜价挂钩。'],
    [7, 101, 'report', '中小企业设备更新补贴细则公布，圆刀机在列', '符合条件的企业最高可获设备投资额15%的补贴，申报截至下月底。', '', '新一轮中小企业设备更新补贴细则已经公布，印后加工和模切设备在支持范围内。', '申报企业需要成立满两年、设备投资额不低于三十万元。补贴比例为10%到15%，单家企业最高一百万元。二手设备不在补贴范围内。', '申报材料包括购置合同、发票和付款凭证，截止时间为下月底。'],
    [2, 104, 'pads', '硅胶脚垫老厂转型，靠小程序接单三个月多出四十家客户', '从只做代工到自己接单，苏州一家二十人的小厂怎样找到新客户。', '苏南小厂故事', '这家小厂在苏州做了十五年硅胶脚垫，过去九成订单来自两家贸易公司。去年其中一家停业，厂里的机器停了一半。', '老板的女儿把常用的六十种脚垫拍了照，写清尺寸、硬度和起订量，放到网上。头一个月只来了三个询价，她每个都在十分钟内回复，并且当天寄样。', '三个月后，新客户有了四十家。单子都不大，但是付款快，不压货。'],
    [1, 123, 'film', '折叠屏手机带动保护膜需求，超薄规格良率仍是难点', '单机用膜量是直板手机的两倍多，30微米以下的膜最难切，良率普遍在八成左右。', '', '折叠屏手机的出货量继续增长。每台手机在生产过程中要用到七到九片保护膜，是直板手机的两倍多。', '其中最难做的是30微米以下的超薄膜。膜太软，排废时容易起皱，多数工厂的良率在八成左右。有工厂改用双层载带，把良率提高到了九成二，但每片成本增加三分钱。'],
    [99, 126, 'workshop', '赣州招商考察团下周到东莞，重点对接电子辅料企业', '考察团带来标准厂房和用工补贴政策，可安排一对一洽谈。', '', '赣州招商考察团将于下周三到东莞，与电子辅料、模切和包装企业座谈。', '当地目前有六万平方米标准厂房可以直接入驻，前三年免租，新招员工满半年每人补贴一千元。', '想参加洽谈的企业请提前报名，考察团可以安排专车实地看厂房。'],
    [5, 129, 'die', '刀模用多久该修？按米数记录比凭感觉更省钱', '雕刻刀一般在三十万米左右出现毛边。提前修磨，一把刀可以多用三次。', '刀模技术交流', '不少工厂等到产品出毛边才换刀，这时刀口往往已经崩了，只能重做。', '建议给每把刀建一张卡，记录累计米数和切的材料。切保护膜的雕刻刀，三十万米左右送修；切泡棉和石墨的，二十万米就该检查。', '按时修磨的刀可以修三次，每次费用只有新刀的两成半。'],
    [3, 148, 'graphite', '石墨与铜箔复合散热片：贴合气泡的来源与对策', '气泡多半来自铜箔表面的油污和贴合角度，先清洁再调角度，比加大压力有效。', '热管理工程师', '石墨加铜箔的复合散热片，既导热又有强度，但贴合时很容易起泡。', '第一步检查铜箔有没有油污。用无尘布擦过还有痕迹的，要先过一遍清洁辊。第二步把贴合角度调到三十度以内，让空气从一侧排出。', '很多人习惯加大压力，结果石墨被压裂，导热系数反而下降。'],
    [6, 152, 'event', '上海薄膜与胶带展落幕，可回收材料成为焦点', '无溶剂胶、可回收离型膜和生物基泡棉最受关注，不少买家现场要样。', '', '为期三天的上海薄膜与胶带展昨天落幕。今年谈得最多的不是价格，而是能不能回收。', '可回收离型膜、无溶剂胶和生物基泡棉的展位前一直有人排队要样。不过多数产品的价格还比普通材料高两到三成，大批量使用的仍以出口订单为主。'],
    [4, 156, 'foam', '泡棉原料小幅上涨，聚氨酯类月底前仍有低价库存', '上游原料涨幅约4%，多数厂家库存可以用到月底，下月新订单将执行新价。', '泡棉在线', '聚氨酯原料本周上涨约4%。泡棉厂的库存普遍还够用三周，月底前的订单大多可以按旧价执行。', '聚乙烯类泡棉价格没有变化。对于两种材料都能用的缓冲件，可以趁现在让客户重新确认一次材料。'],
  ],
  en: [
    [14, 3, 'graphite', 'Graphite film prices: thin grades stable, thick ones up 3%', 'Film of 25 microns and under is easy to get. Grades of 70 microns and up take twelve days because two furnaces are down for maintenance.', '', 'The market for synthetic graphite film is moving in two directions this month. Thin grades for phones are in good supply, while thicker ones for tablets and laptops have become scarce.', '<h3>Reference prices</h3>', table(['Grade', 'Conductivity', 'Last month (USD/sqm)', 'This month (USD/sqm)', 'Lead time'], ['17 microns', '1900 W/mK', '13.4', '13.4', '3 days'], ['25 microns', '1700 W/mK', '12.3', '12.3', '3 days'], ['70 microns', '1200 W/mK', '18.7', '19.3', '12 days'], ['100 microns', '1000 W/mK', '23.5', '24.2', '12 days']), 'Buyers in Bac Ninh advise ordering thick grades two weeks ahead and keeping only a week\'s supply of thin film: the edges curl when it is stored too long.', 'Prices are for orders over 500 square meters and don\'t include cutting.'],
    [13, 7, 'die', 'Waste strip keeps tearing? Check these five things first', 'Most tears come from cutting depth, peeling angle or tension. Check them in this order, and the press is usually running again within half an hour.', 'Rotary Notes', 'A torn waste strip is the most common reason for downtime on a rotary press. Many operators respond by raising the tension, which makes it tear even sooner.', list('Depth: the liner should show a light mark, never a cut', 'Angle: the narrower the strip, the flatter it should peel', 'Tension: start low and stop as soon as the strip is taut', 'Adhesive: a thick or uncured layer pulls the parts up with the waste', 'Layout: a radius of 1 mm in every corner spreads the force'), 'If all five are fine, compare the pressure at both ends of the cylinder. If one end is higher, the strip always tears on the same side.'],
    [11, 20, 'workshop', 'Orders for battery parts in Vietnam have doubled in a year', 'Insulation, thermal pads and foam for battery packs now make up a quarter of all die-cutting orders on the platform.', '', 'Orders for battery parts have doubled within a year. They now make up 26% of all orders on the platform, up from 14% a year ago.', 'Most of them come from Hai Phong and Bac Ninh. Quantities are smaller than for phones, but buyers are more loyal: three out of four ordered again within two months.', 'Factories that can show test reports for every layer have a clear advantage.'],
    [12, 26, 'building', 'Hanoi converter opens a 1,200-square-meter clean room', 'Eight new rotary lines, all with cameras. The company is hiring forty operators and quality inspectors.', 'Hanoi Industry Weekly', 'A converter of tapes and films in Dong Anh has opened its new clean room, with 1,200 square meters of class 1000 space and eight rotary lines.', 'Every line has a camera that marks faulty parts. Samples are ready two days after a drawing arrives.', 'The company is looking for forty operators and quality inspectors. Training takes three weeks and is paid.'],
    [16, 44, 'event', 'Hanoi Cutting Expo on 18 May: registration is open', 'Two hundred exhibitors, a sample shop and six free lectures. Admission is free for visitors who register online.', '', 'The Hanoi Cutting Expo takes place from 18 to 20 May. Two hundred exhibitors will show materials, machines and dies.', 'Bring a drawing and the sample shop will cut it while you wait. Six lectures, in Vietnamese and English, cover rotary cutting, graphite and clean rooms.'],
    [15, 50, 'press', 'Servo presses cost a fifth less than two years ago', 'Twelve stations and 0.05 mm accuracy now cost about 85,000 dollars. Used presses are worth a look for simple tapes.', '', 'Two years ago a servo press with twelve stations cost about 105,000 dollars. Today three makers offer one for 85,000.', 'The accuracy is the same, 0.05 mm. The savings come from cheaper drives and controls.', 'For plain tapes and protective films, a used press is often good enough. Check the die seats for wear first.'],
    [13, 68, 'tape', 'How much should foam tape be compressed? Three tests', 'At 30%, nearly every foam recovers. At 50%, the differences are large, and so is the risk of dust behind the display.', 'Materials Lab', 'We kept three 1 mm foam tapes compressed at 85 °C for three days and measured how much they recovered.', table(['Foam', 'After 30%', 'After 50%', 'Dust class'], ['Polyurethane', '96%', '91%', '5'], ['Acrylic', '93%', '84%', '6'], ['Polyethylene', '88%', '71%', '5']), 'Acrylic foam seals best where the gap is even. Where it varies, use polyurethane and compress it by a third.'],
    [11, 74, 'report', 'New rules for exports to Europe: which reports you need', 'Starting next year, every layer of an adhesive part needs a declaration. Ask your suppliers for theirs now.', 'Export Desk', 'Starting next year, buyers in Europe will ask for a declaration for every layer of an adhesive part.', list('Tapes and foams: report on restricted substances', 'Protective films: declaration on substances of very high concern', 'Liners: recycling instructions'), 'Lab tests take about seven business days. Material makers often have the reports already and will send them free of charge.'],
    [14, 92, 'film', 'Release film is scarce: up to twenty days for 50 microns', 'Two plants are down for maintenance at the same time. Anyone who can use 100-micron film gets it within a week.', '', 'Release film of 50 and 75 microns has become scarce. Two plants that make the base film are down for maintenance at the same time.', '100-micron film is available within a week and costs about four cents more per square meter. Supply should be back to normal by the middle of next month.'],
    [12, 98, 'foam', 'Aerogel pads: new line seals a pad in four seconds', 'The maker has more than doubled its output and is looking for converters in northern Vietnam.', 'Battery Materials', 'Aerogel pads keep the heat of a failing cell away from its neighbors. The material sheds dust and has to be sealed, which used to take nine seconds per pad.', 'A new line does it in four. The maker now produces three million pads a month and is looking for converters to cut them and add adhesive.'],
    [15, 116, 'press', 'Do inspection cameras pay off? Three factories open their books', 'They pay for themselves in nine to twenty months, depending on how often the product changes.', '', 'Three factories told us what their inspection cameras cost and how much they save.', table(['Factory', 'Cost', 'Saved per month', 'Pays off after'], ['Eight lines, phones', '$134,000', '$13,200', '10 months'], ['Three lines, cars', '$46,000', '$5,300', '9 months'], ['Two lines, mixed', '$25,000', '$1,250', '20 months']), 'Each new product needs a new template. Where products change every day, the cameras sit idle a third of the time.'],
    [13, 122, 'insulator', 'White creases in bent insulation: three things to try', 'Before you switch materials, check the depth and direction of the crease.', 'Rotary Notes', 'Insulation sheets that turn white or crack when bent are often sent back to the supplier. In most cases, the crease is to blame.', list('Make the crease no deeper than half the thickness of the sheet', 'Bend at a right angle to the direction in which the film was stretched', 'Let cold material warm up for four hours'), 'If it still cracks, double the radius of the bend.'],
    [16, 140, 'event', 'Tape and film fair ends: everyone was asking about recycling', 'Recyclable liners and solvent-free adhesives drew the crowds. Prices are still a quarter higher.', '', 'The talk of this year\'s fair was not price but what happens to the waste. There were lines at every booth with recyclable liners or solvent-free adhesives.', 'They still cost about a quarter more than standard materials, so most orders come from exporters.'],
    [14, 146, 'copper', 'Copper foil is getting cheaper, and shielding fabric will follow', 'Copper prices have fallen for three weeks. Makers of conductive fabric expect to lower theirs at the end of the month.', 'Metals Today', 'Copper prices have fallen for three weeks in a row, and so has foil for electronics. Conductive fabric usually follows after two or three weeks.', 'If you need shielding material soon, agree on a price tied to that of copper.'],
    [15, 164, 'die', 'When to regrind a die: count meters, not complaints', 'A die that is reground in time can be reused three times, each time for a quarter of the price of a new one.', 'Die Makers Forum', 'Many factories replace a die only when the parts show burrs. By then the edge is often chipped and can\'t be saved.', 'Keep a card for each die and write down how many meters it has run. After 300,000 meters of film, or 200,000 of foam or graphite, send it in.'],
    [11, 170, 'store', 'Small orders, many changes: what a changeover really costs', 'Forty minutes and some waste: under 5,000 pieces, the changeover eats up a fifth of the price.', '', 'A press that used to run the same part for three days now changes over four times a day. Each change takes forty minutes and costs about 45 dollars, waste included.', 'Group orders by material, prepare the dies the day before, and list the changeover as a separate item in the quotation. Buyers understand it and often order more at once.'],
    [12, 188, 'pads', 'Maker of silicone feet finds forty new customers online', 'Sixty products, clear photos and a reply within ten minutes: how a factory with twenty people did it.', 'Small Factory Stories', 'For fifteen years, this factory depended on two trading companies. When one of them closed, half of its presses stood idle.', 'The owner\'s daughter took photos of sixty products and put them online with size, hardness and minimum order. She answers each question within ten minutes and sends samples the same day.', 'After three months, it had forty new customers.'],
    [13, 194, 'graphite', 'Bubbles between graphite and copper: clean first, then press', 'More pressure cracks the graphite. Oil on the foil and a steep angle are the usual causes.', 'Thermal Engineering', 'Sheets of graphite on copper foil spread heat well, but bubbles form easily when the two are laminated.', 'Look for oil on the foil first and run it over a cleaning roller. Then laminate at an angle of less than thirty degrees so that the air can escape on one side.', 'More pressure doesn\'t help. It only cracks the graphite.'],
    [11, 212, 'film', 'Foldable phones need twice as much protective film', 'Films under 30 microns are the hard ones: on most presses, one in five is scrapped.', '', 'A foldable phone needs seven to nine protective films during production, more than twice as many as a regular one.', 'Films under 30 microns wrinkle when the waste is peeled off. A second carrier raises the yield from 80% to 92% for half a cent per piece.'],
    [14, 218, 'foam', 'Polyurethane foam: old prices until the end of the month', 'Raw materials are up 4%. Most makers still have three weeks of stock.', 'Foam Report', 'Raw materials for polyurethane foam cost 4% more than last week. Most makers have three weeks of stock and will hold their prices until then.', 'The price of polyethylene foam hasn\'t changed.'],
  ],
}

/**
 * One comment with at most one answer; without the second string, news.ts writes no reply. The
 * place in the list sets the age of the comment, at 0.9 minus a twentieth per place of the
 * article's age, while answers lie at one third of it. For the Chinese article of 2 hours, the
 * first comment is 1.8 hours old, the twelfth 0.7 and the answers about 0.67. A thirteenth comment
 * would be 0.6 hours old and so younger than its own answer, which makes twelve the limit for
 * entries with an answer. From the nineteenth on, the time would no longer lie in the past.
 */
type Talk = [said: string, answer?: string]

/** What readers say of the prices in the newest article, and what others answer. */
export const talks: Record<Edition, Talk[]> = {
  zh: [
    ['我们昨天刚拿到报价，跟文章里说的差不多。', '方便说下是哪家吗？'],
    ['写得很实在，已经转给采购了。'],
    ['70微米的确实难订，排到下个月了。', '可以试试分两批要货，我们就是这样拿到的。'],
    ['希望每个月都出一期。'],
    ['华东的价格也是这样吗？', '基本一致，运费另算。'],
    ['小厂拿不到这个价，量不够。'],
    ['有没有可以拼单的？', '我这边每周有一批，可以私信我。'],
    ['收藏了，月底开会用得上。'],
    ['交期写得准，我们等了整整十二天。'],
    ['表格很清楚，手机上看也方便。'],
    ['100微米的有现货推荐吗？'],
    ['包边方式影响真的很大，踩过坑。', '同感，先打样再下单。'],
  ],
  en: [
    ['We got about the same quote yesterday.', 'May I ask who from?'],
    ['Very useful, thank you.'],
    ['70 microns is sold out until next month here.', 'Try splitting the order. That worked for us.'],
    ['Please publish this every month.'],
    ['Do these prices include delivery?', 'No, ex works.'],
    ['Small factories don\'t get these prices.'],
    ['Would anyone like to order together?', 'Yes, send me a message.'],
    ['Saved for our meeting on Monday.'],
    ['Twelve days is right. That\'s exactly how long we waited.'],
    ['The table is easy to read on my phone.'],
    ['Does anyone have 100 microns in stock?'],
  ],
}

/** What can be said of any other. */
export const remarks: Record<Edition, Talk[][]> = {
  zh: [[['已经转给同事看了。']], [], [['收藏了，开会用得上。'], ['请继续更新，我们也在关注。', '同求后续。']], [['写得很实在，谢谢。']]],
  en: [[['I\'ve passed this on to my team.']], [], [['Saved for our meeting on Monday.'], ['Please keep us posted.', 'Yes, please.']], [['Good to know, thank you.']]],
}
