import { checkPhone } from './ways.ts'

const noBars = { top: 0, bottom: 0, left: 0, right: 0 }

checkPhone('a large Android phone', { platform: 'android', width: 412, height: 915, insets: noBars }, true)
