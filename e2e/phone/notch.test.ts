import { checkPhone } from './ways.ts'

checkPhone('a large iPhone', { platform: 'ios', width: 430, height: 932 })
