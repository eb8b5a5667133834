import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors } from '../../resources/colors'
import { metrics } from '../../resources/metrics'
import { CloseButton } from '../widgets/CloseButton'
import { Panel, panelCorner } from '../widgets/Panel'
import { Headline } from './Headline'
import { SideTubes } from './light'

type Props = {
  title: string
  tubes?: 'red' | 'blue'
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A panel under a lit sign with the dialog's title. */
export const SignPanel = ({ title, tubes, style, children }: Props) => (
  <View>
    <Panel style={[styles.panel, style]}>
      {tubes && <SideTubes color={tubes} />}
      {children}
    </Panel>
    <View style={styles.sign}>
      <Headline size={22}>{title}</Headline>
    </View>
    <CloseButton style={panelCorner} />
  </View>
)

const styles = StyleSheet.create({
  panel: { alignItems: 'center', paddingTop: 42 },
  sign: {
    position: 'absolute',
    top: -24,
    alignSelf: 'center',
    minWidth: metrics.width * 0.45,
    maxWidth: metrics.width * 0.68,
    height: 50,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderWidth: 3,
    borderRadius: 18,
    borderColor: colors.lightYellow2,
    backgroundColor: colors.darkBlue22,
    backgroundImage: `linear-gradient(${colors.darkBlue27}, ${colors.darkBlue25})`,
    boxShadow: `0 0 16px ${colors.orange}88, 0 4px 0 ${colors.darkOrange}`,
  },
})
