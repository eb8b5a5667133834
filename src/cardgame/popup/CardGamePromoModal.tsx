import { useEffect, useRef, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { sendEvent } from '../../core/analytics'
import { t } from '../../core/language'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { Carousel } from '../../ui/Carousel'
import { SideLamps } from '../../ui/dialogs/light'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'
import { PressArea } from '../../ui/widgets/PressArea'
import { CardGameBoard } from './CardGameBoard'

type Props = DialogProps & {
  /** Each has a board of its own, side by side. */
  partnerIds: readonly number[]
}

/** A card game in the place of a rewarded video. Whoever asked for the video pays its reward after `onClose`. */
export function CardGamePromoModal({ visible, partnerIds, onClose }: Props) {
  useEffect(() => {
    if (visible) sendEvent('card_game_ad_modal_show')
  }, [visible])
  /** The cross of the board in view. */
  const close = useRef(() => {})
  return (
    <Dialog visible={visible} onClose={() => close.current()} label={t('cardGame')} silent>
      <View style={styles.night} />
      <SideLamps style={styles.upperLamps} />
      <SideLamps style={styles.lowerLamps} />
      <Boards partnerIds={partnerIds} close={close} onClose={onClose} />
    </Dialog>
  )
}

type BoardsProps = Pick<Props, 'partnerIds' | 'onClose'> & { close: { current: () => void } }

function Boards({ partnerIds, close, onClose }: BoardsProps) {
  const [inView, setInView] = useState(0)
  const arrow = (step: -1 | 1) =>
    partnerIds[inView + step] !== undefined && (
      <PressArea
        label={`${t('character')} ${inView + step + 1}`}
        onPress={() => setInView(inView + step)}
        style={[styles.arrow, step < 0 ? { left: 20 } : { right: 20 }]}
      >
        <Image source={step < 0 ? images.leftArrow : images.rightArrow} style={styles.sign} />
      </PressArea>
    )
  return (
    <View style={styles.boards}>
      <Carousel pageWidth={metrics.width} index={inView} onChange={setInView}>
        {partnerIds.map((id, index) => (
          <CardGameBoard key={id} partnerId={id} close={index === inView ? close : null} onClose={onClose} />
        ))}
      </Carousel>
      {arrow(-1)}
      {arrow(1)}
    </View>
  )
}

const styles = StyleSheet.create({
  night: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.darkBlue26,
    backgroundImage: `radial-gradient(circle at 60% 42%, ${colors.lightBlue40}, ${colors.darkBlue26} 62%)`,
  },
  upperLamps: { top: 0, height: '50%' },
  lowerLamps: { bottom: 0, height: '50%' },
  boards: { alignSelf: 'stretch', flex: 1 },
  arrow: { position: 'absolute', top: '45%' },
  sign: { width: 49, height: 51 },
})
