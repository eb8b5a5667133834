import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { analyticsScreens, sendCurrentScreen } from '../core/analytics'
import { t } from '../core/language'
import { getPlatformSize } from '../core/platformSize'
import { useAppDispatch, useAppSelector } from '../core/store'
import { useModel } from '../core/useModel'
import { watchAppActivity } from '../platform/events'
import { FitText } from '../platform/FitText'
import { colors } from '../resources/colors'
import { images } from '../resources/images'
import { metrics } from '../resources/metrics'
import { Carousel } from '../ui/Carousel'
import { texts } from '../ui/texts'
import { PressArea } from '../ui/widgets/PressArea'
import { ChapterPage } from './ChapterPage'
import { createStory } from './createStory'
import { IntroModal } from './IntroModal'
import { createStoryWorld } from './storyWorld'
import { TaskModal } from './TaskModal'
import { StoryContext, useStory } from './useStory'

/** The chapters of the detective story. */
export function EventsScreen() {
  const dispatch = useAppDispatch()
  const [story] = useState(() => createStory(dispatch(createStoryWorld())))
  const chapters = useAppSelector(state => state.cinema.storyLineChapters.length)
  const chapter = useModel(story, state => state.chapter)

  useEffect(() => sendCurrentScreen(analyticsScreens.events), [])
  const isOnTop = useIsFocused()
  useEffect(() => {
    if (!isOnTop) return
    const leave = story.enter()
    const stopWatching = watchAppActivity(story.noteActivity)
    return () => {
      stopWatching()
      leave()
    }
  }, [story, isOnTop])

  return (
    <StoryContext value={story}>
      <View style={styles.screen}>
        <Image source={images.bgChestOpen} resizeMode="stretch" style={styles.night} />
        <Header />
        <View style={styles.chapters}>
          <Carousel pageWidth={metrics.width} index={chapter} onChange={story.goTo}>
            {Array.from({ length: chapters }, (_, index) => (
              <ChapterPage key={index} index={index} />
            ))}
          </Carousel>
        </View>
        <Task />
        <IntroModal intro={story.intro} />
      </View>
    </StoryContext>
  )
}

function Task() {
  const story = useStory()
  const part = useModel(story, state => state.task)
  const spins = useModel(story.waits, state => state.spins)
  const officeLevel = useAppSelector(state => state.cinema.list[0].cashierLevel)
  return (
    <TaskModal
      visible={!!part}
      part={part ?? 2}
      count={part === 3 ? spins : officeLevel}
      onGo={story.followTask}
      onClose={story.hideTask}
    />
  )
}

function Header() {
  const navigation = useNavigation()
  return (
    <View style={styles.header}>
      <Image source={images.popcornIcon} style={styles.popcorn} />
      <PressArea label={t('close')} hitSlop={around} onPress={navigation.goBack} style={styles.back}>
        <Image source={images.backArrowIcon} style={styles.arrow} />
      </PressArea>
      <View role="heading" style={styles.title}>
        <FitText style={styles.name}>{t('events')}</FitText>
      </View>
    </View>
  )
}

const around = { top: 10, bottom: 10, left: 12, right: 12 }

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.darkBlue26 },
  night: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  header: {
    marginTop: getPlatformSize(30, 30, 60),
    height: 40,
    marginBottom: 25,
    flexDirection: 'row',
    alignItems: 'center',
  },
  popcorn: { position: 'absolute', left: 0, bottom: -54, width: 161.5, height: 71.5 },
  back: { marginLeft: 14 },
  arrow: { width: 31, height: 40 },
  title: { flex: 1, marginRight: 45, flexDirection: 'row', justifyContent: 'center' },
  name: { ...texts.title, fontSize: 30, lineHeight: 38 },
  chapters: { flex: 1 },
})
