// All tools for a sculpted portrait in one place.

export { dice } from '../draw.ts'
export * from './body.ts'
export * from './clothes.ts'
export * from './hair.ts'
export * from './hats.ts'
export { type Face, head } from './head.ts'
export {
  all,
  blend,
  cutout,
  type Look,
  place,
  rgb,
  type Shot,
  type Solid,
  type Things,
} from './photo.ts'
export * from './props.ts'
export * from './solids.ts'
