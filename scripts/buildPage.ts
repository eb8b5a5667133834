import { join } from 'node:path'
import { exportApp, root } from './lib.ts'

/** Bundles one of the pages in `pages` into the folder. */
export const buildPage = (page: 'empty' | 'animations' | 'gallery' | 'services' | 'kit', folder: string) =>
  exportApp('web', folder, join(root, 'scripts/pages'), { EXPO_PUBLIC_PAGE: page })
