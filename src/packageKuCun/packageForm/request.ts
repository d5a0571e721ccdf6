import type { OwnRequest } from '../requests'

/** What somebody looks for, as they describe it; the brands are a list until they are sent. */
export interface RequestForm extends Omit<OwnRequest, 'id' | 'cate_id' | 'brand' | 'taking' | 'create_at' | 'update_at'> {
  /** empty until it has been published */
  id: number | ''
  cate_id: number | ''
  brand: string[]
}

export function newRequest(): RequestForm {
  return {
    id: '',
    cate_id: '',
    cate_name: '',
    title: '',
    brand: [],
    number: '',
    budget: '',
    desc: '',
    s_province: '',
    s_city: '',
    s_county: '',
    company: '',
    contact: '',
    phone: '',
  }
}

export const steps = ['基本信息', '联系信息']

/** What differs between the forms for machines and for stock. */
export const words = {
  device: {
    heading: '设备求购',
    category: '设备类别',
    name: '设备名称',
    named: '请输入设备名称',
    desc: '设备详情',
    described: '请选择设备详情',
    editor: '../deviceSell/content',
    next: 'deviceBuy2',
    own: '/packageKuCun/packageManage/deviceBuy/wd-device',
  },
  stock: {
    heading: '库存求购',
    category: '库存类别',
    name: '产品名称',
    named: '请输入库存名称',
    desc: '采购要求',
    described: '请输入采购要求',
    editor: '../specialSell/content',
    next: 'specialBuy2',
    own: '/packageKuCun/packageManage/specialBuy/wd-special',
  },
}
