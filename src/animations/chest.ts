import { animation, type LayerTable, type Track } from './builder'
import { catalogue, type Documents } from './catalogue'

/** The rays light up one after another, each turned further. */
const rays = (name: string, turn: number, opacity: Track<number>): LayerTable => ({
  name,
  picture: 'chest_4',
  place: [375, 410],
  scale: 80,
  turn,
  opacity,
})

const chest: LayerTable[] = [
  {
    name: 'question mark',
    picture: 'chest_0',
    place: [374, 178],
    scale: { 11: 100, 18: 110, 25: 100, 65: 100, 72: 110, 79: 100 },
  },
  {
    name: 'chest',
    picture: 'chest_1',
    joint: [119.5, 235],
    place: { 0: [375, 506], 24: [375, 498], 72: [375, 514], 96: [375, 506] },
    turn: { 13: 0, 17: 2, 21: -2, 25: 0, 61: 0, 66: 2, 70: -2, 74: 0 },
  },
  {
    name: 'shadow',
    picture: 'chest_2',
    place: [375, 522],
    scale: { 0: 100, 24: 90, 61: 105, 96: 100 },
    opacity: { 0: 90, 24: 70, 61: 100, 96: 90 },
  },
  { name: 'plate', picture: 'chest_3', place: [376, 532] },
  rays('third rays', 90, { 48: 0, 68: 100, 87: 0 }),
  rays('second rays', 30, { 25: 0, 45: 100, 65: 0 }),
  rays('first rays', 0, { 0: 70, 22: 100, 42: 0, 87: 0, 96: 70 }),
  {
    name: 'large burst',
    picture: 'chest_5',
    place: [375, 410],
    // It swings back while it is faded out.
    turn: { 0: -20, 42: -40, 50: 0, 96: -20 },
    opacity: { 30: 100, 47: 0, 63: 100 },
  },
  {
    name: 'back burst',
    picture: 'chest_6',
    place: [375, 410],
    turn: { 0: 0, 96: 30 },
    opacity: { 0: 0, 18: 100, 79: 100, 96: 0 },
  },
]

export default { chest: () => animation('chest', catalogue.chest, chest) } satisfies Documents
