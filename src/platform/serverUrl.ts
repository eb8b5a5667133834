/** Where the back end answers. Phones need it as a setting of the build; the development value is this computer. */
export const serverUrl = (process.env.EXPO_PUBLIC_SERVER_URL || 'http://localhost:8080').replace(/\/$/, '')
