import { bundle, type Platform } from './bundle.ts'

const asked = process.argv.slice(2) as Platform[]
await bundle(...(asked.length ? asked : (['web', 'android', 'ios'] as const)))
console.log('The bundles are in build/.')
