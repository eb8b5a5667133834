import { createScreenModel } from '../core/screenModel'
import type { ScreenWorld } from '../core/screenWorld'
import type { PartId } from './parts'
import { type Answer, answers, picturesOf, type Step, scripts } from './scripts'

export type IntroState = {
  /** The part that is being told. */
  part: PartId | null
  /** Places in its script: of what is said, and of the picture. */
  step: number
  scene: number
  given: readonly Answer[]
  /** The old picture goes out of focus, and the new one comes into it. */
  turn: 'leaving' | 'arriving' | null
  /** The answers fade once one of them has been given. */
  choice: 'open' | 'leaving' | null
  /** Taps that cannot take the place of an answer. */
  nudges: number
  isKnocking: boolean
}

export type IntroWorld = ScreenWorld & {
  /** Gets pictures of the story ready, by the names in the scripts. */
  fetchPictures(names: readonly string[]): void
}

const LEAVING_TIME = 300
const ARRIVING_TIME = 150
const CHOICE_FADE = 300
const KNOCK_TIME = 800

const rest = {
  step: 0,
  scene: 0,
  given: [],
  turn: null,
  choice: null,
  nudges: 0,
  isKnocking: false,
} satisfies Omit<IntroState, 'part'>

/** Plays the scripts, one tap after the other. */
export function createIntro(
  world: IntroWorld,
  { onEnd }: { onEnd(part: PartId, isFinished: boolean): void },
) {
  const model = createScreenModel<IntroState>({ part: null, ...rest }, world.after)
  const script = (): readonly Step[] => scripts[model.get().part ?? 1]

  function arrive(step: number) {
    const { asks, sound, isKnock } = script()[step]
    model.change({ turn: null, choice: asks ? 'open' : null, isKnocking: !!isKnock })
    if (sound) world.play(sound)
    if (isKnock) model.after(KNOCK_TIME, () => model.change({ isKnocking: false }))
  }

  function goOn() {
    const { step, given } = model.get()
    model.forgetPlans()
    const next = script().findIndex(({ after }, at) => at > step && (!after || given.includes(after)))
    if (next < 0) return end(true)
    if (!script()[next].picture) return model.change({ step: next, isKnocking: false })
    world.play('flip')
    model.change({ turn: 'leaving', choice: null })
    model.after(LEAVING_TIME, () => {
      model.change({ step: next, scene: next, turn: 'arriving', isKnocking: false })
      model.after(ARRIVING_TIME, () => arrive(next))
    })
  }

  function end(isFinished: boolean) {
    const { part, scene } = model.get()
    if (!part) return
    const isLastPicture = !script().some(({ picture }, at) => at > scene && picture)
    model.forgetPlans()
    world.stop('mainStoryIntro', ...script().flatMap(({ sound }) => sound ?? []))
    model.change({ part: null })
    if (isFinished || isLastPicture) world.track(`story_intro${part}_finish`)
    onEnd(part, isFinished)
  }

  return {
    get: model.get,
    watch: model.watch,
    begin(part: PartId) {
      if (model.get().part) return
      model.change({ part, ...rest })
      world.fetchPictures(picturesOf(part))
      world.stop('bgSound')
      world.play('mainStoryIntro')
      world.track(`story_intro${part}_show`)
      arrive(0)
    },
    /** Anywhere on the picture. */
    tap() {
      const { part, turn, choice, nudges } = model.get()
      if (!part || turn || choice === 'leaving') return
      if (choice) return model.change({ nudges: nudges + 1 })
      world.play('clickStoryIntro')
      goOn()
    },
    answer(answer: Answer) {
      const { step, choice, given } = model.get()
      if (choice !== 'open' || !script()[step].asks?.includes(answer)) return
      model.change({ given: [...given, answer], choice: 'leaving' })
      const { pause } = answers[answer]
      if (!pause) goOn()
      model.after(CHOICE_FADE, () => model.change({ choice: null }))
      if (pause) model.after(pause, goOn)
    },
    /** Leaves the part without having seen it. */
    skip: () => end(false),
  }
}

export type Intro = ReturnType<typeof createIntro>
