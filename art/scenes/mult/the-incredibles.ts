import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  clip,
  dice,
  frond,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  pine,
  points,
  rect,
  ribbon,
  rush,
  shape,
  sky,
  soft,
  stars,
  sun,
  vignette,
} from '../kit.ts'

const inside: Lamp = { from: [0, -1], rim: '#fff2c0', shade: '#3a1a3a', edge: 0.9, depth: 0.5 }

/** Through the picture window of a flat-roofed house at night: a huge father holds the dining table over his head, the mother's arms are yards long, one child is a streak of colour, the other an empty dress. A boy on a tricycle stares from the pavement. */
export default function familyDinner(): string {
  const r = dice(2004)
  const pane = 'M196 150H812V384H196Z'
  const skin = '#e8a884'
  // ---- father: shoulders like a wardrobe on short legs ----
  const father =
    lit(
      inside,
      2,
      limb('-20,-62 -24,-32 -22,-6', [34, 26, 20], '#4a4a78'),
      limb('20,-62 24,-32 22,-6', [34, 26, 20], '#4a4a78'),
      shape(soft('-40,2 -34,-10 -12,-10 -10,2'), '#3a2440') +
        shape(soft('10,2 12,-10 34,-10 40,2'), '#3a2440'),
      shape(
        soft(
          '-36,-58! 36,-58! 44,-92 78,-136 84,-164 60,-184 24,-190 -24,-190 -60,-184 -84,-164 -78,-136 -44,-92',
        ),
        '#eaf0fa',
      ),
      limb('-66,-164 -108,-180 -104,-234', [50, 44, 30], '#eaf0fa'),
      limb('66,-164 108,-180 104,-234', [50, 44, 30], '#eaf0fa'),
      oval(-103, -242, 17, 14, skin) + oval(103, -242, 17, 14, skin),
      shape(soft('-20,-186 -22,-216 -14,-232 14,-232 22,-216 20,-186 12,-178 -12,-178'), skin),
      shape(soft('-23,-214! -22,-234 -4,-242 18,-238 23,-214! 14,-224 -12,-224'), '#d89a4a'),
    ) +
    shape('M-6-180H6L9-110L0-96L-9-110Z', '#c8444a') +
    line('M-36-60H36', '#3a2440', 9) +
    oval(-8, -210, 2.4, 3, '#3a1a2a') +
    oval(8, -210, 2.4, 3, '#3a1a2a') +
    line('M-13-218L-3-216M13-218L3-216', '#a8703a', 3) +
    oval(0, -193, 4, 4.6, '#7a2a3a')
  const plate = (x: number, y: number, t: number) =>
    group(
      `translate(${x} ${y}) rotate(${t})`,
      lit(inside, 1.2, oval(0, 0, 15, 4.4, '#ffffff')),
      oval(0, -3, 8, 3.4, '#8aba4a'),
    )
  const table =
    lit(
      inside,
      2,
      shape('M-176-262H176L168-248H-168Z', '#9a5a3a'),
      ...[-150, -130, 130, 150].map(x => line(`M${x}-248L${x * 0.97}-196`, '#7a4430', 7)),
    ) +
    plate(-92, -270, 4) +
    plate(-20, -269, 0) +
    plate(66, -270, -5) +
    lit(inside, 1.4, shape(soft('126,-264! 120,-294 140,-304 158,-292 154,-264!'), '#f0c060'))
  // ---- mother: stands at the right; her arms cross the whole room ----
  const mother =
    lit(
      inside,
      1.8,
      limb('-7,-70 -9,-34 -8,-4', [17, 13, 9], '#f0f0e4'),
      limb('8,-70 12,-34 12,-4', [17, 13, 9], '#f0f0e4'),
      shape(soft('-24,-70 -10,-92 -16,-136 0,-144 16,-136 12,-92 26,-70 0,-62'), '#5ab0a8'),
      rect(-4, -156, 9, 14, skin),
      oval(0, -168, 14, 17, skin),
      shape(
        soft('-17,-160 -20,-180 -4,-194 14,-190 21,-174 24,-152 14,-156 12,-176 -2,-182 -12,-174'),
        '#a8502c',
      ),
    ) +
    oval(-6, -168, 2, 2.6, '#3a1a2a') +
    oval(4, -168, 2, 2.6, '#3a1a2a') +
    line('M-6-158Q-2-161 3-158', '#a83a44', 2)
  const arm = (at: string, w: number, hand: [number, number, number]) =>
    lit(
      inside,
      1.6,
      shape(ribbon(points(at), [15, 12, w, w, w, 10], 60, true), '#5ab0a8'),
      oval(hand[0], hand[1], 9, 8, skin),
      limb(`${hand[0]},${hand[1]} ${hand[0] + 12 * hand[2]},${hand[1] - 9}`, [6, 5], skin),
      limb(`${hand[0]},${hand[1]} ${hand[0] + 14 * hand[2]},${hand[1] + 2}`, [6, 5], skin),
    )

  const room = clip(
    pane,
    rect(196, 150, 616, 234, linear(0, 150, 0, 384, [0, '#ffcf7a'], [0.7, '#ffb060'], [1, '#d8784a'])),
    glow(504, 190, 300, '#fff2b8', 0.9),
    // A sunburst clock, a bookcase, a lamp, the way to the kitchen.
    many(12, i =>
      line(`M306 212L${306 + Math.cos(i * 0.5236) * 30} ${212 + Math.sin(i * 0.5236) * 30}`, '#a8603a', 3),
    ),
    oval(306, 212, 14, 14, '#fff2d0') + line('M306 212V203M306 212H313', '#7a3a2a', 2),
    rect(700, 196, 92, 160, '#b86a44') +
      many(12, i =>
        rect(
          706 + (i % 6) * 14,
          204 + Math.floor(i / 6) * 44,
          10,
          30 + (i % 3) * 4,
          ['#5a8ab0', '#c8484a', '#e8c070', '#5a9a78'][i % 4]!,
        ),
      ) +
      line('M700 240H792M700 284H792', '#8a4a34', 4),
    line('M504 150V174', '#7a3a2a', 3) +
      shape('M470 192L504 170L538 192Z', '#e8503c') +
      glow(504, 196, 60, '#ffffff', 0.9),
    rect(196, 356, 616, 30, '#a8543a'),
    // The streak that is the son: it runs right round his father.
    rush(
      9,
      1.6,
      line('M250 340Q380 300 520 322T760 300', '#e8402e', 20, 'opacity=".75"'),
      line('M230 352Q380 316 520 338T780 318', '#ffd070', 9, 'opacity=".9"'),
      line('M236 326Q380 288 520 308T750 288', '#3a62b8', 9, 'opacity=".8"'),
    ),
    group('translate(470 384) scale(.77)', father, table),
    arm('690,262 730,300 660,338 560,300 440,348 300,322', 12, [294, 320, -1]),
    // He is caught by the collar.
    group(
      'translate(268 376)',
      lit(
        inside,
        1.5,
        limb('-4,-36 -26,-22 -44,-30', [13, 11, 8], '#3a62b8'),
        limb('6,-36 20,-20 8,-2', [13, 11, 8], '#3a62b8'),
        shape(soft('-12,-34 -16,-62 0,-70 16,-62 14,-34'), '#e8402e'),
        limb('-12,-60 -32,-52 -40,-64', [9, 8, 7], '#e8402e'),
        oval(-4, -82, 14, 15, skin),
        shape(soft('-18,-82 -18,-98 0,-104 22,-96 30,-84 12,-84 -2,-92'), '#e8b04a'),
      ),
      oval(-10, -82, 1.8, 2.4, '#3a1a2a'),
      line('M-13-73q5 3 8 0', '#8a2a34', 2),
    ),
    // An empty dress with a fork in the air: the daughter has vanished.
    group(
      'translate(620 380)',
      lit(
        inside,
        1.5,
        shape(soft('-16,-96! -8,-100 8,-100 16,-96! 12,-70 24,-30! -24,-30! -12,-70'), '#b088d8'),
        limb('-14,-92 -34,-76 -40,-96', [10, 9, 8], '#b088d8'),
        limb('14,-92 30,-70 36,-84', [10, 9, 8], '#b088d8'),
      ),
      oval(0, -100, 8, 3, '#5a3a7a'),
      `<ellipse cx="0" cy="-118" rx="13" ry="16" fill="#ffffff" opacity=".2"/><ellipse cx="0" cy="-118" rx="13" ry="16" fill="none" stroke="#ffffff" stroke-width="2" stroke-dasharray="4 5"/>`,
      line('M-42-104V-128M-46-128v-8M-42-128v-8M-38-128v-8', '#ffffff', 2),
    ),
    group('translate(714 384) scale(1.04)', mother),
    arm('726,256 768,226 740,188 640,206 590,180 566,146', 11, [570, 140, 1]),
    // The baby in its high chair is having the time of its life.
    group(
      'translate(362 380)',
      line('M-16-40L-24 4M16-40L24 4', '#f4e8d8', 5),
      lit(
        inside,
        1.4,
        shape(soft('-14,-44 -12,-66 0,-72 12,-66 14,-44'), '#e8e0f8'),
        oval(0, -80, 14, 13, skin),
        shape(soft('-4,-92 0,-104 6,-92'), '#e89a4a'),
        rect(-26, -48, 52, 8, '#f4e8d8'),
        limb('-10,-62 -24,-74', [8, 7], skin),
        limb('10,-62 24,-76', [8, 7], skin),
      ),
      oval(-5, -82, 1.8, 2.4, '#3a1a2a') +
        oval(5, -82, 1.8, 2.4, '#3a1a2a') +
        shape(soft('-6,-77! 6,-77! 0,-70'), '#8a2a34'),
    ),
    // Light on the glass.
    shape('M196 150H280L222 384H196ZM640 150H690L632 384H582Z', '#ffffff', 'opacity=".09"'),
  )

  // ---- outside ----
  const palm = (x: number, y: number, h: number, lean: number) =>
    shape(
      ribbon(
        [
          [x, y],
          [x + lean * 0.3, y - h * 0.5],
          [x + lean, y - h],
        ],
        [15, 10, 8],
        14,
      ),
      linear(x, 0, x + 16, 0, [0, '#2a3a6a'], [1, '#16204a']),
    ) +
    [-176, -150, -112, -70, -34, -6, 24, 156]
      .map((a, i) => frond(x + lean, y - h, h * 0.44, a, i % 2 ? '#1f5a6a' : '#184a5e', 13))
      .join('')
  const boy = group(
    'translate(150 494) scale(1.16)',
    blur(4, oval(4, 4, 60, 7, '#060a24', 'opacity=".7"')),
    `<circle cx="42" cy="-17" r="19" fill="none" stroke="#2a2a4a" stroke-width="6"/><circle cx="42" cy="-17" r="15" fill="none" stroke="#c8d0f0" stroke-width="1.6"/>`,
    oval(-26, -9, 11, 11, '#2a2a4a') + oval(-26, -9, 4, 4, '#e8eefc'),
    lit(
      { ...inside, from: [0.8, -0.6] },
      1.6,
      line('M-26-10L0-28L34-40L42-17M34-40L32-58M24-60L40-56', '#e8443c', 6),
      limb('-6,-32 20,-32 30,-12', [15, 13, 9], '#4a5aa0'),
      shape(soft('-18,-28 -18,-58 -4,-66 10,-58 8,-28'), '#e8b04a'),
      limb('0,-56 16,-46 30,-56', [10, 9, 7], '#e8b04a'),
      oval(-2, -82, 18, 19, skin),
      shape(soft('-21,-80 -20,-100 0,-106 18,-98 18,-90 2,-92 -8,-84 -12,-72'), '#7a3a2a'),
    ),
    oval(10, -84, 2.2, 3.4, '#2a1020'),
    glow(26, -76, 22, '#ffb0d8', 0.5) + oval(25, -76, 10, 10, '#ff9ac8') + oval(22, -80, 3, 2.4, '#ffffff'),
  )
  const street =
    sky([0, '#0c1440'], [0.5, '#263a86'], [0.75, '#5a5ab0']) +
    stars(14, 170, 300) +
    sun(862, 74, 24, '#fff6dc', '#8aa8f0') +
    many(16, i => pine(i * 66 - 10, 330, 110 + r() * 60, '#1c2a66', i)) +
    palm(900, 430, 270, 22) +
    // The house: low, flat, a wall of stone, a carport with a tiny car.
    shape('M120 130L640 108L900 140V158H120Z', linear(0, 108, 0, 158, [0, '#3a4a8a'], [1, '#1c2860'])) +
    line('M120 130L640 108L900 140', '#8aa8f0', 2.6) +
    rect(132, 158, 748, 238, linear(132, 0, 880, 0, [0, '#5a5a9a'], [1, '#38408a'])) +
    many(52, i =>
      rect(
        134 + (i % 4) * 15,
        160 + Math.floor(i / 4) * 18,
        13,
        15,
        ['#6a6aa8', '#50509a', '#7a78b0'][i % 3]!,
      ),
    ) +
    room +
    line(pane, '#1c2450', 12) +
    line('M402 150V384M606 150V384', '#1c2450', 7) +
    line('M190 144H818', '#8aa8f0', 2) +
    rect(826, 206, 50, 190, '#e8704a') +
    oval(836, 306, 3.6, 3.6, '#ffe8a0') +
    shape('M826 206H876V222H826Z', '#ffd890', 'opacity=".8"') +
    // Lawn with the window's light on it, a path, the pavement.
    shape(
      soft('-20,396! 300,388 700,390 980,396! 980,560! -20,560!'),
      linear(0, 390, 0, H, [0, '#2f7a5a'], [1, '#123a4a']),
    ) +
    blur(
      9,
      shape('M200 396H810L930 490H70Z', linear(0, 396, 0, 490, [0, '#ffd080', 0.8], [1, '#ffb050', 0.08])),
    ) +
    line('M402 398L330 484M606 398L668 484', '#123a4a', 8, 'opacity=".4"') +
    many(5, i =>
      shape(
        soft(
          `${846 + i * 4},${404 + i * 18}! ${880 + i * 6},${402 + i * 18}! ${888 + i * 7},${412 + i * 19}! ${846 + i * 4},${414 + i * 19}!`,
        ),
        '#6a78b0',
      ),
    ) +
    shape('M-10 486H970V550H-10Z', linear(0, 486, 0, H, [0, '#7a82b8'], [1, '#3a4280'])) +
    line('M-10 486H970', '#b8c4f0', 2.4) +
    line('M150 488L120 540M400 488L392 540M650 488L664 540M890 488L930 540', '#3a4280', 2.4) +
    boy +
    palm(38, 470, 330, 34)
  return group('translate(-52 -40) scale(1.11)', street) + vignette(0.5, '#060a2c')
}
