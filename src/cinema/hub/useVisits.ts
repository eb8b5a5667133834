import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { analyticsScreens, sendCurrentScreen } from '../../core/analytics'
import { nextLevel } from '../../core/levels/nextLevel'
import type { RouteParams } from '../../core/routes'
import { useAppSelector } from '../../core/store'
import { watchAppActivity } from '../../platform/events'
import { tasks } from '../../story/tasks'
import type { Hub } from './createHub'

/** Tells the street's models when the player comes and goes, and what has changed for him meanwhile. */
export function useVisits({ visits, works, sharing, pushOffers, makeRoom, checkTasks, end }: Hub) {
  const isOnTop = useIsFocused()
  useEffect(() => {
    sendCurrentScreen(analyticsScreens.cinema)
    const leave = visits.begin()
    return () => {
      leave()
      end()
    }
  }, [visits, end])
  useEffect(() => (isOnTop ? visits.enter() : undefined), [visits, isOnTop])
  useEffect(() => watchAppActivity(visits.noteActivity), [visits])

  const isConnected = useAppSelector(state => state.app.connectionStatus && !!state.auth.accessToken)
  useEffect(() => visits.noteConnection(isConnected), [visits, isConnected])

  const coins = useAppSelector(state => state.levels.coins)
  useEffect(() => sharing.noteCoins(coins), [sharing, coins])

  // Wheels and cards pay dollars as well, and can take them before the player is back on the street.
  const hasEarned = useAppSelector(state => state.cinema.totalDollarsCount > tasks[2].dollars)
  useEffect(() => {
    if (hasEarned) checkTasks()
  }, [checkTasks, hasEarned])

  const filmsLevel = useAppSelector(state => nextLevel(state.levels.list.movie)?.number)
  useEffect(() => {
    if (isOnTop) pushOffers.noteFilmsLevel(filmsLevel)
  }, [pushOffers, filmsLevel, isOnTop])

  const game = useAppSelector(({ app }) => app)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the tutorial follows the player's progress
  useEffect(makeRoom, [makeRoom, filmsLevel, game])

  const { visible, pushError } = useAppSelector(state => state.app.bonusPushModal)
  useEffect(() => {
    if (visible) pushOffers.offerBonusLevelNews(pushError)
  }, [pushOffers, visible, pushError])

  // The story sends the player back to raise the ticket office.
  const { params } = useRoute<RouteProp<RouteParams, 'CinemaScreen'>>()
  const navigation = useNavigation()
  const wantsTicketOffice = isOnTop && !!params?.cashierModal
  useEffect(() => {
    if (!wantsTicketOffice) return
    navigation.setParams({ cashierModal: false } as object)
    works.offer(0, 'cashier')
  }, [wantsTicketOffice, navigation, works])
}
