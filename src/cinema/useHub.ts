import { createScreenContext } from '../core/createScreenContext'
import type { Hub } from './hub/createHub'

export const [HubContext, useHub] = createScreenContext<Hub>('street')
