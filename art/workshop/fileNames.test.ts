import { deepEqual, equal } from 'node:assert/strict'
import { test } from 'node:test'
import { imageKeys } from '../../src/resources/imageKeys.ts'
import { imageFile } from './fileNames.ts'

test('the file of a key', () => {
  const files = {
    coinIcon: 'coinIcon.png',
    confetti7: 'confetti/confetti7.png',
    cinema2_18: 'cinema2-18.png',
    cinemaNext2_2: 'cinemaNext2-2.png',
    boost10x: 'Boostx10.png',
    constructorImage1_1_1: 'Thumb-2-1.png',
    cinemaNew1_8_1: 'cinemaNew1_8_1.png',
    cinemaNew1_9_1: '10-1.png',
    cinemaNext1_1_1: '2next-1.png',
    cinemaNext1_3_4: '4-next-4.png',
    fbLogout: 'logout.png',
  }
  deepEqual(Object.fromEntries(Object.keys(files).map(key => [key, imageFile(key)])), files)
})

// Android knows a picture by its path in small letters without hyphens; two keys must not end up with one file.
test('every key has a file of its own on every device', () => {
  const owners = new Map<string, string>()
  for (const key of Object.values(imageKeys).flat()) {
    const name = imageFile(key).toLowerCase().replaceAll('-', '')
    equal(owners.get(name), undefined, `${key} shares ${name}`)
    owners.set(name, key)
  }
})
