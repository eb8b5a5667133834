import { openHub, openScreen } from '../core/navigation'
import { createScreenWorld } from '../core/screenWorld'
import type { AppThunk } from '../core/store'
import { pictures } from '../platform/pictures'
import type { StoryWorld } from './createStory'
import { pictureAddress } from './pictureAddress'

/** The game as the story finds it. */
export const createStoryWorld = (): AppThunk<StoryWorld> => (dispatch, getState) => ({
  ...dispatch(createScreenWorld()),
  fetchPictures: names => void pictures.prefetch(names.map(pictureAddress)),
  openTicketOffice: () => openHub({ cashierModal: true }),
  openPartner: swipeToId =>
    openScreen(
      getState().app.remoteConfig.card_game_slider_new ? 'CardGameSliderScreen' : 'CardGameSelectScreen',
      { swipeToId },
    ),
})
