import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  fog,
  glow,
  grass,
  group,
  H,
  line,
  linear,
  many,
  oval,
  pines,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { bareTree } from '../props.ts'
import { scatter, spark } from '../toon.ts'

const morning: Glow = { from: 300, sun: '#fff2b0', shade: '#1c2c4a', lit: 0.8, dim: 0.75 }

/** Breakfast in a fairy-tale swamp: on a tree stump a wooden bowl as large as a bathtub steams beside a dainty crown and a donkey's nosebag full of carrots; far off a dragon circles a lonely tower. */
export default function breakfastForThree(): string {
  const wing = 'M0 0Q-26-44-78-40Q-56-26-54-10Q-36-18-26-2Q-12-8 0 8Z'
  const distance =
    sky([0, '#3a8a8a'], [0.35, '#a8d08a'], [0.6, '#fff0b0']) +
    glow(300, 190, 320, '#fff8c8', 0.9) +
    pines(4, 330, 110, 26, '#7ab08a') +
    // The tower on its rock, and who guards it.
    shape(soft('196,340! 226,262 262,240 330,240 366,268 396,340!'), '#5a8a80') +
    shape('M268 246V130H324V246ZM256 134L296 62L336 134Z', '#4a7478') +
    rect(289, 156, 14, 24, '#ffd86a', 'rx="7"') +
    group(
      'translate(440 112) rotate(-8) scale(1.15)',
      shape(`${wing}M0 0Q20-52 74-56Q56-36 58-20Q38-22 28-4Q14-8 0 8Z`, '#3a5a68'),
      limb('-34,26 0,4 36,2 56,-12', [4, 17, 13, 8], '#3a5a68'),
      shape(soft('48,-20! 62,-24 86,-10! 60,-2'), '#3a5a68'),
    ) +
    fog(330, 60, '#f4ffd0', 0.6, 5)
  const swamp =
    rect(0, 340, 960, 200, linear(0, 340, 0, H, [0, '#a8b868'], [0.4, '#5a7a4a'], [1, '#243a3a'])) +
    scatter(4, 34, r =>
      oval(r() * 960, 352 + r() * 170, 30 + r() * 50, 2 + r() * 3, '#e8f0a0', 'opacity=".35"'),
    ) +
    bareTree(70, 420, 400, 46, '#2a4a48', 6, 0.12) +
    bareTree(910, 410, 370, 42, '#2a4a48', 3, -0.12)
  const stump =
    haze(520, 524, 420, 34, '#12242c', 0.7) +
    round(morning, 16, shape(soft('190,410! 850,410! 866,470 920,560! 120,560! 174,470'), '#7a5038')) +
    many(13, i =>
      line(`M${214 + i * 50} 440Q${206 + i * 52} 490 ${190 + i * 56} 550`, '#4a2c30', 5, 'opacity=".5"'),
    ) +
    round(morning, 8, oval(520, 410, 332, 56, '#e0b070')) +
    many(
      5,
      i =>
        `<ellipse cx="520" cy="410" rx="${300 - i * 56}" ry="${49 - i * 9}" fill="none" stroke="#b07a48" stroke-width="3"/>`,
    )
  // ---- the bowl of somebody very large ----
  const bowl =
    oval(470, 408, 160, 20, '#5a3428', 'opacity=".6"') +
    round(morning, 18, shape(soft('290,258! 650,258! 640,330 580,398 470,410 360,398 300,330'), '#a8643a')) +
    line('M306 312Q470 348 634 312M326 350Q470 384 614 350', '#6a3830', 4, 'opacity=".6"') +
    round(morning, 6, oval(470, 258, 182, 42, '#c88a50')) +
    oval(470, 260, 160, 33, '#4a6a2a') +
    scatter(8, 15, r =>
      oval(350 + r() * 240, 246 + r() * 28, 9 + r() * 11, 5 + r() * 4, r() < 0.5 ? '#a8c84a' : '#f0a04a'),
    ) +
    round(morning, 9, limb('500,254 580,170 640,84', [34, 27, 34], '#d8a060')) +
    blur(
      7,
      line('M400 232Q370 190 404 156T392 76M462 228Q490 180 456 140T476 60', '#ffffff', 15, 'opacity=".45"'),
    )
  const crown = group(
    'translate(726 388) rotate(5)',
    haze(0, 12, 80, 12, '#5a3428', 0.7),
    round(morning, 6, shape('M-58 8L-70-58L-34-28L0-84L34-28L70-58L58 8Q0 24-58 8Z', '#ffc83a')),
    line('M-56-2Q0 12 56-2', '#fff4b8', 5),
    [-70, 0, 70].map(x => round(morning, 3, oval(x, x ? -62 : -90, 9, 9, '#ff7ab0'))).join(''),
    oval(0, -12, 11, 13, '#e0407a'),
    spark(36, -56, 18),
  )
  const carrot = (x: number, turn: number) =>
    group(
      `translate(${x} 366) rotate(${turn})`,
      round(morning, 4, limb('0,-34 -10,-62', [8, 5], '#4ab04a'), limb('0,-34 12,-60', [8, 5], '#4ab04a')),
      round(morning, 5, shape(soft('-13,-34 0,-42 13,-34 8,10 0,40 -8,10'), '#ff8a2a')),
    )
  // A donkey's nosebag with its strap.
  const nosebag =
    haze(268, 446, 80, 14, '#5a3428', 0.7) +
    line('M222 372Q176 430 214 452T300 462', '#8a3a34', 9) +
    carrot(246, -14) +
    carrot(272, 4) +
    carrot(298, 18) +
    round(
      morning,
      10,
      shape(soft('216,366! 270,380 324,366! 334,420 316,448 270,454 224,448 206,420'), '#d8b888'),
    ) +
    line('M216 368Q270 384 324 368', '#8a3a34', 8) +
    round(morning, 3, rect(250, 404, 38, 28, '#5a8ab0', 'rx="4"'))
  return (
    distance +
    swamp +
    stump +
    bowl +
    crown +
    nosebag +
    grass(6, 552, 66, '#1f3f3a', 90) +
    scatter(3, 20, r => glow(r() * 960, 200 + r() * 300, 14, '#f4ff9a', 0.8)) +
    vignette(0.35, '#0c2428')
  )
}
