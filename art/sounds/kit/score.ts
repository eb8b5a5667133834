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

type Reader = (name: string) => number[]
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
        last = { at: start, beats: each, keys: toKeys(group.replace(/[!?]$/, '')), force }
        notes.push(last)
      }
    })
  }
  let before: string[] = []
  text
    .trim()
    .replace(/\|$/, '')
    .split('|')
    .forEach((bar, index) => {
      const signs = bar.match(/[[\]]|[^\s[\]]+/g) ?? []
      if (signs[0] !== '%') before = signs
      share(before, index * beatsInBar, beatsInBar)
    })
  return notes
}

// ---- chords ----
export type Chord = {
  at: number
  beats: number /** 0 is C. */
  root: number
  third: number
  fifth: number
  keys: number[]
}

/** The notes above the root that give a chord its colour; the bass has the root itself. */
const COLOURS: Record<string, number[]> = {
  '': [0, 4, 7],
  6: [4, 7, 9, 14],
  maj7: [4, 7, 11, 14],
  m: [0, 3, 7],
  m6: [0, 3, 7, 9],
  m7: [3, 7, 10, 14],
  mM7: [3, 7, 11, 14],
  7: [0, 4, 7, 10],
  13: [4, 9, 10, 14],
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
  return spans.map(({ at, beats }, index) => {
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
        if (keys.some(other => other < key && rubs(other, key))) sum += 100
        if (gap > 8) sum += gap
      })
      return sum
    }
    const sorted = layings.map(keys => keys.toSorted((a, b) => a - b))
    const keys = sorted.reduce((best, next) => (effort(next) < effort(best) ? next : best))
    before = keys
    const third = steps.includes(4) ? 4 : steps.includes(3) ? 3 : 5
    const fifth = steps.includes(6) && !steps.includes(4) ? 6 : 7
    return { at, beats, root, third, fifth, keys }
  })
}

/** Rubs hurt when two notes lie a semitone apart, or a semitone and octaves with the lower note's name below. */
const rubs = (low: number, high: number) =>
  Math.abs(high - low) === 1 || (high > low && (high - low) % 12 === 1)

/** The chord in which most of the note sounds: played just before a change, it is already the next. */
const under = ({ at, beats }: Note, chords: Chord[]) => chords.findLast(chord => chord.at <= at + beats / 2)!

/**
 * Plays chords in a written rhythm and leaves out what would rub against the melody. Short notes between the beats may pass.
 */
export function accompany(chords: Chord[], rhythm: string, beatsInBar: number, melody: Note[] = []): Note[] {
  const digits = read(rhythm, beatsInBar, name => (name === 'x' ? [] : Array.from(name, Number)))
  return digits.map(note => {
    const { keys } = under(note, chords)
    const chosen = note.keys.map(digit => keys[digit % keys.length] + 12 * Math.floor(digit / keys.length))
    const end = note.at + note.beats
    const sung = melody
      .filter(
        ({ at, beats }) =>
          at < end - 0.01 && at + beats > note.at + 0.01 && (beats >= 1 || Number.isInteger(at)),
      )
      .flatMap(other => other.keys)
    return { ...note, keys: (chosen.length ? chosen : keys).filter(key => !sung.some(top => rubs(key, top))) }
  })
}

/** The key nearest to `near` with this place in the octave, within a bass's range. */
function reach(place: number, near: number): number {
  const key = near + ((((place - near) % 12) + 18) % 12) - 6
  return key < 33 ? key + 12 : key > 50 ? key - 12 : key
}

/** Plays the ground of the chords in a written rhythm: `1` is the root, `3`, `5` and `8` lie above it. */
export function ground(chords: Chord[], rhythm: string, beatsInBar: number): Note[] {
  return read(rhythm, beatsInBar, name => [Number(name)]).map(note => {
    const { root, third, fifth } = under(note, chords)
    return { ...note, keys: [reach(root, 40) + { 1: 0, 3: third, 5: fifth, 8: 12 }[note.keys[0]]!] }
  })
}

/** A walking bass: a step on every beat, the last one leads a semitone beside the next root. */
export function walk(chords: Chord[]): Note[] {
  let key = 40
  return chords.flatMap(({ at, beats, root, third, fifth }, index) => {
    const next = chords[(index + 1) % chords.length]
    return Array.from({ length: beats }, (_, step) => {
      const target = reach(next.root, key)
      if (step === 0) key = reach(root, key)
      else if (step === beats - 1) key = target + (target > key || (target === key && index % 2) ? -1 : 1)
      else key = reach(root + (step === 1 ? third : fifth), key)
      return { at: at + step, beats: 1, keys: [key], force: step % 2 ? 0.62 : 0.74 }
    })
  })
}
