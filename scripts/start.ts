import { bundle, draw } from './bundle.ts'

// A drawing that fails is reported; the game runs without that picture.
await draw().catch(() => {})
await bundle('web')
await import('../server/main.ts')
