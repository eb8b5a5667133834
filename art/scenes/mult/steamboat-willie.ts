import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  clip,
  cloud,
  dice,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  toned,
  vignette,
  W,
} from '../kit.ts'
import { crown, scatter } from '../toon.ts'

const river: Lamp = { from: [0.1, -0.99], rim: '#ffffff', shade: '#101010', edge: 1, depth: 0.5 }

/** Black and white, a little scratched: in the wheelhouse of a river steamer a mouse with round ears, seen from behind, whistles at the great wheel; before him three pipes puff in time. */
export default function atTheWheel(): string {
  const r = dice(54)
  // ---- the river through the wide window ----
  const note = (x: number, y: number, k: number, two = false) =>
    group(
      `translate(${x} ${y}) scale(${k}) rotate(${two ? -8 : 10})`,
      oval(0, 0, 9, 7, '#141414'),
      line('M8-1V-34', '#141414', 4),
      two
        ? oval(28, -5, 9, 7, '#141414') +
            line('M36-6V-39M8-34L36-40', '#141414', 4) +
            line('M8-27L36-33', '#141414', 4)
        : line('M8-34Q22-28 18-14', '#141414', 4),
    )
  const view =
    rect(0, 0, W, 380, linear(0, 40, 0, 300, [0, '#a8a8a8'], [1, '#f4f4f4'])) +
    glow(480, 190, 330, '#ffffff', 1) +
    cloud(270, 150, 260, '#ffffff', '#b0b0b0', 4) +
    cloud(740, 130, 240, '#ffffff', '#b0b0b0', 8) +
    shape(
      soft('-20,260! 120,226 260,240 380,252 480,258 600,250 720,236 860,222 980,256! 980,300! -20,300!'),
      '#8a8a8a',
    ) +
    crown(3, 196, 226, 110, 74, '#6a6a6a', '#e0e0e0') +
    crown(6, 762, 222, 130, 84, '#6a6a6a', '#e0e0e0') +
    crown(9, 300, 240, 70, 46, '#7a7a7a', '#e0e0e0') +
    // A landing stage with a cow that waits for the boat.
    line('M596 286V262M640 286V262M684 286V262', '#3a3a3a', 6) +
    rect(584, 256, 116, 8, '#5a5a5a') +
    group(
      'translate(640 256) scale(.62)',
      line('M-30-14V0M-18-14V0M18-14V0M30-14V0', '#1a1a1a', 6),
      shape(soft('-42,-14 -44,-44 -20,-52 24,-50 44,-42 42,-14 0,-8'), '#f4f4f4'),
      shape(soft('-20,-50 0,-52 4,-30 -14,-28'), '#1a1a1a'),
      shape(soft('22,-46 40,-42 38,-24 24,-26'), '#1a1a1a'),
      shape(soft('-40,-44 -62,-62 -78,-58 -84,-40 -72,-32 -52,-34'), '#f4f4f4'),
      line('M-60-60L-66-76M-70-60L-80-72', '#1a1a1a', 4),
      oval(-68, -50, 4, 5, '#1a1a1a'),
      line('M44-40Q60-40 58-14', '#1a1a1a', 4),
    ) +
    rect(0, 284, W, 110, linear(0, 284, 0, 390, [0, '#e8e8e8'], [1, '#8a8a8a'])) +
    scatter(5, 60, q => {
      const t = q()
      return oval(
        q() * W,
        288 + t * 90,
        8 + t * 34,
        1 + t * 2,
        q() < 0.6 ? '#ffffff' : '#6a6a6a',
        'opacity=".7"',
      )
    }) +
    // The bow of the boat with its little flag pole.
    shape(
      soft('300,400! 400,330 470,306 490,306 560,330 660,400!'),
      linear(0, 306, 0, 400, [0, '#f4f4f4'], [1, '#9a9a9a']),
    ) +
    line('M300 400Q420 306 480 304Q540 306 660 400', '#1a1a1a', 5) +
    many(9, i => line(`M${360 + i * 30} ${352 - Math.sin((i / 8) * 3.14) * 40}v22`, '#1a1a1a', 3))
  // ---- three whistles in a row, each with its own temper ----
  const whistle = (x: number, k: number, blow: number) =>
    group(
      `translate(${x} 306) scale(${k})`,
      many(blow, i =>
        oval(
          (i % 2 ? 12 : -8) + i * 3,
          -112 - i * 22,
          17 + i * 7,
          14 + i * 5,
          '#ffffff',
          `opacity="${0.95 - i * 0.14}"`,
        ),
      ),
      lit(
        river,
        2,
        shape('M-13 0V-66H13V0Z', linear(-13, 0, 13, 0, [0, '#ffffff'], [0.4, '#c8c8c8'], [1, '#4a4a4a'])),
        shape(
          soft('-19,-62! -21,-90 -10,-104 10,-104 21,-90 19,-62!'),
          linear(-20, 0, 20, 0, [0, '#ffffff'], [0.5, '#b0b0b0'], [1, '#3a3a3a']),
        ),
      ),
      shape('M-13-72H13L8-62H-8Z', '#141414'),
    )

  // ---- the wheelhouse: planks, a bell rope, a parrot on its perch ----
  const opening = 'M130 72Q130 50 152 50H808Q830 50 830 72V330H130Z',
    house =
      shape(
        `M-10-10H970V560H-10ZM130 72V330H830V72Q830 50 808 50H152Q130 50 130 72Z`,
        linear(0, 0, 0, H, [0, '#6a6a6a'], [1, '#2f2f2f']),
        'fill-rule="evenodd"',
      ) +
      many(4, i => line(`M${28 + i * 32} 0V400M${836 + i * 34} 0V400`, '#1a1a1a', 2.6, 'opacity=".7"')) +
      line(opening, '#141414', 9) +
      line('M136 76Q138 58 156 57H804', '#ffffff', 3, 'opacity=".7"') +
      lit(
        river,
        2.4,
        rect(104, 326, 752, 24, linear(0, 326, 0, 350, [0, '#f4f4f4'], [1, '#8a8a8a']), 'rx="5"'),
      ) +
      rect(-10, 350, 980, 210, linear(0, 350, 0, H, [0, '#585858'], [1, '#1f1f1f'])) +
      many(15, i =>
        line(`M${480 + (i - 7) * 74} 350L${480 + (i - 7) * 128} 560`, '#141414', 2.6, 'opacity=".7"'),
      )
  const parrot =
    line('M870 150V244M838 244H904', '#d0d0d0', 5) +
    group(
      'translate(872 240)',
      lit(
        river,
        2,
        shape(soft('-6,-10 -20,20 -14,56 0,62 10,30 16,-8'), '#8a8a8a'),
        shape(soft('-22,-14 -26,-56 -10,-84 14,-84 26,-56 20,-12 0,0'), '#e8e8e8'),
        shape(soft('8,-66 24,-50 24,-20 10,-8 4,-36'), '#9a9a9a'),
        shape(soft('-18,-80 -40,-76 -42,-62 -32,-56 -20,-64'), '#3a3a3a'),
      ),
      oval(-8, -78, 5, 6, '#ffffff'),
      oval(-9, -77, 2.6, 3.6, '#141414'),
      line('M4-84Q10-98 20-100M0-84Q0-100 8-108', '#e8e8e8', 4),
    )

  // ---- the wheel, taller than he is ----
  const wheel = group(
    'translate(480 372) rotate(11)',
    lit(
      river,
      3,
      ...Array.from({ length: 10 }, (_, i) =>
        group(
          `rotate(${i * 36})`,
          shape(
            soft('-8,-20! -7,-150 -11,-168 -9,-196 0,-206 9,-196 11,-168 7,-150 8,-20!'),
            linear(-10, 0, 10, 0, [0, '#ffffff'], [1, '#7a7a7a']),
          ),
        ),
      ),
      oval(0, 0, 144, 144, 'none', 'stroke="#c8c8c8" stroke-width="28"'),
      oval(0, 0, 34, 34, '#d8d8d8'),
    ),
    oval(0, 0, 158, 158, 'none', 'stroke="#141414" stroke-width="3.600"'),
    oval(0, 0, 130, 130, 'none', 'stroke="#141414" stroke-width="3.600"'),
    many(10, i => group(`rotate(${i * 36 + 18})`, oval(0, -144, 4, 4, '#141414'))),
    oval(0, 0, 13, 13, '#141414'),
  )
  // ---- the mouse from behind: two discs, a tail, short trousers, big shoes ----
  const black = '#121212',
    mouse =
      line('M6-64Q70-70 92-120T150-150', black, 7) +
      lit(
        { ...river, depth: 0 },
        2.6,
        limb('-18,-70 -22,-26', [13, 12], black) + limb('18,-70 34,-44 30,-20', [13, 12, 12], black),
        limb('-22,-140 -66,-150 -100,-192', [13, 12, 11], black) +
          limb('22,-140 70,-136 112,-168', [13, 12, 11], black),
        shape(soft('-30,-74 -28,-120 -18,-148 18,-148 28,-120 30,-74 0,-62'), black),
        limb('0,-176 0,-146', [17, 18], black),
        oval(-52, -256, 36, 36, black),
        oval(56, -252, 36, 36, black),
        shape(soft('-47,-200 -42,-230 0,-246 42,-230 47,-200 30,-174 0,-168 -30,-174'), black),
      ) +
      lit(
        river,
        2.6,
        shape(soft('-36,-66 -34,-106 0,-112 34,-106 36,-66 24,-54! 4,-60 0,-66! -4,-60 -24,-54!'), '#c8c8c8'),
        shape(soft('-52,4! -50,-24 -24,-34 -6,-20 -2,4!'), '#ececec') +
          shape(soft('8,4! 14,-22 36,-32 60,-18 62,4!'), '#ececec'),
        oval(-104, -198, 14, 13, '#ffffff') + oval(116, -174, 14, 13, '#ffffff'),
        // A sailor's cap, much too small.
        shape(soft('-20,-238 -24,-264 4,-276 32,-262 26,-238 4,-230'), '#ffffff'),
      ) +
      group(
        'translate(12 -82) rotate(12)',
        rect(-9, -8, 18, 16, '#9a9a9a'),
        line('M-11-8h5M-11 6h5M7-10v5M-5-11v5M8 4h5M4 6v5', '#141414', 1.8),
      ) +
      line('M-20-242Q4-234 28-242', '#141414', 4)

  return (
    toned(
      '#15130f',
      '#fffaf0',
      clip(opening, view, whistle(316, 0.9, 3), whistle(380, 1.06, 5), whistle(446, 0.84, 2)),
      note(560, 130, 1.1),
      note(620, 176, 0.9, true),
      note(700, 120, 1.1, true),
      note(540, 200, Math.LN2),
      house,
      parrot,
      // Light from the river lies on the planks.
      blur(
        14,
        shape('M190 352H770L900 560H60Z', linear(0, 352, 0, H, [0, '#ffffff', 0.4], [1, '#ffffff', 0])),
      ),
      blur(7, oval(480, 528, 150, 14, '#000000', 'opacity=".7"')),
      wheel,
      rect(458, 470, 44, 60, '#3a3a3a'),
      group('translate(478 524) scale(1.14)', mouse),
      // A bucket with a brush, a rope.
      group(
        'translate(150 500)',
        lit(
          river,
          2.4,
          shape('M-38-60H38L30 6Q0 14-30 6Z', linear(-38, 0, 38, 0, [0, '#f0f0f0'], [1, '#5a5a5a'])),
        ),
        line('M-36-44H36M-33-14H33', '#141414', 4),
        line('M-38-60Q0-104 38-60', '#d0d0d0', 4),
        rect(8, -112, 8, 56, '#c8c8c8'),
      ),
      group(
        'translate(800 506)',
        [0, 1, 2]
          .map(
            i =>
              oval(0, -i * 11, 52 - i * 5, 14, 'none', 'stroke="#c8c0b0" stroke-width="11"') +
              oval(
                0,
                -i * 11,
                52 - i * 5,
                14,
                'none',
                'stroke="#5a5a5a" stroke-width="2" stroke-dasharray="5 8"',
              ),
          )
          .join(''),
      ),
      // The old film: scratches, dust, dark round corners.
      many(7, () => line(`M${(60 + r() * 840).toFixed()} -5V545`, '#ffffff', 0.8 + r(), 'opacity=".22"')),
      scatter(11, 46, q =>
        oval(
          q() * W,
          q() * H,
          0.8 + q() * 2.4,
          0.8 + q() * 2,
          q() < 0.5 ? '#ffffff' : '#000000',
          'opacity=".6"',
        ),
      ),
      shape(
        `M-10-10H970V560H-10ZM44 10Q14 10 14 40V500Q14 530 44 530H916Q946 530 946 500V40Q946 10 916 10Z`,
        '#000000',
        'fill-rule="evenodd"',
      ),
      rect(0, 0, W, H, radial(480, 260, 600, [0.5, '#000000', 0], [1, '#000000', 0.75])),
    ) + vignette(0.2)
  )
}
