import type { CinemaType } from '../core/protocol'
import { orvika } from '../core/settings'
import { links } from '../platform/links'

/** Opens a film in the Orvika app, by the number that it has there. */
export function openFilmPage(filmId: number, cinemaType: CinemaType = 'movie') {
  const kind = cinemaType === 'tv' ? 'tv-show' : 'movie'
  const link = links.build({
    deepLink: `${orvika.site}/ru/${kind}/${filmId}/fromNortavel`,
    domain: orvika.links,
    androidPackage: orvika.appId,
    iosBundle: orvika.appId,
    iosStoreId: orvika.appStoreId,
  })
  links.open(decodeURIComponent(link))
}
