import { garment } from '../bodies.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  poly,
  radial,
  rect,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { furry } from '../surface.ts'

const low: Glow = { from: 300, sun: '#ffd890', shade: '#12183c', lit: 0.8, dim: 0.9 },
  leather = '#7a4630'

/** A motorcyclist in a leather jacket full of patches races along a runway at dusk, his aviator glasses in the mirror; right above him a twin-tailed fighter takes off with both burners alight. */
export default function raceDownTheRunway(): string {
  // ---- the airfield ----
  const horizon = 352,
    field =
      sky([0, '#1c5a7a'], [0.26, '#5aa4a4'], [0.48, '#ffd08a'], [0.64, '#ff8a5a']) +
      cloud(176, 108, 270, '#ffd0a0', '#c8786a', 5, 0.8) +
      glow(470, horizon, 420, '#fff0a8', 1) +
      oval(470, horizon - 20, 54, 54, '#fffbe0') +
      ridge(4, horizon + 6, 46, '#b8606a', '#8a4060') +
      rect(
        0,
        horizon,
        960,
        190,
        linear(0, horizon, 0, 540, [0, '#c87a5a'], [0.2, '#5a4a5a'], [1, '#20284a']),
      ) +
      // Hangars, tower, windsock.
      shape(
        `M20 ${horizon}V318Q60 286 100 318V${horizon}ZM108 ${horizon}V318Q148 286 188 318V${horizon}Z`,
        '#5a3450',
      ) +
      shape(`M868 ${horizon}V270H858L864 240H904L910 270H900V${horizon}Z`, '#4a3050') +
      shape('M866 246H902L905 264H863Z', '#ffe6a0') +
      shape(
        poly([
          [440, horizon],
          [500, horizon],
          [1200, 560],
          [-260, 560],
        ]),
        linear(0, horizon, 0, 540, [0, '#f0a070'], [0.3, '#6a5060'], [1, '#262c50']),
      ) +
      haze(470, 372, 260, 40, '#fff0b0', 0.9)
  const lights = many(2, i =>
    many(9, k => {
      const far = 1 + k * k * 0.34,
        x = 470 + ((i ? 1 : -1) * 520) / far,
        y = horizon + 168 / far
      return glow(x, y, 44 / far + 4, '#8ad8ff', 0.9) + oval(x, y, 8 / far + 0.8, 6 / far + 0.8, '#ffffff')
    }),
  )

  // ---- the fighter from behind; the middle between its engines lies at 0, 0 ----
  const grey = '#8a98ac',
    steel: Glow = { from: 80, sun: '#ffc890', shade: '#101c40', lit: 0.75, dim: 0.85 },
    pair = (draw: string) => many(2, i => group(`scale(${i ? 1 : -1} 1)`, draw))
  const fighter =
    pair(
      // Wing, tailplane, open wheel doors.
      round(steel, 4, shape(soft('60,-16! 180,-30 330,-40! 336,-34 200,-8 70,10!'), grey)) +
        line('M110-16L300-36', dark(grey, 0.4), 2, 'opacity=".6"') +
        glow(334, -37, 24, '#6affa0', 0.9) +
        round(steel, 4, shape(soft('84,8! 190,20! 198,27! 150,30 84,26!'), dark(grey, 0.12))),
    ) +
    round(steel, 10, shape(both('0,-40! 24,-44 40,-30 60,-42 100,-36 112,0 96,36 60,42 34,26 0,22!'), grey)) +
    round(steel, 6, shape(both('0,-66 14,-60 20,-44 18,-28 0,-26!'), mix(grey, '#ffffff', 0.1))) +
    pair(
      // Fin, then the burner: petals, rings, white heat.
      round(steel, 4, shape('M62-34L84-168L112-176L116-160L100-30Z', grey)) +
        shape('M86-150L112-158L110-138L83-130Z', '#e0483a') +
        line('M74-70L106-76', dark(grey, 0.5), 2) +
        round(steel, 5, oval(66, 0, 45, 45, '#4a4a60')) +
        many(14, i =>
          line(
            `M${66 + Math.cos(i * 0.449) * 31} ${Math.sin(i * 0.449) * 31}L${66 + Math.cos(i * 0.449) * 44} ${Math.sin(i * 0.449) * 44}`,
            '#20203a',
            3,
          ),
        ) +
        oval(
          66,
          0,
          33,
          33,
          radial(66, 0, 33, [0, '#ffffff'], [0.35, '#fff4b0'], [0.7, '#ff9a3a'], [1, '#d83a2a']),
        ) +
        `<circle cx="66" cy="0" r="20" fill="none" stroke="#ffffff" stroke-width="3" opacity=".7"/>`,
    ) +
    line('M-3 22V66M3 22V66M-112 22L-128 72M112 22L128 72', '#3a3c54', 7) +
    many(3, i => round(steel, 3, oval([-130, 0, 130][i]!, 78, i === 1 ? 11 : 8, 17, '#20203a'))) +
    pair(glow(66, 0, 130, '#ffb04a', 0.85) + glow(66, 0, 54, '#ffffff', 0.9))

  // ---- the rider ----
  const patch = (x: number, y: number, turn: number, art: string) =>
    group(`translate(${x} ${y}) rotate(${turn})`, art)
  const patches =
    // A great round one, a ship, wings, stripes, a cat's paw: all invented.
    patch(
      0,
      218,
      0,
      round(low, 3, oval(0, 0, 66, 66, '#23508a')) +
        `<circle r="60" fill="none" stroke="#f4c84a" stroke-width="5" stroke-dasharray="7 4"/>` +
        shape('M0-46L9-8L48 12V20L8 14L5 32L17 41V46L0 42L-17 46V41L-5 32L-8 14L-48 20V12L-9-8Z', '#fff4dc') +
        many(3, i => oval(-22 + i * 22, 52 - (i === 1 ? 0 : 6), 3.4, 3.4, '#f4c84a')),
    ) +
    patch(
      -92,
      152,
      -8,
      round(low, 2, shape(soft('-30,-28! 30,-28! 30,8 0,32! -30,8'), '#d8483a')) +
        shape('M-20-8H20L14 8H-14ZM-3-22H3V-8H-3Z', '#fff4dc'),
    ) +
    patch(
      92,
      152,
      8,
      round(low, 2, shape('M-32-22H32V22H-32Z', '#f0ece0')) +
        many(4, i => rect(-32, -22 + i * 12.6, 64, 6, '#c83a3a')) +
        rect(-32, -22, 26, 22, '#2a4a8a'),
    ) +
    patch(
      -96,
      262,
      5,
      round(low, 2, oval(0, 0, 28, 28, '#f0a83a')) +
        oval(0, 6, 12, 10, '#3a2434') +
        many(4, i => oval(-14 + i * 9.4, -8 - (i % 3 ? 5 : 0), 4.4, 5.6, '#3a2434')),
    ) +
    patch(
      98,
      258,
      -6,
      round(low, 2, shape('M0-32L30 22H-30Z', '#2f8a7a')) + shape('M0-14L14 14H-14Z', '#fff4dc'),
    )
  const rider =
    group(
      'scale(1.4)',
      garment(
        low,
        leather,
        soft(
          '-37,50! 37,50! 80,61 114,86 119,143 106,236 107,300! -107,300! -106,236 -119,143 -114,86 -80,61',
        ),
        ['-50,107 -123,123 -151,177 -140,230', '50,107 123,123 153,177 143,230'],
        [74, 71, 60, 50],
        11,
      ),
    ) +
    line('M-150 132Q0 108 150 132M-128 330Q0 346 128 330', dark(leather, 0.5), 4, 'opacity=".7"') +
    patches +
    round(low, 8, shape(soft('-38,16! 38,16! 44,92! -44,92!'), '#c88a64')) +
    furry(
      { length: 8, seed: 4 },
      round(low, 9, shape(soft('-74,104! -66,66 -30,54 0,60 30,54 66,66 74,104! 0,88'), '#5a3428')),
    ) +
    many(2, i => round(low, 3, oval(i ? 62 : -62, -8, 9, 17, '#d8966c'))) +
    round(
      low,
      12,
      shape(soft('0,-88 44,-76 62,-36 58,8 40,42 0,50 -40,42 -58,8 -62,-36 -44,-76'), '#2c1c24'),
    ) +
    tresses(
      '#4a2c28',
      [
        '-6,-86 -50,-74 -64,-30 -54,16',
        '-4,-88 -30,-70 -36,-10 -32,44',
        '0,-88 -4,-60 -4,0 -2,50',
        '4,-88 30,-70 36,-10 32,44',
        '6,-86 50,-74 64,-30 54,16',
      ],
      {
        count: 54,
        width: 8,
        sun: '#ffb870',
        sheen: 0.22,
        cut: 0.1,
        seed: 3,
      },
    ) +
    // The wire of his glasses behind the ears.
    line('M-72-16L-58-14M72-16L58-14', '#ffe08a', 4)

  // ---- handlebar and mirrors; one holds his glasses with the sunset in them ----
  const mirror = (s: number, art: string) => {
    const pane = soft('-50,-26! 46,-32! 52,0 44,28! -46,26! -54,0')
    return (
      line(`M${s * 206} 336L${s * 296} 262`, '#1c2038', 10) +
      group(
        `translate(${s * 306} 226) scale(${s * 1.1} 1.1)`,
        round(low, 5, group('scale(1.16 1.2)', shape(pane, '#1c2038'))),
        shape(pane, linear(0, -30, 0, 30, [0, '#3a8a94'], [0.6, '#ffd08a'], [1, '#c8705a'])),
        clip(pane, group(`scale(${s} 1)`, art)),
        line('M-40-20L30-25', '#ffffff', 3, 'opacity=".7"'),
      )
    )
  }
  const glasses =
    shape(soft('-44,-40! 44,-40! 46,10 30,40! -30,40! -46,10'), '#d8966c') +
    shape(soft('-52,-40! 52,-40! 46,-20 0,-22 -46,-20'), '#3a2428') +
    many(2, i => {
      const lens = soft('3,-9! 20,-13 38,-10! 37,6 24,16 9,12')
      return group(
        `scale(${i ? 1 : -1} 1)`,
        shape(lens, linear(0, -12, 0, 16, [0, '#1c2c44'], [0.55, '#c8704a'], [1, '#ffd890'])),
        line(lens, '#ffe9a8', 2.6),
      )
    }) +
    line('M-4-8Q0-12 4-8', '#ffe9a8', 3)
  const bike =
    mirror(-1, glasses) +
    mirror(1, shape('M-60 30L0-4L60 30Z', '#4a4860') + rect(-3, -16, 6, 14, '#2a2c50')) +
    line('M-232 338L-150 352M232 338L150 352', '#1c2038', 20) +
    many(2, i =>
      round(
        low,
        5,
        shape(
          soft(
            i
              ? '176,318! 218,310 228,330 220,352 180,354!'
              : '-176,318! -218,310 -228,330 -220,352 -180,354!',
          ),
          '#2a2434',
        ),
      ),
    )
  return (
    field +
    lights +
    group('translate(686 172) rotate(-7) scale(.77)', fighter) +
    blur(
      7,
      many(2, i =>
        shape(`M${i ? 740 : 630} 190L${i ? 800 : 560} 420L${i ? 700 : 660} 420Z`, '#ffd890', 'opacity=".14"'),
      ),
    ) +
    group('translate(346 196) scale(.86)', bike, rider) +
    vignette(0.45, '#101a3a')
  )
}
