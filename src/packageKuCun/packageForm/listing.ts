/*
 * Shapes the form in which goods are offered, gives it blank, and holds the wording and paths that
 * differ between machines and stock.
 */
import type { OwnListing } from '../listings'

/** Goods as their seller describes them. */
export interface ListingForm extends Omit<OwnListing, 'id' | 'cate_id' | 'cate' | 'number' | 'price' | 'original_price'> {
  /** empty until they have been published */
  id: number | ''
  cate_id: number | ''
  cate_name: string
  /**
   * Text is allowed because a blank form starts with ''; convert before calculating.
   */
  number: number | string
  price: number | string
  original_price: number | string
  /**
   * Required here though optional in a listing, so goods without pictures need an empty list.
   */
  photo_pic: string[]
}

/**
 * Each call builds a new object with its own `photo_pic` array, so two forms never share pictures.
 */
export function newListing(): ListingForm {
  return {
    id: '',
    cate_id: '',
    cate_name: '',
    title: '',
    number: '',
    unit: '',
    brand: '',
    specification: '',
    desc: '',
    time: '',
    photo_pic: [],
    original_price: '',
    ori_pri_unit: '',
    price: '',
    pri_unit: '',
    s_province: '',
    s_city: '',
    s_county: '',
    company: '',
    contact: '',
    phone: '',
  }
}

/** What differs between the forms for machines and for stock. */
export const words = {
  device: {
    heading: '转让设备',
    noun: '设备',
    product: '设备',
    steps: ['设备基础信息', '设备价格信息'],
    next: 'deviceSell2',
    own: '/packageKuCun/packageManage/deviceSell/wd-device',
  },
  stock: {
    heading: '库存处理',
    noun: '库存',
    product: '产品',
    steps: ['库存基础信息', '库存价格信息'],
    next: 'specialSell2',
    own: '/packageKuCun/packageManage/specialSell/wd-special',
  },
}
