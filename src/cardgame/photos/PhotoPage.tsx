import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CardGamePerson, PersonPhoto } from '../../core/cinema/partners/partnersState'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { Animation } from '../../platform/Animation'
import { Moving } from '../../platform/Moving'
import { metrics } from '../../resources/metrics'
import { PlateButton } from '../../ui/dialogs/buttons'
import { CoinButton } from '../CoinButton'
import { PART_PRICE, type Photos, waysToOpen } from './createPhotos'
import { PHOTO_SHAPE, Photograph } from './Photograph'
import { PARTS } from './parts'
import { photoWidth, WAYS } from './sizes'

type Props = {
  photos: Photos
  partner: CardGamePerson
  photo: PersonPhoto
  /** The place of another photograph that is not uncovered yet; -1: there is none. */
  next: number
}

/** A photograph, and with what its next part is uncovered. */
export const PhotoPage = ({ photos, partner, photo, next }: Props) => (
  <View style={styles.page}>
    <Appearing>
      <Photograph
        partnerId={partner.id}
        photoId={photo.id}
        openParts={photo.openParts.length}
        gender={partner.gender}
        width={photoWidth}
      />
      <Fireworks isComplete={photo.openParts.length === PARTS} />
    </Appearing>
    <View style={styles.ways}>
      <Ways photos={photos} photo={photo} next={next} />
    </View>
  </View>
)

/** For whoever uncovers the last part. */
function Fireworks({ isComplete }: { isComplete: boolean }) {
  const [wasComplete] = useState(isComplete)
  if (wasComplete || !isComplete) return null
  return <Animation source="fireworks" autoPlay style={styles.fireworks} />
}

const appear = [{ opacity: 0, scale: 0.92 }, { at: 0.7, scale: 1.02 }, {}]
const gone = [{ opacity: 0 }, { opacity: 0 }]

/** The photograph comes a moment after its screen, each time the player returns to it. */
function Appearing({ children }: { children: React.ReactNode }) {
  const isOnTop = useIsFocused()
  const [isThere, setIsThere] = useState(false)
  useEffect(() => {
    if (!isOnTop) return setIsThere(false)
    const timer = setTimeout(() => setIsThere(true), 200)
    return () => clearTimeout(timer)
  }, [isOnTop])
  return (
    <Moving poses={isThere ? appear : gone} duration={280} pace="ease-out">
      {children}
    </Moving>
  )
}

function Ways({ photos, photo, next }: Pick<Props, 'photos' | 'photo' | 'next'>) {
  const ways = useAppSelector(state => waysToOpen(state, photo).join(' '))
  const isPaying = useModel(photos, state => state.isPaying)
  const refusals = useModel(photos, state => state.refusals)
  if (!ways)
    return next < 0 ? null : (
      <PlateButton
        face="blueStartGameBtn"
        title={t('further')}
        width={160}
        onPress={() => photos.goTo(next)}
      />
    )
  if (ways === 'attempt')
    return (
      <PlateButton
        face="blueStartGameBtn"
        title={t('open')}
        width={170}
        pulses
        onPress={() => photos.openByAttempt(photo.id)}
      />
    )
  const hasVideo = ways.includes('video')
  const needsTwo = photo.openParts.length === 1 && !photo.videos
  return (
    <>
      {hasVideo && (
        <PlateButton
          face="blueSmallBtnWithAd"
          title={needsTwo ? `x2 ${t('open')}` : t('open')}
          width={HALF}
          height={48}
          inset={0}
          customTitleStyle={styles.besideVideo}
          onPress={() => photos.openByVideo(photo.id)}
        />
      )}
      <CoinButton
        face="blueBtnLong"
        title={t('openBy')}
        price={PART_PRICE}
        width={hasVideo ? HALF : 210}
        height={hasVideo ? 48 : 52}
        isWaiting={isPaying}
        refusals={refusals}
        onPress={() => photos.openForCoins(photo.id)}
      />
    </>
  )
}

const HALF = Math.min(170, (metrics.width - 35) / 2)

const styles = StyleSheet.create({
  page: { width: metrics.width, alignItems: 'center' },
  ways: { height: WAYS, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 7 },
  fireworks: {
    position: 'absolute',
    left: -photoWidth * 0.1,
    width: photoWidth * 1.2,
    height: photoWidth * PHOTO_SHAPE,
  },
  // The plate shows a film on its left.
  besideVideo: { marginLeft: 44, marginRight: 10 },
})
