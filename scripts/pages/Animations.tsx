import { View } from 'react-native'
import { Animation } from '../../src/platform/Animation'

const shown = [
  'logo',
  'fireworks',
  'loader_en',
  'winGlowLeft',
  'threeGoldStars',
  'person1',
  'person2',
  'dollarsPopcorn',
] as const

export function Animations() {
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      {Array.from({ length: 20 }, (_, index) => (
        <Animation
          key={index}
          source={shown[index % shown.length]}
          autoPlay
          loop
          style={{ width: 95, height: 160 }}
        />
      ))}
    </View>
  )
}
