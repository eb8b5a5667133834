import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Breathes gently, to draw the eye to the one thing to press. The browser does so by itself. */
export const Pulse = ({ children }: { children: ReactNode }) => <View style={styles.pulse}>{children}</View>

const styles = StyleSheet.create({
  pulse: {
    flexGrow: 1,
    animationKeyframes: { '0%': { transform: 'scale(1)' }, '100%': { transform: 'scale(1.06)' } },
    animationDuration: '0.8s',
    animationTimingFunction: 'ease-in-out',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  } as object,
})
