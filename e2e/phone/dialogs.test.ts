import { checkDialogs } from './ways.ts'

checkDialogs('a small iPhone')
checkDialogs('a large Android phone')
