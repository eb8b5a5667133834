import { navigationRef, openScreen } from '../../core/navigation'
import { createScreenWorld } from '../../core/screenWorld'
import type { AppThunk } from '../../core/store'
import type { PartnersWorld } from './createPartners'

/** The game as the partners find it. */
export const createPartnersWorld = (): AppThunk<PartnersWorld> => (dispatch, getState) => ({
  ...dispatch(createScreenWorld()),
  openGame: (partnerId, { hasFreeRun, onFreeRun }) =>
    openScreen(getState().app.remoteConfig.card_game_shake ? 'CardGameScreenNew' : 'CardGameScreen', {
      partnerId,
      startGame: hasFreeRun,
      handleResetStartGame: onFreeRun,
    }),
  openChat: partnerId => openScreen('CardGameMessengerScreen', { partnerId }),
  openPhotos: partnerId => openScreen('CardGamePhotoScreen', { partnerId }),
  leave: () => navigationRef.canGoBack() && navigationRef.goBack(),
})
