import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native'
import type { RouteParams } from '../../core/routes'
import { CardRoom } from './CardRoom'

/** The card game as a shell game: the prize is shown, and then shuffled. */
export function CardGameScreenNew() {
  const { params } = useRoute<RouteProp<RouteParams, 'CardGameScreenNew'>>()
  return <CardRoom {...params} form="shells" leave={useNavigation().goBack} />
}
