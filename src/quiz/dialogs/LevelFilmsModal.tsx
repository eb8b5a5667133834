/*
 * Lists the films of a level in a scrolling dialog and makes each row a link to the film's page.
 * The questions decide which rows appear and in what order; the answers are only looked up by
 * question id, to put a right or wrong mark on a row. Questions of another kind drop out before
 * any row is built. Nothing is kept in state: the lists come in as props, and the props that
 * belong to the dialog itself are passed on to it.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native'
import { analyticsEvents, sendEvent } from '../../core/analytics'
import { t } from '../../core/language'
import type { CinemaType, QuizQuestion } from '../../core/protocol'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { fonts } from '../../resources/fonts'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { openFilmPage } from '../../rewards/openFilmPage'
import { SignPanel } from '../../ui/dialogs/SignPanel'
import { texts } from '../../ui/texts'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'
import { PressArea } from '../../ui/widgets/PressArea'
import type { GivenAnswer, Question } from '../level/levelState'
import { isSmall } from '../play/sizes'

type Props = DialogProps & {
  /**
   * Their ids must differ, since an id is both the React key of a row and the link to the given
   * answer.
   */
  questions: readonly Question[]
  /** Questions that the player never got to are missing here. */
  given: readonly GivenAnswer[]
  /**
   * One value for the whole list, handed on with each film's id: 'movie' and 'mult' lead to the
   * path `movie`, 'tv' to `tv-show`.
   */
  cinemaType: CinemaType
}

/**
 * Goes by the presence of the key alone, whatever its value. Being a type guard, it lets `filter`
 * narrow the array, so that the rows may read `true_answ` as a film.
 */
const isAboutFilm = (question: Question): question is QuizQuestion => 'screen_shot' in question

/** The films of the level, each with the player's answer; a press leads to the film's page. */
export const LevelFilmsModal = ({ questions, given, cinemaType, ...dialog }: Props) => (
  <Dialog {...dialog} label={t('filmsList')}>
    <SignPanel title={t('filmsList')} tubes="red" style={styles.panel}>
      <ScrollView
        style={styles.list}
        contentContainerStyle={styles.rows}
        showsVerticalScrollIndicator={false}
      >
        {questions.filter(isAboutFilm).map(({ id, true_answ: film }) => (
          <PressArea
            key={id}
            role="link"
            onPress={() => {
              // Sent before the page is opened, so the event does not depend on how the opening
              // turns out.
              sendEvent(analyticsEvents.filmTapRedirectToOrvika)
              openFilmPage(film.orvika_id, cinemaType)
            }}
            style={styles.row}
          >
            <Image source={{ uri: film.poster }} resizeMode="cover" style={styles.poster} />
            <View style={styles.texts}>
              <FitText lines={2} style={styles.title}>
                {film.title}
              </FitText>
              <Text style={texts.note}>{film.year}</Text>
              <Verdict isRight={given.find(answer => answer.questionId === id)?.isRight} />
            </View>
            <Image source={images.redArrow} style={styles.arrow} />
          </PressArea>
        ))}
      </ScrollView>
    </SignPanel>
  </Dialog>
)

/**
 * Undefined and false differ here: without an answer for the question nothing is drawn, while
 * false draws the wrong mark. A plain test for a falsy value would mark unanswered questions as
 * wrong.
 */
const Verdict = ({ isRight }: { isRight?: boolean }) =>
  isRight === undefined ? null : (
    <View style={styles.verdict}>
      <Image source={isRight ? images.correctMark : images.wrongMark} style={styles.mark} />
      <Text style={[styles.verdictText, { color: isRight ? colors.green1 : colors.quizPink3 }]}>
        {t(isRight ? 'correct' : 'wrong')}
      </Text>
    </View>
  )

/**
 * The list scrolls once it is higher than its limit: with a `metrics.height` of 800 that is 592 -
 * 56 = 536, room for five rows of 100 with four gaps of 8. The suffix `b0` adds opacity to the
 * row's colour, which therefore has to be written as six hex digits.
 */
const styles = StyleSheet.create({
  panel: { paddingHorizontal: 14, paddingBottom: 14 },
  list: { width: '100%', maxHeight: metrics.height * 0.74 - 56, borderRadius: 14 },
  rows: { gap: 8 },
  row: {
    height: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 8,
    paddingRight: 12,
    borderRadius: 14,
    backgroundColor: `${colors.darkBlue26}b0`,
  },
  poster: { width: 58, height: 86, borderRadius: 8, backgroundColor: colors.darkBlue16 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 3 },
  title: { ...texts.label, fontSize: isSmall ? 14 : 17, lineHeight: isSmall ? 17 : 21 },
  verdict: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  mark: { width: 18, height: 18 },
  verdictText: { fontFamily: fonts.RubikMedium, fontSize: 12, textTransform: 'uppercase' },
  arrow: { width: 12, height: 19 },
})
