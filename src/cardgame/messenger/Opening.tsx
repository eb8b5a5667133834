/*
 * Shows the photos up to the current one, each under the partner's first line about it, and below
 * them the ways to start the chat. Which ways there are is worked out from the partner and the
 * photoIndex; the buttons call the messenger, and its change of stage is what makes the screen
 * replace this view. Payment runs through the messenger too, which reports waiting and refusals
 * back for the coin button to show.
 */
import { Image, StyleSheet, View } from 'react-native'
import type { CardGamePerson } from '../../core/cinema/partners/partnersState'
import { t } from '../../core/language'
import { useModel } from '../../core/useModel'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { PlateButton } from '../../ui/dialogs/buttons'
import { texts } from '../../ui/texts'
import { CoinButton } from '../CoinButton'
import { Photograph } from '../photos/Photograph'
import { Bubble } from './Bubble'
import { Newest } from './ChatLog'
import { beginningOf, isComplete, lineKey } from './conversation'
import { type Messenger, NEW_PHOTO_PRICE, START_PRICE } from './messenger'
import { bottomMargin, photoWidth } from './sizes'

type Props = { messenger: Messenger; partner: CardGamePerson }

/**
 * Together with its delay of 200 ms this lets the frame follow the bubble that announces it.
 */
const appear = [{ scale: 0.6, opacity: 0 }, { at: 0.6, scale: 1.04 }, {}]
const beat = [{}, { at: 0.5, scale: 1.12, turn: 5 }, {}]

/** The photos that the partner has sent so far, and how the chat about the last of them begins. */
export function Opening({ messenger, partner }: Props) {
  const photoIndex = useModel(messenger, state => state.photoIndex)
  // The photos are optional in the type; an empty list draws nothing.
  const photos = partner.photos ?? []
  // With photoIndex 2, photo 0 complete and photo 1 not, the photos 0 and 2 are shown; a photo 3
  // stays hidden. Skipped photos give null instead of being filtered out, so that place remains
  // the true index that lineKey needs. The question mark lies over a photo as long as none of its
  // parts is open.
  return (
    <>
      <Newest style={styles.photos}>
        {photos.map((photo, place) =>
          place === photoIndex || (place < photoIndex && isComplete(photo)) ? (
            <View key={photo.id} style={styles.photo}>
              <Bubble
                entry={{ from: 'partner', text: lineKey(partner.id, place, 0) }}
                partner={partner}
                photo={photo}
                isOld={false}
              />
              <Moving poses={appear} duration={320} delay={200} pace="ease-out" style={styles.frame}>
                <Photograph
                  partnerId={partner.id}
                  photoId={photo.id}
                  openParts={photo.openParts.length}
                  gender={partner.gender}
                  width={photoWidth}
                />
                {!photo.openParts.length && (
                  <Moving poses={beat} duration={1800} pace="ease-in-out" loops style={styles.question}>
                    <Image source={images.greenQuestion} style={styles.mark} />
                  </Moving>
                )}
              </Moving>
            </View>
          ) : null,
        )}
      </Newest>
      <Beginning messenger={messenger} partner={partner} />
    </>
  )
}

/**
 * Picks the buttons for one of four situations: nothing to start, the first chat, a new photo, or
 * any other start. The messenger's methods are handed over bare, so they must work without their
 * object as this.
 */
function Beginning({ messenger, partner }: Props) {
  const photoIndex = useModel(messenger, state => state.photoIndex)
  const isPaying = useModel(messenger, state => state.isPaying)
  const refusals = useModel(messenger, state => state.refusals)
  const beginning = beginningOf(partner, photoIndex)
  // The empty view still has its padding, which keeps the photos off the bottom edge.
  if (beginning === 'none') return <View style={styles.ways} />
  // The first start costs nothing, so a single pulsing button stands here instead of the choice
  // between video and coins.
  if (beginning === 'first')
    return (
      <View style={styles.ways}>
        <PlateButton
          face="blueStartGameBtn"
          title={t('openPhoto')}
          width={210}
          pulses
          onPress={messenger.startFree}
        />
      </View>
    )
  // Whatever is neither 'none', 'first' nor 'newPhoto' lands in the ordinary case: the same two
  // buttons with other faces and titles, START_PRICE instead of NEW_PHOTO_PRICE, and no
  // announcement above them.
  const isNew = beginning === 'newPhoto'
  return (
    <View style={styles.ways}>
      {isNew && (
        <>
          <View style={styles.news}>
            <Image source={images.smallPhotoIcon} style={styles.icon} />
            <FitText style={texts.label}>{`${t(partner.name)} ${t('sendNewPhoto')}`}</FitText>
          </View>
          <FitText style={texts.explanation}>{t('wantContinue')}</FitText>
        </>
      )}
      <View style={styles.row}>
        <PlateButton
          face={isNew ? 'btnWithRedAd' : 'blueBtnWithAd'}
          title={t(isNew ? 'free' : 'startGame')}
          width={152}
          height={50}
          inset={0}
          customTitleStyle={styles.besideVideo}
          onPress={messenger.startByVideo}
        />
        <CoinButton
          face={isNew ? 'smallButton' : 'blueBtn'}
          title={isNew ? '' : t('startGameFor')}
          price={isNew ? NEW_PHOTO_PRICE : START_PRICE}
          width={152}
          height={50}
          isWaiting={isPaying}
          refusals={refusals}
          onPress={messenger.startForCoins}
        />
      </View>
    </View>
  )
}

/**
 * The margins for the video button's title leave it 152 - 46 - 12 = 94 points, shifted to the
 * right; they count from the button's edge because its inset is 0. Two buttons and their gap take
 * 314 points, and the side padding brings the row to 346.
 */
const styles = StyleSheet.create({
  photos: { justifyContent: 'center', paddingHorizontal: 12 },
  photo: { marginBottom: 10 },
  frame: {
    alignSelf: 'center',
    borderRadius: 6,
    boxShadow: `0 6px 20px ${colors.dark}99`,
  },
  question: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: { width: 53, height: 74 },
  ways: { alignItems: 'center', gap: 8, paddingTop: 8, paddingHorizontal: 16, paddingBottom: bottomMargin },
  news: { maxWidth: '100%', paddingHorizontal: 14, flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 36, height: 36 },
  row: { flexDirection: 'row', gap: 10 },
  besideVideo: { marginLeft: 46, marginRight: 12 },
})
