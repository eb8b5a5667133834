const address = new URLSearchParams(window.location.search)

/**
 * Options for trying the stand-ins of vendors' services, from the address:
 * `platform` (android, ios); `video` (none: no video is available; short: over in a second; late: the same, with the
 * reward told after the close); `push` (denied: the system has refused notifications); `kit` (development only: the
 * page of all widgets; `quiz`: of the quiz's dialogs).
 */
export const option = (name: 'platform' | 'video' | 'push' | 'kit'): string | undefined =>
  address.get(name) ?? undefined
