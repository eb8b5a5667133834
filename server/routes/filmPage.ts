import type { FastifyInstance } from 'fastify'
import type { Services } from '../app.ts'
import { LANGUAGES, type Language } from '../quiz/content.ts'
import { Refusal } from '../Refusal.ts'
import { hostOf } from './input.ts'

const BACK: Record<Language, string> = {
  en: 'Back to the game',
  ru: 'Вернуться в игру',
  es: 'Volver al juego',
  id: 'Kembali ke permainan',
  de: 'Zurück zum Spiel',
  pt: 'Voltar ao jogo',
}

/** The page of a film, which the game opens from a poster and from the list of a level's films. */
export function filmPages(app: FastifyInstance, { settings, book }: Services) {
  for (const path of ['/ru/movie/:id/fromNortavel', '/ru/tv-show/:id/fromNortavel']) {
    app.get<{ Params: { id: string } }>(path, async (request, reply) => {
      const film = book.film(Number(request.params.id))
      if (!film) throw new Refusal('not_found', 404)
      const language = preferred(request.headers['accept-language'])
      const genres = film.genres.map(alias => book.genre(alias, language).title).join(', ')
      const title = escaped(film.title[language])
      reply.type('text/html; charset=utf-8')
      return `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { margin: 0; min-height: 100vh; display: grid; place-content: center; gap: 16px; padding: 24px;
    box-sizing: border-box; background: #12123a; color: #fff; font: 18px/1.4 system-ui, sans-serif; text-align: center }
  img { width: 100%; max-width: 480px; border-radius: 16px; justify-self: center }
  h1 { margin: 0; font-size: 30px }
  p { margin: 0; color: #b9b9e6 }
  a { justify-self: center; padding: 14px 28px; border-radius: 28px; background: #ffb648; color: #2a1200;
    font-weight: 700; text-decoration: none }
  a:focus-visible { outline: 3px solid #fff; outline-offset: 3px }
</style>
${film.scene ? `<img src="${book.still(film, hostOf(request, settings.publicUrl))}" alt="">` : ''}
<h1>${title}</h1>
<p>${film.year} · ${escaped(genres)}</p>
<a href="nortavel://film?fromOrvika=${film.id}">${BACK[language]}</a>
<script>
  // A game that runs in another tab takes the link itself; else the link opens the app.
  const back = document.querySelector('a')
  const game = new BroadcastChannel('nortavel links')
  game.onmessage = () => window.close()
  back.onclick = event => {
    event.preventDefault()
    game.postMessage(back.href)
    setTimeout(() => { location.href = back.href }, 500)
  }
</script>
`
    })
  }

  // Stands in for the service that leads into another app, or to a page where that app is missing.
  app.get<{ Querystring: { link?: unknown } }>('/open/', async ({ query }, reply) => {
    // The path alone counts, so that nobody can be sent to another site from here.
    const path = URL.parse(String(query.link))?.pathname
    return reply.redirect(path && /^\/ru\/(movie|tv-show)\/\d+\/fromNortavel$/.test(path) ? path : '/')
  })
}

function preferred(header = ''): Language {
  const wanted = header.split(',').map(entry => entry.trim().slice(0, 2).toLowerCase())
  return wanted.map(code => LANGUAGES.find(language => language === code)).find(Boolean) ?? 'en'
}

const escaped = (text: string) => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`)
