import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { patchy, rough } from '../surface.ts'

/** In a quarry a rider in black armour, with a grasshopper's helmet and glowing red eyes, slides his green motorcycle sideways to a halt between two monsters; a fireball rolls up behind him. */
export default function brakeBeforeTheMonsters(): string {
  const r = dice(1987),
    // The fire stands behind him: edges burn, fronts stay dark.
    fire: Glow = { from: 285, sun: '#ffb04a', shade: '#0c1018', lit: 1, dim: 0.7 },
    shell = '#26323a'
  const twice = (draw: (s: number) => string) => draw(-1) + draw(1)

  const wheel =
    round(fire, 7, oval(0, -82, 32, 82, '#1a1c24')) +
    clip(
      'M-32-82a32 82 0 1 0 64 0a32 82 0 1 0-64 0Z',
      many(13, i => line(`M${i % 2 ? -30 : -6} ${-154 + i * 12}l36 ${i % 2 ? 9 : -9}`, '#07090e', 5)),
    ) +
    twice(
      s =>
        round(
          fire,
          3,
          shape(ribbon(points(`${s * 39},-78 ${s * 41},-136 ${s * 34},-200`), [14, 15, 17], 10), '#8a98a0'),
        ) +
        oval(s * 40, -80, 10, 10, '#c8d4d8') +
        oval(s * 40, -80, 4, 4, '#3c4c52'),
    ) +
    round(fire, 5, shape(both('0,-176 24,-170 37,-140 38,-104! 28,-116 22,-138 0,-144'), '#257a42'))
  // The machine has a face of its own: a green hood, a dark screen, two lamps, slits for air.
  const cowl =
    round(
      fire,
      10,
      shape(both('0,-272 36,-266 62,-246 82,-206! 74,-172 44,-152 30,-136! 0,-132'), '#2f8a4c'),
    ) +
    shape(
      both('0,-272 30,-264 50,-234! 24,-218 0,-214'),
      linear(0, -272, 0, -210, [0, '#0c1c20'], [1, '#5a8a90']),
    ) +
    line('M-34-244Q-18-262 6-264M-26-234Q-14-246 4-248', '#d8fff0', 3, 'opacity=".55"') +
    line('M0-212V-172', '#12442c', 4) +
    shape(both('0,-168 26,-166 18,-142! 0,-140'), '#0a1418') +
    line('M-20-160H20M-17-152H17', '#5a6c70', 2.4) +
    twice(
      s =>
        glow(s * 46, -192, 80, '#ffe27a', 0.75) +
        shape(
          soft(`${s * 20},-186! ${s * 38},-208 ${s * 70},-212! ${s * 68},-186 ${s * 44},-174`),
          '#0a1418',
        ) +
        shape(
          soft(`${s * 26},-187! ${s * 40},-204 ${s * 66},-207! ${s * 63},-188 ${s * 44},-178`),
          radial(s * 48, -194, 24, [0, '#fffdf0'], [0.5, '#ffe890'], [1, '#ff9a3a']),
        ),
    ) +
    twice(s => line(`M${s * 58}-256Q${s * 74}-290 ${s * 96}-300`, '#257a42', 4.4))

  // Helmet: two great eyes of many small ones, a lamp on the brow, feelers, a jaw of plates.
  const faceted = soft('7,-2! 10,-34 30,-50 48,-34 50,-4 36,22 18,26 8,14')
  const eyes = twice(s =>
    group(
      `scale(${s} 1)`,
      glow(30, -12, 66, '#ff2a20', 0.7),
      shape(faceted, radial(26, -22, 56, [0, '#ff8a5a'], [0.35, '#f0281c'], [1, '#7a0814'])),
      clip(
        faceted,
        many(9, j =>
          many(
            7,
            i =>
              `<path d="M${(i * 8 + (j % 2) * 4).toFixed()} ${-52 + j * 9}l4 2.4v4.6l-4 2.4l-4-2.4v-4.6Z" fill="none" stroke="#7a0814" stroke-width=".9" opacity=".8"/>`,
          ),
        ),
        oval(22, -32, 9, 6, '#fff0d8', 'opacity=".75"'),
      ),
      line(faceted, '#0a0c12', 2.6),
    ),
  )
  const helmet =
    twice(s =>
      round(
        fire,
        2,
        shape(ribbon(points(`${s * 10},-56 ${s * 22},-88 ${s * 44},-112`), [7, 5, 2.4], 10), '#c8d4d8'),
      ),
    ) +
    round(fire, 9, shape(both('0,-66 26,-62 50,-42 58,-8 52,26 36,54 14,66 0,68'), shell)) +
    shape(both('0,26 16,30 34,38! 27,54 10,63 0,64'), linear(0, 26, 0, 64, [0, '#a8b4b4'], [1, '#4a585c'])) +
    line(
      'M0 28V62M-9 30L-7 61M9 30L7 61M-18 33L-15 57M18 33L15 57M-27 37L-23 51M27 37L23 51',
      '#161e24',
      2.4,
    ) +
    eyes +
    line('M0-62V20', '#0a0c12', 3) +
    glow(0, -44, 20, '#ffe27a', 0.9) +
    oval(0, -44, 4.4, 6, '#fff6c0')

  const limb = (at: string, w: number[], c = shell) =>
    round(fire, 6, shape(ribbon(points(at), w, 22, true), c))
  const rider =
    twice(
      s =>
        limb(`${s * 26},-206 ${s * 84},-196 ${s * 74},-140 ${s * 62},-92`, [50, 46, 36, 26]) +
        limb(`${s * 74},-126 ${s * 66},-96`, [38, 32], '#3c4c52') +
        round(
          fire,
          4,
          shape(soft(`${s * 44},-70! ${s * 52},-98 ${s * 76},-98 ${s * 92},-76 ${s * 90},-66!`), '#12161c'),
        ),
    ) +
    round(fire, 12, shape(both('0,-352 26,-350 70,-340 84,-318 66,-262 50,-210 0,-204'), shell)) +
    // Breastplate and belly like an insect's, brighter at the joints.
    shape(
      both('0,-336 40,-334 62,-320 52,-292 24,-276 0,-272'),
      linear(0, -336, 0, -272, [0, '#4a5c62'], [1, '#182026']),
    ) +
    many(3, i =>
      shape(
        both(
          `0,${-268 + i * 18} ${34 - i * 4},${-272 + i * 18} ${32 - i * 4},${-258 + i * 18} 0,${-254 + i * 18}`,
        ),
        '#7a8a60',
      ),
    ) +
    line('M0-334V-274M-50-326Q-28-318 0-320Q28-318 50-326', '#0a0c12', 2.6) +
    twice(
      s =>
        limb(`${s * 72},-324 ${s * 118},-296 ${s * 128},-250 ${s * 100},-226`, [44, 40, 32, 24]) +
        round(
          fire,
          6,
          shape(
            soft(`${s * 50},-344 ${s * 84},-350 ${s * 106},-322 ${s * 98},-300 ${s * 70},-308`),
            '#3c4c52',
          ),
        ) +
        limb(`${s * 126},-262 ${s * 104},-230`, [36, 30], '#3c4c52'),
    ) +
    group('translate(0 -406) rotate(7)', helmet)
  const bars =
    line('M-112-222Q-60-236 0-226Q60-236 112-222', '#0a0c12', 9) +
    line('M-112-224Q-60-238 0-228Q60-238 112-224', '#a8b8bc', 2.4) +
    twice(
      s =>
        round(
          fire,
          4,
          shape(
            soft(
              `${s * 82},-240 ${s * 104},-242 ${s * 114},-228 ${s * 108},-212 ${s * 86},-212 ${s * 78},-226`,
            ),
            '#12161c',
          ),
        ) + many(3, i => line(`M${s * (86 + i * 8)}-236v18`, '#3c4c52', 2)),
    )

  // One has the arms and eyes of a spider, the other horns and a claw like a crab's; we look over their shoulders.
  const hide = (at: string, c: string, seed: number) =>
    round(
      { ...fire, from: 330, lit: 1.1 },
      13,
      rough({ grain: 26, height: 0.8, from: 300, seed }, shape(soft(at), c)),
    )
  const spider =
    [
      [60, 250, 150, 150, 236, 178],
      [30, 320, 150, 250, 226, 282],
    ]
      .map(
        ([a, b, c, d, e, f], i) =>
          round(
            fire,
            6,
            shape(
              ribbon(
                [
                  [a!, b!],
                  [c!, d!],
                  [e!, f!],
                ],
                [44, 34, 17],
                18,
                true,
              ),
              '#3a2440',
            ),
          ) +
          [-34, 0, 34]
            .map(t =>
              group(
                `translate(${e} ${f}) rotate(${t + 12 - i * 14})`,
                round(fire, 3, shape('M-4-8Q22-14 50 4Q24 4-4 8Z', '#d8c8a0')),
              ),
            )
            .join(''),
      )
      .join('') +
    hide('-60,560! -60,250 -20,214 60,220 130,290 160,400 176,560!', '#34203c', 3) +
    hide('-30,250 -34,180 6,140 60,146 92,190 84,250 40,270', '#42284a', 5) +
    many(5, i => shape(`M${-16 + i * 22} ${160 - Math.sin(i * 0.8) * 16}l${-8 + i * 5}-44l14 38Z`, '#241428'))
  const crab =
    hide('1020,560! 1020,230 960,206 890,220 840,290 818,400 800,560!', '#203844', 7) +
    round(fire, 8, shape(ribbon(points('900,318 780,338 752,250'), [66, 56, 40], 20, true), '#27444e')) +
    hide('856,312 872,266 920,254 960,290 950,350 900,362 866,350', '#27444e', 15) +
    group(
      'translate(752 248) rotate(-16)',
      hide(
        '-30,14! -48,-30 -40,-86 -14,-118! -12,-70 4,-44! 20,-72 40,-110! 52,-60 40,-8 20,16!',
        '#a8402c',
        9,
      ),
    ) +
    hide('866,240 862,170 900,136 960,140 990,190 980,250 920,262', '#27444e', 11) +
    [
      [884, 150, -34],
      [930, 138, 4],
    ]
      .map(([x, y, t]) =>
        group(
          `translate(${x} ${y}) rotate(${t})`,
          round(fire, 4, shape('M-14 6Q-16-40 6-78Q10-36 14 6Z', '#d8c8a0')),
        ),
      )
      .join('')
  return (
    sky([0, '#2c4a4c'], [0.3, '#6a7a5c'], [0.6, '#d89a50']) +
    // Terraces of the quarry.
    [
      ['-20,330! -20,120 90,104 210,130! 236,200 330,216! 350,330!', '#7a6a4c'],
      ['980,330! 980,90 880,100 770,84! 740,190 640,206! 610,330!', '#8a7450'],
    ]
      .map(([at, c], i) =>
        rough(
          { grain: [120, 18], height: 1, from: i ? 200 : 340, seed: 4 + i },
          shape(soft(at!), linear(0, 90, 0, 330, [0, c!], [1, dark(c!, 0.25)])),
        ),
      )
      .join('') +
    glow(480, 200, 430, '#ff8a2a', 0.9) +
    cloud(480, 330, 520, '#ff9a3a', '#7a2c20', 3) +
    cloud(420, 250, 330, '#ffb84a', '#c04a20', 5) +
    cloud(560, 190, 270, '#ffd070', '#e0641c', 8) +
    cloud(480, 250, 210, '#fff6c8', '#ffb040', 11) +
    many(34, () => {
      const [a, d] = [Math.PI * (1 + r()), 130 + r() * 260],
        s = 2 + r() * 6
      return group(
        `translate(${(480 + Math.cos(a) * d).toFixed()} ${(270 + Math.sin(a) * d * 0.8).toFixed()}) rotate(${(r() * 180).toFixed()})`,
        shape(
          `M${-s}-2L${s * 0.6} ${-s * 0.7}L${s} ${s * 0.5}L${-s * 0.4} ${s * 0.8}Z`,
          r() < 0.5 ? '#4a2c24' : '#ffd88a',
        ),
      )
    }) +
    rough(
      { grain: [90, 34], height: 0.34, from: 270, seed: 2 },
      rect(0, 320, 960, 220, linear(0, 320, 0, 540, [0, '#f0b060'], [0.4, '#b0814c'], [1, '#4c3c34'])),
    ) +
    // The skid mark.
    shape(soft('690,336! 560,380 530,440 560,510! 500,516! 470,440 520,376'), '#3c2c2a', 'opacity=".55"') +
    blur(9, oval(500, 508, 150, 16, '#1c1418', 'opacity=".7"')) +
    patchy(
      { grain: 70, cover: 0.62, edge: 2.4, seed: 12 },
      haze(690, 440, 230, 110, '#ffe0a8', 0.95) + haze(400, 480, 150, 60, '#ffe0a8', 0.7),
    ) +
    group('translate(528 510) rotate(-13) scale(.98)', wheel, rider, bars, cowl) +
    patchy({ grain: [80, 50], cover: 0.6, edge: 2, seed: 6 }, haze(600, 512, 240, 56, '#ffe9c0', 0.95)) +
    many(46, () => {
      const t = r(),
        s = 1.4 + r() * 4
      return oval(
        560 + t * 240,
        506 - Math.sin(t * 2.6) * (40 + r() * 90),
        s,
        s * 0.8,
        light('#b0814c', r() * 0.7),
      )
    }) +
    spider +
    crab +
    vignette(0.46, '#0c1014')
  )
}
