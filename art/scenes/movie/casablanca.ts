import { lit } from '../actors.ts'
import { type Glow, haze, relief, round } from '../form.ts'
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
  points,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  toned,
  vignette,
  W,
} from '../kit.ts'
import { patchy, worn } from '../surface.ts'

// The lamp of the field stands before them: only their edges are bright.
const night: Glow = { from: 285, sun: '#ffffff', shade: '#06060c', lit: 0.85, dim: 0.9 }

/** Two men seen from behind, one in trench coat and hat, the other in uniform and képi, look over a wet airfield into the fog; the silver plane with her on board lifts off above them. */
export default function intoTheFog(): string {
  const r = dice(1942),
    horizon = 372

  // ---- the plane, seen from below as it climbs to the right: two engines, a tail with two fins ----
  const metal = '#c8ccd6',
    below = { ...night, from: 70, shade: '#14161e' },
    hull = soft(
      '172,2 160,-10 138,-17! 118,-33 70,-38 -20,-34 -110,-20 -166,-10 -172,-2 -150,8 -60,24 40,30 130,24 164,14',
    ),
    engine = (x: number, y: number, k: number) =>
      group(
        `translate(${x} ${y}) scale(${k})`,
        round(below, 5, shape(soft('-60,4 -30,-15 20,-18 34,-14! 34,14! 20,18 -30,14'), metal)),
        line('M18-17V17', '#5a5e6a', 3),
        oval(36, 0, 5, 13, '#3a3c46'),
        oval(42, 0, 8, 46, '#ffffff', 'opacity=".5"'),
        oval(42, 0, 4, 5, '#ffffff'),
      ),
    plane = group(
      'translate(548 78) rotate(-13) scale(1.02)',
      shape(soft('34,-26! 12,-74 -4,-92 -22,-90! -26,-60 -34,-24!'), '#8a8e9a'),
      engine(32, -56, 0.62),
      shape(soft('-120,-14! -146,-34! -158,-32! -160,-8!'), '#8a8e9a'),
      shape(soft('-128,-36! -144,-58 -160,-56! -172,-32! -156,-28!'), '#a4a8b4'),
      round(below, 9, shape(hull, metal)),
      clip(hull, shape('M-190 6Q0 30 180 8V40H-190Z', '#5a5e6a', 'opacity=".45"')),
      shape(soft('150,-12! 134,-16! 122,-28 132,-28 148,-18!'), '#1a1c24'),
      many(
        6,
        i =>
          rect(-54 + i * 26, -18 + Math.abs(i - 3) * 0.6, 14, 11, '#ffffff', 'rx="3"') +
          glow(-47 + i * 26, -12, 17, '#ffffff', 0.5),
      ),
      round(below, 5, shape(soft('62,14! 44,66 22,126 8,140 -18,138! -22,90 -34,14!'), metal)),
      line('M40 24L-2 134', '#5a5e6a', 2, 'opacity=".7"'),
      engine(48, 52, 0.95),
      round(below, 4, shape(soft('-122,2! -150,40! -168,42! -168,4!'), metal)),
      round(below, 4, shape(soft('-140,16! -148,-2 -166,-4! -184,22 -186,46! -164,56 -148,42!'), metal)),
      glow(-4, 140, 34, '#ffffff', 1),
    )

  // ---- the field: hangar, tower with its lamp, wet concrete ----
  const field =
    sky([0, '#0e1018'], [0.36, '#4a4e5c'], [0.62, '#b8bcc8'], [0.7, '#f4f6fa']) +
    patchy(
      { grain: [420, 90], cover: 0.5, edge: 2.2, seed: 9 },
      rect(0, 0, W, 330, linear(0, 0, 0, 330, [0, '#5a5e6c'], [1, '#e4e8f0'])),
    ) +
    glow(500, 330, 460, '#ffffff', 0.9) +
    shape(soft('-20,380! -20,250! 40,212 130,204 220,240 240,380!'), '#70747f', 'opacity=".8"') +
    shape('M22 380V286H196V380Z', '#9ca0ac', 'opacity=".8"') +
    many(6, i => line(`M${22 + i * 35} 286V380`, '#70747f', 3, 'opacity=".8"')) +
    line('M836 380L850 214M880 380L868 214M840 330H878M844 280H874M840 330L874 280', '#5a5e6a', 5) +
    shape('M832 214H884L892 176H824Z', '#5a5e6a') +
    rect(832, 182, 52, 18, '#ffffff') +
    glow(858, 190, 120, '#ffffff', 0.8) +
    shape(
      'M858 186L520-30H330L858 194Z',
      linear(858, 190, 420, -20, [0, '#ffffff', 0.6], [1, '#ffffff', 0]),
    ) +
    rect(0, horizon, W, H, linear(0, horizon, 0, H, [0, '#e8ebf2'], [0.2, '#8a8e9c'], [1, '#22242e'])) +
    fog(horizon, 70, '#ffffff', 0.55, 5) +
    many(34, () => {
      const t = r() ** 1.5,
        y = horizon + 10 + t * 158
      return oval(
        r() * W,
        y,
        20 + t * 90,
        1 + t * 4,
        r() < 0.6 ? '#ffffff' : '#14161e',
        `opacity="${(0.1 + r() * 0.25).toFixed(2)}"`,
      )
    })

  // ---- trench coat and felt hat; 0, 0 lies between the shoulders ----
  const coat = '#6a6c78',
    trench =
      round(
        night,
        16,
        shape(
          soft(
            '-40,-40! -96,-22 -118,16 -106,90 -88,158! -120,290 -130,330! -60,344 4,338 70,346 134,330! 122,280 88,158! 106,90 118,16 96,-22 40,-40!',
          ),
          coat,
        ),
        // One hand in the pocket, the other arm hangs.
        shape(ribbon(points('-100,8 -134,84 -130,160 -98,206'), [56, 54, 48, 42], 20, true), coat) +
          oval(-99, 10, 28, 28, coat),
        shape(ribbon(points('100,8 132,90 130,170 120,232'), [56, 54, 48, 42], 20, true), coat) +
          oval(99, 10, 28, 28, coat),
      ) +
      round(night, 5, shape(soft('106,226! 136,228! 138,252 128,274 112,268 104,248'), '#a8a4a8')) +
      // Storm flap over the shoulders, belt, vent, straps on the sleeves.
      relief(
        { ...night, lit: 0.6 },
        13,
        2.4,
        line('M-62-20L-106 4M62-20L106 4M-148 140L-108 152M106 190L148 186', '#ffffff', 14, 'opacity=".5"'),
        shape(
          soft('-116,8! -90,-28 -40,-44 40,-44 90,-28 116,8! 96,48 50,60 0,84 -50,60 -96,48'),
          '#ffffff',
          'opacity=".55"',
        ),
      ) +
      relief({ ...night, lit: 0.6 }, 8, 2, shape('M-92 146Q0 160 92 146V172Q0 186-92 172Z', '#ffffff')) +
      relief(
        { ...night, lit: 0.45 },
        10,
        5,
        line('M-50 180Q-62 250-72 330M54 182Q66 250 74 330M-6 180Q2 260-4 336', '#ffffff', 10),
      ) +
      line('M2 184L6 338', dark(coat, 0.7), 4, 'opacity=".8"') +
      round(night, 5, shape(soft('-30,-96 30,-96 34,-40! -34,-40!'), '#8a868c')) +
      group(
        'translate(0 -110) rotate(4)',
        round(
          night,
          8,
          shape(soft('-40,-14! 40,-14! 42,10 30,36 0,42 -30,36 -42,10'), '#2c2a32'),
          oval(-43, 10, 7, 13, '#9a969c'),
          oval(43, 10, 7, 13, '#9a969c'),
        ),
        round(
          night,
          6,
          shape(
            soft('-62,92! -64,60 -52,32! -30,44 0,48 30,44 52,32! 64,60 62,92! 30,104 0,106 -30,104'),
            light(coat, 0.06),
          ),
        ),
        round(
          night,
          9,
          shape(soft('-48,4! -50,-40 -36,-68 -14,-66 2,-58 20,-70 40,-64 50,-36 48,4!'), '#4a4c58'),
        ),
        shape(soft('-49,2! -49,-20! 0,-14 49,-20! 49,2!'), '#17181f'),
        round(
          night,
          6,
          shape(soft('-92,2 -62,-10 -40,-4 0,4 40,-4 62,-12 92,-4 74,14 30,22 -30,22 -74,18'), '#4a4c58'),
        ),
        line('M2-56Q-4-40 2-20', '#22242c', 5, 'opacity=".6"'),
      )
  // ---- the captain: képi, tunic, epaulettes ----
  const cloth = '#3a3c48',
    captain =
      round(
        night,
        15,
        shape(
          soft(
            '-34,-38! -92,-22 -112,14 -100,90 -92,150! -106,226! 0,238 106,226! 92,150! 100,90 112,14 92,-22 34,-38!',
          ),
          cloth,
        ),
        shape(ribbon(points('-94,10 -126,90 -122,160 -112,224'), [54, 52, 46, 40], 20, true), cloth) +
          oval(-93, 12, 27, 27, cloth),
        shape(ribbon(points('94,10 130,86 124,160 92,204'), [54, 52, 46, 40], 20, true), cloth) +
          oval(93, 12, 27, 27, cloth),
      ) +
      round(night, 5, shape(soft('-128,218! -98,220! -98,246 -108,266 -124,262 -132,242'), '#a8a4a8')) +
      relief({ ...night, lit: 0.6 }, 8, 2, shape('M-96 138Q0 152 96 138V162Q0 176-96 162Z', '#ffffff')) +
      relief(
        { ...night, lit: 0.45 },
        9,
        4,
        line('M0-30V138M-50 20Q-44 90-52 140M50 20Q44 90 52 140M0 176V236', '#ffffff', 8),
      ) +
      line('M-64-26L-104-8M64-26L104-8', '#dfe2ea', 13) +
      line('M-138 196L-94 200M82 186L112 202', '#dfe2ea', 5) +
      round(night, 5, shape(soft('-28,-94 28,-94 32,-38! -32,-38!'), '#8a868c')) +
      round(night, 6, shape(soft('-38,-30! -36,-58 0,-62 36,-58 38,-30! 0,-22'), cloth)) +
      round(
        night,
        8,
        shape(soft('-39,-130! 39,-130! 41,-104 28,-76 0,-70 -28,-76 -41,-104'), '#2c2a32'),
        oval(-42, -108, 7, 13, '#9a969c'),
        oval(42, -108, 7, 13, '#9a969c'),
      ) +
      round(night, 8, shape(soft('-46,-122! -42,-176! 42,-176! 46,-122! 0,-112'), '#2a2c36')) +
      round(night, 4, oval(0, -176, 43, 11, '#5a5c68')) +
      line('M-45-126Q0-114 45-126M-44-138Q0-126 44-138', '#dfe2ea', 4) +
      line('M0-120V-168', '#dfe2ea', 3, 'opacity=".7"')
  /** The lamp shines between them: each is rimmed on the side of the other. */
  const stand = (x: number, y: number, k: number, from: 1 | -1, art: string) =>
    group(
      `translate(${x} ${y}) scale(${k})`,
      lit({ from: [from * 0.92, -0.4], rim: '#ffffff', shade: '#06060c', edge: 0.95, depth: 0.35 }, 2.4, art),
    )
  // The bottle that the captain dropped into the bin.
  const bin = group(
    'translate(878 470)',
    blur(5, oval(-10, 62, 66, 10, '#06060c', 'opacity=".8"')),
    group(
      'rotate(14 0 -30)',
      round(
        night,
        4,
        shape(soft('-10,-96! 10,-96! 11,-66 21,-46 22,20! -22,20! -21,-46 -11,-66'), '#aab4b8'),
      ),
      rect(-19, -38, 38, 30, '#f0f0f0'),
      line('M-12-28H12M-12-18H8', '#5a5c68', 3),
    ),
    round(night, 7, shape('M-44-14H44L34 62H-34Z', '#5a5c68')),
    many(7, i => line(`M${-36 + i * 12}-8L${-29 + i * 9.6} 58`, '#1c1e26', 3, 'opacity=".7"')),
    line('M-45-14H45', '#dfe2ea', 5),
  )
  return toned(
    '#0a0b12',
    '#f8f6f0',
    field +
      plane +
      haze(470, 250, 360, 60, '#ffffff', 0.35) +
      blur(
        9,
        oval(292, 556, 170, 30, '#06060c', 'opacity=".7"') +
          oval(652, 556, 160, 30, '#06060c', 'opacity=".7"'),
      ) +
      stand(292, 326, 0.94, 1, trench) +
      stand(652, 338, 0.88, -1, captain) +
      bin +
      fog(520, 50, '#dfe3ec', 0.4, 8) +
      rect(0, 0, W, H, radial(490, 320, 560, [0.5, '#06060c', 0], [1, '#06060c', 0.5])) +
      worn(7, 0.25) +
      vignette(0.4, '#06060c'),
  )
}
