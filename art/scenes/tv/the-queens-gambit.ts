/*
 * Draws a dormitory at night with a chessboard on its ceiling and returns it as one string. A
 * single camera places the board, the hanging pieces, the far wall, the floor and the rows of
 * beds, so they share one perspective. The girl, her hand, her blanket and the locker are laid
 * over that in flat picture coordinates.
 */
import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import {
  beam,
  clip,
  dark,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mix,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, tile } from '../room.ts'
import { scatter } from '../toon.ts'

const moon: Lamp = { from: [-0.5, -0.86], rim: '#c8ffe8', shade: '#041c24', edge: 0.95, depth: 0.6 }

/** Half the outline of each piece, from its tip at 0, 0 down to its foot at y = 100. */
const halves = {
  pawn: '0,0 12,3 17,14 13,26! 20,29! 20,34! 10,37 9,52 14,74 22,80! 24,90 27,100! 0,100!',
  bishop: '0,-12 4,-8 4,-3! 13,8 15,20 9,31! 18,34! 18,39! 9,42 9,58 14,78 23,83! 25,91 28,100! 0,100!',
  rook: '0,-2! 5,-2! 5,4! 10,4! 10,-3! 20,-3! 19,16 13,20! 12,50 15,78 24,83! 26,91 29,100! 0,100!',
  queen:
    '0,-30 6,-25 4,-18! 10,-10 21,-20! 16,2 11,14! 20,18! 20,24! 10,28 10,52 16,78 26,83! 28,91 31,100! 0,100!',
  king: '0,-40! 3,-40! 3,-34! 9,-34! 9,-28! 3,-28! 3,-20! 16,-16 18,-4 11,14! 20,18! 20,24! 11,28 11,52 17,78 27,83! 29,91 32,100! 0,100!',
}
/**
 * The knight needs its full outline because it is not symmetrical, whereas the halves are mirrored
 * by both. Its foot also lies at y = 100, which the shared transform in piece relies on.
 */
const knight =
  '-16,100! -30,100! -28,90 -24,82! -18,76 -20,52 -8,36 -22,34 -34,38 -38,28 -24,12 -12,2 -6,-8! 2,0 16,10 24,36 22,60 18,76 24,82! 28,90 30,100!'

/** A sleepless night in the dormitory: a girl with a short red bob has sat up in bed and points at the ceiling, out of which grow enormous chess pieces, head down. On the locker glimmer green pills. */
export default function gameOnTheCeiling(): string {
  const cam = camera({ eye: [0, 1.15, -1.3], tilt: -17, zoom: 0.78, shades: { top: 0.2, front: -0.1 } }),
    ceiling = cam.floor(4.3, -4, 9)
  let squares = ''
  // Row 0 lies at the far wall, and the opacity rises from 0.55 there to 0.90 in row 7, nearest to
  // us. The odd squares have the colour of the ceiling painted beneath them, so it is the light
  // ones that stand out more as they come closer.
  for (let i = 0; i < 8; i++)
    for (let j = 0; j < 8; j++)
      squares += shape(
        ceiling(tile(i, j, 1, 1)),
        (i + j) % 2 ? '#0f4a48' : '#3fa488',
        `opacity="${(0.55 + j * 0.05).toFixed(2)}"`,
      )
  // ---- pieces hang from their squares; those in play are bright ----
  const piece = (
    kind: keyof typeof halves | 'knight',
    i: number,
    j: number,
    white: boolean,
    tall = 1,
    flip = 1,
  ) => {
    // These are the centres of the squares: square 0, 1 stands at x = -3.5, z = 7.5. The scale is
    // taken at that point, so far pieces shrink with their squares. The lamp's y is positive and
    // its x follows flip because the group below mirrors the drawing; in the picture the light
    // then comes from the moon's side again.
    const x = i - 3.5,
      z = 8.5 - j,
      [px, py] = cam.at(x, 4.3, z),
      k = (cam.size(x, 4.3, z) / 100) * 1.16 * tall,
      tone = white ? '#f0ecd4' : '#2c2a3c',
      d = kind === 'knight' ? soft(knight) : both(halves[kind]),
      edge: Lamp = {
        from: [moon.from[0] * flip, 0.86],
        rim: white ? '#ffffff' : '#8ae0c8',
        shade: '#06202a',
        edge: 0.9,
        depth: 0.4,
      }
    // The transform works from right to left: the foot moves from y = 100 to 0, the negative scale
    // turns the piece upside down, and the foot lands on the ceiling point. A tip at 0 thus hangs
    // 100 * k below it. The depth z goes along for the sorting.
    return {
      z,
      art: group(
        `translate(${px.toFixed(1)} ${py.toFixed(1)}) scale(${(k * flip).toFixed(3)} ${(-k).toFixed(3)}) translate(0 -100)`,
        lit(
          edge,
          1.1,
          shape(
            d,
            linear(
              -26,
              0,
              28,
              0,
              white ? [0, '#fffef0'] : [0, '#5a5a74'],
              [0.45, tone],
              [1, mix(tone, '#0c3a3c', 0.6)],
            ),
          ),
        ),
        line(
          kind === 'knight'
            ? 'M-24 82H24M6-2Q22 20 16 64M12 8Q24 30 20 56'
            : `M-${kind === 'pawn' ? 13 : 11} ${kind === 'pawn' ? 28 : 36}H${kind === 'pawn' ? 13 : 11}M-22 84H22`,
          dark(tone, white ? 0.4 : 0.1),
          1.8,
          'opacity=".6"',
        ),
        kind === 'knight'
          ? oval(-12, 14, 2.6, 2.6, white ? '#2c3a3c' : '#8ae0c8') + line('M-34 31l6 3', dark(tone, 0.5), 1.8)
          : '',
      ),
    }
  }
  // Sorting by falling z paints the far pieces first, so the knight at z = 3.5 would cover a rook
  // at 7.5 where they overlap.
  const game = [
    piece('rook', 0, 1, true),
    piece('pawn', 1, 1, true),
    piece('king', 6, 1, false),
    piece('pawn', 5, 1, false),
    piece('bishop', 2, 2, false),
    piece('pawn', 7, 2, false),
    piece('knight', 5, 3, true, 1, -1),
    piece('pawn', 3, 2, true),
    piece('rook', 7, 4, false),
    piece('pawn', 0, 4, true),
    piece('bishop', 1, 5, true),
    piece('knight', 6, 5, false, 1.05),
  ].sort((a, b) => b.z - a.z)
  // The queen stays out of the list because the ray is painted between the other pieces and her.
  // Column 3.5 puts her at x = 0, on the line between two squares and straight ahead of the eye.
  const queen = piece('queen', 3.5, 5, true, 1.3)

  // ---- the dormitory: tall windows, beds in rows ----
  const far = cam.wall(9, 4.3, -5),
    bed = (x: number, z: number) =>
      cam.box([x, 0.35, z], [0.95, 0.3, 1.9], '#3a7a74', {
        top: on => shape(on(tile(0.08, 0.06, 0.8, 0.36)), '#c8e8dc'),
      }) +
      line(
        `M${cam.at(x - 0.5, 0, z + 1).join(' ')}L${cam.at(x - 0.5, 1.1, z + 1).join(' ')}L${cam.at(x + 0.5, 1.1, z + 1).join(' ')}L${cam.at(x + 0.5, 0, z + 1).join(' ')}`,
        '#7ab0a0',
        3,
      )

  // ---- the girl, from behind: she has sat up; a short red bob, a nightgown, one finger in the air ----
  const hair = '#d8501f',
    skin = '#e8c4ac'
  // The outline serves as the filled hair and again as the clip for the strands, whose outer ends
  // run past it.
  const bob = soft('-64,34! -74,-6 -62,-60 -30,-90 0,-96 30,-90 62,-60 74,-6 64,34! 34,44 0,47 -34,44')
  const girl = group(
    'translate(468 426)',
    lit(
      moon,
      2.8,
      shape(soft('-22,30! 22,30! 26,66! -26,66!'), skin),
      shape(
        soft('-30,54! 0,66 30,54! 74,66 106,92 118,150! -118,150! -106,92 -74,66'),
        linear(-110, 0, 110, 0, [0, '#f8fffc'], [0.6, '#cfe8e0'], [1, '#7aa8a0']),
      ),
      shape(bob, linear(-70, -90, 70, 40, [0, '#ff8a4a'], [0.45, hair], [1, '#7a1f24'])),
    ),
    clip(
      bob,
      many(15, i =>
        line(
          `M${(i - 7) * 1.4} -94Q${(i - 7) * 13} -50 ${(i - 7) * 9.6} 46`,
          i % 2 ? '#ffa868' : '#8a2a20',
          3,
          'opacity=".5"',
        ),
      ),
    ),
    line('M-44 74Q0 92 44 74M0 82V150', '#8ab8ac', 3),
  )
  // The folds drawn inside this outline start 18 apart and end 80 apart, which makes the bed
  // recede. The leftmost ends at x = 160, beyond the blanket's corner at 210, so the clip is
  // needed.
  const blanket = soft('210,560! 286,470 372,410 430,388 530,388 588,410 674,470 750,560!')
  // The beds go from z = 7.4 to 2.6, far ones first. The sleeve is painted after the hand and
  // hides its wrist, and the girl in turn hides the sleeve's shoulder end. On the locker five
  // pills form one row and four more a second, 9 units higher.
  return (
    rect(0, 0, W, H, '#062a30') +
    shape(ceiling('M-3 0H11V10H-3Z'), '#0f4a48') +
    squares +
    glow(480, 90, 420, '#7affd0', 0.4) +
    shape(far('M0 0H10V4.3H0Z'), linear(0, 210, 0, 430, [0, '#1f6a64'], [1, '#0f3a44'])) +
    [1.5, 4.2, 6.9]
      .map(
        x =>
          shape(far(tile(x, 1.1, 1.6, 2)), '#d8fff0') +
          line(far(`M${x + 0.8} 1.1V3.1M${x} 1.75H${x + 1.6}M${x} 2.4H${x + 1.6}`), '#2a6a64', 4),
      )
      .join('') +
    [1.5, 4.2, 6.9]
      .map(x => {
        // The wall's own coordinates begin at x = -5 and a window is 1.6 wide, so x - 4.2 is its
        // middle in the room: 4.2 gives 0. This list must match the one above, or the glow leaves
        // its window.
        const [px, py] = cam.at(x - 4.2, 2.2, 9)
        return glow(px, py, 120, '#b8ffe8', 0.5)
      })
      .join('') +
    shape(cam.floor(0, -5, 9)('M0 0H10V10H0Z'), linear(0, 400, 0, H, [0, '#1c4a50'], [1, '#08242c'])) +
    [7.4, 5, 2.6].map(z => bed(-2.6, z) + bed(2.6, z)).join('') +
    game.map(p => p.art).join('') +
    // The move she is thinking of: a ray from her finger to the queen.
    beam([590, 300], [500, 40], 14, 150, '#c8ffe4', 0.55, 9) +
    queen.art +
    scatter(4, 60, q =>
      oval(
        250 + q() * 460,
        q() * 420,
        1 + q() * 1.8,
        1 + q() * 1.8,
        '#d8fff0',
        `opacity="${(0.25 + q() * 0.5).toFixed(2)}"`,
      ),
    ) +
    // Her own bed runs away from us.
    lit(moon, 3, shape(blanket, linear(0, 388, 0, H, [0, '#4a9a88'], [1, '#12484c']))) +
    clip(
      blanket,
      many(9, i =>
        line(
          `M${480 + (i - 4) * 18} 380Q${480 + (i - 4) * 40} 440 ${480 + (i - 4) * 80} 560`,
          '#0c3a40',
          3,
          'opacity=".5"',
        ),
      ),
    ) +
    group(
      'translate(602 402) rotate(-98) scale(.92)',
      hand(moon, skin, {
        fingers: [
          [-6, -2, 1.06],
          [4, 34, 0.9],
          [9, 44, 0.84],
          [14, 52, 0.8],
        ],
        thumb: [-30, 40],
      }),
    ) +
    lit(
      moon,
      2.6,
      shape(
        soft('574,400! 628,396! 640,440 618,490 560,530 520,520! 540,470 568,440'),
        linear(540, 0, 640, 0, [0, '#f4fffa'], [1, '#8ac0b4']),
      ),
    ) +
    girl +
    // The locker: a glass and green pills.
    lit(
      moon,
      2.6,
      shape('M760 470H950V560H760Z', '#2a5a5c'),
      shape('M744 452L966 448L980 474H736Z', '#4a8a80'),
    ) +
    lit(moon, 2, shape(soft('800,404! 842,404! 840,456 821,460 802,456'), '#bff0e0')) +
    many(9, i =>
      shape(
        soft(
          `${862 + (i % 5) * 18},${444 - (i > 4 ? 9 : 0)} ${870 + (i % 5) * 18},${439 - (i > 4 ? 9 : 0)} ${879 + (i % 5) * 18},${443 - (i > 4 ? 9 : 0)} ${871 + (i % 5) * 18},${449 - (i > 4 ? 9 : 0)}`,
        ),
        i % 2 ? '#7af08a' : '#c8ffb0',
      ),
    ) +
    many(5, i => oval(811 + (i % 3) * 10, 448 - Math.floor(i / 3) * 8, 6, 4, '#6ae07a')) +
    rect(0, 0, W, H, radial(480, 200, 620, [0, '#a8ffdc', 0.1], [1, '#a8ffdc', 0])) +
    vignette(0.55, '#021a20')
  )
}
