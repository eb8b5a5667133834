import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { watchAppActivity } from '../../platform/events'
import type { OpeningHours } from './openingHours'

/** Lets the cinemas earn while the player is on the street; `isReady` once its levels are there. */
export function useOpeningHours({ enter, noteActivity }: OpeningHours, isReady: boolean) {
  const isOpen = useIsFocused() && isReady
  useEffect(() => watchAppActivity(noteActivity), [noteActivity])
  useEffect(() => (isOpen ? enter() : undefined), [isOpen, enter])
}
