import { colors } from '../resources/colors'

/** The light in the middle of a dark screen. */
export const stageLight = `radial-gradient(ellipse at 50% 42%, ${colors.lightBlue40} 0%, ${colors.darkBlue24} 45%, ${colors.dark} 90%)`
