/*
 * Hosts a chat from its opening to its end. The screen creates one messenger for its lifetime and
 * passes it down; the parts below read its state through useModel and call its methods, so the
 * stage alone decides what is on view. The screen itself ties the messenger to the outside: the
 * stored partner, the focus of the screen and the activity of the app. Until the partner has
 * photos, just the background is drawn.
 */
import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { partnerById } from '../../core/cinema/partners/partnerById'
import type { CardGamePerson } from '../../core/cinema/partners/partnersState'
import { t } from '../../core/language'
import type { RouteParams } from '../../core/routes'
import { createScreenWorld } from '../../core/screenWorld'
import { useAppDispatch, useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { watchAppActivity } from '../../platform/events'
import { Moving } from '../../platform/Moving'
import { showNotice } from '../../platform/notice'
import { images } from '../../resources/images'
import { videos } from '../../rewards/videos'
import { Answers } from './Answers'
import { ChatLostModal, PhotoWonModal } from './ChatEnd'
import { ChatHeader } from './ChatHeader'
import { ChatLog } from './ChatLog'
import { ChatMeter } from './ChatMeter'
import { createMessenger, type Messenger } from './messenger'
import { Opening } from './Opening'
import { SecondChance } from './SecondChance'
import { bottomMargin, FOOT, logHeight, METER } from './sizes'

/**
 * Turns the notice into a promise, so that the messenger can wait until the button has been
 * pressed.
 */
const tell = (title: string, text?: string) =>
  new Promise<void>(resolve => showNotice(title, text, [{ text: t('ok'), onPress: resolve }]))

/** A chat with a partner, whose photo is uncovered by the right answers. */
export function CardGameMessengerScreen() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const { partnerId } = useRoute<RouteProp<RouteParams, 'CardGameMessengerScreen'>>().params
  // The initializer runs once, so renders share one messenger and its state survives them. The
  // partner id is read at that moment.
  const [messenger] = useState(() =>
    createMessenger({ ...dispatch(createScreenWorld()), videos, tell }, partnerId),
  )
  const partner = useAppSelector(partnerById(partnerId))
  const isOnTop = useIsFocused()
  // What begin returns becomes the effect's cleanup, and the same goes for follow below. Effects
  // run in their order here, so begin comes before the first follow.
  useEffect(() => messenger.begin(), [messenger])
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the kept chat
  useEffect(() => messenger.follow(), [messenger, partner?.chat])
  useEffect(() => {
    // The countdown is held under the name 'screen' while another screen lies on top, and let go
    // when this one is back in focus.
    messenger.countdown.hold('screen', !isOnTop)
    // App activity is watched just while this screen is in focus; the returned function ends the
    // watch.
    return isOnTop ? watchAppActivity(messenger.noteActivity) : undefined
  }, [messenger, isOnTop])
  return (
    <View style={styles.screen}>
      <Image source={images.messengerBg} resizeMode="cover" style={styles.ground} />
      {partner?.photos && (
        <>
          <ChatHeader partner={partner} onClose={navigation.goBack} />
          <Talk messenger={messenger} partner={partner} />
        </>
      )}
    </View>
  )
}

/** The chat makes room for the answers as for a keyboard. */
const up = [{}, { y: -FOOT }]
/**
 * Mirrors the way up, so each movement starts where the other ended.
 */
const down = [{ y: -FOOT }, {}]

function Talk({ messenger, partner }: { messenger: Messenger; partner: CardGamePerson }) {
  const stage = useModel(messenger, state => state.stage)
  const photoIndex = useModel(messenger, state => state.photoIndex)
  // Asking and judging both show the answers, which therefore stay mounted while the verdict
  // appears; the wrong stage puts the second chance in their place.
  const hasFoot = stage === 'asking' || stage === 'judging' || stage === 'wrong'
  // The two dialogs stay in the tree and are switched by their visible flag. The photo is looked
  // up in every stage, so photoIndex must point at an existing photo; that there are photos at all
  // was checked by the screen.
  return (
    <>
      {stage === 'opening' ? (
        <Opening messenger={messenger} partner={partner} />
      ) : (
        <View style={styles.chat}>
          <Moving poses={hasFoot ? up : down} duration={360} pace="ease-out" style={styles.chat}>
            <ChatLog messenger={messenger} partner={partner} />
          </Moving>
          <View style={styles.meter}>
            <ChatMeter messenger={messenger} />
          </View>
          {hasFoot && (
            <View style={styles.foot}>
              {stage === 'wrong' ? <SecondChance messenger={messenger} /> : <Answers messenger={messenger} />}
            </View>
          )}
        </View>
      )}
      <PhotoWonModal
        visible={stage === 'won'}
        onClose={messenger.finish}
        partner={partner}
        photoId={partner.photos![photoIndex].id}
      />
      <ChatLostModal visible={stage === 'lost'} onClose={messenger.finish} partner={partner} />
    </>
  )
}

/**
 * The foot is FOOT + bottomMargin high, yet the chat rises by FOOT alone, because the log already
 * leaves bottomMargin free at its end. The meter lies outside the moving part and stays put, and
 * it lets touches through to the chat.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  chat: { flex: 1 },
  foot: { position: 'absolute', bottom: 0, width: '100%', height: FOOT + bottomMargin },
  meter: {
    position: 'absolute',
    top: 0,
    right: 0,
    height: logHeight,
    width: METER,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
})
