// First music of a quiz level: a clockwork that runs on and leaves room to think.
import type { Files } from '../../workshop/family.ts'
import { brushTap, kick, rim, shaker } from '../kit/drums.ts'
import {
  clarinet,
  doubleBass,
  electricPiano,
  marimba,
  pizzicato,
  strings,
  vibraphone,
} from '../kit/instruments.ts'
import { loop } from '../kit/make.ts'
import { accompany, ground, harmonise, read } from '../kit/score.ts'
import type { Song } from '../kit/stage.ts'

const BAR = 4
const music = (text: string) => read(text, BAR)
const rest = (bars: number) => '. |'.repeat(bars)

const chords = harmonise(
  `Dm7    | %     | Bbmaj7 | %   | Gm7    | %     | A7sus | A7 |
   Fmaj7  | C7sus | Gm7    | Dm7 | Bbmaj7 | Fmaj7 | Em7b5 | A7 |
   Dm7    | %     | Bbmaj7 | %   | Gm7    | %     | A7sus | A7 |
   Bbmaj7 | C6    | Dm7    | %   | Bbmaj7 | C6    | A7sus | A7`,
  BAR,
  53,
  69,
)

const call = `. . [. a4] [d5 e5] | f5 - - [e5 d5] | f5 - [. e5] [d5 c5] | d5 - - . |
  . . [. g4] [bb4 c5] | d5 - - [c5 bb4]`
const vibes = music(
  `${call} | d5 - e5 - | c#5 - - . | ${rest(8)} ${call} | g5 - e5 - | c#5 - a4 . | ${rest(7)} .`,
)
const reed = music(
  `${rest(8)}
   c5 - [a4 c5] f5 | g5 - - [f5 d5] | bb4 - [g4 bb4] d5 | f5 - - [e5 d5] |
   d5 - [bb4 d5] f5 | a5 - [g5 f5] c5 | d5 - [bb4 g4] - | c#5 - e5 . |
   ${rest(15)} .`,
)
const line = music(
  `${rest(16)} ${rest(4)} bb4 - - - | d5 - - - | d5 - - - | e5 - - - |
   d5 - - - | e5 - - - | f5 - - - | a5 - - - | f5 - - - | e5 - - - | d5 - - - | c#5 - - -`,
)
const tune = [...vibes, ...reed, ...line]
const wheels = '3! . 1 3 . 1 2 . | 3! . 1 3 . 2 1 2? |'
const springs = '0 . 2 3 . 2 1 . | 0 . 2 3 . 2 4 2? |'

export const song: Song = {
  tempo: 126,
  beats: 32 * BAR,
  room: { seconds: 1.2, bright: 6000 },
  parts: [
    { play: vibraphone, notes: vibes, level: 0, pan: 0.15, room: 0.35 },
    { play: clarinet, notes: reed, level: -3, pan: -0.2, room: 0.35 },
    {
      play: marimba,
      notes: accompany(chords, `${wheels.repeat(4)} ${rest(8)} ${wheels.repeat(4)} ${rest(7)} .`, BAR, tune),
      level: -5,
      pan: -0.4,
      room: 0.2,
    },
    {
      play: pizzicato,
      notes: accompany(chords, `${rest(8)} ${springs.repeat(4)} ${rest(8)} ${springs.repeat(4)}`, BAR, tune),
      level: -6,
      pan: 0.4,
      room: 0.25,
    },
    {
      play: electricPiano,
      notes: accompany(
        chords,
        `${'x - - . |'.repeat(16)}${'x - . [. x?] |'.repeat(8)}${'x - - - |'.repeat(8)}`,
        BAR,
        tune,
      ),
      level: -9,
      pan: 0.1,
      room: 0.25,
    },
    { play: strings, notes: line, level: -6, pan: -0.1, room: 0.5 },
    {
      play: doubleBass,
      notes: ground(
        chords,
        `${'1! - . 1 - . 5 . | 1! - . 1 - . 8 5 |'.repeat(12)}${'1! - - - . . . . | 1 - - - . . 5 . |'.repeat(3)} 1! - . 1 - . 5 . | 1! - . 1 - . 5 3`,
        BAR,
      ),
      level: -4,
      room: 0.08,
    },
    {
      play: shaker,
      notes: music(`${'x? x x? x x? x x? x |'.repeat(24)}${'. x? . x? . x? . x? |'.repeat(8)}`),
      level: -16,
      pan: 0.35,
    },
    {
      play: rim,
      notes: music(`${'. . . x? . . x . |'.repeat(24)}${'x? . . . x? . . . |'.repeat(8)}`),
      level: -15,
      pan: -0.3,
      room: 0.3,
    },
    {
      play: brushTap,
      notes: music(`${'. x . x |'.repeat(24)}${'. . . x? |'.repeat(7)} . . x? [x? x]`),
      level: -14,
      pan: 0.1,
    },
    { play: kick, notes: music(`${'x . . x . . . . |'.repeat(24)}${rest(7)} .`), level: -13 },
  ],
}

export default { 'sounds/in_game1.mp3': () => loop(song) } satisfies Files
