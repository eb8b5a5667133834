import { registerRootComponent } from 'expo'
import { Stage } from './src/platform/Stage'
import { AppRoot } from './src/start/AppRoot'

registerRootComponent(() => (
  <Stage>
    <AppRoot />
  </Stage>
))
