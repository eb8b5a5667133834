// People with rounded bodies: `figure` takes what `actor` takes, but shoulders, sleeves and hips flow into each other.
import { type Act, go, half, type Lamp, type Limb, type Look, place, rad } from './actors.ts'
import { face } from './faces.ts'
import { emerge, type Glow, round } from './form.ts'
import {
  blur,
  clip,
  dark,
  group,
  light,
  line,
  mix,
  oval,
  type Pose,
  type Pt,
  ribbon,
  shape,
  soft,
} from './kit.ts'

const f = (n: number) => n.toFixed(2)
const spot = (p: Pt) => `${f(p[0])} ${f(p[1])}`

/** The light of a lamp for `round`. */
export const glowOf = (lamp: Lamp): Glow => ({
  from: (Math.atan2(lamp.from[1], lamp.from[0]) * 180) / Math.PI,
  sun: lamp.rim,
  shade: lamp.shade ?? '#1b1a45',
  lit: (lamp.edge ?? 0.85) * 0.75,
  dim: 0.35 + (lamp.depth ?? 0.5) * 0.9,
})
/** A figure of height `h` with its feet (or hips) at x, y. */
export function figure(x: number, y: number, h: number, act: Act | Pose, look: Look): string {
  const side = look.view === 'side',
    b = look.bulk ?? 1,
    skin = look.skin ?? '#e8b088',
    lean = act.lean ?? 0,
    { nod = 0, flat } = act as Act,
    k = h / 100,
    glow = glowOf(look.lamp),
    form = (size: number, ...body: string[]) => round(glow, size, ...body)
  const hip: Pt = [0, 0],
    neck = go(hip, 180 - lean, 32),
    head = go(neck, 180 - lean * 0.5 - nod * 0.4, 10.5),
    far = (color: string) => dark(color, 0.24)

  // ---- legs ----
  const legs = (act.legs as Limb[]).map(([a, c, near = 1, low = 1], i) => {
      const from: Pt = side ? [i ? 0.6 : -0.6, -1] : [(i ? 3.6 : -3.6) * b, -1],
        knee = go(from, a, 24 * near)
      return { a, c, from, knee, ankle: go(knee, c, 22 * low) }
    }),
    tiptoe = (c: number) =>
      side && !flat ? Math.max(3 * Math.cos(rad(c)), 8 * Math.sin(rad(-c * 0.85)) + 3) : 3,
    ground = look.on === 'hips' ? 0 : Math.max(...legs.map(l => l.ankle[1] + tiptoe(l.c)))
  const leg = ({ c, from, knee, ankle }: (typeof legs)[0], i: number) => {
    const back = side && !i,
      cloth = back ? far(look.legs) : look.legs,
      bone = [from, half(from, knee), knee, half(knee, ankle, 0.4), ankle],
      shoe = look.shoes ?? '#3a2a34'
    const foot = side
      ? group(
          `translate(${f(ankle[0])} ${f(ankle[1])}) rotate(${flat ? 0 : f(-c * 0.85)})`,
          form(0.8, shape(soft('-2.2,-3 1.8,-3 3.4,-0.6 6.6,0.6 8.4,2 8.2,3! -2.6,3! -2.8,0.6'), shoe)),
          line('M-2.6 2.9H8.1', dark(shoe, 0.5), 0.5),
        )
      : place(
          ankle,
          form(
            0.8,
            shape(
              soft(
                i
                  ? '-2,-2.6 2.1,-2.6 3,0 4.6,2.4 3.4,3.3 -1.6,3.2 -2.2,1'
                  : '2,-2.6 -2.1,-2.6 -3,0 -4.6,2.4 -3.4,3.3 1.6,3.2 2.2,1',
              ),
              shoe,
            ),
          ),
        )
    const w = (list: number[]) => list.map(v => v * b),
      bend = Math.abs((((act.legs as Limb[])[i]![0] - c + 540) % 360) - 180)
    return (
      foot +
      (look.bare
        ? form(1.6, shape(ribbon(bone, w([7.4, 6.9, 5, 5.6, 3]), 16, true), back ? far(skin) : skin)) +
          (look.skirt
            ? ''
            : form(
                1.8,
                shape(
                  ribbon([from, half(from, knee), half(from, knee, 0.9)], w([10, 9.4, 9]), 8, true),
                  cloth,
                ),
              ))
        : form(2, shape(ribbon(bone, w([7.6, 9, 6.8, 6.6, 4.8]), 18, true), cloth)) +
          // Creases behind a bent knee.
          (bend > 18
            ? line(
                `M${f(knee[0] - 2.4)} ${f(knee[1] - 1.6)}q2.4 .6 4.6-.2M${f(knee[0] - 2.2)} ${f(knee[1] + 0.8)}q2 .8 4 0`,
                dark(cloth, 0.45),
                0.4,
                'opacity=".6"',
              )
            : '')) +
      (look.boots
        ? form(
            1.6,
            shape(
              ribbon([half(knee, ankle, 0.16), half(knee, ankle, 0.5), ankle], w([8, 7.8, 5.6]), 10),
              back ? far(look.boots) : look.boots,
            ),
          )
        : '')
    )
  }

  // ---- arms ----
  const arms = (act.arms as Limb[]).map(([a, c, near = 1, low = 1], i) => {
    const s = i ? 1 : -1,
      shoulder: Pt = side ? [neck[0] + s * 0.5, neck[1] + 4.4] : [neck[0] + s * 6.6 * b, neck[1] + 4.4],
      elbow = go(shoulder, a, 15.5 * near),
      wrist = go(elbow, c, 13.5 * low)
    return { c, shoulder, elbow, wrist, palm: go(wrist, c, 2.4) }
  })
  const sleeve = ({ shoulder, elbow, wrist }: (typeof arms)[0], i: number) => {
    const back = side && !i,
      cloth = back ? far(look.top) : look.top,
      flesh = back ? far(skin) : skin,
      bone = [shoulder, half(shoulder, elbow), elbow, half(elbow, wrist, 0.45), wrist],
      w = (list: number[]) => list.map(v => v * (0.5 + b * 0.5)),
      cap = oval(shoulder[0], shoulder[1], w([3.5])[0]!, w([3.5])[0]!, cloth)
    if (look.sleeves === 'short')
      return (
        shape(ribbon(bone, w([5.4, 5.2, 4, 4.2, 2.7]), 16, true), flesh) +
        shape(
          ribbon([shoulder, half(shoulder, elbow, 0.35), half(shoulder, elbow, 0.66)], w([7, 7, 7]), 8, true),
          cloth,
        )
      )
    if (look.sleeves === 'pushed')
      return (
        shape(ribbon(bone, w([5.4, 5, 4, 4.2, 2.7]), 16, true), flesh) +
        shape(
          ribbon(
            [shoulder, half(shoulder, elbow), elbow, half(elbow, wrist, 0.4)],
            w([6.8, 6.4, 5.8, 6]),
            12,
            true,
          ),
          cloth,
        )
      )
    return shape(ribbon(bone, w([6.8, 6.4, 5.6, 5.4, 4.4]), 18, true), cloth) + cap
  }
  const hand = ({ c, wrist }: (typeof arms)[0], i: number) => {
    const flesh = side && !i ? far(skin) : skin,
      m = i ? 1 : -1
    return group(
      `translate(${f(wrist[0])} ${f(wrist[1])}) rotate(${f(-c)}) scale(${m} 1)`,
      form(
        0.7,
        shape(soft('-1.4,-1.4 1.4,-1.4 2.1,1.6 2,4 1.2,6 -0.6,6.3 -1.7,4.6 -1.9,1.8'), flesh),
        shape(soft('-1.2,0 -2.6,1.6 -2.9,3.6 -2.2,4.4 -1.2,3'), flesh),
      ),
      line(
        'M.5 3.4L.5 5.9M-.6 3.6L-.7 5.9M1.4 3.2L1.5 4.9',
        mix(flesh, '#6a2440', 0.5),
        0.22,
        'opacity=".6"',
      ),
    )
  }
  const held = (i: number) => (look.hold?.[i] ? place(arms[i]!.palm, look.hold[i]!) : '') // the fingers close round it
  const wholeArm = (i: number) => held(i) + hand(arms[i]!, i) + form(1.6, sleeve(arms[i]!, i))

  // ---- body ----
  const w = look.waist ?? 1,
    torsoLine = soft(
      side
        ? `-2.4,-2 2,-2 4.6,2.6 6,9 ${5.5 * w},20 5.7,30 5,33.4 -5,33.4 -5.9,29 ${-4.9 * w},22 ${-5 * w},14 -6,7 -5,1.4`
        : `${look.view === 'back' ? '-2.9,-2 2.9,-2' : '-3.3,-1.2 0,1.4 3.3,-1.2'} 5.6,0.2 8.2,2 8.8,5.4 7.9,10 ${6.9 * w},19 7.2,28 7.7,31.6 6.9,33.6 -6.9,33.6 -7.7,31.6 -7.2,28 ${-6.9 * w},19 -7.9,10 -8.8,5.4 -8.2,2 -5.6,0.2`,
    ),
    upright = (...body: string[]) =>
      group(`translate(${f(neck[0])} ${f(neck[1])}) rotate(${lean}) scale(${b} 1)`, ...body),
    torso = upright(shape(torsoLine, look.top))
  const [hem, length, spread = 9, wind = 0] = look.skirt ?? ['', 0]
  const belt = (side ? 4.9 : 6.2) * w * b,
    slant = Math.sin(rad(lean)) * 11,
    dress = hem === look.top,
    cloth = look.skirt
      ? shape(
          soft(
            `${f(slant - belt)},-11 ${f(slant + belt)},-11 ${7.3 * b},0 ${spread + wind},${length}! ${wind * 0.9},${length + 1.6} ${wind - spread},${length}! ${-7.3 * b},0`,
          ),
          hem,
        )
      : '',
    skirt = cloth
      ? (dress ? '' : form(2.4, cloth)) +
        line(
          `M${-3 * b} 0Q${-3 + wind * 0.3} ${length * 0.5} ${wind * 0.9 - spread * 0.5} ${length}M${0.6 * b} 2Q${0.6 + wind * 0.3} ${length * 0.5} ${wind * 0.9} ${length}M${3.6 * b} 1Q${3.6 + wind * 0.3} ${length * 0.5} ${wind * 0.9 + spread * 0.55} ${length}`,
          dark(hem, 0.45),
          0.45,
          'opacity=".55"',
        )
      : ''
  const behind = [0, 1].map(i => look.hidden?.[i] ?? (side && !i)),
    front = [0, 1].filter(i => !behind[i])
  // Shoulders and body are one; further down an arm has a form of its own and throws a soft shadow.
  const upper =
    form(2.6, torso, dress ? cloth : '', ...front.map(i => sleeve(arms[i]!, i))) +
    upright(
      clip(
        torsoLine,
        blur(
          0.9,
          front
            .map(i => {
              const a = arms[i]!,
                at = ([px, py]: Pt): Pt => {
                  const [dx, dy] = [
                      px - neck[0] - look.lamp.from[0] * 0.9,
                      py - neck[1] - look.lamp.from[1] * 0.5 + 0.6,
                    ],
                    t = rad(-lean)
                  return [(dx * Math.cos(t) - dy * Math.sin(t)) / b, dx * Math.sin(t) + dy * Math.cos(t)]
                }
              return line(
                `M${spot(half(at(a.shoulder), at(a.elbow), 0.45))}L${spot(at(a.elbow))}L${spot(at(a.wrist))}`,
                glow.shade,
                6,
                'opacity=".5"',
              )
            })
            .join(''),
        ),
      ),
    )
  const arm = (i: number) => {
    const a = arms[i]!
    return (
      held(i) +
      hand(a, i) +
      emerge(half(a.shoulder, a.elbow, 0.1), half(a.shoulder, a.elbow, 0.75), form(1.6, sleeve(a, i)))
    )
  }
  const chest = look.chest ? group(`translate(${f(neck[0])} ${f(neck[1])}) rotate(${lean})`, look.chest) : ''
  const throat = form(
    1.2,
    shape(
      ribbon(
        [[neck[0], neck[1] + 3], half(neck, head, 0.5), head],
        [side ? 5.6 : 6.4, side ? 4.6 : 5, 4.6],
        6,
      ),
      mix(skin, '#7a3f4a', 0.3),
    ),
  )
  const crown = group(
    `translate(${f(head[0])} ${f(head[1])}) rotate(${f(lean * 0.4 + nod)}) scale(${look.head ?? 1})`,
    look.face ?? plainHead(look, skin, form),
    look.hat ? form(1.2, look.hat) : '',
  )
  return group(
    `translate(${x} ${y}) scale(${(look.flip ? -k : k).toFixed(4)} ${k.toFixed(4)}) translate(0 ${f(-ground)})`,
    look.behind && look.view !== 'back' ? form(2, place(neck, look.behind)) : '',
    behind[0] ? wholeArm(0) : '',
    behind[1] ? wholeArm(1) : '',
    look.bust ? '' : leg(legs[0]!, 0) + leg(legs[1]!, 1),
    throat,
    upper,
    skirt,
    chest,
    crown,
    look.behind && look.view === 'back' ? form(2.4, place(neck, look.behind)) : '',
    front.map(arm).join(''),
  )
}

/** Head of 15 units around 0, 0. */
function plainHead(look: Look, skin: string, form: (size: number, ...body: string[]) => string): string {
  const hair = look.hair ?? '#4a2c28',
    style = look.style ?? 'short',
    cap = (d: string) => shape(soft(d), hair),
    strands = (d: string) => line(d, light(hair, 0.3), 0.4, 'opacity=".45"')
  if (look.view === 'back') {
    const nape = '-5.6,-1 -4.8,-6 0,-8 4.8,-6 5.6,-1 4.6,4 2.6,7 -2.6,7 -4.6,4'
    return (
      form(1, oval(-5.6, 1, 1, 1.7, skin), oval(5.6, 1, 1, 1.7, skin)) +
      form(2, shape(soft(nape), skin)) +
      (style === 'bald'
        ? ''
        : form(
            2.2,
            {
              short: cap(
                '-5.9,-0.4 -5.4,-6 -2,-8.8 2.4,-8.6 5.4,-6 5.9,-0.4 4.9,1.6 3.8,4.6 2,5.6 0,4.9 -2,5.6 -3.8,4.6 -4.9,1.6',
              ),
              long: cap('-6.2,-2 0,-8.8 6.2,-2 7,5 6.4,13 3,15 0,14 -3,15 -6.4,13 -7,5'),
              bob: cap('-6.4,-2 0,-8.8 6.4,-2 7.4,3.6 6.2,7.4 2,8 -2,8 -6.2,7.4 -7.4,3.6'),
              bun: cap('-5.9,-1 0,-8.8 5.9,-1 4.6,3.6 0,5.6 -4.6,3.6') + oval(0, -7.4, 3.5, 3.1, hair),
              tail:
                cap('-5.9,-1 0,-8.8 5.9,-1 4.6,3.6 0,5.4 -4.6,3.6') +
                cap('-1.6,-3 1.6,-3 2.6,5 1,13 -1,12 -2.6,5'),
              curls: cap('-7,-3 -5,-8 0,-10 5,-8 7,-3 8,3 5,7.4 0,8 -5,7.4 -8,3'),
            }[style],
          ) + strands('M-3.6-6Q-5-1-3.6 3M0-8Q-.8-1 0 4M3.6-6Q5-1 3.6 3'))
    )
  }
  if (look.view === 'side') {
    const lady = (look.head ?? 1) > 1.1 || (style !== 'short' && style !== 'bald'), // or a child
      ink = dark(hair, 0.4),
      tone = mix(skin, '#8a3044', 0.55)
    return (
      (style === 'long' ? form(1.6, cap('-2,-8 -7,-4 -8.4,4 -8,13 -3,14 0,6 1,-2')) : '') +
      (style === 'tail' ? form(1.2, cap('-5,-4 -9,-3 -11,3 -10,10 -8.6,4 -6,0')) : '') +
      (style === 'bun' ? form(1.2, oval(-7, -4.4, 3.2, 3, hair)) : '') +
      form(
        1.8,
        shape(
          soft(
            lady
              ? '0,-7.7 3,-7 4.7,-5 5.3,-2.9 5.1,-0.8 5.8,0.6 6.9,1.7 6.6,2.4 5.6,2.7! 6.3,3.4 5.8,4 6.2,4.7 5.5,5.3 5.6,6.3 4.6,7.4 2.6,7.2 0.8,6.2 -3,5 -6,1 -6,-4'
              : '0,-7.7 3.3,-7 4.9,-4.8 5.2,-2.9 5.8,-2 5.3,-0.9 6.2,0.7 7.4,2.3 7.1,3 5.9,3.2! 6.3,4 5.9,4.6 6.2,5.1 5.6,5.9 6,6.9 5.2,8.1 3.2,8.1 1.2,7.1 -3,5.4 -6,1 -6,-4',
          ),
          skin,
        ),
      ) +
      (look.mood === 'none'
        ? ''
        : oval(3.9, -0.6, 0.62, look.mood === 'shock' ? 1.2 : 0.78, '#2a1626') +
          line('M2.7-1.5Q3.8-2.1 4.7-1.3', '#2a1626', 0.34) +
          line(
            look.mood === 'shock' ? 'M2.6-3.5Q4-4.2 5.2-3.4' : 'M2.4-2.7Q4-3.5 5.3-2.6',
            ink,
            lady ? 0.5 : 0.8,
          ) +
          (look.mood === 'shock'
            ? oval(5, 4.5, 0.9, 1.2, '#7a2436')
            : line(
                look.mood === 'smile' ? 'M5.9 4.1Q4.6 5.4 3.2 4' : 'M5.9 4.5L4.2 4.6',
                lady ? '#b03a4c' : tone,
                0.6,
              ))) +
      form(0.6, oval(-1.4, 0.9, 1.1, 1.8, mix(skin, '#b5485a', 0.14))) +
      (style === 'bald'
        ? ''
        : form(
            1.7,
            cap(
              {
                short:
                  '4.8,-4.6 5,-7 1,-9 -4,-8.2 -7,-4 -7,1 -5.6,5 -3.4,5 -2.7,2 -2.6,-0.6 -0.9,-0.4 -0.2,-2.8 1.6,-4.8',
                long: '5.2,-4.4 3.6,-8 -1,-9 -6,-6.6 -7.6,0 -7,8 -3.4,8 -1,2 -0.4,-2.6 2.6,-4.6',
                bob: '5.6,-3 4.4,-7.8 -1,-9.2 -6.4,-6.6 -8,0 -7,6.6 -1,6.8 1.4,4 0.8,-2 4,-3',
                bun: '5,-4.6 3.4,-7.8 -1,-9 -6,-6.6 -7.2,-1 -5.4,2.6 -2.6,1 -0.6,-3 2.4,-5',
                tail: '5,-4.6 3.4,-7.8 -1,-9 -6,-6.6 -7.2,-1 -5.4,2.6 -2.6,1 -0.6,-3 2.4,-5',
                curls: '6,-4 5.4,-8 1,-10.6 -4,-10 -8,-6.4 -9.4,-0.6 -7.6,5 -3.4,5.6 -1,1 0,-3 3,-4',
              }[style],
            ),
          ) + strands('M2.6-7Q-3-8-5.4-3M3-6Q-2-7-3.6-2'))
    )
  }
  return face({
    skin,
    hair,
    turn: look.turn ?? 0.25,
    style: (
      {
        short: 'crop',
        long: 'long',
        bob: 'bob',
        bun: 'bun',
        tail: 'bun',
        curls: 'waves',
        bald: 'bald',
      } as const
    )[style],
    lips: style === 'short' || style === 'bald' ? undefined : '#b8405a',
    eyes: look.mood === 'none' ? 'none' : look.mood === 'shock' ? 'wide' : 'open',
    mouth: look.mood === 'shock' ? 'shout' : look.mood === 'smile' ? 'grin' : 'calm',
  })
}
