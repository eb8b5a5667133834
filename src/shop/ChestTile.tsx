import { Image, StyleSheet, Text, View } from 'react-native'
import type { StoreChest } from '../core/cinema/chests/chestsState'
import { t } from '../core/language'
import { useAppSelector } from '../core/store'
import { Animation } from '../platform/Animation'
import { FitText } from '../platform/FitText'
import { Moving } from '../platform/Moving'
import { colors } from '../resources/colors'
import type { ImageKey } from '../resources/imageKeys'
import { images } from '../resources/images'
import { metrics } from '../resources/metrics'
import { PlateButton } from '../ui/dialogs/buttons'
import { texts } from '../ui/texts'
import { chestOffer } from './chestOffer'

type Props = {
  chest: number
  /** So many coins the back end is asked for. */
  paying: number | null
  /** A finger shows the button to those who have never pressed it. */
  isPointedAt: boolean
  onPress: () => void
}

/** A chest of the shop: what can be in it, and how it opens now. */
export function ChestTile({ chest, paying, isPointedAt, onPress }: Props) {
  const record = useAppSelector(state => state.cinema.chestList[chest])
  const pieces = useAppSelector(state => state.cinema.storeInfo.piecesOfChests[chest])
  const chests = useAppSelector(state => state.cinema.storeInfo.completedChests[chest])
  const watched = useAppSelector(state => state.cinema.epicChestVideos)
  const coins = useAppSelector(state => state.levels.coins)
  const pointsAtVideo = useAppSelector(state => !!state.app.remoteConfig.epic_chest_ad_count_increment)
  const offer = chestOffer(record, { chests, watched })
  const name = t(record.title)
  const isReady = offer.by === 'chest'
  const isDear = offer.by === 'coins' && offer.count > coins
  const { face, icon } = looks[record.paymentType][isReady ? 'ready' : 'closed']
  return (
    <View style={styles.tile}>
      <Image source={images.chestBlockBg} resizeMode="stretch" style={styles.face} />
      <View style={styles.left}>
        <Moving poses={isReady ? hop : []} duration={1400} loops>
          <Image source={images[record.chestImage as ImageKey]} resizeMode="contain" style={styles.chest} />
        </Moving>
        {chest > 0 && (
          <View accessible aria-label={`${t('part')}: ${pieces} / 10`} style={styles.pieces}>
            <Image source={images.picesBg} resizeMode="stretch" style={styles.face} />
            <Image source={images[`pieceOfChest${chest}` as 'pieceOfChest1']} style={styles.piece} />
            <Text style={styles.have}>{pieces}</Text>
            <Text style={styles.need}>/10</Text>
          </View>
        )}
      </View>
      <View style={styles.right}>
        <View role="heading" style={styles.row}>
          <FitText style={styles.name}>{name}</FitText>
        </View>
        <Contents of={record} />
        <View>
          <PlateButton
            face={face}
            title={t('open')}
            label={`${name}, ${t('open')}: ${offer.by === 'coins' ? `${t('coins')} ` : 'x'}${offer.count}`}
            width={RIGHT}
            height={50}
            inset={14}
            isWaiting={offer.by === 'coins' && paying === offer.count}
            leftIconInTitle={images[icon]}
            leftIconInTitleStyles={styles.icon}
            leftCostText={offer.by === 'coins' ? offer.count : `x${offer.count}`}
            leftCostTextStyles={[styles.price, isDear && styles.dear]}
            customTitleStyle={styles.open}
            onPress={onPress}
          />
          {(isPointedAt || (pointsAtVideo && offer.by === 'videos' && offer.isBegun)) && (
            <Animation source={isPointedAt ? 'fingerTap' : 'tap'} autoPlay loop style={styles.finger} />
          )}
        </View>
      </View>
    </View>
  )
}

const looks = {
  add: {
    ready: { face: 'longBorderBlueBtn', icon: 'smallChest0' },
    closed: { face: 'longBorderBlueBtn', icon: 'youtubeIcon' },
  },
  coins: {
    ready: { face: 'buttonRedCoins', icon: 'smallChest1' },
    closed: { face: 'buttonRedCoins', icon: 'prizeCoins' },
  },
} satisfies Record<StoreChest['paymentType'], Record<string, { face: ImageKey; icon: ImageKey }>>

const Contents = ({ of: { prizeType, prizeList = [] } }: { of: StoreChest }) => (
  <View style={styles.contents}>
    <FitText style={styles.contains}>{`${t('contains')}:`}</FitText>
    <View style={styles.prizes}>
      {prizeType === 'list' ? (
        prizeList.map(({ image }) => (
          <Image key={image} source={images[image as ImageKey]} resizeMode="contain" style={styles.prize} />
        ))
      ) : (
        <>
          <Image source={images.cinemaUpgradePrize} resizeMode="contain" style={styles.prize} />
          <FitText lines={2} style={styles.unique}>
            {t('uniqCinemaUpgrade')}
          </FitText>
        </>
      )}
    </View>
  </View>
)

const hop = [{}, { at: 0.6 }, { at: 0.7, y: -7, turn: -4 }, { at: 0.8 }, { at: 0.9, y: -4, turn: 3 }, {}]

const WIDTH = metrics.width - 36
const LEFT = WIDTH * 0.38
const RIGHT = WIDTH - LEFT - 14

const styles = StyleSheet.create({
  tile: { width: WIDTH, flexDirection: 'row', paddingVertical: 12 },
  face: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  left: { width: LEFT, alignItems: 'center', justifyContent: 'center' },
  chest: { width: LEFT * 0.92, height: LEFT * 1.1 },
  pieces: {
    position: 'absolute',
    bottom: 0,
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 9,
    paddingBottom: 3,
  },
  piece: { width: 18, height: 18, marginRight: 4 },
  have: { ...texts.label, fontSize: 15 },
  need: { ...texts.caption, fontSize: 12 },
  right: { width: RIGHT, justifyContent: 'space-between', gap: 8 },
  row: { flexDirection: 'row' },
  name: { ...texts.label, fontSize: 20, lineHeight: 25 },
  contents: {
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 7,
    borderRadius: 12,
    backgroundColor: `${colors.darkBlue26}80`,
  },
  contains: { ...texts.caption, fontSize: 12, lineHeight: 15 },
  prizes: { height: 30, flexDirection: 'row', alignItems: 'center', gap: 6 },
  prize: { width: 29, height: 29 },
  unique: { ...texts.label, fontSize: 14, lineHeight: 16 },
  icon: { width: 30, height: 28, marginRight: 7 },
  price: { fontSize: 18 },
  dear: { color: colors.pink1 },
  open: { flex: 1, marginLeft: 8, textAlign: 'center' },
  finger: { position: 'absolute', right: RIGHT * 0.14, top: 10, width: 64, height: 64 },
})
