/** Async, as browsers have no `caches` without https: that is a failure like any other. */
const cache = async () => caches.open('unsent')

/** Files that the app finds again when it is started anew. Where the phone can't keep one, it is gone then. */
export const unsentFiles = {
  keep: (name: string, file: Blob) => cache().then(files => files.put(`/${name}`, new Response(file))).catch(() => {}),
  find: (name: string) => cache().then(files => files.match(`/${name}`)).then(reply => reply?.blob()).catch(() => undefined),
  remove: (name: string) => cache().then(files => files.delete(`/${name}`)).catch(() => {}),
}
