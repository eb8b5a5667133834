import { bundle, draw, type Platform } from './bundle.ts'

const asked = process.argv.slice(2) as Platform[]
await draw()
await bundle(...(asked.length ? asked : (['web', 'android', 'ios'] as const)))
console.log('The bundles are in build/.')
