import assert from 'node:assert/strict'
import { execFile } from 'node:child_process'
import { cpSync, globSync, readdirSync, readFileSync, symlinkSync } from 'node:fs'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { after, before, test } from 'node:test'
import { promisify } from 'node:util'
import sharp from 'sharp'
import { root } from '../../scripts/lib.ts'

let folder: string
const read = (path: string) => readFileSync(join(folder, path), 'utf8')

// The native projects as whoever publishes the game writes them, beside this one.
before(async () => {
  folder = await mkdtemp(join(tmpdir(), 'nortavel-'))
  for (const name of ['package.json', 'app.json', 'index.tsx']) cpSync(join(root, name), join(folder, name))
  for (const name of ['App', 'scripts', 'node_modules']) symlinkSync(join(root, name), join(folder, name))
  await promisify(execFile)('expo', ['prebuild', '--no-install'], {
    cwd: folder,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
  })
})
after(() => rm(folder, { recursive: true }))

test('Android phones are asked for nothing that the game can do without', () => {
  const manifest = read('android/app/src/main/AndroidManifest.xml')
  const ofLibraries = globSync(
    'node_modules/{expo,react-native,lottie,@*/}*/android/src/main/AndroidManifest.xml',
    {
      cwd: root,
    },
  ).map(path => readFileSync(join(root, path), 'utf8'))
  const named = (text: string) =>
    [...text.matchAll(/<uses-permission[^>]*android\.permission\.(\w+)"[^>]*>/g)].map(([tag, name]) => ({
      name,
      isRemoved: tag.includes('tools:node="remove"'),
    }))
  const removed = named(manifest).flatMap(({ name, isRemoved }) => (isRemoved ? name : []))
  const asked = new Set([manifest, ...ofLibraries].flatMap(named).map(({ name }) => name))
  assert.deepEqual([...asked].filter(name => !removed.includes(name)).sort(), [
    'ACCESS_NETWORK_STATE',
    'INTERNET',
    'MODIFY_AUDIO_SETTINGS',
    'POST_NOTIFICATIONS',
    'VIBRATE',
  ])
  assert.match(manifest, /android:supportsRtl="false"/)
})

test('the App Store finds what it asks for', async () => {
  const settings = read('ios/Nortavel/Info.plist')
  // The sound library could record, so the store wants to know what for.
  assert.match(settings, /<key>NSMicrophoneUsageDescription<\/key>\s*<string>.+<\/string>/)
  assert.doesNotMatch(settings, /UIBackgroundModes/)
  // Players write their address to the support.
  assert.match(read('ios/Nortavel/PrivacyInfo.xcprivacy'), /NSPrivacyCollectedDataTypeEmailAddress</)
  const [icon] = globSync('ios/Nortavel/Images.xcassets/AppIcon.appiconset/*.png', { cwd: folder })
  assert.equal((await sharp(join(folder, icon)).stats()).isOpaque, true)
})

test('both take the pictures of animations along', () => {
  const pictures = readdirSync(join(root, 'App/lottie'))
  for (const place of ['ios/Nortavel/lottie', 'android/app/src/main/assets/lottie'])
    assert.deepEqual(readdirSync(join(folder, place)), pictures)
  assert.match(read('ios/Nortavel.xcodeproj/project.pbxproj'), /lottie in Resources/)
})
