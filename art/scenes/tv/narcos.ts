import { figure } from '../figure.ts'
import { haze, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  frond,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, disc, tile } from '../room.ts'
import { patchy } from '../surface.ts'

/** At night a hippopotamus bathes in the lit pool of a hacienda and chews a bundle of dollars, more of them drift by on an air bed; a light aircraft comes in over the palms, a stout man watches from the edge. */
export default function hippoInThePool(): string {
  const r = dice(1989),
    cam = camera({ eye: [0, 0.74, 0], tilt: 3, shades: { front: -0.06, top: 0.2, right: -0.3 } }),
    water = '#12b8c4'
  const palm = (x: number, y: number, h: number, lean: number, c: string) =>
    shape(
      ribbon(
        [
          [x, y],
          [x + lean * 0.2, y - h * 0.5],
          [x + lean, y - h],
        ],
        [h * 0.06, h * 0.036, h * 0.03],
        12,
      ),
      c,
    ) + many(11, i => frond(x + lean, y - h, h * 0.42, -198 + i * 21.6, i % 2 ? c : mix(c, '#6a3a8a', 0.3)))

  // ---- the house: white arcades in the light of many lamps ----
  const arch = (x: number, y: number, w: number, h: number, fill: string) =>
    shape(`M${x} ${y}V${y - h + w / 2}A${w / 2} ${w / 2} 0 0 1 ${x + w} ${y - h + w / 2}V${y}Z`, fill)
  const wing = (x: number, w: number, top: number, arches: number, up: boolean) => {
    const step = w / arches
    return (
      rect(x, top, w, 288 - top, linear(0, top, 0, 288, [0, '#b88ac0'], [1, '#ffdcb0'])) +
      shape(`M${x - 12} ${top + 4}L${x + 8} ${top - 20}H${x + w - 8}L${x + w + 12} ${top + 4}Z`, '#a8403c') +
      many(Math.round(w / 13), i =>
        line(`M${x + 10 + i * 13} ${top - 19}l${(i * 13) / w > 0.5 ? 3 : -3} 22`, '#6a2448', 2),
      ) +
      many(arches, i => {
        const ax = x + i * step + step * 0.16,
          aw = step * 0.68
        return (
          (up
            ? arch(ax + 4, top + 32, aw - 8, 26, '#ffe08a') +
              line(`M${ax} ${top + 33}H${ax + aw}`, '#6a3050', 3)
            : '') +
          arch(ax, 288, aw, 72, linear(0, 216, 0, 288, [0, '#ffc45a'], [1, '#fff0b8'])) +
          shape(
            `M${ax + 3} 288V${262 - (i % 3) * 9}Q${ax + aw * 0.4} 250 ${ax + aw * 0.5} 288Z`,
            '#d8803a',
            'opacity=".5"',
          ) +
          oval(ax + aw / 2, 230, 3, 4, '#ffffff')
        )
      })
    )
  }
  // ---- an aircraft with its landing lights on, nose towards us ----
  const plane = group(
    'translate(748 96) rotate(-7) scale(1.18)',
    round(
      { from: 60, sun: '#ffe0b0', shade: '#20143c', lit: 0.6, dim: 0.7 },
      2,
      shape('M-116-17L0-23L116-17L112-11L0-13L-112-11Z', '#e8e4f4'),
      shape('M-34-2L0-6L34-2V2H-34Z', '#c8c0dc'),
      oval(0, -2, 15, 17, '#f0ecf8'),
      shape('M-2-44H2L4-14H-4Z', '#d84a4a'),
    ),
    shape('M-11-10Q0-20 11-10L9-3H-9Z', '#3a3460'),
    line('M-10 12L-22 27M10 12L22 27M0 14V28', '#8a84a8', 3),
    many(3, i => oval([-22, 22, 0][i]!, 30, 4, 6, '#1a1430')),
    oval(0, 2, 27, 27, '#ffffff', 'opacity=".14"'),
    oval(0, 2, 4.5, 4.5, '#d84a4a'),
    line('M-112-14H-70M112-14H70', '#d84a4a', 4),
    glow(-60, -13, 46, '#fff4c0', 1) + glow(60, -13, 46, '#fff4c0', 1),
    oval(-60, -13, 5, 5, '#ffffff') + oval(60, -13, 5, 5, '#ffffff'),
    glow(-116, -15, 16, '#ff4a4a', 1) + glow(116, -15, 16, '#4aff8a', 1),
  )

  // ---- money: bundles of green notes with a paper band ----
  const bundle = (x: number, y: number, z: number, turn: number) =>
    cam.box(
      [x, y, z],
      [0.27, 0.062, 0.125],
      '#a8c88a',
      {
        top: on =>
          shape(on(tile(0.012, 0.012, 0.246, 0.1)), '#cfe4ae') +
          line(on(tile(0.022, 0.02, 0.226, 0.084)), '#5a8a5a', 1.5) +
          shape(on(disc(0.135, 0.062, 0.034, 0.036)), '#5a8a5a') +
          shape(on(tile(0.098, 0, 0.074, 0.125)), '#fff4e0', 'opacity=".9"'),
        front: on =>
          line(on(many(4, i => `M0 ${0.012 + i * 0.013}H.27`)), '#4a7a56', 1.1) +
          shape(on(tile(0.098, 0, 0.074, 0.062)), '#f4dcc0'),
        left: on => line(on(many(4, i => `M0 ${0.012 + i * 0.013}H.125`)), '#4a7a56', 1.1),
        right: on => line(on(many(4, i => `M0 ${0.012 + i * 0.013}H.125`)), '#3a5a56', 1.1),
      },
      turn,
    )
  const note = (x: number, z: number, turn: number) => {
    const [c, s] = [Math.cos(turn), Math.sin(turn)],
      on = cam.drape((u, v) => [x + u * c - v * s, 0.012 + Math.sin(u * 16 + x) * 0.012, z - u * s - v * c])
    return (
      shape(
        on(`${many(6, i => `${i ? 'L' : 'M'}${i * 0.056} 0`) + many(6, i => `L${0.28 - i * 0.056} .13`)}Z`),
        '#c4e0a4',
      ) +
      shape(on(disc(0.14, 0.065, 0.035)), '#5a9a6a') +
      line(on(tile(0.02, 0.018, 0.24, 0.094)), '#5a9a6a', 1)
    )
  }
  const stack = (x: number, z: number, rows: number, seed: number) => {
    const q = dice(seed)
    return many(rows, j =>
      many(j === rows - 1 ? 1 : 2, i =>
        bundle(x + (i - 0.5) * 0.29 + q() * 0.03, 0.09 + j * 0.063, z + q() * 0.03, q() * 12 - 6),
      ),
    )
  }
  // The air bed: fat tubes in red and white, the nearest last.
  const bed = (x: number, y: number, w: number) =>
    blur(8, oval(x, y + 60, w * 0.54, 16, '#0a3a72', 'opacity=".7"')) +
    many(5, i =>
      round(
        { from: 270, sun: '#fff0d0', shade: '#5a1c6a', lit: 0.6, dim: 0.8 },
        5,
        rect(
          x - w * (0.44 + i * 0.015),
          y + i * 11 - (i ? 0 : 8),
          w * (0.88 + i * 0.03),
          i ? 25 : 32,
          i % 2 ? '#fff4ec' : '#f0485a',
          'rx="13"',
        ),
      ),
    )

  // ---- the hippopotamus, up to its chin in the water at y = 0 ----
  const hide = '#8a6a8c',
    form = { from: 262, sun: '#ffd0a0', shade: '#2a1a5a', lit: 0.62, dim: 0.85 },
    muzzle = both('0,-142! 40,-150 78,-150 118,-128 152,-84 166,-38 162,-6 140,10 90,4 0,-8!'),
    skull = both('0,-262! 46,-264 84,-250 108,-216 104,-170 100,-120 118,-60 60,-20 0,-20!'),
    jaw = both('0,26! 90,26 138,-6 150,14 142,56 90,84 0,88!')
  const side = (s: number) =>
    group(
      `scale(${s} 1)`,
      // Ear, eye on its hill, nostril, whisker pits.
      round(form, 4, shape(soft('84,-248! 92,-288 116,-306 136,-292 132,-262 108,-238!'), hide)) +
        shape(soft('98,-254! 104,-280 118,-292 126,-280 120,-260!'), '#d88a9c'),
      round(form, 6, oval(90, -208, 34, 31, hide)),
      oval(97, -207, 19, 17, '#3a2244'),
      oval(98, -206, 15, 13.6, '#c87a3a'),
      oval(97, -206, 8, 11, '#140c1c'),
      oval(93, -212, 4.4, 4.4, '#ffffff'),
      shape(soft('70,-212! 84,-232 108,-230 120,-208! 108,-218 86,-219'), hide),
      line('M72-196Q92-182 116-194M76-186Q94-174 112-184', '#4a3058', 3, 'opacity=".7"'),
      round(form, 5, oval(58, -126, 30, 23, hide)),
      shape(soft('42,-122! 52,-137 70,-136 76,-122! 62,-114'), '#2a1434'),
      many(8, i =>
        oval(74 + (i % 3) * 22 - (i > 5 ? 8 : 0), -78 + Math.floor(i / 3) * 21, 2.6, 2.6, '#5a3c64'),
      ),
      line('M104-66l34 6M100-46l36 14M78-40l18 22', '#e8c8d0', 1.4, 'opacity=".7"'),
    )
  const hippo =
    round(
      { ...form, dim: 1 },
      22,
      shape(
        soft('-230,100! -232,-40 -180,-140 -60,-206 90,-204 196,-140 246,-40 240,100!'),
        mix(hide, '#2a1a5a', 0.25),
      ),
    ) +
    round(form, 16, shape(skull, hide)) +
    round(form, 12, shape(jaw, mix(hide, '#c87a8a', 0.35))) +
    // The open mouth with what it chews.
    shape(both('0,-20! 80,-18 140,-10 132,26 80,42 0,44!'), '#5a1838') +
    many(2, i =>
      round(
        form,
        3,
        shape(
          soft(i ? '96,34! 100,-4 110,-10 116,0 116,32!' : '-96,34! -100,-4 -110,-10 -116,0 -116,32!'),
          '#fff0d0',
        ),
      ),
    ) +
    group(
      'translate(4 20) rotate(-5) scale(1.25)',
      shape('M-76-14H70L82 22H-70Z', '#b8d898'),
      line('M-72-4L73-3M-72 4L76 5M-71 12L79 13', '#5a8a5a', 1.8),
      shape('M-14-15H22L28 23H-10Z', '#fff4e0'),
      shape('M62-14L112-22L122 4L74 6Z', '#cfe4ae') + oval(94, -8, 9, 8, '#5a9a6a'),
      shape('M-70-12L-118-6L-112 20L-68 14Z', '#c4e0a4') + oval(-93, 4, 9, 8, '#5a9a6a'),
    ) +
    round(form, 15, shape(muzzle, mix(hide, '#c87a8a', 0.14))) +
    line('M0-128Q2-60 0-16', '#4a3058', 3, 'opacity=".35"') +
    line('M-62-166Q0-150 62-166M-48-180Q0-168 48-180M-30-238Q0-228 30-238', '#4a3058', 3, 'opacity=".45"') +
    side(-1) +
    side(1) +
    // The pool shines up from below.
    clip(
      muzzle + skull,
      rect(-240, -190, 480, 240, linear(0, -170, 0, 50, [0, '#2af0f0', 0], [1, '#3af4f0', 0.62])),
    )

  const man = cam.foot(-3.9, 10.4, 1.74, 0.12)
  return (
    sky([0, '#1c1450'], [0.25, '#5a2a86'], [0.45, '#d85a8a'], [0.54, '#ffa07a']) +
    stars(4, 90, 130) +
    ridge(5, 236, 70, '#4a2a7a', '#6a3a8a') +
    ridge(9, 268, 40, '#2e1c5c', '#3a2466') +
    palm(560, 290, 170, 22, '#2a1850') +
    palm(640, 290, 120, -14, '#2a1850') +
    palm(905, 290, 210, -30, '#2a1850') +
    glow(210, 250, 330, '#ff9a4a', 0.55) +
    wing(-30, 240, 176, 5, true) +
    wing(196, 200, 206, 4, false) +
    wing(690, 290, 214, 6, false) +
    palm(70, 280, 210, -34, '#20123e') +
    palm(430, 280, 150, 20, '#20123e') +
    plane +
    // Terrace and the rim of the pool.
    shape(cam.flat([-30, 0.12, 10], [30, 0.12, 10], [30, 0.12, 16], [-30, 0.12, 16]), '#ffcf9a') +
    figure(
      ...man,
      {
        arms: [
          [-12, 8],
          [12, -8],
        ],
        legs: [
          [-5, -2],
          [5, 2],
        ],
      },
      {
        lamp: { from: [0.1, -0.9], rim: '#ffd890', shade: '#1b1a45' },
        view: 'back',
        top: '#f0e4e8',
        legs: '#3a4a86',
        hair: '#1c1018',
        bulk: 1.45,
        waist: 1.16,
        sleeves: 'short',
        skin: '#c88a64',
      },
    ) +
    shape(cam.flat([-30, 0.12, 10], [30, 0.12, 10], [30, 0, 10], [-30, 0, 10]), '#fff0dc') +
    // Lit water with the net of light on it.
    shape(
      cam.floor(0, -30, 10)(tile(0, 0, 60, 10)),
      linear(0, 285, 0, 540, [0, '#8afff0'], [0.18, '#2ae0dc'], [0.55, water], [1, '#0a6aa8']),
    ) +
    many(4, i => haze(120 + i * 250, 306, 120, 20, '#ffffff', 0.9)) +
    clip(
      'M0 290H960V540H0Z',
      patchy(
        { grain: [120, 22], cover: 0.42, edge: 6, seed: 7, fine: 2 },
        rect(0, 290, 960, 260, '#b8fff4', 'opacity=".5"'),
      ),
    ) +
    many(26, () => {
      const t = r(),
        y = 300 + t * t * 200
      return oval(r() * 960, y, 14 + t * 50, 1 + t * 2.6, r() < 0.5 ? '#ffd8a0' : '#eafffa', 'opacity=".55"')
    }) +
    note(-1.75, 3.6, 0.4) +
    note(1.5, 4.3, -0.5) +
    note(-1.9, 2.1, -0.3) +
    note(1.1, 5.6, 0.3) +
    note(-2.6, 5, 0.2) +
    group(
      'translate(424 404) scale(.84)',
      many(5, i =>
        oval(
          0,
          66,
          250 + i * 54,
          34 + i * 14,
          'none',
          `stroke="#e0fffa" stroke-width="${4 - i * 0.6}" opacity="${0.75 - i * 0.13}"`,
        ),
      ),
      blur(9, oval(0, 72, 240, 26, '#08487a', 'opacity=".7"')),
      clip('M-400-400H400V50Q120 76 0 74Q-120 76-400 50Z', hippo),
      line('M-244 56Q-190 74-140 70T0 76T140 70T246 56', '#ffffff', 5, 'opacity=".9"'),
    ) +
    bed(772, 462, 330) +
    stack(0.76, 2.3, 4, 3) +
    vignette(0.45, '#140a3c')
  )
}
