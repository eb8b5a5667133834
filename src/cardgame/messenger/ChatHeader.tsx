/*
 * Draws the bar above the chat with the partner's portrait, name and the button that closes the
 * screen. It takes everything from its props and does not know the messenger; the dot and the word
 * beside it are constant.
 */
import { Image, StyleSheet, Text, View } from 'react-native'
import type { CardGamePerson } from '../../core/cinema/partners/partnersState'
import { t } from '../../core/language'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { texts } from '../../ui/texts'
import { CloseButton } from '../../ui/widgets/CloseButton'
import { HEADER, isLow, topMargin } from './sizes'

type Props = { partner: CardGamePerson; onClose: () => void }

/** Who writes. */
export const ChatHeader = ({ partner, onClose }: Props) => (
  <View style={styles.header}>
    <View style={styles.ring}>
      <Image source={images[`personPreview${partner.id}`]} style={styles.portrait} />
    </View>
    <View style={styles.names}>
      <Text role="heading" style={styles.name}>
        {t(partner.name)}
      </Text>
      <View style={styles.state}>
        <View style={styles.dot} />
        <Text style={texts.caption}>Online</Text>
      </View>
    </View>
    <CloseButton onPress={onClose} />
  </View>
)

const RING = isLow ? 50 : 57.5
/**
 * The ring less its border of 2.5 on both sides: 57.5 - 5 = 52.5, or 45 on low screens. At 1.2
 * times that height, 63, the portrait overhangs the ring and is cut off at the bottom. A different
 * border needs a different number here.
 */
const PORTRAIT = RING - 5

/**
 * The top margin is added to the height and taken again as padding, so the row keeps HEADER for
 * itself. The zIndex keeps the bar and its shadow above the chat, which comes later in the tree
 * and slides up beneath it.
 */
const styles = StyleSheet.create({
  header: {
    height: HEADER + topMargin,
    paddingTop: topMargin,
    paddingLeft: 14,
    paddingRight: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    zIndex: 1,
    backgroundColor: colors.lightBlue42,
    boxShadow: `0 3px 14px ${colors.dark}66`,
  },
  ring: {
    width: RING,
    height: RING,
    borderWidth: 2.5,
    borderRadius: RING / 2,
    borderColor: colors.white,
    overflow: 'hidden',
  },
  portrait: { width: PORTRAIT, height: PORTRAIT * 1.2 },
  names: { flex: 1, gap: 2 },
  name: { ...texts.title, fontSize: isLow ? 20 : 22 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.green1 },
})
