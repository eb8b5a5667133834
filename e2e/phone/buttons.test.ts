import { checkPhone } from './ways.ts'

const cameraAndButtons = { top: 28, bottom: 48, left: 0, right: 0 }

checkPhone('a small Android phone', {
  platform: 'android',
  width: 360,
  height: 640,
  scale: 2,
  insets: cameraAndButtons,
})
