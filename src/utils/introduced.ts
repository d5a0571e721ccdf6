const introduced = new Set<string>()

/** Names of somebody that came from the app or a notification, not from a link, which anybody can write. */
export const introduce = (...person: unknown[]) => introduced.add(person.join('\n'))
export const wasIntroduced = (...person: unknown[]) => introduced.has(person.join('\n'))
