import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

/** Has the browser fetch what the first screen needs beside the game's scripts, not after them. */
export function preload(folder: string) {
  const assets = readdirSync(join(folder, 'assets'), { recursive: true, encoding: 'utf8' }).map(
    path => `/assets/${path.replaceAll('\\', '/')}`,
  )
  const asset = (name: string) => assets.find(path => path.includes(`/${name}.`))
  const server = (process.env.EXPO_PUBLIC_SERVER_URL ?? '').replace(/\/$/, '')
  const links = [
    [`${server}/remote-config`, 'as="fetch" crossorigin'],
    [asset('v_CCGlyphorLower'), 'as="font" crossorigin fetchpriority="low"'],
    ...['bgLogo', 'unlitLogo'].map(name => [asset(name), 'as="image" fetchpriority="low"']),
  ].filter(([address]) => address)
  const page = join(folder, 'index.html')
  const tags = links.map(([address, kind]) => `<link rel="preload" href="${address}" ${kind} />`).join('')
  writeFileSync(page, readFileSync(page, 'utf8').replace('</head>', `${tags}</head>`))
}
