import type { Pose } from '../platform/moving.types'

type Move = { poses: readonly [Pose, Pose]; duration: number }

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
} as const satisfies Record<string, { zoom: Move; drift?: Move }>

export type CameraMove = keyof typeof cameras
