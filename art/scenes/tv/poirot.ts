import { pinch } from '../bodies.ts'
import { type Glow, round } from '../form.ts'
import { blur, clip, glow, group, line, linear, many, oval, rect, shape, soft, vignette } from '../kit.ts'
import { blend } from '../surface.ts'
import { fade } from '../toon.ts'

/** Low sun throws the shadow of a small, round man with an egg-shaped head and a waxed moustache on the wall of an art-deco flat; his hand turns the last of five tiny cups until it stands exactly like the others. */
export default function theFifthCup(): string {
  const sun: Glow = { from: 320, sun: '#fff2c8', shade: '#2c2440', lit: 0.75, dim: 0.7 },
    gold = '#c8963c',
    shade = '#4a5568',
    rim = 424 // far edge of the table
  // Wallpaper of fans, each of five ribs and three arches.
  const fan = (x: number, y: number) =>
    shape(
      `M${x - 60} ${y}A60 60 0 0 1 ${x + 60} ${y}L${x} ${y + 60}Z`,
      linear(0, y - 60, 0, y + 30, [0, '#fdeecb'], [1, '#f3d8a4']),
    ) +
    [58, 48, 22]
      .map((r, i) =>
        line(`M${x - r} ${y}A${r} ${r} 0 0 1 ${x + r} ${y}`, gold, i ? 1.4 : 2.6, 'opacity=".5"'),
      )
      .join('') +
    many(7, i => {
      const a = Math.PI * (1 + (i + 0.5) / 7)
      return line(
        `M${x + Math.cos(a) * 22} ${y + Math.sin(a) * 22}L${x + Math.cos(a) * 48} ${y + Math.sin(a) * 48}`,
        gold,
        1.4,
        'opacity=".7"',
      )
    })
  const wall = many(10, j => many(10, i => fan(i * 120 - 60 + (j % 2) * 60, j * 58 - 6)))

  // The great shadow: head like an egg a little tilted, moustache like a drawn bow, wing collar, bow tie, a round front.
  const gentleman =
    shape(
      soft(
        '58,140! 92,70 94,4 66,-62 14,-98 -36,-86 -68,-44 -78,-4 -78,12! -104,42 -100,54 -84,58! -84,90 -92,100 -86,120 -64,134 -34,132! -36,170! 60,170!',
      ),
      shade,
    ) +
    shape(soft('-66,50! -94,60 -118,54 -130,38 -130,14! -143,34 -142,56 -126,75 -98,84 -66,84!'), shade) +
    shape(
      soft('-44,140! -70,134 -74,152 -70,172 -44,164!') + soft('-44,150! -60,150 -20,190! 60,190! 60,140!'),
      shade,
    ) +
    shape(
      soft('-34,160! -70,190 -118,250 -140,330 -136,460! 190,460! 176,300 150,212 110,176 56,150!'),
      shade,
    )
  // Sun falls through a stepped window; everything else on the wall lies in its shade.
  const pane = (x: number, y: number, w: number, h: number) =>
    `M${x} ${y}l${w} ${-w * 0.1}v${h}l${-w} ${w * 0.1}Z`
  const panes = [
    pane(150, 60, 92, 96) + pane(150, 170, 92, 290),
    pane(258, 34, 440, 40) + pane(258, 88, 440, 400),
    pane(714, 4, 92, 96) + pane(714, 114, 92, 330),
  ].join('')

  const cup = (x: number, turned = false) => {
    const body = soft('-31,-40! 31,-40! 29,-18 17,0 0,3 -17,0 -29,-18')
    const ear = 'M28-32q24-4 20 12t-28 14',
      handle = line(ear, '#b8894a', 8) + line(ear, '#fff8e6', 4.6)
    return group(
      `translate(${x} 476)`,
      blur(3, oval(-22, 8, 56, 9, '#0c0a12', 'opacity=".7"')),
      round(sun, 3, oval(0, 3, 50, 11, '#f6ead2')),
      `<ellipse cx="0" cy="2" rx="44" ry="8" fill="none" stroke="${gold}" stroke-width="1.6"/>`,
      turned ? '' : handle,
      round(sun, 8, shape(body, '#fbf3e0')),
      clip(
        body,
        rect(-40, -30, 80, 11, '#2f8070'),
        rect(-40, -32, 80, 2, gold),
        rect(-40, -19, 80, 2, gold),
        many(7, i => shape(`M${-33 + i * 11}-20l5.5-8l5.5 8Z`, '#e8c878')),
      ),
      oval(0, -40, 31, 6.4, '#fffaf0'),
      oval(0, -39.6, 27, 4.6, '#4a2418'),
      oval(6, -40, 12, 1.6, '#a86a44'),
      `<ellipse cx="0" cy="-40" rx="30.5" ry="6.2" fill="none" stroke="${gold}" stroke-width="1.8"/>`,
      turned ? handle : '',
    )
  }
  const cups = many(5, i => cup(252 + i * 114, i === 4))
  // His egg.
  const egg = group(
    'translate(160 470)',
    round(sun, 6, shape(soft('-17,-34 -15,-58 0,-74 15,-58 17,-34 0,-20'), '#eeb98c')),
    round(sun, 4, shape(soft('-20,-36! 20,-36! 15,-16 5,-8 14,4! -14,4! -5,-8 -15,-16'), '#2f8070')),
    line('M-20-36H20', gold, 2.4),
  )
  const cane =
    line('M112 560L84 150', '#140e18', 13) +
    line('M115 560L87 150', '#6a4a44', 2.6) +
    round(
      sun,
      4,
      shape(
        soft('76,160! 72,138 80,112 70,92 50,86 30,92 14,104! 24,84 46,70 72,72 92,92 96,120 94,160!'),
        '#dfe4ea',
      ),
    ) +
    oval(56, 82, 2.6, 2.6, '#1c1424') +
    shape(soft('30,92 14,104! 24,86'), gold) +
    rect(72, 156, 24, 14, gold, 'rx="3" transform="rotate(-4 84 160)"')
  return (
    wall +
    // Shade of the room with the window's light left out, then the gentleman within it.
    blend(
      'multiply',
      0.86,
      blur(
        2.2,
        `<path fill-rule="evenodd" d="M-30-30H990V${rim + 20}H-30Z${panes}" fill="${shade}"/>`,
        group('translate(512 186) scale(1.06)', gentleman),
        group('translate(-46 30) skewX(-4)', line('M112 560L84 150', shade, 15)),
      ),
    ) +
    glow(860, 60, 420, '#ffd890', 0.4) +
    // Black lacquer, a strip of brass, the cups standing on their heads in it.
    rect(0, rim, 960, 130, linear(0, rim, 0, 540, [0, '#3a3038'], [0.3, '#1c1420'], [1, '#0c0810'])) +
    line(`M0 ${rim}H960`, '#ffe2a0', 3) +
    clip(`M0 486H960V540H0Z`, fade(0.28, group('translate(0 972) scale(1 -1)', cups))) +
    line('M0 526H960', gold, 3, 'opacity=".8"') +
    group('translate(18 0)', cane) +
    egg +
    cups +
    // Black sleeve, white cuff, a link of jade.
    round(sun, 16, shape(soft('868,408! 900,402 1000,372! 1000,520! 900,494 866,486!'), '#2a2030')) +
    line('M886 420Q898 450 884 478M930 400Q950 440 934 488', '#0e0a14', 4, 'opacity=".6"') +
    round(sun, 8, shape(soft('838,420! 874,410! 880,450 872,488! 838,480! 834,450'), '#fff8ea')) +
    oval(858, 448, 5.4, 6.4, '#2f8070') +
    oval(856.6, 445.6, 1.8, 2, '#c8fff0') +
    group(
      'translate(738 450) rotate(3) scale(-.98 .98) translate(-112 -4)',
      pinch({ ...sun, from: 230 }, '#eab48e', { closed: true }),
    ) +
    vignette(0.42, '#1c0c14')
  )
}
