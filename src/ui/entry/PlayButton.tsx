import { type ImageSourcePropType, StyleSheet, Text, View } from 'react-native'
import { t } from '../../core/language'
import { colors } from '../../resources/colors'
import { entryImages } from '../../resources/entryImages'
import { texts } from '../texts'
import { ImageButton } from '../widgets/ImageButton'

type Props = {
  /** Which of three looks; anything but 2 and 3 is the first. */
  look?: unknown
  /** The round picture of the first look. */
  picture: ImageSourcePropType | undefined
  onPress: () => void
}

export function PlayButton({ look, picture, onPress }: Props) {
  switch (Number.parseInt(String(look), 10)) {
    case 2:
      return (
        <ImageButton
          background={entryImages.redPlayButton}
          title={t('play')}
          customTitleStyle={styles.title}
          container={[styles.plate, { width: 164, height: 56.5 }]}
          pulses
          onPress={onPress}
        />
      )
    case 3:
      return (
        <ImageButton
          background={entryImages.newRedButton}
          leftIconInTitle={entryImages.playIcon}
          leftIconInTitleStyles={styles.icon}
          title={t('play')}
          customTitleStyle={styles.title}
          container={[styles.plate, { width: 194, height: 82 }]}
          pulses
          onPress={onPress}
        />
      )
    default:
      return (
        <View style={styles.round}>
          <ImageButton
            background={picture}
            label={t('play')}
            container={{ width: 85, height: 85 }}
            pulses
            onPress={onPress}
          />
          <Text aria-hidden style={styles.title}>
            {t('play')}
          </Text>
        </View>
      )
  }
}

const styles = StyleSheet.create({
  plate: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { width: 40, height: 40 },
  round: { alignItems: 'center', gap: 2 },
  title: {
    ...texts.title,
    textShadowColor: colors.dark,
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 6,
  },
})
