// People who run the cinemas and are no partners in the card game.
import type { Person } from './person.ts'

/** The player's adviser: he looks after the buildings, the campaigns and the money. */
export const manager: Person = {
  name: 'manager',
  backdrop: '#3a62c0',
  build: 1.02,
  face: {
    male: true,
    skin: '#f6c9a6',
    jaw: 'round',
    eyes: '#3f87c8',
    mouth: 'open',
    turn: 0.45,
    tilt: -3,
    glasses: '#8a2f3c',
    beard: 'moustache',
    brow: { color: '#b9bccb', width: 1.2 },
    hair: { style: 'sidePart', color: '#c9ccda', volume: 0.8 },
  },
  outfit: {
    top: 'shirt',
    color: '#fffaf0',
    over: 'vest',
    overColor: '#c8324c',
    bottom: 'trousers',
    bottomColor: '#2e3e70',
    shoes: 'sneakers',
    shoeColor: '#7a3a3a',
    extra: 'bow',
    extraColor: '#ffb520',
    arms: ['hip', 'present'],
  },
}
