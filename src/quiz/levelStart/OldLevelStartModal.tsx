import { StyleSheet, Text, View } from 'react-native'
import { t } from '../../core/language'
import type { QuizLevel } from '../../core/protocol'
import { Animation } from '../../platform/Animation'
import { FitText } from '../../platform/FitText'
import { PlateButton } from '../../ui/dialogs/buttons'
import { SignPanel } from '../../ui/dialogs/SignPanel'
import { texts } from '../../ui/texts'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'
import { isSmall } from '../play/sizes'
import { Genres, Star } from './topics'

type Props = DialogProps & { level: QuizLevel | null; onStart: () => void }

/** The plainer start of earlier versions; the configuration can bring it back. */
export const OldLevelStartModal = ({ visible, onClose, level, onStart }: Props) => (
  <Dialog visible={visible && level !== null} onClose={onClose} label={`${t('level')} ${level?.number}`}>
    {level && <Goal level={level} onStart={onStart} />}
  </Dialog>
)

function Goal({ level, onStart }: { level: QuizLevel; onStart: () => void }) {
  const genres = level.genres?.or ?? level.genres?.and
  return (
    <SignPanel title={`${t('level')} ${level.number}`} tubes="blue" style={styles.panel}>
      <Animation source="threeGoldStars" autoPlay style={styles.stars} />
      <View style={styles.goal}>
        <Figure count={level.questions_count} of={t('films')} />
        <Figure count={level.seconds} of={t('sec')} />
      </View>
      {genres && (
        <>
          <FitText style={texts.explanation}>{t('containGenres')}</FitText>
          <Genres genres={genres} />
        </>
      )}
      {level.peoples?.id && <Star {...level.peoples} />}
      <PlateButton face="buyHeartBigBtn" title={t('play')} width={210} height={64} onPress={onStart} />
    </SignPanel>
  )
}

const Figure = ({ count, of }: { count: number; of: string }) => (
  <View accessible aria-label={`${count} ${of}`} style={styles.figure}>
    <Text style={styles.count}>{count}</Text>
    <FitText style={texts.caption}>{of}</FitText>
  </View>
)

const styles = StyleSheet.create({
  panel: { gap: isSmall ? 8 : 14 },
  stars: { width: isSmall ? 163 : 196, height: isSmall ? 68 : 82 },
  goal: { flexDirection: 'row', justifyContent: 'center', gap: 40 },
  figure: { alignItems: 'center', minWidth: 90 },
  count: { ...texts.title, fontSize: 42 },
})
