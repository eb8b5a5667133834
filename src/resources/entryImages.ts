import type { ImageSourcePropType } from 'react-native'

/** The pictures of the first screen. The long list of all others loads behind it. */
export const entryImages = {
  mainBg: require('../../App/images/mainBg.jpg'),
  bgLogo: require('../../App/images/bgLogo.png'),
  unlitLogo: require('../../App/images/unlitLogo.png'),
  startSliderBg: require('../../App/images/startSliderBg.png'),
  playButtonOrange: require('../../App/images/playButtonOrange.png'),
  redPlayButton: require('../../App/images/redPlayButton.png'),
  newRedButton: require('../../App/images/newRedButton.png'),
  playIcon: require('../../App/images/playIcon.png'),
} satisfies Record<string, ImageSourcePropType>
