import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../core/language'
import { metrics } from '../../resources/metrics'
import { useCloseDialog } from '../widgets/Dialog'
import { PressArea } from '../widgets/PressArea'

type Props = { milliseconds: number; gap?: number; children: ReactNode }

/** What fills a dialog that leaves by itself, or at a tap anywhere. */
export function Passing({ milliseconds, gap, children }: Props) {
  const close = useCloseDialog()
  const end = useEffectEvent(close)
  useEffect(() => {
    const timer = setTimeout(() => end(), milliseconds)
    return () => clearTimeout(timer)
  }, [milliseconds])
  return (
    <PressArea label={t('continue')} onPress={close} style={[styles.all, { gap }]}>
      {children}
    </PressArea>
  )
}

const styles = StyleSheet.create({
  all: { width: metrics.width, height: metrics.height, alignItems: 'center', justifyContent: 'center' },
})
