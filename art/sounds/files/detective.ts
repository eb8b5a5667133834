// The detective story: the street's melody in minor, after midnight.
import type { Files } from '../../workshop/family.ts'
import { brushSweep, brushTap, ride } from '../kit/drums.ts'
import { doubleBass, mutedTrumpet, piano, strings, vibraphone } from '../kit/instruments.ts'
import { loop } from '../kit/make.ts'
import { accompany, harmonise, read } from '../kit/score.ts'
import type { Song } from '../kit/stage.ts'

const BAR = 4
const music = (text: string) => read(text, BAR)
const rest = (bars: number) => '. |'.repeat(bars)

const chords = harmonise(
  `DmM7   | Dm6          | Gm6   | A7b9  |
   Bbmaj7 | Em7b5 A7b9   | Dm7   | Bm7b5 |
   DmM7   | Dm6          | Bb7#11 | A7b9 |
   Dm     | DmM7         | Dm7   | A7b9`,
  BAR,
  50,
  67,
)

const trumpet = music(
  `[. d4] c#5 - - | b4 - a4 - | [. d4] bb4 - [a4 g4] | a4 - - . |
   d5 - [c5 a4] f4 | g4 - bb4 c#5 | d5 - - [e5 f5] | f5 - d5 b4 |
   ${rest(7)} .`,
)
const vibes = music(
  `. | . | . | . . [. g5] [bb5 c#6] |
   ${rest(3)} . |
   [. d5] c#6 - - | b5 - a5 - | [. d5] c6 - [bb5 ab5] | a5 - - . |
   ${rest(3)} . . [. e5] [g5 bb5]`,
)
const keys = music(`${rest(12)} a4+f5 - - [. d5] | a4+e5 - - - | a4+f5 - d5 a4 | g4+c#5 - - .`)
const tune = [...trumpet, ...vibes, ...keys]
const bass = music(
  `d3 - - a2 | d3 - - f2 | g2 - - d3 | a2 - - e2 | bb2 - - f2 | e2 - a2 - | d3 - - c3 | b2 - - f2 |
   d3 - - a2 | d3 - - b2 | bb2 - - f2 | a2 - - e2 | d3 - - - | c#3 - - - | c3 - - - | a2 - - -`,
)

export const song: Song = {
  tempo: 66,
  beats: 16 * BAR,
  swing: 0.64,
  room: { seconds: 2.4, bright: 4800 },
  parts: [
    { play: mutedTrumpet, notes: trumpet, level: 0, pan: 0.15, room: 0.5 },
    { play: vibraphone, notes: vibes, level: -1, pan: -0.25, room: 0.35 },
    { play: piano, notes: keys, level: 1, pan: -0.1, room: 0.4 },
    {
      play: piano,
      notes: accompany(chords, `${'. [x -] - [. x?] | . x - - |'.repeat(6)}${rest(3)} .`, BAR, tune),
      level: -7,
      pan: -0.3,
      room: 0.35,
    },
    {
      play: strings,
      notes: accompany(chords, `${rest(4)}${'x - - - |'.repeat(12)}`, BAR, tune),
      level: -10,
      pan: 0.1,
      room: 0.6,
    },
    { play: doubleBass, notes: bass, level: -4, room: 0.12 },
    { play: brushSweep, notes: music('x . x . |'.repeat(16)), level: -17, pan: 0.2, room: 0.25 },
    {
      play: brushTap,
      notes: music(`${'. x? . x | . x? [. x?] x |'.repeat(6)}${'. . . x? |'.repeat(4)}`),
      level: -16,
      pan: 0.15,
      room: 0.3,
    },
    {
      play: ride,
      notes: music(`${rest(4)}${'x? . [x? x?] . |'.repeat(8)}${'x? . . . |'.repeat(4)}`),
      level: -20,
      pan: 0.35,
      room: 0.3,
    },
  ],
}

export default { 'sounds/main_story_intro.mp3': () => loop(song) } satisfies Files
