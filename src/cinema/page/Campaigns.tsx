import { Image, StyleSheet, View } from 'react-native'
import { useAppSelector } from '../../core/store'
import { Moving } from '../../platform/Moving'
import type { ImageKey } from '../../resources/imageKeys'
import { images } from '../../resources/images'
import type { CinemaIndex } from '../street'
import { isMarketingDone } from './marketing'
import { useOfferedCampaign } from './useOfferedCampaign'

/** The nine campaigns of a cinema along a line, which lights up as far as they are complete. */
export function Campaigns({ index, width }: { index: CinemaIndex; width: number }) {
  const steps = useAppSelector(state => state.cinema.list[index].marketingData)
  const { campaign: offered } = useOfferedCampaign(index)
  const last = steps.findLastIndex(step => step >= 2)
  const cell = width / steps.length
  return (
    <View style={{ width, height: width * 0.242 }}>
      <Image
        source={images[`MarketingBlockbg${last < 0 ? '' : last}` as ImageKey]}
        resizeMode="stretch"
        style={styles.face}
      />
      {steps.map((step, campaign) => (
        <Moving
          key={campaign}
          poses={campaign === offered && !isMarketingDone(steps) ? call : []}
          duration={1400}
          loops
          style={[
            styles.icon,
            { left: campaign * cell, width: cell, height: cell },
            campaign % 2 ? { bottom: 4 } : { top: 3 },
          ]}
        >
          <Image
            source={images[`marketingIcon${campaign}lvl${Math.min(2, step)}` as ImageKey]}
            resizeMode="contain"
            style={styles.picture}
          />
        </Moving>
      ))}
    </View>
  )
}

const call = [{}, { at: 0.4 }, { at: 0.6, scale: 1.3 }, { at: 0.8, scale: 0.95 }, {}]

const styles = StyleSheet.create({
  face: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  icon: { position: 'absolute' },
  picture: { width: '100%', height: '100%' },
})
