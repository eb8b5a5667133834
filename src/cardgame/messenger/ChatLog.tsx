/*
 * Shows the conversation as a scrolling list. The entries are worked out anew from the answers on
 * each render, and the messenger's counters decide how many of them are visible and how many of
 * those stand still. The scrolling list is a component of its own, which the opening uses for its
 * photos.
 */
import { type ComponentRef, type ReactNode, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { CardGamePerson } from '../../core/cinema/partners/partnersState'
import { useModel } from '../../core/useModel'
import { Animation } from '../../platform/Animation'
import { colors } from '../../resources/colors'
import { Bubble, Popping } from './Bubble'
import { entriesOf } from './conversation'
import type { Messenger } from './messenger'
import { bottomMargin, FOOT, METER } from './sizes'

/** Everything that has been said; the newest is always in view. */
export function ChatLog({ messenger, partner }: { messenger: Messenger; partner: CardGamePerson }) {
  const photoIndex = useModel(messenger, state => state.photoIndex)
  const answers = useModel(messenger, state => state.answers)
  const shown = useModel(messenger, state => state.shown)
  const old = useModel(messenger, state => state.old)
  const isTyping = useModel(messenger, state => state.isTyping)
  // Relies on the screen, which renders the chat once the partner has photos.
  const photo = partner.photos![photoIndex]
  // With shown at 5 and old at 3, the entries 0 to 2 appear without moving and 3 and 4 pop up. The
  // key is the place in the list, so an entry that keeps its place is not mounted again and does
  // not pop twice.
  return (
    <Newest style={styles.log}>
      {entriesOf(partner.id, { photoIndex, answers })
        .slice(0, shown)
        .map((entry, index) => (
          <Bubble key={index} entry={entry} partner={partner} photo={photo} isOld={index < old} />
        ))}
      {isTyping && (
        <Popping from="partner">
          <View style={styles.typing}>
            <Animation source="typing" autoPlay loop style={styles.dots} />
          </View>
        </Popping>
      )}
    </Newest>
  )
}

/** Scrolls to its end whenever it grows. */
export function Newest({ style, children }: { style: object; children: ReactNode }) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  // Reacting to the size of the content covers new bubbles and the typing sign alike, and runs
  // after layout, when the new end is known.
  return (
    <ScrollView
      ref={list}
      showsVerticalScrollIndicator={false}
      onContentSizeChange={() => list.current?.scrollToEnd({ animated: true })}
      style={styles.list}
      contentContainerStyle={[styles.content, style]}
    >
      {children}
    </ScrollView>
  )
}

/**
 * The content grows to at least the height of the list, which lets a short chat rest at the
 * bottom. The right padding keeps bubbles clear of the meter.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, paddingTop: 14 },
  log: {
    justifyContent: 'flex-end',
    // As much as the answers push out of sight.
    paddingTop: FOOT + 14,
    paddingLeft: 12,
    paddingRight: METER + 8,
    paddingBottom: bottomMargin,
  },
  typing: {
    width: 76,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    borderBottomLeftRadius: 5,
    backgroundColor: colors.white,
  },
  dots: { width: 60, height: 30 },
})
