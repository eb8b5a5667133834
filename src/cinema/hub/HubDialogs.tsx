import { requireAnswer } from '../../core/api/requireAnswer'
import * as appActions from '../../core/app/appActions'
import { useAppDispatch } from '../../core/store'
import { useModel } from '../../core/useModel'
import { RewardReceivedModal } from '../../rewards/RewardReceivedModal'
import { RateModal } from '../../ui/dialogs/RateModal'
import { FeedbackModal } from '../../ui/widgets/FeedbackModal'
import { useHub } from '../useHub'
import { NewsModal } from './NewsModal'
import { QuestionnaireModal } from './QuestionnaireModal'

/** What the street asks its player, and thanks him for. */
export function HubDialogs() {
  const dispatch = useAppDispatch()
  const { dialogs, questionnaire, pushOffers } = useHub()
  const dialog = useModel(dialogs, state => state.dialog)
  const news = dialog?.name === 'payoutNews' || dialog?.name === 'bonusLevelNews' ? dialog : null
  const shared = dialog?.name === 'shared' ? dialog : null
  return (
    <>
      <QuestionnaireModal
        visible={dialog?.name === 'questionnaire'}
        onConfirm={questionnaire.confirm}
        onClose={questionnaire.close}
      />
      <NewsModal
        visible={!!news}
        about={news?.name === 'bonusLevelNews' ? 'bonusLevels' : 'payouts'}
        onAccept={() => news && pushOffers.accept(news.canAsk)}
        onClose={pushOffers.close}
      />
      <RewardReceivedModal
        visible={!!shared}
        type="coins"
        chestRewardCount={shared?.coins ?? 0}
        onClose={() => dialogs.close('shared')}
      />
      <FeedbackModal visible={dialog?.name === 'feedback'} onClose={() => dialogs.close('feedback')} />
      <RateModal
        visible={dialog?.name === 'rating'}
        onSendFeedback={comment => requireAnswer(dispatch(appActions.sendFeedback(comment)))}
        onClose={() => dialogs.close('rating')}
      />
    </>
  )
}
