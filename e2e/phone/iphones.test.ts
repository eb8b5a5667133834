import { checkPhone } from './ways.ts'

const noBars = { top: 0, bottom: 0, left: 0, right: 0 }

checkPhone('a small iPhone', { platform: 'ios', width: 375, height: 667, scale: 2, insets: noBars }, true)
