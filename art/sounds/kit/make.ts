import { encodeMp3 } from './mp3.ts'
import { master, perform, type Song } from './stage.ts'

/** Music that repeats without end. */
export const loop = (song: Song) => encodeMp3(master(perform(song), -19, true), 96, true)
