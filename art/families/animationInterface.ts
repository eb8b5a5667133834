// The shine of a button and the spinner.
import { animationPicture as part } from '../kit/animationPicture.ts'
import { across, box, disc, fill, radial } from '../kit/paint.ts'
import { tone, warm } from '../kit/palette.ts'
import type { Family } from '../workshop/family.ts'

function spinner(): string {
  const hole = (i: number) => {
    const angle = (i * 2 * Math.PI) / 5
    return fill(
      disc(20.5 + 10.5 * Math.cos(angle), 21 + 10.5 * Math.sin(angle), 4),
      i ? '#241a66' : warm.light,
    )
  }
  return (
    fill(disc(20.5, 21, 20), tone.steel.deep) +
    fill(disc(20.5, 21, 18), radial('#ffffff', `${tone.steel.light}@0.6`, tone.steel.base)) +
    [0, 1, 2, 3, 4].map(hole).join('') +
    fill(disc(20.5, 21, 3.5), tone.gold.base)
  )
}

export default {
  animations: Object.fromEntries([
    part('blink_0', () => fill(box(2, 2, 225, 71, 24), '#ffffff')),
    // A wide stripe and a narrow one behind it.
    part(
      'blink_1',
      () =>
        fill(box(0, 0, 38, 332), across('#ffffff00', '#ffffff@0.4', '#ffffff@0.6', '#ffffff00')) +
        fill(box(44, 0, 12, 332), across('#ffffff00', '#ffffffc0', '#ffffff00')),
    ),
    part('spinner_0', spinner),
  ]),
} satisfies Family
