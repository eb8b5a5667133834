import { join } from 'node:path'
import { root, run } from './lib.ts'

/** Bundles one of the pages in `pages` into the folder. */
export const buildPage = (page: 'empty' | 'animations' | 'gallery' | 'services', folder: string) =>
  run('expo', ['export', '--platform', 'web', '--output-dir', folder], {
    cwd: join(root, 'scripts/pages'),
    stdio: 'ignore',
    env: { ...process.env, EXPO_PUBLIC_PAGE: page, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
  })
