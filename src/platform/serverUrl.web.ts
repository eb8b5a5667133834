/** Where the back end answers: the page's own place, unless the build names another. */
export const serverUrl = (process.env.EXPO_PUBLIC_SERVER_URL || window.location.origin).replace(/\/$/, '')
