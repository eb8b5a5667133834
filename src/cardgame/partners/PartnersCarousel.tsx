import { type ComponentProps, type ComponentType, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { metrics } from '../../resources/metrics'
import { Carousel } from '../../ui/Carousel'
import { Arrows } from '../Arrows'
import { usePartners } from './usePartners'

export type PartnerPlace = {
  partnerId: number
  isFirst: boolean
  isInView: boolean
  /** Can come into view with the next swipe; a partner farther away is not drawn. */
  isNear: boolean
}

type Props = {
  /** Draws a partner. */
  Page: ComponentType<PartnerPlace>
  arrows: Pick<ComponentProps<typeof Arrows>, 'pictures' | 'size' | 'top' | 'edge'>
}

/** One partner at a time, with the ways to the neighbours. */
export function PartnersCarousel({ Page, arrows }: Props) {
  const partners = usePartners()
  const persons = useAppSelector(state => state.cinema.cardGamePersons)
  const inView = useModel(partners, state => state.inView)
  const isOnTop = useModel(partners, state => state.isOnTop)
  const isNear = useNearPlaces(inView)
  return (
    <>
      <Carousel
        pageWidth={metrics.width}
        index={inView}
        onChange={partners.goTo}
        style={StyleSheet.absoluteFill}
      >
        {persons.map(({ id }, place) => (
          <Page
            key={id}
            partnerId={id}
            isFirst={place === 0}
            isInView={isOnTop && place === inView}
            isNear={isNear(place)}
          />
        ))}
      </Carousel>
      <Arrows {...arrows} place={inView} names={persons.map(({ name }) => t(name))} onGo={partners.goTo} />
    </>
  )
}

/** Milliseconds after which a swipe has come to rest. */
const REST = 700

/**
 * Which places can be seen now or with the next swipe. A new neighbour is drawn only once all has come to rest: its
 * figure would hold up the movement.
 */
function useNearPlaces(inView: number): (place: number) => boolean {
  const [resting, setResting] = useState(inView)
  useEffect(() => {
    const timer = setTimeout(() => setResting(inView), REST)
    return () => clearTimeout(timer)
  }, [inView])
  return place => place === inView || Math.abs(place - resting) <= 1
}
