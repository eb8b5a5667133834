import { checkDialogs, checkScreens } from './ways.ts'

checkDialogs('a small Android phone')
checkScreens('a small Android phone')
