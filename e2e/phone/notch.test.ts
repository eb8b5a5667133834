import { checkDialogs, checkScreens } from './ways.ts'

checkDialogs('a large iPhone')
checkScreens('a large iPhone')
