// A horse seen from the side, for whoever rides or leads one.
import { type Lamp, lit } from './actors.ts'
import { type Glow, round } from './form.ts'
import { blur, dark, group, light, line, oval, points, ribbon, shape, soft } from './kit.ts'
import { both } from './props.ts'

/** Stands with its hooves at x, y and looks to the right; `h` is its height at the withers. `tack` is drawn on its back, in centimetres with the seat at -8, -146. */
export function horse(
  x: number,
  y: number,
  h: number,
  coat: string,
  o: {
    lamp: Lamp
    flip?: boolean
    mane?: string
    blaze?: string
    tack?: string
    socks?: string
    trot?: boolean
    /** Off the ground, without a shadow. */
    air?: boolean
  },
): string {
  const mane = o.mane ?? dark(coat, 0.65),
    k = h / 156,
    { lamp } = o,
    far = dark(coat, 0.34)
  // Joints from the body down to the hoof, and the direction the hoof points.
  const leg = (text: string, widths: number[], c: string, turn = 0) => {
    const p = points(text),
      [fx, fy] = p.at(-1)!
    return (
      shape(ribbon(p, widths, 18, true), c) +
      (o.socks ? shape(ribbon(p.slice(-2), [widths.at(-2)! + 1, widths.at(-1)! + 1], 4), o.socks) : '') +
      group(`translate(${fx} ${fy}) rotate(${turn})`, shape('M-5-4H6L10 8H-6Z', '#3a2a30'))
    )
  }
  const front = [27, 17, 13, 9, 9],
    hind = [46, 26, 15, 10, 9],
    legs = o.trot
      ? [
          leg('44,-104 66,-76 76,-58 64,-36 56,-24', front, far, 40),
          leg('-52,-116 -46,-80 -62,-50 -78,-26 -84,-12', hind, far, 24),
          leg('50,-104 44,-66 40,-46 30,-20 28,-8', front, coat, 12),
          leg('-54,-118 -34,-82 -44,-50 -28,-24 -24,-8', hind, coat),
        ]
      : [
          leg('44,-104 58,-66 58,-48 66,-20 68,-8', front, far),
          leg('-52,-116 -42,-80 -54,-50 -44,-22 -42,-8', hind, far),
          leg('50,-104 46,-66 44,-48 34,-22 32,-8', front, coat, 8),
          leg('-54,-118 -48,-82 -66,-52 -66,-22 -68,-8', hind, coat, 6),
        ]
  return group(
    `translate(${x} ${y}) scale(${((o.flip ? -1 : 1) * k).toFixed(3)} ${k.toFixed(3)})`,
    o.air ? '' : blur(5, oval(0, 0, 92, 6, '#0c0a1c', 'opacity=".5"')),
    lit(
      lamp,
      1.5,
      shape(soft('-80,-142 -98,-128 -104,-92 -96,-52 -108,-30! -90,-38 -84,-70 -84,-100 -76,-124'), mane),
      ...legs,
      shape(
        soft(
          '62,-126 66,-110 54,-92 28,-82 -4,-78 -36,-84 -58,-90 -76,-102 -84,-124 -74,-146 -48,-154 -20,-148 8,-148 30,-157 48,-172 70,-196 88,-206! 104,-196 104,-172 92,-158 80,-142',
        ),
        coat,
      ),
      shape(
        soft(
          '84,-202 92,-210 106,-208 118,-196 134,-172 144,-158 144,-148 136,-142 124,-146 112,-156 100,-162 90,-172 84,-186',
        ),
        light(coat, 0.05),
      ),
      shape('M88-206L90-226L100-208ZM96-207L102-225L107-204Z', coat),
      shape(
        soft(
          '94,-212 84,-212 66,-196 46,-174 30,-156 22,-150! 30,-140 44,-142 40,-154 56,-152 54,-166 70,-166 66,-180 80,-180 78,-192 90,-196',
        ),
        mane,
      ),
    ),
    shape(soft('92,-210 104,-206 108,-190! 98,-194 90,-202'), mane),
    o.blaze ? shape(soft('112,-198 130,-176 140,-160 132,-162 116,-184 108,-196'), o.blaze) : '',
    oval(109, -188, 2.6, 3, '#120c14'),
    oval(108.4, -189, 0.9, 0.9, '#ffffff'),
    oval(139, -153, 1.9, 2.4, '#120c14'),
    line('M142-146Q134-144 126-149M100-166Q96-174 97-184', dark(coat, 0.5), 1.6),
    line(
      'M52-100Q60-112 56-130M-52-92Q-40-104-44-122M64-116Q74-132 88-146',
      dark(coat, 0.4),
      2,
      'opacity=".45"',
    ),
    o.tack ?? '',
  )
}
/** A saddle with girth and stirrup, and a bridle, for `tack`. */
export const saddle = (leather: string, cloth: string) =>
  shape(soft('-34,-152 20,-150 24,-118! -36,-118!'), cloth) +
  shape(soft('-30,-156 -20,-154 -6,-148 10,-152 18,-160 22,-150 14,-142 -24,-142'), leather) +
  shape(soft('-12,-146 8,-146 10,-112 -2,-106 -14,-112'), leather) +
  line('M0-108V-90M-10-118L-6-80', dark(leather, 0.3), 3) +
  line('M-6-90H7L5-80H-4Z', '#c8ccd8', 2.4) +
  line('M98-206L104-166M118-196L108-160M104-166L140-144M124-176L118-152', dark(leather, 0.1), 2.6)

/**
 * A horse that gallops straight at us with its rider, about 330 high with the near hoof at 0, 0. `hat` is drawn round the middle of
 * the rider's head, `chest` on his front from the neck down; `lead` is the foreleg that reaches out, 1 or -1.
 */
export function charger(
  glow: Glow,
  coat: string,
  o: {
    mane?: string
    blaze?: string
    lead?: 1 | -1
    top: string
    legs?: string
    skin?: string
    hat?: string
    chest?: string
    bulk?: number
  },
): string {
  const { lead = 1, top, legs = '#5a4434', skin = '#e0a47c', bulk = 1 } = o,
    mane = o.mane ?? dark(coat, 0.6),
    twice = (draw: (s: number) => string) => draw(-1) + draw(1)
  const leg = (at: string, w: number[], c: string) => {
    const [[px, py], [x, y]] = points(at).slice(-2) as [[number, number], [number, number]],
      turn = (Math.atan2(y - py, x - px) * 180) / Math.PI - 90
    return (
      round(glow, 4, shape(ribbon(points(at), w, 20, true), c)) +
      group(`translate(${x} ${y}) rotate(${turn.toFixed()})`, shape('M-7-4H7L11 10H-11Z', '#2c2028'))
    )
  }
  return (
    // Hind legs and belly, seen between the forelegs.
    leg(`${lead * -24},-92 ${lead * -40},-62 ${lead * -34},-34`, [26, 17, 12], dark(coat, 0.45)) +
    leg(`${lead * 26},-92 ${lead * 38},-58 ${lead * 42},-24`, [26, 17, 12], dark(coat, 0.45)) +
    round(glow, 8, shape(both('0,-180 34,-170 45,-138 40,-100 0,-84'), dark(coat, 0.25))) +
    leg(
      `${lead * 19},-100 ${lead * 33},-66 ${lead * 25},-42 ${lead * 14},-40`,
      [30, 22, 15, 13],
      dark(coat, 0.08),
    ) +
    leg(`${lead * -18},-100 ${lead * -23},-58 ${lead * -20},-30 ${lead * -24},-10`, [32, 21, 16, 14], coat) +
    round(glow, 9, shape(both('0,-184 23,-176 35,-146 32,-110 17,-86 0,-82'), coat)) +
    line('M0-150V-96M-16-100Q0-90 16-100', dark(coat, 0.4), 2, 'opacity=".5"') +
    // The rider: thighs over the saddle, then his upper body above the horse's head.
    twice(
      s =>
        round(
          glow,
          5,
          shape(
            ribbon(
              points(`${s * 14},-190 ${s * 46},-176 ${s * 56},-138 ${s * 52},-106`),
              [34, 32, 24, 18],
              20,
              true,
            ),
            legs,
          ),
        ) +
        round(
          glow,
          3,
          shape(soft(`${s * 40},-96! ${s * 46},-120 ${s * 62},-120 ${s * 72},-94 ${s * 68},-86!`), '#3a2428'),
        ),
    ) +
    round(
      glow,
      6,
      shape(
        both(`0,-284 10,-283 ${31 * bulk},-274 ${38 * bulk},-252 ${28 * bulk},-212 ${26 * bulk},-182 0,-178`),
        top,
      ),
      ...[1, -1].map(s =>
        shape(
          ribbon(
            points(`${s * 26 * bulk},-262 ${s * 47 * bulk},-234 ${s * 11},-213`),
            [24, 19, 13],
            18,
            true,
          ),
          top,
        ),
      ),
    ) +
    group('translate(0 -282)', o.chest ?? '') +
    round(glow, 3, oval(8, -213, 8, 7, skin), oval(-6, -211, 8, 7, skin)) +
    round(glow, 3, shape(both('0,-330 12,-326 16,-310 13,-294 5,-284 0,-283'), skin)) +
    group('translate(0 -308)', o.hat ?? '') +
    // Neck and head of the horse, ears pricked, mane in the wind.
    shape(
      soft(
        `0,-232 ${lead * 30},-226 ${lead * 54},-208 ${lead * 44},-196! ${lead * 46},-178 ${lead * 28},-170! 0,-160`,
      ),
      mane,
    ) +
    round(glow, 6, shape(both('0,-232 15,-226 21,-196 28,-156 0,-146'), dark(coat, 0.12))) +
    twice(s =>
      round(
        glow,
        2,
        shape(soft(`${s * 4},-236! ${s * 8},-254 ${s * 14},-260! ${s * 18},-246 ${s * 15},-230!`), coat),
      ),
    ) +
    round(
      glow,
      6,
      shape(both('0,-240 14,-236 19,-218 14,-192 11,-172 15,-160 11,-148 0,-145'), light(coat, 0.06)),
    ) +
    (o.blaze ? shape(both('0,-226 6,-220 4,-190 8,-166 0,-160'), o.blaze) : '') +
    shape(soft('-9,-242! 0,-246 10,-242! 6,-220 1,-210! -4,-224'), mane) +
    twice(s => oval(s * 15, -214, 2.6, 3.6, '#140c14') + oval(s * 8, -157, 2.6, 3.4, '#2c1620')) +
    line('M-17-196Q0-190 17-196M-13-170Q0-164 13-170M-17-196L-12-168M17-196L12-168', '#4a2a24', 2.6) +
    line('M-12-168Q-34-190-8-211M12-168Q34-190 9-213', '#4a2a24', 2)
  )
}
