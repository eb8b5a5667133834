import { t } from '../../core/language'
import { images } from '../../resources/images'
import type { ExitModalProps } from '../dialogs.types'
import { PlateButton } from './buttons'
import { Crossroads } from './Crossroads'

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
