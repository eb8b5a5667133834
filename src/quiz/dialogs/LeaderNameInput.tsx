import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { t } from '../../core/language'
import { showNotice } from '../../platform/notice'
import { fonts } from '../../resources/fonts'
import { PlateButton, TextButton } from '../../ui/dialogs/buttons'
import { texts } from '../../ui/texts'
import { Dialog, useCloseDialog } from '../../ui/widgets/Dialog'
import { Panel } from '../../ui/widgets/Panel'
import { TextField } from '../../ui/widgets/TextField'

type Props = {
  visible: boolean
  onClose: () => void
  /** Every cinema asks: whoever has a nickname finds it in the field. */
  userName: string | null
  onName: (name: string) => void
}

/** Asks for the nickname under which the player stands on the board. */
export const LeaderNameInput = ({ visible, onClose, ...form }: Props) => (
  <Dialog visible={visible} onClose={onClose} label={t('namePlaceholder')}>
    <Form {...form} />
  </Dialog>
)

function Form({ userName, onName }: Pick<Props, 'userName' | 'onName'>) {
  const close = useCloseDialog()
  const [name, setName] = useState(userName ?? '')
  const confirm = () => {
    const chosen = name.trim()
    if (!chosen) return showNotice(t('namePlaceholder'))
    onName(chosen)
    close()
  }
  return (
    <Panel style={styles.panel}>
      <Text style={styles.label}>{t('namePlaceholder')}:</Text>
      <TextField
        autoFocus
        label={t('namePlaceholder')}
        placeholder=""
        value={name}
        onChangeText={setName}
        maxLength={20}
        autoComplete="nickname"
        returnKeyType="done"
        onSubmitEditing={confirm}
        style={styles.field}
      />
      <PlateButton face="inviteBtn" title={t('confirm')} onPress={confirm} />
      <TextButton title={t('cancel')} onPress={close} />
    </Panel>
  )
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 14, paddingTop: 24 },
  label: { ...texts.label, fontSize: 22 },
  field: {
    alignSelf: 'stretch',
    height: 50,
    fontFamily: fonts.RubikMedium,
    fontSize: 18,
    textAlign: 'center',
  },
})
