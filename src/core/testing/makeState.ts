import { appReducer } from '../app/appReducer'
import { authReducer } from '../auth/authReducer'
import { newCinema } from '../cinema/restoreCinema'
import { initialLevelsState } from '../levels/levelsState'
import { initialQuestionsState } from '../questions/questionsState'
import type { GameAction, RootState } from '../store'

type Changes = { [Slice in Exclude<keyof RootState, 'outbox'>]?: Partial<RootState[Slice]> }

const nothing = { type: 'NOTHING' } as unknown as GameAction & never

/** A new player's state once the game has started, with what the test is about. Changing it in place fails. */
export const makeState = ({ auth, levels, questions, app, cinema }: Changes = {}): RootState =>
  frozen({
    auth: { ...authReducer(undefined, nothing), ...auth },
    levels: { ...initialLevelsState, ...levels },
    questions: { ...initialQuestionsState, ...questions },
    outbox: [],
    app: { ...appReducer(undefined, nothing), ...app },
    cinema: { ...newCinema({}, 0), ...cinema },
  })

function frozen<Value extends object>(value: Value): Value {
  for (const member of Object.values(value))
    if (member && typeof member === 'object' && !Object.isFrozen(member)) frozen(member)
  return Object.freeze(value)
}
