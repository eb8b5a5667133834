/**
 * Written music. A bar's signs share its beats evenly:
 *
 *     e5 - d5 | c5 . [a4 b4] | % | c4+e4 - x
 *
 * `-` holds the note on, `.` is a rest, `[ ]` shares one sign's time, `%` repeats the bar before, `+` joins notes,
 * `!` is loud and `?` soft. Next to a row of chords `x` plays the whole chord and a digit one of its notes.
 */
export type Note = {
  /** Start and length in beats. */
  at: number
  beats: number
  /** Semitones; middle C is 60. */
  keys: number[]
  force: number
}

const STEPS = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 }

/** "eb5" is 75. */
export function toKey(name: string): number {
  const [, letter, sign, octave] = /^([a-g])([#b]?)(\d)$/.exec(name) ?? []
  if (!letter) throw new Error(`"${name}" is no note`)
  return STEPS[letter as keyof typeof STEPS] + (sign === '#' ? 1 : sign ? -1 : 0) + 12 * (Number(octave) + 1)
}

export const toHertz = (key: number) => 440 * 2 ** ((key - 69) / 12)

type Reader = (name: string, at: number) => number[]
const readNames: Reader = name => (name === 'x' ? [60] : name.split('+').map(toKey))

export function read(text: string, beatsInBar: number, toKeys: Reader = readNames): Note[] {
  const notes: Note[] = []
  let last: Note | undefined
  /** Reads signs up to the end of their group and shares `beats` among them. */
  const share = (signs: string[], at: number, beats: number) => {
    const groups: (string | string[])[] = []
    for (let i = 0, depth = 0, inner: string[] = []; i < signs.length; i++) {
      if (signs[i] === ']' && --depth === 0) groups.push(inner)
      else if (depth) inner.push(signs[i])
      else if (signs[i] !== '[') groups.push(signs[i])
      if (signs[i] === '[' && depth++ === 0) inner = []
    }
    const each = beats / groups.length
    groups.forEach((group, index) => {
      const start = at + index * each
      if (Array.isArray(group)) share(group, start, each)
      else if (group === '-') {
        if (last) last.beats += each
      } else if (group === '.') last = undefined
      else {
        const force = group.endsWith('!') ? 0.95 : group.endsWith('?') ? 0.45 : 0.7
        last = { at: start, beats: each, keys: toKeys(group.replace(/[!?]$/, ''), start), force }
        notes.push(last)
      }
    })
  }
  let before: string[] = []
  text
    .trim()
    .split('|')
    .forEach((bar, index) => {
      const signs = bar.match(/[[\]]|[^\s[\]]+/g) ?? []
      if (signs[0] !== '%') before = signs
      share(before, index * beatsInBar, beatsInBar)
    })
  return notes
}

// ---- chords ----
export type Chord = { at: number; root: number; keys: number[] }

/** The notes above the root that give a chord its colour; the bass has the root itself. */
const COLOURS: Record<string, number[]> = {
  '': [0, 4, 7],
  6: [4, 7, 9, 14],
  maj7: [4, 7, 11, 14],
  m: [0, 3, 7],
  m6: [3, 7, 9, 14],
  m7: [3, 7, 10, 14],
  mM7: [3, 7, 11, 14],
  7: [4, 9, 10, 14],
  '7b9': [4, 7, 10, 13],
  '7#11': [4, 6, 10, 14],
  '7sus': [5, 7, 10, 14],
  m7b5: [0, 3, 6, 10],
  dim: [0, 3, 6, 9],
}

/**
 * Reads "Fmaj7 | Gm7 C7" and lays each chord between the keys `low` and `high`, so that every voice moves as little as
 * it can and no two lie a semitone apart.
 */
export function harmonise(text: string, beatsInBar: number, low: number, high: number): Chord[] {
  const roots: string[] = []
  const spans = read(text, beatsInBar, name => [roots.push(name)])
  let before: number[] = []
  return spans.map(({ at }, index) => {
    const [, letter, sign, colour] = /^([A-G])([#b]?)(.*)$/.exec(roots[index]) ?? []
    const root = toKey(`${letter.toLowerCase()}${sign}4`) % 12
    const steps = COLOURS[colour]
    if (!steps) throw new Error(`"${roots[index]}" is no chord`)
    let layings: number[][] = [[]]
    for (const step of steps) {
      const places: number[] = []
      for (let key = low; key <= high; key++) if ((key - root - step) % 12 === 0) places.push(key)
      layings = layings.flatMap(laid => places.map(key => [...laid, key]))
    }
    const effort = (keys: number[]) => {
      let sum = Math.abs(keys.reduce((a, b) => a + b, 0) / keys.length - (low + high) / 2) * 0.6
      keys.forEach((key, voice) => {
        if (before.length) sum += Math.abs(key - before[Math.min(voice, before.length - 1)])
        const gap = voice ? key - keys[voice - 1] : 4
        if (gap < 2) sum += 30
        if (gap > 8) sum += gap
      })
      return sum
    }
    const sorted = layings.map(keys => keys.toSorted((a, b) => a - b))
    const keys = sorted.reduce((best, next) => (effort(next) < effort(best) ? next : best))
    before = keys
    return { at, root, keys }
  })
}

/**
 * Plays chords in a written rhythm and leaves out what would rub against the melody: a note a semitone beside it, or
 * a semitone and octaves below.
 */
export function accompany(chords: Chord[], rhythm: string, beatsInBar: number, melody: Note[] = []): Note[] {
  return read(rhythm, beatsInBar, (name, at) => {
    const { keys } = chords.findLast(chord => chord.at <= at + 1e-6)!
    const sung = melody
      .filter(note => note.at < at + 0.9 && note.at + note.beats > at + 1e-6)
      .flatMap(n => n.keys)
    const chosen =
      name === 'x'
        ? keys
        : [...name].map(
            digit => keys[Number(digit) % keys.length] + 12 * Math.floor(Number(digit) / keys.length),
          )
    return chosen.filter(
      key => !sung.some(top => Math.abs(top - key) === 1 || (top > key && (top - key) % 12 === 1)),
    )
  })
}
