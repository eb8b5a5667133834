import { sound } from '../platform/sound'
import type { SoundPlayer } from '../platform/sound.types'
import type { AppState } from './app/appReducer'
import { isPlatformIos } from './platformSize'

/** Music obeys the music switch, everything else the switch for effects. */
type SoundType = 'tune' | 'sound'
/** A sound whose file is not there has no player, and stays silent. */
type SoundEntry = { readonly data?: SoundPlayer; readonly type: SoundType }

declare global {
  interface NodeRequire {
    context(
      folder: string,
      deep: boolean,
      names: RegExp,
    ): { (path: string): number | string; keys(): string[] }
  }
}

const files = require.context('../../App/sounds', false, /\.mp3$/)

function load(file: string, type: SoundType = 'sound', looped = false): SoundEntry {
  const path = `./${file}.mp3`
  if (!files.keys().includes(path)) return { type }
  return { data: sound.createPlayer(files(path), looped), type }
}

sound.setCategory(isPlatformIos() ? 'Ambient' : 'SoloAmbient')

export const sounds = {
  bgSound: load('main_bg_final', 'tune', true),
  gameSound1: load('in_game1', 'tune', true),
  gameSound2: load('in_game2', 'tune', true),
  logoSound: load('logo_sound'),
  winSound: load('win'),
  loseSound: load('lose'),
  rightAnswerSound: load('right'),
  wrongAnswerSound: load('wrong'),
  timeIsUpSound: load('time_is_up'),
  useHintSound: load('use_hint'),
  gotCoinsSound: load('pick_coin'),
  gotLifeSound: load('pick_life'),
  switchSound: load('switcher'),
  startGameSound: load('start'),
  closePopup: load('close_popup'),
  construction: load('construction'),
  wheelRotate: load('insertionpoint'),
  cardGame: load('card_game', 'sound', true),
  card: load('card'),
  pie: load('pie'),
  prize: load('prize'),
  rain: load('rain'),
  menuMaximize: load('menu_maximize'),
  mainStoryIntro: load('main_story_intro', 'sound', true),
  knocking: load('knocking'),
  flip: load('flip'),
  envelope: load('envelope'),
  doorOpen: load('door_open'),
  clickStoryIntro: load('click_story_intro'),
  cashMachine: load('cash_machine'),
}

export type SoundKey = keyof typeof sounds

/** A key may come from outside, such as a table of the story. */
const find = (key: SoundKey): SoundEntry | undefined => sounds[key]

/**
 * Starts a sound unless the player has switched its kind off; false when nothing plays. A sound that plays already
 * goes on.
 */
export function playSound(key: SoundKey, app: Pick<AppState, 'isSoundsAllowed' | 'isTuneAllowed'>): boolean {
  const entry = find(key)
  const isAllowed = entry?.type === 'tune' ? app.isTuneAllowed : app.isSoundsAllowed
  return isAllowed && !!entry?.data?.play()
}

export const stopSound = (key: SoundKey): boolean => !!find(key)?.data?.stop()

export function stopAllSound() {
  for (const { data } of Object.values(sounds)) data?.stop()
}
