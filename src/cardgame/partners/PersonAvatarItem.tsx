import { Image, StyleSheet, View } from 'react-native'
import type { CardGamePerson } from '../../core/cinema/partners/partnersState'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'

/** Widths of the portraits of partners 1 to 15, each 160.2 high: as many points as show the head in the frame. */
const widths = [51.6, 69, 71, 65.4, 62.4, 66.8, 67.8, 70, 64, 76, 62, 81, 47, 56.2, 56.2]
const HEIGHT = 160.2

/** A partner's small portrait. */
export const PersonAvatarItem = ({ partner }: { partner: CardGamePerson }) => (
  <View style={styles.item}>
    <View style={[styles.frame, partner.premium && styles.gold]}>
      <View style={[styles.panel, partner.premium && styles.goldPanel]} />
    </View>
    <View style={styles.window}>
      {partner.locked ? (
        <Image source={images.womanHidden} style={styles.hidden} />
      ) : (
        <Image
          source={images[`woman${partner.girlImageNumber}_1`]}
          style={{ width: widths[partner.girlImageNumber - 1], height: HEIGHT }}
        />
      )}
    </View>
    {partner.premium && <Image source={images.premiumIcon} style={styles.crown} />}
  </View>
)

const styles = StyleSheet.create({
  item: { width: 55, height: 85, marginRight: 10, justifyContent: 'flex-end', paddingBottom: 5 },
  frame: {
    width: 55,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: colors.darkBlue23,
  },
  gold: { backgroundColor: colors.lightYellow1 },
  panel: {
    width: 50,
    height: 65,
    borderWidth: 2.5,
    borderRadius: 7,
    borderColor: colors.darkBlue24,
    backgroundColor: colors.darkBlue16,
  },
  goldPanel: { borderColor: colors.lightYellow2 },
  window: {
    position: 'absolute',
    left: -7.5,
    bottom: 9.8,
    width: 70,
    height: 75,
    alignItems: 'center',
    overflow: 'hidden',
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
  },
  hidden: { width: 47.4, height: 156.6 },
  crown: { position: 'absolute', bottom: -3, alignSelf: 'center', width: 22, height: 23.5 },
})
