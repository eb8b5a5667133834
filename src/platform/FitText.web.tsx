import { type ComponentRef, useLayoutEffect, useRef } from 'react'
import { StyleSheet, Text } from 'react-native'
import type { FitTextProps } from './fitText.types'

const LEAST_SCALE = 0.45

export function FitText({ children, style, lines = children.split('\n').length }: FitTextProps) {
  const text = useRef<ComponentRef<typeof Text>>(null)
  const { fontSize = 14, lineHeight = fontSize * 1.25 } = StyleSheet.flatten(style) ?? {}
  const wraps = lines > children.split('\n').length

  // biome-ignore lint/correctness/useExhaustiveDependencies: another text needs another size
  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement
    const write = (scale: number) => {
      element.style.fontSize = `${fontSize * scale}px`
      element.style.lineHeight = `${lineHeight * scale}px`
    }
    const fits = (scale: number) =>
      element.scrollWidth <= element.clientWidth && element.offsetHeight <= lines * lineHeight * scale + 1
    const fit = () => {
      write(1)
      const scale = element.clientWidth / element.scrollWidth
      if (!wraps && scale < 1) write(Math.max(LEAST_SCALE, scale * 0.99))
      if (wraps) for (let scale = 1; scale > LEAST_SCALE && !fits(scale); scale -= 0.05) write(scale - 0.05)
    }
    fit()
    // Another font may stand in for this one until it has loaded.
    if (document.fonts.status === 'loading') document.fonts.ready.then(fit)
    if (element.clientWidth) return
    // Below another screen nothing has a size: it fits in once it is shown.
    const sizes = new ResizeObserver(() => {
      if (!element.clientWidth) return
      sizes.disconnect()
      fit()
    })
    sizes.observe(element)
    return () => sizes.disconnect()
  }, [children, fontSize, lineHeight, lines])

  return (
    <Text ref={text} style={[styles.text, wraps && styles.wrapping, style]}>
      {children}
    </Text>
  )
}

const styles = StyleSheet.create({
  text: { flexShrink: 1, minWidth: 0, maxWidth: '100%', whiteSpace: 'pre' } as object,
  // A word that is too long makes all smaller, it does not break.
  wrapping: { whiteSpace: 'pre-wrap', wordWrap: 'normal' } as object,
})
