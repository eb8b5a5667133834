import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { ChatLostModal, PhotoWonModal } from '../cardgame/messenger/ChatEnd'
import { CinemaChestModal } from '../cinema/economy/CinemaChestModal'
import { ProceedsModal } from '../cinema/economy/ProceedsModal'
import { UpgradeCinemaModal } from '../cinema/economy/UpgradeCinemaModal'
import { NewsModal } from '../cinema/hub/NewsModal'
import { QuestionnaireModal } from '../cinema/hub/QuestionnaireModal'
import { BankGiftModal } from '../cinema/page/BankGiftModal'
import { BankRewardModal } from '../cinema/page/BankRewardModal'
import { MarketingModal } from '../cinema/page/MarketingModal'
import { PosterGiftModal } from '../cinema/page/PosterGiftModal'
import { PostersIntroModal } from '../cinema/page/PostersIntroModal'
import { OldSafeModal } from '../cinema/safe/OldSafeModal'
import { NewSafeTypeModal, SafeSecurityInfoModal, SafeTypesModal } from '../cinema/safe/SafeInfoModals'
import { SafeUpgradedModal } from '../cinema/safe/SafeUpgradedModal'
import type { StreetSafeDialog } from '../cinema/safe/streetSafe'
import { cardGamePerson } from '../core/cinema/partners/cardGamePersons'
import type { QuizLevel } from '../core/protocol'
import { links } from '../platform/links'
import { serverUrl } from '../platform/serverUrl'
import { system } from '../platform/system'
import { ChestOpenedModal } from '../quiz/dialogs/ChestOpenedModal'
import { ChestPreviewModal } from '../quiz/dialogs/ChestPreviewModal'
import { ExitModal } from '../quiz/dialogs/ExitModal'
import { GoodJobModal } from '../quiz/dialogs/GoodJobModal'
import { LeaderBoardModal } from '../quiz/dialogs/LeaderBoardModal'
import { LevelCompleteModal } from '../quiz/dialogs/LevelCompleteModal'
import { LevelFailedModal } from '../quiz/dialogs/LevelFailedModal'
import { LevelFilmsModal } from '../quiz/dialogs/LevelFilmsModal'
import { TimeOutModal } from '../quiz/dialogs/TimeOutModal'
import { LevelStartModal } from '../quiz/levelStart/LevelStartModal'
import { OldLevelStartModal } from '../quiz/levelStart/OldLevelStartModal'
import { colors } from '../resources/colors'
import { images } from '../resources/images'
import { OrvikaAdModal } from '../rewards/OrvikaAdModal'
import { type Gift, PrizeOpenedModal } from '../rewards/PrizeOpenedModal'
import { RewardReceivedModal } from '../rewards/RewardReceivedModal'
import { NoVideoModal, VideoLoadingModal } from '../rewards/VideoWaitModals'
import { FreeCoinsModal } from '../shop/FreeCoinsModal'
import { LivesFullModal } from '../shop/LivesFullModal'
import { OutOfLivesModal } from '../shop/OutOfLivesModal'
import { ShopModal } from '../shop/ShopModal'
import { TaskModal } from '../story/TaskModal'
import { RateModal } from '../ui/dialogs/RateModal'
import { ImageButton } from '../ui/widgets/ImageButton'
import { PrizeModal } from '../wheels/PrizeModal'

type Shown = { visible: boolean; onClose: () => void }

const nothing = () => {}
const films = { isNew: true, onPress: nothing }
const emptyChest = { goal: 20, starsBefore: 7, stars: 9 }
const fullChest = { goal: 10, starsBefore: 7, stars: 10 }
const chestButtons = { hasFingerTap: true, hasFreeButton: true, onTake: nothing, onMultiply: nothing }
const result = { onShown: nothing, onNext: nothing, onPlayAgain: nothing, hasFlyingStars: true }

const picture = (film: number) => `${serverUrl}/uploads/quiz/${film}.jpg`
const filmsOfLevel = ['Titanic', 'The Lord of the Rings: The Return of the King', 'Jaws', 'Rocky'].map(
  (title, index) => ({
    id: index,
    number: index + 1,
    id_image: index,
    screen_shot: '',
    screen_shot_thumb: '',
    answers: [],
    true_answ: { id: index, title, year: 1997 + index, poster: picture(101 + index), orvika_id: 101 + index },
  }),
)

const level: QuizLevel = {
  id: 1,
  number: 8,
  type: 'movie',
  status: 'open',
  seconds: 60,
  questions_count: 10,
  starsCount: 0,
  genres: {
    or: [
      { alias: 'adventure', title: 'adventure' },
      { alias: 'fantasy', title: 'fantasy' },
      { alias: 'comedy', title: 'comedy' },
    ],
  },
}
const start = {
  level,
  isActorsQuiz: false,
  reward: { dollars: 600, coins: 20 },
  chest: emptyChest,
  hasWonHint: false,
  hintFrequency: 0,
}
const cathy = cardGamePerson(6, { withPremium: true, allAvailable: true })
const board = { levelSeconds: 60, userName: null, asksForName: false, onName: nothing }

const gift = (gift: Gift) => (shown: Shown) => (
  <PrizeOpenedModal {...shown} gift={gift} onWear={shown.onClose} />
)

const oldSafe = (stage: Extract<StreetSafeDialog, { name: 'oldSafe' }>['stage']) => (shown: Shown) => (
  <OldSafeModal {...shown} stage={stage} onUnlock={nothing} onTake={nothing} onWatchVideo={nothing} />
)

const upgrade = {
  cinema: 0,
  element: 'cashier',
  isMaximum: true,
  from: 12,
  level: 25,
  cost: 12_570,
  profit: 1270,
  gain: 1245,
} as const

/** The game's dialogs, in the states that look different. */
const samples = {
  'Level start': (shown: Shown) => (
    <LevelStartModal {...shown} {...start} onStart={shown.onClose} onStartWithVideo={shown.onClose} />
  ),
  'Level start, first levels': (shown: Shown) => (
    <LevelStartModal
      {...shown}
      {...start}
      level={{
        ...level,
        number: 3,
        genres: undefined,
        peoples: { id: 1, title: 'Marlene Sternwald', profile_path: picture(101) },
      }}
      onStart={shown.onClose}
      onStartWithVideo={shown.onClose}
    />
  ),
  'Level start, pointer': (shown: Shown) => (
    <LevelStartModal
      {...shown}
      {...start}
      hintFrequency={4}
      onStart={shown.onClose}
      onStartWithVideo={shown.onClose}
    />
  ),
  'Level start, hint won': (shown: Shown) => (
    <LevelStartModal
      {...shown}
      {...start}
      hasWonHint
      onStart={shown.onClose}
      onStartWithVideo={shown.onClose}
    />
  ),
  'Level start, older': (shown: Shown) => (
    <OldLevelStartModal {...shown} level={level} onStart={shown.onClose} />
  ),
  'Board, rank 2': (shown: Shown) => (
    <LeaderBoardModal {...shown} {...board} levelNumber={3} experience={1700} asksForName />
  ),
  'Board, rank 9': (shown: Shown) => (
    <LeaderBoardModal {...shown} {...board} levelNumber={8} experience={600} userName="Marlene" />
  ),
  'Won with 2 stars': (shown: Shown) => (
    <LevelCompleteModal
      {...shown}
      {...result}
      levelNumber={8}
      stars={2}
      reward={{ dollars: 600, coins: 20, overflows: true }}
      films={films}
      chest={{ chest: emptyChest, offer: null, ...chestButtons }}
    />
  ),
  'Won with 3 stars': (shown: Shown) => (
    <LevelCompleteModal
      {...shown}
      {...result}
      levelNumber={128}
      stars={3}
      reward={{ dollars: 12000, coins: 20 }}
      films={{ ...films, isNew: false }}
      chest={{ chest: fullChest, offer: { coins: 20, factor: 3, coinsByVideo: 60 }, ...chestButtons }}
    />
  ),
  'Won, nothing switched on': (shown: Shown) => (
    <LevelCompleteModal
      {...shown}
      {...result}
      levelNumber={3}
      stars={1}
      hasFlyingStars={false}
      reward={null}
      films={null}
      chest={null}
    />
  ),
  'Chest opened': (shown: Shown) => (
    <ChestOpenedModal
      {...shown}
      offer={{ coins: 20, factor: 3, coinsByVideo: 60 }}
      hasFreeButton
      onTake={shown.onClose}
      onMultiply={shown.onClose}
    />
  ),
  'Chest preview': (shown: Shown) => <ChestPreviewModal {...shown} />,
  Praise: (shown: Shown) => <GoodJobModal {...shown} />,
  'Coins received': (shown: Shown) => <RewardReceivedModal {...shown} type="coins" chestRewardCount={60} />,
  'Dollars received': (shown: Shown) => (
    <RewardReceivedModal {...shown} type="dollars" chestRewardCount={12000} />
  ),
  Lost: (shown: Shown) => (
    <LevelFailedModal
      {...shown}
      passedQuestions={7}
      questionCount={10}
      films={films}
      onTryAgain={shown.onClose}
    />
  ),
  'Films list': (shown: Shown) => (
    <LevelFilmsModal
      {...shown}
      questions={filmsOfLevel}
      given={[
        { questionId: 0, answerId: 0, isRight: true },
        { questionId: 1, answerId: 0, isRight: false },
        { questionId: 2, answerId: 0, isRight: true },
      ]}
      cinemaType="movie"
    />
  ),
  Rating: (shown: Shown) => <RateModal {...shown} onSendFeedback={async () => {}} />,
  'Out of lives': (shown: Shown) => (
    <OutOfLivesModal {...shown} nextLifeAt={Date.now() + 3_661_000} onGetLives={shown.onClose} />
  ),
  Shop: (shown: Shown) => <ShopModal {...shown} />,
  'Coins for free': (shown: Shown) => <FreeCoinsModal {...shown} onWatchVideo={shown.onClose} />,
  'Lives full': (shown: Shown) => <LivesFullModal {...shown} />,
  'Gift, lives': gift({ kind: 'lives', count: 5 }),
  'Gift, coins': gift({ kind: 'coins', count: 10 }),
  'Gift, dollars': gift({
    kind: 'chest',
    chest: 0,
    prize: { type: 'dollars', count: '$ 19900', number: 19_900 },
  }),
  'Gift, spin': gift({ kind: 'chest', chest: 1, prize: { type: 'fortune' } }),
  'Gift, piece': gift({ kind: 'chest', chest: 1, prize: { type: 'chest2' } }),
  'Gift, new look': gift({ kind: 'chest', chest: 2, prize: { type: 'cinemaFragment', number: 4 } }),
  'Video loads': (shown: Shown) => <VideoLoadingModal {...shown} />,
  'No video': (shown: Shown) => <NoVideoModal {...shown} />,
  'Safe, kinds': (shown: Shown) => <SafeTypesModal {...shown} />,
  'Safe, about security': (shown: Shown) => <SafeSecurityInfoModal {...shown} />,
  'Safe, raised': (shown: Shown) => <SafeUpgradedModal {...shown} part="capacity" />,
  'Safe, more secure': (shown: Shown) => <SafeUpgradedModal {...shown} part="security" />,
  'Safe, new kind': (shown: Shown) => <NewSafeTypeModal {...shown} kind={3} />,
  'Older safe, filling': oldSafe('filling'),
  'Older safe, full': oldSafe('locked'),
  'Older safe, open': oldSafe('open'),
  'Bank gift': (shown: Shown) => (
    <BankGiftModal {...shown} isReached onTake={shown.onClose} onWatchVideo={shown.onClose} />
  ),
  'Bank gift, taken': (shown: Shown) => <BankRewardModal {...shown} dollars={3000} coins={60} overflows />,
  Marketing: (shown: Shown) => (
    <MarketingModal
      {...shown}
      cinema={0}
      isPaying={false}
      onBuy={shown.onClose}
      onWatchVideo={shown.onClose}
    />
  ),
  Questionnaire: (shown: Shown) => <QuestionnaireModal {...shown} onConfirm={shown.onClose} />,
  'News of payouts': (shown: Shown) => <NewsModal {...shown} about="payouts" onAccept={shown.onClose} />,
  'News of levels': (shown: Shown) => <NewsModal {...shown} about="bonusLevels" onAccept={shown.onClose} />,
  Proceeds: (shown: Shown) => (
    <ProceedsModal
      {...shown}
      dollars={128_000}
      doubled={256_000}
      price={50}
      isPaying={false}
      onTake={shown.onClose}
      onDouble={shown.onClose}
    />
  ),
  'Ticket office': (shown: Shown) => (
    <UpgradeCinemaModal
      {...shown}
      offer={upgrade}
      pointsAtMaximum={false}
      onSwitch={nothing}
      onBuy={shown.onClose}
      onWatchVideo={shown.onClose}
    />
  ),
  'Street chest': (shown: Shown) => (
    <CinemaChestModal
      {...shown}
      prize={undefined}
      opensAt={Date.now() + 3_661_000}
      onWatchVideo={shown.onClose}
    />
  ),
  'Street chest, open': (shown: Shown) => (
    <CinemaChestModal
      {...shown}
      prize={{ coins: 20, dollars: 5000, overflows: true }}
      opensAt={null}
      onWatchVideo={shown.onClose}
    />
  ),
  Posters: (shown: Shown) => <PostersIntroModal {...shown} />,
  'New poster': (shown: Shown) => <PosterGiftModal {...shown} coins={10} />,
  Promotion: (shown: Shown) => <OrvikaAdModal {...shown} />,
  'Time over': (shown: Shown) => <TimeOutModal {...shown} onWatchVideo={shown.onClose} />,
  'Wheel: dollars': (shown: Shown) => (
    <PrizeModal
      {...shown}
      won={{ prize: { kind: 'dollars', count: 50_000 }, look: 0, overflows: true }}
      offer={{ in: 'coins', count: 2500 }}
      onSpinAgain={shown.onClose}
    />
  ),
  'Wheel: photos': (shown: Shown) => (
    <PrizeModal
      {...shown}
      won={{ prize: { kind: 'photoAttempts', count: 3 }, look: 0 }}
      offer="video"
      onSpinAgain={shown.onClose}
      onSeePhotos={shown.onClose}
    />
  ),
  'Photo won': (shown: Shown) => <PhotoWonModal {...shown} partner={cathy} photoId={2} />,
  'Chat lost': (shown: Shown) => <ChatLostModal {...shown} partner={cathy} />,
  'Story: wheel': (shown: Shown) => <TaskModal {...shown} part={3} count={2} onGo={nothing} />,
  'Story: ticket office': (shown: Shown) => <TaskModal {...shown} part={4} count={12} onGo={nothing} />,
  'Story: cards': (shown: Shown) => <TaskModal {...shown} part={5} onGo={nothing} />,
  Exit: (shown: Shown) => <ExitModal {...shown} onContinue={shown.onClose} />,
}

type Sample = keyof typeof samples

/** An address ends with the name of the dialog that it opens: `#Lost`. */
const sampleIn = (link: string) => {
  const name = decodeURIComponent(link.split('#')[1] ?? '')
  return name in samples ? (name as Sample) : null
}

export default function DialogsPage() {
  const [open, setOpen] = useState<Sample | null>(null)
  useEffect(() => system.hideSplash(), [])
  useEffect(() => {
    const follow = (link: string) => setOpen(sampleIn(link))
    links.initial().then(link => link && follow(link))
    return links.watch(follow)
  }, [])
  return (
    <ScrollView style={[styles.page, open && styles.covered]} contentContainerStyle={styles.list}>
      {(Object.keys(samples) as Sample[]).map(name => (
        <ImageButton
          key={name}
          background={images.inviteBtn}
          title={name}
          container={styles.button}
          onPress={() => setOpen(name)}
        />
      ))}
      {Object.entries(samples).map(([name, Sample]) => (
        <Sample key={name} visible={open === name} onClose={() => setOpen(null)} />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.darkBlue26 },
  covered: { opacity: 0 },
  // All of them fit on a small phone.
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, padding: 8 },
  button: { width: 82, height: 30, alignItems: 'center', justifyContent: 'center' },
})
