import { createScreenContext } from '../core/createScreenContext'
import type { Wheels } from './createWheels'

export const [WheelsContext, useWheels] = createScreenContext<Wheels>('wheel')
