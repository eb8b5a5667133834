import { type Lamp, lit } from '../actors.ts'
import { hairs, limb, shag } from '../folk.ts'
import {
  beam,
  blur,
  fog,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  pines,
  radial,
  rain,
  rect,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { crown, scatter } from '../toon.ts'

const beams: Lamp = { from: [-0.12, -0.99], rim: '#fff0a0', shade: '#081a2a', edge: 1, depth: 0.6 }

/** Evening rain at a stop in the forest, seen from behind: a girl with her sister on her back and, beside her under a borrowed umbrella, somebody huge and furry; two round lights come down the road. */
export default function forestBusStop(): string {
  const umbrella = (c: string, rib: string) =>
    lit(
      beams,
      3,
      line('M0-90V30', '#3a2434', 5),
      shape(
        soft(
          '-112,-60! -92,-112 -44,-146 0,-154 44,-146 92,-112 112,-60! 92,-72 74,-60! 56,-74 37,-60! 18,-76 0,-62! -18,-76 -37,-60! -56,-74 -74,-60! -92,-72',
        ),
        c,
      ),
      line('M0-154V-168', '#3a2434', 5),
    ) +
    line(
      'M0-152Q-30-120-37-62M0-152Q30-120 37-62M-6-152Q-70-120-74-62M6-152Q70-120 74-62',
      rib,
      2.4,
      'opacity=".7"',
    ) +
    // Drops jump off the cloth.
    many(13, i =>
      line(
        `M${-96 + i * 16} ${-120 - Math.sin((i / 12) * 3.14) * 40}l${(i - 6) * 1.4}-9`,
        '#e8fff0',
        2,
        'opacity=".8"',
      ),
    )

  // ---- the road with the lights of something that grins ----
  const [lx, ly] = [236, 226]
  const road =
    shape(
      soft('206,262! 270,262! 520,400 900,560! 40,560! 190,400'),
      linear(0, 262, 0, 540, [0, '#e8d88a'], [0.25, '#7a8a6a'], [1, '#1f3a44']),
    ) +
    scatter(9, 24, r => {
      const t = r(),
        y = 290 + t * 240,
        half = 40 + t * 300
      return oval(
        250 + t * 200 + (r() * 2 - 1) * half * 0.8,
        y,
        12 + t * 46,
        1.6 + t * 5,
        '#fff2a0',
        `opacity="${(0.18 + r() * 0.3).toFixed(2)}"`,
      )
    })
  const arrival =
    glow(lx, ly, 300, '#ffe06a', 0.9) +
    blur(
      2.4,
      shape(
        soft('156,190 168,144 186,170 236,156 286,170 304,144 316,190 318,244 284,270 188,270 154,244'),
        '#5a4a2a',
      ),
    ) +
    beam([lx - 42, ly - 14], [lx - 240, ly + 260], 26, 210, '#fff4a0', 0.5, 10) +
    beam([lx + 42, ly - 14], [lx + 240, ly + 260], 26, 210, '#fff4a0', 0.5, 10) +
    [-42, 42]
      .map(d => glow(lx + d, ly - 16, 76, '#fff6b0', 1) + oval(lx + d, ly - 16, 20, 20, '#fffff0'))
      .join('') +
    // The grin has too many teeth for a bus.
    shape(
      soft(
        `${lx - 60},${ly + 14}! ${lx},${ly + 24} ${lx + 60},${ly + 14}! ${lx + 36},${ly + 36} ${lx},${ly + 40} ${lx - 36},${ly + 36}`,
      ),
      '#fff8d8',
    ) +
    many(9, i => line(`M${lx - 44 + i * 11} ${ly + 18}v18`, '#8a7a4a', 1.8)) +
    many(
      2,
      i =>
        oval(lx - 74 + i * 148, ly - 46, 6, 6, '#ff5a4a') +
        glow(lx - 74 + i * 148, ly - 46, 30, '#ff5a4a', 0.8),
    )

  // ---- the huge one ----
  const fur = '#7d8a94',
    big =
      lit(
        beams,
        4,
        // Tail, feet, then the pear of a body with its two tall ears.
        shape(shag('-104,-10 -190,-30 -206,-80 -150,-104 -96,-70', 10, 40), fur),
        shape(soft('-92,18! -88,-14 -22,-14 -16,18!'), '#5f6a78') +
          shape(soft('16,18! 22,-14 88,-14 92,18!'), '#5f6a78'),
        shape(soft('-66,-338 -78,-388 -62,-428 -44,-388 -42,-340'), fur),
        shape(soft('66,-338 78,-388 62,-428 44,-388 42,-340'), fur),
        shape(
          shag(
            '0,-356 62,-344 92,-296 104,-240 136,-170 148,-100 128,-34 76,0 -76,0 -128,-34 -148,-100 -136,-170 -104,-240 -92,-296 -62,-344',
            9,
            120,
          ),
          radial(-20, -260, 320, [0, '#a0aab0'], [0.5, fur], [1, '#3a4658']),
        ),
        shape(shag('84,-236 120,-252 118,-290 134,-304 152,-292 156,-246 150,-190 110,-180', 6, 44), fur),
      ) +
      hairs(5, 110, [-110, -300, 220, 280], fur, 18, 2.6) +
      many(3, i => line(`M${124 + i * 11} -300l1-11`, '#f4f0d8', 4))

  // ---- the girl; her little sister hangs asleep on her back in a yellow raincoat ----
  const skin = '#f4c49c',
    girl =
      lit(
        beams,
        2.6,
        limb('-14,-70 -16,-34 -18,-10', [18, 15, 13], skin) +
          limb('14,-70 16,-34 18,-10', [18, 15, 13], skin),
        shape(soft('-32,4! -29,-34 -7,-34 -5,4!'), '#4a6ab8') +
          shape(soft('5,4! 7,-34 29,-34 32,4!'), '#4a6ab8'),
        shape(soft('-30,-104! 30,-104! 48,-60! 0,-52 -48,-60!'), '#e8784a'),
        shape(soft('-32,-100! -36,-146 -22,-166 22,-166 36,-146 32,-100!'), '#f4e8c8'),
        // The right arm holds the umbrella up.
        limb('30,-154 60,-150 66,-186', [21, 18, 14], '#f4e8c8'),
        oval(67, -194, 9, 10, skin),
        rect(-9, -178, 18, 16, skin),
        shape(soft('-34,-196 -36,-224 -18,-246 12,-246 32,-224 32,-196 16,-178 -18,-178'), '#4a2a2c'),
        shape(
          soft('-34,-204 -52,-196 -60,-168 -50,-150 -42,-172 -32,-186') +
            soft('30,-204 48,-196 56,-170 46,-152 38,-174 28,-186'),
          '#4a2a2c',
        ),
      ) +
      line('M-2-246Q-8-214-4-180', '#7a5048', 2.4) +
      oval(-37, -200, 5, 5, '#ff6a5a') +
      oval(34, -200, 5, 5, '#ff6a5a') +
      lit(
        beams,
        2.6,
        // Short legs in red boots stick out on both sides.
        limb('-22,-104 -50,-98 -54,-78', [23, 20, 16], '#ffc83a') +
          limb('24,-104 52,-98 56,-78', [23, 20, 16], '#ffc83a'),
        shape(
          soft('-64,-84! -44,-84! -42,-62 -50,-56 -68,-58') + soft('46,-84! 66,-84! 70,-58 52,-56 44,-62'),
          '#e0483f',
        ),
        limb('-24,-142 -34,-160 -20,-174', [16, 14, 11], '#ffd04a'),
        shape(soft('-34,-94 -38,-130 -22,-154 24,-154 40,-130 36,-94 0,-80'), '#ffc83a'),
        shape(soft('-12,-146 -18,-172 -2,-196 26,-198 44,-178 42,-152 16,-138'), '#ffd65a'),
      ) +
      line('M12-197Q2-172 10-142M-32-108Q0-92 34-108', '#c8842a', 2.6) +
      // The left arm reaches back and holds her.
      lit(beams, 2.4, limb('-32,-148 -62,-120 -34,-88', [21, 18, 14], '#f4e8c8'), oval(-28, -86, 9, 8, skin))

  const post =
    lit(
      beams,
      3,
      rect(-6, -270, 12, 276, '#6a5a4a'),
      oval(0, -282, 42, 42, '#f0e8c8'),
      oval(0, -282, 33, 33, '#b8503f'),
    ) +
    rect(-42, -288, 84, 14, '#f0e8c8') +
    lit(beams, 2, rect(-30, -226, 60, 74, '#e8dcb0')) +
    many(6, i => line(`M-20 ${-214 + i * 10}H${20 - (i % 3) * 8}`, '#7a6a5a', 2.4))

  return (
    sky([0, '#0c2438'], [0.4, '#1f4a58'], [0.7, '#4a7a6a']) +
    pines(4, 290, 300, 24, '#24505a') +
    fog(250, 120, '#7ab09a', 0.4) +
    pines(8, 330, 380, 12, '#163c48') +
    shape(
      soft('-20,300! 120,290 300,270 470,262 620,270 820,292 980,300! 980,560! -20,560!'),
      linear(0, 262, 0, 540, [0, '#4a7a5a'], [1, '#0e2a34']),
    ) +
    arrival +
    road +
    // Trunks and leaves frame the lane.
    lit(
      { ...beams, from: [0.9, -0.3] },
      4,
      shape(soft('-20,-20! 96,-20! 84,140 92,300 130,470! 60,450 10,480 -20,470!'), '#2a3a3a'),
    ) +
    lit(
      { ...beams, from: [-0.9, -0.3] },
      4,
      shape(soft('980,-20! 880,-20! 894,150 884,320 850,480! 910,456 980,480!'), '#2a3a3a'),
    ) +
    crown(3, 60, 6, 320, 120, '#2f6a4a', '#d8f08a') +
    crown(7, 900, -4, 340, 130, '#2a6048', '#d8f08a') +
    blur(
      12,
      oval(676, 510, 190, 20, '#06141f', 'opacity=".7"'),
      oval(400, 512, 90, 12, '#06141f', 'opacity=".7"'),
    ) +
    group('translate(104 500) scale(1.08)', post) +
    group('translate(796 214) rotate(-24) scale(1.1)', umbrella('#4a5478', '#a8b4c8')) +
    group('translate(676 498) scale(.98)', big) +
    group('translate(400 508) scale(1.12)', girl) +
    group('translate(475 286) scale(1.02) rotate(-3)', umbrella('#e04a5a', '#ffb0a0')) +
    rain(7, 240, 0.08, 0.6) +
    // Rings in the puddles.
    scatter(5, 34, r => {
      const y = 440 + r() * 96,
        s = 5 + ((y - 430) / 100) * 15
      return oval(r() * W, y, s, s * 0.24, 'none', 'stroke="#e8fff0" stroke-width="1.6" opacity=".6"')
    }) +
    // The frog who lives here.
    group(
      'translate(66 508)',
      lit(
        beams,
        2,
        shape(soft('-26,6! -28,-10 -12,-24 14,-24 28,-10 26,6!'), '#6aa84a'),
        oval(-10, -26, 7, 7, '#7ab85a'),
        oval(10, -26, 7, 7, '#7ab85a'),
      ),
    ) +
    rect(0, 0, W, H, linear(0, 0, 0, H, [0, '#06141f', 0.3], [0.4, '#06141f', 0])) +
    vignette(0.5, '#04101c')
  )
}
