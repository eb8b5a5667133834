import { type ReactNode, useEffect, useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { system } from '../platform/system'
import { colors } from '../resources/colors'
import { fonts } from '../resources/fonts'
import { theme } from '../resources/theme'
import { ImageButton } from './widgets/ImageButton'

const { images, hitSlope } = theme

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text style={styles.heading}>{title}</Text>
    <View style={styles.row}>{children}</View>
  </View>
)

/** Every widget in every state. */
export default function KitPage() {
  const [presses, setPresses] = useState(0)
  const press = () => setPresses(count => count + 1)
  useEffect(() => system.hideSplash(), [])
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Section title={`ImageButton, pressed ${presses} times`}>
        <ImageButton
          background={images.tryAgainBtn}
          title="Play"
          customTitleStyle={styles.caption}
          onPress={press}
        />
        <ImageButton
          background={images.inviteBtn}
          title="Herausforderung annehmen"
          customTitleStyle={styles.caption}
          onPress={press}
        />
        <ImageButton
          background={images.neonRedSmall}
          title="Cost"
          rightIconInTitle={images.coinIcon}
          rightIconInTitleStyles={styles.coin}
          rightCostText={20}
          rightCostTextStyles={styles.caption}
          onPress={press}
        />
        <ImageButton
          background={images.redButtonBig}
          title="Rapid"
          rapid
          customTitleStyle={styles.caption}
          onPress={press}
        />
        <ImageButton
          background={images.blueBtn}
          title="Disabled"
          disabled
          customTitleStyle={styles.caption}
          container={[styles.small, { opacity: 0.5 }]}
          onPress={press}
        />
        <ImageButton
          background={images.blueBtn}
          label="Video"
          leftIconInTitle={images.whiteAdIcon}
          leftIconInTitleStyles={styles.video}
          container={styles.small}
          onPress={press}
        />
        <ImageButton
          background={images.buyCoinsBtn}
          title="Shine"
          customTitleStyle={styles.caption}
          blinkStyle={styles.shine}
          onPress={press}
        />
        <ImageButton
          background={images.longBlueBtn}
          leftCostText="3"
          leftCostTextStyles={styles.caption}
          leftCostTextWrapper={styles.badge}
          title="Badge"
          customTitleStyle={styles.caption}
          onPress={press}
        />
        <ImageButton
          background={images.closeIcon}
          label="Close"
          hitSlop={hitSlope.standardSmallSlope}
          container={{ width: 30, height: 30 }}
          onPress={press}
        />
      </Section>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.darkBlue26 },
  content: { padding: 12 },
  section: { marginBottom: 24 },
  heading: { marginBottom: 10, fontFamily: fonts.RubikMedium, fontSize: 14, color: colors.mainTextColor },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  caption: { fontSize: 18, color: colors.white },
  coin: { width: 24, height: 24, marginHorizontal: 5 },
  small: { width: 110, height: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  video: { width: 26, height: 20 },
  shine: { position: 'absolute', width: 130, height: 40, alignSelf: 'center' },
  badge: { paddingHorizontal: 8, borderRadius: 10, backgroundColor: colors.red },
})
