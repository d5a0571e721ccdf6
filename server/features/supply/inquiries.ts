/*
 * Carries questions about products from buyer to supplier and the answers back. An inquiry is open
 * as long as its reply is blank, and that one field decides whether it can be answered, asked
 * again or closed when an account ends. setZixun checks the product and goes through inquire,
 * which stores the question and sends a notice; other features can call inquire as well. The
 * supplier is worked out from the product whenever needed. The starting data uses ask directly, so
 * it sends no notices.
 */
import type { Platform } from '../../platform'
import type { Text } from '../../replies'
import type { Person } from '../../sessions'
import type { Inquiry, Product } from './types'
import { ago, cut, page, pick, Records } from '../../records'
import { inEdition, needFound, no, ok } from '../../replies'
import { sms } from '../../sms'
import { employees } from '../enterprise/employees'
import { nobody, ownData, people, writesIn } from '../people/people'
import { questions } from './seeds'
import { supply } from './supply'

/** Questions about products and their answers. */
export function inquiries({ api, use, push }: Platform) {
  const { all, get, onCancel, personal } = use(people)
  const { products, isOffered, row } = use(supply)
  const { needProof } = use(sms)
  const { contactOf } = use(employees)
  const inquiries = personal(new Records<Inquiry>(), nobody)

  // Not stored in the inquiry, so the right to read and reply follows whoever contactOf names for
  // the product at that moment.
  const supplierOf = ({ product }: Inquiry) => contactOf(product).id

  /** Names who offers the product only if that is an enterprise, not for an entry of the older directory. */
  function shown(inquiry: Inquiry) {
    const { company, ...product } = row(inquiry.product)
    // The stored product is replaced by its display row. Spreading a c_id of 0 or nothing adds no
    // key, so company is then left out.
    return { ...inquiry, product: { ...product, ...product.c_id && { company } }, puuid: supplierOf(inquiry) }
  }

  function ask(user: Person, product: Product, values: Partial<Inquiry>) {
    // The asker's details are copied as they stand now. The given values come last and win over
    // them, which is how another phone number or a date gets in.
    return inquiries.add({ ...pick(user, 'username', 'position', 'company', 'phone'), uuid: user.id, edition: product.edition, product, content: '', reply: '', ...values })
  }

  function tell(to: number, { id, edition }: Inquiry, title: Text, content: Text) {
    // Title and content hold both languages where they differ, and the edition of the inquiry goes
    // along to settle which is used.
    push(to, { title, content, payload: { msgType: 'zixunProduct', zixunId: id } }, edition)
  }

  /** Asks who offers a product, and tells them. */
  function inquire(user: Person, product: Product, values: Partial<Inquiry>) {
    // Thrown rather than returned, so it also stops the callers of inquire, which give back
    // nothing.
    if (product.uuid === user.id)
      throw no(400, ['不能咨询自己发布的产品', 'This is your own product'])
    const inquiry = ask(user, product, values)
    const { username } = inquiry
    tell(product.uuid, inquiry, ['您的产品有新咨询', 'New product inquiry'], [`${username}咨询了您的产品“${product.pro_name}”`, `${username} asked about "${product.pro_name}"`])
  }

  onCancel((user) => {
    // Answered inquiries are finished and stay as they are.
    for (const inquiry of inquiries.all.filter(({ reply }) => !reply)) {
      const { uuid, edition } = inquiry
      const supplier = supplierOf(inquiry)
      // Only those where the leaver is the buyer or the supplier are closed.
      if (![uuid, supplier].includes(user.id))
        continue
      const answer: Text = uuid === user.id ? ['咨询方已注销账号', 'The buyer has closed their account'] : ['供应商已注销账号', 'The supplier has closed their account']
      // Filling in the reply is what closes the inquiry: reply refuses it from then on. The
      // language is that of the inquiry, whichever side has left.
      inquiry.reply = inEdition(answer, edition)
      // The notice goes to the side that remains.
      tell(uuid === user.id ? supplier : uuid, inquiry, ['产品咨询已结束', 'A product inquiry has ended'], answer)
    }
  })

  /** The inquiry, for its two sides alone. */
  function ofUser(user: Person, id: string) {
    const inquiry = inquiries.get(id)
    // Both sides pass here, so an action meant for one of them needs a further check, as in reply.
    if (![inquiry.uuid, supplierOf(inquiry)].includes(user.id))
      throw no(403, ['您没有权限查看该咨询', 'You don\'t have permission for this'])
    return inquiry
  }

  api(['auth.product', 'auth.Enproduct'], {
    getUserData: ({ user }) => ok(ownData(user)),

    setZixun({ user, fields }) {
      const product = products.get(fields.code)
      // A product that exists but is no longer offered is answered as if it weren't there.
      needFound(isOffered(product))
      // The phone number must be proved in zh only; the international edition takes it as sent.
      if (product.edition === 'zh')
        needProof(user, fields.phone)
      // The text is cut before the search below, so a long question sent twice equals the stored
      // one. Without a number in the form, the account's is used.
      const question = { phone: fields.phone || user.phone, content: cut(fields.content, 200) }
      // Whoever got no reply asks the same again.
      const asked = inquiries.of(user).find(inquiry => inquiry.product.id === product.id && inquiry.content === question.content && !inquiry.reply)
      // A repeated open question only brings its phone number up to date: no second record and no
      // second notice.
      if (asked)
        asked.phone = question.phone
      else
        inquire(user, product, question)
      return ok(pick(get(product.uuid), 'username', 'phone'), ['提交成功', 'Submitted'])
    },

    myZixun: ({ user, fields, edition }) =>
      ok(page(inquiries.of(user).filter(inquiry => inquiry.edition === edition), fields, shown)),
    // Filtered from all inquiries by supplier, since of(user) gives those the user has asked.
    zixunMy: ({ user, fields, edition }) =>
      ok(page(inquiries.all.filter(inquiry => inquiry.edition === edition && supplierOf(inquiry) === user.id), fields, shown)),
    zixun: ({ user, fields }) => ok(shown(ofUser(user, fields.id))),

    reply({ user, fields }) {
      const inquiry = ofUser(user, fields.id)
      // The buyer gets through ofUser as well, and mustn't answer the question.
      if (supplierOf(inquiry) !== user.id)
        return no(403, ['只有产品发布人可以回复', 'Only the supplier can reply'])
      // There is one answer to an inquiry, and a closing note left by a cancelled account counts
      // as one.
      if (inquiry.reply)
        return no(400, ['该咨询已回复', 'This inquiry has already been answered'])
      if (!fields.reply.trim())
        return no(400, ['请填写回复的信息', 'Please write a reply'])
      inquiry.reply = cut(fields.reply, 200)
      tell(inquiry.uuid, inquiry, ['您的咨询有新回复', 'Your inquiry was answered'], inquiry.product.pro_name)
      return ok('', ['回复成功', 'Reply sent'])
    },
  })

  /** Whoever can be signed in has asked and been asked. */
  for (const edition of ['zh', 'en'] as const) {
    const offered = products.all.filter(product => product.edition === edition)
    const traders = all.filter(person => person.cid && writesIn(person, edition))
    // Accounts with a password are the ones that can sign in. Those without one, from other
    // enterprises, act as their partners.
    for (const player of traders.filter(({ password }) => password)) {
      const others = traders.filter(({ cid, password }) => cid !== player.cid && !password)
      const own = offered.filter(({ uuid }) => uuid === player.id)
      const foreign = offered.filter(({ uuid }) => uuid !== player.id)
      for (let index = 0; index < 12; index++) {
        const [content, answer] = questions[edition][index % 4]
        // Indexes 0, 3, 6 and 9 stay open. They meet questions 0, 3, 2 and 1, so each of the four
        // questions is seen unanswered once.
        const values = { content, reply: index % 3 ? answer : '' }
        // Every index needs a product here, so there must be at least twelve that belong to
        // others.
        ask(player, foreign[index], { ...values, create_at: ago(5 + index * 11) })
        // Skipped when the player offers nothing or there are fewer than twelve partners. The
        // player's products take turns: with two of them, index 3 asks about the second.
        if (own.length && others[index])
          ask(others[index], own[index % own.length], { ...values, create_at: ago(2 + index * 9) })
      }
    }
  }

  return { inquire }
}
