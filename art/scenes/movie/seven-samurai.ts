import { actor, type Lamp, type Look, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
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
  type Pose,
  radial,
  rect,
  shape,
  soft,
  toned,
  W,
} from '../kit.ts'
import { blend, patchy, rough, worn } from '../surface.ts'

/** Cloudburst over a thatched village: seven swordsmen with topknots wait in the mud behind a fence of sharpened bamboo, above them flaps a banner with rows of circles. */
export default function waitingInTheRain(): string {
  const r = dice(203),
    lamp: Lamp = { from: [0.3, -0.95], rim: '#ffffff', shade: '#08090a', depth: 0.75, edge: 0.95, fine: 0.9 }
  const topknot = '#16161a'
  /** Kimono with crossed collar, sash and wide trousers; two swords in the belt. */
  const swordsman = (
    x: number,
    y: number,
    h: number,
    act: Pose | ReturnType<typeof pose>,
    cloth: string,
    skirt: string,
    o: Partial<Look> & { armour?: boolean; crown?: string; cape?: boolean },
  ) =>
    actor(x, y, h, act, {
      lamp,
      skin: '#9a8e84',
      hair: topknot,
      mood: 'calm',
      top: cloth,
      legs: dark(skirt, 0.2),
      shoes: '#3a342e',
      bare: true,
      bulk: 1.12,
      skirt: [skirt, 37, 12],
      ...o,
      chest:
        shape('M-3.6-.4L1.4 13L3.6-.4L0 3Z', '#9a8e84') +
        line('M-4.6-.6Q-2 8 3.4 17M4.6-.6Q3.4 8-1 14', light(cloth, 0.5), 1.5) +
        (o.armour
          ? shape('M-7.4 9H7.4L8 27H-8Z', '#3a3a42') +
            many(5, i => line(`M-7.6 ${11 + i * 3.6}H7.6`, '#8a8a92', 0.8, 'stroke-dasharray="1.6 .8"')) +
            line('M-6 9L-4 1M6 9L4 1', '#8a8a92', 1.4)
          : '') +
        shape('M-8 26H8V30.4H-8Z', light(skirt, 0.2)) +
        line('M-8 28.2H8', dark(skirt, 0.4), 0.6) +
        (o.cape ? cape : '') +
        line('M-5 28L15 38', '#16161a', 1.9) +
        line('M-5 28L-11 25', '#d8d0c4', 1.7) +
        line('M-4 30L12 41', '#16161a', 1.5) +
        line('M-5 34L-8 66M-2 34L-3 67M2 34L3 67M5 34L8 66', dark(skirt, 0.5), 0.7),
      hat:
        (o.crown ?? '') +
        (o.hat ?? shape(soft('-2,-8 0,-13 3,-14 2.6,-8'), topknot) + oval(1, -13.4, 2.2, 1.4, topknot)),
    })
  /** A cape and a hat of straw against the rain. */
  const cape =
      shape(soft('-4,-1 4,-1 11,4 15,18 14,25! 8,23 0,26 -8,23 -14,25! -15,18 -11,4'), '#8a847a') +
      many(19, i =>
        line(
          `M${(i - 9) * 0.5} 0Q${(i - 9) * 1.2} 8 ${(i - 9) * 1.55} ${24 - Math.abs(i - 9) * 0.1 + (i % 2) * 2}`,
          i % 2 ? '#d8d2c4' : '#4a463e',
          0.7,
        ),
      ),
    cone =
      shape(soft('-14,-1! -7,-7 0,-13.6! 7,-7 14,-1! 0,2'), '#b8b2a4') +
      many(9, i => line(`M0-13.4L${(i - 4) * 3.3} ${0.8 - Math.abs(i - 4) * 0.4}`, '#5a564e', 0.5))
  const straw = (x: number, y: number, w: number, h: number, seed: number) =>
    // A farmhouse: a steep heap of thatch on dark posts.
    rect(x - w * 0.36, y - h * 0.34, w * 0.72, h * 0.36, '#2c2c30') +
    rough(
      { grain: [14, 90], height: 0.35, seed, from: 240 },
      shape(
        soft(
          `${x - w * 0.5},${y - h * 0.24}! ${x - w * 0.3},${y - h * 0.6} ${x - w * 0.12},${y - h}! ${x + w * 0.12},${y - h}! ${x + w * 0.3},${y - h * 0.6} ${x + w * 0.5},${y - h * 0.24}! ${x},${y - h * 0.2}`,
        ),
        linear(0, y - h, 0, y - h * 0.2, [0, '#8a8680'], [1, '#3a3836']),
      ),
    )
  const stake = (x: number, lean: number, h: number, w: number, tone: string) =>
    group(
      `translate(${x} 560) rotate(${lean})`,
      lit(
        lamp,
        1.6,
        shape(
          `M${-w / 2} 0V${-h}L${w / 2} ${-h - w * 2.4}V0Z`,
          linear(-w / 2, 0, w / 2, 0, [0, dark(tone, 0.3)], [0.4, light(tone, 0.4)], [1, dark(tone, 0.5)]),
        ),
      ),
      many(Math.floor(h / 52), i => line(`M${-w / 2} ${-i * 52 - 30}h${w}`, dark(tone, 0.6), 3)),
    )
  // The banner: six circles, a triangle, a wavy field below, wet and blown to the left.
  const banner = group(
    'translate(560 20)',
    line('M4-6L22 380', '#1c1c20', 7) + line('M3-6L20 380', '#a8a49c', 1.6),
    line('M4 0L-128 12', '#1c1c20', 4),
    lit(
      lamp,
      2,
      shape(
        soft('4,2! -40,10 -84,4 -130,13! -122,70 -136,130 -120,196! -82,184 -40,198 12,188! 8,120 14,60'),
        linear(
          -130,
          0,
          10,
          0,
          [0, '#d8d4ca'],
          [0.3, '#ffffff'],
          [0.55, '#b8b4aa'],
          [0.8, '#f8f6f0'],
          [1, '#c8c4ba'],
        ),
      ),
    ),
    many(
      6,
      i =>
        `<ellipse cx="${-98 + (i % 3) * 37}" cy="${42 + Math.floor(i / 3) * 37 - (i % 3) * 2}" rx="12" ry="13" fill="#16161a"/>`,
    ),
    shape('M-62 108L-44 138H-80Z', '#16161a'),
    line('M-114 160Q-94 148-74 160T-34 158T4 154M-114 174Q-94 162-74 174T-34 172T6 168', '#16161a', 5),
  )
  const fence =
    many(24, i => stake(-10 + i * 44 + (i % 3) * 7, (i % 5) * 3 - 6, 66 + ((i * 37) % 40), 16, '#8a8880')) +
    line('M-10 522Q240 510 480 524T970 518', '#4a4640', 9) +
    line('M-10 520Q240 508 480 522T970 516', '#c8c0b0', 2.4, 'stroke-dasharray="7 5"')
  const hill = shape(
    soft('-20,470! 120,424 320,408 520,404 720,410 880,430 980,468! 980,560! -20,560!'),
    linear(0, 400, 0, 540, [0, '#5a5a5c'], [1, '#1c1c20']),
  )
  const men =
    // On the slope behind: a spearman and an archer in straw, the youngest, a calm one with a headband.
    swordsman(214, 412, 216, pose(-3, [-14, 12], [22, 60], [-8, -4], [9, 3]), '#4a4a50', '#5a5a60', {
      turn: 0.5,
      cape: true,
      hat: cone,
      hold: [
        undefined,
        line('M-10 30L16-58', '#d8d0c4', 1.5) + shape(soft('14,-54! 22,-74 17,-76 13,-58!'), '#ffffff'),
      ],
    }) +
    swordsman(764, 414, 222, pose(3, [-20, -50, 1, 0.8], [14, 2], [-9, -3], [9, 5]), '#3a3a40', '#7a7874', {
      turn: -0.5,
      cape: true,
      hat: cone,
      hold: [line('M-3 30Q-22-4-8-42M-3 30L-8-42', '#2c2620', 1.4)],
    }) +
    swordsman(330, 424, 236, pose(0, [-10, -4], [10, 4], [-6, -3], [6, 3]), '#c8c4ba', '#8a8780', {
      turn: 0.2,
      mood: 'shock',
      head: 1.05,
    }) +
    swordsman(672, 430, 250, pose(-2, [-12, 34], [12, -30], [-7, -4], [8, 4]), '#7a7874', '#3a3a40', {
      turn: -0.3,
      crown: shape(soft('-6.6,-3 0,-6 6.6,-3 6.4,-6 0,-8.6 -6.4,-6'), '#e8e4dc'),
    }) +
    // The master swordsman waits apart, his hand on the hilt.
    swordsman(862, 450, 238, pose(2, [-12, 4], [12, -40, 1, 0.9], [-7, -3], [9, 4]), '#5a5a60', '#2c2c32', {
      turn: -0.7,
    }) +
    // In front the leader with his shaven head, and the wild one with a sword as long as himself.
    swordsman(424, 474, 352, pose(0, [-20, 22], [24, -20], [-9, -4], [10, 5]), '#5a5a60', '#2c2c32', {
      armour: true,
      hat: ' ',
      face: face({
        skin: '#a89c90',
        hair: '#3a3638',
        style: 'bald',
        turn: 0.35,
        gaze: [0.5, -0.2],
        eyes: 'narrow',
        mouth: 'calm',
        beard: 'stubble',
        age: 0.8,
        worry: -0.4,
      }),
    }) +
    swordsman(
      568,
      478,
      342,
      pose(-6, [-34, 30], [42, 150, 1, 0.7], [-20, -4], [22, 6]),
      '#8a8780',
      '#4a4a50',
      {
        armour: true,
        face: face({
          skin: '#a89c90',
          hair: topknot,
          style: 'mop',
          turn: -0.45,
          gaze: [0.4, -0.3],
          eyes: 'wide',
          mouth: 'laugh',
          beard: 'stubble',
          worry: -0.6,
        }),
        hat:
          shape(soft('-4,-8 -7,-14! -2,-11 0,-17! 3,-11 8,-13! 4,-7'), topknot) +
          shape(soft('-6.6,-3.6 0,-6 6.6,-3.6 6.4,-6.4 0,-8.8 -6.4,-6.4'), '#e8e4dc'),
        hold: [
          undefined,
          line('M-26 14L44-26', '#16161a', 3) +
            line('M-26 14L-40 22', '#d8d0c4', 2.6) +
            oval(-26, 14, 3, 3.6, '#a8a49c'),
        ],
      },
    )
  return (
    toned(
      '#0a0d0e',
      '#f2f6f0',
      rect(0, 0, W, 540, linear(0, 0, 0, 430, [0, '#5a5c60'], [0.5, '#a8aaa8'], [1, '#e4e6e0'])),
      patchy(
        { grain: [260, 90], cover: 0.6, seed: 21, edge: 3 },
        rect(0, 0, W, 380, linear(0, 0, 0, 380, [0, '#2a2c32', 0.9], [1, '#2a2c32', 0])),
      ),
      blur(
        2,
        shape(soft('-20,330! 100,262 240,290 400,240 560,282 740,246 980,306! 980,440! -20,440!'), '#a8aaa8'),
      ),
      straw(118, 420, 230, 170, 4),
      straw(860, 424, 250, 180, 7),
      straw(372, 408, 170, 112, 9),
      straw(652, 408, 180, 118, 2),
      blur(14, rect(-30, 370, 1020, 120, '#d8dad4', 'opacity=".6"')),
      banner,
      rough({ grain: [120, 26], height: 0.5, seed: 5, from: 250 }, hill),
      glow(490, 250, 330, '#ffffff', 0.4),
      men,
      // Puddles, splashes, the fence before them.
      many(13, i =>
        oval(40 + i * 76, 452 + (i % 3) * 18, 30 + (i % 4) * 12, 4 + (i % 2) * 2, '#e4e6e0', 'opacity=".75"'),
      ),
      many(150, () => {
        const [x, y, s] = [r() * W, 414 + r() * 120, 2 + r() * 5]
        return line(
          `M${x - s} ${y - s * 1.4}L${x} ${y}L${x + s * 0.8} ${y - s * 1.7}`,
          '#ffffff',
          0.9,
          'opacity=".75"',
        )
      }),
      blur(3, oval(480, 470, 470, 10, '#08090a', 'opacity=".5"')),
      fence,
    ) +
    // Rain in sheets, long and slanting, near drops thick.
    blend(
      'screen',
      1,
      line(
        many(260, () => {
          const l = 30 + r() * 60
          return `M${(r() * 1040 - 20).toFixed(0)} ${(r() * 580 - 40).toFixed(0)}l${(-l * 0.2).toFixed(1)} ${l.toFixed(1)}`
        }),
        '#c8d0cc',
        1,
        'opacity=".5"',
      ),
      line(
        many(46, () => {
          const l = 60 + r() * 90
          return `M${(r() * 1040 - 20).toFixed(0)} ${(r() * 580 - 60).toFixed(0)}l${(-l * 0.2).toFixed(1)} ${l.toFixed(1)}`
        }),
        '#e8f0ea',
        2,
        'opacity=".5"',
      ),
    ) +
    rect(0, 0, W, 540, radial(490, 250, 640, [0.5, '#040606', 0], [1, '#040606', 0.72])) +
    worn(203, 0.25, '#ffffff')
  )
}
