/**
 * Supplies the fixed data from which the enterprise features fill their records when they are set
 * up, and the kinds of enterprise to choose from. The rows are tuples, so a value counts by its
 * position, and the loops that read them take them apart in the same order. A company row has no
 * id: its place plus one is the number by which people and applicants refer to it. The applicant
 * for company 17, for example, reaches the first English enterprise. New companies therefore
 * belong at the end, as one inserted higher up would shift the numbers of those after it.
 */
type CompanySeed = [alias: string, name: string, type: string, province: string, city: string, area: string, address: string, scale: string, vip: number, main: string, content: string]

/**
 * The first character of the name decides the edition: a Latin letter or digit makes it 'en', so
 * rows 1 to 16 become 'zh' and rows 17 to 28 'en'. Types and goods are split at the bare comma:
 * 'EVA foam,PE foam,Gasket' gives three goods, while a space after a comma would stay in front of
 * the next one. The scale '200-250人' also makes an enterprise 已上市 instead of 未融资. Each row needs
 * somebody in people with its number as cid, because the first such person becomes its
 * administrator and the first two its heads.
 */
export const companySeeds: CompanySeed[] = [
  ['衡栎模切', '东莞市衡栎精密模切有限公司', '模切厂', '广东省', '东莞市', '长安镇', '振安东路118号', '50-100人', 2, '双面胶,泡棉,保护膜', '专注手机与平板内部辅料模切十二年，拥有圆刀机十六台、平刀机二十二台，千级无尘车间一千八百平方米，可做0.1毫米精度的多层复合。'],
  ['昱冲电子', '深圳市昱冲电子材料有限公司', '材料商,模切厂', '广东省', '深圳市', '宝安区', '松岗街道沙江路26号', '200-250人', 3, '导电布,石墨片,铜箔', '为消费电子和车载显示提供电磁屏蔽、导热与绝缘辅料，从选材、打样到批量交付一站完成，样品最快当天寄出。'],
  ['澜箔新材', '苏州澜箔新材料有限公司', '材料商', '江苏省', '苏州市', '昆山市', '玉山镇元丰路88号', '200-250人', 1, '铜箔,铝箔,石墨片', '铜箔、铝箔、石墨膜的涂布与分条，幅宽可到一千三百毫米，常备库存三百余种规格。'],
  ['栎源胶粘', '惠州市栎源胶粘制品有限公司', '材料商,模切厂', '广东省', '惠州市', '惠阳区', '新圩镇长布村工业区6号', '20-50人', 0, '双面胶,背胶,泡棉胶', '代理与自产工业双面胶带，提供分条、复卷、背胶和来料加工，小批量也接。'],
  ['朗切科技', '厦门朗切科技有限公司', '模切厂', '福建省', '厦门市', '集美区', '灌口中路1290号', '50-100人', 0, '保护膜,防爆膜,扩散片', '光学膜片模切厂家，主做背光膜组和触控保护膜，十级洁净工位，全检出货。'],
  ['恒叠包装', '佛山市恒叠包装材料有限公司', '包装厂', '广东省', '佛山市', '顺德区', '北滘镇工业大道41号', '20-50人', 0, 'EVA脚垫,珍珠棉,海绵', 'EVA、珍珠棉、海绵内衬和脚垫的冲型加工，自有刀模房，两天出样。'],
  ['瑞屏模切', '重庆瑞屏精密模切有限公司', '模切厂', '重庆市', '市辖区', '渝北区', '空港大道822号', '200-250人', 0, '背光膜,遮光胶,绝缘片', '服务西南地区笔电与车载屏厂，提供遮光胶、绝缘片、散热片的驻厂配套。'],
  ['启刃模具', '东莞市启刃刀模有限公司', '刀模厂', '广东省', '东莞市', '虎门镇', '怀德大坑工业区3栋', '20-50人', 0, '蚀刻刀模,圆刀,激光刀模', '蚀刻刀模、雕刻刀模和圆刀的设计制造，提供磨刀修模，珠三角四小时送达。'],
  ['泓粘新材', '上海泓粘新材料有限公司', '材料商', '上海市', '市辖区', '嘉定区', '马陆镇丰登路615号', '50-100人', 1, 'PET胶带,离型膜,保护膜', '离型膜、PET单双面胶带和制程保护膜的研发生产，离型力从三克到八十克可选。'],
  ['致圆机械', '东莞市致圆自动化设备有限公司', '设备商', '广东省', '东莞市', '寮步镇', '松湖路57号', '50-100人', 0, '圆刀机,贴合机,分条机', '圆刀模切机、贴合机和分条机的研发制造，免费试机，提供驻场调机培训。'],
  ['沐石热管理', '常熟沐石热管理材料有限公司', '材料商,模切厂', '江苏省', '苏州市', '常熟市', '古里镇富春江路9号', '50-100人', 0, '石墨片,导热硅胶,导热垫片', '人工石墨膜、导热硅胶片和气凝胶隔热片的模切加工，服务动力电池与通信设备。'],
  ['广博胶带', '中山市广博胶带有限公司', '材料商', '广东省', '中山市', '小榄镇', '工业大道中12号', '20-50人', 0, '美纹纸,醋酸布,高温胶带', '美纹纸、醋酸布和高温胶带的分切与冲型，灯饰与家电行业老供应商。'],
  ['凌汇汽车辅料', '武汉凌汇汽车辅料有限公司', '模切厂', '湖北省', '武汉市', '蔡甸区', '沌口常福工业园18号', '50-100人', 0, '减震泡棉,隔音棉,密封棉', '汽车内饰减震、隔音、密封辅料的模切供应商，按整车厂节拍直送产线。'],
  ['颐膜光学', '合肥颐膜光学材料有限公司', '模切厂', '安徽省', '合肥市', '肥西县', '桃花工业园玉兰大道6号', '200-250人', 0, '增亮膜,扩散膜,反射片', '显示用增亮膜、扩散膜和反射片的裁切与检测，配套本地面板产业。'],
  ['甬切密封', '宁波甬切密封科技有限公司', '模切厂', '浙江省', '宁波市', '慈溪市', '周巷镇环城北路330号', '20-50人', 0, '硅胶脚垫,橡胶垫,密封圈', '硅胶、橡胶、纤维垫片的冲型与背胶，家电密封件月产能八百万片。'],
  ['蓉芯绝缘', '成都蓉芯绝缘材料有限公司', '材料商,模切厂', '四川省', '成都市', '郫都区', '现代工业港北片区红旗大道77号', '20-50人', 0, '麦拉片,快巴纸,青稞纸', '麦拉片、快巴纸、青稞纸等绝缘材料的折弯与模切，电源和电池行业常年合作。'],
  ['Sao Kim Die-Cut', 'Sao Kim Die-Cut Co., Ltd.', 'Die-cutting', 'Bac Ninh', 'Yen Phong', 'Cho', 'Lot C7, Yen Phong Industrial Park', '100-150 Employees', 2, 'Foam,Double-sided tape,Protective film', 'Die-cut foams, tapes and films for phone assembly plants in northern Vietnam. Class 1000 clean room, samples within two days.'],
  ['Hai Long Tapes', 'Hai Long Industrial Tapes JSC', 'Materials,Die-cutting', 'Hai Phong', 'An Duong', 'Le Loi', 'Road 3, Nomura Industrial Zone', '50-100 Employees', 0, 'Tape,Label,Gasket', 'Slitting, laminating and rotary die cutting of industrial tapes, with a bonded warehouse at the port.'],
  ['Binh An Converting', 'Binh An Converting Co., Ltd.', 'Die-cutting', 'Binh Duong', 'Thuan An', 'Lai Thieu', '18 Vietnam-Singapore Industrial Park', '150-200 Employees', 1, 'Protective film,Label,Foam', 'Rotary and laser die cutting for appliance and display makers in the south. Samples within three days.'],
  ['Song Hong Materials', 'Song Hong Materials JSC', 'Materials', 'Ha Noi', 'Dong Anh', 'Vong La', 'Thang Long Industrial Park, Plot 12', '20-50 Employees', 3, 'Copper foil,Graphite sheet,Thermal pad', 'Shielding and thermal materials from stock, slit to width and delivered the next day.'],
  ['Dai Phat Tooling', 'Dai Phat Tooling Co., Ltd.', 'Tooling', 'Dong Nai', 'Bien Hoa', 'An Binh', '9 Street 3A, Bien Hoa 2 Industrial Zone', '20-50 Employees', 0, 'Etched die,Rotary die,Magnetic cylinder', 'Flexible and solid dies made to your drawing. Solid ones are reground, with a pick-up service around Bien Hoa.'],
  ['Viet Phat Foam', 'Viet Phat Foam Converting Co., Ltd.', 'Die-cutting,Packaging', 'Hung Yen', 'My Hao', 'Di Su', 'Pho Noi A Industrial Park, Lot D3', '50-100 Employees', 0, 'EVA foam,PE foam,Gasket', 'Foam cutting, gluing and kitting for motorbike and appliance makers. Samples within a day from drawings or parts.'],
  ['Minh Tam Labels', 'Minh Tam Label Printing JSC', 'Packaging', 'Ho Chi Minh', 'Tan Phu', 'Tay Thanh', '27 Le Trong Tan Street', '100-150 Employees', 1, 'Label,Barcode tape,Blister card', 'Flexo and digital printed labels with inline die cutting, from five hundred pieces up.'],
  ['Golden Roll Machines', 'Golden Roll Machinery Vietnam Co., Ltd.', 'Machines', 'Bac Giang', 'Hiep Hoa', 'Doan Bai', 'Hoa Phu Industrial Park, Lot E', '20-50 Employees', 0, 'Rotary press,Slitter,Laminator', 'Sells and services rotary die-cutting lines; spare parts in stock, engineers on site within a day.'],
  ['Thang Long Thermal', 'Thang Long Thermal Materials Co., Ltd.', 'Materials,Die-cutting', 'Vinh Phuc', 'Binh Xuyen', 'Ba Hien', 'Ba Thien 2 Industrial Park', '50-100 Employees', 2, 'Thermal pad,Graphite sheet,Insulator', 'Thermal pads and insulators cut to your drawing for power supplies, batteries and telecom equipment.'],
  ['Da Nang Precision', 'Da Nang Precision Cutting JSC', 'Die-cutting', 'Da Nang', 'Lien Chieu', 'Hoa Khanh Bac', 'Road 9, Hoa Khanh Industrial Zone', '20-50 Employees', 0, 'Laser cutting,Gasket,Insulator', 'Laser and flatbed cutting of films, gaskets and insulators in small runs for central Vietnam.'],
  ['An Khang Films', 'An Khang Optical Films Co., Ltd.', 'Materials', 'Thai Nguyen', 'Pho Yen', 'Dong Tien', 'Yen Binh Industrial Park', '150-200 Employees', 0, 'Protective film,Optical film,Release film', 'Coating and slitting of protective and optical films for camera and display modules, class 100 clean room.'],
  ['Nam Cuong Rubber', 'Nam Cuong Rubber Parts Co., Ltd.', 'Die-cutting', 'Long An', 'Duc Hoa', 'Duc Hoa Ha', 'Tan Duc Industrial Park, Lot 14', '100-150 Employees', 0, 'Silicone gasket,Rubber feet,Seal', 'Rubber and silicone seals, feet and gaskets with adhesive backing, eight million pieces a month.'],
]

/** The kinds of enterprise, as a certification offers them. */
export const companyTypes = {
  zh: ['模切厂', '材料商', '刀模厂', '设备商', '包装厂', '终端客户'],
  en: ['Die-cutting', 'Materials', 'Tooling', 'Machines', 'Packaging', 'End customer'],
}

/**
 * The first eight values are all strings, so two of them swapped would still compile and show up
 * only in the reply. The ninth alone may be left out. With it, getOldCompany answers is_vip 1 and
 * adds vnguan with this text as the introduction; without it, or with an empty text, is_vip is 0
 * and vnguan is absent.
 */
type OlderSeed = [name: string, address: string, person: string, capital: string, founded: string, kind: string, main: string, scope: string, showcase?: string]

/**
 * Counted from 1 apart from the companies, so id 2 here and company 2 are different enterprises.
 * Search reads only companies and doesn't find these. Their logos continue after those of
 * companySeeds: with 28 rows there, the three take picture numbers 28, 29 and 30. The place also
 * goes into CreditCode, which is 92441901MA4W7737X1 for the second row. That row alone has a
 * showcase, and its photos are the cover of company 10, so they change if another enterprise moves
 * to that place.
 */
export const olderSeeds: OlderSeed[] = [
  ['东莞顺拓旧设备贸易行', '广东省东莞市长安镇锦厦路56号', '梁顺拓', '50万元人民币', '2011-04-18', '个体工商户', '二手平刀机、圆刀机', '销售、回收：机械设备及配件；设备维修、安装服务。'],
  ['深圳鸿序机电经营部', '广东省深圳市宝安区沙井街道新沙路9号', '吴鸿序', '100万元人民币', '2014-09-02', '个人独资企业', '分条机、贴合机', '机电设备、五金工具的批发与零售；机电设备租赁。', '专营分条机、贴合机十余年，展厅内十二台样机可现场试机，整机保修一年，珠三角上门安装调试。'],
  ['苏州正捷胶带商行', '江苏省苏州市昆山市玉山镇城北路210号', '沈正捷', '30万元人民币', '2016-06-27', '个体工商户', '双面胶、美纹纸', '胶粘制品、包装材料、劳保用品的销售。'],
]

/** Who would like to work there. */
export const applicantSeeds: [person: number, company: number, department: string, position: string][] = [
  [43, 1, '品质部', '品质检验员'],
  [45, 1, '业务部', '业务员'],
  [46, 2, '生产部', '平刀机长'],
  [52, 17, 'Quality', 'Quality Inspector'],
]
