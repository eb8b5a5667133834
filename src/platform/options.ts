/** Options for trying the stand-ins of vendors' services: settings of the build on phones. */
export const option = (name: 'platform' | 'video' | 'push' | 'kit'): string | undefined =>
  ({
    platform: undefined,
    video: process.env.EXPO_PUBLIC_VIDEO,
    push: process.env.EXPO_PUBLIC_PUSH,
    kit: process.env.EXPO_PUBLIC_KIT,
  })[name]
