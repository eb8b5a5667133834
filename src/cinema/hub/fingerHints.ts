import { createScreenModel } from '../../core/screenModel'
import type { ScreenWorld } from '../../core/screenWorld'
import { type StorageKey, StorageKeys } from '../../core/storageKeys'
import { HOUR } from '../../core/time'

/** In the order in which they come when several are due. */
const hints = ['wheel', 'door', 'shop', 'upgradeBuilding'] as const
export type FingerHint = (typeof hints)[number]

export type FingerHintsState = Readonly<Record<FingerHint, boolean>>

/** One finger at a time: the hint that it shows. */
export const shownHint = (due: FingerHintsState): FingerHint | undefined => hints.find(hint => due[hint])

const { FINGER_TAP_ANIM_ON_WHEEL_LOGO, FINGER_TAP_ANIM_ON_DOOR, FINGER_TAP_ON_UPGRADE_TIMER } = StorageKeys
/** From this building level on the door needs no hint any more. */
const DOOR_KNOWN = 4
const KNOCKS = 10
/** Milliseconds after which the way to the next building level is pointed at again. */
const UPGRADE_PAUSE = 10_000
/** After the last tutorial step that leads to the building. */
const LESSONS_END = 15

/** A finger points at what the player has not tried yet. */
export function createFingerHints(world: ScreenWorld) {
  const model = createScreenModel<FingerHintsState>(
    { wheel: false, door: false, shop: false, upgradeBuilding: false },
    world.after,
  )
  let knocks = 0
  let isShopKnown = false
  const tuning = () => world.game().app.remoteConfig

  const keys = { wheel: FINGER_TAP_ANIM_ON_WHEEL_LOGO, door: FINGER_TAP_ANIM_ON_DOOR } as const
  type Pair = keyof typeof keys
  /** Wheel and door follow each other; the configuration says which comes first. Without it they are left out. */
  function order(): readonly Pair[] {
    const sequence = tuning().sequence_of_tap_animation
    return sequence === 0 ? ['wheel', 'door'] : sequence === 1 ? ['door', 'wheel'] : []
  }
  const readPair = () => Promise.all(order().map(hint => world.read(keys[hint])))
  const show = (hint: FingerHint | undefined) => hint && model.change({ [hint]: true })

  /** It is left alone for a day after it has been followed. */
  async function isUpgradeDue() {
    const { tap_on_upgrade, tap_on_upgrade_timer } = tuning()
    if (!tap_on_upgrade) return false
    const followedAt = Number(await world.read(FINGER_TAP_ON_UPGRADE_TIMER))
    return world.now() - followedAt >= (Number(tap_on_upgrade_timer) || 24) * HOUR
  }
  const hasLessons = () => {
    const { trainingComplete, trainingCurrentStep } = world.game().app
    return !trainingComplete && trainingCurrentStep <= LESSONS_END
  }
  const note = (key: StorageKey, isDue: boolean) => world.write(key, String(isDue))

  return {
    get: model.get,
    watch: model.watch,
    /** The game has begun: what was due and has not been followed comes back. */
    async begin() {
      const [first, second] = order()
      const [isFirstDue, isSecondDue] = (await readPair()).map(text => text === 'true')
      show(isFirstDue ? first : isSecondDue ? second : undefined)
      isShopKnown ||= !!(await world.read(StorageKeys.BANK_ICON_TAP))
      if (tuning().tap_on_bank_icon && !isShopKnown) show('shop')
      if (!hasLessons() && (await isUpgradeDue())) show('upgradeBuilding')
    },
    /** A building has risen to this level: now there is a spin to be had, and something to knock at. */
    async noteConstruction(buildingLevel: number) {
      if (tuning().tap_on_upgrade)
        model.after(UPGRADE_PAUSE, () => {
          show('upgradeBuilding')
          world.remove(FINGER_TAP_ON_UPGRADE_TIMER)
        })
      const [first, second] = order()
      if (!first) return
      const [firstNote, secondNote] = await readPair()
      if (!firstNote) {
        show(first)
        note(keys[first], true)
        if (!secondNote) note(keys[second], true)
      } else if (first === 'wheel' ? !secondNote : secondNote === 'true') {
        show(second)
        note(keys[second], true)
      }
      const doorNote = first === 'door' ? firstNote : secondNote
      if (doorNote && buildingLevel <= DOOR_KNOWN) show('door')
    },
    async followWheel() {
      model.change({ wheel: false })
      note(keys.wheel, false)
      if (order()[0] === 'wheel' && (await world.read(keys.door)) === 'true') show('door')
    },
    /** A knock on the door of a building of this level. */
    followDoor(buildingLevel: number) {
      if (!model.get().door || ++knocks < KNOCKS) return
      knocks = 0
      model.change({ door: false })
      if (buildingLevel >= DOOR_KNOWN) note(keys.door, false)
      if (order()[0] === 'door') show('wheel')
    },
    followShop() {
      if (isShopKnown) return
      isShopKnown = true
      model.change({ shop: false })
      world.write(StorageKeys.BANK_ICON_TAP, 'true')
    },
    followUpgrade() {
      if (!model.get().upgradeBuilding || hasLessons()) return
      model.change({ upgradeBuilding: false })
      world.write(FINGER_TAP_ON_UPGRADE_TIMER, String(world.now()))
    },
    /** The player has thought better of an upgrade. */
    remindOfUpgrade: () =>
      model.after(UPGRADE_PAUSE, async () => {
        if (await isUpgradeDue()) show('upgradeBuilding')
      }),
  }
}

export type FingerHints = ReturnType<typeof createFingerHints>
