import { nearEye } from '../faces.ts'
import { type Glow, haze, round } from '../form.ts'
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
  mix,
  oval,
  points,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { rough } from '../surface.ts'

const lamp: Glow = { from: 270, sun: '#fffbe8', shade: '#2a1040', lit: 0.85, dim: 0.85 },
  ring = (r: number, hole: number) =>
    `M${-r} 0A${r} ${r} 0 1 0 ${r} 0A${r} ${r} 0 1 0 ${-r} 0ZM${-hole} 0A${hole} ${hole} 0 1 1 ${hole} 0A${hole} ${hole} 0 1 1 ${-hole} 0Z`

/** A bagel as black as night, 500 wide around 0, 0, with every seed there is. */
function bagel(): string {
  const r = dice(8),
    at = (d: number, a: number) => [Math.cos(a) * d, Math.sin(a) * d] as const
  return (
    rough(
      { grain: 46, height: 0.5 },
      round(
        { ...lamp, sun: '#d8a0ff', lit: 0.9 },
        26,
        shape(ring(250, 104), '#2a1a34', 'fill-rule="evenodd"'),
      ),
    ) +
    many(250, i => {
      const [x, y] = at(122 + Math.sqrt(r()) * 112, r() * 6.283),
        turn = r() * 180
      const seed = [
        oval(0, 0, 8, 4.4, '#ffe8b8') + line('M-4-1L3-2', '#ffffff', 1.4), // sesame
        oval(0, 0, 3.2, 3.2, '#7a68a0'), // poppy
        rect(-5, -4, 10, 8, '#ffffff', 'rx="2"'), // salt
        shape(soft('-11,-3 0,-6 11,-2 4,4 -8,4'), '#e8a048'), // onion
      ][i % 4]!
      return group(`translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed()})`, seed)
    })
  )
}

/** A raised hand, its wrist at 0, 0, whose fingers are sausages with mustard. */
const sausages = () => {
  const skin = '#f0bc94',
    finger = (x: number, y: number, turn: number, l: number) =>
      group(
        `translate(${x} ${y}) rotate(${turn})`,
        round(lamp, 8, rect(-18, -l, 36, l + 14, '#d8502c', 'rx="18"')),
        many(3, i => line(`M-12 ${-l * 0.25 - i * l * 0.2}l22-9`, '#7a1c1c', 4, 'opacity=".55"')),
        line(`M-2 ${-l + 16}q11 9 0 18t0 18t0 18t0 18${l > 150 ? 't0 18' : ''}`, '#ffd83a', 6),
        line(`M-10 ${-l + 18}V${-l * 0.5}`, '#ffd0b0', 4, 'opacity=".7"'),
      )
  return (
    finger(-48, -96, -15, 134) +
    finger(-16, -110, -5, 158) +
    finger(18, -110, 5, 152) +
    finger(50, -92, 16, 124) +
    round(
      lamp,
      13,
      shape(soft('-34,60! -38,0 -66,-46 -70,-96 -36,-118 0,-122 36,-116 68,-92 66,-46 40,0 36,60!'), skin),
    ) +
    line(
      'M-44-66Q-10-84 44-74M-40-40Q0-44 30-8M-34-84Q-50-40-20 10',
      mix(skin, '#8a3044', 0.5),
      3,
      'opacity=".5"',
    ) +
    finger(-46, -40, -56, 104)
  )
}

/** A tired woman with a wobbly eye stuck on her forehead looks up at it; a huge black bagel hangs behind her like a halo, and her fingers are sausages. */
export default function allOfIt(): string {
  const r = dice(2022),
    skin = '#f0bc94',
    hair = '#241a28',
    fold = mix(skin, '#8a3044', 0.5)
  // Splinters of other worlds fly out of the middle.
  const colors = ['#ff7ab0', '#5ac8e8', '#ffc84a', '#9a6af0', '#5ad8a0', '#ff8a5a', '#3a7ae0', '#f0e8ff'],
    shards = many(28, i => {
      const a = (i / 28) * 6.283 + r() * 0.08,
        b = a + 0.2,
        c = colors[(i * 3) % 8]!,
        at = (t: number, d: number) => [480 + Math.cos(t) * d, 250 + Math.sin(t) * d] as [number, number],
        far = at(a + 0.1, 620)
      return (
        shape(
          poly([at(a, 150), at(a - 0.02, 700), at(b + 0.03, 700), at(b, 150)]),
          linear(480, 250, far[0], far[1], [0, '#ffffff'], [0.45, light(c, 0.2)], [1, dark(c, 0.2)]),
        ) + line(`M${at(a, 200).join(' ')}L${at(a - 0.02, 700).join(' ')}`, '#ffffff', 3, 'opacity=".8"')
      )
    })
  const slips = many(22, () => {
    const a = r() * 6.283,
      d = 290 + r() * 230,
      s = 0.6 + (d - 290) / 300
    return group(
      `translate(${(480 + Math.cos(a) * d).toFixed(1)} ${(250 + Math.sin(a) * d * 0.75).toFixed(1)}) rotate(${(a * 57 + 60).toFixed()}) scale(${s.toFixed(2)})`,
      round(lamp, 2, shape(soft('-15,-30! 0,-26 15,-30! 17,0 13,32! 0,28 -15,32! -18,0'), '#fffdf4')),
      many(5, k => line(`M-9 ${-18 + k * 8}H${3 + (k % 3) * 3}`, '#a89ab0', 2)),
    )
  })
  const head = both('0,-146 56,-138 104,-96 122,-30 120,40 104,104 70,154 30,180 0,184')
  return (
    rect(0, 0, 960, 540, '#f4ecff') +
    shards +
    slips +
    blur(
      16,
      group('translate(480 262)', shape(ring(256, 100), '#3a1060', 'fill-rule="evenodd" opacity=".5"')),
    ) +
    group('translate(480 250) scale(.96)', bagel()) +
    glow(480, 246, 210, '#ffffff', 0.95) +
    // ---- she ----
    group(
      'translate(480 362) scale(.93)',
      round(lamp, 16, shape(both('0,170 60,176 130,200 210,236 240,320! 0,320!'), '#c8303c')) +
        round(lamp, 9, shape(both('0,130 52,130 58,196 0,214'), mix(skin, '#7a3f4a', 0.22))),
      round(lamp, 14, shape(both('0,-178 72,-166 128,-112 146,-30 142,60 124,120 90,150 0,150'), hair)),
      round(lamp, 6, oval(-124, 26, 14, 28, skin), oval(124, 26, 14, 28, skin)),
      round(lamp, 18, shape(head, skin)),
      haze(-68, 84, 40, 28, '#e8586a', 0.25),
      haze(68, 84, 40, 28, '#e8586a', 0.25),
      [-1, 1]
        .map(s =>
          group(
            `translate(${s * 55} 26) scale(.78)`,
            nearEye(s as 1 | -1, { iris: '#4a2c24', hair, skin, look: [0, -1.5] }),
          ),
        )
        .join(''),
      line(
        'M-84 62Q-56 74-24 60M84 62Q56 74 24 60M-92 76Q-66 88-36 78M92 76Q66 88 36 78',
        fold,
        2.4,
        'opacity=".5"',
      ),
      round(lamp, 5, shape(both('0,30 9,60 22,88 12,100 0,102'), light(skin, 0.05))),
      line('M-14 100Q0 108 14 100', fold, 3),
      shape(soft('-32,134! -10,126 0,129 10,126 32,134! 12,146 -12,146'), '#c85a5a'),
      line('M-32 134Q0 140 32 134', dark('#a03040', 0.2), 2.6),
      // Hair parted in the middle, the first grey in it.
      [-1, 1]
        .map(s =>
          group(
            `scale(${s} 1)`,
            round(
              lamp,
              8,
              shape(
                soft('-2,-182! 66,-172 128,-118 148,-34 136,20! 122,-10 108,-64 70,-108 20,-134 -2,-140!'),
                hair,
              ),
            ),
          ),
        )
        .join(''),
      many(26, i => {
        const side = i % 2 ? 1 : -1,
          k = (i >> 1) / 12
        return line(
          `M${side * 3} ${-180 + k * 36}Q${side * (50 + k * 6)} ${-176 + k * 46} ${side * (104 - k * 8)} ${-112 + k * 44}T${side * (144 - k * 18)} ${10 - k * 20}`,
          [4, 5, 13, 16].includes(i) ? '#e8e0f0' : '#7a6884',
          2.4,
          'opacity=".5"',
        )
      }),
      // The eye that sees more.
      oval(3, -68, 46, 46, '#5a2040', 'opacity=".4"'),
      round({ ...lamp, lit: 0.4, dim: 0.5 }, 6, oval(0, -74, 46, 46, '#ffffff')),
      `<circle cx="0" cy="-74" r="45" fill="none" stroke="#b8b0c8" stroke-width="3"/>`,
      oval(9, -60, 25, 25, radial(2, -70, 30, [0, '#3a3448'], [1, '#0a0810'])),
      oval(0, -72, 7, 6, '#ffffff', 'opacity=".9"'),
    ) +
    // ---- her hands ----
    [-1, 1]
      .map(s =>
        group(
          `translate(${480 + s * 296} 434) scale(${s} 1) rotate(7)`,
          sausages(),
          round(lamp, 14, shape(ribbon(points('60,190 26,110 0,40'), [120, 96, 78], 16), '#c8303c')),
          round(lamp, 5, rect(-42, 30, 84, 20, '#8a1c34', 'rx="8"')),
        ),
      )
      .join('') +
    vignette(0.3, '#2a1040')
  )
}
