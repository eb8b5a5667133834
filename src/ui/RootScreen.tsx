import { type NavigationProp, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import * as appActions from '../core/app/appActions'
import { t } from '../core/language'
import type { RouteParams, StackReset } from '../core/routes'
import { useAppDispatch, useAppSelector } from '../core/store'
import { Animation } from '../platform/Animation'
import { metrics } from '../resources/metrics'

/** The logo while the game starts; a new player finds the Play button here. */
export function RootScreen() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation<NavigationProp<RouteParams>>()
  const action = useAppSelector(state => state.app.action)
  const [firstEntry, setFirstEntry] = useState<StackReset['params']>()

  const follow = useEffectEvent((reset: StackReset) => {
    if (reset.params.isFirstEntry) setFirstEntry(reset.params)
    else navigation.reset({ index: 0, routes: [reset] })
    dispatch(appActions.setAction(null))
  })
  useEffect(() => {
    if (action) follow(action)
  }, [action])

  const play = () => navigation.reset({ index: 0, routes: [{ name: 'CinemaScreen', params: firstEntry }] })
  return (
    <View style={styles.screen}>
      <Animation source="logo" autoPlay style={styles.logo} />
      {firstEntry && (
        <Pressable role="button" onPress={play} style={styles.play}>
          <Text style={styles.title}>{t('play')}</Text>
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: '#0f1c39' },
  logo: {
    width: metrics.width * 0.8,
    height: metrics.width * 0.8 * (700 / 520),
    marginTop: metrics.height * 0.1,
  },
  play: { paddingVertical: 16, paddingHorizontal: 56, borderRadius: 18, backgroundColor: '#3fc13f' },
  title: { fontSize: 24, color: 'white' },
})
