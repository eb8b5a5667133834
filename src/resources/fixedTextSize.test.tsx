import './fixedTextSize'

import { render, screen } from '@testing-library/react-native'
import { Animated, Text } from 'react-native'

test('texts keep the size of their style when the system asks for larger letters', async () => {
  await render(
    <>
      <Text>Still</Text>
      <Animated.Text>Moving</Animated.Text>
    </>,
  )
  for (const text of ['Still', 'Moving']) expect(screen.getByText(text).props.allowFontScaling).toBe(false)
})
