/*
 * Holds the two dialogs that can end a chat, one for a won photo and one for a loss. Both hand
 * their dialog props on to Dialog and give the same onClose to their button, so either way of
 * closing takes the same path. The won photo is drawn with PARTS open parts, whatever the store
 * says at that moment, and rays 2.4 photo widths across spread behind it.
 */
import { Image, StyleSheet, View } from 'react-native'
import type { CardGamePerson } from '../../core/cinema/partners/partnersState'
import { t } from '../../core/language'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { PlateButton } from '../../ui/dialogs/buttons'
import { Headline } from '../../ui/dialogs/Headline'
import { Rays } from '../../ui/dialogs/light'
import { PicturePanel } from '../../ui/dialogs/PicturePanel'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'
import { Photograph } from '../photos/Photograph'
import { PARTS } from '../photos/parts'
import { photoWidth } from './sizes'

/**
 * The photo is named by its id, not by its place in the partner's list.
 */
type Props = DialogProps & { partner: CardGamePerson; photoId: number }

/** The whole photo is won. */
export const PhotoWonModal = ({ partner, photoId, ...dialog }: Props) => (
  <Dialog {...dialog} label={t('winning')}>
    <View style={styles.end}>
      <Headline size={34}>{t('winning')}</Headline>
      <View style={styles.photo}>
        <Rays size={photoWidth * 2.4} />
        <Photograph
          partnerId={partner.id}
          photoId={photoId}
          openParts={PARTS}
          gender={partner.gender}
          width={photoWidth * 1.1}
        />
      </View>
      <PlateButton face="blueStartGameBtn" title={t('ok')} pulses onPress={dialog.onClose} />
    </View>
  </Dialog>
)

/** The chat has ended with a wrong answer. */
export const ChatLostModal = ({ partner, ...dialog }: DialogProps & { partner: CardGamePerson }) => (
  <Dialog {...dialog} label={t('youLose')}>
    <PicturePanel
      picture={
        <View style={styles.ring}>
          <Image source={images[`personPreview${partner.id}`]} style={styles.portrait} />
        </View>
      }
      title={t('youLose')}
    >
      <PlateButton face="blueStartGameBtn" title={t('ok')} onPress={dialog.onClose} />
    </PicturePanel>
  </Dialog>
)

/**
 * The ring's border takes 4 on each side, which leaves 112 - 8 = 104, just the width of the
 * portrait. The portrait is 125 high, so its lowest 21 points are cut off by the hidden overflow.
 */
const styles = StyleSheet.create({
  end: { alignItems: 'center', gap: 22, paddingHorizontal: 24 },
  photo: { alignItems: 'center', justifyContent: 'center' },
  ring: {
    width: 112,
    height: 112,
    borderWidth: 4,
    borderRadius: 56,
    borderColor: colors.white,
    overflow: 'hidden',
  },
  portrait: { width: 104, height: 125 },
})
