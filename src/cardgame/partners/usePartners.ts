import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import type { CardGamePerson } from '../../core/cinema/partners/partnersState'
import { createScreenContext } from '../../core/createScreenContext'
import type { RouteParams } from '../../core/routes'
import { useAppDispatch, useAppSelector } from '../../core/store'
import { watchAppActivity } from '../../platform/events'
import { type Access, accessTo, type ChoiceScreen } from './access'
import { createPartners, type Partners } from './createPartners'
import { partnerProgress } from './partnerProgress'
import { createPartnersWorld } from './partnersWorld'

export const [PartnersContext, usePartners] = createScreenContext<Partners>('choice of partners')

export function useAccess(partnerId: number): Access {
  const { screen } = usePartners()
  return useAppSelector(accessTo(screen, partnerId))
}

/** How far the player has come with a partner, in percent; null where the configuration does not show it. */
export const useProgress = (partner: CardGamePerson): number | null =>
  useAppSelector(({ app: { remoteConfig } }) =>
    remoteConfig.progress_on_card_game
      ? partnerProgress(partner, remoteConfig.card_game_progress_init_step)
      : null,
  )

/** Makes the models of a screen of choice, and tells them when the player comes and goes. */
export function useNewPartners(screen: ChoiceScreen): Partners {
  const dispatch = useAppDispatch()
  const { params } = useRoute<RouteProp<RouteParams, 'CardGameSelectScreen' | 'CardGameSliderScreen'>>()
  const [partners] = useState(() =>
    createPartners(dispatch(createPartnersWorld()), screen, params?.swipeToId),
  )
  const isOnTop = useIsFocused()
  useEffect(() => partners.begin(), [partners])
  useEffect(() => (isOnTop ? partners.enter() : undefined), [partners, isOnTop])
  useEffect(() => watchAppActivity(partners.noteActivity), [partners])
  return partners
}
