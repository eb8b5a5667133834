import { type Glow, haze, relief, round } from '../form.ts'
import {
  blur,
  clip,
  dice,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  type Pt,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { scatter, spark } from '../toon.ts'

const stage: Glow = { from: 250, sun: '#ffe6d8', shade: '#3a1448', lit: 0.7, dim: 0.75 },
  skin = '#e8a87c',
  frame = '#d8283c',
  pair = (draw: (s: 1 | -1) => string) => draw(-1) + draw(1)

/** A model on the catwalk, 200 high, her feet at 0, 0. */
const model = (dress: string, hair: string, s: 1 | -1) =>
  group(
    `scale(${s} 1)`,
    line('M-6-92L-16-46L-10-2M6-92L16-50L26-6', '#d8946c', 9),
    shape('M-14-4L-6-2L-2 4H-16ZM22-8L32-6L36 0H22Z', '#2a1430'),
    shape(soft('-13,-152! 13,-152! 11,-118 20,-88 30,-52! 4,-62 -24,-46! -18,-88 -11,-118'), dress),
    line('M12-148Q34-128 20-106M-12-148Q-30-122-26-96', '#d8946c', 7),
    line('M0-158V-150', '#d8946c', 8),
    oval(0, -174, 11, 14, '#e0a078'),
    shape(soft('-12,-170! -14,-186 0,-194 14,-186 12,-172! 22,-150 8,-160! 12,-178 0,-184 -10,-178'), hair),
  )

/** So near that she fills the picture: a secretary with a heavy fringe, thick red glasses and braces smiles shyly, a pencil behind her ear; a whole fashion show with its slim models and flashes is mirrored in her lenses. */
export default function fashionInHerGlasses(): string {
  const r = dice(1999),
    hair = '#241820'
  // ---- what stands before her ----
  const lens = both('0,-92 56,-90 106,-66 122,-10 108,56 62,88 0,90'),
    show = (s: 1 | -1) =>
      clip(
        lens,
        rect(-130, -100, 260, 200, linear(0, -100, 0, 100, [0, '#5a1c78'], [0.5, '#d8489a'], [1, '#ff9ac0'])),
        many(5, i =>
          shape(`M${-100 + i * 50} -100L${-150 + i * 70} 60L${-90 + i * 70} 60Z`, '#fff0ff', 'opacity=".2"'),
        ),
        // Runway, and the heads of those who matter.
        shape('M-26-14H26L92 100H-92Z', linear(0, -14, 0, 100, [0, '#fff6fa'], [1, '#f8c0dc'])),
        many(2, k =>
          many(5, i => oval((k ? 1 : -1) * (44 + i * 19), 8 + i * 21, 9 + i * 2.4, 11 + i * 3, '#3a1048')),
        ),
        group(`translate(${-4 * s} 2) scale(.3)`, model('#ffd84a', '#3a2024', 1)),
        group(`translate(${s * 22} 40) scale(.52)`, model('#2ac0b8', '#8a3a24', -1)),
        group(`translate(${s * -24} 82) scale(.76)`, model('#e8203c', '#1c1020', 1)),
        scatter(s + 4, 12, q => spark((q() - 0.5) * 210, -70 + q() * 80, 4 + q() * 11, '#ffffff')),
        shape('M-130-100H-50L-110 100H-130Z', '#ffffff', 'opacity=".22"'),
        shape('M-30-100H-12L-72 100H-90Z', '#ffffff', 'opacity=".18"'),
      )
  const glasses =
    blur(
      8,
      group(
        'translate(6 16)',
        pair(s => group(`translate(${480 + s * 140} 236)`, line(lens, '#5a1c30', 22, 'opacity=".5"'))),
      ),
    ) +
    pair(s =>
      group(
        `translate(${480 + s * 140} 232)`,
        show(s),
        round(stage, 4, line(lens, frame, 21)),
        line('M-100-74Q-60-99 0-97Q60-99 100-74', '#ffc0b0', 3.4, 'opacity=".8"'),
      ),
    ) +
    round(stage, 4, line('M450 204Q480 184 510 204', frame, 17)) +
    pair(s => round(stage, 4, line(`M${480 + s * 262} 200L${480 + s * 330} 186`, frame, 19)))

  // ---- the face ----
  const face =
    pair(
      s =>
        round(stage, 9, oval(480 + s * 300, 250, 32, 58, skin)) +
        line(`M${480 + s * 308} 214q${s * 20} 30 0 66`, mix(skin, '#7a2440', 0.5), 4, 'opacity=".6"') +
        round(stage, 3, oval(480 + s * 302, 318, 9, 9, '#f4e0c8')),
    ) +
    round(
      stage,
      30,
      shape(
        soft(
          '480,-60 700,-20 776,140 770,300 716,430 620,520 480,556 340,520 244,430 190,300 184,140 260,-20',
        ),
        skin,
      ),
    ) +
    pair(s => haze(480 + s * 176, 366, 96, 62, '#f0506a', 0.5)) +
    relief(
      stage,
      18,
      7,
      rect(330, 120, 300, 320, '#ffffff', 'opacity=".01"'),
      shape(
        soft('452,190! 470,290 440,336 452,362 480,368 508,362 520,336 490,290 508,190!'),
        '#ffffff',
        'opacity=".8"',
      ),
    ) +
    pair(s => oval(480 + s * 17, 358, 9, 5, '#7a3440')) +
    scatter(5, 26, q =>
      oval(
        480 + (q() < 0.5 ? -1 : 1) * (80 + q() * 130),
        340 + q() * 40,
        2.6,
        2.2,
        '#a85a3c',
        'opacity=".6"',
      ),
    )

  // ---- the smile: brackets, a wire, a rubber band ----
  const mouth = soft('326,404! 400,424 480,430 560,424 634,404! 606,470 548,506 480,514 412,506 354,470'),
    smile =
      shape(mouth, '#6a1430') +
      clip(
        mouth,
        shape(soft('320,394! 480,426 640,394! 628,452 560,474 480,480 400,474 332,452'), '#fff8ec'),
        many(9, i => {
          const x = 352 + i * 32,
            y = 422 + Math.sin((i / 8) * Math.PI) * 16
          return line(`M${x - 16} ${y - 26}V${y + 44}`, '#c8b0a8', 2.4)
        }),
        shape(soft('390,500 480,484 570,500 540,530 420,530'), '#f07a84'),
      ) +
      line('M340 428Q480 472 620 428', '#8a94b0', 5) +
      line('M340 426.5Q480 470 620 426.5', '#ffffff', 1.6) +
      many(8, i => {
        const t = i / 7,
          x = 366 + i * 32.6,
          y = 436 + Math.sin(t * Math.PI) * 13
        return (
          round(stage, 2, rect(x - 9, y - 9, 18, 18, '#c4ccdc', 'rx="4"')) +
          rect(x - 4, y - 9, 3, 18, '#6a7490') +
          oval(x + 5, y - 4, 2.4, 2.4, '#ffffff')
        )
      }) +
      spark(530, 440, 22, '#ffffff') +
      line(mouth, '#b8485a', 7) +
      line('M318 398q-10 8-8 20M642 398q10 8 8 20', mix(skin, '#7a2440', 0.5), 5)

  // ---- the fringe, cut with the kitchen scissors; long sides ----
  const strand = (x: number, y: number, tx: number, ty: number, w: number, c: string) => {
    const way: Pt[] = [
      [x, y],
      [(x + tx) / 2 + (tx - 480) * 0.06, (y + ty) / 2],
      [tx, ty],
    ]
    return shape(ribbon(way, [w, w, w * 0.9], 12), c)
  }
  const sides = pair(
      s =>
        round(
          stage,
          16,
          shape(
            soft(
              `${480 + s * 190},-40! ${480 + s * 330},20 ${480 + s * 376},160 ${480 + s * 392},330 ${480 + s * 404},560! ${480 + s * 250},560! ${480 + s * 316},420 ${480 + s * 322},300 ${480 + s * 290},120!`,
            ),
            hair,
          ),
        ) +
        many(9, i =>
          line(
            `M${480 + s * (226 + i * 8)} 10Q${480 + s * (326 + i * 7)} 150 ${480 + s * (322 + i * 9)} 540`,
            i % 2 ? '#5a4048' : '#140c14',
            2.6,
            'opacity=".6"',
          ),
        ),
    ),
    fringe =
      blur(8, rect(210, 96, 540, 40, '#4a1c30', 'opacity=".45"')) +
      round(
        stage,
        12,
        shape(soft('480,-60 700,-40 776,60 770,140! 700,136 480,142 260,136 190,140! 184,60 260,-40'), hair),
        many(31, i =>
          strand(
            480 + (i - 15) * 12,
            -40,
            480 + (i - 15) * 18.4,
            126 + (i % 3) * 7 + r() * 12,
            21,
            [hair, '#32222a', '#2a1c24'][i % 3]!,
          ),
        ),
      ) +
      many(28, i =>
        line(
          `M${480 + (i - 13.5) * 11} -10Q${480 + (i - 13.5) * 18} 50 ${480 + (i - 13.5) * 19.4} ${120 + (i % 4) * 5}`,
          i % 3 ? '#6a4a50' : '#140c14',
          2,
          'opacity=".55"',
        ),
      )
  // A yellow pencil, forgotten there hours ago.
  const pencil = group(
    'translate(838 134) rotate(-30)',
    round(stage, 3, rect(-90, -9, 170, 18, '#ffc22e')),
    line('M-90-2H80', '#e89a1c', 3),
    shape('M-90-9L-122 0L-90 9Z', '#f8dcb0') + shape('M-112-3L-122 0L-112 3Z', '#2a2030'),
    rect(80, -10, 14, 20, '#c4ccdc') + rect(94, -9, 18, 18, '#f08a9a', 'rx="4"'),
  )
  // ---- a showroom out of focus ----
  const room =
    rect(0, 0, 960, 540, linear(0, 0, 960, 540, [0, '#ffd0dc'], [0.5, '#ff9ab8'], [1, '#c85a9a'])) +
    blur(
      7,
      rect(20, 40, 90, 260, '#fff4f8'),
      group('translate(62 280) scale(1.1)', model('#8a4ad0', '#3a2024', 1)),
      rect(860, 30, 90, 270, '#fff4f8'),
      group('translate(906 280) scale(1.1)', model('#2ac0b8', '#8a3a24', -1)),
    ) +
    haze(120, 60, 260, 200, '#ffffff', 0.4)
  return (
    room +
    round(stage, 20, shape(soft('120,560! 160,520 300,500 660,500 800,520 840,560!'), '#c8783a')) +
    sides +
    face +
    smile +
    fringe +
    glasses +
    pencil +
    glow(220, 60, 300, '#fff0f0', 0.25) +
    vignette(0.36, '#3a0c3c')
  )
}
