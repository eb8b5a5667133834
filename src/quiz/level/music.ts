import type { Level } from './level'

/** One of two tunes; the other may still be playing when the player comes back to the game. It waits for his return. */
export function startMusic(level: Level) {
  if (level.state.holds.includes('background')) return
  stopMusic(level)
  level.world.play(level.world.random() < 0.5 ? 'gameSound1' : 'gameSound2')
}

export const stopMusic = ({ world }: Level) => world.stop('gameSound1', 'gameSound2')
