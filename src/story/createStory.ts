import { createScreenModel } from '../core/screenModel'
import type { AppActivity } from '../platform/events.types'
import { createIntro, type IntroWorld } from './intro'
import { LAST_PART, type PartId, passPart } from './parts'
import { picturesOf } from './scripts'
import { noteTaskShown, type TaskPart, tasks } from './tasks'
import { createWaits } from './waits'

export type StoryWorld = IntroWorld & {
  /** Leads to the upgrade of the first cinema's ticket office. */
  openTicketOffice(): void
  openPartner(id: number): void
}

export type StoryState = {
  /** The chapter in view, from 0. */
  chapter: number
  /** The part whose task the player reads. */
  task: TaskPart | null
}

const allParts: readonly PartId[] = [1, 2, 3, 4, LAST_PART]

/** The detective story's screen without a view. */
export function createStory(world: StoryWorld) {
  const model = createScreenModel<StoryState>({ chapter: 0, task: null }, world.after)
  const waits = createWaits(world)
  const intro = createIntro(world, {
    onEnd(part, isFinished) {
      world.play('bgSound')
      if (!isFinished) return
      passPart(world, part)
      waits.look()
    },
  })
  return {
    get: model.get,
    watch: model.watch,
    waits,
    intro,
    /** The screen is on top. The answer is called when another one covers it, or it closes. */
    enter() {
      world.play('bgSound')
      world.fetchPictures(allParts.map(part => picturesOf(part)[0]))
      waits.look()
      return () => {
        waits.stop()
        intro.skip()
      }
    },
    noteActivity(activity: AppActivity) {
      if (activity === 'background') world.stopAllSounds()
      if (activity !== 'active') return
      world.play(intro.get().part ? 'mainStoryIntro' : 'bgSound')
      waits.look()
    },
    goTo(chapter: number) {
      if (world.game().cinema.storyLineChapters[chapter]) model.change({ chapter })
    },
    showTask(task: TaskPart) {
      model.change({ task })
      noteTaskShown(world, task)
    },
    hideTask: () => model.change({ task: null }),
    /** Goes where the task is done. */
    followTask() {
      const { task } = model.get()
      model.change({ task: null })
      if (task === 4) world.openTicketOffice()
      if (task === 5) world.openPartner(tasks[5].partnerId)
    },
  }
}

export type Story = ReturnType<typeof createStory>
