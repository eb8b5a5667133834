import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Animation } from '../../platform/Animation'
import { Moving } from '../../platform/Moving'
import type { Place } from '../../platform/placeOf.types'
import { metrics } from '../../resources/metrics'
import { findLandmark, type Landmark } from '../../ui/landmarks'
import { PressArea } from '../../ui/widgets/PressArea'

const LOOK_AGAIN = 250
const PATIENCE = 1500

const isSame = (one: Place, other: Place) =>
  one.x === other.x && one.y === other.y && one.width === other.width && one.height === other.height

/** Where the control stands, also while it moves; undefined at first, null when there is none. */
export function usePlace(name: Landmark | undefined): Place | null | undefined {
  const [place, setPlace] = useState<Place | null>()
  useEffect(() => {
    if (!name) return
    let timer: ReturnType<typeof setTimeout> | undefined
    let isOver = false
    let patience = PATIENCE
    async function look(name: Landmark) {
      const found = await findLandmark(name)
      if (isOver) return
      patience = found ? PATIENCE : patience - LOOK_AGAIN
      setPlace(known => {
        if (!found) return patience > 0 ? known : null
        return known && isSame(known, found) ? known : found
      })
      timer = setTimeout(look, LOOK_AGAIN, name)
    }
    look(name)
    return () => {
      isOver = true
      clearTimeout(timer)
    }
  }, [name])
  return place
}

type Props = { place: Place; label?: string; onPress?: () => void }

/** Leaves one control light, points at it and takes the press on it. */
export function Spotlight({ place, label, onPress }: Props) {
  const { x, y, width, height } = hole(place)
  return (
    <>
      <View style={[styles.middle, { left: x + width / 2, top: y + height / 2 }]}>
        <Moving poses={closing} duration={450} pace="ease-out" style={styles.middle}>
          <View
            style={[
              styles.darkness,
              {
                left: -width / 2 - FAR,
                top: -height / 2 - FAR,
                width: width + 2 * FAR,
                height: height + 2 * FAR,
              },
            ]}
          />
        </Moving>
      </View>
      {onPress && (
        <View style={[styles.control, { left: x, top: y, width, height }]}>
          <PressArea label={label} onPress={onPress} style={{ width, height }} />
        </View>
      )}
      <View
        style={[
          styles.pointer,
          { left: x + width / 2 - ARROW.width / 2 },
          isPointedAtFromAbove(place)
            ? { top: y - ARROW.height }
            : { top: y + height, transform: [{ scaleY: -1 }] },
        ]}
      >
        <Animation source="trainingArrow" autoPlay loop style={ARROW} />
      </View>
    </>
  )
}

const MARGIN = 8

/** The opening in the darkness. */
const hole = ({ x, y, width, height }: Place): Place => ({
  x: x - MARGIN,
  y: y - MARGIN,
  width: width + 2 * MARGIN,
  height: height + 2 * MARGIN,
})

const ARROW = { width: 50, height: 94 }
/** Between the control and what stands behind the arrow. */
export const ARROW_ROOM = MARGIN + ARROW.height + 4

export const isPointedAtFromAbove = ({ y }: Place) => y > ARROW_ROOM

/** Reaches over the edges of the window from wherever the opening is. */
const FAR = Math.max(metrics.width, metrics.height) * 1.2
const RADIUS = 22
/** The light gathers on the control. */
const closing = [{ scale: 3.5 }, { scale: 1 }]

const styles = StyleSheet.create({
  middle: { position: 'absolute', width: 0, height: 0, pointerEvents: 'none' },
  darkness: {
    position: 'absolute',
    borderWidth: FAR,
    borderRadius: FAR + RADIUS,
    // As the picture that darkens the whole street.
    borderColor: '#000a1eba',
  },
  control: { position: 'absolute' },
  pointer: { position: 'absolute', pointerEvents: 'none' },
})
