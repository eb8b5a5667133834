import { type ReactNode, useEffect, useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { system } from '../platform/system'
import { colors } from '../resources/colors'
import { fonts } from '../resources/fonts'
import { SelectButton } from '../settings/SelectButton'
import { ToggleSwitch } from '../settings/ToggleSwitch'
import { PlayButton } from '../ui/entry/PlayButton'
import { theme } from '../ui/theme'
import { CloseButton } from '../ui/widgets/CloseButton'
import { CoinsCounter } from '../ui/widgets/CoinsCounter'
import { CountdownTimer } from '../ui/widgets/CountdownTimer'
import { CountUpNumber } from '../ui/widgets/CountUpNumber'
import { Dialog } from '../ui/widgets/Dialog'
import { FeedbackModal } from '../ui/widgets/FeedbackModal'
import { GlyphIcon } from '../ui/widgets/GlyphIcon'
import { ImageButton } from '../ui/widgets/ImageButton'
import { LivesCounter } from '../ui/widgets/LivesCounter'
import { Loader } from '../ui/widgets/Loader'
import { Panel } from '../ui/widgets/Panel'
import { PanelHeader } from '../ui/widgets/PanelHeader'
import { PressArea } from '../ui/widgets/PressArea'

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
      <Section title="CoinsCounter">
        <CoinsCounter onPress={press} />
        <CoinsCounter coins={1250} onPress={press} />
        <CoinsCounter coins={1234567} onPress={press} />
        <CoinsCounter
          coins={40}
          isPlusEnebled={false}
          borderColor={colors.darkBlue7}
          textColor={colors.lightGray5}
        />
      </Section>
      <Section title="LivesCounter">
        <LivesCounter currentLifes={0} onPress={press} />
        <LivesCounter currentLifes={3} onPress={press} />
        <LivesCounter currentLifes={7} isPlusEnebled={false} borderColor={colors.darkBlue7} />
      </Section>
      <Section title="CountdownTimer">
        <CountdownTimer time={630_000_000} />
        <CountdownTimer time={3_605_000} disabledHours numberStyle={{ color: colors.lightYellow1 }} />
        <CountdownTimer time={5000} disabledHours wrapperStyle={styles.badge} />
      </Section>
      <Section title="GlyphIcon">
        <GlyphIcon name="femenine" size={20} color={colors.white} />
        <GlyphIcon name="mars" size={20} color={colors.lightBlue1} />
        <GlyphIcon name="femenine" size={60} color={colors.pink1} />
        <GlyphIcon name="mars" size={60} color={colors.blue} />
      </Section>
      <Section title="CountUpNumber">
        <Text style={styles.caption}>
          <CountUpNumber key={presses} to={presses * 50} speed={1000} /> coins
        </Text>
      </Section>
      <Section title="PlayButton, in its three looks">
        <PlayButton picture={images.playButtonOrange} onPress={press} />
        <PlayButton look={2} picture={images.playButtonOrange} onPress={press} />
        <PlayButton look={3} picture={images.playButtonOrange} onPress={press} />
      </Section>
      <Section title="ToggleSwitch, SelectButton, PressArea">
        <ToggleSwitch label="On" isOn onSwitch={press} />
        <ToggleSwitch label="Off" isOn={false} onSwitch={press} />
        <SelectButton title="English" onSelectLanguagePress={press} />
        <PressArea onPress={press} style={styles.badge}>
          <Text style={styles.caption}>Anything</Text>
        </PressArea>
      </Section>
      <Section title="Dialog, Panel">
        <KitDialogs />
      </Section>
      <Section title="Loader">
        <View style={styles.loader}>
          <Loader locale="en" />
        </View>
      </Section>
    </ScrollView>
  )
}

/** A dialog that opens another over itself, and one that follows another. */
function KitDialogs() {
  const [open, setOpen] = useState<'none' | 'first' | 'second'>('none')
  const [isOver, setIsOver] = useState(false)
  const [isWriting, setIsWriting] = useState(false)
  return (
    <>
      <ImageButton background={images.inviteBtn} title="Open" onPress={() => setOpen('first')} />
      <ImageButton background={images.inviteBtn} title="FeedbackModal" onPress={() => setIsWriting(true)} />
      <FeedbackModal visible={isWriting} onClose={() => setIsWriting(false)} />
      <Dialog visible={open === 'first'} onClose={() => setOpen('none')} label="First dialog">
        <View style={styles.panel}>
          <CloseButton style={styles.close} />
          <Text style={styles.caption}>First</Text>
          <ImageButton
            background={images.inviteBtn}
            title="Another over this"
            onPress={() => setIsOver(true)}
          />
          <ImageButton
            background={images.inviteBtn}
            title="Then the next"
            onPress={() => setOpen('second')}
          />
          <Dialog visible={isOver} onClose={() => setIsOver(false)} label="Dialog over a dialog">
            <View style={[styles.panel, { padding: 60 }]}>
              <CloseButton style={styles.close} />
              <Text style={styles.caption}>Over the first</Text>
            </View>
          </Dialog>
        </View>
      </Dialog>
      <Dialog visible={open === 'second'} onClose={() => setOpen('none')} label="Second dialog">
        <Panel>
          <PanelHeader icon={<GlyphIcon name="mars" size={30} color={colors.blue} />} title="Second" />
          <Text style={styles.caption}>A panel with its header</Text>
        </Panel>
      </Dialog>
    </>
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
  loader: { width: 366, height: 200 },
  panel: {
    padding: 30,
    gap: 16,
    alignItems: 'center',
    borderRadius: 24,
    backgroundColor: colors.quizPink6,
  },
  close: { position: 'absolute', top: -12, right: -12 },
  badge: { paddingHorizontal: 8, borderRadius: 10, backgroundColor: colors.red },
})
