import { FIRST_MAN } from '../../core/cinema/partners/cardGamePersons'
import type { RootState } from '../../core/store'
import type { ImageKey } from '../../resources/imageKeys'
import { images } from '../../resources/images'

/** Who waits to be met: a partner's portrait, or a figure in the shade. */
export function guestPortrait({ app, levels }: Pick<RootState, 'app' | 'levels'>): ImageKey {
  const { card_game_first_person: first, show_woman_on_card_game_intro } = app.remoteConfig
  const isFirst = levels.sex === 'male' || (!!first && !!show_woman_on_card_game_intro)
  const partner = isFirst ? first : levels.sex === 'female' ? FIRST_MAN : undefined
  const key = `woman${partner}_1`
  return key in images ? (key as ImageKey) : 'womanHidden'
}
