import { type Lamp, lit } from '../actors.ts'
import { haze } from '../form.ts'
import {
  beam,
  blur,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  radial,
  rain,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'

/** A rainy night at a crossing: the little green man of the traffic light is a skeleton, and the dead take their turn to walk, with umbrella, shopping bag and dog. */
export default function greenLightForTheDead(): string {
  const r = dice(626),
    lamp: Lamp = { from: [0.94, -0.34], rim: '#b8ffd0', shade: '#04141c', depth: 0.6, edge: 0.9 }
  const bone = (at: string, w: number, c: string) => {
    const p = points(at)
    return (
      shape(ribbon(p, [w * 1.3, w * 0.8, w * 1.3], 10, true), c) +
      [p[0]!, p.at(-1)!].map(([x, y]) => oval(x, y, w * 0.78, w * 0.78, c)).join('')
    )
  }
  /** A skeleton that walks to the left, 200 high with its feet at 0, 0: skull, ribs, hips, limbs in mid-stride. */
  const skeleton = (
    c: string,
    o: { arms?: [string, string]; legs?: [string, string]; hold?: string } = {},
  ) => {
    const [front, back] = o.legs ?? ['4,-92 -22,-52 -34,-8', '8,-92 18,-48 46,-16'],
      [near, far] = o.arms ?? ['-6,-148 -24,-118 -46,-104', '8,-148 22,-116 12,-88'],
      limb = (at: string, w: number) => {
        const [a, b, d] = points(at) as [Pt, Pt, Pt]
        return (
          bone(`${a[0]},${a[1]} ${(a[0] + b[0]) / 2},${(a[1] + b[1]) / 2} ${b[0]},${b[1]}`, w, c) +
          bone(`${b[0]},${b[1]} ${(b[0] + d[0]) / 2},${(b[1] + d[1]) / 2} ${d[0]},${d[1]}`, w * 0.85, c)
        )
      },
      foot = (at: string, turn: number) => {
        const [x, y] = points(at).at(-1)!
        return group(`translate(${x} ${y}) rotate(${turn})`, shape(soft('6,-2 5,5 -22,7 -24,3 -8,-4'), c))
      },
      fist = (at: string) => {
        const [x, y] = points(at).at(-1)!
        return oval(x, y, 5, 5, c) + line(`M${x} ${y}l-8 2M${x} ${y}l-8 7M${x} ${y}l-4 10`, c, 3)
      }
    return (
      limb(back, 7) +
      foot(back, -50) +
      limb(far, 5.5) +
      fist(far) +
      line('M3-156Q8-130 5-96', c, 7) +
      many(5, i =>
        line(
          `M4 ${-146 + i * 9}Q${-24 + i * 2} ${-146 + i * 9} ${-17 + i * 2.4} ${-133 + i * 8}M4 ${-146 + i * 9}Q${24 - i} ${-148 + i * 9} ${19 - i * 2} ${-134 + i * 8}`,
          c,
          4,
        ),
      ) +
      shape(soft('-16,-104 5,-98 24,-104 20,-88 6,-82 -10,-86'), c) +
      limb(front, 7.4) +
      foot(front, 0) +
      (o.hold ?? '') +
      limb(near, 6) +
      fist(near) +
      // Skull from the side, jaw dropped.
      shape(soft('-2,-204 16,-198 24,-184 18,-170 6,-166! 4,-160! -14,-160 -18,-166! -24,-172 -21,-190'), c) +
      shape(soft('4,-162! 1,-152 -12,-148 -17,-154! -8,-157'), c) +
      oval(-12, -181, 5.4, 6.4, '#06181c') +
      shape('M-22-174L-17-177L-17-170Z', '#06181c')
    )
  }
  // ---- the traffic light, large in front: red is out, green walks ----
  const box =
    rect(-9, 150, 18, 420, linear(-9, 0, 9, 0, [0, '#3a5a58'], [0.5, '#16282c'], [1, '#7ac8a4'])) +
    lit(lamp, 2, rect(-98, -206, 196, 372, '#1a2c34', 'rx="26"')) +
    rect(-86, -194, 172, 348, '#0e1c24', 'rx="18"') +
    // The dark upper lens: one guesses the standing man.
    oval(0, -108, 74, 74, '#2a1420') +
    group(
      'translate(0 -62) scale(.5)',
      line('M0-112V-66M-10-60L-12 8M10-60L12 8', '#6a2430', 22) +
        line('M-24-108L-30-56M24-108L30-56', '#6a2430', 12),
      oval(0, -150, 18, 19, '#6a2430'),
    ) +
    shape('M-80-128Q0-236 80-128L92-150Q70-206 0-206T-92-150Z', '#24404a') +
    oval(0, 68, 76, 76, radial(0, 68, 80, [0, '#0c5a3c'], [1, '#04221c'])) +
    glow(0, 68, 150, '#2aff8a', 0.75) +
    group('translate(4 138) scale(.7)', blur(5, skeleton('#2aff8a')), skeleton('#d8ffe4')) +
    shape('M-80 46Q0-62 80 46L92 24Q70-34 0-34T-92 24Z', '#24404a') +
    line('M-88 26Q-62-30 0-32T88 26', '#8affc0', 2.4, 'opacity=".7"')
  // ---- those who cross ----
  const umbrella = (x: number, y: number, c: string) =>
    group(
      `translate(${x} ${y})`,
      line('M0 0V84', '#8ab8a8', 3.4),
      shape('M-66 8Q-58-46 0-50Q58-46 66 8Q50-4 34 8Q16-6 0 8Q-16-6-34 8Q-50-4-66 8Z', c),
      line('M0-50Q-30-30-34 8M0-50Q30-30 34 8M0-50V8', dark(c, 0.5), 2),
    )
  const bag = (x: number, y: number) =>
    group(
      `translate(${x} ${y})`,
      line('M-8 2Q0-14 10 2', '#d8e8d0', 3),
      shape('M-17 0H19L22 40H-15Z', '#e8a04a'),
      shape(soft('-4,2! -12,-16 2,-22 4,-2!'), '#5ab05a'),
      shape('M6 0L14-20L20 0Z', '#f0d8a0'),
    )
  const dog = (c: string) =>
    bone('-24,-34 0,-38 30,-34', 5, c) +
    many(4, i => line(`M${-14 + i * 8}-36q-5 9 1 16`, c, 3)) +
    bone('-22,-32 -30,-18 -28,-2', 4, c) +
    bone('-18,-32 -12,-18 -16,-2', 4, c) +
    bone('28,-32 24,-18 34,-2', 4, c) +
    bone('30,-34 38,-20 42,-4', 4, c) +
    line('M31-36Q46-44 44-60', c, 4) +
    shape(soft('-24,-38 -20,-52 -32,-62 -44,-56 -62,-48 -60,-42 -42,-42'), c) +
    oval(-40, -52, 3.4, 3.4, '#06181c')
  const walker = (x: number, y: number, k: number, ...body: string[]) =>
    // Their reflection on the wet road first.
    blur(
      3,
      group(`translate(${x} ${y + 4}) scale(${k} ${-k * 0.7})`, `<g opacity=".22">${body.join('')}</g>`),
    ) + lit({ ...lamp, edge: 0.8 }, 1.2, group(`translate(${x} ${y}) scale(${k})`, ...body))
  const bony = '#a8b8a4',
    house = (x: number, w: number, h: number) =>
      rect(x, 330 - h, w, h + 10, linear(0, 330 - h, 0, 330, [0, '#0c2c34'], [1, '#1c4a4c'])) +
      many(Math.floor(w / 26) * Math.floor(h / 34), i => {
        const n = Math.floor(w / 26)
        return rect(
          x + 8 + (i % n) * 26,
          342 - h + Math.floor(i / n) * 34,
          13,
          20,
          r() < 0.1 ? '#f0c86a' : '#08202a',
        )
      })
  return (
    sky([0, '#06181f'], [0.6, '#16464a'], [1, '#2a6a60']) +
    many(9, i => house(i * 112 - 20, 84 + r() * 34, 130 + r() * 160)) +
    haze(420, 320, 620, 120, '#4a9a84', 0.7) +
    shape('M-10 326H970V550H-10Z', linear(0, 326, 0, 540, [0, '#2c5c58'], [0.4, '#14343a'], [1, '#081a22'])) +
    // A car waits; nobody sits at the wheel.
    group(
      'translate(424 340) scale(1.1)',
      glow(-54, -14, 70, '#ffe9a0', 0.8) + glow(54, -14, 70, '#ffe9a0', 0.8),
      shape(soft('-76,8! -80,-24 -60,-34! -44,-66 44,-66 60,-34! 80,-24 76,8!'), '#0c2830'),
      shape(soft('-50,-36! -38,-60 38,-60 50,-36!'), '#2a6a6c'),
      oval(-54, -14, 11, 9, '#fffbe0'),
      oval(54, -14, 11, 9, '#fffbe0'),
      rect(-70, 4, 20, 14, '#06141a') + rect(50, 4, 20, 14, '#06141a'),
    ) +
    beam([366, 326], [300, 520], 16, 170, '#ffe9a0', 0.3, 9) +
    beam([484, 326], [560, 520], 16, 170, '#ffe9a0', 0.3, 9) +
    // Stripes of the crossing run away from us.
    many(9, i =>
      shape(
        `M${-70 + i * 112} 400H${-8 + i * 112}L${-70 + i * 130} 520H${-148 + i * 130}Z`,
        '#c8e8d4',
        `opacity="${(0.5 + r() * 0.2).toFixed(2)}"`,
      ),
    ) +
    many(40, () =>
      oval(r() * 960, 400 + r() * 140, 20 + r() * 60, 1.6, '#5affa8', `opacity="${(r() * 0.3).toFixed(2)}"`),
    ) +
    haze(690, 500, 260, 46, '#2aff8a', 0.4) +
    walker(
      560,
      438,
      0.98,
      skeleton(dark(bony, 0.2), { arms: ['-6,-148 -44,-142 -74,-150', '8,-148 -30,-138 -62,-140'] }),
      shape(soft('-20,-196 10,-212 26,-196 28,-186! -26,-188!'), '#3a6ab0'),
    ) +
    walker(
      152,
      458,
      1.08,
      skeleton(bony, {
        arms: ['-6,-148 -26,-120 -30,-152', '8,-148 24,-114 28,-80'],
        hold: umbrella(-31, -222, '#c83a4a') + bag(30, -76),
      }),
    ) +
    walker(
      350,
      488,
      1.34,
      skeleton(light(bony, 0.12), { arms: ['-6,-148 -18,-112 -48,-92', '8,-148 26,-118 20,-86'] }),
      shape(soft('-20,-194! -16,-224 2,-220 18,-228 24,-194!'), '#8a4a6a'),
      shape('M-21-202L25-202L26-194L-22-194Z', '#f0c86a'),
      shape(soft('-42,-190 0,-199 42,-192 0,-188'), '#8a4a6a'),
    ) +
    line('M286 364Q262 420 206 454', '#e84a5a', 3) +
    walker(226, 508, 1.0, dog(light(bony, 0.12)), line('M-20-50L-16-34', '#e84a5a', 6)) +
    rain(8, 190, 0.16, 0.4) +
    group('translate(738 232) rotate(2)', box) +
    rain(18, 40, 0.16, 0.5) +
    vignette(0.5, '#020a10')
  )
}
