import { type Lamp, lit } from '../actors.ts'
import { hand } from '../bodies.ts'
import { limb } from '../folk.ts'
import {
  blur,
  dark,
  dice,
  group,
  H,
  light,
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

const lamp: Lamp = { from: [-0.5, -0.86], rim: '#ffe8c8', shade: '#2a0618', edge: 0.95, depth: 0.55 }
const red = '#dc202c'

/** Straight from above: in a sea of fresh banknotes lies a robber in a red hooded overall and makes an angel with arms and legs. A note has slid over the mask, one eye and a curled moustache show; beside him stands a small red bird of folded paper. */
export default function bedOfBanknotes(): string {
  const r = dice(2017)
  const note = (x: number, y: number, w: number, turn: number, far = 0) => {
    const h = w * 0.5,
      c = mix(['#f4b088', '#eea078', '#f6c0a0', '#e89a84'][Math.floor(r() * 4)]!, '#5a2440', far),
      b = (r() - 0.5) * h * 0.24,
      d = `M${-w / 2} ${-h / 2}Q0 ${-h / 2 + b} ${w / 2} ${-h / 2}L${w / 2} ${h / 2}Q0 ${h / 2 + b} ${-w / 2} ${h / 2}Z`
    return group(
      `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn.toFixed(0)})`,
      shape(d, '#3a0c24', `opacity=".34" transform="translate(${w * 0.03} ${w * 0.05})"`),
      shape(d, linear(-w / 2, 0, w / 2, 0, [0, light(c, 0.34)], [0.6, c], [1, dark(c, 0.12)])),
      rect(-w * 0.4, -h * 0.26, w * 0.22, h * 0.52, light(c, 0.6)),
      oval(w * 0.14, b * 0.4, w * 0.14, h * 0.3, dark(c, 0.22)),
      oval(w * 0.14, b * 0.4, w * 0.08, h * 0.2, light(c, 0.2)),
    )
  }
  // ---- the angel: where arms and legs have swept, the notes lie deeper ----
  const body = 'translate(476 292) rotate(-24) scale(1.02)'
  const sweep = group(
    body,
    blur(
      7,
      shape(
        soft('-50,-120! -130,-214 -214,-170 -250,-60 -210,30 -110,0! -50,-40'),
        '#6a1c38',
        'opacity=".62"',
      ),
      shape(soft('50,-120! 130,-214 214,-170 250,-60 210,30 110,0! 50,-40'), '#6a1c38', 'opacity=".62"'),
      shape(
        soft('-30,40! -150,120 -160,240 -90,290 0,270 90,290 160,240 150,120 30,40!'),
        '#6a1c38',
        'opacity=".62"',
      ),
      shape(soft('-70,-190 0,-260 70,-190 90,60 -90,60'), '#5a1430', 'opacity=".7"'),
    ),
  )
  const cloth = (d: string) =>
    lit(lamp, 3, shape(soft(d), linear(-90, 0, 90, 0, [0, '#f03a3c'], [0.5, red], [1, '#9a1024'])))
  const boot = (x: number, y: number, t: number) =>
    group(
      `translate(${x} ${y}) rotate(${t})`,
      lit(lamp, 2.4, shape(soft('-19,-18! 19,-18! 22,16 16,46 0,54 -16,46 -22,16'), '#2a1c2c')),
      line('M-10 2H10M-10 12H10M-9 22H9', '#6a5468', 3.4),
    )
  const palm = hand(lamp, '#e8b490', {
    palm: true,
    fingers: [
      [-16, 4],
      [-5, 4],
      [6, 4],
      [18, 6],
    ],
    thumb: [-62, 10],
  })
  const robber = group(
    body,
    boot(-94, 224, 16),
    boot(94, 224, -16),
    lit(
      lamp,
      3,
      limb('-28,30 -56,120 -88,206', [70, 58, 44], red),
      limb('28,30 56,120 88,206', [70, 58, 44], red),
    ),
    lit(
      lamp,
      3,
      limb('-58,-112 -128,-108 -196,-134', [56, 46, 38], red),
      limb('58,-112 128,-108 196,-134', [56, 46, 38], red),
    ),
    group('translate(-200 -136) rotate(198) scale(.62 -.62)', palm),
    group('translate(200 -136) rotate(-18) scale(.62)', palm),
    cloth('-40,-146 0,-154 40,-146 70,-118 66,-60 58,-10 62,12! -62,12! -58,-10 -66,-60 -70,-118'),
    line('M0-138V44', '#7a0a1c', 6),
    line('M0-138V44', '#ffc0a0', 2),
    shape('M-50-96H-18V-64H-50ZM18-96H50V-64H18Z', dark(red, 0.2)),
    line('M-50-84H-18M18-84H50', '#7a0a1c', 3),
    shape(soft('-61,-8! 0,0 61,-8! 62,12! 0,20 -62,12!'), '#2a1420'),
    rect(-13, -2, 26, 20, '#e8c070', 'rx="3"'),
    line(
      'M-44-30Q-30-20-34-12M44-34Q30-22 36-12M-30 70Q-42 90-40 116M34 72Q44 92 40 118M-100-122Q-112-106-108-92M104-124Q116-108 110-92',
      '#8a0e22',
      4,
      'opacity=".7"',
    ),
    // The hood, the mask in it.
    lit(
      lamp,
      3,
      shape(
        soft('-62,-186 -50,-240 0,-262 50,-240 62,-186 48,-142 0,-130 -48,-142'),
        radial(0, -200, 74, [0, '#7a0a1c'], [0.7, red], [1, '#f04a44']),
      ),
    ),
    lit(
      lamp,
      2,
      shape(
        soft('-37,-198 -26,-232 0,-242 26,-232 37,-198 28,-164 12,-146 0,-138 -12,-146 -28,-164'),
        linear(-37, 0, 37, 0, [0, '#fff6e8'], [0.7, '#f0dcca'], [1, '#b89a98']),
      ),
    ),
    shape(soft('-24,-200 -14,-208 -4,-200 -14,-194'), '#1c0a14') +
      shape(soft('24,-200 14,-208 4,-200 14,-194'), '#1c0a14'),
    line('M-28-214Q-16-226-4-214M28-214Q16-226 4-214', '#2a1418', 4),
    line('M0-198L-4-182Q0-178 4-182', '#b8947e', 3),
    line('M0-172Q-14-166-22-176T-34-186M0-172Q14-166 22-176T34-186', '#2a1418', 4.6),
    shape(soft('-9,-162 0,-158 9,-162 0,-154'), '#b8404a'),
    // The note that has slid over the right half of the face.
    group('translate(24 -206) rotate(-32)', note(0, 0, 74, 0)),
  )
  // ---- the paper bird ----
  const bird = group(
    'translate(792 214) scale(1.24)',
    blur(5, shape('M-40 30L60 30L30 44L-30 44Z', '#2a0618', 'opacity=".5"')),
    shape('M0 10L-62-34L-16 26Z', '#a8142a'),
    shape('M0 10L-30-52L-62-34Z', '#e83a40'),
    shape('M-16 26L0 10L44 30L6 38Z', '#c8202e'),
    shape('M0 10L46-46L44 30Z', '#ff6a5a'),
    shape('M0 10L46-46L14-44Z', '#e02c36'),
    shape('M44 30L82-14L60 22Z', '#f04a48'),
    shape('M82-14L98-4L78 0Z', '#a8142a'),
    shape('M-16 26L-52 40L6 38Z', '#e83a40'),
  )
  const sleeve = (x: number, y: number, t: number, k: number) =>
    group(
      `translate(${x} ${y}) rotate(${t}) scale(${k})`,
      blur(7, limb('-200,16 -80,20 20,16', [110, 90, 70], '#3a0c24')),
      lit(
        lamp,
        3,
        shape(
          soft('-240,-60! -120,-46 4,-34! 8,34! -120,50 -240,66!'),
          linear(0, -50, 0, 60, [0, '#f04a44'], [0.5, red], [1, '#8a0e22']),
        ),
      ),
      line('M-6-32Q2 0-2 32', '#8a0e22', 5),
      hand(lamp, '#b87850', {
        fingers: [
          [-10, 14],
          [-2, 14],
          [6, 15],
          [14, 17],
        ],
        thumb: [-44, 24],
      }),
    )
  return (
    rect(0, 0, W, H, '#8a3a44') +
    many(230, i =>
      note(r() * 1000 - 20, r() * 580 - 20, 92 + r() * 14, r() * 360, Math.max(0, 0.34 - i / 420)),
    ) +
    sweep +
    robber +
    bird +
    // Two accomplices at the edge: one gathers, one throws.
    sleeve(70, 440, -30, 0.9) +
    sleeve(880, 474, 208, 0.9) +
    many(12, i =>
      note(
        [70, 220, 330, 640, 900, 860, 560, 380, 150, 700, 250, 930][i]!,
        [70, 44, 470, 500, 60, 350, 40, 60, 250, 420, 400, 260][i]!,
        104,
        r() * 360,
      ),
    ) +
    note(482, 268, 66, 40) +
    note(560, 400, 70, -12) +
    // A few still fall: large, out of focus.
    blur(3.4, note(130, 130, 190, 24), note(760, 70, 210, -22)) +
    rect(0, 0, W, H, linear(0, 0, W, H, [0, '#ffe0b0', 0.22], [0.5, '#ffe0b0', 0], [1, '#2a0618', 0.3])) +
    vignette(0.5, '#24061c')
  )
}
