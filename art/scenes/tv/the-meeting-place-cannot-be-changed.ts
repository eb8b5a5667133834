import { type Lamp, lit, pose } from '../actors.ts'
import { hand } from '../bodies.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  beam,
  blur,
  clip,
  dark,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  points,
  poly,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { snow } from '../toon.ts'

const lamp: Lamp = { from: [-0.9, -0.35], rim: '#fff0b8', shade: '#0a1028', depth: 0.7 },
  beamLight: Glow = { from: 192, sun: '#fff0b8', shade: '#080c20', lit: 0.8, dim: 1 }

/** A black bus of the thirties with a long bonnet, seen from its right side; its lamp shines at 0, 0. */
const bus = () => {
  const black = '#2a2e40',
    body = soft(
      '-470,-150! -440,-178 -380,-186 -160,-186 -128,-176! -112,-60 -104,-50! -60,-52 -20,-40 -4,-20! -2,40 -20,62! -470,62!',
    )
  const wheel = (x: number) =>
    round(beamLight, 5, oval(x, 68, 43, 43, '#14141f')) +
    oval(x, 68, 25, 25, '#8a8ea0') +
    oval(x, 68, 20, 20, '#3a3e52') +
    oval(x, 68, 7, 7, '#c8ccd8')
  return (
    blur(7, oval(-220, 112, 270, 13, '#060a1c', 'opacity=".7"')) +
    round(beamLight, 10, shape(body, black)) +
    // Snow on the roof; a lit row of windows with caps and collars behind them.
    shape(
      soft('-466,-152! -440,-190 -380,-200 -240,-196 -150,-198 -122,-174! -160,-184 -380,-182'),
      '#cfdcf4',
    ) +
    many(5, i => {
      const x = -446 + i * 62
      return (
        rect(x, -146, 50, 62, linear(0, -146, 0, -84, [0, '#ffd98a'], [1, '#d88a3a']), 'rx="4"') +
        (i % 2
          ? ''
          : clip(
              `M${x} -146h50v62h-50Z`,
              oval(x + 26, -112, 13, 15, '#2c2030'),
              shape(`M${x - 4} -80Q${x + 26} -108 ${x + 56} -80Z`, '#2c2030'),
              shape(`M${x + 8} -116h38l-6-10h-24Z`, '#2c2030'),
            ))
      )
    }) +
    shape('M-138-146H-126L-116-84H-138Z', '#ffd98a') +
    line('M-470-70H-106M-470-20H-112', '#5a6280', 2.4) +
    line('M-90-44V44M-76-42V44M-62-40V44M-48-38V44', '#0c101e', 4) +
    shape(soft('-110,62! -100,20 -60,4 -20,14 8,50 10,62!'), '#1c2030') +
    line('M-106 46Q-90 12-56 8Q-20 12 4 50', '#8a92b0', 2.4) +
    shape(soft('-400,62! -390,26 -350,12 -310,26 -300,62!'), '#1c2030') +
    line('M-300 70H-110', '#4a5068', 7) +
    wheel(-52) +
    wheel(-350) +
    lit(lamp, 2, oval(-8, -4, 19, 21, '#5a6078')) +
    oval(-2, -4, 14, 18, '#fffbe0')
  )
}

/** The man in the leather coat, from behind, a pistol at his hip; drawn in the picture's own measure. */
const captain = () => {
  const leather = '#3a3440',
    skin = '#c88a70',
    arm = ribbon(points('806,340 744,384 752,440 704,438'), [86, 74, 62, 46], 28),
    coat = soft('712,570! 716,440 728,330 776,276 828,262 884,262 936,280 978,340 990,570!')
  return (
    // Pistol and fist against the lit snow.
    lit(lamp, 1.6, shape('M590 404H674L690 416L700 462L676 466L668 428H640L634 420H590Z', '#14161f')) +
    line('M594 409H668', '#7a8298', 2) +
    group(
      'translate(716 436) rotate(184) scale(.72 -.72)',
      hand(lamp, skin, {
        fingers: [
          [0, 70, 0.8],
          [0, 74, 0.8],
          [0, 74, 0.8],
          [0, 74, 0.8],
        ],
        thumb: [-14, 20, 0.9],
      }),
    ) +
    round(beamLight, 16, shape(coat, leather), shape(arm, leather)) +
    // Folds shine as leather does.
    clip(
      coat,
      blur(
        2,
        line(
          'M752 330Q746 420 756 560M820 300Q812 380 822 440M872 440Q866 500 876 560M930 310Q944 400 934 470M790 470Q830 482 880 472',
          '#9aa4c8',
          4,
          'opacity=".55"',
        ),
      ),
      line('M856 282V560', '#14121c', 3),
      shape('M716 452L988 446V478L716 484Z', '#241f2c'),
      line('M716 454L988 448', '#8a90b0', 2),
    ) +
    round(beamLight, 8, shape(soft('800,240! 806,196 850,186 894,196 902,240! 880,262 820,262'), skin)) +
    round(beamLight, 7, shape(soft('790,268! 794,236 850,246 908,236 914,268! 850,284'), '#443c4a')) +
    round(
      beamLight,
      9,
      shape(soft('794,150! 786,190 796,214 814,228 850,232 886,228 904,210 908,150!'), '#2c2024'),
      oval(797, 186, 9, 15, skin),
    ) +
    round(beamLight, 9, shape(soft('790,150! 792,96 816,74 850,84 884,72 908,96 912,150!'), '#4c4658')) +
    shape(soft('789,132! 850,142 913,132! 913,150! 850,160 788,150!'), '#241f2c') +
    round(
      beamLight,
      7,
      shape(soft('744,150 790,142 850,150 912,142 956,150 930,166 850,174 770,166'), '#4c4658'),
    )
  )
}

/** A winter night in Moscow after the war: in the headlights of an old black bus a bearded hunchback with raised hands comes out of a cellar; a man in a leather coat, his back to us, points a pistol. */
export default function outOfTheCellar(): string {
  const brick = '#7a4c50',
    crook = (x: number, y: number, h: number, old: boolean) =>
      figure(x, y, h, pose(old ? 30 : 6, [132, 158], [122, 150], [-12, -4], [18, -8], old ? 2 : 0), {
        lamp,
        view: 'side',
        flip: true,
        top: old ? '#5a4844' : '#4a5064',
        legs: '#2c2434',
        skin: '#d8a080',
        hair: old ? '#b8b4b4' : '#3a2a2a',
        style: old ? 'bald' : 'short',
        bulk: 1.2,
        skirt: old ? ['#5a4844', 36, 12] : undefined,
        chest: old ? shape(soft('-8,-3! 0,-1 7,-3! 8,3 4,8 -2,6 -9,5'), '#2c2028') : '',
        behind: old ? shape(soft('3,0! -6,-9 -14,-6 -18,4 -17,16 -12,24 -4,27!'), '#5a4844') : undefined,
        hat: old
          ? shape(soft('-3,2! 1,4 5,5.6 6.6,6 7.6,10 5,15 1,12 -3,7'), '#d0ccd0') +
            shape(soft('-7.6,-2! -8.4,-8 -4,-11.6 3,-11.4 7,-8 6.6,-3.6! 0,-4.4'), '#34262c')
          : shape(soft('-7,-3! -7,-8 -2,-10.4 4,-9 6,-5! 10,-4 5,-3.4'), '#2c3044'),
      })
  return (
    sky([0, '#101a3c'], [0.3, '#3c5288'], [1, '#4a5a84']) +
    // Beyond the yard: a tower with a star, chimneys, roofs.
    shape('M318 160V112H334V78L348 56L362 78V112H378V160ZM341 56L348 26L355 56Z', '#16204a') +
    glow(348, 34, 44, '#ff4a3a', 0.9) +
    shape('M348 20l4 10h11l-9 6l4 11l-10-7l-10 7l4-11l-9-6h11Z', '#ff5a44') +
    shape(
      'M470 160V60H488V160ZM512 160V84H526V160ZM100 160L150 112L200 160ZM560 160V120H690V160Z',
      '#1c2852',
    ) +
    many(5, i => rect(574 + i * 22, 130, 8, 12, i % 2 ? '#ffd98a' : '#2c3a6a')) +
    // The wall of the store-house, snow on its top.
    rect(-10, 150, 980, 250, linear(0, 150, 0, 400, [0, dark(brick, 0.5)], [1, dark(brick, 0.25)])) +
    many(13, j =>
      line(
        many(24, i => `M${i * 44 + (j % 2) * 22 - 10} ${152 + j * 19}h40`),
        '#241a34',
        1.6,
        'opacity=".8"',
      ),
    ) +
    haze(560, 300, 330, 190, '#ffe9a8', 0.5) +
    shape(soft('-10,154! -10,138 120,130 300,142 460,132 640,142 820,130 970,140 970,154!'), '#c4d4f0') +
    many(17, i => shape(`M${20 + i * 56 + (i % 3) * 9} 150h9l-4 ${14 + ((i * 7) % 16)}Z`, '#dce8fc')) +
    // The door to the cellar: an arch, an iron leaf thrown open, steps.
    shape('M456 410V250Q456 172 552 172Q648 172 648 250V410Z', '#8a6a64') +
    many(11, i =>
      line(
        `M${552 + Math.cos(Math.PI * (1 + i / 10)) * 78} ${250 + Math.sin(Math.PI * (1 + i / 10)) * 62}L${552 + Math.cos(Math.PI * (1 + i / 10)) * 96} ${250 + Math.sin(Math.PI * (1 + i / 10)) * 78}`,
        '#4a3440',
        2,
      ),
    ) +
    shape('M474 410V252Q474 190 552 190Q630 190 630 252V410Z', '#0a0814') +
    glow(590, 240, 80, '#ff9a3a', 0.6) +
    crook(606, 398, 214, false) +
    shape('M630 252L690 214V420L630 408Z', linear(630, 0, 690, 0, [0, '#2c3044'], [1, '#5a6078'])) +
    line('M638 268L682 240M638 330L682 322M638 392L682 402', '#14161f', 4) +
    rect(-10, 396, 980, 160, linear(0, 392, 0, 540, [0, '#b4c8ec'], [1, '#3a4a7a'])) +
    shape('M456 408H648L664 424H440Z', '#8a90b0') +
    beam([336, 344], [900, 402], 36, 290, '#fff2b8', 0.85, 8) +
    haze(560, 440, 300, 40, '#fff6d0', 0.9) +
    // His long shadow falls away from the lamp.
    blur(
      5,
      shape(
        poly([
          [540, 452],
          [590, 446],
          [860, 470],
          [850, 500],
        ]),
        '#1a2450',
        'opacity=".6"',
      ),
    ) +
    crook(548, 456, 286, true) +
    group('translate(318 350)', bus()) +
    snow(5, 130, 0.9) +
    captain() +
    snow(9, 40, 0.9) +
    vignette(0.5, '#060818')
  )
}
