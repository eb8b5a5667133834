import { type Lamp, lit } from '../actors.ts'
import { hairs, kid, limb, shag } from '../folk.ts'
import {
  beam,
  blur,
  clip,
  dark,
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
import { crown, scatter } from '../toon.ts'

const window: Lamp = { from: [-0.3, -0.95], rim: '#fff0b0', shade: '#4a1f3a', edge: 1, depth: 0.45 }

/** In a log house the sun falls through shelves of jam; on the table amid emptied jars sits a tiny girl in a pink headscarf, smeared to the ears, and a big bear clutches his head. */
export default function jamDisaster(): string {
  const jams = ['#e8283f', '#ff8a1f', '#8a2a9a', '#ffc02a', '#d83a7a', '#c8401f', '#6a9a2a']
  /** A jar with a cloth over its lid; light comes through the jam. */
  const jar = (x: number, y: number, k: number, i: number, full = 1) => {
    const c = jams[i % 7]!,
      glass = soft('-24,0! -27,-10 -27,-44 -18,-56 18,-56 27,-44 27,-10 24,0!')
    return group(
      `translate(${x.toFixed(1)} ${y}) scale(${k})`,
      glow(0, -24, 54, c, 0.35),
      shape(glass, '#fff6e8', 'opacity=".55"'),
      clip(
        glass,
        rect(
          -30,
          -50 * full,
          60,
          52,
          linear(0, -50, 0, 0, [0, light(c, 0.45)], [0.5, c], [1, dark(c, 0.25)]),
        ),
        scatter(i + 3, 7, r =>
          oval(-20 + r() * 40, -6 - r() * 36 * full, 5, 5, light(c, 0.2), 'opacity=".7"'),
        ),
      ),
      line('M-19-44V-12', '#ffffff', 3.4, 'opacity=".8"'),
      full === 1
        ? shape(
            soft('-22,-52 -26,-60! -16,-70 0,-72 16,-70 26,-60! 22,-52 0,-56'),
            i % 2 ? '#fff4e0' : '#f0606a',
          ) +
            line('M-19-57Q0-60 19-57', '#a8683f', 3) +
            many(4, j => oval(-12 + j * 8, -65 + (j % 2) * 3, 1.8, 1.8, i % 2 ? '#e8505a' : '#fff4e0'))
        : rect(-20, -62, 40, 8, '#fff4e0', 'rx="3" opacity=".8"'),
    )
  }
  // ---- logs, and the window with its carved frame ----
  const logs =
    rect(0, 0, W, H, '#8a5034') +
    many(9, i =>
      rect(
        0,
        i * 50 - 10,
        W,
        50,
        linear(
          0,
          i * 50 - 10,
          0,
          i * 50 + 40,
          [0, '#e8a060'],
          [0.4, '#c07a48'],
          [0.92, '#7a4030'],
          [1, '#4a2430'],
        ),
      ),
    ) +
    scatter(3, 26, r => oval(r() * W, r() * 430, 8 + r() * 10, 3, '#7a4030', 'opacity=".5"'))
  const [wx, wy, ww, wh] = [120, 40, 380, 290],
    outside = `M${wx} ${wy}H${wx + ww}V${wy + wh}H${wx}Z`
  const garden = clip(
    outside,
    rect(wx, wy, ww, wh, linear(0, wy, 0, wy + wh, [0, '#a8e8ff'], [0.6, '#fffbd0'], [1, '#c8ec8a'])),
    glow(wx + 110, wy + 50, 260, '#ffffff', 1),
    crown(4, wx + 60, wy + 210, 150, 110, '#8ad06a'),
    crown(7, wx + 330, wy + 200, 170, 130, '#7ac860'),
    // Birches and two straw beehives.
    [wx + 40, wx + 168, wx + 300]
      .map(
        (x, i) =>
          rect(x, wy, 16 + i * 2, wh, '#ffffff') +
          many(8, j => rect(x + (j % 2) * 7, wy + 14 + j * 34, 9, 4, '#5a4a5a')),
      )
      .join(''),
    [wx + 100, wx + 250]
      .map(
        x =>
          shape(
            soft(
              `${x - 26},${wy + 270}! ${x - 28},${wy + 226} ${x},${wy + 198} ${x + 28},${wy + 226} ${x + 26},${wy + 270}!`,
            ),
            '#f4c04a',
          ) +
          many(3, j =>
            line(
              `M${x - 26} ${wy + 222 + j * 16}Q${x} ${wy + 230 + j * 16} ${x + 26} ${wy + 222 + j * 16}`,
              '#b8783a',
              3,
            ),
          ) +
          oval(x, wy + 252, 7, 7, '#6a3a30'),
      )
      .join(''),
  )
  const frame =
    lit(
      window,
      3,
      shape(
        `M${wx - 26} ${wy + wh + 6}V${wy - 8}L${wx - 40} ${wy - 20}L${wx + ww / 2} ${wy - 56}L${wx + ww + 40} ${wy - 20}L${wx + ww + 26} ${wy - 8}V${wy + wh + 6}H${wx + ww}V${wy}H${wx}V${wy + wh + 6}Z`,
        '#4aa8c8',
      ),
    ) +
    many(13, i => oval(wx - 4 + i * 32, wy - 10, 6, 6, '#fff8e8')) +
    many(
      8,
      i =>
        oval(wx - 13, wy + 24 + i * 36, 5, 8, '#fff8e8') +
        oval(wx + ww + 13, wy + 24 + i * 36, 5, 8, '#fff8e8'),
    ) +
    line(`M${wx + ww / 2} ${wy}V${wy + wh}M${wx} ${wy + wh / 2}H${wx + ww}`, '#a86a40', 9) +
    lit(window, 2, rect(wx - 44, wy + wh, ww + 88, 16, '#d8945a', 'rx="3"'))
  const shelf = (y: number, from: number) =>
    many(7, i => jar(wx + 32 + i * 53, y, 0.86 + ((i + from) % 3) * 0.07, i + from)) +
    lit(window, 2, rect(wx - 4, y, ww + 8, 9, '#a8643c'))

  // ---- the bear at the table: paws on his head ----
  const fur = '#9a5f38',
    bear =
      lit(
        window,
        4,
        shape(shag('-150,260 -156,120 -134,30 -90,-10 90,-10 134,30 156,120 150,260', 9, 90), fur),
        shape(soft('-78,250 -82,120 -40,40 40,40 82,120 78,250'), '#c8905a'),
        oval(-92, -172, 34, 34, fur),
        oval(92, -172, 34, 34, fur),
        oval(-92, -168, 19, 20, '#d89a74'),
        oval(92, -168, 19, 20, '#d89a74'),
        shape(
          shag('-116,-70 -108,-140 -60,-186 60,-186 108,-140 116,-70 84,-6 0,18 -84,-6', 8, 90),
          radial(-30, -120, 190, [0, '#c08450'], [0.6, fur], [1, '#6a3a30']),
        ),
      ) +
      hairs(4, 60, [-100, -170, 200, 150], fur, 12) +
      hairs(9, 40, [-140, 40, 280, 130], fur, 16) +
      shape(soft('-54,-38 -30,-66 0,-72 30,-66 54,-38 44,-2 0,12 -44,-2'), '#e8c08a') +
      shape(soft('-22,-56 0,-64 22,-56 12,-36 -12,-36'), '#3a1f30') +
      oval(-7, -55, 5, 3, '#ffffff', 'opacity=".8"') +
      oval(-36, -92, 17, 20, '#ffffff') +
      oval(36, -92, 17, 20, '#ffffff') +
      oval(-41, -84, 8, 10, '#3a1f30') +
      oval(31, -84, 8, 10, '#3a1f30') +
      oval(-44, -89, 3, 3.4, '#fff') +
      oval(28, -89, 3, 3.4, '#fff') +
      line('M-64-118Q-46-136-24-126M64-118Q46-136 24-126', '#5a2f28', 8) +
      shape(soft('-24,-16 0,-26 24,-16 18,4 0,8 -18,4'), '#5a1f30') +
      oval(0, 1, 12, 5, '#ff8a8a') +
      // Arms up; claws in the fur.
      lit(
        window,
        4,
        shape(
          shag('-120,60 -178,10 -186,-80 -150,-150 -104,-176 -84,-150 -112,-116 -134,-60 -100,-4', 7, 60),
          fur,
        ),
        shape(shag('100,-4 134,-60 112,-116 84,-150 104,-176 150,-150 186,-80 178,10 120,60', 7, 60), fur),
      ) +
      many(4, i =>
        line(`M${-104 + i * 9} ${-172 + i * 7}l8 9M${104 - i * 9} ${-172 + i * 7}l-8 9`, '#3a1f30', 5),
      )

  // ---- the girl: legs apart, wooden spoon up, proud of her work ----
  const skin = '#ffd4b0',
    pink = '#ff5fa0',
    girl =
      lit(
        window,
        3,
        limb('-26,-14 -66,-12 -100,-6', [30, 25, 20], skin),
        limb('26,-14 66,-14 102,-8', [30, 25, 20], skin),
        shape(soft('-92,-22 -118,-34 -130,-14 -122,6 -94,6'), '#ffffff') +
          shape(soft('94,-24 120,-36 132,-16 124,4 96,6'), '#ffffff'),
        shape(soft('-60,6! -52,-50 -30,-96 30,-96 52,-50 60,6! 0,14'), pink),
        limb('-28,-84 -64,-72 -74,-40', [22, 20, 16], '#fff4f0'),
        oval(-76, -32, 12, 12, skin),
      ) +
      lit(
        window,
        2.6,
        limb('28,-84 68,-96 86,-136', [22, 20, 16], '#fff4f0'),
        group(
          'translate(90 -148) rotate(16)',
          rect(-4, -48, 8, 66, '#d8985a', 'rx="4"'),
          oval(0, -60, 15, 20, '#d8985a'),
        ),
        oval(89, -146, 12, 12, skin),
      ) +
      oval(101, -206, 10, 13, '#d82a4a') +
      line('M104-194Q106-180 103-172', '#d82a4a', 5) +
      group(
        'translate(0 -146) scale(1.14)',
        lit(
          window,
          2.8,
          shape(soft('-56,4 -52,-40 -24,-66 24,-66 52,-40 56,4 46,40 20,58 0,62 -20,58 -46,40'), pink),
          shape(soft('-14,54 0,48 14,54 26,78 8,72 0,64 -8,72 -26,78'), '#ff7ab4'),
        ),
        group(
          'scale(.92) translate(0 4)',
          kid({ skin, mouth: 'laugh', iris: '#3a9a5a', look: [0.5, -0.1], brow: '#c8944a' }),
        ),
        shape(
          soft('-46,-16! -40,-44 -14,-58 22,-56 44,-38 46,-14! 24,-32 4,-38 -10,-34! -26,-30'),
          '#ffe08a',
        ),
        line('M-52-6Q-52-44-20-60Q10-70 36-52Q54-36 52-4', '#ffa0cc', 4),
      ) +
      // Jam, wherever a spoon can reach.
      shape(soft('-44,-122 -30,-128 -18,-118 -26,-104 -42,-108'), '#d82a4a', 'opacity=".9"') +
      shape(soft('18,-112 34,-116 40,-104 26,-98'), '#d82a4a', 'opacity=".9"') +
      oval(6, -148, 6, 5, '#d82a4a', 'opacity=".9"') +
      shape(soft('-30,-50 -12,-60 6,-48 0,-30 -20,-28'), '#d82a4a', 'opacity=".85"') +
      oval(26, -34, 9, 8, '#8a2a9a', 'opacity=".8"')

  const table =
    shape('M-20 428H980V470H-20Z', linear(0, 428, 0, 470, [0, '#ffd890'], [1, '#d8945a'])) +
    rect(-20, 468, 1000, 100, linear(0, 468, 0, 560, [0, '#a8603c'], [1, '#5a2a38'])) +
    // A cloth with red stitches hangs over the edge.
    shape(
      'M130 430H600L640 520L590 508L540 522L490 508L440 522L390 508L340 522L290 508L240 522L190 508L110 520Z',
      '#fffaf0',
    ) +
    many(10, i => line(`M${150 + i * 46} 486l8-8l8 8l-8 8ZM${150 + i * 46} 470h16`, '#e8404a', 3))
  return (
    logs +
    garden +
    shelf(wy + 140, 0) +
    shelf(wy + 282, 3) +
    frame +
    // Clock and copper things on the right wall.
    lit(window, 2.4, shape('M866 44L910 84V160H822V84Z', '#a8603a'), oval(866, 112, 28, 28, '#fff4d8')) +
    line('M866 112V94M866 112L878 118M850 160V214M882 160V196', '#4a2430', 3.4) +
    oval(850, 220, 7, 11, '#d89a4a') +
    group('translate(722 300) scale(1.02)', bear) +
    beam([250, 120], [560, 560], 190, 380, '#fff0a8', 0.4, 16) +
    table +
    // Coloured light from the jars lies on cloth and table.
    blur(
      9,
      many(9, i => oval(150 + i * 58, 446 + (i % 2) * 34, 26, 11, jams[i % 7]!, 'opacity=".5"')),
    ) +
    oval(330, 446, 130, 12, '#a8506a', 'opacity=".5"') +
    group('translate(336 446) scale(1.18)', girl) +
    jar(132, 462, 1.2, 1, 0.3) +
    jar(560, 456, 1.1, 4, 0.22) +
    group('translate(664 476) rotate(-88)', jar(0, 0, 1.05, 0, 0.8)) +
    shape(
      soft('612,462 576,470 530,478 500,492 540,504 584,496 608,500 622,484'),
      '#e8283f',
      'opacity=".9"',
    ) +
    shape(soft('526,496! 522,522 531,532 540,518 538,498!'), '#e8283f') +
    jar(60, 484, 1.3, 2) +
    group(
      'translate(872 478) scale(.96)',
      // The samovar.
      lit(
        window,
        3,
        shape(soft('-40,4! -38,-8 -14,-16 14,-16 38,-8 40,4!'), '#d8942a'),
        line('M-40-78Q-66-84-58-58M40-78Q66-84 58-58', '#c87a2a', 7),
        shape(
          soft('-16,-14! -36,-34 -44,-70 -34,-106 34,-106 44,-70 36,-34 16,-14!'),
          linear(-46, 0, 46, 0, [0, '#fff0a0'], [0.3, '#f0b03a'], [0.6, '#ffe08a'], [1, '#9a5028']),
        ),
        rect(-40, -112, 80, 9, '#ffe08a', 'rx="4"'),
        rect(-17, -128, 34, 18, '#e8a83a'),
        // The little teapot keeps warm on top.
        limb('24,-146 38,-150 44,-164', [9, 7, 5], '#f4f8ff'),
        shape(soft('-28,-134 -24,-158 0,-166 24,-158 28,-134 0,-126'), '#f4f8ff'),
        oval(0, -170, 6, 6, '#3f8ad8'),
      ),
      many(5, i => oval(Math.cos(i * 1.257) * 7, -146 + Math.sin(i * 1.257) * 7, 5, 5, '#3f8ad8')),
      line('M-30-40H-56V-30M-48-40V-50', '#fff0a0', 7),
    ) +
    scatter(6, 40, r =>
      oval(120 + r() * 480, 60 + r() * 370, 1.6 + r() * 2, 1.6 + r() * 2, '#fffbd8', 'opacity=".8"'),
    ) +
    vignette(0.42, '#2a0f28')
  )
}
