/*
 * Holds the accounts that the platform starts with, as short rows that `people` turns into full
 * persons. A row's place decides its id and its phone number: the third becomes person 3 with
 * 13800000003. Other seeds and tests refer to people by these ids, so new rows belong at the end;
 * one put in between would shift everybody after it.
 */
import type { Person } from '../../sessions'
import { hashSync } from './passwords'

/**
 * `company` counts from 1 in `companySeeds`, and 0 means none. The name and place of the
 * enterprise are filled in from there, but `more` is applied last and wins, so somebody without an
 * enterprise can still have a `company` text. Without a `password` in `more` it stays empty, and
 * `fits` refuses every attempt.
 */
type PersonSeed = [username: string, position: string, company: number, more?: Partial<Person>]

/** Where the platform's own people work. */
export const platformName = 'Korvane平台'

/** Whom other records name, by their places in the list: who can be signed in by password, the platform's own people, and others. */
export const [chen, lin, zhou, duc, thinh] = [1, 2, 3, 37, 51]
/**
 * Their rows set `company` to `platformName`, which is what `refusePlatformName` looks for before
 * it lets a person use that name.
 */
export const [su, he, fang] = [4, 5, 6]
/**
 * These are ids, not indexes: `mai` is 40, which is `personSeeds[39]`.
 */
export const [huang, wu, liang, deng, dong, mai] = [7, 8, 12, 13, 23, 40]

/** Men and women take turns, as their faces do. */
export const personSeeds: PersonSeed[] = [
  ['陈立衡', '总经理', 1, { password: hashSync('korvane1'), jifen: 680, jobtotal: 12, openid1: 'notice-1', wxunionid: 'wx-chen' }],
  ['林昱晴', '商务经理', 2, { password: hashSync('korvane2'), jifen: 420, jobtotal: 3 }],
  ['周子航', '模切工程师', 0, { password: hashSync('korvane3'), company: '自由职业', isShow: 1 }],
  ['苏婉清', '商务合作', 0, { company: platformName }],
  ['何志远', '售后客服', 0, { company: platformName }],
  ['方晓敏', '技术支持', 0, { company: platformName }],
  ['黄海涛', '生产经理', 1],
  ['吴佳怡', '业务主管', 1],
  ['赵启明', '业务经理', 2],
  ['徐曼', '总经理', 3],
  ['孙晓峰', '销售经理', 3],
  ['梁惠仪', '总经理', 4],
  ['邓志坚', '采购专员', 4],
  ['郑文君', '厂长', 5],
  ['叶浩', '业务经理', 5],
  ['罗咏琴', '总经理', 6],
  ['蒋学文', '商务总监', 7],
  ['唐雨萱', '模切工程师', 7],
  ['曾展鹏', '总经理', 8],
  ['彭丽华', '刀模设计师', 8],
  ['谢天成', '市场总监', 9],
  ['潘若琳', '销售工程师', 9],
  ['董建军', '总经理', 10],
  ['袁梦洁', '售前工程师', 10],
  ['石磊', '总经理', 11],
  ['顾佳宁', '采购经理', 11],
  ['麦广宏', '总经理', 12],
  ['冯秀珍', '跟单', 12],
  ['汪凌峰', '项目经理', 13],
  ['余静怡', '采购工程师', 13],
  ['程浩然', '总经理', 14],
  ['陶心悦', '业务助理', 14],
  ['沈国平', '总经理', 15],
  ['姚春燕', '外贸经理', 15],
  ['杜文涛', '总经理', 16],
  ['白雨桐', '销售经理', 16],
  ['Nguyen Minh Duc', 'General Manager', 17, { password: hashSync('korvane37') }],
  ['Tran Thu Huong', 'Production Manager', 17],
  ['Le Hoang Nam', 'Sales Engineer', 17],
  ['Pham Ngoc Mai', 'Director', 18],
  ['Hoang Gia Bao', 'Buyer', 18],
  ['丁思颖', '圆刀机调机师傅', 0, { company: '求职中' }],
  ['韩磊', '品质检验员', 0, { company: '求职中' }],
  ['钟佳慧', '模切学徒', 0, { company: '求职中' }],
  ['卢俊杰', '业务员', 0, { company: '求职中' }],
  ['任晓彤', '平刀机长', 0, { company: '求职中' }],
  // Has an account, but never filled in the profile.
  ['', '', 0, { password: hashSync('korvane47'), complete: false, face: '' }],
  ['Vo Thanh Ha', 'Director', 19],
  ['Dang Quoc Anh', 'Sales Manager', 20],
  ['Bui Thi Lan', 'Director', 21],
  ['Ngo Duc Thinh', 'Press Operator', 0, { password: hashSync('korvane51'), company: 'Looking for a job', s_province: 'Bac Ninh', s_city: 'Que Vo', s_county: 'Pho Moi' }],
  ['Ly Gia Han', 'Quality Inspector', 0, { company: 'Looking for a job', s_province: 'Ha Noi', s_city: 'Dong Anh', s_county: 'Vong La' }],
  ['Do Van Phuc', 'Director', 22],
  ['Trinh Bao Chau', 'Sales Manager', 23],
  ['Luong Quoc Viet', 'Sales Manager', 24],
  ['Mai Thuy Linh', 'Key Account Manager', 25],
  ['Phan Huu Tai', 'Director', 26],
  ['Cao Ngoc Diep', 'Managing Director', 27],
  ['Ta Manh Cuong', 'Factory Manager', 28],
]
