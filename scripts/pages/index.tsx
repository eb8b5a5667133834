// What the game is measured against: an app that shows a button and nothing else; and a page of twenty animations. The
// gallery shows any of the game's animations, and the last one offers the device's and vendors' services to tests.
import { registerRootComponent } from 'expo'
import { Pressable, Text, View } from 'react-native'

function Empty() {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Pressable role="button">
        <Text>Play</Text>
      </Pressable>
    </View>
  )
}

if (process.env.EXPO_PUBLIC_PAGE === 'animations') registerRootComponent(require('./Animations').Animations)
else if (process.env.EXPO_PUBLIC_PAGE === 'gallery') registerRootComponent(require('./Gallery').Gallery)
else if (process.env.EXPO_PUBLIC_PAGE === 'services')
  registerRootComponent(require('./Services').ServicesPage)
else if (process.env.EXPO_PUBLIC_PAGE === 'kit') require('../../index')
else registerRootComponent(Empty)
