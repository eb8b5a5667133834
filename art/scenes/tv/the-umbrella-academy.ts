import { type Act, type Lamp, type Look, lit } from '../actors.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import { haze, round } from '../form.ts'
import {
  blur,
  clip,
  dark,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  rain,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { disc } from '../room.ts'

/** In the rain before the gate of a grand house stand seven children in school uniform under black umbrellas, in a wedge; six wear black masks, the last girl has none and hugs a violin. */
export default function sevenUmbrellas(): string {
  const r = dice(1989),
    lamp: Lamp = { from: [0, -1], rim: '#d8f4e8', shade: '#0c1c34', depth: 0.6, edge: 0.9 },
    glowing = { from: 270, sun: '#cfeee4', shade: '#060c1c', lit: 0.6, dim: 0.8 },
    navy = '#2c3a5c'

  // ---- umbrella for a hand at 0, 0: eight panels, seen a little from below ----
  const edge = [-46, -34, -18, 0, 18, 34, 46]
  const canopy = `M-46-50C-44-86 44-86 46-50${many(6, i => {
    const [a, b] = [edge[6 - i]!, edge[5 - i]!],
      low = (x: number) => -50 + (1 - (x / 46) ** 2) * 7
    return `Q${(a + b) / 2} ${((low(a) + low(b)) / 2 - 6).toFixed(1)} ${b} ${low(b).toFixed(1)}`
  })}Z`
  const umbrella = (tilt: number) =>
    group(
      `rotate(${tilt}) scale(.8 .86)`,
      shape('M-45-50Q0-64 45-50Q0-36-45-50Z', '#7a1c30'),
      line('M0-76V12Q0 17-4 17T-8 12', '#c89a5a', 1.6),
      many(5, i => line(`M0-62L${-34 + i * 17} ${-47 + (i % 4 ? 2 : 0)}`, '#3a0c20', 0.7)),
      round(glowing, 3, shape(canopy, '#1c2234')),
      many(5, i =>
        line(
          `M0-77Q${edge[i + 1]! * 0.7} -74 ${edge[i + 1]} ${(-50 + (1 - (edge[i + 1]! / 46) ** 2) * 7).toFixed(1)}`,
          '#7a98a8',
          0.5,
          'opacity=".6"',
        ),
      ),
      shape('M-1-82H1L0.8-76H-0.8Z', '#c8d8d8'),
      line('M-40-62Q-28-76-8-77', '#eafff8', 0.9, 'opacity=".8"'),
      many(9, () => {
        const x = r() * 92 - 46
        return line(`M${x} ${-52 + (1 - (x / 46) ** 2) * 7}v${2 + r() * 5}`, '#eafff8', 0.5, 'opacity=".7"')
      }),
    )
  /** A domino mask in the unit of a face turned by `t`. */
  const mask = (t: number) => {
    const m = t * 18
    return shape(
      soft(
        `${m},-12 ${m + 20},-22 ${m + 46},-24 ${52 + m * 0.2},-14 ${m + 42},12 ${m + 22},17 ${m + 5},8 ${m - 5},8 ${m - 22},17 ${m - 42},12 ${-54 + m * 0.2},-14 ${m - 46},-24 ${m - 20},-22`,
      ) +
        disc(m - 24, 1, 14, 10) +
        disc(m + 23, 1, 13.5, 10),
      '#10121f',
      'fill-rule="evenodd"',
    )
  }
  const uniform =
    shape('M-4.4-.6L0 12L4.4-.6Q0 2.4-4.4-.6Z', '#f4f8f4') +
    shape('M-1 2.6H1L1.6 11L0 13.4L-1.6 11Z', '#8a1c30') +
    shape('M-4.6-.6L-6.4 5L-4 6L0 13.4ZM4.6-.6L6.4 5L4 6L0 13.4Z', '#3c4c74') +
    line('M-4.6-.6L-6.4 5L-4 6L0 13.4V32M4.6-.6L6.4 5L4 6L0 13.4', '#dfe8ec', 0.5) +
    // Crest on the pocket.
    shape('M3.4 13H7V16.4Q5.2 19.6 3.4 16.4Z', '#c8283c') +
    shape('M3.9 15.6Q5.2 12.6 6.5 15.6Z', '#ffffff') +
    line('M5.2 15V17.4', '#ffffff', 0.3) +
    oval(-1.4, 17, 0.6, 0.6, '#e8c878') +
    oval(-1.4, 22, 0.6, 0.6, '#e8c878')
  /**
   * Below the jacket, from the hips at 0, 0: one leg carries the weight, the other rests; shorts or a pleated skirt, long socks
   * with a folded top, laced shoes.
   */
  const lower = (skin: string, girl?: boolean) => {
    const sock = '#1f2b4a',
      leg = (way: string, foot: string, toe: number) => {
        const [, , knee, , ankle] = points(way) as [Pt, Pt, Pt, Pt, Pt],
          [kx, ky] = knee,
          [ax, ay] = ankle,
          shin = (ay - ky) / 20
        return (
          round(glowing, 1.6, shape(ribbon(points(way), [8.4, 7.6, 6.2, 6.4, 4], 20, true), skin)) +
          // Knee: a lit cap, a soft crease on both sides.
          oval(kx, ky - 0.4, 1.9, 1.7, light(skin, 0.35), 'opacity=".5"') +
          line(
            `M${kx - 2.3} ${ky - 1}q.1 2.4 1.3 3M${kx + 2.3} ${ky - 1}q-.1 2.4-1.3 3`,
            dark(skin, 0.4),
            0.4,
            'opacity=".6"',
          ) +
          group(
            `translate(${kx} ${ky}) rotate(${(((kx - ax) / 22) * 57).toFixed(1)})`,
            round(
              glowing,
              1.4,
              shape(
                soft(
                  `-3.3,${4 * shin}! 3.3,${4 * shin}! 3.8,${9 * shin} 2.9,${15 * shin} 2.3,${20.6 * shin} -2.3,${20.6 * shin} -2.9,${15 * shin} -3.8,${9 * shin}`,
                ),
                sock,
              ),
            ),
            round(
              glowing,
              0.8,
              shape(
                soft(
                  `-3.7,${3 * shin}! 0,${3.7 * shin} 3.7,${3 * shin}! 3.8,${5.6 * shin}! 0,${6.4 * shin} -3.8,${5.6 * shin}!`,
                ),
                light(sock, 0.16),
              ),
            ),
            line(`M-3.6 ${4.4 * shin}Q0 ${5.2 * shin} 3.6 ${4.4 * shin}`, '#c8283c', 0.7),
          ) +
          group(
            `translate(${ax} ${ay}) rotate(${toe})`,
            round(glowing, 1, shape(soft(foot), '#171a2a')),
            line('M-1.4-.2L1.4 .5M-1.5 .9L1.6 1.6', '#8a9ab0', 0.35),
          )
        )
      }
    const shoe = '-2.4,-1.8 2.4,-1.8 3,0.6 3.9,3.4 3.4,5.4 0.4,6.2 -2.8,5.4 -3.4,3 -2.8,0.6'
    return (
      leg('3.9,0 5,11 6.4,21 7.4,31 8,40.4', shoe, -16) +
      leg('-3.7,0 -4,11 -4,22 -3.9,32 -3.6,42', shoe, 6) +
      (girl
        ? round(
            glowing,
            2,
            shape(
              soft(
                '-7.4,-4! 7.4,-4! 10.6,6 13,15.6! 10,17.4 8.6,15.8! 5,18.2 3.4,16.4! 0,18.8 -2,16.6! -5.4,18.4 -7,16! -10,17 -12.4,15! -10,6',
              ),
              dark(navy, 0.12),
            ),
          ) + line('M-4.6 0L-7 16M-1.4 0L-2 16.6M2 0L3.4 16.4M5 0L8.6 15.8', dark(navy, 0.5), 0.5)
        : round(glowing, 1.8, shape(soft('-.6,-4! 7.8,-4! 9,5 10.6,14.2! 6,16.4 1.4,15.4! .8,8'), navy)) +
          round(glowing, 1.8, shape(soft('-7.8,-4! 1,-4! 1.2,6 .3,15.6! -4.4,16.8 -9,15! -9,5'), navy)) +
          line('M-4.2 2Q-4.8 9-4.5 16.2M5 2Q6 9 6.2 15.8', light(navy, 0.25), 0.45, 'opacity=".8"') +
          line('M-8.9 13.6Q-4.4 15.2 .4 14.2M1.4 14Q6 15 10.3 12.8M.9-2Q1.4 4 1 9', dark(navy, 0.5), 0.4))
    )
  }
  const child = (
    x: number,
    y: number,
    h: number,
    head: NonNullable<Parameters<typeof face>[0]>,
    o: { girl?: boolean; bare?: boolean; tilt?: number } = {},
  ) => {
    const act: Act = o.bare
      ? {
          arms: [
            [-14, 108, 1, 0.8],
            [20, -164, 1, 0.9],
          ],
          legs: [
            [-3, -1],
            [3, 1],
          ],
        }
      : {
          arms: [
            [-9, -2],
            [20, -164, 1, 0.9],
          ],
          legs: [
            [-5, -2],
            [5, 2],
          ],
        }
    const violin = group(
      'rotate(24) scale(1.1)',
      line('M-2-26V0', '#3a2030', 2),
      round(
        glowing,
        1.2,
        shape(soft('0,-8 6,-6 5,0 3.4,3 6.4,8 5,14 0,16 -5,14 -6.4,8 -3.4,3 -5,0 -6,-6'), '#b8602c'),
      ),
      line('M-1-24V10M1-24V10', '#fff0d0', 0.4),
      line('M-3.4 1q1.4 2 0 5M3.4 1q-1.4 2 0 5', '#3a1820', 0.6),
    )
    const look: Look = {
      lamp,
      top: navy,
      legs: navy,
      skin: head.skin,
      head: 1.28,
      face: face({ ...head, over: o.bare ? '' : mask(head.turn ?? 0) }),
      bust: true,
      chest: uniform + (o.bare ? group('translate(-4 20)', violin) : ''),
      // The jacket ends in a loose hem over the hips.
      skirt: [navy, 5.4, 8.8],
      hold: [undefined, umbrella(o.tilt ?? 0)],
    }
    return (
      blur(h * 0.02, oval(x, y, h * 0.2, h * 0.025, '#040814', 'opacity=".7"')) +
      group(
        `translate(${x} ${y - h * 0.479}) scale(${((o.tilt ?? 1) > 0 ? 1 : -1) * (h / 100)} ${h / 100})`,
        lit(lamp, 0.5, lower(head.skin!, o.girl)),
      ) +
      figure(x, y, h, act, look)
    )
  }

  // ---- the house behind the gate ----
  const window = (x: number, y: number, w: number, h: number, on: boolean) =>
    rect(x - 4, y - 4, w + 8, h + 8, '#4a6a74') +
    rect(x, y, w, h, on ? linear(0, y, 0, y + h, [0, '#ffe9a8'], [1, '#ffc46a']) : '#1c3444') +
    line(`M${x + w / 2} ${y}V${y + h}M${x} ${y + h * 0.4}H${x + w}`, '#3a5560', 2.4) +
    (on ? glow(x + w / 2, y + h / 2, 60, '#ffd080', 0.4) : '')
  const house =
    rect(170, 20, 620, 340, linear(0, 20, 0, 360, [0, '#2c4a58'], [1, '#6a9294'])) +
    many(9, j =>
      many(13, i =>
        rect(
          174 + i * 48 + (j % 2) * 22,
          24 + j * 38,
          42,
          33,
          r() < 0.5 ? '#34566a' : '#4a727c',
          'opacity=".35"',
        ),
      ),
    ) +
    rect(156, 8, 648, 16, '#4a6e7a') +
    shape('M330 8L480-40L630 8Z', '#3c5e6c') +
    many(7, i => window(196 + i * 82, 56, 42, 74, i === 1 || i === 4)) +
    many(7, i => (i === 3 ? '' : window(196 + i * 82, 176, 42, 80, i === 5))) +
    many(4, i => round(glowing, 3, rect(396 + i * 50, 168, 16, 150, '#8ab0ac'))) +
    rect(384, 152, 192, 18, '#8ab0ac') +
    rect(426, 180, 108, 140, '#7a1c30') +
    line('M480 180V320', '#3a0c20', 3) +
    glow(480, 190, 120, '#ffe0a0', 0.9) +
    oval(480, 182, 7, 9, '#fff6d0')
  const gate =
    line(
      many(40, i => `M${i * 25 - 8} 186V372`),
      '#0e1a2a',
      4,
    ) +
    line('M-10 204H970M-10 350H970', '#0e1a2a', 5) +
    many(40, i => shape(`M${i * 25 - 14} 190L${i * 25 - 8} 172L${i * 25 - 2} 190Z`, '#0e1a2a'))
  const lampPost = (x: number) =>
    line(`M${x} 400V120`, '#0e1a2a', 9) +
    rect(x - 14, 84, 28, 38, '#fff4c8') +
    shape(`M${x - 18} 84L${x} 66L${x + 18} 84Z`, '#0e1a2a') +
    glow(x, 102, 170, '#ffe6a0', 0.9)
  const skins = ['#f8d0b0', '#f0c09a', '#8a5a40', '#f4c8a4', '#f8d8bc', '#f0c898', '#fbdcc4']
  return (
    sky([0, '#1c3444'], [0.4, '#5a8a90'], [0.7, '#8ab8b0']) +
    house +
    fog(330, 90, '#a8d0c8', 0.5) +
    clip('M0 0H384V400H0ZM576 0H960V400H576Z', gate) +
    lampPost(78) +
    lampPost(882) +
    // Wet flagstones.
    rect(0, 356, 960, 200, linear(0, 356, 0, 540, [0, '#8ab4b0'], [0.4, '#3c5c6c'], [1, '#141f34'])) +
    many(9, j => {
      const y = 362 + j * j * 2.6
      return (
        line(`M0 ${y}H960`, '#1c3042', 1.6 + j * 0.2, 'opacity=".5"') +
        many(15, i =>
          line(
            `M${480 + (i - 7 + (j % 2) * 0.5) * (60 + j * 16)} ${y}L${480 + (i - 7 + (j % 2) * 0.5) * (66 + j * 19)} ${y + 5 + j * 5.2}`,
            '#1c3042',
            1.6,
            'opacity=".5"',
          ),
        )
      )
    }) +
    [78, 480, 882].map(x => haze(x, 430, 46, 90, '#ffe6a8', 0.5)).join('') +
    child(
      96,
      438,
      236,
      { skin: skins[6], hair: '#6a4a38', style: 'long', lips: '#c87a80', mouth: 'sad', worry: 1, turn: 0.4 },
      { girl: true, bare: true, tilt: -4 },
    ) +
    child(
      846,
      440,
      246,
      { skin: skins[5], hair: '#141018', style: 'parted', mouth: 'calm', turn: -0.4 },
      { tilt: 3 },
    ) +
    child(
      206,
      470,
      296,
      { skin: skins[3], hair: '#3a2420', style: 'mop', mouth: 'grin', turn: 0.3 },
      { tilt: -6 },
    ) +
    child(
      736,
      474,
      304,
      { skin: skins[2], hair: '#2c1a1c', style: 'waves', lips: '#b8485a', mouth: 'smile', turn: -0.3 },
      { girl: true, tilt: 4 },
    ) +
    child(
      328,
      512,
      360,
      { skin: skins[0], hair: '#d8b068', style: 'crop', mouth: 'calm', turn: 0.2, jaw: 1.1 },
      { tilt: -3 },
    ) +
    child(
      610,
      516,
      364,
      { skin: skins[1], hair: '#3a2a2c', style: 'crop', mouth: 'wry', turn: -0.2, worry: -0.7 },
      { tilt: 4 },
    ) +
    child(468, 580, 452, {
      skin: skins[4],
      hair: '#2c1c20',
      style: 'parted',
      mouth: 'wry',
      turn: 0.1,
      worry: -0.4,
    }) +
    rain(4, 420, 0.12, 0.5) +
    many(70, () => {
      const y = 400 + r() * 140,
        x = r() * 960,
        s = 3 + (y - 400) * 0.05
      return `<ellipse cx="${x.toFixed()}" cy="${y.toFixed()}" rx="${s.toFixed(1)}" ry="${(s * 0.3).toFixed(1)}" fill="none" stroke="#dff4ee" stroke-width="1.2" opacity=".6"/>`
    }) +
    vignette(0.5, '#060c1c')
  )
}
