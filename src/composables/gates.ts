import { usePage } from '@/platform/pages/usePage'
import { toast } from '@/platform/toast'
import { Refused } from '@/utils/script/client'
import { get, refusal } from '@/utils/script/table'
import { useApi } from './api'

/** A certified enterprise, with the user who is reached there. */
export interface CertifiedCompany {
  name: string
  username: string
  phone: string
  region_province: string
  region_city: string
  region_area: string
}

const gateApi = {
  hasLogin: get('/api/v3.auth.center/hasLogin', 'reply'),
  /** 200: the user's enterprise is certified, 202: it is not */
  hasCompanyRz: get<CertifiedCompany>('/api/v3.auth.(En)company/hasCompanyRz', 'always'),
}

/** What the server is asked before a user may go on. Await the gate: whoever isn't let through, or has left meanwhile, ends there. */
export function useGates() {
  const page = usePage()
  const { hasLogin, hasCompanyRz } = useApi(gateApi)

  async function leadToCompany(way: 'togo' | 'replace', { msg }: { msg: string }, prompt = page.international ? msg : '请先认证企业') {
    toast(prompt)
    await page.after(1500, () => page[way]('/packageManage/enterprise/wd-qiye'))
  }

  return {
    /** Somebody is signed in; otherwise the sign-in screen has opened. */
    async hasLogin() {
      await hasLogin()
      page.stopIfLeft()
    },

    /** The bare answer, for screens that show their own prompt. */
    hasCompanyRz,

    /** The user's enterprise is certified; otherwise the user is told and led to where it can be. */
    async certified(prompt?: string) {
      const reply = await hasCompanyRz()
      page.stopIfLeft()
      if (reply.code === 200)
        return
      if (reply.code === 202)
        await leadToCompany('togo', reply, prompt)
      else
        toast(reply.msg)
      throw new Refused(reply)
    },

    /** The user belongs to an enterprise, says the feature's request; otherwise the certification of one has opened. */
    async employed(hasCompany: () => Promise<unknown>) {
      try {
        await hasCompany()
      }
      catch (e) {
        refusal(e)
        page.togo('/packageForm/enterprise/enterpriseName')
        throw e
      }
    },

    /** For a form that is open already: it gives way to the user's enterprise if that isn't certified. */
    async leaveUncertified() {
      const reply = await hasCompanyRz()
      if (reply.code === 202 && page.onTop)
        await leadToCompany('replace', reply)
    },
  }
}
