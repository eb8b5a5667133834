import { useCallback } from 'react'
import { playSound, type SoundKey } from '../core/sounds'
import { useAppDispatch } from '../core/store'

/** Plays a sound unless the player has switched its kind off. */
export function useSound(): (key: SoundKey) => void {
  const dispatch = useAppDispatch()
  return useCallback(key => dispatch((_, getState) => void playSound(key, getState().app)), [dispatch])
}
