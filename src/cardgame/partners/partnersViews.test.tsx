import '../../core/testing/fakePlatform'

import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { system } from '../../platform/system'
import { playPartners } from '../testing/testPartners'
import { PartnerPage } from './PartnerPage'
import { PartnersDialogs } from './PartnersDialogs'
import { PartnersContext } from './usePartners'

Object.assign(system, { haptic() {} })

const button = (name: string | RegExp) => screen.getByRole('button', { name })
const [MELISSA, MIA] = [12, 7]

async function show(game: ReturnType<typeof playPartners>, view: ReactNode) {
  await act(() => game.wait(0))
  await render(
    <Provider store={game.store}>
      <PartnersContext value={game}>{view}</PartnersContext>
    </Provider>,
  )
}

test('one dollar decides whether an investment can be made', async () => {
  const game = playPartners({
    app: { remoteConfig: { card_game_check_available_type: 3 } },
    cinema: { totalDollarsCount: 149_999, maxDollarsCount: 1e6 },
  })
  await show(game, <PartnersDialogs />)
  await act(() => game.openAccess(MELISSA))
  expect(screen.getByText('$ 150 000')).toBeTruthy()
  expect(button('Invest')).toBeDisabled()
  await act(() => game.earn(1))
  await fireEvent.press(button('Invest'))
  expect(game.partner(MELISSA).available).toBe(true)
})

test('a hidden partner tells when she comes, and for how much at once', async () => {
  const game = playPartners()
  await show(game, <PartnerPage partnerId={MIA} isFirst={false} isInView isNear />)
  expect(screen.getByRole('timer', { name: /^Mia will appear in/ })).toBeTruthy()
  expect(button('Mia')).toBeDisabled()
  expect(button(/^Open for/)).toBeEnabled()
})
