import { t } from '../../core/language'
import { images } from '../../resources/images'
import { PlateButton } from '../../ui/dialogs/buttons'
import { Crossroads } from '../../ui/dialogs/Crossroads'
import type { ExitModalProps } from '../dialogs.types'

/** The player wants to leave a running level. */
export const ExitModal = ({ onContinue, ...dialog }: ExitModalProps) => (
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
