/** One text whose lines may break between the phrases, never inside one. */
export const phrases = (...parts: string[]) => parts.map(part => part.replaceAll(' ', '\u00a0')).join(' ')
