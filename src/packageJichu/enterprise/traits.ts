/** What enterprises are told apart by, in the words that are stored. */
export const scales = {
  zh: ['0-20人', '20-50人', '50-100人', '100-150人', '150-200人', '200-250人', '250-300人', '300-400人', '400-500人', '500人以上'],
  en: ['<20 Employees', '20-50 Employees', '50-100 Employees', '100-150 Employees', '150-200 Employees', '200-250 Employees', '250-300 Employees', '300-400 Employees', '400-500 Employees', '>500 Employees'],
}
/**
 * The two lists differ in length and don't match by index: place 1 is 天使轮 in zh but Pre-Series A
 * in en. Look a value up within its own language.
 */
export const stages = {
  zh: ['未融资', '天使轮', 'A轮', 'B轮', 'C轮', 'D轮以上', '已上市', '无需融资'],
  en: ['Unfinanced /Angel', 'Pre-Series A', 'Series A', 'Series B', 'Series C', 'Series D+ /Late Stage', 'Listed', 'No financing required', 'Seed', 'Other'],
}
/**
 * Both lists have eight entries in a different order, with 国企 first in zh and Private first in en,
 * so an index can't translate one into the other.
 */
export const natures = {
  zh: ['国企', '外企', '合资', '民营', '上市公司', '股份制企业', '事业单位', '其它'],
  en: ['Private', 'National', 'Foreign capital', 'Copartership', 'Listed', 'joint-stock', 'Institutions', 'Other'],
}
