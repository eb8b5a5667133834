import { animation } from './builder'
import { catalogue, type Documents } from './catalogue'

export default {
  buttonBlink: () =>
    animation('button shine', catalogue.buttonBlink, [
      { name: 'shape', picture: 'shine_shape' },
      {
        name: 'light',
        picture: 'shine_light',
        matte: 'shape',
        opacity: 70,
        // The button rests for more than half of the run, so that the shine stays a surprise.
        place: [
          [0, [-80, 37], 'soft'],
          [24, [310, 37]],
        ],
      },
    ]),

  buttonSpinner: () =>
    animation('spinner', catalogue.buttonSpinner, [
      {
        name: 'reel',
        picture: 'spinner',
        turn: [
          [0, 0],
          [48, 720],
        ],
      },
    ]),
} satisfies Documents
