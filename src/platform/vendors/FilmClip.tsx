import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { Moving } from '../Moving'
import { standInTexts } from './standInTexts'

const DISC = 250
const fullTurn = [{ turn: 0 }, { turn: 360 }]

/** A film leader that counts down the seconds, with a time bar. Closing it early leaves unwatched. */
export function FilmClip({ seconds, onLeave }: { seconds: number; onLeave: (watched: boolean) => void }) {
  const [left, setLeft] = useState(seconds)
  const [length, setLength] = useState(0)
  const finish = useEffectEvent(() => onLeave(true))

  useEffect(() => {
    // The reward hangs on this clock, not on the drawing.
    const ticks = setInterval(() => setLeft(value => value - 1), 1000)
    const end = setTimeout(finish, seconds * 1000)
    return () => {
      clearInterval(ticks)
      clearTimeout(end)
    }
  }, [seconds])

  return (
    <View style={styles.room}>
      <View style={styles.screen}>
        <View style={[styles.line, styles.across]} />
        <View style={[styles.line, styles.down]} />
        <View style={styles.ring} />
        <View style={[styles.ring, styles.innerRing]} />
        <Moving poses={fullTurn} duration={1000} loops style={styles.hand}>
          <View style={styles.pointer} />
        </Moving>
        <Text style={styles.number}>{Math.max(1, left)}</Text>
      </View>
      <View onLayout={event => setLength(event.nativeEvent.layout.width)} style={styles.bar}>
        {length > 0 && (
          <Moving poses={[{ x: -length }, { x: 0 }]} duration={seconds * 1000} style={styles.filled} />
        )}
      </View>
      <Pressable
        role="button"
        aria-label={standInTexts.t('close')}
        hitSlop={10}
        onPress={() => onLeave(false)}
        style={styles.close}
      >
        <Text style={styles.cross}>✕</Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'center', backgroundColor: '#0a1230' },
  screen: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 400,
    marginHorizontal: 12,
    borderRadius: 10,
    backgroundColor: '#f6d9a8',
    overflow: 'hidden',
    boxShadow: '0 0 70px #ffb64866',
  },
  line: { position: 'absolute', backgroundColor: '#7a4740' },
  across: { left: 0, right: 0, height: 2 },
  down: { top: 0, bottom: 0, width: 2 },
  ring: {
    position: 'absolute',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    borderWidth: 5,
    borderColor: '#3a1624',
  },
  innerRing: { width: DISC - 34, height: DISC - 34, borderWidth: 3 },
  hand: { position: 'absolute', width: DISC * 2, height: DISC * 2, alignItems: 'center' },
  pointer: { width: 5, height: DISC, backgroundColor: '#3a1624' },
  number: { fontSize: 150, fontWeight: '900', color: '#3a1624' },
  bar: { height: 8, margin: 24, borderRadius: 4, backgroundColor: '#2f4788', overflow: 'hidden' },
  filled: { height: 8, borderRadius: 4, backgroundColor: '#ffb520' },
  close: {
    position: 'absolute',
    top: 28,
    right: 18,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#2f4788',
  },
  cross: { fontSize: 18, fontWeight: '700', color: '#ffffff' },
})
