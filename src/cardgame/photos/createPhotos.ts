import * as cinemaActions from '../../core/cinema/cinemaActions'
import { partnerById } from '../../core/cinema/partners/partnerById'
import type { PersonPhoto } from '../../core/cinema/partners/partnersState'
import type { PhotoReport } from '../../core/protocol'
import { createScreenModel } from '../../core/screenModel'
import type { ScreenWorld } from '../../core/screenWorld'
import type { RootState } from '../../core/store'
import { payCoins } from '../../rewards/payCoins'
import type { VideoOffers } from '../../rewards/videoOffers'
import { PARTS } from './parts'
import { photoVideo } from './photoVideo'

export type PhotosState = {
  /** The place of the photograph in view, from 0. */
  inView: number
  /** The back end is asked for the coins of a part. */
  isPaying: boolean
  /** Presses for which the coins did not reach. */
  refusals: number
}

export type PhotosWorld = ScreenWorld & { videos: Pick<VideoOffers, 'ask'> }

export const PART_PRICE = 350

/** With what the next part of a photograph can be uncovered. */
export type WayToOpen = 'attempt' | 'video' | 'coins'

export function waysToOpen({ app, cinema }: RootState, { openParts }: PersonPhoto): readonly WayToOpen[] {
  if (openParts.length >= PARTS) return []
  if (cinema.openPhotoAttempts > 0) return ['attempt']
  return openParts.length < 2 && app.remoteConfig.card_game_photo_by_ad ? ['video', 'coins'] : ['coins']
}

/** The first part takes one video, the second two. */
const videosFor = ({ openParts }: PersonPhoto) => openParts.length + 1

/** The photographs that a partner has sent, without a view. */
export function createPhotos(world: PhotosWorld, partnerId: number) {
  const model = createScreenModel<PhotosState>({ inView: 0, isPaying: false, refusals: 0 }, world.after)
  const partner = () => partnerById(partnerId)(world.game())
  const photoOf = (id: number) => partner()?.photos?.find(photo => photo.id === id)

  /** One way at a time: what has been paid for uncovers a part of its own. */
  let isOpening = false
  const canOpen = (photoId: number, way: WayToOpen) => {
    const photo = photoOf(photoId)
    return !!photo && !isOpening && waysToOpen(world.game(), photo).includes(way)
  }

  function uncover(photoId: number, type_open: PhotoReport['type_open']) {
    const part_photo = (photoOf(photoId)?.openParts.length ?? 0) + 1
    world.dispatch(cinemaActions.setCardGamePersonPhotoOpen(partnerId, photoId, part_photo))
    world.feel('notificationSuccess')
    const report = { name_girl: partner()?.name ?? '', type_open, num_photo: photoId, part_photo }
    world.dispatch(cinemaActions.sendCardGamePersonPhotoInfo(report))
  }

  return {
    partnerId,
    get: model.get,
    watch: model.watch,
    goTo(place: number) {
      if (place >= 0 && place < (partner()?.photos?.length ?? 0)) model.change({ inView: place })
    },
    begin() {
      world.dispatch(cinemaActions.setCardGamePersonPhotoViewed(partnerId, true))
    },
    openByAttempt(photoId: number) {
      if (!canOpen(photoId, 'attempt')) return
      const { openPhotoAttempts } = world.game().cinema
      world.dispatch(cinemaActions.setCardGameOpenPhotoAttempts(openPhotoAttempts - 1))
      uncover(photoId, 'circle')
    },
    async openByVideo(photoId: number) {
      if (!canOpen(photoId, 'video')) return
      isOpening = true
      const earned = await world.videos.ask(photoVideo)
      isOpening = false
      const photo = photoOf(photoId)
      if (!earned || !photo) return
      const count = (photo.videos ?? 0) + 1
      const isEnough = count >= videosFor(photo)
      const videos = isEnough ? 0 : count
      world.dispatch(cinemaActions.setCardGamePersonPhotoVideos(partnerId, photoId, videos))
      if (isEnough) uncover(photoId, 'ad')
    },
    async openForCoins(photoId: number) {
      if (!canOpen(photoId, 'coins')) return
      isOpening = true
      const isPaid = await payCoins(world, {
        seller: model,
        price: PART_PRICE,
        isForSale: () => (photoOf(photoId)?.openParts.length ?? PARTS) < PARTS,
        onShort() {
          world.feel('notificationError')
          model.change({ refusals: model.get().refusals + 1 })
        },
      })
      isOpening = false
      if (isPaid) uncover(photoId, 'coins')
    },
  }
}

export type Photos = ReturnType<typeof createPhotos>
