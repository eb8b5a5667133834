// What every phone shows: each press has to leave a screen without faults, and the same picture as in a browser.
import assert from 'node:assert/strict'
import { join } from 'node:path'
import { describe, type TestContext, test } from 'node:test'
import sharp from 'sharp'
import { root } from '../../scripts/lib.ts'
import { StorageKeys } from '../../src/core/storageKeys.ts'
import { openPhone, type PhoneOptions } from './phone.ts'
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

/** Goes all ways and opens all dialogs on one phone; `isCompared` says whether a browser does the same beside it. */
export function checkPhone(name: string, options: PhoneOptions, isCompared = false) {
  describe(name, () => {
    test('every dialog', async test => {
      const { phone, go, faults } = await openBoth(test, { settings: { EXPO_PUBLIC_KIT: 'quiz' } })
      await phone.find(/./)
      for (const { name } of phone.controls())
        await go(name, device => device.follow(`nortavel://dialogs#${encodeURIComponent(name)}`))
      assert.deepEqual([...faults, ...phone.faults()], [])
    })

    for (const [title, way] of Object.entries(ways))
      test(title, async test => {
        const isNew = Array.isArray(way)
        const saved = isNew ? {} : { [StorageKeys.FIRST_ENTRY]: 'false', ...way.saved }
        const { phone, go, faults } = await openBoth(test, { saved }, rests[title])
        for (const step of isNew ? way : way.presses) await go(String(step), device => device.press(step))
        assert.deepEqual([...faults, ...phone.faults()], [])
      })
  })

  async function openBoth(test: TestContext, more: Partial<PhoneOptions>, rest = REST) {
    const phone = await openPhone({ ...options, ...more })
    const twin = isCompared ? await openTwin(phone.options) : undefined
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
      const here = await phone.picture()
      let there = await twin.picture()
      let place = await difference(here, there)
      // A busy machine's browser may lag behind.
      for (let tries = 0; place && tries < 5; tries++) {
        await twin.wait(200)
        there = await twin.picture()
        place = await difference(here, there)
      }
      if (!place) return
      const file = join(root, 'build', `${name}, ${step.replace(/\W+/g, ' ')}.png`)
      const { width } = phone.options
      await sharp(here)
        .extend({ right: width })
        .composite([{ input: there, left: width, top: 0 }])
        .toFile(file)
      faults.push(`${step} looks different in a browser around ${place.x}, ${place.y}: see ${file}`)
    }
    return { phone, go, faults }
  }
}
