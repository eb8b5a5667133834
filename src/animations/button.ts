import { animation } from './builder'
import { catalogue, type Documents } from './catalogue'

export default {
  buttonBlink: () =>
    animation('button shine', catalogue.buttonBlink, [
      { name: 'shape', picture: 'blink_0', place: [114.5, 37.75] },
      {
        name: 'light',
        picture: 'blink_1',
        matte: 'shape',
        opacity: 40,
        turn: 23,
        scale: [113.995, 44.277],
        // The button rests for more than half of the run, so that the shine stays a surprise.
        place: { 0: [-40.5, 36.5], 25: [269.5, 36.5] },
      },
    ]),

  buttonSpinner: () =>
    animation('spinner', catalogue.buttonSpinner, [
      { name: 'reel', picture: 'spinner_0', place: [21, 21], turn: { 0: 0, 48: 720 } },
    ]),
} satisfies Documents
