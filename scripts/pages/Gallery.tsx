import { useEffect, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { type AnimationKey, catalogue } from '../../src/animations/catalogue'
import { loadAnimation } from '../../src/animations/loadAnimation'
import { Animation } from '../../src/platform/Animation'

/** `?show=logo,chest` plays these; without names, all that are drawn. */
export function Gallery() {
  const [shown, setShown] = useState<AnimationKey[]>([])
  useEffect(() => {
    const asked = new URLSearchParams(location.search).get('show')?.split(',') ?? Object.keys(catalogue)
    Promise.all((asked as AnimationKey[]).map(async key => ((await loadAnimation(key)) ? [key] : []))).then(
      drawn => setShown(drawn.flat()),
    )
  }, [])
  return (
    <ScrollView
      style={{ backgroundColor: '#0f1c39' }}
      contentContainerStyle={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}
    >
      {shown.map(key => (
        <View key={key} role="figure" aria-label={key}>
          <Animation source={key} autoPlay loop style={{ width: 90, height: 90 }} />
        </View>
      ))}
    </ScrollView>
  )
}
