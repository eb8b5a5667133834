import { checkPhone } from './ways.ts'

const sides = { left: 0, right: 0 }
const small = { width: 360, height: 640, scale: 2 }

checkPhone('a large iPhone', { platform: 'ios', width: 430, height: 932 })
checkPhone('a phone with a camera in the middle', {
  platform: 'android',
  insets: { top: 36, bottom: 24, ...sides },
})
checkPhone('a phone with three buttons', {
  platform: 'android',
  ...small,
  insets: { top: 0, bottom: 48, ...sides },
})
