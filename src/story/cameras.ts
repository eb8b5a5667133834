import type { Pose } from '../platform/moving.types'
import { metrics } from '../resources/metrics'

type Move = { poses: readonly [Pose, Pose]; duration: number }

/** A look from nearer by; `right` and `down` say where, from -1 to 1, which is as far as the picture reaches. */
function closer(right: number, down: number, scale = 1.36) {
  const room = (1 - 1 / scale) / 2,
    aim = { x: -right * room * metrics.width, y: -down * room * metrics.height }
  return {
    zoom: { poses: [{ scale }, { scale: scale * 1.07 }], duration: 6000 },
    drift: { poses: [aim, aim], duration: 6000 },
  } as const
}

/** How the camera moves over a picture, in points of the screen: `drift` shifts what `zoom` enlarges. */
export const cameras = {
  slowZoomOut: { zoom: { poses: [{ scale: 1.15 }, {}], duration: 6000 } },
  slowZoomIn: { zoom: { poses: [{}, { scale: 1.16 }], duration: 6000 } },
  panZoomOut: {
    zoom: { poses: [{ scale: 1.25 }, {}], duration: 7000 },
    drift: { poses: [{ x: -35 }, {}], duration: 6000 },
  },
  riseZoomIn: {
    zoom: { poses: [{}, { scale: 1.25 }], duration: 6000 },
    drift: { poses: [{}, { y: -20 }], duration: 6000 },
  },
  settleZoomOut: {
    zoom: { poses: [{ scale: 1.25 }, {}], duration: 6000 },
    drift: { poses: [{ y: -20 }, {}], duration: 6000 },
  },
  near: closer(0, -0.3),
  nearLow: closer(0, 0.3),
  nearLeft: closer(-1, -0.3),
  nearRight: closer(1, -0.3),
  nearTop: closer(0, -1),
  nearFoot: closer(0, 1, 1.2),
  nearFootRight: closer(1, 1, 1.2),
} as const satisfies Record<string, { zoom: Move; drift?: Move }>

export type CameraMove = keyof typeof cameras
