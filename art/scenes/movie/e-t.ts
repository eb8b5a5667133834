import { type Lamp, pose } from '../actors.ts'
import { figure } from '../figure.ts'
import { round } from '../form.ts'
import {
  blur,
  cloud,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  pine,
  radial,
  ridge,
  shape,
  sky,
  soft,
  stars,
  vignette,
} from '../kit.ts'
import { bicycle } from '../props.ts'

/** Children on bicycles fly over the treetops at night; in the first one's basket somebody hidden under a blanket stretches a long finger with a shining tip towards the moon. */
export default function moonRide(): string {
  const r = dice(82),
    lamp: Lamp = { from: [0.82, -0.56], rim: '#fff0c0', shade: '#0a0e34', depth: 0.75, edge: 1 },
    moon = { from: 325, sun: '#fff2c8', shade: '#0a0e34', lit: 0.95, dim: 0.9 }
  const child = (top: string, hood: boolean, hair = '#5a3a30') =>
    group(
      'translate(-20 -66)',
      figure(0, 0, 148, pose(20, [42, 70, 1, 1], [46, 74, 1, 1], [72, -6, 1, 0.94], [46, -30, 1, 0.94], -8), {
        view: 'side',
        on: 'hips',
        lamp,
        head: 1.16,
        top,
        legs: '#3a4c8c',
        shoes: '#e8e4f0',
        skin: '#e8b08c',
        hair,
        mood: 'smile',
        hat: hood
          ? shape(
              soft(
                '4.6,-5.4 4,-9 -1,-10.2 -6.4,-8.4 -8.6,-3 -8,3 -5,7.6 -0.6,8.6 1.6,7.4 -1.4,4.4 -2,0 -0.4,-4',
              ),
              top,
            )
          : '',
      }),
    )
  const basket =
    round(
      moon,
      3,
      shape(soft('66,-112 78,-120 92,-130 104,-143 108,-140 98,-124 84,-110 72,-104'), '#8a5c48'),
    ) +
    round(moon, 1.4, shape(soft('102,-142 110,-152 120,-161 124,-158 116,-147 108,-138'), '#9a6a50')) +
    round(
      moon,
      6,
      shape(soft('34,-92! 34,-108 40,-126 54,-136 68,-134 78,-120 84,-104 86,-90! 60,-84'), '#ddd6e8'),
    ) +
    line('M54-134Q48-114 50-92M66-132Q68-112 66-90M76-120Q78-106 78-92', '#8c84b0', 1.4, 'opacity=".7"') +
    round(moon, 4, shape('M34-94H88L82-58H42Z', '#b08050')) +
    many(11, i =>
      line(`M${37 + i * 4.9}-92L${43 + i * 3.8}-60`, i % 2 ? '#e0b074' : '#7a5038', 2, 'opacity=".75"'),
    ) +
    line('M32-94H90', '#d8a468', 3.6) +
    line('M36-84H87M38-74H85M40-65H83', '#5a3430', 1.1, 'opacity=".6"') +
    glow(121, -160, 54, '#ff8a4c', 0.95) +
    oval(121, -160, 4.4, 5, '#fff4dc')
  const bike = (x: number, y: number, k: number, turn: number, color: string, rider: string, load = '') =>
    group(`translate(${x} ${y}) rotate(${turn}) scale(${k})`, bicycle(lamp, color, { rider }), load)
  return (
    sky([0, '#0c1040'], [0.34, '#22327e'], [0.66, '#6078c8'], [1, '#98a4e0']) +
    stars(8, 130, 300) +
    glow(730, 180, 460, '#fff0c0', 0.75) +
    oval(730, 176, 150, 150, radial(700, 130, 210, [0, '#fffdf0'], [0.6, '#fff2c4'], [1, '#e8cc98'])) +
    blur(
      8,
      oval(690, 118, 36, 22, '#d0b888', 'opacity=".6"'),
      oval(792, 130, 26, 30, '#d0b888', 'opacity=".5"'),
      oval(824, 214, 20, 34, '#d0b888', 'opacity=".5"'),
      oval(736, 250, 50, 26, '#d0b888', 'opacity=".4"'),
    ) +
    cloud(120, 210, 300, '#a8b4f0', '#4c5cb0', 4, 0.9) +
    cloud(880, 330, 330, '#c8c8f4', '#5464b8', 7, 0.95) +
    ridge(4, 432, 70, '#3a4a98', '#5868b8') +
    ridge(9, 470, 50, '#28367c', '#3c4c9c') +
    many(60, () =>
      oval(
        r() * 960,
        450 + r() * 60,
        1 + r() * 1.6,
        1 + r(),
        r() < 0.7 ? '#ffd890' : '#ffffff',
        'opacity=".9"',
      ),
    ) +
    fog(486, 50, '#a8b4f0', 0.4) +
    many(17, i =>
      pine(
        i * 62 + r() * 30 - 20,
        566,
        90 + r() * 70 + Math.abs(i - 8) * 9,
        i % 2 ? '#141c54' : '#0c123c',
        i,
      ),
    ) +
    // The friends follow.
    bike(126, 352, 0.62, -10, '#3c8c6c', child('#e0b040', false)) +
    bike(268, 272, 0.78, -13, '#4a6cc0', child('#4aa0a8', false, '#a8703c')) +
    bike(524, 360, 1.62, -16, '#c8483c', child('#d42c40', true), basket) +
    shape('M0 0H960V540H0Z', linear(0, 380, 0, 540, [0, '#0a0e34', 0], [1, '#0a0e34', 0.4])) +
    vignette(0.5, '#060820')
  )
}
