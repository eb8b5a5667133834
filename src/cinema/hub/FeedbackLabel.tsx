import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { getPlatformSize } from '../../core/platformSize'
import { useModel } from '../../core/useModel'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { PlateButton } from '../../ui/dialogs/buttons'
import { texts } from '../../ui/texts'
import { hitSlope } from '../../ui/theme'
import { PressArea } from '../../ui/widgets/PressArea'
import { useHub } from '../useHub'

/** Comes down over the header and asks players who know the game for its faults. */
export function FeedbackLabel() {
  const { notices } = useHub()
  const isShown = useModel(notices, state => state.label === 'feedback')
  if (!isShown) return null
  return (
    <Moving poses={fall} duration={400} pace="ease-out" style={styles.bar}>
      <Image source={images.spider} style={styles.spider} />
      <View style={styles.words}>
        <FitText lines={3} style={styles.text}>
          {t('findIssue')}
        </FitText>
      </View>
      <PlateButton
        face="greenSmallButton"
        title={t('write')}
        width={116}
        height={40}
        onPress={notices.writeFeedback}
      />
      <PressArea label={t('close')} hitSlop={hitSlope.standardSmallSlope} onPress={notices.closeFeedback}>
        <Image source={images.closeIcon} style={styles.cross} />
      </PressArea>
    </Moving>
  )
}

const fall = [{ y: -100 }, {}]

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 4,
    right: 4,
    height: getPlatformSize(60, 66, 96),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingTop: getPlatformSize(0, 0, 30),
    borderBottomLeftRadius: 22,
    borderBottomRightRadius: 22,
    backgroundColor: colors.darkBlue27,
    boxShadow: `0 4px 16px ${colors.dark}cc, inset 0 -2px 0 ${colors.lightBlue14}55`,
  },
  spider: { width: 45, height: 45 },
  words: { flex: 1, flexDirection: 'row' },
  text: { ...texts.label, fontSize: 15, lineHeight: 18 },
  cross: { width: 25, height: 25 },
})
