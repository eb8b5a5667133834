import { catalogue } from '../animations/catalogue'
import { sounds } from '../core/sounds'
import { colors } from '../resources/colors'
import { fonts } from '../resources/fonts'
import { images } from '../resources/images'
import { metrics } from '../resources/metrics'

const around = (points: number) => ({ top: points, bottom: points, left: points, right: points })

/** How far beyond its drawn bounds a button takes touches, in points. */
export const hitSlope = {
  standardSmallSlope: around(10),
  standardMediumSlope: around(15),
  standardBigSlope: around(20),
  withoutTopBigSlope: { top: 20, bottom: 20, left: 20, right: 0 },
  mediumSlope: around(30),
} as const

/** All that screens are made of, by name. */
export const theme = { metrics, images, colors, fonts, animations: catalogue, sounds, hitSlope } as const
