import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { isRewardedAdAvailable } from '../../core/ads'
import { sendEvent } from '../../core/analytics'
import { t } from '../../core/language'
import * as levelsActions from '../../core/levels/levelsActions'
import { openScreen } from '../../core/navigation'
import { readText } from '../../core/persistence'
import type { CinemaType, QuizLevel } from '../../core/protocol'
import { stopSound } from '../../core/sounds'
import { useAppDispatch, useAppSelector } from '../../core/store'
import { showNotice } from '../../platform/notice'
import { OrvikaAdModal } from '../../rewards/OrvikaAdModal'
import { OutOfLivesModal } from '../../shop/OutOfLivesModal'
import { ShopModal } from '../../shop/ShopModal'
import { useSound } from '../../ui/useSound'
import { readChest } from '../level/levelChest'
import { levelReward } from '../level/levelReward'
import type { ChestProgress } from '../level/levelState'
import { playRewardedVideo } from '../rewardedVideo'
import { LevelStartModal } from './LevelStartModal'

export type LevelStartHandle = { start(cinemaType: CinemaType, level: QuizLevel): void }

type Choice = { cinemaType: CinemaType; level: QuizLevel }
type Dialog = 'start' | 'outOfLives' | 'shop' | 'promotion' | null

/** The first levels begin without a question. */
const QUICK_LEVELS = 2
const WON_HINTS = 2

const emptyChest: ChestProgress = { goal: 10, stars: 0 }

/** The way from a cinema's Play button into its next level. */
export function LevelStart({ ref }: { ref: Ref<LevelStartHandle> }) {
  const dispatch = useAppDispatch()
  const playSound = useSound()
  const tuning = useAppSelector(state => state.app.remoteConfig)
  const isConnected = useAppSelector(state => state.app.connectionStatus)
  const hasToken = useAppSelector(state => !!state.auth.accessToken)
  const userId = useAppSelector(state => state.auth.userId)
  const lives = useAppSelector(state => state.levels.life.count)
  const secondsToLife = useAppSelector(state => state.levels.life.seconds_to_renew ?? 0)
  const isActorsMode = useAppSelector(state => state.levels.isActorsQuiz)
  const [choice, setChoice] = useState<Choice | null>(null)
  const [dialog, setDialog] = useState<Dialog>(null)
  const [hasWonHint, setHasWonHint] = useState(false)
  const [chest, setChest] = useState(emptyChest)
  useEffect(() => {
    if (dialog === 'start') readChest({ read: readText }).then(setChest)
  }, [dialog])

  const enter = ({ level, cinemaType }: Choice) => {
    if (!isConnected) return showNotice(t('noConnection'))
    setDialog(null)
    setHasWonHint(false)
    stopSound('bgSound')
    playSound('startGameSound')
    sendEvent('m_lvl_play')
    openScreen('QuestionScreen', { lvl: level, cinemaType })
  }

  const start = (chosen: Choice, withHint = false) => {
    if (!isConnected && !hasToken) return showNotice(t('noConnection'))
    setChoice(chosen)
    if (lives > 0) sendEvent('m_lvl_modal')
    if (tuning.open_levels_after_play && chosen.level.number <= QUICK_LEVELS) return enter(chosen)
    sendEvent('m_level_tap')
    setHasWonHint(withHint)
    setDialog(lives > 0 ? 'start' : 'outOfLives')
  }
  useImperativeHandle(ref, () => ({ start: (cinemaType, level) => start({ cinemaType, level }) }))

  const earnHint = () => {
    setDialog(null)
    dispatch(levelsActions.setUserQuizHint({ type: 'halfHint', count: WON_HINTS }))
    if (choice) start(choice, true)
  }
  const watchVideo = async () => {
    if (!isConnected) return showNotice(t('noConnection'))
    sendEvent('add_click_quiz_lvl_start')
    sendEvent('add_click')
    stopSound('bgSound')
    setDialog(null)
    if (!(await isRewardedAdAvailable())) return setDialog('promotion')
    const wasWatched = await playRewardedVideo(userId, 'quizLvlStartHint')
    playSound('bgSound')
    if (!wasWatched) return choice && start(choice)
    sendEvent('add_click_quiz_lvl_start_success')
    sendEvent('add_click_success')
    earnHint()
  }

  const close = () => setDialog(null)
  const level = choice?.level ?? null
  return (
    <>
      <LevelStartModal
        visible={dialog === 'start'}
        level={level}
        isActorsQuiz={isActorsMode && level?.type === 'movie'}
        reward={levelReward(choice?.cinemaType ?? 'movie', level?.number ?? 1, tuning)}
        chest={chest}
        hasWonHint={hasWonHint}
        hintFrequency={Number(tuning.lvl_start_modal_hint_frequency) || 0}
        onStart={() => choice && enter(choice)}
        onStartWithVideo={watchVideo}
        onClose={() => {
          close()
          sendEvent('m_lvl_closed')
        }}
      />
      <OutOfLivesModal
        visible={dialog === 'outOfLives'}
        secondsLeft={secondsToLife}
        onGetLives={() => setDialog('shop')}
        onClose={close}
      />
      <ShopModal visible={dialog === 'shop'} onClose={close} />
      <OrvikaAdModal
        visible={dialog === 'promotion'}
        onClose={() => {
          playSound('bgSound')
          earnHint()
        }}
      />
    </>
  )
}
