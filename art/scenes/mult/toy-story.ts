import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  person,
  poly,
  poses,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { dashes } from '../props.ts'

const torch: Glow = { from: 60, sun: '#ffe6a0', shade: '#1a1448', lit: 0.9, dim: 0.9 },
  ink = '#1c1430'

/** Night in a child's room: a knitted giraffe, a wooden duck on wheels, a patched rabbit and a tin submarine hold council by the light of a torch over a plan drawn in crayon, when the door opens a crack and somebody's shadow falls in. */
export default function councilOfToys(): string {
  const room =
    rect(0, 0, W, 360, linear(0, 0, 0, 360, [0, '#1c2458'], [1, '#3a3a7a'])) +
    many(16, i => rect(i * 62, 0, 24, 330, '#4a4a90', 'opacity=".35"')) +
    rect(0, 322, W, 26, '#5a5a9a') +
    rect(0, 346, W, 200, linear(0, 346, 0, H, [0, '#5a3a5a'], [1, '#2a1a40'])) +
    many(15, i => line(`M${480 + (i - 7) * 74} 346L${480 + (i - 7) * 190} 560`, '#20143a', 3, 'opacity=".6"'))
  // The door: a strip of light, and in it whoever comes.
  const door =
    rect(718, 20, 150, 328, '#6a5aa0') +
    shape('M742 32H856V346H742Z', '#ffe2a0') +
    person(800, 348, 226, poses.stand, '#5a2c50', { coat: true, bulk: 1.2 }) +
    shape('M742 32L690 12V372L742 346Z', linear(690, 0, 742, 0, [0, '#8a7ac8'], [1, '#4a3a80'])) +
    oval(704, 200, 6, 8, '#ffd070') +
    shape(
      poly([
        [744, 348],
        [856, 348],
        [760, 560],
        [420, 560],
      ]),
      linear(0, 348, 0, H, [0, '#ffdc90', 0.75], [1, '#ffdc90', 0.1]),
    ) +
    glow(800, 200, 260, '#ffd890', 0.45)
  const bed =
    round(torch, 9, shape(soft('-20,190! 90,170 160,200 176,250 170,346! -20,346!'), '#3a7a9a')) +
    many(4, i => line(`M${8 + i * 42} 186V340`, '#8ac8d0', 5, 'opacity=".4"')) +
    rect(160, 150, 22, 204, '#8a5a50', 'rx="8"')

  const button = (x: number, y: number) => oval(x, y, 8, 8, ink) + oval(x - 2.6, y - 3, 2.4, 2.4, '#ffffff')
  // ---- the council ----
  const giraffe = group(
    'translate(250 450)',
    haze(0, 38, 110, 16, '#0c0828', 0.6),
    round(torch, 10, limb('-44,0 -50,38', [30, 28], '#3aa890'), limb('36,0 42,38', [30, 28], '#3aa890')),
    round(torch, 15, shape(soft('-70,-20 -50,-74 10,-84 60,-50 62,6 0,26 -60,14'), '#4ac0a0')),
    round(torch, 11, limb('20,-50 46,-150 62,-246', [60, 42, 38], '#4ac0a0')),
    round(torch, 10, shape(soft('34,-262 62,-290 98,-276 140,-246 138,-222 104,-212 56,-220'), '#4ac0a0')),
    round(torch, 4, limb('54,-278 46,-314', [9, 9], '#f0b04a'), oval(46, -316, 10, 10, '#f0785a')),
    round(torch, 4, limb('76,-282 76,-318', [9, 9], '#f0b04a'), oval(76, -320, 10, 10, '#f0785a')),
    many(7, i =>
      oval([-30, 10, 34, 40, 48, 56, -10][i]!, [-30, -56, -92, -130, -168, -206, -2][i]!, 12, 10, '#f0b04a'),
    ),
    button(92, -254),
    line('M122-228Q112-222 104-226', ink, 3),
  )
  const duck = group(
    'translate(752 462) scale(-1 1)',
    haze(0, 34, 100, 14, '#0c0828', 0.6),
    round(
      torch,
      11,
      shape(
        soft('-96,-84! -50,-66 4,-74 20,-110 24,-150 62,-166 94,-138 92,-100 74,-70 60,-10! -60,-6 -90,-40'),
        '#f07a5a',
      ),
    ),
    round(torch, 5, shape(soft('90,-136! 128,-126 132,-112 92,-108!'), '#ffd04a')),
    shape(soft('-56,-50! -10,-60 26,-44! 4,-20 -40,-22'), '#ffe6c0'),
    rect(-74, -10, 144, 16, '#4a6ac0', 'rx="6"'),
    [-48, 44]
      .map(x => round(torch, 5, oval(x, 14, 23, 23, '#ffd04a')) + oval(x, 14, 7, 7, '#4a6ac0'))
      .join(''),
    button(66, -132),
  )
  const rabbit = group(
    'translate(470 410)',
    haze(0, 26, 80, 14, '#0c0828', 0.6),
    round(
      torch,
      10,
      limb('-20,-130 -38,-214', [27, 34], '#c8b0e8'),
      limb('20,-130 48,-196 84,-190', [27, 34, 28], '#c8b0e8'),
    ),
    round(torch, 13, shape(soft('0,-80 44,-60 54,10 0,28 -54,10 -44,-60'), '#c8b0e8')),
    round(torch, 13, oval(0, -104, 52, 44, '#d8c4f0')),
    round(torch, 4, rect(-34, -38, 36, 34, '#f0b04a', 'rx="4"')),
    dashes('M-34-38H2V-4H-34Z', '#fff4d8', 2.4, '6 4'),
    button(-18, -108) + button(18, -108),
    line('M-7-90H7M0-90V-80M-10-76Q0-70 10-76', '#8a3a6a', 3),
    // One paw lies on the plan.
    round(torch, 7, limb('38,-46 66,-10 50,30', [26, 24, 22], '#c8b0e8')),
  )
  const submarine = group(
    'translate(590 410) scale(.78)',
    round(torch, 9, shape(soft('-90,0 -60,-34 40,-36 92,0 40,34 -60,32'), '#e8c04a')),
    round(torch, 5, rect(-24, -66, 46, 36, '#d8583a', 'rx="6"')),
    line('M10-64V-92H30', '#c8d0f0', 8),
    many(3, i => oval(-42 + i * 36, -2, 12, 12, '#2a4a7a') + oval(-46 + i * 36, -6, 4, 4, '#c8f0ff')),
  )
  // The plan, and the torch that lies beside it.
  const plan =
    glow(480, 470, 290, '#ffe08a', 0.8) +
    shape('M356 462L590 452L650 530L316 534Z', '#fff6dc') +
    line('M390 516Q430 470 480 494T590 470', '#e8503a', 5) +
    line('M392 478l24 16M416 478l-24 16M556 500h34v18h-36Z', '#3a6ac0', 4) +
    oval(480, 512, 16, 8, '#4ab070')
  const lamp = group(
    'translate(290 512) rotate(-9)',
    round(torch, 6, rect(-90, -17, 104, 34, '#d8405a', 'rx="8"')),
    round(torch, 5, shape('M10-18L44-30V30L10 18Z', '#c8d0f0')),
    oval(45, 0, 8, 29, '#fffbe0'),
  )
  return (
    room +
    bed +
    door +
    submarine +
    rabbit +
    giraffe +
    plan +
    duck +
    lamp +
    beam([338, 504], [640, 480], 40, 130, '#fff2b0', 0.55, 8) +
    vignette(0.45, '#0a0828')
  )
}
