import { Text } from 'react-native'
import { device } from '../../src/platform/device'
import { keyboard, network, watchAppActivity, watchBackButton } from '../../src/platform/events'
import { sendHttp } from '../../src/platform/http'
import { links, share } from '../../src/platform/links'
import { showNotice } from '../../src/platform/notice'
import { pictures } from '../../src/platform/pictures'
import { Stage } from '../../src/platform/Stage'
import { sound } from '../../src/platform/sound'
import { storage } from '../../src/platform/storage'
import { system } from '../../src/platform/system'
import * as vendors from '../../src/platform/vendors'

/** What the tests call from outside. */
const services = {
  device,
  keyboard,
  links,
  network,
  pictures,
  sendHttp,
  share,
  showNotice,
  sound,
  storage,
  system,
  watchAppActivity,
  watchBackButton,
  ...vendors,
}
export type Services = typeof services
Object.assign(globalThis, { services })

export const ServicesPage = () => (
  <Stage>
    <Text>Ready</Text>
  </Stage>
)
