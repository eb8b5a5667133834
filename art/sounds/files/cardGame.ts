// The card table: on tiptoe, with something up its sleeve.
import type { Files } from '../../workshop/family.ts'
import { brushTap, hiHat, snap } from '../kit/drums.ts'
import {
  clarinet,
  doubleBass,
  marimba,
  mutedTrumpet,
  piano,
  pizzicato,
  vibraphone,
} from '../kit/instruments.ts'
import { loop } from '../kit/make.ts'
import { accompany, harmonise, read } from '../kit/score.ts'
import type { Song } from '../kit/stage.ts'

const BAR = 4
const music = (text: string) => read(text, BAR)
const rest = (bars: number) => '. |'.repeat(bars)

const chords = harmonise(
  `Gm6    | %      | Cm6   | Gm6 | Eb7    | D7     | Gm6   | D7 |
   Ebmaj7 | Bbmaj7 | Cm7   | Gm7 | Ebmaj7 | Bbmaj7 | Am7b5 | D7 |
   Gm6    | %      | Cm6   | Gm6 | Eb7    | D7     | Gm6   | D7 |
   Gm6    | Eb7    | D7    | %`,
  BAR,
  52,
  71,
)

const sneak = `g4 [. bb4] d5 [. c#5] | d5 - . . | [. eb5] [. d5] c5 [. a4] | bb4 - g4 . |
  g4 [. bb4] db5 [. c5] | c5 [. a4] f#4 .`
const reed = music(
  `${sneak} | g4 [. a4] bb4 [. f#4] | g4 . . . | ${rest(8)} ${sneak} | g4 [. a4] bb4 [. c#5] | d5 . . . | ${rest(3)} .`,
)
const wink = `. . [bb5 .] [a5 g5] | . | . . . [. d5] | . | . . . [. a5] | .`
const plucks = music(
  `. | ${wink} | . [. f#5] [a5 c6] . | ${rest(8)} . | ${wink} | . [. f#5] [a5 c6] . | . . [. g5] [. bb5] | . . [. g5] [. db6] | . . [. f#5] [. c6] | .`,
)
const vibes = music(
  `${rest(8)}
   g5 - [. f5] d5 | f5 - - [. d5] | eb5 - [. d5] bb4 | d5 - - . | g5 - [. f5] d5 | bb5 - [a5 f5] d5 | c5 - [eb5 d5] c5 | a4 - f#4 . |
   ${rest(11)} .`,
)
const mute = music(`${rest(16)} ${rest(7)} . . [. d5] [eb5 d5] | ${rest(3)} [. d5] [. eb5] [. d5] .`)
const tune = [...reed, ...vibes]
const bass = music(
  `g2 . [. bb2] c3 | [. c#3] d3 . [d3 f#2] | g2 . [. bb2] c3 | [. c#3] d3 . . | eb3 . [. db3] bb2 | d3 . [. c3] a2 | g2 . [. bb2] c3 | d3 . [a2 f#2] . |
   eb3 - bb2 - | bb2 - f2 - | c3 - g2 - | g2 - [a2 bb2] d3 | eb3 - bb2 - | bb2 - d3 - | a2 - eb3 - | d3 c3 a2 f#2 |
   g2 . [. bb2] c3 | [. c#3] d3 . [d3 f#2] | g2 . [. bb2] c3 | [. c#3] d3 . . | eb3 . [. db3] bb2 | d3 . [. c3] a2 | g2 . [. bb2] c3 | d3 . . . |
   g2 . . . | eb3 . . . | d3 . . . | . . [d3 c3] [a2 f#2]`,
)

export const song: Song = {
  tempo: 112,
  beats: 28 * BAR,
  swing: 0.66,
  room: { seconds: 1, bright: 5500 },
  parts: [
    { play: clarinet, notes: reed, level: 0, pan: -0.15, room: 0.3 },
    { play: vibraphone, notes: vibes, level: 0, pan: 0.2, room: 0.35 },
    { play: pizzicato, notes: plucks, level: -4, pan: 0.45, room: 0.3 },
    { play: mutedTrumpet, notes: mute, level: -3, pan: 0.3, room: 0.35 },
    {
      play: piano,
      notes: accompany(
        chords,
        `${'. x? . x? |'.repeat(8)}${'. x . [. x?] |'.repeat(8)}${'. x? . x? |'.repeat(8)}${'[x .] . . . |'.repeat(3)} .`,
        BAR,
        tune,
      ),
      level: -8,
      pan: -0.35,
      room: 0.2,
    },
    {
      play: marimba,
      notes: accompany(
        chords,
        `${rest(16)}${'[3 .] [. 1] [2 .] . | . [. 3] [1 .] . |'.repeat(4)}${rest(3)} .`,
        BAR,
        tune,
      ),
      level: -10,
      pan: 0.35,
      room: 0.25,
    },
    { play: doubleBass, notes: bass, level: -2, room: 0.08 },
    { play: snap, notes: music(`${'. x . x |'.repeat(27)} . x . .`), level: -9, pan: 0.1, room: 0.4 },
    {
      play: hiHat,
      notes: music(`${rest(8)}${'. [x? x?] . x? |'.repeat(16)}${rest(3)} .`),
      level: -19,
      pan: -0.3,
      room: 0.2,
    },
    {
      play: brushTap,
      notes: music(`${'x? . [x? x?] . |'.repeat(24)}${rest(3)} . . . [x? x]`),
      level: -16,
      pan: 0.15,
      room: 0.2,
    },
  ],
}

export default { 'sounds/card_game.mp3': () => loop(song) } satisfies Files
