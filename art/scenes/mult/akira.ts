import { limb, profile } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  rush,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { blend, patchy } from '../surface.ts'
import { scatter } from '../toon.ts'

const neon: Glow = { from: 250, sun: '#ffd8d0', shade: '#10042a', lit: 0.8, dim: 0.8 },
  red = '#e81c24',
  horizon = 338

/** A ruined city of neon at night, a white ball of light growing behind its towers: a long, low red motorcycle has just slid to a stop, its tail lights still hang in the air, and before its lamp stands a very small boy with white hair. */
export default function redMotorcycle(): string {
  const r = dice(1988)
  // ---- the ball of light and the towers before it ----
  const dome =
    sky([0, '#0a0626'], [0.4, '#1c1450'], [0.64, '#0f6a80']) +
    glow(640, 300, 460, '#3af0e8', 0.75) +
    oval(
      640,
      330,
      176,
      172,
      radial(640, 300, 190, [0, '#ffffff'], [0.72, '#f0ffff'], [0.92, '#a8fff4'], [1, '#4ae0e0']),
    ) +
    many(
      4,
      i =>
        `<ellipse cx="640" cy="${330 - i * 4}" rx="${196 + i * 26}" ry="${24 + i * 11}" fill="none" stroke="#c8fff8" stroke-width="${3 - i * 0.6}" opacity="${0.7 - i * 0.15}"/>`,
    )
  /** A tower with floors of windows and a broken head; `lean` is in degrees. */
  const tower = (x: number, w: number, top: number, tone: string, seed: number, lean = 0) => {
    const q = dice(seed),
      cols = Math.max(3, Math.round(w / 13)),
      roof = Array.from({ length: 7 }, (_, i) => `L${x + (w * i) / 6} ${top + q() * 34}`).join('')
    return group(
      `rotate(${lean} ${x + w / 2} ${horizon})`,
      shape(
        `M${x} ${horizon + 12}${roof}L${x + w} ${horizon + 12}Z`,
        linear(x, 0, x + w, 0, [0, light(tone, 0.1)], [0.5, tone], [1, dark(tone, 0.5)]),
      ),
      shape(
        many(cols, i =>
          many(Math.floor((horizon - top - 44) / 11), j =>
            q() < 0.4 ? `M${x + 5 + (i * (w - 8)) / cols} ${top + 44 + j * 11}h6v5h-6Z` : '',
          ),
        ),
        ['#ffd07a', '#7af0f0', '#ff8ab8'][seed % 3]!,
        'opacity=".85"',
      ),
      line(`M${x + w * 0.3} ${top + 12}v-26M${x + w * 0.72} ${top + 16}l6-30`, tone, 2.6),
    )
  }
  /** Signs in no alphabet. */
  const sign = (x: number, y: number, w: number, h: number, c: string, seed: number) => {
    const q = dice(seed)
    return (
      glow(x + w / 2, y + h / 2, h * 0.8, c, 0.6) +
      rect(x, y, w, h, '#14082a', 'rx="3"') +
      line(`M${x + 3} ${y + 3}h${w - 6}v${h - 6}h${6 - w}Z`, c, 2.4) +
      line(
        many(Math.floor(h / w), i => {
          const a = x + w * 0.26,
            b = y + w * 0.3 + i * w,
            s = w * 0.48
          return `M${a} ${b + s * q() * 0.4}h${s}M${a + s * (0.3 + q() * 0.4)} ${b}v${s}M${a} ${b + s * (0.7 + q() * 0.3)}h${s}`
        }),
        light(c, 0.5),
        w * 0.08,
      )
    )
  }
  const city =
    many(17, i =>
      tower(i * 60 - 20, 44 + r() * 20, 170 + r() * 90 - Math.abs(i - 10) * -3, '#24306a', i + 30),
    ) +
    tower(96, 84, 70, '#1c1c4c', 3, -2) +
    tower(214, 70, 128, '#241a50', 5) +
    tower(330, 92, 44, '#1a1a48', 7, 1) +
    tower(820, 96, 66, '#1a1644', 8, 3) +
    tower(744, 54, 168, '#241a50', 11, -4) +
    tower(-30, 110, -30, '#120e34', 13) +
    tower(900, 110, -40, '#120e34', 17) +
    sign(190, 126, 26, 136, '#ff3a8a', 4) +
    sign(300, 186, 22, 92, '#3af0e0', 5) +
    sign(438, 120, 24, 128, '#ffb02e', 6) +
    sign(792, 130, 25, 126, '#ff3a5a', 7) +
    sign(52, 190, 28, 112, '#3ab0ff', 8) +
    // A bridge that ends in the air.
    shape(`M-10 262L300 288L318 300L296 306L-10 288Z`, '#120e34') +
    line('M-10 262L300 288', '#6a5ac0', 2.6) +
    many(4, i => shape(`M${30 + i * 76} ${272 + i * 6}h14V${horizon + 8}h-14Z`, '#120e34')) +
    line('M300 290q14 12 12 34M308 298q18 6 26 30', '#120e34', 3)
  const road =
    rect(
      0,
      horizon,
      W,
      H - horizon,
      linear(0, horizon, 0, H, [0, '#1c5a78'], [0.3, '#1c2458'], [1, '#0c0824']),
    ) +
    // Wet asphalt holds every colour of the signs.
    blend(
      'screen',
      0.8,
      rush(
        9,
        26,
        rect(0, 0, W, H, '#000000', 'opacity="0"'),
        many(15, i =>
          rect(
            [30, 64, 180, 204, 300, 436, 452, 560, 600, 640, 680, 720, 790, 806, 900][i]!,
            horizon + 6,
            [26, 16, 22, 14, 20, 18, 12, 30, 40, 56, 40, 26, 22, 14, 20][i]!,
            80 + ((i * 37) % 90),
            ['#3ab0ff', '#ff3a8a', '#3af0e0', '#ffb02e', '#a8fff4'][i % 5]!,
          ),
        ),
      ),
    ) +
    shape(`M560 ${horizon}L570 ${horizon}L380 ${H}H300Z`, '#c8f4ff', 'opacity=".35"') +
    line(
      scatter(9, 26, q => {
        const x = q() * W,
          y = horizon + 20 + q() ** 0.7 * 180,
          s = 10 + (y - horizon) * 0.2
        return `M${x.toFixed()} ${y.toFixed()}l${(s * (q() - 0.3) * 2).toFixed()} ${(s * 0.3).toFixed()}l${(s * q()).toFixed()} ${(s * 0.3).toFixed()}`
      }),
      '#05031a',
      2.6,
      'opacity=".7"',
    )

  // ---- light that has not yet gone out: from the far street round the curve to the tail ----
  const trail = (dy: number, c: string, w: number, a: number) =>
      shape(
        ribbon(
          points(
            `596,${horizon + 3} 400,${345 + dy * 0.1} 120,${356 + dy * 0.3} -140,${392 + dy * 0.7} -40,${440 + dy} 120,${424 + dy} 250,${390 + dy * 0.6}`,
          ),
          [0.6, w * 0.2, w * 0.5, w, w * 1.2, w, w * 0.6],
          60,
        ),
        c,
        `opacity="${a}"`,
      ),
    trails = blend(
      'screen',
      1,
      blur(8, trail(0, '#ff1a3a', 44, 0.9)),
      trail(-10, '#ff3a4a', 11, 0.95),
      trail(-10, '#ffe0d8', 4, 1),
      trail(8, '#ff3a4a', 9, 0.9),
      trail(8, '#ffd0c8', 3, 1),
      trail(22, '#ff7a2e', 4, 0.8),
      trail(-24, '#ff3a9a', 4, 0.7),
    )

  // ---- the machine: ground at 0, axles 330 apart, nose to the right ----
  const wheel = (x: number, k: number) =>
    round(neon, 8, oval(x, -62, 62 * k, 62, '#1a1430')) +
    round({ ...neon, from: 230 }, 6, oval(x, -62, 43 * k, 43, '#c8ccd8')) +
    oval(x, -62, 34 * k, 34, '#3a3458') +
    many(6, i => {
      const a = i * 1.047
      return shape(
        `M${x} -62L${x + Math.cos(a) * 34 * k} ${-62 + Math.sin(a) * 34}L${x + Math.cos(a + 0.4) * 34 * k} ${-62 + Math.sin(a + 0.4) * 34}Z`,
        '#8a8ca8',
      )
    }) +
    round(neon, 3, oval(x, -62, 11 * k, 11, '#ffc83a'))
  const shell = soft(
      '-246,-112! -232,-140 -186,-158 -128,-152 -84,-124 -40,-108 10,-112 52,-150! 84,-200 120,-216 168,-198 214,-160 244,-122! 232,-100 196,-112! 150,-136 108,-112 92,-70 84,-38! 30,-26 -40,-30 -78,-44! -96,-92 -140,-116 -196,-108',
    ),
    machine =
      wheel(-158, 1) +
      wheel(168, 0.86) +
      round(neon, 6, shape(soft('-100,-90! 100,-90! 92,-34 40,-16 -50,-18 -92,-40'), '#2a2448')) +
      line(
        many(6, i => `M${-50 + i * 18} -76v38`),
        '#8a8cb0',
        6,
      ) +
      round(neon, 5, limb('-60,-30 -150,-22 -232,-34', [15, 17, 22], '#a8a4c0')) +
      oval(-234, -34, 6, 9, '#1a0f2a') +
      line('M168-62L128-150', '#a8a4c0', 10) +
      round(neon, 13, shape(shell, red)) +
      clip(
        shell,
        shape(
          soft('-250,-124! -150,-140 -60,-104 30,-100 90,-128! 90,-118! 30,-86 -60,-90 -150,-124 -250,-110!'),
          '#fff0e8',
          'opacity=".9"',
        ),
        line('M60-146Q66-90 40-30M-100-138Q-86-100-78-46', dark(red, 0.55), 3),
        rect(-30, -72, 54, 24, '#ffd04a', 'transform="skewX(-18)"'),
        line('M-44-64h24M-46-56h30', '#1a1430', 4),
        line('M100-80h-36M98-68h-32M94-56h-28', dark(red, 0.6), 5),
      ) +
      // Screen, lamps, tail light.
      round(
        neon,
        4,
        shape(soft('72,-176! 92,-226 134,-240 182,-206 206,-172! 160,-196 120,-198'), '#7af0f0'),
      ) +
      line('M92-214Q130-232 176-200', '#ffffff', 4, 'opacity=".85"') +
      round(neon, 3, shape(soft('-250,-128! -226,-140 -214,-128 -232,-112!'), '#ff8a7a')) +
      glow(-240, -124, 70, '#ff2a3a', 1) +
      shape(soft('206,-152! 240,-124! 226,-112 198,-128'), '#ffffff')

  // ---- the rider: one boot on the road; on his back a capsule ----
  const suit = '#c8182a',
    skin = '#f0b490',
    rider =
      round(neon, 7, limb('-46,-130 50,-128 70,-70', [54, 44, 34], dark(suit, 0.2))) +
      round(neon, 5, limb('42,-214 92,-196 118,-186', [32, 28, 22], dark(suit, 0.2))) +
      round(
        neon,
        12,
        shape(
          soft('-84,-116! -92,-160 -74,-214 -28,-250 22,-256 50,-236 40,-200 14,-168 -8,-124! -40,-104'),
          suit,
        ),
      ) +
      round(neon, 4, shape(soft('-84,-124! -6,-136! -4,-118! -40,-100 -82,-106!'), '#2a2448')) +
      group(
        'translate(-36 -184) rotate(-52) scale(1.08)',
        round(neon, 4, rect(-40, -17, 80, 34, '#fff6ee', 'rx="17"')),
        shape('M0-17H23A17 17 0 0 1 23 17H0Z', '#2f6ae0'),
        line('M-24-8H14', '#ffffff', 4, 'opacity=".9"'),
        line('M0-17V17', '#1a1430', 2.4),
      ) +
      round(neon, 8, limb('20,-230 66,-176 112,-182', [40, 34, 25], suit)) +
      round(neon, 4, oval(118, -184, 14, 12, '#2a2448')) +
      round(neon, 8, limb('-46,-122 44,-110 76,-14', [54, 45, 34], suit)) +
      line('M36-118q20 2 22 20', dark(suit, 0.5), 3) +
      round(
        neon,
        6,
        limb('66,-48 74,-14', [42, 40], '#2a2448'),
        shape(soft('54,-18! 90,-20! 112,-4 114,4! 54,4!'), '#2a2448'),
      ) +
      // He looks away from us, at what stands in the light.
      round(neon, 4, limb('24,-248 38,-272', [30, 29], skin)) +
      round(
        neon,
        7,
        shape(soft('24,-290 30,-322 56,-332 82,-320 88,-300 90,-290 82,-276 60,-264 36,-268'), skin),
      ) +
      round(
        neon,
        7,
        shape(
          soft(
            '14,-276! 4,-304 14,-334! 28,-332! 40,-352! 54,-340! 76,-344! 84,-326! 96,-312! 84,-306! 82,-288! 72,-292! 66,-276! 58,-268! 50,-258! 40,-264! 26,-256!',
          ),
          '#4a2230',
        ),
      ) +
      line('M28-330Q18-304 28-272M46-340Q34-308 44-272M66-338Q62-320 64-300', '#d8889a', 3, 'opacity=".7"') +
      round(neon, 2, oval(60, -290, 6, 9, skin))
  const [gx, gy, k] = [462, 494, 0.98]
  const smoke = patchy(
    { grain: [60, 40], cover: 0.62, edge: 3, seed: 5 },
    many(9, i => haze(140 + i * 66, 488 - (i % 3) * 12, 90, 34, i < 4 ? '#ff9aa8' : '#c8e8f8', 0.85)),
  )
  const sparks = scatter(12, 40, q => {
    const x = 290 - q() * 190,
      y = 494 - q() ** 2 * 110,
      l = 8 + q() * 26
    return line(
      `M${x.toFixed()} ${y.toFixed()}l${(-l).toFixed()} ${(-l * (0.2 + q() * 0.5)).toFixed()}`,
      q() < 0.5 ? '#ffe08a' : '#ffffff',
      1.4 + q() * 2,
    )
  })

  // ---- the small one in the beam ----
  const boy = group(
    'translate(842 480) scale(1.14)',
    haze(20, 4, 60, 7, '#05031a', 0.8),
    round(
      { ...neon, from: 190 },
      4,
      limb('-8,-34 -9,-4', [13, 11], '#a8d0c0'),
      limb('9,-34 10,-4', [13, 11], '#a8d0c0'),
      oval(-11, -2, 11, 5, '#f4f0f0'),
      oval(9, -2, 11, 5, '#f4f0f0'),
    ),
    round(
      { ...neon, from: 190 },
      6,
      shape(soft('-20,-30! -22,-62 -14,-82 0,-86 14,-82 22,-62 20,-30! 0,-24'), '#3a8a7a'),
    ),
    round(
      { ...neon, from: 190 },
      3,
      limb('-14,-74 -36,-70 -50,-84', [12, 10, 9], '#3a8a7a'),
      limb('16,-76 26,-60 24,-42', [12, 10, 9], '#3a8a7a'),
      oval(-53, -88, 5.5, 6, '#c8e0d0'),
      oval(24, -38, 5, 6, '#c8e0d0'),
    ),
    // An old face on a child's head.
    group(
      'translate(-2 -112) scale(-.58 .58)',
      profile({ skin: '#cfe4d8', mouth: 'calm', brow: '#8aa8a4', iris: '#2a4a5a' }),
      line('M22 20q-6 8 -2 18M10-2q-6-4-10 0M16-34q10-4 20 0', '#7a9a94', 3),
      round(
        { ...neon, from: 350 },
        5,
        shape(
          soft('38,-30! 30,-52 0,-62 -34,-50 -52,-16 -44,16! -30,24 -22,8 -20,-10 -6,-16! 10,-34'),
          '#f4fbff',
        ),
      ),
    ),
  )
  return (
    dome +
    city +
    // Rubble rises where the light grows.
    scatter(4, 34, q => {
      const a = q() * 6.3,
        d = 190 + q() * 130,
        s = 3 + q() * 9
      return group(
        `translate(${(640 + Math.cos(a) * d).toFixed()} ${(250 + Math.sin(a) * d * 0.6).toFixed()}) rotate(${(q() * 180).toFixed()})`,
        shape(`M${-s} ${-s * 0.5}L${s * 0.6} ${-s}L${s} ${s * 0.5}L${-s * 0.4} ${s}Z`, '#0f0a30'),
      )
    }) +
    road +
    trails +
    smoke +
    haze(gx, gy + 4, 280, 17, '#05021a', 0.95) +
    blend('screen', 0.6, haze(gx, gy + 22, 230, 16, red, 0.9)) +
    blend('screen', 1, beam([690, 366], [1000, 470], 16, 230, '#d8ffff', 0.85, 6)) +
    boy +
    group(`translate(${gx} ${gy}) rotate(-4) scale(${k})`, machine, rider) +
    glow(686, 352, 120, '#e8ffff', 0.95) +
    oval(684, 354, 12, 9, '#ffffff') +
    sparks +
    rect(0, 0, W, H, radial(560, 300, 760, [0.45, '#06021c', 0], [1, '#06021c', 0.55])) +
    vignette(0.3, '#04011a')
  )
}
