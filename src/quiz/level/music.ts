import type { Level } from './level'

export const startMusic = ({ world }: Level) => world.play(world.random() < 0.5 ? 'gameSound1' : 'gameSound2')

export const stopMusic = ({ world }: Level) => world.stop('gameSound1', 'gameSound2')
