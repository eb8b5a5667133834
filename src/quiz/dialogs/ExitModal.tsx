import { t } from '../../core/language'
import { images } from '../../resources/images'
import { PlateButton } from '../../ui/dialogs/buttons'
import { Crossroads } from '../../ui/dialogs/Crossroads'
import type { DialogProps } from '../../ui/widgets/Dialog'

/** Closing means leaving the level. */
type Props = DialogProps & { onContinue: () => void }

/** The player wants to leave a running level. */
export const ExitModal = ({ onContinue, ...dialog }: Props) => (
  <Crossroads
    {...dialog}
    title={t('wantGoOut')}
    text={t('progressWillBeLost')}
    picture={images.exitAnswer}
    wayOut={t('goOut')}
  >
    <PlateButton
      face="buyHeartBigBtn"
      title={t('continueGame')}
      width={220}
      height={62}
      onPress={onContinue}
    />
  </Crossroads>
)
