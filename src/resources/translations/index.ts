import charactersDe from './characters.de'
import charactersEn from './characters.en'
import charactersEs from './characters.es'
import charactersId from './characters.id'
import charactersPt from './characters.pt'
import charactersRu from './characters.ru'
import chatEn from './chat.en'
import chatRu from './chat.ru'
import interfaceDe from './interface.de'
import interfaceEn, { type InterfaceKey } from './interface.en'
import interfaceEs from './interface.es'
import interfaceId from './interface.id'
import interfacePt from './interface.pt'
import interfaceRu from './interface.ru'
import premiumChatEn from './premiumChat.en'
import premiumChatRu from './premiumChat.ru'
import storyDe from './story.de'
import storyEn, { type StoryKey } from './story.en'
import storyEs from './story.es'
import storyId from './story.id'
import storyPt from './story.pt'
import storyRu from './story.ru'

/** The six languages of the game. */
export type Language = 'en' | 'ru' | 'es' | 'id' | 'de' | 'pt'

/** Screens also compose keys, so any text passes; the known ones are suggested. */
export type TextKey = InterfaceKey | StoryKey | (string & {})

// The chats exist in English and Russian.
const englishChats = { ...chatEn, ...premiumChatEn }

/** Every text that the player reads, by language and key. */
export const translations: Record<Language, Record<string, string>> = {
  en: { ...interfaceEn, ...charactersEn, ...storyEn, ...englishChats },
  ru: { ...interfaceRu, ...charactersRu, ...storyRu, ...chatRu, ...premiumChatRu },
  es: { ...interfaceEs, ...charactersEs, ...storyEs, ...englishChats },
  id: { ...interfaceId, ...charactersId, ...storyId, ...englishChats },
  de: { ...interfaceDe, ...charactersDe, ...storyDe, ...englishChats },
  pt: { ...interfacePt, ...charactersPt, ...storyPt, ...englishChats },
}
