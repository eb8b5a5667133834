// What every phone shows: each press has to leave a screen without faults, and the same picture as in a browser.
import assert from 'node:assert/strict'
import { join } from 'node:path'
import { describe, type TestContext, test } from 'node:test'
import sharp from 'sharp'
import { root } from '../../scripts/lib.ts'
import { StorageKeys } from '../../src/core/storageKeys.ts'
import { fillIn, openPhone, type PhoneOptions } from './phone.ts'
import { difference, openTwin } from './twin.ts'

type Presses = (string | RegExp)[]
/** A player who has been here before finds what `saved` holds, and begins on the street. */
type Way = Presses | { saved: Record<string, string>; presses: Presses }

/** What a new player presses, one after another. */
const ways: Record<string, Way> = {
  'the settings': ['Play', 'Settings', 'Settings', 'Language: English', 'Close'],
  'the safe': ['Play', 'Safes: $ 1 000', 'Capacity: Upgrade', 'Close', 'Security: Upgrade'],
  'the wheels': ['Play', 'Wheel of Fortune', 'Coins', 'VIP', 'Open wheel', 'Close', 'Close'],
  'the partners': [
    'Play',
    /^Card game/,
    'Get',
    'Continue',
    'Merry',
    'Liloo',
    'Melissa',
    'Open',
    'Okay',
    'Denise',
  ],
  'a chat': ['Play', /^Card game/, 'Get', 'Continue', 'Emma', 'See photo', 'Open photo'],
  'the card game': ['Play', /^Card game/, 'Play', 'Choose a card: 1'],
  'the story': [
    'Play',
    /^Events/,
    'Chapter 2',
    'Chapter 1',
    'Continue',
    'Continue',
    'Reply',
    'Continue',
    'Skip',
  ],
  'a level': ['Play', 'Play', 'Close'],
  'a new look': {
    saved: { [StorageKeys.CINEMAS_DATA_V3]: JSON.stringify({ totalDollarsCount: 900 }) },
    presses: ['Upgrade', 'Select'],
  },
  'the first lessons': {
    saved: { [StorageKeys.TRAINING_DATA]: '{"step":1,"complete":false}' },
    presses: ['Continue', 'Continue', 'Play'],
  },
  'the lessons at the building': {
    saved: {
      [StorageKeys.TRAINING_DATA]: '{"step":5,"complete":false}',
      [StorageKeys.CINEMAS_DATA_V3]: JSON.stringify({ totalDollarsCount: 600, list: [{ level: 2 }] }),
    },
    presses: ['Ticket Office', '$ 90', 'Continue', 'Upgrade', 'Select'],
  },
}

/** By then all has come to rest that a press sets in motion. */
const REST = 5000
/** A shell game takes its time, and so does the story's camera. */
const rests: Record<string, number> = { 'the card game': 12_000, 'the story': 8000 }

const noBars = { top: 0, bottom: 0, left: 0, right: 0 }
const cameraAndButtons = { top: 28, bottom: 48, left: 0, right: 0 }

/** Beside some of them a browser does the same, and has to look the same. */
const phones = {
  'a small iPhone': { platform: 'ios', width: 375, height: 667, scale: 2, insets: noBars, isCompared: true },
  'a large iPhone': { platform: 'ios', width: 430, height: 932 },
  'a small Android phone': {
    platform: 'android',
    width: 360,
    height: 640,
    scale: 2,
    insets: cameraAndButtons,
  },
  'a large Android phone': { platform: 'android', width: 412, height: 915, insets: noBars, isCompared: true },
} satisfies Record<string, PhoneOptions & { isCompared?: true }>
type Name = keyof typeof phones

/** Goes all ways on one phone. */
export const checkScreens = (name: Name) =>
  describe(name, () => {
    for (const [title, way] of Object.entries(ways))
      test(title, async test => {
        const isNew = Array.isArray(way)
        const saved = isNew ? {} : { [StorageKeys.FIRST_ENTRY]: 'false', ...way.saved }
        const { phone, go, faults } = await openBoth(test, name, { saved }, rests[title])
        for (const step of isNew ? way : way.presses) await go(String(step), device => device.press(step))
        assert.deepEqual([...faults, ...phone.faults()], [])
      })
  })

export const checkDialogs = (name: Name) =>
  test(`every dialog on ${name}`, async test => {
    const { phone, go, faults } = await openBoth(test, name, { settings: { EXPO_PUBLIC_KIT: 'quiz' } })
    await phone.find(/./)
    for (const { name } of phone.controls())
      await go(name, device => device.follow(`nortavel://dialogs#${encodeURIComponent(name)}`))
    assert.deepEqual([...faults, ...phone.faults()], [])
  })

async function openBoth(test: TestContext, name: Name, more: Partial<PhoneOptions>, rest = REST) {
  const { isCompared, ...options }: PhoneOptions & { isCompared?: true } = phones[name]
  const all = fillIn({ ...options, ...more })
  const [phone, twin] = await Promise.all([openPhone(all), isCompared ? openTwin(all) : undefined])
  test.after(() => twin?.close())
  const faults: string[] = []

  async function go(
    step: string,
    move: (device: Pick<typeof phone, 'press' | 'follow'>) => Promise<unknown>,
  ) {
    await Promise.all([
      move(phone)
        .then(() => phone.waitSincePress(rest))
        .then(phone.faults),
      twin && move(twin).then(() => twin.wait(rest)),
    ])
    if (!twin) return
    await phone.hideKeyboard()
    let [here, there] = await Promise.all([phone.picture(), twin.picture()])
    let place = await difference(here, there)
    // A busy machine's browser may lag behind.
    for (let tries = 0; place && tries < 5; tries++) {
      await twin.wait(200)
      there = await twin.picture()
      place = await difference(here, there)
    }
    if (!place) return
    const file = join(root, 'build', `${name}, ${step.replace(/\W+/g, ' ')}.png`)
    const { width } = all
    await sharp(here)
      .extend({ right: width })
      .composite([{ input: there, left: width, top: 0 }])
      .toFile(file)
    faults.push(`${step} looks different in a browser around ${place.x}, ${place.y}: see ${file}`)
  }
  return { phone, go, faults }
}
