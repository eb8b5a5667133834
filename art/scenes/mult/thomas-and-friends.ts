import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  poly,
  radial,
  rect,
  shape,
  sky,
  soft,
  stars,
  sun,
  vignette,
} from '../kit.ts'
import { both, pair } from '../props.ts'
import { rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const lamp: Glow = { from: 250, sun: '#ffe2a0', shade: '#0c1238', lit: 0.75, dim: 0.85 },
  brass = '#e8b04a'

/** A little engine from the front, 200 wide, on its rails at y = 0. It has no face; its nightcap and blanket say that it sleeps. */
const engine = (color: string, cap: string, quilt: string[], tip: 1 | -1) => {
  const blanket = soft(
    '-104,-86! -60,-94 0,-90 60,-94 104,-86! 110,-40 100,-14 60,-20 20,-8 -20,-18 -62,-8 -100,-18 -110,-44',
  )
  return (
    blur(6, oval(0, 2, 110, 10, '#080c24', 'opacity=".8"')) +
    pair(() => round(lamp, 4, rect(54, -34, 22, 38, '#3a3650', 'rx="4"'))) +
    // Cab behind, then boiler with its door.
    round(lamp, 8, shape(both('0,-252 60,-248 92,-232! 92,-70! 0,-70!'), dark(color, 0.2))) +
    pair(() => shape(soft('62,-222! 84,-214! 84,-176! 68,-170!'), '#ffd88a')) +
    round(lamp, 12, oval(0, -152, 76, 76, color)) +
    `<circle cx="0" cy="-152" r="74" fill="none" stroke="${brass}" stroke-width="5"/>` +
    round(lamp, 10, oval(0, -152, 58, 58, '#46425e')) +
    line('M-56-168H40M-56-136H40', '#2a2640', 7) +
    round(lamp, 3, oval(0, -152, 11, 11, brass)) +
    line('M0-152L22-130', brass, 6) +
    many(12, i => oval(Math.cos(i * 0.5236) * 51, -152 + Math.sin(i * 0.5236) * 51, 2.6, 2.6, '#9a94b8')) +
    // Buffers stick out under the blanket.
    round(lamp, 6, rect(-108, -76, 216, 34, '#b8443c', 'rx="5"')) +
    pair(() => round(lamp, 5, oval(76, -56, 22, 22, '#8a88a8')) + oval(76, -56, 13, 13, '#b8b8d0')) +
    round(
      lamp,
      7,
      clip(
        blanket,
        many(50, i =>
          rect(
            -120 + (i % 10) * 24,
            -98 + Math.floor(i / 10) * 20,
            24,
            20,
            quilt[(i + Math.floor(i / 10)) % quilt.length]!,
          ),
        ),
        line(
          many(10, i => `M${-120 + i * 24}-98V0`) + many(5, i => `M-120 ${-98 + i * 20}H120`),
          '#fff4dc',
          1.4,
          'stroke-dasharray="4 4" opacity=".8"',
        ),
      ),
    ) +
    // Chimney with a nightcap.
    round(lamp, 5, shape('M-20-222H20L24-286H-24Z', '#46425e')) +
    group(
      `scale(${tip} 1)`,
      round(
        lamp,
        7,
        shape(soft('-32,-278! -30,-318 -6,-346 30,-350 62,-330 74,-292! 54,-312 36,-306 32,-278!'), cap),
      ),
      line('M-29-300Q0-312 32-296M-18-328Q10-334 40-308', '#fff4dc', 6, 'opacity=".85"'),
      round(lamp, 4, rect(-37, -290, 74, 18, '#fff4dc', 'rx="9"')),
      round(lamp, 4, oval(75, -284, 13, 13, '#fff4dc')),
    )
  )
}

/** Night in an engine shed: three little engines sleep side by side, each with a nightcap on its chimney and a patchwork blanket over its buffers, and the lantern that lit them to bed stands between the rails. */
export default function goodNightEngines(): string {
  const arch = (x: number) => `M${x - 136} 452V190Q${x - 136} 74 ${x} 74T${x + 136} 190V452Z`,
    bays = [176, 480, 784],
    // A cloud of breath: shaded folds first, bright ones on them.
    puff = (x: number, y: number, s: number) =>
      many(10, i => {
        const a = i * 2.4,
          d = i < 6 ? s * 0.75 : s * 0.4,
          size = s * (0.5 + (i % 3) * 0.1)
        return oval(
          x + Math.cos(a) * d * 1.25,
          y + Math.sin(a) * d * 0.6 - (i < 6 ? 0 : s * 0.2),
          size,
          size * 0.86,
          i < 6 ? '#98a6dc' : '#dfe6ff',
        )
      })
  return (
    sky([0, '#101a52'], [0.3, '#2a4090'], [1, '#2a4090']) +
    stars(9, 90, 70) +
    sun(330, 15, 10, '#fff4cc', '#a8c0ff') +
    // ---- shed ----
    rough({ grain: [90, 40], height: 0.35, from: 250, seed: 7 }, shape('M-10 52H970V460H-10Z', '#8a5868')) +
    line(
      many(21, i => `M0 ${56 + i * 20}H960${many(17, k => `M${k * 60 + (i % 2) * 30} ${56 + i * 20}v20`)}`),
      '#5a3450',
      1.6,
      'opacity=".6"',
    ) +
    shape('M-10 30H970V56H-10Z', '#3c3264') +
    line('M0 57H960', '#c8a0a8', 3, 'opacity=".5"') +
    bays
      .map(
        x =>
          many(15, i => {
            const [a, b] = [Math.PI + (i * Math.PI) / 15, Math.PI + ((i + 0.9) * Math.PI) / 15],
              at = (t: number, d: number): [number, number] => [
                x + Math.cos(t) * (136 + d),
                190 + Math.sin(t) * (116 + d),
              ]
            return shape(poly([at(a, 0), at(b, 0), at(b, 24), at(a, 24)]), i % 2 ? '#d09a88' : '#b87c78')
          }) +
          shape(arch(x), linear(0, 80, 0, 452, [0, '#141638'], [1, '#3a2c58'])) +
          clip(
            arch(x),
            line(
              many(7, i => `M${x - 130 + i * 44} 74V452`),
              '#0c0e2c',
              3,
              'opacity=".6"',
            ),
            haze(x, 330, 170, 160, '#ffb868', 0.34),
          ),
      )
      .join('') +
    // ---- floor with three tracks ----
    rect(0, 450, 960, 90, linear(0, 450, 0, 540, [0, '#6a4c68'], [1, '#1c1840'])) +
    haze(330, 500, 330, 40, '#ffc878', 0.55) +
    bays
      .map(x => {
        const spread = (x - 480) * 0.22
        return (
          many(5, i =>
            line(
              `M${x - 84 - i * 7 + spread * i * 0.2} ${456 + i * i * 4 + i * 3}H${x + 84 + i * 7 + spread * i * 0.2}`,
              '#3a2444',
              6 + i * 1.4,
            ),
          ) +
          [-1, 1]
            .map(
              s =>
                line(`M${x + s * 62} 450L${x + s * 88 + spread} 544`, '#c8c8e4', 6) +
                line(`M${x + s * 62 + 2} 450L${x + s * 88 + spread + 2} 544`, '#5a5884', 2),
            )
            .join('')
        )
      })
      .join('') +
    group(
      'translate(176 462) scale(.98)',
      engine('#8a4a9a', '#4aa8a0', ['#e88a6a', '#f0c878', '#7a9ac8'], -1),
    ) +
    group(
      'translate(784 462) scale(.98)',
      engine('#3f9a7c', '#d85a5a', ['#a87ac8', '#e8a0b0', '#f0d898'], 1),
    ) +
    group(
      'translate(480 470) scale(1.12)',
      engine('#2f7ad0', '#d8483a', ['#5aa89a', '#f4dca0', '#d8705a'], 1),
    ) +
    // They breathe: small clouds out of the caps.
    [
      [96, 116, 12],
      [76, 86, 17],
      [50, 50, 23],
      [590, 112, 12],
      [616, 82, 18],
      [650, 44, 25],
      [868, 118, 11],
      [892, 88, 16],
      [920, 54, 21],
    ]
      .map(([x, y, s]) => puff(x!, y!, s!))
      .join('') +
    // ---- lantern ----
    glow(330, 462, 170, '#ffc060', 0.9) +
    round(lamp, 4, shape('M306 514H354L348 504H312Z', '#7a3a44')) +
    shape(
      soft('314,504! 310,470 318,446! 342,446! 350,470 346,504!'),
      radial(330, 478, 40, [0, '#ffffff'], [0.5, '#ffe690'], [1, '#ff9a3a']),
    ) +
    line('M316 504V448M344 504V448M310 476H350', '#7a3a44', 3) +
    round(lamp, 4, shape('M310 448H350L340 434H320Z', '#7a3a44')) +
    line('M314 444Q330 404 346 444', '#7a3a44', 3.4) +
    scatter(45, 20, r =>
      oval(230 + r() * 200, 340 + r() * 150, 1.4, 1.4, light('#ffc060', 0.4), 'opacity=".7"'),
    ) +
    vignette(0.45, '#080c2c')
  )
}
