import { useEffect } from 'react'
import { navigationRef } from '../core/navigation'
import type { RouteName } from '../core/routes'
import { playSound, type SoundKey, stopSound } from '../core/sounds'
import { type AppThunk, useAppDispatch } from '../core/store'
import { useModel } from '../core/useModel'
import { watchAppActivity } from '../platform/events'
import { videos } from '../rewards/videos'

const loops = ['bgSound', 'cardGame', 'gameSound1', 'gameSound2', 'mainStoryIntro'] satisfies SoundKey[]
type Loop = (typeof loops)[number]

/** What plays in the place of the street's music. A screen with several loops chooses among them, and starts its own. */
const ownMusic: Partial<Record<RouteName, Loop[]>> = {
  QuestionScreen: ['gameSound1', 'gameSound2'],
  CardGameScreen: ['cardGame'],
  CardGameScreenNew: ['cardGame'],
  CardGamePhotoScreen: ['cardGame'],
  CardGameMessengerScreen: ['cardGame'],
  EventsScreen: ['bgSound', 'mainStoryIntro'],
  SettingsScreen: [],
  StartScreen: [],
}

const playMusic = (): AppThunk => (_, getState) => {
  const screen = navigationRef.getCurrentRoute()?.name
  const own = (screen && ownMusic[screen]) ?? ['bgSound']
  for (const loop of loops) if (!own.includes(loop)) stopSound(loop)
  if (own.length === 1) playSound(own[0], getState().app)
}

/** The screen on top has its music and no other, however the player has come there, or back to the game. */
export function Music() {
  const dispatch = useAppDispatch()
  const isVideoOn = useModel(videos, ({ stage }) => stage !== 'idle')
  useEffect(() => {
    if (isVideoOn) return
    const play = () => dispatch(playMusic())
    play()
    const stopWatching = [
      navigationRef.addListener('state', play),
      watchAppActivity(activity => activity === 'active' && play()),
    ]
    return () => {
      for (const stop of stopWatching) stop()
    }
  }, [dispatch, isVideoOn])
  return null
}
