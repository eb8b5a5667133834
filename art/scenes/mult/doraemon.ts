import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  clip,
  fog,
  glow,
  group,
  H,
  line,
  linear,
  many,
  mountain,
  oval,
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { scatter, snow, spark } from '../toon.ts'

const polar: Lamp = { from: [-0.5, -0.86], rim: '#ffd8e8', shade: '#1c2a6a', edge: 1, depth: 0.5 }

/** In the middle of the Antarctic stands a pink door, and behind it a boy's warm room with straw mats and a desk. Round the frame peep a round blue head's edge, a white paw and a bell; a boy in shorts shivers among astonished penguins. */
export default function doorInTheIce(): string {
  const veil = (seed: number, x: number, c: string, a: number) =>
    blur(
      15,
      shape(
        soft(
          `${x},60! ${x + 70},${30 + seed * 6} ${x + 150},${70 - seed * 4} ${x + 250},${34 + seed * 3}! ${x + 262},${210 + seed * 6}! ${x + 150},${236 - seed * 5} ${x + 70},${196 + seed * 4} ${x + 6},${226}!`,
        ),
        linear(0, 40, 0, 230, [0, c, 0], [0.6, c, a], [1, c, 0]),
      ),
    )
  // ---- the room behind the door ----
  const gap = 'M398 92H576V436H398Z',
    room = clip(
      gap,
      rect(398, 92, 178, 344, linear(0, 92, 0, 436, [0, '#ffe2a8'], [0.7, '#ffc87a'], [1, '#e89a5a'])),
      glow(500, 160, 190, '#fff8d8', 0.9),
      rect(410, 128, 62, 190, '#fff6e0'),
      line(
        'M410 160H472M410 192H472M410 224H472M410 256H472M410 288H472M430 128V318M452 128V318',
        '#b87a4a',
        2.4,
      ),
      rect(492, 130, 74, 70, '#8a5a3c'),
      rect(498, 136, 62, 58, '#8ad0f4'),
      line('M529 136V194', '#8a5a3c', 4),
      shape('M398 330H576V436H398Z', '#c8c070'),
      line('M398 366H576M398 404H576M470 330L440 436M530 330L560 436', '#7a8a4a', 3),
      // The desk with one drawer open: something glimmers in it.
      rect(484, 244, 100, 12, '#c87a44'),
      rect(490, 256, 90, 84, '#a85c34'),
      rect(496, 262, 78, 24, '#5a2c3a'),
      glow(535, 268, 50, '#8af0ff', 0.9),
      shape('M488 288H582L576 306H494Z', '#d88a50'),
      oval(535, 297, 4, 4, '#ffe08a'),
      many(4, i =>
        rect(
          500 + i * 11,
          216 + (i % 2) * 5,
          9,
          28 - (i % 2) * 5,
          ['#e8504a', '#4a8ae0', '#f4c83a', '#5ab070'][i]!,
        ),
      ),
      oval(560, 234, 8, 10, '#ff8a5a'),
    )
  const pink = '#ff7aaa'
  const frame =
    lit(
      polar,
      3,
      shape('M366 62H608V448H576V92H398V448H366Z', linear(366, 0, 608, 0, [0, '#ff9ac0'], [1, '#d8487e'])),
    ) + lit(polar, 3, shape(soft('356,440! 618,440! 628,458! 346,458!'), '#e85a90'))
  const leaf =
    lit(polar, 3, shape('M398 92L262 52V484L398 436Z', linear(262, 0, 398, 0, [0, '#e85a90'], [1, pink]))) +
    line('M284 84L378 108V232L284 234ZM284 264L378 258V402L284 436Z', '#ffc0d6', 5) +
    oval(286, 250, 9, 10, '#ffe07a') +
    oval(284, 247, 3, 3, '#ffffff')
  // ---- the one who has the door from his pocket: he holds it from behind, half hidden ----
  const blue = '#2f9ae8'
  const cat =
    lit(
      polar,
      3,
      oval(676, 196, 92, 84, radial(646, 160, 130, [0, '#7ac8ff'], [0.5, blue], [1, '#145aa8'])),
      shape(
        soft('620,260 680,272 740,260 764,320 756,396 716,426 640,426 610,396'),
        radial(660, 300, 140, [0, '#5ab8f8'], [0.6, blue], [1, '#145aa8']),
      ),
      limb('742,294 784,320 800,356', [36, 30, 26], blue),
      oval(806, 368, 22, 21, '#f4f8ff'),
      shape(soft('618,424 640,410 676,416 680,440 650,450 620,444'), '#f4f8ff'),
      shape(soft('692,418 724,408 758,420 762,442 728,450 694,444'), '#f4f8ff'),
    ) +
    lit(polar, 2, shape(soft('606,262 680,280 754,258 758,272 680,296 606,278'), '#e8403c')) +
    lit(polar, 2, limb('748,404 774,418 788,414', [6, 5], '#2a2a4a'), oval(797, 412, 13, 13, '#f04a44')) +
    line('M760 190L818 176M762 208L824 210M758 226L816 244', '#2a3a5a', 3) +
    // The propeller on the crown of his head.
    line('M676 112V90', '#d8a02a', 5) +
    lit(
      polar,
      1.8,
      shape(soft('676,90 640,74 606,78 604,88 640,96'), '#ffcf3a'),
      shape(soft('676,90 712,78 748,86 748,96 710,100'), '#ffcf3a'),
    ) +
    `<ellipse cx="676" cy="88" rx="80" ry="15" fill="#ffffff" opacity=".16"/>`
  const paw = lit(polar, 2.4, oval(600, 236, 24, 23, '#f8faff'))

  // ---- the boy: bare knees, arms round himself ----
  const skin = '#f6c8a4'
  const boy = group(
    'translate(196 470) scale(1.26)',
    blur(4, oval(0, 4, 50, 7, '#1c2a6a', 'opacity=".55"')),
    lit(
      polar,
      1.8,
      limb('-12,-50 -20,-26 -10,-4', [15, 13, 11], skin),
      limb('12,-50 18,-26 10,-4', [15, 13, 11], skin),
      rect(-18, -16, 16, 12, '#ffffff') + rect(3, -16, 16, 12, '#ffffff'),
      shape(soft('-26,4 -20,-8 -2,-8 0,4'), '#5a7ae0') + shape(soft('0,4 2,-8 20,-8 26,4'), '#5a7ae0'),
      shape(soft('-26,-84! 26,-84! 28,-44! 2,-44! 0,-56 -2,-44! -28,-44!'), '#2f4a9a'),
      shape(soft('-24,-130 0,-138 24,-130 28,-104 26,-80! -26,-80! -28,-104'), '#ff9a4a'),
      limb('-24,-122 -38,-98 2,-98', [17, 14, 12], '#ff9a4a'),
      limb('24,-122 38,-92 -4,-88', [17, 14, 12], '#ff9a4a'),
      oval(8, -98, 7, 7, skin),
      oval(-10, -87, 7, 7, skin),
      shape(soft('0,-206 32,-196 44,-170 40,-146 16,-132 -16,-132 -40,-146 -44,-170 -32,-196'), skin),
      oval(-43, -164, 6, 9, skin),
      oval(43, -164, 6, 9, skin),
      shape(
        soft(
          '-44,-168 -44,-196 -18,-218 18,-218 44,-196 44,-168! 34,-186 20,-192 8,-184! -6,-194 -22,-184! -32,-190',
        ),
        '#2a2440',
      ),
    ),
    [-1, 1]
      .map(
        s => `<circle cx="${s * 17}" cy="-166" r="15" fill="#ffffff" stroke="#2a2440" stroke-width="3.4"/>`,
      )
      .join('') + line('M-3-167H3', '#2a2440', 3.4),
    line('M-24-168Q-16-176-9-168M9-168Q17-176 25-168', '#2a2440', 3.4),
    line('M-12-143l5-4l5 4l5-4l5 4l5-4', '#8a3a4a', 3),
    oval(-28, -150, 7, 4, '#7ab0f0', 'opacity=".5"') + oval(28, -150, 7, 4, '#7ab0f0', 'opacity=".5"'),
    line(
      'M-64-150q7 7 0 14t0 14M62-150q-7 7 0 14t0 14M-58-96q7 6 0 12M58-92q-7 6 0 12',
      '#ffffff',
      3.4,
      'opacity=".85"',
    ),
  )
  const penguin = (x: number, y: number, k: number, s: 1 | -1, baby = false) =>
    group(
      `translate(${x} ${y}) scale(${s * k} ${k})`,
      blur(3, oval(0, 2, 34, 5, '#1c2a6a', 'opacity=".5"')),
      lit(
        { ...polar, from: [polar.from[0] * s, polar.from[1]] },
        2,
        shape(soft('-18,2 -6,-6 6,2'), '#f0a030') + shape(soft('0,2 12,-6 24,2'), '#f0a030'),
        shape(
          soft('-28,-50 -20,-92 -4,-116 18,-114 26,-92 32,-44 24,-8 0,0 -24,-8'),
          baby ? '#8a94b8' : '#2a2c54',
        ),
        shape(soft('0,-86 18,-84 26,-50 20,-12 2,-6 -10,-20 -8,-60'), baby ? '#c8d0e8' : '#ffffff'),
        shape(soft('-22,-80 -34,-50 -38,-26 -24,-40 -16,-66'), baby ? '#7a84a8' : '#1c1e40'),
      ),
      baby ? oval(10, -98, 13, 12, '#ffffff') : shape(soft('-2,-92 10,-84 4,-72 -6,-78'), '#ffc84a'),
      shape('M22-104L42-98L22-94Z', '#f0a030'),
      oval(12, -101, 3.2, 3.8, baby ? '#1a1a30' : '#ffffff'),
      oval(12.6, -101, 1.8, 2.2, '#10102a'),
    )
  return (
    sky([0, '#16205c'], [0.35, '#3a4aa4'], [0.55, '#a87ac0'], [0.68, '#ffc0b8']) +
    stars(5, 170, 260) +
    veil(2, -20, '#6affc0', 0.7) +
    veil(5, 190, '#6ae0ff', 0.55) +
    veil(3, 650, '#8affb0', 0.65) +
    mountain(90, 344, 150, 330, '#ffd8dc', '#5a62b8', 3, -1) +
    mountain(320, 344, 110, 280, '#ffd8dc', '#6a70c0', 6, -1) +
    mountain(840, 344, 190, 420, '#ffd8dc', '#5a62b8', 9, -1) +
    ridge(4, 356, 18, '#c8c8f0', '#9aa8e4') +
    fog(340, 26, '#ffd8e0', 0.5) +
    shape(
      soft('-20,372! 200,356 480,364 760,352 980,366! 980,560! -20,560!'),
      linear(0, 352, 0, H, [0, '#f4f0ff'], [0.5, '#b8c4f4'], [1, '#6a80d0']),
    ) +
    many(14, i =>
      shape(
        soft(
          `${i * 74 - 30},${392 + (i % 4) * 34} ${i * 74 + 20},${386 + (i % 4) * 34} ${i * 74 + 70},${394 + (i % 4) * 34} ${i * 74 + 20},${398 + (i % 4) * 34}`,
        ),
        '#ffffff',
        'opacity=".4"',
      ),
    ) +
    // Warm light spills over the snow.
    blur(
      10,
      shape('M398 440H576L660 560H290Z', linear(0, 440, 0, H, [0, '#ffd080', 0.95], [1, '#ffc070', 0.3])),
    ) +
    blur(7, oval(690, 448, 110, 11, '#1c2a6a', 'opacity=".5"')) +
    group('translate(-58 0)', cat) +
    glow(487, 260, 250, '#ffd890', 0.5) +
    room +
    frame +
    leaf +
    paw +
    penguin(862, 470, 1.02, -1) +
    penguin(920, 452, 0.8, -1, true) +
    penguin(52, 450, 0.86, 1) +
    penguin(784, 516, 0.72, -1, true) +
    boy +
    snow(7, 130, 0.95) +
    scatter(6, 12, q => spark(300 + q() * 400, 460 + q() * 70, 3 + q() * 6)) +
    vignette(0.4, '#101a54')
  )
}
