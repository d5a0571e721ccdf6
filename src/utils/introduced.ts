const trusted = new Set<string>()

/** Names of somebody that came from the app or a notification, not from a link, which anybody can write. */
export const introduce = (...person: unknown[]) => trusted.add(person.join('\n'))
export const areNamesTrusted = (...person: unknown[]) => trusted.has(person.join('\n'))
