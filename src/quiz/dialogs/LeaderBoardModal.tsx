import { useState } from 'react'
import { Animated, Image, Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { getPlatformSize } from '../../core/platformSize'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { PlateButton } from '../../ui/dialogs/buttons'
import { Headline } from '../../ui/dialogs/Headline'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'
import { LeaderBoardRow } from './LeaderBoardRow'
import { LeaderNameInput } from './LeaderNameInput'
import { inventRivals, type Leader, rankAmong } from './leaderBoard'
import { rowHeight } from './rowHeight'
import { CARD, CARD_BOTTOM, FOOTER, TOP, useRankFlight } from './useRankFlight'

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
  const [isNaming, setIsNaming] = useState(false)
  const rank = rankAmong(rivals, experience)
  const { list, card, row, footer, hasLanded, gap, setTableHeight, skip } = useRankFlight(
    rank,
    rivals.length,
    () => asksForName && setIsNaming(true),
  )
  const player: Leader = { name: userName || t('me'), avatar: 'johnnyIcon', experience }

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
        <ScrollView
          ref={list}
          showsVerticalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={[styles.rows, { gap }]}
        >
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
        {!hasLanded && <Pressable aria-hidden tabIndex={-1} onPress={skip} style={StyleSheet.absoluteFill} />}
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
      <LeaderNameInput
        visible={isNaming}
        onClose={() => setIsNaming(false)}
        userName={userName}
        onName={onName}
      />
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
  list: { marginTop: TOP },
  rows: { alignItems: 'center', paddingBottom: FOOTER },
  fill: { flex: 1 },
  light: { ...StyleSheet.absoluteFill, backgroundColor: colors.lightBlue27 },
  card: {
    position: 'absolute',
    bottom: CARD_BOTTOM,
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
