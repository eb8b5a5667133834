import { checkPhone } from './ways.ts'

const noBars = { top: 0, bottom: 0, left: 0, right: 0 }
const camera = { ...noBars, top: 36, bottom: 24 }
const threeButtons = { ...noBars, bottom: 48 }

checkPhone('a large Android phone', { platform: 'android', width: 412, height: 915, insets: noBars }, true)
checkPhone('a phone with a camera in the middle', { platform: 'android', insets: camera })
checkPhone('a phone with three buttons', {
  platform: 'android',
  width: 360,
  height: 640,
  scale: 2,
  insets: threeButtons,
})
