import { bundle } from './bundle.ts'

await bundle('web')
await import('../server/main.ts')
