import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { catalogue } from '../animations/catalogue'
import { Animation } from './Animation'
import { Moving } from './Moving'
import type { Actor, TroupeProps } from './troupe.types'
import { captionPath, captionStyle, captionTop } from './troupeCaption'

/** Many small pictures that move at the same time. */
export const Troupe = ({ actors, stage, isRunning = true, style, ...places }: TroupeProps) => (
  <View style={[styles.stage, stage, style]}>
    {isRunning && actors.map(actor => <Runs key={actor.id} actor={actor} {...places} />)}
  </View>
)

function Runs({ actor, picture, left }: { actor: Actor } & Pick<TroupeProps, 'picture' | 'left'>) {
  const { source, speed, at, times, caption } = actor
  const length = (catalogue[source].frames / catalogue[source].frameRate / speed) * 1000
  const [run, setRun] = useState(() => Math.floor((Date.now() - at) / length))
  useEffect(() => {
    const timer = setTimeout(() => setRun(run + 1), Math.max(0, at + (run + 1) * length - Date.now()))
    return () => clearTimeout(timer)
  }, [at, length, run])
  if (run < 0 || run >= times) return null
  return (
    <View key={run} style={[styles.picture, picture, { left: left(actor, run) }]}>
      <Animation
        source={source}
        autoPlay
        played={Math.max(0, Date.now() - at - run * length)}
        speed={speed}
        style={picture}
      />
      {caption && (
        <Moving poses={captionPath} duration={length} style={styles.caption}>
          <Text style={captionStyle}>{caption}</Text>
        </Moving>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  stage: { overflow: 'hidden', pointerEvents: 'none' },
  picture: { position: 'absolute', bottom: 0, alignItems: 'center' },
  caption: { position: 'absolute', top: captionTop },
})
