import { createScreenWorld } from '../screenWorld'
import { store } from '../store'
import { createLevelLists } from './createLevelLists'

/** The level lists of the running game, for every screen. */
export const levelLists = createLevelLists(store.dispatch(createScreenWorld()))
