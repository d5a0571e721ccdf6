/*
 * Checks two contact forms under 'common'; both handlers come from one factory that is given the
 * required field names and the answer for success.
 */
import type { Platform } from '../../platform'
import { no, ok, texts } from '../../replies'

const trial = ['company', 'number', 'username', 'scale', 'phone', 's_province']
const course = ['username', 'phone', 'company', 'position', 's_province']

/** What anybody may ask the platform for. Somebody there calls back. */
export function callRequests({ api }: Platform) {
  // Each listed field must hold more than blanks, and the phone must be eleven digits starting
  // with 1: 13800000000 passes, +8613800000000 gets a 400.
  const form = (names: string[], answer: string) => ({ fields }: { fields: Record<string, string> }) =>
    names.every(name => fields[name].trim()) && /^1\d{10}$/.test(fields.phone) ? ok('', answer) : no(400, texts.incomplete)

  api('common', {
    erprequest: form(trial, '申请成功，我们会尽快与您联系'),
    baoming: form(course, '报名成功，我们会尽快与您联系'),
  })
}
