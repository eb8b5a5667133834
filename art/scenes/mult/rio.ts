import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  group,
  H,
  light,
  line,
  linear,
  many,
  mountain,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { scatter, spark } from '../toon.ts'

const low: Lamp = { from: [0.85, -0.53], rim: '#ffe49a', shade: '#2a1a6a', edge: 1, depth: 0.5 }

/** High above a bay at sunset two blue macaws, chained together by the foot, tumble over the striped wing of a hang-glider; below lie the sugarloaf rock, the beach and the lights of the carnival. */
export default function chainedMacaws(): string {
  const r = dice(44)
  // ---- the bay from above ----
  const rock = soft('560,330! 576,250 604,196 640,168 674,186 700,240 726,290 770,324! 770,350 560,350'),
    bay =
      sky([0, '#5a3ab0'], [0.25, '#e0609a'], [0.42, '#ffb05a'], [0.5, '#ffe89a']) +
      sun(818, 214, 40, '#fffbd0', '#ffd86a') +
      cloud(250, 150, 420, '#ffb8a8', '#a85ab8', 5, 0.9) +
      cloud(560, 90, 260, '#ffa8b0', '#9a50b8', 3, 0.8) +
      mountain(150, 290, 150, 360, '#c87aa8', '#7a4a9a', 6) +
      mountain(330, 290, 90, 260, '#d88aa4', '#8a5aa4', 9) +
      mountain(920, 290, 120, 280, '#e89a90', '#9a5a98', 4) +
      // Far on its peak a figure with outspread arms.
      line('M150 146V118M138 124H162', '#fff0d0', 4) +
      oval(150, 115, 2.6, 2.6, '#fff0d0') +
      rect(
        0,
        284,
        W,
        H - 284,
        linear(0, 284, 0, H, [0, '#ffc87a'], [0.2, '#e87a9a'], [0.6, '#4a5ac0'], [1, '#1f2a80']),
      ) +
      scatter(6, 150, q => {
        const t = q() ** 1.5,
          y = 288 + t * 240,
          inSun = q() < 0.6
        return oval(
          inSun ? 818 + (q() - 0.5) * (60 + t * 500) : q() * W,
          y,
          4 + t * 30,
          0.8 + t * 2,
          inSun ? '#fff0b0' : '#8a9af0',
          'opacity=".6"',
        )
      }) +
      lit(low, 4, shape(rock, linear(560, 170, 770, 330, [0, '#4a9a6a'], [0.5, '#5ab060'], [1, '#2a5a6a']))) +
      clip(
        rock,
        line(
          'M640 168Q620 230 624 340M664 180Q668 250 690 340M604 196Q590 260 596 340',
          '#2a5a5a',
          6,
          'opacity=".5"',
        ),
        scatter(4, 50, q => oval(560 + q() * 200, 280 + q() * 60, 12, 8, q() < 0.5 ? '#2f7a58' : '#58b060')),
      ) +
      line('M640 168Q740 230 960 252', '#4a2a6a', 2) +
      rect(770, 216, 22, 13, '#fff0c0', 'rx="4"') +
      line('M781 216V209', '#4a2a6a', 2)

  // ---- the beach: a long curve of sand, towers and a river of carnival lights ----
  const town =
    shape(
      soft('-20,560! -20,356! 110,350 260,372 380,404 470,452 520,500 540,560!'),
      linear(0, 350, 0, H, [0, '#5a3a98'], [1, '#2a1a5a']),
    ) +
    line('M-20 348Q120 336 270 362T474 444T552 560', '#ffe0a0', 17) +
    line('M-20 340Q124 327 276 352T484 436T566 560', '#ffffff', 4, 'opacity=".8"') +
    Array.from({ length: 46 }, () => {
      const y = 374 + r() * 150,
        x = r() * (200 + (y - 374) * 1.9) - 10,
        k = 0.5 + ((y - 374) / 150) * 0.9,
        h = (26 + r() * 40) * k,
        w = 17 * k,
        c = ['#ff9a7a', '#ffd08a', '#c88ae0', '#7ab0e8', '#ff8ab0'][Math.floor(r() * 5)]!
      return {
        y,
        art:
          rect(x, y - h, w, h, c) +
          rect(x, y - h, w * 0.4, h, dark(c, 0.4)) +
          many(4, i =>
            r() < 0.7 ? rect(x + w * 0.52, y - h + 4 + i * 7 * k, w * 0.3, 3 * k, '#fff8c0') : '',
          ),
      }
    })
      .sort((a, b) => a.y - b.y)
      .map(b => b.art)
      .join('') +
    // The parade winds between the houses.
    blur(8, line('M-10 500Q90 440 180 452T330 476T470 530', '#ff7ac0', 26, 'opacity=".8"')) +
    scatter(9, 190, q => {
      const t = q(),
        x = t * 480,
        y = 500 - Math.sin(t * 3.4) * 52 + t * 24 + (q() - 0.5) * 24
      return oval(
        x,
        y,
        1.6 + q() * 3,
        1.6 + q() * 3,
        ['#fff6a0', '#7af0ff', '#ff8ad0', '#a8ff9a', '#ffb04a'][Math.floor(q() * 5)]!,
      )
    })

  // ---- the glider: a striped wing seen from above, tilted in a turn ----
  const sail = soft(
      '0,-118! 130,-50 290,30 400,104! 300,92 190,86 96,70! 0,96! -96,70! -190,86 -300,92 -400,104! -290,30 -130,-50',
    ),
    stripes = ['#ff5a5a', '#ffb02a', '#ffe45a', '#5ad07a', '#3ab0f0'],
    glider =
      lit(
        low,
        4,
        shape(sail, '#fff6e0'),
        clip(
          sail,
          stripes
            .map((c, i) =>
              many(2, s =>
                shape(
                  `M0-118L${(s ? 1 : -1) * (60 + i * 74)} 130H${(s ? 1 : -1) * (104 + i * 74)}L0-118Z`,
                  c,
                ),
              ),
            )
            .join(''),
        ),
      ) +
      line(
        'M0-118L-400 104M0-118L400 104M0-118V96M-190-10L-160 84M190-10L160 84',
        '#4a2a6a',
        4,
        'opacity=".75"',
      ) +
      line('M0-118L-400 104M0-118L400 104', '#fffbe0', 2)

  // ---- a macaw: head at the upper right, tail to the lower left ----
  const feather = (x: number, y: number, len: number, turn: number, c: string, w = 0.2) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      shape(
        soft(
          `0,${-len * w * 0.5} ${len * 0.6},${-len * w} ${len},0! ${len * 0.6},${len * w} 0,${len * w * 0.5}`,
        ),
        c,
      ),
    )
  const macaw = (
    c: string,
    open: [number, number],
    o: { eye: string; beak: 'open' | 'shut'; crest: boolean },
  ) => {
    const wing = (turn: number, s: number, tone: string) =>
      group(
        `translate(${4 * s} -8) rotate(${turn}) scale(1 ${s})`,
        many(8, i =>
          feather(
            34 + i * 13,
            4,
            118 - i * 4,
            74 - i * 10,
            i % 2 ? dark(tone, 0.25) : dark(tone, 0.12),
            0.13,
          ),
        ),
        many(6, i => feather(20 + i * 17, -2, 68, 62 - i * 9, light(tone, 0.12 + (i % 2) * 0.12), 0.17)),
        limb('0,0 60,-10 138,-6', [36, 30, 15], tone),
      )
    return (
      lit(
        low,
        2.8,
        many(5, i =>
          feather(-34, 30, 170 - Math.abs(i - 2) * 26, 118 + i * 8, i % 2 ? dark(c, 0.3) : c, 0.07),
        ),
        wing(open[1], -1, dark(c, 0.14)),
        wing(open[0], -1, c),
        line(
          'M-8 44L-14 72M14 42L12 70M-14 72L-26 80M-14 72L-12 84M-14 72L-2 80M12 70L0 80M12 70L14 84M12 70L24 78',
          '#5a4a6a',
          6,
        ),
        shape(
          soft('-54,44 -44,4 -14,-32 22,-52 44,-36 40,4 14,38 -24,56'),
          linear(-40, 40, 40, -40, [0, dark(c, 0.16)], [1, light(c, 0.2)]),
        ),
        shape(soft('-30,46 0,20 26,-20 42,-24 38,6 12,38 -14,52'), light(c, 0.42), 'opacity=".55"'),
      ) +
      lit(
        low,
        2.6,
        o.crest
          ? feather(12, -92, 40, 200, c, 0.2) +
              feather(14, -98, 42, 222, light(c, 0.2), 0.2) +
              feather(24, -102, 36, 246, c, 0.2)
          : feather(12, -94, 26, 206, c, 0.26),
        shape(
          soft('0,-58 4,-92 32,-108 62,-96 70,-70 52,-46 20,-40'),
          radial(30, -84, 60, [0, light(c, 0.35)], [1, c]),
        ),
        o.beak === 'open'
          ? shape(soft('60,-92 86,-94 98,-76 92,-58! 82,-72 64,-68'), '#3a3458') +
              shape(soft('58,-66 76,-58 78,-42 62,-44'), '#2a2444') +
              shape(soft('62,-66 80,-70 78,-56 66,-56'), '#ff7a8a')
          : shape(soft('60,-94 84,-94 96,-76 88,-54! 78,-66 60,-62'), '#3a3458') +
              shape(soft('60,-64 76,-62 74,-50 60,-50'), '#2a2444'),
      ) +
      oval(44, -80, 16, 17, '#ffffff') +
      oval(48, -79, 9, 10, o.eye) +
      oval(49, -79, 5, 6, '#1a1430') +
      oval(46, -84, 3, 3.4, '#ffffff')
    )
  }
  // The chain sags between their feet.
  const links = many(17, i => {
    const t = i / 16,
      x = 424 + t * 266,
      y = 316 - t * 16 + Math.sin(t * Math.PI) * 40,
      turn = Math.atan2(-16 + Math.cos(t * Math.PI) * 126, 266) * 57.3
    return group(
      `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed()})`,
      i % 2
        ? line('M-9 0H9', '#ffffff', 5)
        : oval(0, 0, 12, 7.5, 'none', 'stroke="#f0e4ff" stroke-width="5"'),
    )
  })
  return (
    bay +
    town +
    group('translate(552 372) rotate(-14) scale(1 .9)', glider) +
    // Shadows of the birds on the cloth.
    blur(
      6,
      oval(450, 384, 74, 20, '#4a1f5a', 'opacity=".45"'),
      oval(690, 344, 70, 18, '#4a1f5a', 'opacity=".45"'),
    ) +
    group(
      'translate(396 232) rotate(-12) scale(1.1)',
      macaw('#2a7af0', [204, 250], { eye: '#8a5a2a', beak: 'open', crest: false }),
    ) +
    group(
      'translate(696 214) scale(-1.08 1.08) rotate(14)',
      macaw('#4ab4f8', [186, 232], { eye: '#2ab0c8', beak: 'shut', crest: true }),
    ) +
    lit(low, 1.6, links) +
    // Loose feathers and confetti.
    scatter(8, 12, q =>
      feather(
        230 + q() * 560,
        60 + q() * 400,
        20 + q() * 22,
        q() * 360,
        q() < 0.5 ? '#2a7af0' : '#6ac4ff',
        0.22,
      ),
    ) +
    scatter(13, 26, q => spark(q() * W, q() * H, 3 + q() * 8, '#fff6c0')) +
    vignette(0.4, '#1a0f4a')
  )
}
