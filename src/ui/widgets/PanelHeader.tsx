import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FitText } from '../../platform/FitText'
import { texts } from '../texts'
import { CloseButton } from './CloseButton'

/** Icon, title and close button at the top of a panel. */
export const PanelHeader = ({ icon, title }: { icon: ReactNode; title: string }) => (
  <View style={styles.header}>
    {icon}
    <View role="heading" style={styles.room}>
      <FitText style={texts.title}>{title}</FitText>
    </View>
    <CloseButton style={styles.close} />
  </View>
)

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: 58, gap: 10 },
  // On the corner of the panel, beyond its padding.
  close: { position: 'absolute', top: -16, right: -24 },
  room: { flex: 1, flexDirection: 'row' },
})
