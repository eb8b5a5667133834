import de from './interface.de'
import en from './interface.en'
import es from './interface.es'
import id from './interface.id'
import pt from './interface.pt'
import ru from './interface.ru'

export type Language = 'en' | 'ru' | 'es' | 'id' | 'de' | 'pt'

/** Every text that the player reads, by language and key. */
export const translations: Record<Language, Record<string, string>> = { en, ru, es, id, de, pt }
