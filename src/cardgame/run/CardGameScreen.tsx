import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native'
import type { RouteParams } from '../../core/routes'
import { CardRoom } from './CardRoom'

/** Four cards that lie face down from the beginning. */
export function CardGameScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'CardGameScreen'>>()
  return <CardRoom {...params} form="table" leave={useNavigation().goBack} />
}
