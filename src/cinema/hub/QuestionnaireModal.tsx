import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { sendEvent } from '../../core/analytics'
import { t } from '../../core/language'
import type { AgeBand, Sex } from '../../core/protocol'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { PlateButton, TextButton } from '../../ui/dialogs/buttons'
import { Headline } from '../../ui/dialogs/Headline'
import { texts } from '../../ui/texts'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'
import { GlyphIcon } from '../../ui/widgets/GlyphIcon'
import { Panel } from '../../ui/widgets/Panel'
import { PressArea } from '../../ui/widgets/PressArea'
import { isLow } from '../page/sizes'
import type { Answers } from './questionnaire'

type Props = DialogProps & { onConfirm: (answers: Answers) => void }

/** Asks for age and sex. Closing it is an answer as well. */
export function QuestionnaireModal({ visible, onClose, onConfirm }: Props) {
  useEffect(() => {
    if (visible) sendEvent('age_scr_opened')
  }, [visible])
  return (
    <Dialog visible={visible} onClose={onClose} label={t('ageAndSex')}>
      <Questions onConfirm={onConfirm} />
    </Dialog>
  )
}

const sexes = [
  { value: 'female', glyph: 'femenine' },
  { value: 'male', glyph: 'mars' },
] as const

const ages = [
  { value: 'young', title: 'under25' },
  { value: 'old', title: 'more25under35' },
  { value: 'very_old', title: 'more36under45' },
  { value: 'very_old+', title: 'more45' },
] as const

const report = (answer: Sex | AgeBand) => sendEvent(`age_scr_${answer.replace('+', '_plus')}`)

function Questions({ onConfirm }: Pick<Props, 'onConfirm'>) {
  const [sex, setSex] = useState<Sex>()
  const [age, setAge] = useState<AgeBand>()
  return (
    <Panel style={styles.panel}>
      <Steps isFirstDone={!!sex} isSecondDone={!!age} />
      <Headline size={24} lines={2}>
        {t('ageAndSex')}
      </Headline>
      <FitText lines={2} style={texts.explanation}>
        {t('ageAndSexDesc')}
      </FitText>
      <Question title={t('sex')}>
        {sexes.map(({ value, glyph }) => (
          <Option
            key={value}
            title={t(value)}
            isChosen={value === sex}
            onPress={() => {
              setSex(value)
              report(value)
            }}
          >
            <GlyphIcon name={glyph} size={20} color={value === sex ? colors.white : colors.lightBlue1} />
          </Option>
        ))}
      </Question>
      <Question title={t('age')}>
        {ages.map(({ value, title }) => (
          <Option
            key={value}
            title={t(title)}
            isChosen={value === age}
            onPress={() => {
              setAge(value)
              report(value)
            }}
          />
        ))}
      </Question>
      <PlateButton
        face={sex && age ? 'buyCoinsBtn' : 'neonNotLight'}
        title={t('confirm')}
        width={205}
        height={66}
        disabled={!sex || !age}
        onPress={() => sex && age && onConfirm({ sex, age })}
      />
      <TextButton title={t('skip')} />
    </Panel>
  )
}

/** Two lamps on a wire: one for each answer. */
const Steps = ({ isFirstDone, isSecondDone }: { isFirstDone: boolean; isSecondDone: boolean }) => (
  <View aria-hidden style={styles.steps}>
    <View style={[styles.step, isFirstDone && styles.lit]}>
      <Text style={[styles.number, isFirstDone && styles.dark]}>1</Text>
    </View>
    <View style={[styles.wire, isFirstDone && isSecondDone && styles.lit]} />
    <View style={[styles.step, isSecondDone && styles.lit]}>
      <Text style={[styles.number, isSecondDone && styles.dark]}>2</Text>
    </View>
  </View>
)

const Question = ({ title, children }: { title: string; children: ReactNode }) => (
  <View role="radiogroup" aria-label={title} style={styles.question}>
    <Text aria-hidden style={styles.title}>
      {title.toUpperCase()}
    </Text>
    <View style={styles.options}>{children}</View>
  </View>
)

type OptionProps = { title: string; isChosen: boolean; onPress: () => void; children?: ReactNode }

const Option = ({ title, isChosen, onPress, children }: OptionProps) => (
  <View style={styles.place}>
    <PressArea
      role="radio"
      rapid
      checked={isChosen}
      label={title}
      onPress={onPress}
      style={[styles.option, isChosen && styles.chosen]}
    >
      {children}
      <FitText lines={2} style={[styles.word, isChosen && styles.white]}>
        {title}
      </FitText>
    </PressArea>
  </View>
)

const gap = isLow ? 8 : 14

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap, paddingTop: 18, paddingBottom: 8 },
  steps: { flexDirection: 'row', alignItems: 'center' },
  step: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: colors.darkBlue2,
  },
  wire: { width: 40, height: 5, backgroundColor: colors.darkBlue2 },
  lit: { backgroundColor: colors.lightBlue14 },
  number: { ...texts.label, fontSize: 15 },
  dark: { color: colors.black },
  question: { alignSelf: 'stretch', gap: 6 },
  title: { ...texts.caption, textAlign: 'center' },
  options: { flexDirection: 'row', gap: 6 },
  place: { flex: 1 },
  option: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 5,
    borderWidth: 2,
    borderRadius: 14,
    borderColor: colors.lightBlue13,
    backgroundColor: `${colors.darkBlue26}80`,
  },
  chosen: { borderColor: colors.violet, backgroundColor: `${colors.violet}40` },
  word: { ...texts.label, fontSize: 15, lineHeight: 18, textAlign: 'center', color: colors.lightBlue1 },
  white: { color: colors.white },
})
