import { pinch } from '../bodies.ts'
import { face } from '../faces.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  rush,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { scatter } from '../toon.ts'

const morning: Glow = { from: 250, sun: '#fff8d0', shade: '#1c2444', lit: 0.75, dim: 0.8 },
  lime = '#a9cf2a',
  tweed = '#9a6a40',
  skin = '#f0bc98'

/** A thin knitted bear with buttons for eyes; 0, 0 lies between them. */
function bear(): [body: string, head: string] {
  const wool = '#a0683a',
    head = both('0,-78 40,-74 76,-44 84,0 68,44 34,64 0,68'),
    trunk = both('0,54 44,60 66,110 70,190 60,260 0,264'),
    rows = (d: string, top: number, count: number, w: number) =>
      clip(
        d,
        many(count, j =>
          line(
            many(Math.ceil(w / 7), i => `M${-w + i * 14} ${top + j * 9}l7 6l7-6`),
            j % 2 ? dark(wool, 0.22) : light(wool, 0.2),
            2.4,
            'opacity=".65"',
          ),
        ),
      )
  const arm = (s: number, way: string) =>
    round(
      morning,
      7,
      shape(ribbon(points(way), [30, 34, 32, 30], 18, true), wool),
      oval(s * 118, s < 0 ? 196 : 28, 17, 17, wool),
    )
  return [
    arm(-1, '-48,88 -84,120 -104,160 -118,196') +
      round(morning, 12, shape(trunk, wool)) +
      rows(trunk, 60, 23, 90) +
      arm(1, '48,92 88,104 112,70 118,28'),
    many(
      2,
      i =>
        round(morning, 6, oval(i ? 62 : -62, -66, 27, 27, wool)) +
        oval(i ? 60 : -60, -62, 14, 14, dark(wool, 0.3)),
    ) +
      round(morning, 14, shape(head, wool)) +
      rows(head, -78, 17, 90) +
      round(morning, 6, oval(0, 26, 34, 25, '#d8a468')) +
      shape(both('0,8 13,9 14,16 0,25'), '#2a1a24') +
      line('M0 24V35M0 35Q-10 45-19 37M0 35Q10 45 19 37', '#2a1a24', 3.4) +
      many(2, i =>
        group(
          `translate(${i ? 32 : -32} -14)`,
          round(morning, 3, oval(0, 0, 15, 15, '#2c2838')),
          many(4, k => oval(k % 2 ? 4 : -4, k > 1 ? 4 : -4, 2, 2, '#8a8aa0')),
          line('M-4-4L4 4M4-4L-4 4', '#e8e0d0', 1.6),
          oval(-5, -7, 4, 2.4, '#ffffff', 'opacity=".8"'),
        ),
      ),
  ]
}

/** Through the windscreen of a little lime-green car: the driver brushes his teeth and steers with his feet, on the other seat sits a knitted bear with its belt on; behind them a blue three-wheeler has tipped over. */
export default function lateForTheDentist(): string {
  const teddy = bear(),
    glass = soft('128,92! 480,72 832,92! 850,110 884,392! 480,412 76,392! 110,110'),
    hair = '#2a1c20'

  // ---- inside ----
  const rear = soft('366,116! 594,116! 606,196! 354,196!')
  const back =
    rect(60, 60, 840, 380, linear(0, 60, 0, 420, [0, '#4a3c44'], [1, '#1c1828'])) +
    shape(soft('150,92! 810,92! 700,110 600,104 360,104 260,110'), '#c8b8a0') +
    clip(
      rear,
      sky([0, '#a8dcf0'], [0.3, '#e8f4e8']),
      shape('M360 176H620V200H350Z', '#8a8ca4'),
      rect(354, 130, 60, 48, '#c87a5a') + rect(546, 124, 66, 54, '#b0644c'),
      // The three-wheeler on its side.
      group(
        'translate(486 168) rotate(-84) scale(.95)',
        round(
          morning,
          3,
          shape(soft('-34,20! -38,-8 -20,-16 -12,-40 20,-40 34,-14 44,-6 44,20!'), '#3a8ad8'),
        ),
        shape('M-10-16L-5-34H14L22-16Z', '#dff4fc'),
        oval(-18, 22, 9, 9, '#201c2c') + oval(30, 22, 9, 9, '#201c2c') + oval(30, 22, 4, 4, '#c8d0e0'),
      ),
      line('M452 150q-10-6-8-14M526 150q10-6 8-14', '#ffffff', 3),
    ) +
    line(rear, '#14121e', 7)
  const seat = (x: number) =>
    round(
      morning,
      12,
      shape(
        soft(
          `${x - 120},440! ${x - 116},250 ${x - 86},180 ${x},170 ${x + 86},180 ${x + 116},250 ${x + 120},440!`,
        ),
        '#5a4a50',
      ),
    )

  // ---- the driver ----
  const jacket = soft('120,440! 132,340 190,300 250,282 330,282 396,300 446,344 456,440!')
  const driver =
    round(morning, 7, shape(soft('244,250! 336,250! 344,310 290,340 236,310'), '#d09a78')) +
    round(morning, 15, shape(jacket, tweed)) +
    clip(
      jacket,
      many(18, i => line(`M${100 + i * 22} 270V450`, i % 2 ? '#c89a64' : '#6a4030', 2, 'opacity=".5"')),
      many(9, i => line(`M100 ${284 + i * 20}H470`, '#6a4030', 2, 'opacity=".4"')),
    ) +
    round(morning, 4, shape('M236 286L290 400L344 286L356 296L326 440H254L224 296Z', '#f8f4ec')) +
    round(morning, 3, shape('M278 306H302L310 430H270Z', '#c8283c')) +
    round(
      morning,
      3,
      shape('M234 280L288 312L262 338L222 300ZM346 280L292 312L318 338L358 300Z', '#fffdf6'),
    ) +
    group(
      'translate(290 196)',
      group(
        'scale(13.2)',
        face({
          skin,
          hair,
          style: 'parted',
          eyes: 'wide',
          iris: '#6a4a34',
          mouth: 'calm',
          worry: 0.9,
          gaze: [0.9, 0.1],
          turn: 0.3,
          jaw: 0.94,
        }),
      ),
    )
  const foam =
    many(13, i => {
      const a = i * 2.4
      return round(
        morning,
        3,
        oval(
          302 + Math.cos(a) * (10 + i * 2),
          262 + Math.sin(a) * (5 + i * 0.9),
          13 - (i % 3) * 2,
          11 - (i % 3) * 2,
          '#ffffff',
        ),
      )
    }) +
    oval(308, 296, 6, 9, '#ffffff') +
    oval(338, 290, 4.4, 7, '#ffffff')
  const brush =
    rect(-78, -4.5, 124, 9, '#ff5a7a', 'rx="4.5"') +
    rect(-78, -18, 40, 15, '#fffaf0', 'rx="3"') +
    many(6, i => line(`M${-74 + i * 6}-17V-5`, '#a8c8e0', 1.4))
  const arm =
    round(
      morning,
      12,
      shape(ribbon(points('424,440 486,410 516,350 494,296'), [90, 84, 72, 58], 26, true), tweed),
    ) +
    many(7, i => line(`M${470 + i * 4} ${418 - i * 20}l52 ${10 - i * 3}`, '#6a4030', 2, 'opacity=".45"')) +
    round(morning, 4, shape(ribbon(points('500,312 492,288'), [64, 62], 8), '#fffdf6')) +
    group(
      'translate(484 276) rotate(12) scale(-.94 .94)',
      pinch(morning, skin, {
        closed: true,
        between: group('translate(112 2) rotate(15) scale(-1 1)', brush),
      }),
    )

  // ---- the wheel, and the feet that hold it ----
  const sole = (s: number) => {
    const foot = both('0,-80 27,-76 38,-52 34,-8 25,28 27,66 0,78')
    return group(
      `translate(${290 + s * 92} 350) rotate(${s * 13}) scale(1.06)`,
      round(morning, 10, shape(ribbon(points('0,130 0,56'), [96, 88], 8), '#5a4a54')),
      round(morning, 10, shape(foot, '#f4f0e4')),
      clip(
        foot,
        shape('M-50-90H50V-42Q0-28-50-42ZM-50 40Q0 26 50 40V90H-50Z', '#e03440'),
        many(3, i => line(`M-50 ${-20 + i * 16}Q0 ${-10 + i * 16} 50 ${-20 + i * 16}`, '#3a6ac8', 6)),
      ),
      round(morning, 9, shape(foot, '#ffffff', 'fill-opacity=".02"')),
      // The big toe has found its way out.
      s < 0 ? round(morning, 4, oval(16, -70, 15, 18, skin)) + oval(16, -81, 8, 5, '#ffe4d8') : '',
      many(4, i => line(`M${s * (3 + i * 8)} -77v10`, '#8a1c34', 2, 'opacity=".5"')),
    )
  }
  const wheel =
    `<ellipse cx="290" cy="424" rx="146" ry="112" fill="none" stroke="#0c0a14" stroke-width="17"/>` +
    `<path d="M154 384A146 112 0 0 1 426 384" fill="none" stroke="#7a7a94" stroke-width="4" stroke-linecap="round"/>`

  // ---- outside: roof, pillars, wipers, the black bonnet with its padlock ----
  const body = 'M-20 560V330L60 60Q70 20 130 12Q480 -24 830 12Q890 20 900 60L980 330V560Z'
  const lock = group(
    'translate(480 478)',
    blur(4, oval(6, 34, 44, 9, '#05040c', 'opacity=".8"')),
    round(morning, 2, rect(-46, -40, 92, 16, '#b8c0d0', 'rx="4"')),
    line('M-17 2V-22A17 17 0 0 1 17-22V2', '#5a6274', 9),
    line('M-19 0V-22A19 19 0 0 1 6-40', '#e8f0fa', 2.4),
    round(morning, 6, rect(-31, -4, 62, 46, '#f0b030', 'rx="7"')),
    oval(0, 14, 6, 6, '#3a2430') + rect(-2.6, 14, 5.2, 15, '#3a2430'),
    shape('M-24 2H-14V36H-24Z', '#fff4c0', 'opacity=".7"'),
  )
  return (
    // ---- the street rushes by ----
    sky([0, '#8ac8e8'], [0.5, '#e8f0e0'], [1, '#8a8ca8']) +
    cloud(60, 110, 200, '#ffffff', '#b8d0e8', 4) +
    rush(
      26,
      1,
      rect(-60, 150, 170, 190, '#c0644a'),
      rect(860, 130, 170, 210, '#b05a48'),
      rect(890, 180, 30, 50, '#fff0d0'),
      rect(20, 190, 26, 50, '#fff0d0'),
      rect(900, 250, 44, 110, '#d8283c'),
    ) +
    round(morning, 14, shape(body, lime)) +
    line('M96 44Q480 2 864 44', light(lime, 0.6), 6, 'opacity=".8"') +
    clip(
      glass,
      back,
      seat(290),
      seat(676),
      group('translate(676 206) scale(1.02)', teddy[0]),
      round(morning, 3, shape('M726 240L756 252L634 440H592Z', '#3a3850')),
      line('M736 250L600 438', '#8a8aa8', 2),
      rect(628, 372, 40, 26, '#d83a3c', 'rx="4" transform="rotate(-48 648 385)"'),
      group('translate(676 206) scale(1.02)', teddy[1]),
      driver,
      sole(-1),
      sole(1),
      wheel,
      arm,
      foam,
      // Sky in the glass.
      shape('M560 60L700 60L560 440H420Z', '#ffffff', 'opacity=".1"'),
      shape('M730 60L760 60L620 440H590Z', '#ffffff', 'opacity=".12"'),
      haze(200, 80, 300, 90, '#e8fcff', 0.3),
    ) +
    line(glass, '#12101a', 13) +
    line('M134 98Q480 78 826 98', '#8a90a8', 2.4) +
    // Bonnet.
    round(morning, 12, shape(soft('-20,440! 80,416 480,428 880,416 980,440! 980,580! -20,580!'), '#2a2a36')) +
    line('M300 560Q330 470 360 430M660 560Q630 470 600 430', '#0c0c16', 3, 'opacity=".7"') +
    line('M150 424L420 396M540 424L830 384', '#0c0a14', 8) +
    line('M146 420L418 392M540 420L828 380', '#7a8098', 2) +
    lock +
    scatter(5, 5, r =>
      oval(330 + r() * 60, 210 + r() * 60, 3 + r() * 3, 3 + r() * 3, '#ffffff', 'opacity=".9"'),
    ) +
    glow(120, 20, 240, '#fffbe0', 0.4) +
    vignette(0.3, '#14142c')
  )
}
