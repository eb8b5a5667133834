import { system } from '../platform/system'
import { finishWrites } from './persistence'

/** Starts the game anew once everything is on the device. */
export async function restartGame() {
  await finishWrites()
  system.restart()
}
