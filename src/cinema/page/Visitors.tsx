import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { AnimationKey } from '../../animations/catalogue'
import { Animation } from '../../platform/Animation'
import { side } from './sizes'

const FIGURES = 20
const MOST = 10

const someone = () => `person${1 + Math.floor(FIGURES * Math.random())}` as AnimationKey

type Props = {
  /** One visitor for each building level, up to ten. */
  level: number
  /** Each press on the door brings one more, who runs. */
  taps: number
}

/** People who walk in, see their film and go home. They take no presses: the door is theirs and the player's. */
export function Visitors({ level, taps }: Props) {
  const [runners, setRunners] = useState<number[]>([])
  useEffect(() => {
    if (taps > 0) setRunners(others => (others.length < MOST ? [...others, Date.now()] : others))
  }, [taps])
  const leave = (who: number) => setRunners(others => others.filter(other => other !== who))
  return (
    <View style={styles.street}>
      {Array.from({ length: Math.min(level, MOST) }, (_, place) => (
        <Stroller key={place} />
      ))}
      {runners.map(who => (
        <Animation
          key={who}
          source={someone()}
          autoPlay
          speed={5}
          style={styles.figure}
          onEnd={() => leave(who)}
        />
      ))}
    </View>
  )
}

/** Comes again and again, each time as somebody else. */
function Stroller() {
  const [figure, setFigure] = useState(someone)
  const [walk, setWalk] = useState(0)
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(pause.current), [])
  const goHome = () => {
    pause.current = setTimeout(
      () => {
        setFigure(someone())
        setWalk(count => count + 1)
      },
      100 + 1100 * Math.random(),
    )
  }
  return (
    <Animation
      key={walk}
      source={figure}
      autoPlay
      speed={2}
      style={styles.figure}
      onEnd={outcome => outcome === 'finished' && goHome()}
    />
  )
}

const height = 0.17 * side
const styles = StyleSheet.create({
  street: {
    position: 'absolute',
    bottom: 0.02 * side,
    width: side,
    height,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  // The pictures of a walk are 750 by 122.
  figure: {
    position: 'absolute',
    bottom: 0,
    left: (side - (height * 750) / 122) / 2,
    width: (height * 750) / 122,
    height,
  },
})
