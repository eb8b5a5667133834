import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { Moving } from '../../platform/Moving'
import { images } from '../../resources/images'
import { useLandmark } from '../../ui/landmarks'
import { PressArea } from '../../ui/widgets/PressArea'
import { useHub } from '../useHub'
import { callingIcon, hasBadge, type SideGame } from './sideGames'

type Props = {
  /** What a screen reader says. */
  label: string
  side: 'left' | 'right'
  /** Where it leads, for those that can call the player with a badge. */
  game?: SideGame
  /** It has slid out of the window. */
  isAway: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
  /** Lies over it without taking presses: a clock, a finger. */
  over?: ReactNode
}

const here = {}
const LEAVE_TIME = 500

/** A way from the street to something else, at the edge of the window. */
export function SideIcon({ label, side, game, isAway, onPress, style, children, over }: Props) {
  const gone = { x: side === 'left' ? -110 : 110 }
  const [isGone, setIsGone] = useState(isAway)
  // Only those that have left come back with a movement.
  const hasLeft = useRef(isAway)
  hasLeft.current ||= isAway
  useEffect(() => {
    if (!isAway) return setIsGone(false)
    // Out of reach for the keyboard, too.
    const timer = setTimeout(() => setIsGone(true), LEAVE_TIME)
    return () => clearTimeout(timer)
  }, [isAway])
  const mark = useLandmark(game)
  const { sideGames } = useHub()
  const icons = useModel(sideGames, state => state)
  const isNew = useAppSelector(state => !!game && hasBadge(state, icons, game))
  const isCalling = useAppSelector(state => isNew && callingIcon(state, icons) === game)
  return (
    <Moving
      poses={isAway ? [here, gone] : hasLeft.current ? [gone, here] : []}
      duration={isAway ? LEAVE_TIME : 420}
      pace="ease-in-out"
      style={[style, isAway ? styles.away : styles.there]}
    >
      {!(isAway && isGone) && (
        <View ref={mark}>
          <PressArea label={isNew ? `${label}, ${t('somethingNew')}` : label} onPress={onPress}>
            {children}
            {isNew && (
              <Moving
                poses={isCalling ? beat : []}
                duration={4000}
                loops
                pace="ease-in-out"
                style={styles.badge}
              >
                <Image source={images.redBadge} style={styles.dot} />
              </Moving>
            )}
          </PressArea>
          {over && <View style={styles.over}>{over}</View>}
        </View>
      )}
    </Moving>
  )
}

const beat = [{ scale: 0.85 }, { scale: 1.2 }, { scale: 0.85 }]

const styles = StyleSheet.create({
  away: { pointerEvents: 'none' },
  there: { pointerEvents: 'box-none' },
  badge: { position: 'absolute', top: 0, right: 0 },
  dot: { width: 15, height: 15 },
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
