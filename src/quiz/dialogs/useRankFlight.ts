import { type ComponentRef, useEffect, useRef, useState } from 'react'
import { Animated, Easing, type ScrollView } from 'react-native'
import { getPlatformSize } from '../../core/platformSize'
import { useNativeDriver } from '../../ui/motion'
import { restOfTable } from './restOfTable'
import { GROWN, rowHeight } from './rowHeight'

/** Room above the list, for the plate that hangs into it, and below the last row. */
export const TOP = 20
export const FOOTER = getPlatformSize(78, 78, 115)
/** Of the player's card, which lies near the table's lower edge at first, and of the row in which it lands. */
export const CARD = 64
export const CARD_BOTTOM = 8

/** Takes the player's card to its rank in a table of so many rows. `onEnd` follows, once the footer stands there. */
export function useRankFlight(rank: number, rowCount: number, onEnd: () => void) {
  const [hasLanded, setHasLanded] = useState(false)
  const [tableHeight, setTableHeight] = useState(0)
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const { card, row, footer } = useRef({
    card: {
      opacity: new Animated.Value(0),
      scale: new Animated.Value(0.8),
      shift: new Animated.Value(0),
      burst: new Animated.Value(0),
    },
    /** The player's own row opens for the card. */
    row: { height: new Animated.Value(0), opacity: new Animated.Value(0), light: new Animated.Value(0) },
    footer: new Animated.Value(FOOTER),
  }).current
  const skip = useRef(() => {})
  const { isAtTop, gap } = restOfTable(rank, rowCount + 1, tableHeight - TOP - FOOTER)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the play begins once the table's height is known
  useEffect(() => {
    if (!tableHeight) return
    const move = (
      value: Animated.Value,
      toValue: number,
      duration: number,
      easing?: (at: number) => number,
    ) => Animated.timing(value, { toValue, duration, easing, useNativeDriver })
    // Heights are beyond the phone's own animations.
    const stretch = (toValue: number, duration: number) =>
      Animated.timing(row.height, { toValue, duration, useNativeDriver: false })

    const heightOf = (rows: number) =>
      Array.from({ length: rows }, (_, index) => rowHeight(index + 1) + gap).reduce(
        (sum, one) => sum + one,
        TOP,
      )
    const scrolled = isAtTop ? 0 : Math.max(0, heightOf(rowCount) + FOOTER - tableHeight)
    const target =
      heightOf(rank - 1) + rowHeight(rank) / 2 - scrolled - (tableHeight - CARD_BOTTOM - CARD / 2)

    const arrive = Animated.sequence([
      Animated.delay(100),
      Animated.parallel([move(card.scale, 1.1, 733, Easing.bounce), move(card.opacity, 1, 400)]),
      move(card.scale, 1, 133),
      Animated.delay(134),
    ])
    const fly = Animated.sequence([
      move(card.scale, 1.1, 533),
      Animated.parallel([
        move(card.shift, target, 1000, Easing.inOut(Easing.cubic)),
        Animated.sequence([Animated.delay(500), stretch(rowHeight(rank), 400)]),
      ]),
      Animated.parallel([move(card.scale, 1, 160, Easing.in(Easing.quad)), move(card.burst, 1, 333)]),
      Animated.parallel([move(card.opacity, 0, 333), move(row.opacity, 1, 200)]),
      Animated.parallel([stretch(GROWN, 666), move(row.light, 1, 666)]),
    ])
    const goOn = move(footer, 0, 400, Easing.out(Easing.cubic))
    const land = () => {
      setHasLanded(true)
      goOn.start(({ finished }) => finished && onEnd())
    }
    const showTop = () => isAtTop && list.current?.scrollTo({ y: 0, animated: true })
    list.current?.scrollToEnd({ animated: true })
    arrive.start(({ finished }) => {
      if (!finished) return
      showTop()
      fly.start(flight => flight.finished && land())
    })
    skip.current = () => {
      arrive.stop()
      fly.stop()
      card.opacity.setValue(0)
      row.height.setValue(GROWN)
      row.opacity.setValue(1)
      row.light.setValue(1)
      showTop()
      land()
    }
    return () => {
      arrive.stop()
      fly.stop()
      goOn.stop()
    }
  }, [tableHeight])
  // The player's row has grown by now.
  useEffect(() => {
    if (hasLanded && !isAtTop) list.current?.scrollToEnd({ animated: true })
  }, [hasLanded, isAtTop])

  return {
    list,
    card,
    row,
    footer,
    hasLanded,
    /** Between two rows. */
    gap,
    /** Begins the flight. The keyboard that comes after it changes the height, too. */
    setTableHeight: (height: number) => hasLanded || setTableHeight(height),
    /** Takes the player to his place at once. */
    skip: () => skip.current(),
  }
}
