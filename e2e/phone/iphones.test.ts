import { checkScreens } from './ways.ts'

checkScreens('a small iPhone')
