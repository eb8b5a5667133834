import { useEffect, useRef } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { t } from '../../core/language'
import { useModel } from '../../core/useModel'
import { Animation } from '../../platform/Animation'
import type { AnimationHandle } from '../../platform/animation.types'
import { PlateButton } from '../../ui/dialogs/buttons'
import { texts } from '../../ui/texts'
import { CoinButton } from '../CoinButton'
import { Foot } from './Foot'
import { type Messenger, SECOND_CHANCE_PRICE } from './messenger'

/** After a wrong answer: the seconds run, and the step can still be asked again. */
export function SecondChance({ messenger }: { messenger: Messenger }) {
  const isPaying = useModel(messenger, state => state.isPaying)
  const refusals = useModel(messenger, state => state.refusals)
  return (
    <Foot>
      <View style={styles.room}>
        <Clock messenger={messenger} />
        <View style={styles.ways}>
          <Text style={styles.title}>{t('continue')}:</Text>
          <PlateButton
            face="buttonWithLeftAd"
            title={t('free')}
            width={WIDTH}
            height={48}
            inset={0}
            customTitleStyle={styles.besideVideo}
            onPress={messenger.tryAgainByVideo}
          />
          <CoinButton
            face="blueStartGameBtn"
            title=""
            price={SECOND_CHANCE_PRICE}
            width={WIDTH}
            height={48}
            isWaiting={isPaying}
            refusals={refusals}
            onPress={messenger.tryAgainForCoins}
          />
        </View>
      </View>
    </Foot>
  )
}

function Clock({ messenger: { countdown } }: { messenger: Messenger }) {
  const isHeld = useModel(countdown, state => state.isHeld)
  const ring = useRef<AnimationHandle>(null)
  const digits = useRef<AnimationHandle>(null)
  useEffect(() => {
    for (const { current } of [ring, digits]) {
      if (isHeld) current?.pause()
      else current?.resume()
    }
  }, [isHeld])
  return (
    <View role="timer" style={styles.clock}>
      <Animation ref={ring} source="counterRound" autoPlay style={styles.ring} />
      <Animation ref={digits} source="counterNumbers" autoPlay style={styles.digits} />
    </View>
  )
}

const WIDTH = 166
const CLOCK = 118

const styles = StyleSheet.create({
  room: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 18,
  },
  clock: { width: CLOCK, height: CLOCK, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', width: CLOCK, height: CLOCK },
  digits: { width: 91, height: 96 },
  ways: { gap: 8, alignItems: 'center' },
  title: { ...texts.label, fontSize: 20 },
  besideVideo: { marginLeft: 46, marginRight: 12 },
})
