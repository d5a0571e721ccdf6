const introduced = new Set<string>()

/** The app itself, or a notification, says who somebody is, which need not be what the account says. A link doesn't. */
export const introduce = (...person: unknown[]) => introduced.add(person.join('\n'))
export const wasIntroduced = (...person: unknown[]) => introduced.has(person.join('\n'))
