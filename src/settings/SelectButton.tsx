import { Image, StyleSheet } from 'react-native'
import { FitText } from '../platform/FitText'
import { images } from '../resources/images'
import { texts } from '../ui/texts'
import { PressArea } from '../ui/widgets/PressArea'

type Props = { title: string; label?: string; onSelectLanguagePress: () => void }

/** Shows what is chosen and opens the list of choices. */
export const SelectButton = ({ title, label, onSelectLanguagePress }: Props) => (
  <PressArea label={label} onPress={onSelectLanguagePress} style={styles.button}>
    <Image source={images.selectBtnBG} style={styles.face} />
    <FitText lines={title.split(' ').length} style={styles.title}>
      {title}
    </FitText>
    <Image source={images.selectIcon} style={styles.icon} />
  </PressArea>
)

const styles = StyleSheet.create({
  button: {
    width: 150,
    height: 41,
    paddingLeft: 17,
    paddingRight: 7,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  face: { position: 'absolute', left: 0, top: 0, width: 150, height: 41 },
  title: { ...texts.label, fontSize: 14, lineHeight: 16 },
  icon: { width: 30, height: 30 },
})
