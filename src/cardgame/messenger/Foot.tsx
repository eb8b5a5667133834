import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { bottomMargin } from './sizes'

const arrive = [{ y: 230 }, { at: 0.75, y: -5 }, {}]

/** Slides in below the chat when it is the player's turn. */
export const Foot = ({ children }: { children: ReactNode }) => (
  <Moving poses={arrive} duration={360} pace="ease-out" style={styles.foot}>
    {children}
  </Moving>
)

const styles = StyleSheet.create({
  foot: {
    flex: 1,
    // What it bounces off stays covered.
    marginBottom: -8,
    paddingBottom: bottomMargin + 8,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    borderTopWidth: 1.5,
    borderColor: colors.lightBlue27,
    backgroundColor: colors.lightBlue42,
    boxShadow: `0 -4px 18px ${colors.dark}66`,
  },
})
