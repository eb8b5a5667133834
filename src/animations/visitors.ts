/*
 * Builds one animation per visitor key: a person walks to the door, vanishes there, shows up again
 * and walks off. `visitor` takes the row of `visitors` and the row of `figures` at the same index,
 * and `gait` turns the places of the walk into swings for the legs and a rocking of the body. The
 * limbs hang on the body and share its opacity. The orders of `visitorKeys`, `visitors` and
 * `figures` must agree, as only the index connects them.
 */
import { animation, type LayerTable, type Pair, type Place } from './builder'
import { catalogue, type Documents, visitorKeys } from './catalogue'
import { figures } from './figures'
import { type PictureName, pictureFrame } from './pictures'

type Walk = Pick<LayerTable, 'place' | 'opacity'>
/** To the door by frame `gone`, unseen until `back`, fully seen again from `there` on. */
const walk = (
  place: { [frame: number]: Place },
  [gone, back, there]: readonly [number, number, number],
): Walk => ({ place, opacity: { [gone - 2]: 100, [gone]: 0, [back]: 0, [there]: 100 } })

const [left, right, near, inner] = [337, 437, 374, 359] // places at the door
const [high, low] = [62.5, 65] // lanes

/**
 * The three frames follow from the places: `gone` is the arrival at the door, `back` and `there`
 * come two frames and one frame before the departure. `short` arrives at 121 and leaves at 156,
 * hence 121, 154 and 155. Whoever moves one must move the others.
 */
const fromLeft = {
  short: walk({ 0: [-34, high], 121: [left, high], 156: [left, high], 299: [780, high] }, [121, 154, 155]),
  longer: walk({ 0: [-34, high], 128: [left, high], 195: [left, high], 332: [780, high] }, [128, 193, 194]),
  quick: walk({ 0: [-34, high], 62: [left, high], 150: [left, high], 226: [780, high] }, [62, 148, 149]),
  long: walk({ 0: [-34, high], 122: [left, high], 261: [left, high], 383: [780, high] }, [122, 259, 260]),
  back: walk({ 0: [-34, high], 134: [left, high], 224: [left, high], 381: [-37, high] }, [134, 222, 223]),
  quickBack: walk(
    {
      0: [-30.944, high],
      75: [left, high],
      188: [left, high, 350.334, high, -100.499, high],
      257: [-40, high],
    },
    [75, 186, 187],
  ),
  hurry: walk({ 0: [-54, high], 52: [left, high], 170: [left, high], 238: [800, high] }, [52, 168, 169]),
}
const fromRight = {
  past: walk({ 0: [784, 67], 107: [right, low], 142: [right, low], 249: [-37, low] }, [107, 139, 142]),
  through: walk({ 0: [774, 67], 107: [right, low], 182: [inner, low], 285: [-23, low] }, [107, 180, 182]),
  long: walk(
    { 0: [736.966, 66.775], 127: [right, low], 231: [inner, low], 383: [-23, low] },
    [127, 229, 231],
  ),
  back: walk(
    {
      0: [787, high],
      93: [near, high, 299, high, 269.333, high],
      178: [left, high],
      278: [780, high],
    },
    [93, 176, 177],
  ),
  slow: walk(
    { 0: [819, 67], 134: [right, low], 221: [inner, low], 345: [-69.763, low], 346: [-73, low] },
    [134, 219, 221],
  ),
}

/**
 * A negative width flips the picture. The change squeezes it through zero width, so its keys
 * belong in the unseen stretch: `fromLeft.back` hides from 134 to 222, and its row flips from 174
 * to 178.
 */
const [drawn, mirrored]: Pair[] = [
  [100, 100],
  [-100, 100],
]
/** The middle of each, how it is turned, and its walk. Whoever goes home the other way turns while unseen. */
const visitors: [joint: Pair, scale: LayerTable['scale'], way: Walk][] = [
  [[28.5, 45], mirrored, fromLeft.short],
  [[15, 44], drawn, fromLeft.longer],
  [[28.5, 45], drawn, fromLeft.quick],
  [[29, 44.5], mirrored, fromLeft.long],
  [[12, 46], { 174: drawn, 178: mirrored }, fromLeft.back],
  [[29, 44.5], { 150: drawn, 157: mirrored }, fromLeft.quickBack],
  [[45.5, 43.5], mirrored, fromLeft.hurry],
  [[28.5, 45], drawn, fromLeft.short],
  [[15, 44], drawn, fromLeft.longer],
  [[23, 45], drawn, fromLeft.long],
  [[16.5, 45], mirrored, fromRight.past],
  [[16.5, 45], drawn, fromRight.through],
  [[16.5, 45], drawn, fromRight.long],
  [[29, 44.5], { 154: mirrored, 163: drawn }, fromRight.back],
  [[16.5, 45], drawn, fromRight.slow],
  [[16.5, 45], drawn, fromRight.past],
  [[16.5, 45], drawn, fromRight.through],
  [[16.5, 45], mirrored, fromRight.long],
  [[29, 44.5], { 154: mirrored, 163: drawn }, fromRight.back],
  [[16.5, 45], mirrored, fromRight.past],
]

/** Canvas points of one step, and how far the legs open for it. */
const [STEP, SWING] = [42, 25]

/** The legs scissor as fast as the visitor moves. A foot that comes forward is lifted, one that stands bears the weight. */
function gait(place: Walk['place']) {
  type Frames<Value> = { [frame: number]: Value }
  const leg = () => ({ turn: {} as Frames<number>, length: {} as Frames<number> })
  const [first, second, rock] = [leg(), leg(), {} as Frames<number>]
  // Neighbours are paired below, so the frames must come in order of time. JavaScript lists
  // whole-number keys ascending; a fractional one would come after them.
  const ways = Object.entries(place as Frames<Place>).map(([frame, [x]]) => ({ frame: Number(frame), x }))
  ways.slice(1).forEach((to, i) => {
    const from = ways[i]
    // The stride adapts to fit whole steps: from -34 to 337 are 371 points, or 8.83 strides, which
    // makes 9 steps.
    const steps = Math.round(Math.abs(to.x - from.x) / STEP)
    // Standing still gives zero steps, and the second half of the condition then skips the loop,
    // which would divide by zero. Where two ways with steps meet, step 0 of the later one
    // overwrites the shared frame.
    for (let step = 0; step <= steps && steps; step++) {
      const frame = from.frame + ((to.frame - from.frame) * step) / steps
      const half = (to.frame - from.frame) / steps / 2
      const side = step % 2 ? 1 : -1
      rock[frame] = 1.6 * side
      for (const [{ turn, length }, back] of [
        [first, side],
        [second, -side],
      ] as const) {
        turn[frame] = SWING * back
        length[frame] = 108
        // Halfway to the next step the leg with a positive `back` is coming forward, and 84 lifts
        // its foot, while the other stands at 100. After the last step no swing follows.
        if (step < steps) length[frame + half] = back > 0 ? 84 : 100
      }
    }
  })
  return { first, second, rock }
}

function visitor(number: number): LayerTable[] {
  const [joint, scale, { place, opacity }] = visitors[number - 1]
  const { faces, hips, holds } = figures[number - 1]
  const picture = `person_${number}` as PictureName
  const size = pictureFrame(picture)[1] / 92
  const { first, second, rock } = gait(place)
  // With `faces` at -1 the limb is mirrored and its swing reversed; doing only one of these would
  // make the legs walk backwards.
  const limb = (name: string, of: PictureName, x: number, y: number, swing: typeof first) => ({
    name,
    picture: of,
    parent: 'visitor',
    joint: [7, 5] as const,
    place: [x, y * size] as const,
    turn: Object.fromEntries(Object.entries(swing.turn).map(([frame, turn]) => [frame, turn * faces])),
    scale: Object.fromEntries(
      Object.entries(swing.length).map(([frame, length]) => [
        frame,
        [100 * size * faces, length * size] as const,
      ]),
    ),
    opacity,
    ease: 'soft' as const,
  })
  // The arm swings along with the second leg, but its length stays at 100.
  const arm = limb('arm', `${picture}_arm` as PictureName, hips[0], 33, { ...second, length: { 0: 100 } })
  return [
    ...(holds ? [] : [arm]),
    { name: 'visitor', picture, joint, scale, place, opacity, turn: rock },
    ...hips.flatMap((x, i) => [
      limb(`leg ${i * 2 + 1}`, 'person_leg', x, 58, first),
      limb(`leg ${i * 2 + 2}`, 'person_leg', x, 58, second),
    ]),
  ]
}

export default Object.fromEntries(
  visitorKeys.map((key, i) => [key, () => animation('visitor', catalogue[key], visitor(i + 1))]),
) as Documents
