import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  beam,
  blur,
  clip,
  cloud,
  fog,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  shape,
  sky,
  soft,
  stars,
  sun,
  vignette,
} from '../kit.ts'
import { eye, scatter } from '../toon.ts'

const heads: Lamp = { from: [0.75, -0.6], rim: '#fff0a0', shade: '#14203f', edge: 1, depth: 0.5 }

/** From the porch of a haunted house one sees what the ghost sees: a lanky youth runs for a flowered van with a trembling Great Dane in his arms. */
export default function runForTheVan(): string {
  const bare = (x: number, y: number, k: number, c: string) =>
    group(
      `translate(${x} ${y}) scale(${k} ${Math.abs(k)})`,
      shape(
        soft('-16,4! -10,-60 -14,-130 -44,-176! -8,-148 -4,-214! 4,-150 34,-190! 12,-120 10,-50 18,4!'),
        c,
      ),
      line(
        'M-12-128Q-50-140-72-190M-44-160L-84-164M-4-190Q-18-226-8-256M20-160Q54-180 60-230M44-190L82-206M8-90Q40-100 62-90',
        c,
        5,
      ),
    )
  // ---- the yard: gate, graves, fog, a sick moon ----
  const yard =
    sky([0, '#0f2a48'], [0.4, '#2f7a70'], [0.7, '#a8d070']) +
    stars(4, 80, 200) +
    sun(330, 130, 62, '#f4ffc0', '#c8f47a') +
    oval(312, 116, 12, 10, '#d0e48a', 'opacity=".7"') +
    oval(350, 146, 17, 14, '#d0e48a', 'opacity=".7"') +
    cloud(250, 172, 240, '#8ab88a', '#2a5a68', 4, 0.7) +
    cloud(640, 110, 300, '#6aa088', '#1f4a60', 9, 0.6) +
    [
      [300, 92],
      [388, 74],
      [352, 176],
    ]
      .map(([x, y], i) =>
        group(
          `translate(${x} ${y}) scale(${0.7 + i * 0.16})`,
          shape('M0 0Q-14-14-34-8Q-24-2-22 8Q-12 2-4 10L0 16L4 10Q12 2 22 8Q24-2 34-8Q14-14 0 0Z', '#16283f'),
        ),
      )
      .join('') +
    shape(soft('-20,340! 180,316 420,326 700,310 980,330! 980,400! -20,400!'), '#3f6a60') +
    bare(196, 344, 0.9, '#24424f') +
    bare(886, 340, -1.1, '#24424f') +
    bare(520, 330, 0.6, '#345a5c') +
    // Iron fence, half open.
    line('M130 356H410M130 306H410M500 350H960M500 300H960', '#1a3040', 4) +
    many(34, i => {
      const x = 130 + i * 25
      return x > 405 && x < 500
        ? ''
        : line(`M${x} 360V286`, '#1a3040', 4) + shape(`M${x - 5} 290L${x} 274L${x + 5} 290Z`, '#1a3040')
    }) +
    shape(
      soft('-20,364! 200,350 460,352 720,348 980,358! 980,560! -20,560!'),
      linear(0, 350, 0, H, [0, '#8ab070'], [0.3, '#3f6a5a'], [1, '#14263c']),
    ) +
    shape(soft('400,352! 500,352! 620,430 760,560! 240,560! 340,430'), '#b8a878', 'opacity=".55"') +
    [
      [236, 400, 0.9, -6],
      [306, 384, 0.7, 5],
    ]
      .map(([x, y, k, t]) =>
        group(
          `translate(${x} ${y}) rotate(${t}) scale(${k})`,
          lit(heads, 2.4, shape('M-26 0V-46A26 26 0 0 1 26-46V0Z', '#7a9098')),
          line('M0-56V-26M-10-46H10', '#42586a', 4),
        ),
      )
      .join('') +
    fog(390, 60, '#c8f0b0', 0.35)

  // ---- the van: rounded, green and blue, big orange flowers ----
  const flower = (x: number, y: number, s: number) =>
    group(
      `translate(${x} ${y}) scale(${s})`,
      many(5, i => oval(Math.cos(i * 1.257 + 0.3) * 15, Math.sin(i * 1.257 + 0.3) * 15, 12, 12, '#ff8a2a')),
      oval(0, 0, 9, 9, '#ffe06a'),
    )
  const bodywork = soft(
      '-190,-16! -192,-96 -176,-160 -130,-178 90,-178 128,-160 152,-100 184,-84 194,-54 192,-16!',
    ),
    van =
      blur(8, oval(0, 6, 210, 16, '#0a1628', 'opacity=".7"')) +
      lit(
        heads,
        3.4,
        shape(bodywork, linear(0, -178, 0, 0, [0, '#8af0d0'], [0.5, '#3fb8b0'], [1, '#1f6a8a'])),
      ) +
      clip(
        bodywork,
        shape(soft('-200,-74! -120,-88 -40,-60 40,-84 120,-60 200,-76! 200,0! -200,0!'), '#8ad84a'),
        flower(-146, -56, 1.15),
        flower(20, -42, 0.9),
        flower(136, -52, 0.8),
      ) +
      // Side door open: light, and room for two.
      glow(-50, -90, 120, '#ffe08a', 0.8) +
      rect(-96, -152, 92, 128, linear(0, -152, 0, -24, [0, '#fff6c0'], [1, '#ffb85a']), 'rx="8"') +
      rect(-86, -70, 72, 34, '#c8603f', 'rx="8"') +
      rect(-86, -104, 24, 60, '#d8704a', 'rx="8"') +
      lit(heads, 2.4, rect(-186, -154, 76, 130, '#4ac8b8', 'rx="8"')) +
      flower(-148, -84, 1.2) +
      shape(soft('18,-152! 84,-152 110,-136 126,-100! 18,-100!'), '#1f3a5a') +
      line('M36-108L66-146M56-108L86-144', '#a8e8f0', 4, 'opacity=".5"') +
      rect(-160, -192, 220, 8, '#2a5a70', 'rx="4"') +
      many(5, i => rect(-150 + i * 49, -188, 5, 14, '#2a5a70')) +
      [-124, 118]
        .map(
          x =>
            oval(x, -12, 36, 36, '#16203a') + oval(x, -12, 20, 20, '#ffd04a') + oval(x, -12, 9, 9, '#e8602a'),
        )
        .join('') +
      oval(182, -62, 11, 14, '#fffde0') +
      rect(150, -30, 54, 12, '#d8e0e8', 'rx="6"')

  // ---- the runner from behind; the dog looks back over his shoulder straight at us ----
  const coat = '#b8783f',
    dog =
      lit(
        heads,
        3,
        limb('44,-214 84,-196 118,-168', [54, 50, 40], coat),
        limb('108,-176 142,-160 136,-128', [30, 22, 15], coat),
        limb('92,-180 112,-146 96,-122', [28, 20, 15], coat),
        limb('120,-186 156,-206 166,-236', [13, 9, 4], coat),
        limb('20,-232 28,-272 44,-300', [50, 46, 42], coat),
        shape(soft('16,-318 8,-362 18,-380 36,-352'), '#8a5430') +
          shape(soft('68,-326 92,-366 98,-350 84,-312'), '#8a5430'),
        shape(soft('10,-318 20,-352 52,-360 80,-338 84,-304 72,-284 74,-254 52,-238 30,-246 22,-280'), coat),
        shape(soft('26,-284 50,-296 74,-284 76,-258 52,-240 28,-252'), light(coat, 0.25)),
      ) +
      shape(soft('36,-290 50,-297 64,-290 58,-277 42,-277'), '#231a30') +
      eye(36, -316, 14, 0.1, 0.1, '#231a30', 0.3) +
      eye(64, -316, 14, -0.1, 0.1, '#231a30', 0.3) +
      line('M22-338L36-344M66-345L80-338', '#5a3428', 5) +
      shape(soft('34,-266! 42,-260 50,-266 58,-260 66,-266! 62,-248 38,-248'), '#7a2436') +
      shape('M38-265l4 6l4-5l4 5l4-5l4 5l4-6Z', '#ffffff') +
      line('M22-236Q34-222 62-232', '#2a8ad8', 9) +
      oval(94, -206, 10, 8, '#5a3a2c', 'opacity=".7"') +
      oval(74, -224, 6, 5, '#5a3a2c', 'opacity=".7"') +
      oval(108, -182, 6, 5, '#5a3a2c', 'opacity=".7"'),
    shirt = '#7ac03a',
    youth =
      lit(
        heads,
        3,
        limb('-14,-140 -60,-104 -92,-122', [30, 26, 22], '#8a4a3a'),
        shape(soft('-84,-132 -112,-140 -124,-112 -118,-94! -100,-104 -88,-110'), '#2a2038'),
        limb('14,-140 42,-80 26,-20', [31, 27, 22], '#9a5440'),
        shape(soft('12,-22 38,-22 46,0 58,12! 10,12!'), '#2a2038'),
        shape(soft('-32,-130! -34,-190 -42,-234 -14,-250 20,-248 38,-230 34,-180 32,-128! 0,-120'), shirt),
        limb('-34,-228 -70,-196 -44,-168', [25, 22, 18], shirt),
      ) +
      dog +
      lit(
        heads,
        3,
        limb('32,-226 74,-214 98,-196', [25, 22, 18], shirt),
        oval(104, -192, 11, 10, '#ffc89a'),
        limb('-8,-244 -12,-262', [18, 18], '#e8b088'),
        shape(
          soft(
            '-50,-262! -54,-296 -40,-328 -10,-338 18,-326 28,-296 22,-262! 12,-270 2,-250! -10,-262 -20,-246! -32,-262',
          ),
          '#a8683a',
        ),
      ) +
      line('M-30-316Q-38-290-32-262M-8-330Q-12-296-10-262M8-318Q12-290 10-264', '#d8985a', 3)

  // ---- the porch: dark wood, a web, and the sleeve and fingers of whoever lives here ----
  const porch =
    shape(
      `M-20-20H980V560H870V150Q870 40 700 30H260Q90 40 90 150V560H-20Z`,
      linear(0, 0, 0, H, [0, '#15122c'], [1, '#2a2048']),
    ) +
    line('M90 560V150Q90 40 260 30H700Q870 40 870 150V560', '#8ac87a', 4, 'opacity=".8"') +
    line('M66 560V146Q66 20 256 8H704Q894 20 894 146V560', '#3a3060', 5) +
    many(9, i => line(`M-10 ${70 + i * 60}H62M898 ${70 + i * 60}H970`, '#0f0c22', 3)) +
    line(
      'M90 200Q150 170 190 110Q230 60 300 32M92 150L260 34M90 120Q140 110 160 90T210 34M110 74L180 130M130 54L150 190',
      '#d8f0d0',
      1.8,
      'opacity=".55"',
    ) +
    line('M166 122V206', '#d8f0d0', 1.6, 'opacity=".6"') +
    oval(166, 214, 8, 10, '#0f0c22') +
    line('M158 208l-10-6M158 214h-12M158 220l-10 6M174 208l10-6M174 214h12M174 220l10 6', '#0f0c22', 2.4) +
    shape('M-20 516H980V560H-20Z', '#15122c') +
    line('M-20 516H980', '#8ac87a', 3, 'opacity=".6"')
  const finger = (d: string, w: number[]) => limb(d, w, '#a8f0c0')
  const ghost = lit(
    { ...heads, from: [-0.7, -0.7], rim: '#e8ffe0', shade: '#2a6a78' },
    3,
    shape(
      soft('980,330! 900,330 850,356 826,384 840,430 870,440 850,470 900,470 890,510 940,500 980,540!'),
      '#78d8b0',
    ),
    finger('842,392 800,372 768,380', [28, 20, 9]),
    finger('838,402 784,404 752,424', [28, 20, 9]),
    finger('842,418 796,436 774,462', [27, 20, 9]),
    finger('856,374 824,338 800,334', [26, 19, 9]),
  )
  return (
    yard +
    beam([800, 400], [960, 420], 20, 120, '#fff6b0', 0.6, 8) +
    group('translate(640 440) scale(1.02)', van) +
    blur(7, oval(352, 506, 110, 12, '#0a1628', 'opacity=".6"')) +
    group('translate(344 492) scale(1.08)', youth) +
    // Dust and sweat fly behind them.
    scatter(6, 9, r =>
      oval(190 + r() * 90, 478 + r() * 30, 9 + r() * 14, 7 + r() * 8, '#d8e0b0', 'opacity=".5"'),
    ) +
    line('M470 118l12-16M488 138l18-8M452 108l2-18', '#e8fff0', 4) +
    porch +
    ghost +
    vignette(0.4, '#0a0a20')
  )
}
