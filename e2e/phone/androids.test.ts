import { checkScreens } from './ways.ts'

checkScreens('a large Android phone')
