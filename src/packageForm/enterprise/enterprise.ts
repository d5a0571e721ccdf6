import type { Published } from '@/composables/publishing'
import type { Enterprise, EnterpriseBrief } from '@/packageJichu/enterprise/enterprise'
import type { Contact } from '@/packageManage/enterprise/enterprise'
import { useStep } from '@/composables/steps'
import { base as directory } from '@/packageJichu/enterprise/enterprise'
import { natures as directoryNatures } from '@/packageJichu/enterprise/traits'
import { cache } from '@/utils/script/cache'
import { session } from '@/utils/script/session'
import { ask, getAll, getOne, post } from '@/utils/script/table'

/** An enterprise as its certification takes it down, with who brings it in. Several values of a field are joined by commas. */
export interface CompanyForm extends Omit<Enterprise, 'id' | 'type' | 'vip_code'>, Contact {
  /** empty until it has been certified */
  id: string | number
  license: string
  alias: string
  main: string
  type: string
  cover: string
  /** the enterprise to join */
  cid: string | number
  /** the application that is changed */
  companyuserid: string | number
}

export function newCompany(): CompanyForm {
  return {
    id: '',
    logo: '',
    license: '',
    name: '',
    alias: '',
    main: '',
    type: '',
    scale: '',
    rongzi: '',
    nature: '',
    region_province: '',
    region_city: '',
    region_area: '',
    region_addr: '',
    content: '',
    cover: '',
    cid: '',
    username: '',
    department: '',
    position: '',
    phone: '',
    companyuserid: '',
  }
}

/** Who owns an enterprise, in the words of the certification. */
export const certifiedNatures = {
  zh: ['民营', '国企', '外企', '合资', '上市公司', '股份制单位', '事业单位', '其它'],
  en: directoryNatures.en,
}

/** The values of such a field. */
export const split = (text: string) => text ? text.split(',') : []

const DRAFT = 'compnayBase'

/** A certification that was broken off. The same user finds it again under the same name, for an enterprise of its own. */
export const draft = {
  of(name: string): CompanyForm | undefined {
    const { user, ...form } = cache.get(DRAFT) || {}
    return form.name === name && (user ?? session.user?.id) === session.user?.id ? { ...form, id: '' } : undefined
  },
  keep: (form: CompanyForm) => cache.set(DRAFT, { ...form, user: session.user?.id }),
  drop: () => cache.del(DRAFT),
}

/** A step of the certification. Who goes on leaves a draft on the phone. */
export function useCertification(initial?: CompanyForm) {
  const { formData, handOver } = useStep(initial)
  return {
    formData,
    goOn(path: string) {
      draft.keep(formData.value)
      return handOver(path)
    },
  }
}

/** Main businesses stand in a tree of three levels. */
export interface BusinessCategory {
  title: string
  children?: BusinessCategory[]
}

export const base = {
  categoryDa: getAll<BusinessCategory[]>('/api/v3.(En)company/getCategory', 'data'),
  typeData: directory.typeData,
}

type Application = Contact & Pick<CompanyForm, 'cid'> & { id: number }

export const auth = {
  /** refused when there is none of that name */
  SearchCompany: ask<(EnterpriseBrief & Partial<Enterprise>)[]>('/api/v3.auth.(En)company/SearchCompany', 'data', { brings: 'all' }),
  get: getOne<CompanyForm & { status?: number, status_opinion?: string }>('/api/v3.auth.(En)company/get', 'toast'),
  set: post<Published, CompanyForm>('/api/v3.auth.(En)company/set', 'toast', { loading: true }),
  applyForCompany: post<Published, CompanyForm>('/api/v3.auth.(En)company/applyForCompany', 'toast', { loading: true }),
  getApplyForCompany: ask<Application, { id: string }>('/api/v3.auth.(En)company/getApplyForCompany', 'toast', { loading: true, brings: 'one' }),
  editApplyForCompany: post<unknown, CompanyForm>('/api/v3.auth.(En)company/editApplyForCompany', 'toast', { loading: true }),
}

/** Both editions store pictures at the same place. */
export const uploads = {
  logo: '/api/v3.auth.company/uploadLogo',
  license: '/api/v3.auth.company/uploadLicense',
  cover: '/api/v3.auth.company/uploadCover',
}
