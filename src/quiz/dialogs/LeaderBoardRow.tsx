import type { ReactNode } from 'react'
import { Image, StyleSheet, Text, View } from 'react-native'
import { dollarsRender } from '../../core/money'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { texts } from '../../ui/texts'
import type { Leader } from './leaderBoard'

const medals = [images.leaderIcon1, images.leaderIcon2, images.leaderIcon3]

/** The first three ranks have their own colours. */
const looks = [
  { borderColor: colors.darkOrange, backgroundColor: colors.darkBlue19, points: colors.lightOrange2 },
  { borderColor: colors.darkGray2, backgroundColor: colors.darkBlue19, points: colors.white },
  { borderColor: colors.darkBrown, backgroundColor: colors.darkBlue19, points: colors.orange2 },
]
const usual = { borderColor: colors.lightBlue26, backgroundColor: colors.darkBlue17, points: colors.white }

type Props = {
  leader: Leader
  /** Missing on the card of a player who still looks for his place. */
  rank?: number
  /** Lies over the row's ground, under its contents. */
  children?: ReactNode
}

export function LeaderBoardRow({ leader, rank, children }: Props) {
  const medal = rank ? medals[rank - 1] : undefined
  const { points, ...look } = (rank && looks[rank - 1]) || usual
  return (
    <View style={[styles.row, look]}>
      {children}
      <View style={styles.rank}>
        {medal ? (
          <>
            <Image source={images.leaderIconShape} style={styles.shine} />
            <Image source={medal} style={styles.medal} />
          </>
        ) : (
          <Text style={styles.number}>{rank}</Text>
        )}
      </View>
      <View style={styles.frame}>
        <Image source={images.leaderItemGradientBg} style={styles.gradient} />
        <Image source={images[leader.avatar]} style={styles.avatar} />
      </View>
      <View style={styles.name}>
        <FitText style={texts.label}>{leader.name}</FitText>
      </View>
      <View style={styles.points}>
        <Text style={[texts.label, { color: points }]}>{dollarsRender(leader.experience, false)}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    width: metrics.width * 0.92,
    marginVertical: 3,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 8,
    overflow: 'hidden',
    borderWidth: 2,
    borderRadius: 16,
  },
  rank: { width: 48, alignItems: 'center', justifyContent: 'center' },
  shine: { position: 'absolute', width: 60, height: 60, opacity: 0.5 },
  medal: { width: 42, height: 42 },
  number: { ...texts.label, fontSize: 20, color: colors.lightBlue1 },
  frame: { width: 46, height: 46, alignItems: 'center', justifyContent: 'center' },
  gradient: { position: 'absolute', width: 46, height: 46 },
  avatar: { width: 40, height: 40 },
  name: { flex: 1, flexDirection: 'row', marginHorizontal: 10 },
  points: {
    width: 74,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: `${colors.lightBlue23}90`,
  },
})
