// A horse seen from the side, for whoever rides or leads one.
import { type Lamp, lit } from './actors.ts'
import { blur, dark, group, light, line, oval, points, ribbon, shape, soft } from './kit.ts'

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
