import { type ComponentRef, useEffect, useRef, useState } from 'react'
import { Animated, Easing, Image, Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { getPlatformSize } from '../../core/platformSize'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { PlateButton } from '../../ui/dialogs/buttons'
import { Headline } from '../../ui/dialogs/Headline'
import { useNativeDriver } from '../../ui/motion'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'
import { LeaderBoardRow, rowHeight } from './LeaderBoardRow'
import { LeaderNameInput } from './LeaderNameInput'
import { inventRivals, type Leader, rankAmong } from './leaderBoard'

/** Ten simulated players and the player's card, which flies to its rank. */
type Props = DialogProps & {
  levelNumber: number
  levelSeconds: number
  experience: number
  /** Null until the player has chosen a nickname. */
  userName: string | null
  /** The nickname is asked for when the table stands. */
  asksForName: boolean
  onName: (name: string) => void
}

/** The player's card flies to its rank among ten rivals. */
export const LeaderBoardModal = ({ visible, onClose, ...board }: Props) => (
  <Dialog
    visible={visible}
    onClose={onClose}
    label={`${t('level')} ${board.levelNumber}`}
    image={images.leaderBg}
  >
    <Board {...board} onContinue={onClose} />
  </Dialog>
)

const HEADER = getPlatformSize(53, 53, 70)
const FOOTER = getPlatformSize(78, 78, 115)
/** Room above the first row. */
const TOP = 26
const CARD = 64
const GROWN = 80

type BoardProps = Omit<Props, 'visible' | 'onClose'> & { onContinue: () => void }

function Board({
  levelNumber,
  levelSeconds,
  experience,
  userName,
  asksForName,
  onName,
  onContinue,
}: BoardProps) {
  const [rivals] = useState(() => inventRivals(levelNumber, levelSeconds))
  const [hasLanded, setHasLanded] = useState(false)
  const [isNaming, setIsNaming] = useState(false)
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const [tableHeight, setTableHeight] = useState(0)
  const rank = rankAmong(rivals, experience)
  const player: Leader = { name: userName || t('me'), avatar: 'johnnyIcon', experience }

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

  /** Takes the player to his place at once. */
  const skip = useRef(() => {})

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

    const above = Array.from({ length: rank - 1 }, (_, index) => rowHeight(index + 1))
    const rowTop = above.reduce((sum, height) => sum + height, TOP)
    const whole = TOP + rivals.reduce((sum, _, index) => sum + rowHeight(index + 1), 0) + FOOTER
    const isNearTop = rank <= 4
    const scrolled = isNearTop ? 0 : Math.max(0, whole - tableHeight)
    const target = rowTop + rowHeight(rank) / 2 - scrolled - (tableHeight - 8 - CARD / 2)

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
      goOn.start(({ finished }) => finished && asksForName && setIsNaming(true))
    }
    const showTop = () => isNearTop && list.current?.scrollTo({ y: 0, animated: true })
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
    if (hasLanded && rank >= 7) list.current?.scrollToEnd({ animated: true })
  }, [hasLanded, rank])

  const rows = rivals.map((rival, index) => {
    const place = index + 1 < rank ? index + 1 : index + 2
    return (
      <View key={rival.name} style={{ height: rowHeight(place) }}>
        <LeaderBoardRow leader={rival} rank={place} />
      </View>
    )
  })
  rows.splice(
    rank - 1,
    0,
    <Animated.View key="player" style={{ height: row.height, overflow: 'hidden' }}>
      <Animated.View style={[styles.fill, { opacity: row.opacity }]}>
        <LeaderBoardRow leader={player} rank={rank}>
          <Animated.View style={[styles.light, { opacity: row.light }]} />
        </LeaderBoardRow>
      </Animated.View>
    </Animated.View>,
  )
  return (
    <View style={styles.board}>
      <View style={styles.header}>
        <Image source={images.leaderBoardHeader} resizeMode="stretch" style={styles.curtain} />
        <View style={styles.plate}>
          <Image source={images.leaderHeader} style={styles.plateFace} />
          <Headline size={20}>{`${t('level')} ${levelNumber}`}</Headline>
        </View>
      </View>
      <View
        testID="table"
        style={styles.table}
        onLayout={event => setTableHeight(event.nativeEvent.layout.height)}
      >
        <ScrollView ref={list} showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
          {rows}
        </ScrollView>
        <Animated.View
          aria-hidden
          style={[
            styles.card,
            { opacity: card.opacity, transform: [{ translateY: card.shift }, { scale: card.scale }] },
          ]}
        >
          <Animated.Image
            source={images.leaderBoomShape}
            resizeMode="stretch"
            style={[
              styles.burst,
              {
                opacity: card.burst,
                transform: [
                  { scale: card.burst.interpolate({ inputRange: [0, 1], outputRange: [0.92, 1.3] }) },
                ],
              },
            ]}
          />
          <LeaderBoardRow leader={player} />
        </Animated.View>
        {!hasLanded && (
          <Pressable
            aria-hidden
            tabIndex={-1}
            onPress={() => skip.current()}
            style={StyleSheet.absoluteFill}
          />
        )}
        <Animated.View style={[styles.footer, { transform: [{ translateY: footer }] }]}>
          <Image source={images.leaderBoardFooter} resizeMode="stretch" style={styles.footerFace} />
          {hasLanded && (
            <PlateButton
              face="lightGreenButton"
              title={t('continue')}
              width={220}
              height={56}
              onPress={onContinue}
            />
          )}
        </Animated.View>
      </View>
      <LeaderNameInput visible={isNaming} onClose={() => setIsNaming(false)} onName={onName} />
    </View>
  )
}

const styles = StyleSheet.create({
  board: { width: metrics.width, height: '100%' },
  header: { height: HEADER, alignItems: 'center', justifyContent: 'flex-end', zIndex: 1 },
  curtain: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  plate: { width: 180, height: 44, marginBottom: -14, justifyContent: 'center' },
  plateFace: { position: 'absolute', width: 180, height: 44 },
  table: { flex: 1, overflow: 'hidden' },
  rows: { alignItems: 'center', paddingTop: TOP, paddingBottom: FOOTER },
  fill: { flex: 1 },
  light: { ...StyleSheet.absoluteFill, backgroundColor: colors.lightBlue27 },
  card: {
    position: 'absolute',
    bottom: 8,
    alignSelf: 'center',
    height: CARD,
    pointerEvents: 'none',
  },
  burst: { position: 'absolute', alignSelf: 'center', width: metrics.width, height: 110, top: -23 },
  footer: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: FOOTER,
    alignItems: 'center',
    paddingTop: 12,
  },
  footerFace: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
})
