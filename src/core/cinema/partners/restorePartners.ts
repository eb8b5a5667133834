/*
 * Rebuilds the characters and the count of free photo parts from a stored value of unknown shape.
 * The readers first keep what is sound; then missing characters are inserted, and each one is laid
 * over its present data. A record without a single known character yields the list of a new
 * player. The partner wanted first is moved last of all, because the insertions count on places in
 * the stored order.
 */
import { flag, listOf, members, oneOf, record, whole } from '../../readers'
import type { RemoteConfigValues } from '../../remoteConfigKeys'
import { cardGamePerson, cardGamePersons, type PersonChoice, personIds } from './cardGamePersons'
import type { CardGamePerson, PartnersRecord, PersonChat, PersonPhoto } from './partnersState'

const EMMA = 2
const CATHY = 6
const JAMES = 8
const JOSH = 9
const LILOO = 10
const MATT = 11
const MARI = 5
const MERLIN = 15
const DENI = 13
const LARA = 14

/** Characters whose game has grown shorter or longer since. */
const WITH_NEW_LEVELS = [1, EMMA, 3, 4, MARI, CATHY, 7, JOSH]
/** These keep a level beyond the new last one. */
const UNCLAMPED = [EMMA, JOSH]

/** What changes in play; all else about a character is the game's affair. */
type StoredPerson = Pick<CardGamePerson, 'id'> &
  Partial<
    Pick<
      CardGamePerson,
      | 'available'
      | 'locked'
      | 'currentLevel'
      | 'maxLevel'
      | 'photos'
      | 'photosViewed'
      | 'chatStarted'
      | 'chat'
    >
  >

/**
 * A photo stored without `viewed` is kept and counts as not viewed.
 */
const storedPhoto = record<PersonPhoto>(
  { id: whole(1), openParts: listOf(whole(1, 4)), viewed: value => value === true },
  { videos: whole() },
)

const storedChat = record<PersonChat>({ photoIndex: whole(), answers: listOf(whole(1, 3)) })

const storedPerson = record<StoredPerson>(
  { id: oneOf(...personIds) },
  {
    available: flag,
    locked: flag,
    currentLevel: whole(1),
    maxLevel: whole(1),
    photos: listOf(storedPhoto),
    photosViewed: flag,
    chatStarted: flag,
    chat: storedChat,
  },
)

const storedPartners = members<{ cardGamePersons: (StoredPerson | undefined)[]; openPhotoAttempts: number }>({
  // Places count below, so what is no character leaves a gap.
  cardGamePersons: value => (Array.isArray(value) ? value.map(storedPerson) : undefined),
  openPhotoAttempts: whole(),
})

export function restorePartners(stored: unknown, config: RemoteConfigValues): PartnersRecord {
  const choice = {
    withPremium: !!config.premium_characters,
    allAvailable: !!config.card_game_persons_available,
  }
  const { cardGamePersons: met = [], openPhotoAttempts = 0 } = storedPartners(stored)
  // A list of nothing but gaps counts as no list, and the stored number of free parts is then
  // ignored too.
  const hasMet = met.some(person => person)
  const persons = hasMet
    ? withNewcomers(met, choice).map(person => restorePerson(person, choice))
    : cardGamePersons(choice)
  // A stored count above 0 wins. With 0 stored, the configuration on and no part uncovered by
  // anyone, the result is 1.
  const hasFreePhotoPart = !!config.first_part_photo_free && !persons.some(hasOpenPhotoPart)
  return {
    cardGamePersons: withFirstPartner(persons, config.card_game_first_person),
    openPhotoAttempts: (hasMet && openPhotoAttempts) || (hasFreePhotoPart ? 1 : 0),
  }
}

const hasOpenPhotoPart = (person: CardGamePerson) => !!person.photos?.some(photo => photo.openParts.length)

/** Adds the characters that have joined the game since the list was stored, each at its place. */
function withNewcomers(stored: (StoredPerson | undefined)[], choice: PersonChoice): StoredPerson[] {
  const persons = [...stored]
  // `position` is a function because the place must be worked out on the list as it stands at that
  // moment, after the earlier insertions.
  const insert = (id: number, position: () => number) => {
    if (!persons.some(person => person?.id === id)) persons.splice(position(), 0, cardGamePerson(id, choice))
  }
  // Needs the character `id` to be in the list already; otherwise -1 + 1 would put the newcomer at
  // the very front.
  const behind = (id: number) => () => persons.findIndex(person => person?.id === id) + 1
  const atEnd = () => persons.length
  const beforeLast = () => persons.length - 1

  // The order of these calls matters: fixed places shift with each insertion, and James, Liloo,
  // Cathy and Mari must be in before others go behind them.
  for (const id of [MARI, CATHY, EMMA, 3, 4, 7]) insert(id, atEnd)
  insert(JAMES, () => 1)
  insert(JOSH, () => 4)
  insert(MATT, behind(JAMES))
  insert(LILOO, () => 3)
  insert(12, beforeLast)
  insert(1, beforeLast)
  if (choice.withPremium) {
    insert(MERLIN, behind(CATHY))
    insert(DENI, behind(LILOO))
    insert(LARA, behind(MARI))
  }
  return persons.filter(person => !!person)
}

function restorePerson(stored: StoredPerson, choice: PersonChoice): CardGamePerson {
  // Who was there before there were locks stays unlocked.
  const { locked, ...today } = cardGamePerson(stored.id, choice)
  // Stored values win over those of today. A newcomer brings its own `locked` along in `stored`,
  // so it keeps its lock.
  const person: CardGamePerson = { ...today, ...stored }

  if (today.photos) {
    // Today's list decides which photos there are; the stored ones only lend their progress. One
    // photo that was not stored makes `photosViewed` false again.
    const kept = (id: number) => stored.photos?.find(photo => photo.id === id)
    person.photos = today.photos.map(photo => ({ ...photo, ...kept(photo.id) }))
    person.photosViewed = !!stored.photosViewed && today.photos.every(photo => kept(photo.id))
  }
  // With 7 levels today, character 1 stored at level 9 drops to 7; Emma, stored at 12, stays there
  // although her last is 10.
  if (WITH_NEW_LEVELS.includes(person.id)) {
    person.maxLevel = today.maxLevel
    if (!UNCLAMPED.includes(person.id)) person.currentLevel = Math.min(person.currentLevel, person.maxLevel)
  }
  return person
}

/** The character that the remote configuration wants first changes places with the first. */
function withFirstPartner(persons: CardGamePerson[], id: number | undefined): CardGamePerson[] {
  // Without a configured id, Number(undefined) is NaN, which equals no id, so the list stays as it
  // is.
  const position = persons.findIndex(person => person.id === Number(id))
  if (position < 1) return persons
  const swapped = [...persons]
  swapped[0] = persons[position]
  swapped[position] = persons[0]
  return swapped
}
