import { actor, type Lamp, lit, pose } from '../actors.ts'
import {
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mountain,
  oval,
  rect,
  shape,
  soft,
  toned,
  W,
} from '../kit.ts'
import { blend, patchy, rough, worn } from '../surface.ts'

/** A log cabin teeters half over an icy precipice, moored by one rope; at its open door a little man with bowler hat and baggy trousers hangs by his cane from the sill. */
export default function overTheEdge(): string {
  const r = dice(197),
    lamp: Lamp = { from: [-0.5, -0.87], rim: '#ffffff', shade: '#182038', depth: 0.55, edge: 0.9 },
    wood = '#9a8e84'
  /** Round logs between two x, the ends sawn at the left. */
  const logs = (x: number, y: number, w: number, h: number, n: number, seed: number) =>
    rough(
      { grain: [110, 9], height: 0.26, seed },
      many(n, i =>
        rect(
          x,
          y + (i * h) / n,
          w,
          h / n - 1,
          linear(
            0,
            y + (i * h) / n,
            0,
            y + ((i + 1) * h) / n,
            [0, light(wood, 0.5)],
            [0.5, wood],
            [1, dark(wood, 0.7)],
          ),
        ),
      ),
    )
  const snowcap = (d: string) =>
    lit(lamp, 3, shape(soft(d), linear(0, -250, 0, -60, [0, '#ffffff'], [1, '#d8e0ec'])))
  const icicles = (x: number, y: number, w: number, n: number) =>
    many(n, i => {
      const px = x + (i * w) / n,
        l = 9 + r() * 28
      return shape(
        `M${px} ${y}h${w / n - 2}L${px + w / n / 2} ${y + l}Z`,
        linear(0, y, 0, y + l, [0, '#ffffff'], [1, '#8a9cbc']),
      )
    })
  // The cabin: its foot is the line y = 0 from -210 to 210, the door in the gable at the right, over the drop.
  const cabin = group(
    'translate(452 268) rotate(14) scale(.88)',
    shape('M-214 0H214V20H-214Z', dark(wood, 0.6)),
    many(
      6,
      i =>
        oval(
          -190 + i * 76,
          14,
          13,
          12,
          linear(-190 + i * 76 - 12, 0, -190 + i * 76 + 12, 20, [0, light(wood, 0.4)], [1, dark(wood, 0.5)]),
        ) + oval(-190 + i * 76, 14, 5, 5, dark(wood, 0.3)),
    ),
    logs(-204, -124, 300, 124, 8, 4),
    // Gable wall, turned towards us.
    rough(
      { grain: [110, 9], height: 0.26, seed: 9 },
      shape(
        'M96 0V-124L154-206L212-124V0Z',
        linear(0, -200, 0, 0, [0, dark(wood, 0.1)], [1, dark(wood, 0.45)]),
      ),
    ),
    many(13, i => {
      const k = Math.max(0, i * 15.5 - 124) * 0.71
      return line(`M${97 + k} ${-i * 15.5}H${211 - k}`, dark(wood, 0.75), 2)
    }),
    many(
      8,
      i =>
        oval(-204, -116 + i * 15.5, 9, 7.4, light(wood, 0.35)) +
        oval(-204, -116 + i * 15.5, 3.6, 3, wood) +
        oval(96, -116 + i * 15.5, 8, 7.4, light(wood, 0.25)),
    ),
    // Window with a lamp behind it, shutters.
    rect(-92, -100, 70, 60, '#2a2420'),
    rect(-86, -94, 58, 48, '#ffffff'),
    line('M-57-94V-46M-86-70H-28', '#2a2420', 4),
    rect(-116, -102, 22, 64, wood) +
      rect(-20, -102, 22, 64, wood) +
      line('M-112-98L-98-42M-16-98L-2-42', dark(wood, 0.5), 3),
    // The doorway, the door swung out over nothing.
    rect(118, -104, 62, 104, '#ffffff'),
    shape('M118-104H180V-100L124-96V0H118Z', '#5a5048'),
    group(
      'translate(180 -104)',
      shape('M0 0L46 14V126L0 104Z', linear(0, 0, 46, 0, [0, wood], [1, dark(wood, 0.4)])),
      line('M12 4V110M24 8V116M36 11V121M2 24L44 38M2 80L44 100', dark(wood, 0.6), 2),
    ),
    // Roof with its load of snow, stove pipe.
    lit(lamp, 2, rect(-150, -262, 20, 70, '#3a3840'), rect(-156, -268, 32, 10, '#3a3840')),
    shape('M-232-112L-190-196H154L96-112Z', dark(wood, 0.5)),
    snowcap(
      '-240,-112! -232,-140 -200,-200 -168,-216 -60,-212 60,-220 140,-216 162,-204! 124,-148 98,-108! 60,-100 10,-110 -60,-100 -150,-112 -200,-102',
    ),
    snowcap('146,-214! 160,-218 186,-178 222,-122 218,-108! 206,-116 168,-172 150,-198'),
    icicles(-228, -106, 320, 22),
  )
  // He hangs from the crook of his cane.
  const tramp = actor(618, 512, 196, pose(-9, [-64, -128], [166, 176], [-44, -70], [26, -26], -14), {
    lamp,
    skin: '#f4ece4',
    hair: '#1c1a20',
    style: 'curls',
    mood: 'shock',
    turn: -0.5,
    top: '#2c2a34',
    legs: '#8a8488',
    shoes: '#1c1a20',
    bulk: 1.04,
    head: 1.12,
    hold: [undefined, line('M0 2L-2-26Q-3-33-9-32T-13-25', '#2a2024', 1.8)],
    hat:
      shape(soft('-6.8,-5! -6.4,-12 0,-15.4 6.4,-12 6.8,-5!'), '#1c1a20') +
      shape(soft('-10.6,-4.8 -6,-6 6,-6 10.6,-4.8 8,-3 -8,-3'), '#1c1a20') +
      line('M-6-6.8H6', '#8a8890', 1) +
      shape('M-3.4 2.2Q-1.6 1.4 0 2.2Q-1 1.4 .4 2.2V3.8H-3.4Z', '#1c1a20'),
    chest:
      shape('M-2.4 1L0 10L2.4 1Z', '#ffffff') +
      shape('M-3.4 1L0 2.6L3.4 1V4.4L0 3L-3.4 4.4Z', '#1c1a20') +
      line('M0 10V26', '#5a5864', 0.7),
  })
  const cliff = (d: string, seed: number, a: string, b: string) =>
    rough(
      { grain: [46, 90], height: 0.9, seed, from: 210, fine: 4 },
      shape(d, linear(0, 380, 300, 560, [0, a], [1, b])),
    )
  return (
    toned(
      '#10244c',
      '#f4fbff',
      rect(0, 0, W, 540, linear(0, 0, 0, 480, [0, '#8c98a8'], [0.6, '#dfe4e8'], [1, '#f8faf8'])),
      patchy(
        { grain: [260, 70], cover: 0.5, seed: 14, edge: 3 },
        rect(0, 0, W, 330, linear(0, 0, 0, 330, [0, '#ffffff', 0.9], [1, '#ffffff', 0])),
      ),
      mountain(170, 470, 330, 520, '#ffffff', '#a8b4c4', 5, -1),
      mountain(760, 480, 390, 560, '#ffffff', '#98a6ba', 8, -1),
      mountain(960, 500, 280, 420, '#ffffff', '#8c9ab0', 3, -1),
      blur(18, rect(-30, 400, 1020, 90, '#ffffff', 'opacity=".85"')),
      // The other side of the abyss, far down.
      cliff('M980 420L900 436L868 480L820 496L800 560H980Z', 6, '#c8d0dc', '#5a6880'),
      // Our side: a ledge of snow on rock and ice that ends under the middle of the cabin.
      group(
        'translate(-22 -66)',
        cliff('M-40 330L440 352L520 380L500 420L530 452L498 500L516 650H-40Z', 3, '#8c94a4', '#3a4258'),
        lit(
          lamp,
          4,
          shape(
            soft(
              '-40,300! 120,286 250,300 330,330 440,352 530,376! 520,396 470,394 430,408 380,396 300,412 200,398 90,416 -40,404!',
            ),
            '#f8faff',
          ),
        ),
        many(20, i => {
          const x = 250 + i * 13.5,
            l = 16 + r() * 44
          return shape(`M${x} ${396 - Math.abs(i - 10) * 0.8}h9l-4.5 ${l}Z`, '#e4ecf8')
        }),
        // The rope that holds it all, round a rock.
        lit(lamp, 2, shape(soft('40,318! 46,264 84,240 118,262 132,320!'), '#6a7080')) +
          shape(soft('40,280 50,256 84,238 112,256 122,280 84,264'), '#ffffff'),
        line('M48 292Q84 304 126 290M126 288Q200 268 294 276', '#3a302c', 4.4) +
          line('M126 288Q200 268 294 276', '#d8ccc0', 1.4, 'stroke-dasharray="4 5"'),
        blur(8, shape(soft('300,352! 420,350 520,384! 500,410 380,384'), '#2a3450', 'opacity=".6"')),
      ),
      cabin,
      tramp,
      // Snow breaks off; flakes in the wind.
      many(26, () => {
        const s = 2 + r() ** 3 * 9
        return lit(lamp, 1, oval(494 + r() * 60, 350 + r() * 180, s, s * 0.8, '#ffffff'))
      }),
      many(150, () => {
        const s = 0.8 + r() ** 5 * 4
        return oval(r() * W, r() * 540, s * 1.5, s, '#ffffff', `opacity="${(0.4 + r() * 0.6).toFixed(2)}"`)
      }),
    ) +
    // The lamp inside is tinted amber.
    blend(
      'multiply',
      1,
      group(
        'translate(452 268) rotate(14) scale(.88)',
        blur(1.5, rect(-88, -96, 62, 52, '#ffb84a'), rect(120, -102, 60, 104, '#ffb84a')),
      ),
    ) +
    blend('overlay', 0.8, glow(412, 200, 80, '#ffb040', 0.9) + glow(602, 262, 120, '#ffb040', 0.9)) +
    worn(197, 0.4, '#ffffff')
  )
}
