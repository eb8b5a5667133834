import { actor, hats, type Lamp, lit, pose } from '../actors.ts'
import {
  beam,
  blur,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  radial,
  rect,
  shape,
  soft,
  toned,
  vignette,
  W,
} from '../kit.ts'
import { both } from '../props.ts'

/** A foggy airfield at night, in silver: a man in trench coat and hat and a woman with a tilted brim say goodbye, behind them a small plane with its propellers turning. */
export default function lastFlight(): string {
  const r = dice(154),
    lamp: Lamp = { from: [0, -1], rim: '#ffffff', shade: '#10121c', depth: 0.65, edge: 0.95, fine: 0.5 },
    coat = '#e4dccc'
  const propeller = (x: number, y: number) =>
    oval(x, y, 40, 40, '#ffffff', 'opacity=".28"') +
    `<circle cx="${x}" cy="${y}" r="40" fill="none" stroke="#ffffff" stroke-width="1.6" opacity=".6"/>` +
    line(`M${x - 30} ${y - 26}L${x + 30} ${y + 26}`, '#ffffff', 5, 'opacity=".6"') +
    oval(x, y, 7, 7, '#ffffff')
  const plane = group(
    'translate(484 238) scale(1.06)',
    blur(5, oval(0, 93, 220, 7, '#14161f', 'opacity=".7"')),
    lit(
      lamp,
      2.4,
      // Fins, wings, engines, body.
      shape(both('0,-76 6,-74 8,-40 0,-36'), '#a8a8ac'),
      shape('M-86-46H86L80-39H-80Z', '#98989e'),
      shape(soft('-84,-70 -78,-72 -76,-40 -86,-40'), '#a8a8ac') +
        shape(soft('84,-70 78,-72 76,-40 86,-40'), '#a8a8ac'),
      shape(
        both('0,4 60,8 230,-14 236,-8 60,28 0,30'),
        linear(0, -14, 0, 30, [0, '#e8e8ea'], [1, '#787880']),
      ),
      oval(-92, 12, 25, 25, '#c8c8cc') + oval(92, 12, 25, 25, '#c8c8cc'),
      shape(
        both('0,-46 26,-38 38,-6 32,30 0,46'),
        linear(-38, 0, 38, 0, [0, '#8a8a92'], [0.45, '#ffffff'], [1, '#8a8a92']),
      ),
    ),
    oval(-92, 12, 17, 17, '#4a4a54') + oval(92, 12, 17, 17, '#4a4a54'),
    shape('M-25-24L-3-30V-10L-28-6ZM25-24L3-30V-10L28-6Z', '#2a2c38'),
    line('M-92 34V76M92 34V76', '#4a4a54', 7),
    oval(-92, 82, 9, 15, '#22242e') + oval(92, 82, 9, 15, '#22242e'),
    propeller(-92, 12),
    propeller(92, 12),
  )
  const man = actor(652, 590, 690, pose(3, [34, 60], [-14, 30], [0, 0], [0, 0], 6), {
    on: 'hips',
    bust: true,
    view: 'side',
    flip: true,
    lamp,
    skin: '#d8ccc4',
    hair: '#2a2830',
    mood: 'calm',
    top: coat,
    legs: coat,
    bulk: 1.36,
    hat: hats.brim('#4c4850', '#16161e') + line('M3-.4L5-.2', '#2a2830', 0.5),
    chest:
      // Raised collar, lapel, belt and buckle.
      shape(soft('-4.6,-4.4! 2.6,-1! 5,6 2.4,8 -3.4,1.4'), '#b0a89c') +
      line('M-4.6-4.4L2.6-1M2.6-1Q5.4 5 3.4 12M4.6 13Q5 22 4 33', '#5a564e', 0.6) +
      shape('M-7 27H7V30.4H-7Z', '#8a8478') +
      `<rect x="2" y="26.4" width="3.2" height="4.6" fill="none" stroke="#3a3830" stroke-width=".8"/>` +
      line('M-3 7Q-5 12-4 18', '#5a564e', 0.5),
  })
  const woman = actor(346, 612, 670, pose(-2, [-10, 14], [12, 44], [0, 0], [0, 0], -10), {
    on: 'hips',
    bust: true,
    view: 'side',
    lamp,
    skin: '#f0e4dc',
    hair: '#4a4448',
    style: 'bob',
    mood: 'none',
    top: '#8a8a96',
    legs: '#8a8a96',
    waist: 0.86,
    bulk: 1.1,
    hat:
      line('M2.6-.1Q3.8 .8 5-.2', '#2a2830', 0.6) +
      line('M2.4-2.6Q4-3.4 5.2-2.6', '#4a4448', 0.5) +
      shape(soft('4.4,3.8! 5.6,3.2 6.3,3.5 5.9,4.1 6.2,4.7 5.4,4.9'), '#5a4448') +
      // One tear that catches the light.
      oval(4.3, 1.7, 0.42, 0.66, '#ffffff') +
      group(
        'rotate(-13)',
        shape(soft('-6,-5 -5.6,-11 -1,-12.6 4,-11.4 5.4,-5'), '#d8d4d0') +
          shape(soft('-5.8,-7 0,-6 5.6,-7 5.4,-4.4 -6,-4.4'), '#3a3840') +
          shape(soft('-11,-4.6 -5,-6 4,-5.6 12.6,-2.4! 4,-3 -5,-2.6'), '#e8e4e0'),
      ),
    chest:
      shape(soft('-5,-2 0,1.4 4.4,-1 6.4,6 3,12 1.6,4 -3,2'), '#f4f0ec') +
      line('M4 14Q5 22 4 32', '#4a4a58', 0.6) +
      oval(4.2, 12, 1, 1, '#ffffff'),
  })
  return toned(
    '#0c101c',
    '#f6faff',
    rect(0, 0, W, 540, linear(0, 0, 0, 420, [0, '#08090e'], [0.6, '#3c3e46'], [1, '#a8aab0'])) +
      // Hangar, tower with its turning light.
      shape(soft('-20,330! -20,210 60,180 170,206 216,330!'), '#2c2e38') +
      many(6, i => rect(8 + i * 32, 262, 22, 26, '#d8d4c0', 'opacity=".8"')) +
      shape('M832 350V190H884V350Z', '#2c2e38') +
      rect(816, 150, 84, 42, '#3c3e4a') +
      rect(824, 158, 68, 20, '#f0ece0') +
      shape('M812 150H904L892 136H824Z', '#22242e') +
      beam([858, 140], [330, -10], 8, 150, '#ffffff', 0.55, 8) +
      beam([858, 140], [1010, 70], 8, 60, '#ffffff', 0.5, 8) +
      glow(858, 138, 60, '#ffffff', 1) +
      rect(0, 336, W, 210, linear(0, 336, 0, 540, [0, '#8a8c94'], [1, '#22242e'])) +
      glow(478, 300, 420, '#ffffff', 0.6) +
      fog(330, 100, '#e8eaf0', 0.5, 3) +
      plane +
      many(9, i =>
        oval(478 + (i - 4) * (46 + Math.abs(i - 4) * 13), 394 + Math.abs(i - 4) * 5, 5, 3.4, '#ffffff'),
      ) +
      fog(390, 70, '#d8dae2', 0.45, 9) +
      many(30, () => oval(r() * W, 410 + r() * 120, 20 + r() * 50, 1.4, '#ffffff', 'opacity=".3"')) +
      woman +
      man +
      // Straps on shoulder and cuff.
      line('M614 374Q628 366 648 380', '#6a655c', 8) +
      oval(618, 373, 3, 3, '#ffffff') +
      blur(
        22,
        many(7, i => oval(i * 160, 512 + (i % 2) * 16, 140, 34, '#b8bac4', 'opacity=".28"')),
      ) +
      many(4, () => {
        const x = r() * W
        return line(`M${x} 0L${x + 3} 540`, '#ffffff', 0.7, 'opacity=".3"')
      }) +
      rect(0, 0, W, 540, radial(480, 280, 600, [0.4, '#0a0c14', 0], [1, '#0a0c14', 0.7])) +
      vignette(0.2, '#05070e'),
  )
}
