import { Image, StyleSheet, View } from 'react-native'
import { Animation } from '../../platform/Animation'
import { entryImages } from '../../resources/entryImages'
import { metrics } from '../../resources/metrics'

/** The game's sign lights up on its lamp post. */
export const Logo = () => (
  <View accessible role="img" aria-label="Nortavel" style={styles.logo}>
    <Image source={entryImages.bgLogo} resizeMode="contain" style={styles.post} />
    <Image source={entryImages.unlitLogo} style={styles.sign} />
    <Animation source="logo" autoPlay style={styles.sign} />
  </View>
)

const { width, height } = metrics
/** The mast in its own measures: two rods at 70 and 140 hold the sign, 46 below the top. */
const MAST = { width: 176, height: 633 }
const scale = Math.min((width * 0.45) / MAST.width, (height * 0.75) / MAST.height)
const signTop = (height - MAST.height * scale) / 2 + 44 * scale
// The Play button stands in the middle of the screen, right below the sign.
const signHeight = Math.min((width * 0.42 * 700) / 520, height / 2 - 50 - signTop)
const signWidth = (signHeight * 520) / 700

const styles = StyleSheet.create({
  logo: { position: 'absolute', left: 0, height, justifyContent: 'center' },
  post: { width: MAST.width * scale, height: MAST.height * scale },
  sign: {
    position: 'absolute',
    left: 105 * scale - signWidth / 2,
    top: signTop,
    width: signWidth,
    height: signHeight,
  },
})
