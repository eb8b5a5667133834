// Parts of railway engines, for a camera of `room.ts`. The track runs along z, and the engine comes towards us.
import { dark, many, shape } from './kit.ts'
import { type camera, disc } from './room.ts'

type Camera = ReturnType<typeof camera>

/**
 * A lying barrel with its middle at x, y and the radius `r`, from far to near. `paint` gives the colour of each of its discs by what
 * the disc spans in the picture (top and foot) and by its number, which makes hoops.
 */
export const barrel = (
  cam: Camera,
  [x, y, r]: [number, number, number],
  [far, near]: [number, number],
  paint: (top: number, foot: number, i: number) => string,
  step = 0.22,
) =>
  many(Math.round((far - near) / step) + 1, i => {
    const z = far - i * step
    return shape(cam.wall(z, 0)(disc(x, -y, r)), paint(cam.at(x, y + r, z)[1], cam.at(x, y - r, z)[1], i))
  })
/** A driving wheel that stands on the rail: `x` is the side on which we see it, the axle lies at z. */
export const drivingWheel = (
  cam: Camera,
  x: number,
  z: number,
  r: number,
  color: string,
  hub = '#ffd08a',
  ground = 0,
) => {
  const on = cam.sheet([x, ground + r, z], [0, 0, 1], [0, -1, 0])
  return (
    shape(on(disc(0, 0, r)), dark(color, 0.85)) +
    shape(on(disc(0, 0, r * 0.88)), color) +
    // Between the spokes it is dark.
    many(10, i => {
      const a = (i * Math.PI) / 5,
        at = (b: number, d: number) =>
          `${(Math.cos(b) * r * d).toFixed(3)} ${(Math.sin(b) * r * d).toFixed(3)}`
      return shape(
        on(
          `M${at(a - 0.2, 0.74)}L${at(a, 0.78)}L${at(a + 0.2, 0.74)}L${at(a + 0.12, 0.34)}L${at(a - 0.12, 0.34)}Z`,
        ),
        dark(color, 0.75),
      )
    }) +
    shape(on(disc(0, 0, r * 0.2)), hub)
  )
}
