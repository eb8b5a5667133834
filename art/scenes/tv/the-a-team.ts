import { actor, type Lamp, pose } from '../actors.ts'
import { builds, car } from '../car.ts'
import { face } from '../faces.ts'
import {
  blur,
  clip,
  dark,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  radial,
  rect,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, disc, tile } from '../room.ts'

/** A black van with a red stripe and home-made armour jumps through the doors of a barn; the driver has a mohawk, the man beside him a cigar. */
export default function vanThroughTheBarn(): string {
  const r = dice(1983),
    cam = camera({ eye: [0, 1.75, 0], tilt: 1 }),
    lamp: Lamp = { from: [-0.7, -0.7], rim: '#fff2c0', shade: '#2a1430', depth: 0.5 },
    van = car(cam, { ...builds.van, hub: '#e0344a' }, [0.4, 0.4, 5.9], -32, '#24222e', {
      pitch: 5,
      glass: '#3a3346',
      shine: '#ffd9a0',
      floor: '#3a1a1c',
    }),
    barn = cam.wall(8.4, 6.2, -7),
    steel = '#9aa0ae'
  const board = (x: number) => {
    const tone = mix('#b8432e', '#7a2630', r() * 0.75)
    return (
      shape(barn(tile(x, 0, 0.34, 6.2)), linear(0, 0, 0, 420, [0, tone], [1, dark(tone, 0.25)])) +
      line(barn(`M${x} 0V6.2`), '#3a1220', 2.4) +
      line(barn(`M${x + 0.08 + r() * 0.18} ${r() * 2}v${1 + r() * 3}`), dark(tone, 0.3), 1.2, 'opacity=".7"')
    )
  }
  // Splintered wood: a board with broken ends, turning in the air.
  const plank = (x: number, y: number, l: number, w: number, turn: number) => {
    const tone = mix('#c8523a', '#8a3030', r()),
      end = () =>
        `${l} ${-w}L${l - 9 - r() * 16} ${-w * 0.3}L${l + 6} ${w * 0.1}L${l - 12} ${w * 0.5}L${l - 2} ${w}`
    return group(
      `translate(${x} ${y}) rotate(${turn})`,
      shape(
        `M${end()}L${-l + 4} ${w}L${-l - 8} ${w * 0.3}L${-l + 10} 0L${-l} ${-w}Z`,
        '#5a1c26',
        'transform="translate(2 5)"',
      ),
      shape(
        `M${end()}L${-l + 4} ${w}L${-l - 8} ${w * 0.3}L${-l + 10} 0L${-l} ${-w}Z`,
        linear(0, -w, 0, w, [0, light(tone, 0.35)], [0.25, tone], [1, dark(tone, 0.15)]),
      ),
      line(
        `M${-l * 0.7} ${-w * 0.2}H${l * 0.6}M${-l * 0.3} ${w * 0.4}H${l * 0.7}`,
        dark(tone, 0.35),
        1.4,
        'opacity=".7"',
      ),
      oval(l * 0.7, -w * 0.4, 2.2, 2.2, '#3a1420'),
    )
  }
  const dust = (
    seed: number,
    count: number,
    x: number,
    y: number,
    w: number,
    h: number,
    c: string,
    a: number,
  ) => {
    const q = dice(seed)
    return blur(
      5,
      many(count, () => {
        const px = x + (q() + q() - 1) * w,
          py = y - q() ** 2 * h,
          s = (26 + q() * 44) * (1 - (0.5 * (y - py)) / h)
        return oval(
          px,
          py,
          s * 1.2,
          s,
          radial(px - s * 0.3, py - s * 0.4, s * 1.4, [0, light(c, 0.5), a], [0.6, c, a * 0.8], [1, c, 0]),
        )
      }),
    )
  }
  // The two in front, as far as the pane shows them.
  const screen = cam.drape((s, v) => van.spot(0.7 + ((v - 1.28) * 0.58) / 0.66, v, -s)),
    pane = screen('M-.84 1.32H.84L.78 1.9H-.78Z'),
    seat = (s: number, look: Parameters<typeof actor>[4]) => {
      const [px, py] = van.see(1.3, 0.68, -s)
      return actor(px, py + 10, 410, pose(0, [-30, 70, 1, 0.8], [30, -70, 1, 0.8], [0, 0], [0, 0]), {
        on: 'hips',
        bust: true,
        ...look,
      })
    }
  const inside: Lamp = { ...lamp, fine: 0.6 }
  return (
    sky([0, '#5ab4d8'], [0.5, '#ffe9b8'], [1, '#ffd08a']) +
    glow(90, 30, 420, '#fff6d0', 0.9) +
    many(42, i => board(i * 0.34)) +
    // The hole where the doors were: it is dark in there, with light between the boards at the back.
    shape(
      barn(
        'M4.1 6.2L4.2 4.9L3.9 4.2L4.35 3.5L4.2 2.6L4.7 2.2L4.75 1.3L5.2 1.75L5.5 1.1L5.9 1.6L6.4 .95L6.8 1.5L7.3 1L7.8 1.55L8.3 1.05L8.7 1.7L9.2 1.25L9.4 2.1L9.9 2.3L9.7 3.2L10.1 3.9L9.8 4.7L10.1 5.4L10 6.2Z',
      ),
      linear(0, 60, 0, 420, [0, '#1c0e22'], [1, '#4a2228']),
    ) +
    many(9, i =>
      line(barn(`M${4.9 + i * 0.55} ${2.1 + (i % 3) * 0.2}V5.6`), '#ffcf7a', 1.6, 'opacity=".55"'),
    ) +
    line(barn('M.3 .5H13.8M.3 2.6H3.9M10.2 2.6H13.8'), '#e8c9a0', 9) +
    line(barn('M.3 .58H13.8M.3 2.68H3.9M10.2 2.68H13.8'), '#8a5a4a', 2) +
    rect(0, 420, 960, 120, linear(0, 420, 0, 540, [0, '#d8a060'], [1, '#8a5434'])) +
    dust(5, 46, 560, 440, 440, 190, '#e8bc84', 0.5) +
    many(9, i =>
      plank(330 + i * 62 + r() * 30, 60 + r() * 70 + Math.abs(i - 4) * 12, 46 + r() * 26, 8, r() * 180),
    ) +
    van.art +
    // Red from the lamps along the side and up to the roof, as the owner painted it.
    shape(van.side('M.5 .98L1.7 .98L2.7 1.98L3.12 1.98L2.2 1.04L4.7 1.04L4.7 .9L.5 .86Z'), '#e8263a') +
    line(van.side('M1.68 1.01L2.66 1.99'), '#ff8a7a', 1.6) +
    // Side window, then steel plates with rows of rivets.
    shape(van.side('M1.02 1.3H1.86V1.84H1.5Z'), '#6a7a9a') +
    shape(van.side('M1.2 1.3H1.4L1.72 1.84H1.56Z'), '#ffffff', 'opacity=".4"') +
    [
      [2.9, 1.2, 1.5, 0.62],
      [1.55, 0.44, 1.4, 0.36],
    ]
      .map(
        ([x, y, w, h]) =>
          shape(van.side(`M${x! + 0.03} ${y! - 0.04}h${w}v${h}h${-w!}Z`), '#0c0a14', 'opacity=".6"') +
          shape(
            van.side(`M${x} ${y}h${w}v${h}h${-w!}Z`),
            linear(0, 150, 0, 420, [0, light(steel, 0.3)], [1, dark(steel, 0.3)]),
          ) +
          many(7, i => {
            const t = x! + 0.1 + (i * (w! - 0.2)) / 6
            return shape(van.side(disc(t, y! + 0.06, 0.025) + disc(t, y! + h! - 0.06, 0.025)), '#4a4c5e')
          }) +
          line(
            van.side(`M${x! + 0.2} ${y! + h! * 0.3}l.5 .12M${x! + 0.8} ${y! + h! * 0.6}l.4-.1`),
            '#ffffff',
            1.4,
            'opacity=".5"',
          ),
      )
      .join('') +
    // Pane with the crew.
    clip(
      pane,
      shape(pane, linear(0, 120, 0, 300, [0, '#6a5a70'], [1, '#1a1424'])),
      seat(0.42, {
        lamp: inside,
        skin: '#f0c098',
        top: '#c8b48a',
        legs: '#333344',
        face: face({
          skin: '#f0c098',
          hair: '#d8dce4',
          style: 'parted',
          mouth: 'grin',
          turn: -0.7,
          age: 0.6,
          worry: -0.2,
        }),
        hat: line('M-3 5L-8.4 6', '#7a4424', 1.3) + oval(-8.8, 6.1, 0.9, 0.9, '#ff8a3a'),
      }),
      seat(-0.42, {
        lamp: inside,
        skin: '#8a5434',
        top: '#3a5a8a',
        legs: '#333344',
        sleeves: 'short',
        bulk: 1.2,
        chest: many(4, i =>
          line(`M${-4.4 + i * 0.4} 0Q0 ${9 + i * 4} ${4.4 - i * 0.4} 0`, i % 2 ? '#ffe07a' : '#ffb52a', 1.5),
        ),
        face: face({
          skin: '#8a5434',
          hair: '#1c1016',
          style: 'bald',
          beard: 'full',
          mouth: 'shout',
          worry: -1,
          eyes: 'wide',
          turn: -0.6,
          over:
            shape(soft('-24,-66! -26,-104 -10,-122 10,-122 22,-104 18,-62! 0,-70'), '#20121a') +
            line('M-12-112V-74M0-116V-74M10-112V-72', '#5a3a3a', 3),
        }),
      }),
      shape(screen('M-.5 1.32L-.2 1.9H0L-.3 1.32Z'), '#ffffff', 'opacity=".25"'),
    ) +
    line(pane, '#0c0a14', 4) +
    line(screen('M0 1.32V1.9'), '#0c0a14', 3) +
    // Grille, lamps and a ram of welded pipes.
    shape(van.front('M-.62 .7H.62V.96H-.62Z'), '#0c0a14') +
    many(9, i => line(van.front(`M${-0.56 + i * 0.14} .72V.94`), '#8a8ea0', 2)) +
    many(2, i => {
      const s = i ? 0.76 : -0.76,
        [x, y] = van.see(0, 0.84, -s)
      return shape(van.front(disc(s, 0.84, 0.13)), '#fffbe0') + glow(x, y, 80, '#ffe9a0', 0.9)
    }) +
    [0.36, 0.56]
      .map(
        v =>
          line(van.front(`M-.98 ${v}H.98`), '#3a3a4a', 15) +
          line(van.front(`M-.98 ${v + 0.015}H.98`), '#b8c0d0', 5),
      )
      .join('') +
    many(
      5,
      i =>
        line(van.front(`M${-0.8 + i * 0.4} .28V.66`), '#5a5c6e', 9) +
        line(van.front(`M${-0.81 + i * 0.4} .28V.66`), '#c8d0dc', 2.4),
    ) +
    // Boards and straw fly.
    dust(9, 34, 300, 560, 420, 120, '#f0c890', 0.75) +
    dust(12, 20, 800, 560, 240, 130, '#f0c890', 0.7) +
    [
      [120, 170, 96, 15, 28],
      [210, 318, 74, 13, -36],
      [92, 400, 84, 14, 8],
      [836, 120, 88, 14, -52],
      [880, 330, 78, 13, 38],
      [470, 500, 90, 13, -12],
      [700, 478, 54, 10, 24],
    ]
      .map(p => plank(...(p as [number, number, number, number, number])))
      .join('') +
    many(90, () => {
      const x = r() * 960,
        y = r() * 520,
        a = r() * 3
      return line(
        `M${x.toFixed()} ${y.toFixed()}l${(Math.cos(a) * 15).toFixed(1)} ${(Math.sin(a) * 9).toFixed(1)}`,
        r() < 0.5 ? '#ffe08a' : '#e8b04a',
        2,
      )
    }) +
    vignette(0.4, '#2a0c20')
  )
}
