/*
 * Holds the starting data of the product feature as plain tables, one set for each edition. When
 * the platform is set up, `supply` walks `productSeeds`, turns each row into a product of the
 * seller it names, and adds a text from `descriptions`, looked up by the name of the first
 * category level, with `others` for names that have no entry. Those texts are partly plain with
 * line breaks and partly HTML, so whatever shows them has to take both. `units` works beyond
 * seeding: it is the list a form offers and the list a sent unit is checked against.
 */
import type { Edition } from '../../replies'

/** A seller without an enterprise stands in the older directory. */
type ProductSeed = [category: string, seller: number, name: string, model: string, specification: string, price: string, unit: string]

/**
 * The place of a row matters: its index picks the picture variants and the age, `3 + index * 9`,
 * so the first row gets 3, the second 12 and the fifth 39. A row put in between shifts both for
 * those after it; one at the end leaves the others alone. The seller must be somebody `get` finds,
 * because seeding reads the enterprise and the place from that person. Prices are strings, joined
 * to the unit for display. Use a unit from `units`, or the owner can't save the product again
 * without changing it. The tests look for several names and sellers literally.
 */
export const productSeeds: Record<'zh' | 'en', ProductSeed[]> = {
  zh: [
    ['双面胶', 1, '超薄无纺布双面胶模切圆片', 'HL-D010', '厚0.10mm，直径6-30mm', '0.02', '元/片'],
    ['石墨片', 2, '人工石墨散热片 25微米', 'YC-G25', '导热1500W/m·K，可背胶包边', '1.80', '元/片'],
    ['圆刀机', 23, '十二工位高速圆刀模切机', 'ZY-R350', '幅宽350mm，精度±0.05mm', '586000', '元/台'],
    ['泡棉', 1, '高回弹PORON泡棉密封圈', 'HL-P050', '厚0.5mm，压缩永久变形小于5%', '0.08', '元/片'],
    ['离型膜', 21, '氟素离型膜 离型力5克', 'HZ-F05', '厚50微米，幅宽1080mm', '6.50', '元/平方米'],
    ['蚀刻刀模', 19, '高精度蚀刻刀模，当天交货', 'QR-E01', '刀高0.8mm，精度±0.03mm', '180', '元/套'],
    ['手机辅料', 1, '手机中框防水背胶，整套模切', 'HL-W18', '按图纸，IP68级', '0.65', '元/套'],
    ['导电布', 2, '镍铜导电布胶带 耐弯折', 'YC-C32', '厚0.05mm，阻抗小于0.05Ω', '28', '元/平方米'],
    ['铜箔', 10, '单导铜箔胶带分条 免费裁样', 'LB-CU5', '厚18-70微米，幅宽5-1200mm', '118', '元/千克'],
    ['平刀机', 45, '二手平刀模切机，转让带刀模', 'PD-400', '幅面400×350mm，2021年出厂', '36000', '元/台'],
    ['保护膜', 1, 'PET三层保护膜，手机屏出货用', 'HL-B03', '粘性5-8克，耐温120℃', '0.05', '元/片'],
    ['美纹纸', 27, '耐高温美纹纸胶带，喷涂遮蔽', 'GB-M80', '宽20mm×长50米，150℃×30分钟不残胶', '3.20', '元/卷'],
    ['扩散膜', 31, '背光扩散膜裁切，边缘无毛刺', 'YM-D07', '雾度92%，厚0.125mm', '1.10', '元/片'],
    ['笔电辅料', 1, '笔电键盘遮光麦拉，黑色哑面', 'HL-K14', '厚0.05mm，遮光率99.9%', '0.32', '元/片'],
    ['导热硅胶', 25, '导热硅胶片 6瓦低渗油', 'MS-T60', '厚1.0mm，硬度45', '320', '元/平方米'],
    ['硅胶', 33, '食品级硅胶密封垫冲型', 'YQ-S20', '硬度50-70，耐温-40~230℃', '0.45', '元/片'],
    ['EVA', 16, 'EVA防震脚垫带强力胶', 'HD-E38', '38度，厚2-20mm', '0.06', '元/片'],
    ['圆刀模切', 1, '来料圆刀模切加工，千级无尘', 'HL-OEM', '幅宽330mm，最多九层复合', '0.03', '元/片'],
    ['电池绝缘片', 2, '动力电池PC绝缘片，折弯成型', 'YC-I43', '厚0.43mm，阻燃V-0', '0.88', '元/片'],
    ['麦拉片', 35, '麦拉绝缘片加工 带折线', 'RX-M18', '厚0.188mm，耐压4千伏', '0.21', '元/片'],
    ['减震隔音件', 29, '车门减震阻尼片，自粘异形', 'LH-Z20', '丁基胶2mm加铝箔', '4.60', '元/片'],
    ['泡棉胶', 12, '亚克力泡棉胶带，车标专用', 'LY-A08', '厚0.8mm，代替铆钉', '78', '元/卷'],
    ['分条复卷', 1, '胶带分条复卷，最窄2毫米', 'HL-S02', '原卷直径600mm以内', '0.15', '元/米'],
    ['防爆膜', 14, '平板防爆膜 AB胶高透光', 'LQ-F10', '透光率91%，落球1.2米', '2.30', '元/片'],
    ['磁性滚筒', 19, '圆刀磁性滚筒 精磨0.003', 'QR-M96', '96齿，宽350mm', '7800', '元/支'],
    ['无基材胶', 1, '光学无基材胶OCA，触控贴合', 'HL-O50', '厚50微米，透光率92%', '0.95', '元/片'],
    ['吸波材料', 2, '柔性吸波片 抗金属干扰', 'YC-X01', '厚0.1mm，13.56兆赫', '3.10', '元/片'],
    ['铝箔', 10, '铝箔麦拉复合屏蔽带', 'LB-AL3', '厚40微米，铝面导电，麦拉面绝缘', '46', '元/千克'],
    ['穿戴辅料', 1, '手表表带扣硅胶防滑贴', 'HL-V07', '厚0.3mm，肤感涂层', '0.12', '元/片'],
    ['贴合机', 23, '双工位自动贴合机 带纠偏', 'ZY-L200', '幅宽200mm，速度25米/分', '68000', '元/台'],
    ['海绵', 16, '包装内衬海绵一体成型', 'HD-H30', '密度30千克/立方米', '1.50', '元/片'],
    ['快巴纸', 35, '快巴纸绝缘垫圈，耐磨', 'RX-K05', '厚0.5mm，内径3-50mm', '0.04', '元/片'],
    ['平板辅料', 1, '平板电池拉胶，易拉无残留', 'HL-T11', '长120mm，拉伸8倍', '0.38', '元/片'],
    ['CCD检测机', 45, '二手CCD全检机，送调试', 'CD-500', '五百万像素，六十片/分', '52000', '元/台'],
    ['醋酸布胶带', 27, '醋酸布胶带模切 线圈包扎', 'GB-A25', '厚0.25mm，耐温130℃', '0.07', '元/片'],
    ['圆刀', 19, '实心圆刀设计制造含修磨', 'QR-S12', '粉末钢，可修磨六次', '4200', '元/支'],
    ['高温胶带', 1, '聚酰亚胺高温胶圆点', 'HL-K10', '直径3-20mm，耐温260℃', '0.03', '元/片'],
  ],
  en: [
    ['Foam', 37, 'High-rebound foam gasket with adhesive', 'SK-F050', '0.5 mm thick, die cut to drawing', '0.08', 'USD/piece'],
    ['Tapes', 40, 'Double-sided PET tape, 0.1 mm', 'HL-D100', '50 m rolls, slit from 5 mm', '6', 'USD/roll'],
    ['Thermal & shielding', 49, 'Artificial graphite sheet, 25 microns', 'SH-G25', '1500 W/mK, with adhesive', '0.9', 'USD/piece'],
    ['Films', 48, 'Low-tack protective film for displays', 'BA-P168', '5 grams, leaves no residue', '0.04', 'USD/piece'],
    ['Tooling', 50, 'Flexible rotary die, laser hardened', 'DP-R12', '96 teeth, for 350 mm presses', '210', 'USD/set'],
    ['Thermal & shielding', 49, 'Conductive fabric over foam', 'SH-C32', '2 x 4 mm profile', '0.6', 'USD/meter'],
    ['Tapes', 40, 'High-temperature masking dots', 'HL-M10', '3 to 20 mm, 260 °C', '0.02', 'USD/piece'],
    ['Die cutting', 37, 'Contract die cutting to drawing', 'SK-OEM', 'Up to nine layers, class 1000', '0.03', 'USD/piece'],
    ['Foam', 37, 'EVA feet with strong adhesive', 'SK-E08', '8 mm round, 2 mm thick', '0.02', 'USD/piece'],
    ['Films', 48, 'Release film, 10 grams', 'BA-R10', '50 microns, 1080 mm wide', '0.6', 'USD/sqm'],
    ['Machines', 55, 'Used rotary press, three stations, 250 mm', 'RP-250', 'Built in 2019, with magnetic cylinders', '18500', 'USD/set'],
    ['Thermal & shielding', 49, 'Copper foil grounding pad', 'SH-CU5', '18 microns, conductive adhesive', '0.05', 'USD/piece'],
    ['Tapes', 40, 'Acrylic foam tape for car badges', 'HL-A08', '0.8 mm, replaces rivets', '11', 'USD/roll'],
    ['Tooling', 50, 'Magnetic cylinder', 'DP-M96', '96 teeth, runout below 3 microns', '1100', 'USD/piece'],
    ['Films', 48, 'Diffuser film, cut to size', 'BA-D07', '0.125 mm, 92% haze', '0.15', 'USD/piece'],
    ['Thermal & shielding', 49, 'Silicone thermal pad, 6 W/mK', 'SH-T60', '1 mm thick', '45', 'USD/sqm'],
    ['Foam', 37, 'Thin foam for hinges, 0.15 mm', 'SK-F015', 'Black, adhesive on both sides', '0.06', 'USD/piece'],
    ['Tapes', 40, 'Removable tape for sheet metal', 'HL-R50', '100 m rolls', '4', 'USD/roll'],
    ['Die cutting', 48, 'Laser cutting of films, small runs', 'BA-LC', 'From ten pieces, no tooling', '0.2', 'USD/piece'],
    ['Tooling', 50, 'Regrinding of solid dies', 'DP-RG', 'Back within three days', '90', 'USD/piece'],
    ['Films', 48, 'PC insulation film, cut and folded', 'BA-I43', '0.43 mm, V-0', '0.12', 'USD/piece'],
    ['Tapes', 40, 'Cloth tape for wire harnesses', 'HL-C19', '19 mm, 105 °C', '1.5', 'USD/roll'],
    ['Foam', 37, 'Foam frame for car displays', 'SK-FR7', '7 inch, one piece', '0.3', 'USD/piece'],
  ],
}

/** What prices are for. */
export const units = {
  zh: ['元/片', '元/套', '元/米', '元/卷', '元/千克', '元/平方米', '元/台', '元/支'],
  en: ['USD/piece', 'USD/set', 'USD/meter', 'USD/roll', 'USD/kg', 'USD/sqm'],
}

/** What suppliers write, by the first level of the category. The editor makes rich text. */
export const descriptions: Record<Edition, Record<string, string>> = {
  zh: {
    设备: '可带料到厂试机，满意再定。\n协助安装调试，并教会操作。',
    刀模工具: '按图纸制作和修磨，每件附精度检测报告。\n防锈包装，快递送达。',
    others: '<p><strong>产品特点</strong></p><ul><li><p>按图纸或指定宽度加工，来图当天报价</p></li><li><p>先确认样品，再批量生产</p></li><li><p>每批附出货检验报告</p></li></ul><p>小批量也接，<strong>样品免费</strong>。</p>',
  },
  en: {
    Machines: 'Come and see it run with your own material.\nWe help with installation and train your operators.',
    Tooling: 'Made or reground to your drawing, each with an inspection report.\nRustproof packaging, delivered by courier.',
    others: '<p><strong>Why us</strong></p><ul><li><p>A quotation the day we receive your drawing</p></li><li><p>Samples first, then production</p></li><li><p>An inspection report with every delivery</p></li></ul><p>Small orders are welcome, and <strong>samples are free</strong>.</p>',
  },
}

/** What can be asked about anything on offer, and answered. */
export const questions: Record<Edition, [question: string, answer: string][]> = {
  zh: [
    ['请报含税价和交期，我们月底前定供应商。', '您好，标价已含税，一周内可以发货，详细报价单稍后发您。'],
    ['付款方式怎么谈？第一次合作。', '首单款到发货，以后可以谈月结。'],
    ['方便到贵公司看实物吗？周四下午。', '方便，来之前给我打个电话，我在公司等您。'],
    ['能开专票吗？运费谁承担？', '可以开13%专票，省内包运费。'],
  ],
  en: [
    ['Please quote price and lead time. We are choosing a supplier this month.', 'The price is as listed, and we can deliver within a week. The quotation is on its way.'],
    ['What are your payment terms for a first order?', 'Payment in advance for the first order. After that, we can offer 30 days.'],
    ['Could we come and see it on Thursday afternoon?', 'Yes, of course. Please call me before you set out.'],
    ['Does the price include delivery and VAT?', 'Delivery within the province is included, VAT is not.'],
  ],
}
