import { Image, StyleSheet, Text, View } from 'react-native'
import { Animation } from '../../platform/Animation'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { texts } from '../../ui/texts'
import { CountUpNumber } from '../../ui/widgets/CountUpNumber'
import { type SafeState, WORKS_TIME } from './createSafe'

type Props = { type: number; works: SafeState['works'] }

/** The open safe above its stand, or behind the works that make it better. */
export const FloatingSafe = ({ type, works }: Props) => (
  <View style={styles.room}>
    <Image source={images.standForShield} style={styles.stand} />
    <Moving poses={shade} duration={3000} loops isRunning={!works} style={styles.shadow}>
      <Image source={images.safeShadow} style={styles.shadowFace} />
    </Moving>
    <Moving poses={float} duration={3000} loops isRunning={!works} style={styles.safe}>
      <Image source={images[`safeFull${type}` as 'safeFull1']} resizeMode="contain" style={styles.face} />
    </Moving>
    {works && (
      <View style={styles.works}>
        {works.run && (
          <Moving poses={radiance} duration={5000} style={styles.rays}>
            <Image source={images.raysSquard} style={styles.raysFace} />
          </Moving>
        )}
        <Animation source="upgradeCinema" autoPlay loop style={styles.builders} />
        {works.run && (
          <Text style={styles.percent}>
            <CountUpNumber
              {...works.run}
              speed={WORKS_TIME}
              delay={WORKS_TIME / Math.max(1, works.run.to - works.run.from)}
            />
            %
          </Text>
        )}
      </View>
    )}
  </View>
)

const float = [-5, -10, -14, -15, -12, -9, -5].map(y => ({ y }))
const shade = [0.98, 0.95, 0.92, 0.9, 0.92, 0.95, 0.98].map(scale => ({ scale }))
const radiance = [1, 1.5, 1, 1.5, 1, 1.5, 1].map((scale, step) => ({ scale, turn: step * 60 }))

/** Height of the whole, so that the rows below have their room on low screens. */
const H = Math.min(metrics.width * 0.86, metrics.height * 0.35)

const styles = StyleSheet.create({
  room: { width: H * 1.2, height: H, alignItems: 'center', justifyContent: 'flex-end' },
  stand: { width: H * 0.84, height: H * 0.39 },
  shadow: { position: 'absolute', bottom: H * 0.2 },
  shadowFace: { width: H * 0.52, height: H * 0.1 },
  safe: { position: 'absolute', bottom: H * 0.26 },
  face: { width: H * 0.62, height: H * 0.68 },
  works: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  rays: { position: 'absolute' },
  raysFace: { width: H * 0.62, height: H * 0.62 },
  builders: { width: H * 0.8, height: H * 0.9 },
  percent: {
    ...texts.counter,
    position: 'absolute',
    bottom: H * 0.1,
    fontSize: 36,
    textShadowColor: colors.dark,
    textShadowOffset: { width: 0, height: 3 },
    textShadowRadius: 2,
  },
})
