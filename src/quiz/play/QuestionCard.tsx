import { type ComponentRef, memo, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendEvent } from '../../core/analytics'
import type { ActorQuestion, QuizQuestion } from '../../core/protocol'
import { useAppSelector } from '../../core/store'
import { FitText } from '../../platform/FitText'
import { moveFocus } from '../../platform/focus'
import { metrics } from '../../resources/metrics'
import { texts } from '../../ui/texts'
import type { GivenAnswer, Question } from '../level/levelState'
import { removedAnswers } from '../level/spentHints'
import { ActorAnswerButton } from './ActorAnswerButton'
import { AnswerButton, type AnswerLook } from './AnswerButton'
import { FilmStill } from './FilmStill'
import { cardHeight, portraitBadge, portraitTitle } from './sizes'
import { useLevel, useLevelState } from './useLevel'

type Props<Kind = Question> = { question: Kind; index: number }

/** One question with its answers. It is built ahead and answers only while it is the one on screen. */
export const QuestionCard = memo(function QuestionCard({ question, index }: Props) {
  const isCurrent = useLevelState(state => state.current === index)
  const answers = useRef<ComponentRef<typeof View>>(null)
  // Players who use the keyboard go on with the first answer.
  useEffect(() => {
    if (isCurrent && index > 0) moveFocus(answers.current)
  }, [isCurrent, index])
  return (
    <View ref={answers} aria-hidden={!isCurrent} style={styles.card}>
      {'screen_shot' in question ? (
        <FilmQuestion question={question} index={index} />
      ) : (
        <PortraitQuestion question={question} index={index} />
      )}
    </View>
  )
})

/** A level with a first picture slower than this counts as slow. */
const SLOW = 3000

function FilmQuestion({ question, index }: Props<QuizQuestion>) {
  const level = useLevel()
  const { number } = level.entry.level
  const isCurrent = useLevelState(state => state.current === index)
  const hasCamera = useAppSelector(state => !!state.app.remoteConfig.quiz_image_animation)
  const hints = useAppSelector(state => state.questions.hints)
  const removed = removedAnswers(hints, question.id)
  const createdAt = useRef(Date.now()).current

  const reportSpeed = () => {
    const speed = Date.now() - createdAt > SLOW ? 'slow' : 'fast'
    sendEvent(`${speed}_img_loading${number > 5 ? '' : `_${number}`}`)
  }
  const writeToUs = () =>
    level.openFeedback({ levelNumber: number, imageUrl: question.screen_shot, questionId: question.id })
  return (
    <>
      <FilmStill
        question={question}
        isCurrent={isCurrent}
        hasCamera={hasCamera}
        onWriteToUs={writeToUs}
        onLoad={index === 0 ? reportSpeed : undefined}
      />
      <View style={styles.answers}>
        {question.answers.map(({ id, title }) => (
          <Answer key={id} question={question} index={index} answerId={id}>
            {answer => <AnswerButton title={title} isRemoved={removed.includes(id)} {...answer} />}
          </Answer>
        ))}
      </View>
    </>
  )
}

const PortraitQuestion = ({ question, index }: Props<ActorQuestion>) => (
  <View style={styles.middle}>
    <FitText lines={3} style={styles.title}>
      {question.title}
    </FitText>
    <View style={styles.photos}>
      {question.answers.map(({ id, image }, place) => (
        <Answer key={id} question={question} index={index} answerId={id}>
          {answer => <ActorAnswerButton image={image} place={place + 1} {...answer} />}
        </Answer>
      ))}
    </View>
  </View>
)

type AnswerProps = Props & {
  answerId: number
  children: (answer: { look: AnswerLook; disabled: boolean; onPress: () => void }) => React.ReactNode
}

function Answer({ question, index, answerId, children }: AnswerProps) {
  const level = useLevel()
  const given = useLevelState(state =>
    state.pressed?.questionId === question.id
      ? state.pressed
      : state.given.find(({ questionId }) => questionId === question.id),
  )
  const isCurrent = useLevelState(state => state.current === index)
  return children({
    look: lookOf(answerId, question.true_answ.id, given),
    disabled: !isCurrent || !!given,
    onPress: () => level.answer(answerId),
  })
}

function lookOf(answerId: number, rightId: number, given: GivenAnswer | undefined): AnswerLook {
  if (!given) return 'open'
  if (answerId === given.answerId) return given.isRight ? 'right' : 'wrong'
  return answerId === rightId ? 'missed' : 'open'
}

const styles = StyleSheet.create({
  card: { width: metrics.width, height: cardHeight },
  answers: { flex: 1, justifyContent: 'space-evenly' },
  middle: { flex: 1, justifyContent: 'center', alignItems: 'center', paddingBottom: portraitBadge },
  title: { ...texts.message, ...portraitTitle, width: 0.86 * metrics.width },
  photos: {
    width: metrics.width,
    paddingHorizontal: 14,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
})
