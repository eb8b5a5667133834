import { registerRootComponent } from 'expo'
import { AppRoot } from './src/core/AppRoot'
import { Stage } from './src/platform/Stage'

registerRootComponent(() => (
  <Stage>
    <AppRoot />
  </Stage>
))
