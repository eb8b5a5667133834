import type { ReactNode } from 'react'
import { Image, Pressable, StyleSheet, Text, View } from 'react-native'
import * as appActions from '../core/app/appActions'
import { t } from '../core/language'
import { writeText } from '../core/persistence'
import { documents } from '../core/settings'
import { stopAllSound } from '../core/sounds'
import { StorageKeys } from '../core/storageKeys'
import { type AppThunk, useAppDispatch, useAppSelector } from '../core/store'
import { device } from '../platform/device'
import { FitText } from '../platform/FitText'
import { links } from '../platform/links'
import { colors } from '../resources/colors'
import { images } from '../resources/images'
import { texts } from '../ui/texts'
import { useSound } from '../ui/useSound'
import { Dialog } from '../ui/widgets/Dialog'
import { Panel } from '../ui/widgets/Panel'
import { PanelHeader } from '../ui/widgets/PanelHeader'
import { PressArea } from '../ui/widgets/PressArea'
import { SelectButton } from './SelectButton'
import { ToggleSwitch } from './ToggleSwitch'
import { useHiddenGesture } from './useHiddenGesture'

type Props = {
  visible: boolean
  currentLanguage: string
  onSelectLanguagePress: () => void
  showFbLogoutButton: boolean
  fbLogout: () => void
  removeProgress: () => void
  onClose: () => void
  addCoins?: () => void
  openCardGame?: () => void
  userId?: number
}

export function SettingsModal(props: Props) {
  const { visible, currentLanguage, onSelectLanguagePress, showFbLogoutButton, fbLogout, onClose } = props
  const dispatch = useAppDispatch()
  const playSound = useSound()
  const isTuneAllowed = useAppSelector(state => state.app.isTuneAllowed)
  const isSoundsAllowed = useAppSelector(state => state.app.isSoundsAllowed)

  const switchMusic = (isOn: boolean) => {
    if (!isOn) stopAllSound()
    dispatch(appActions.setTuneAllow(isOn))
    dispatch(storeSounds())
    setTimeout(() => {
      playSound('switchSound')
      if (isOn) playSound('bgSound')
    }, 200)
  }
  const switchSounds = (isOn: boolean) => {
    dispatch(appActions.setSoundsAllow(isOn))
    dispatch(storeSounds())
    setTimeout(() => playSound('switchSound'), 200)
  }

  const close = () => {
    removal.forget()
    onClose()
  }
  const closeWithSound = () => {
    close()
    playSound('closePopup')
  }
  const removal = useHiddenGesture('Вы действительно хотите удалить прогресс?', () => {
    props.removeProgress()
    closeWithSound()
  })
  const gift = useHiddenGesture('Добавить 5000 монет?', () => {
    gift.forget()
    props.addCoins?.()
    closeWithSound()
  })
  const openCards = useHiddenGesture('Переключить режим открытых карт?', () => props.openCardGame?.())

  return (
    <Dialog visible={visible} onClose={close} label={t('settings')}>
      <Panel>
        <PanelHeader
          icon={
            <Inert onPress={removal.press}>
              <Image source={images.settingsIcon} style={styles.gear} />
            </Inert>
          }
          title={t('settings')}
        />
        <Row label={t('music')}>
          <ToggleSwitch label={t('music')} isOn={isTuneAllowed} onSwitch={switchMusic} />
        </Row>
        <Row label={t('sounds')} onLabelPress={openCards.press}>
          <ToggleSwitch label={t('sounds')} isOn={isSoundsAllowed} onSwitch={switchSounds} />
        </Row>
        <Row label={t('language')}>
          <SelectButton
            title={currentLanguage}
            label={`${t('language')}: ${currentLanguage}`}
            onSelectLanguagePress={onSelectLanguagePress}
          />
        </Row>
        {showFbLogoutButton && (
          <PressArea onPress={fbLogout} style={[styles.row, styles.signOut]}>
            <Image source={images.fbLogout} style={styles.door} />
            <Text style={texts.label}>{t('signOut')}</Text>
          </PressArea>
        )}
        <View style={styles.links}>
          {(['privacyPolicy', 'rightHolders', 'termsOfUse'] as const).map(name => (
            <PressArea key={name} role="link" onPress={() => links.open(documents[name])}>
              <Text style={texts.link}>{t(name)}</Text>
            </PressArea>
          ))}
        </View>
        <Inert onPress={gift.press}>
          <Text
            style={styles.version}
          >{`${t('appVersion')} ${device.appVersion()} ${props.userId ?? ''}`}</Text>
        </Inert>
      </Panel>
    </Dialog>
  )
}

const storeSounds = (): AppThunk => (_, getState) => {
  const { isTuneAllowed, isSoundsAllowed } = getState().app
  writeText(StorageKeys.SOUND_PERMISSION, JSON.stringify({ isTuneAllowed, isSoundsAllowed }))
}

type RowProps = { label: string; onLabelPress?: () => void; children: ReactNode }

const Row = ({ label, onLabelPress, children }: RowProps) => (
  <View style={styles.row}>
    <Inert onPress={onLabelPress}>
      <FitText style={texts.label}>{label}</FitText>
    </Inert>
    {children}
  </View>
)

/** Takes taps without looking or sounding like a button. */
const Inert = ({ onPress, children }: { onPress?: () => void; children: ReactNode }) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.inert}>
    {children}
  </Pressable>
)

const styles = StyleSheet.create({
  inert: { flexShrink: 1, cursor: 'auto' },
  gear: { width: 40, height: 40 },
  row: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    borderBottomWidth: 1,
    borderColor: colors.lightBlue22,
  },
  signOut: { justifyContent: 'flex-start' },
  door: { width: 30, height: 30 },
  links: {
    marginTop: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 16,
    rowGap: 10,
  },
  version: { ...texts.note, marginTop: 14, textAlign: 'center' },
})
