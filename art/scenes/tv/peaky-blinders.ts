import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { horse, saddle } from '../horse.ts'
import {
  blur,
  clip,
  dark,
  dice,
  fog,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { patchy, rough } from '../surface.ts'
import { scatter } from '../toon.ts'

const forge: Lamp = { from: [0.86, -0.5], rim: '#ffb45a', shade: '#0a0810', edge: 1, depth: 0.45 }

/** A flat cap seen from the side, looking to the right, with a thin blade sewn into its peak. */
const cap = (c: string) =>
  lit(
    forge,
    1.6,
    shape(
      soft('-36,0! -42,-18 -30,-38 2,-44 32,-32 38,-12 34,0!'),
      linear(-40, 0, 40, 0, [0, dark(c, 0.3)], [1, light(c, 0.14)]),
    ),
    shape(soft('26,-12! 46,-4 56,6! 30,6 20,2'), dark(c, 0.2)),
  ) +
  line('M0-42Q-6-20-4 0M0-42Q20-24 22-2M0-42Q-26-26-28-2', dark(c, 0.5), 2.4, 'opacity=".7"') +
  line('M40 2L56 5', '#ffffff', 2.6) +
  oval(0, -43, 4, 3, dark(c, 0.2))
/** Head in profile below its cap: only the line of brow, nose and jaw catches the fire. */
const head = (c: string, smoke = false) =>
  lit(
    forge,
    1.8,
    shape(soft('-26,-4! 30,-6! 32,4 42,18 34,22 36,32 30,46 10,54 -8,46 -26,24'), '#7a5246'),
    shape(soft('-28,-6! -8,-6! -10,18 -20,28 -30,12'), '#1c1418'),
  ) +
  line('M18 6L28 4', '#1c1418', 3) +
  (smoke
    ? line('M34 31L54 34', '#f4e8d8', 4) +
      oval(55, 34, 2.6, 2.6, '#ff7a2a') +
      glow(55, 34, 16, '#ff7a2a', 0.8)
    : '') +
  cap(c)

/** Night in a street of forges: a man in cap and long coat rides a black horse at a walk towards the glow of the furnaces, two others in caps stride before and behind him through steam and sparks. */
export default function blackHorseAmongForges(): string {
  const r = dice(1919)
  const mill = (x: number, w: number, top: number, c: string) =>
    rough(
      { grain: [46, 14], height: 0.16, from: 330 },
      shape(
        `M${x} 400V${top}${many(Math.round(w / 46), i => `L${x + 23 + i * 46} ${top - 24}L${x + 46 + i * 46} ${top}`)}V400Z`,
        linear(0, top, 0, 400, [0, dark(c, 0.2)], [1, c]),
      ),
    )
  const windows = (x: number, y: number, n: number, c: string) =>
    many(
      n,
      i =>
        shape(
          `M${x + i * 38} ${y + 44}V${y + 10}Q${x + 11 + i * 38} ${y - 4} ${x + 22 + i * 38} ${y + 10}V${y + 44}Z`,
          r() < 0.7 ? c : '#2a2430',
        ) + line(`M${x + 11 + i * 38} ${y + 2}V${y + 44}M${x + i * 38} ${y + 22}h22`, '#1c1620', 2.4),
    )
  const chimney = (x: number, top: number, w: number) =>
    shape(
      `M${x - w} 330L${x - w * 0.66} ${top}H${x + w * 0.66}L${x + w} 330Z`,
      linear(x - w, 0, x + w, 0, [0, '#2c2430'], [1, '#6a4644']),
    ) +
    rect(x - w * 0.86, top - 5, w * 1.72, 9, '#4a343a') +
    blur(
      13,
      shape(
        soft(
          `${x - w * 0.5},${top} ${x - w * 2},${top - 50} ${x - w * 6},${top - 84} ${x - w * 9},${top - 70} ${x - w * 5},${top - 46} ${x},${top - 6}`,
        ),
        '#8a6a64',
        'opacity=".55"',
      ),
    )
  const mouth = (x: number, y: number, w: number, h: number) => {
    const d = `M${x - w} ${y}V${y - h * 0.5}Q${x - w} ${y - h} ${x} ${y - h}Q${x + w} ${y - h} ${x + w} ${y - h * 0.5}V${y}Z`
    return (
      glow(x, y - h * 0.4, w * 4.4, '#ff7a1f', 0.75) +
      shape(d, linear(0, y - h, 0, y, [0, '#ff9a2e'], [0.5, '#ffd86a'], [1, '#fff6c8'])) +
      line(d, '#3a2024', 11) +
      clip(
        d,
        many(5, i =>
          shape(
            soft(
              `${x - w + i * w * 0.46},${y}! ${x - w * 0.9 + i * w * 0.46},${y - h * 0.4} ${x - w * 0.7 + i * w * 0.46},${y - h * 0.74}! ${x - w * 0.56 + i * w * 0.46},${y - h * 0.3} ${x - w * 0.4 + i * w * 0.46},${y}!`,
            ),
            '#ff7a1f',
            'opacity=".7"',
          ),
        ),
      )
    )
  }
  // ---- the rider: his long coat covers the horse's flank ----
  const coat = '#2c2a38'
  const man =
      lit(
        forge,
        2,
        limb('-8,-152 26,-120 18,-76', [34, 26, 18], '#1f1d28'),
        shape(soft('8,-76 26,-76 44,-66 46,-60! 8,-60!'), '#14121a'),
        shape(soft('-34,-158! -44,-120 -58,-80 -52,-66! -20,-74 8,-84 20,-118 18,-150!'), coat),
        shape(soft('-34,-146! -36,-200 -26,-240 0,-252 24,-240 30,-200 22,-146! -6,-140'), coat),
        shape(soft('-14,-250! 16,-250! 24,-232 4,-222 -18,-232'), '#1a1822'),
        limb('0,-234 34,-200 64,-186', [24, 20, 16], coat),
        oval(68, -185, 8, 7, '#7a5246'),
      ) +
      line('M68-184Q92-186 104-168', '#5a3a30', 3.4) +
      shape('M10-246L24-228L16-214L4-236Z', '#e8dccc') +
      group('translate(6 -286) scale(.86)', head('#4a4450')),
    rider = saddle('#3a2420', '#4a2a30') + group('translate(-6 -146) scale(.76) translate(6 146)', man)
  // ---- those on foot ----
  const walker = (x: number, y: number, k: number, c: string, smoke: boolean) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      blur(6, oval(10, 2, 90, 10, '#080610', 'opacity=".7"')),
      lit(
        forge,
        2.2,
        limb('-8,-130 -46,-74 -78,-14', [34, 26, 18], '#16141e'),
        shape(soft('-92,-22 -70,-18 -52,-2 -52,4 -96,2'), '#0e0c14'),
        limb('8,-130 44,-70 52,-14', [36, 28, 20], '#1c1a26'),
        shape(soft('40,-18 62,-18 88,-4 88,4 38,4'), '#0e0c14'),
        limb('-10,-226 -40,-176 -24,-130', [30, 25, 20], dark(c, 0.3)),
        shape(
          soft(
            '-34,-120! -38,-200 -26,-244 4,-256 30,-240 36,-200 34,-130! 60,-60 46,-44! 10,-56 -20,-50 -66,-40! -52,-80',
          ),
          linear(-60, 0, 50, 0, [0, dark(c, 0.4)], [1, light(c, 0.08)]),
        ),
      ),
      // The near arm swings back.
      lit(
        forge,
        2,
        limb('2,-226 -16,-174 -2,-126', [34, 28, 22], light(c, 0.05)),
        oval(1, -114, 11, 12, '#7a5246'),
      ),
      shape('M14-252L30-232L26-206L12-232Z', '#e8dccc') + shape('M20-238L26-232L24-200L16-228Z', '#7a1c2c'),
      line('M-4-246Q-10-180-6-60', dark(c, 0.5), 3, 'opacity=".6"'),
      line('M14-186Q24-178 32-184', '#ffc85a', 2.6),
      group('translate(6 -306) scale(.98)', head(light(c, 0.1), smoke)),
    )
  return (
    rect(
      0,
      0,
      W,
      H,
      linear(0, 0, 0, H, [0, '#1c1826'], [0.4, '#4a3038'], [0.66, '#a85a34'], [1, '#1c1420']),
    ) +
    patchy(
      { grain: [240, 70], cover: 0.55, edge: 2.6, seed: 6 },
      rect(0, 0, W, 330, '#8a5a50', 'opacity=".5"'),
    ) +
    chimney(126, 60, 20) +
    chimney(330, 96, 16) +
    chimney(520, 40, 22) +
    mill(-20, 250, 190, '#3a2a34') +
    windows(16, 226, 5, '#ffb04a') +
    mill(200, 370, 216, '#45303a') +
    windows(246, 244, 7, '#e88a3a') +
    fog(330, 60, '#e8803a', 0.35) +
    mill(560, 420, 130, '#2f2430') +
    windows(590, 160, 9, '#ffb04a') +
    mouth(872, 396, 58, 128) +
    mouth(700, 392, 36, 84) +
    // A smith at his anvil, small against the fire.
    group(
      'translate(846 398) scale(.5)',
      shape(soft('-18,0! -22,-60 -16,-104 16,-104 22,-60 18,0!'), '#140e16') +
        oval(0, -122, 17, 19, '#140e16') +
        limb('14,-98 50,-130 40,-166', [16, 14, 11], '#140e16') +
        line('M28-172H66', '#140e16', 16) +
        shape('M40-50H104L92-34H80V0H60V-34H44Z', '#140e16'),
    ) +
    scatter(4, 70, q => {
      const a = -Math.PI * q(),
        d = 14 + q() * 120
      return line(
        `M${880 + Math.cos(a) * d} ${374 + Math.sin(a) * d * 0.8}l${Math.cos(a) * 12} ${Math.sin(a) * 10}`,
        q() < 0.5 ? '#fff0b0' : '#ff9a2e',
        2.4,
      )
    }) +
    // Wet cobbles.
    shape(
      soft('-20,400! 480,386 980,396! 980,560! -20,560!'),
      linear(0, 390, 0, H, [0, '#5a3a3c'], [1, '#16101c']),
    ) +
    many(190, i => {
      const row = Math.floor(i / 19),
        y = 404 + row * row * 1.35 + row * 4,
        w = 22 + row * 4,
        x = (i % 19) * (w * 2.1) - (row % 2) * w - 30,
        near = Math.max(0, 1 - Math.abs(x - 760) / 620)
      return x > 980
        ? ''
        : oval(
            x,
            y,
            w,
            3 + row * 0.9,
            r() < near * 0.8 ? '#e8803a' : '#8a7488',
            `opacity="${(0.08 + near * 0.3 + r() * 0.08).toFixed(2)}"`,
          )
    }) +
    blur(
      14,
      rect(812, 396, 120, 150, linear(0, 396, 0, H, [0, '#ffc05a', 0.85], [1, '#ff7a1f', 0.1])),
      rect(664, 396, 72, 90, '#ff9a3a', 'opacity=".4"'),
    ) +
    walker(172, 498, 1.02, '#3a3844', true) +
    blur(7, oval(474, 496, 190, 13, '#060410', 'opacity=".75"')) +
    horse(470, 494, 262, '#1f1a26', { lamp: forge, mane: '#100c16', blaze: '#e8dccc', tack: rider }) +
    walker(760, 508, 1.06, '#34303c', false) +
    // Steam from a drain drifts across the boots.
    patchy(
      { grain: [150, 60], cover: 0.5, edge: 3, seed: 9 },
      rect(
        0,
        420,
        W,
        120,
        linear(0, 420, 0, H, [0, '#e8b090', 0], [0.6, '#d89a80', 0.55], [1, '#d89a80', 0.2]),
      ),
    ) +
    scatter(9, 70, q =>
      oval(
        q() * W,
        q() * 480,
        1 + q() * 2,
        1 + q() * 2,
        q() < 0.6 ? '#ffb04a' : '#ffe8b0',
        `opacity="${(0.4 + q() * 0.6).toFixed(2)}"`,
      ),
    ) +
    rect(0, 0, W, H, radial(872, 340, 560, [0, '#ff9a3a', 0.2], [1, '#ff9a3a', 0])) +
    vignette(0.6, '#08060c')
  )
}
