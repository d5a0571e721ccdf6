/*
 * Keeps the news articles of both editions and serves them as lists, single articles, comments and
 * favourites. Requests pass through search, which narrows the articles by edition, category and
 * keywords, and then through row, which shapes each hit for a list. Favourites and comments are
 * built on the same articles records. Each call of news() fills those records from the seeds,
 * comments included, before it returns.
 */
import type { Call, Platform } from '../../platform'
import type { Stored } from '../../records'
import { Comments } from '../../comments'
import { Marks } from '../../marks'
import { picture } from '../../pictures'
import { ago, contains, matches, page, pageByDay, pick, Records } from '../../records'
import { ok } from '../../replies'
import { people, writesIn } from '../people/people'
import { bodyOf, categories, newsSeeds, remarks, talks } from './seeds'

export interface Article extends Stored {
  title: string
  /** a summary */
  newsdesc: string
  local_url: string
  cat_id: number
  /** empty for the platform's own */
  author: string
  content: string
  read: number
}

/** What the platform's editors write about the trade. */
export function news({ api, use }: Platform) {
  const { all, get } = use(people)
  const articles = new Records<Article>()
  const favourites = new Marks(articles)
  const comments = new Comments(articles, get)

  /** An article as lists show it. */
  function row(article: Article) {
    // With a stamp of the form YYYY-MM-DD hh:mm:ss, the Chinese edition shows MM-DD hh:mm and the
    // English one YYYY-MM-DD. The cat_id must exist among the categories of the article's own
    // edition, because the lookup does not handle a miss.
    const { edition, cat_id, create_at, read } = article
    return {
      ...pick(article, 'id', 'title', 'newsdesc', 'local_url', 'read', 'create_at'),
      ...pick(categories[edition].find(({ id }) => id === cat_id)!, 'cat_name', 'bgcolour', 'colour'),
      true_read: read,
      datetime: edition === 'zh' ? create_at.slice(5, 16) : create_at.slice(0, 10),
    }
  }

  function search({ fields, edition }: Call) {
    return articles.all.filter(article =>
      article.edition === edition
      && matches(article, fields, ['cat_id'])
      && contains(fields.keywords, article.title, article.newsdesc))
  }

  api(['news', 'Ennews'], {
    getDetail({ user, fields }) {
      const article = articles.get(fields.id)
      // Counted before row() runs, so the answer already includes this view.
      article.read++
      return ok({
        ...row(article),
        ...pick(article, 'edition', 'author', 'content'),
        collect: favourites.has(user, article),
      })
    },
    getComment: comments.get,
  })

  api('news', {
    getCategory: () => ok(categories.zh),
    getItem(call) {
      const { data: list, ...found } = pageByDay(search(call), call.fields, row)
      return ok({ ...found, list })
    },
    getItemAi: call => ok(page(search(call), call.fields, row)),
  })

  api('Ennews', {
    getCategory: () => ok(categories.en),
    getItem(call) {
      const found = search(call)
      // reverse() works in place, but on the new array that filter made in search, so the stored
      // order stays as it is.
      return ok(page(call.fields.news === '1' ? found.reverse() : found, call.fields, row))
    },
  })

  api(['auth.news', 'auth.Ennews'], {
    ...favourites.endpoints('News', row),
    addComment: comments.add,
    delComment: comments.remove,
  })

  for (const edition of ['zh', 'en'] as const) {
    const readers = all.filter(person => person.cid && writesIn(person, edition))
    for (const [index, [cat_id, hours, subject, title, newsdesc, author, ...body]] of newsSeeds[edition].entries()) {
      // The read count grows with age plus a spread from the position: index 1 at 4 hours gives 60
      // + 16 + 37 = 113.
      const article = articles.add({
        uuid: 0,
        edition,
        title,
        newsdesc,
        local_url: picture(subject, index),
        cat_id,
        author,
        content: bodyOf(body, picture(subject, index)),
        read: 60 + hours * 4 + index * 37 % 90,
        create_at: ago(hours),
      })
      // Steps through the readers so that neighbouring articles and comments get different people.
      // With 12 readers, index 1 and place 2 give 17 % 12 = 5.
      const reader = (place: number) => readers[(index * 7 + place * 5) % readers.length]
      // The newest article is much discussed.
      for (const [place, [said, answer]] of (index ? remarks[edition][index % 4] : talks[edition]).entries()) {
        const comment = comments.write(reader(place), article, said, undefined, ago(hours * (0.9 - place / 20)))
        if (answer)
          comments.write(reader(place + 1), article, answer, comment, ago(hours / 3))
      }
    }
  }
  // Has to follow the loops, since articles is empty until they have run.
  favourites.seed()

  return { articles, row, search }
}
