import { Image, StyleSheet, View } from 'react-native'
import { t } from '../core/language'
import { FitText } from '../platform/FitText'
import { Moving } from '../platform/Moving'
import { colors } from '../resources/colors'
import { images } from '../resources/images'
import type { StoryKey } from '../resources/translations/story.en'
import { texts } from '../ui/texts'
import { type BubbleName, bubbleOf } from './bubbles'
import { onScreen, topEdge, unit } from './sizes'

const appear = [{ scale: 0.86, opacity: 0 }, { at: 0.7, scale: 1.03 }, {}]

/** What somebody says, or thinks. */
export function Bubble({ name, text }: { name: BubbleName; text: StoryKey }) {
  const { shape, place } = bubbleOf(name)
  const { width, height, face, fontSize, lines, margins } = shape
  const top = place.on === undefined ? topEdge + (place.top ?? 0) * unit : onScreen(place.on)
  const [above, beside, below] = margins
  const words = t(text)
  return (
    <View
      style={[
        styles.place,
        {
          top,
          width: width * unit,
          height: height * unit,
          ...(place.right === undefined ? { left: (place.left ?? 0) * unit } : { right: place.right * unit }),
        },
      ]}
    >
      <Moving key={text} poses={appear} duration={220} pace="ease-out" style={styles.bubble}>
        <Image source={images[face]} resizeMode="stretch" style={styles.face} />
        {place.arrow && (
          <Image
            source={images.phraseArrow}
            style={[
              styles.arrow,
              { left: place.arrow.at * unit },
              place.arrow.isUp ? styles.up : styles.down,
            ]}
          />
        )}
        <View
          accessible
          aria-live="polite"
          style={[
            styles.words,
            {
              paddingTop: above * unit,
              paddingHorizontal: beside * unit,
              paddingBottom: below * unit,
            },
          ]}
        >
          <FitText
            lines={words.includes('\n') ? undefined : lines}
            style={[styles.text, { fontSize: fontSize * unit, lineHeight: fontSize * 1.14 * unit }]}
          >
            {words}
          </FitText>
        </View>
      </Moving>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', pointerEvents: 'none' },
  bubble: { flex: 1 },
  face: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  arrow: { position: 'absolute', width: 16 * unit, height: 32 * unit },
  down: { bottom: -20 * unit },
  up: { top: -20 * unit, transform: [{ rotate: '180deg' }] },
  words: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Browsers can keep a last word from standing alone.
  text: {
    ...texts.label,
    color: colors.black,
    textAlign: 'center',
    ...({ textWrapStyle: 'balance' } as object),
  },
})
