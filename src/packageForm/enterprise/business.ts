/*
 * Keeps the chosen categories as one comma-joined text in the form of the certification and shows
 * them to the screen as a list. Reading `chosen` splits `main`, and setting it writes the text
 * back, so there is no second copy to keep in step. `added` only works out the next list; the
 * caller has to assign it.
 */
import type { CompanyForm } from './enterprise'
import type { Rule } from '@/composables/rules'
import { computed } from 'vue'
import { useApi } from '@/composables/api'
import { useDetail } from '@/composables/detail'
import { useEdition } from '@/composables/edition'
import { toast } from '@/platform/toast'
import { base, split, useCertification } from './enterprise'

/** The step that takes an enterprise's main business, up to ten categories. */
export function useBusiness() {
  const { t } = useEdition()
  const { categoryDa } = useApi(base)
  const { formData, goOn } = useCertification()

  const categories = useDetail(categoryDa)

  const rules: Rule<CompanyForm>[] = [[form => form.main, t('至少选择一个主营业务', 'choose at least one main business')]]

  return {
    formData,
    categories,
    chosen: computed({
      get: () => split(formData.value.main),
      // Titles are joined by commas, so a title that contains one would come back from `split` as
      // two.
      set: titles => formData.value.main = titles.join(),
    }),
    rules,
    next: () => goOn('enterpriseForm5'),

    /** The list with one more, if there is room for it. */
    added(titles: string[], title: string): string[] {
      if (titles.length < 10 && !titles.includes(title))
        return [...titles, title]
      // A full list is told first: with ten titles, even one that is already chosen gets the
      // message about the limit.
      toast(titles.length < 10 ? t('已选择该类别', 'Category has chosen') : t('最多选择10个', 'Choose up to 10'))
      return titles
    },
  }
}
