import { StyleSheet, Text, View } from 'react-native'
import { t } from '../core/language'
import { useAppSelector } from '../core/store'
import { PlateButton } from '../quiz/dialogs/buttons'
import { Crossroads } from '../quiz/dialogs/Crossroads'
import { colors } from '../resources/colors'
import { fonts } from '../resources/fonts'
import { images } from '../resources/images'
import { CountdownTimer } from '../ui/widgets/CountdownTimer'

type Props = { visible: boolean; onClose: () => void; onGetLives: () => void }

/** The player has no life left to start a level with. */
export function OutOfLivesModal({ visible, onClose, onGetLives }: Props) {
  const seconds = useAppSelector(state => state.levels.life.seconds_to_renew ?? 0)
  return (
    <Crossroads
      visible={visible}
      onClose={onClose}
      title={t('lifeIsOver')}
      picture={images.breakHeart}
      wayOut={t('noThanks')}
    >
      {seconds > 0 && (
        <View style={styles.wait}>
          <Text style={styles.caption}>{t('lifeThrough')}</Text>
          <CountdownTimer time={seconds * 1000} numberStyle={styles.time} />
        </View>
      )}
      <PlateButton face="buyCoinsBtn" title={t('getLife')} height={58} onPress={onGetLives} />
    </Crossroads>
  )
}

const styles = StyleSheet.create({
  wait: {
    minWidth: 205,
    marginBottom: 12,
    paddingVertical: 12,
    paddingHorizontal: 20,
    alignItems: 'center',
    gap: 4,
    borderRadius: 18,
    backgroundColor: colors.darkBlue20,
  },
  caption: { fontFamily: fonts.CCGlyphorLower, fontSize: 15, color: colors.lightBlue3 },
  time: { fontSize: 30 },
})
