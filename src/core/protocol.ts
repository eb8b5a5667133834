// The records that the game and its server exchange. Types alone, so that both sides can import them;
// every field keeps the spelling that travels.

// ---- Words with few values

export type CinemaType = 'movie' | 'tv' | 'mult'
export type LevelStatus = 'open' | 'won' | 'lose'
/** How a level ended, as the game reports it. */
export type LevelOutcome = 'won' | 'lose'
export type Sex = 'female' | 'male'
export type AgeBand = 'young' | 'old' | 'very_old' | 'very_old+'

// ---- Envelopes

/** Every success but the question lists. */
export type Answer<Data> = { data: Data }

export type Refusal = { alias: string }

// ---- Identity

/** Describes the device, one query parameter per member. */
export type DeviceRecord = {
  model: string
  os_version: string
  type: 'ios' | 'android'
  app_version: string
  lang: string
  /** Minutes east of Greenwich. */
  time_zone: number
  /** Registration only. */
  udid?: string
  ads_id?: string
  /** Device report only. */
  push_token?: string
  ads_iron?: string
  fb_attribution?: string
}

/** Answer of `token/`, `refresh_token` and `facebook/`. */
export type TokenPair = { token: string; refresh_token: string }

/** Answer of `visit`. */
export type Visit = { id_user: number }

// ---- Player

/** Lives as the level lists carry them. */
export type LifeRecord = {
  count: number
  max_count: number
  /** Seconds until the next life returns; 0 when full. */
  seconds_to_renew: number
}

/** Answer of `user/`. Here the lives are a plain number. */
export type UserProfile = {
  lifes: number
  coins: number
  /** Favourite genres chosen. */
  add_cat: boolean
  /** Age and sex are known. */
  add_age: boolean
  sex: Sex | null
  age: AgeBand | null
}

/** Answer of `swap/` and `swap_custom`: the balances after the purchase. */
export type LivesAndCoins = { lifes: number; coins: number }

/** Answer of `add_coins/` and `remove_coins/`: the new balance. */
export type CoinBalance = { coin: number }

/** `alias` names the genre's icon. */
export type Genre = { alias: string; title: string }

/** An entry of `favorite_list/`. */
export type GenreRecord = Genre & { id: number }

// ---- Quiz levels

export type Person = { id: number; profile_path: string; title: string }

/** What a level's films have in common: all of them any of `or`, or every one of `and`. */
export type LevelGenres = { or?: Genre[]; and?: Genre[] }

export type QuizLevel = {
  /** Sent as `id_level`. */
  id: number
  /** Place in its category, from 1. */
  number: number
  type: CinemaType
  /** The first open level is the one to play next. */
  status: LevelStatus
  /** Time for the whole level. */
  seconds: number
  questions_count: number
  /** Best result so far, 0 to 3. */
  starsCount: number
  genres?: LevelGenres
  peoples?: Person
}

/** Answer of `levels/` (GET). */
export type LevelList = { levels: QuizLevel[]; user: { lifes: LifeRecord; coins: number } }

/** Answer of `levels_actors/`; empty while the actors quiz is off. */
export type ActorsLevelList = { levels: QuizLevel[] }

// ---- Questions: bare lists, without an envelope

export type QuizAnswer = { id: number; title: string }

export type RightAnswer = QuizAnswer & {
  year: number
  /** Address of the film's poster. */
  poster: string
  orvika_id: number
}

/** An entry of the list that `levels/` (POST) answers. */
export type QuizQuestion = {
  id: number
  /** Place in the level, from 1; names the report's `q…` parameters. */
  number: number
  id_image: number
  screen_shot: string
  /** Small version, shown until the still has loaded. */
  screen_shot_thumb: string
  /** In the order shown. */
  answers: QuizAnswer[]
  true_answ: RightAnswer
}

export type ActorAnswer = {
  id: number
  /** Upright portrait. */
  image: string
}

/** An entry of the list that `one_levels_actors/` answers. */
export type ActorQuestion = {
  id: number
  number: number
  /** The question's text; stands where other levels show a still. */
  title: string
  /** Two of them. */
  answers: ActorAnswer[]
  true_answ: { id: number }
}

// ---- Level end

type HintReport = {
  /** Question on which the answer, half and time hint was used; empty when not used. */
  hint1: number | ''
  hint2: number | ''
  hint3: number | ''
}

/** Query of `end_level/`. */
export type LevelEndReport = HintReport & {
  id_level: number
  /** Seconds played. */
  time_lost: number
  status_level: LevelOutcome
  count_ads: number
  count_null_ads: number
  /** Stills of the first three wrong answers. */
  image_lose?: string
  image_lose2?: string
  image_lose3?: string
  /** One pair per answered question. */
  [image: `q${number}_image`]: string
  [status: `q${number}_status`]: boolean
}

/** Query of `end_level_actor/`. */
export type ActorsLevelEndReport = HintReport & {
  id_level: number
  status_level: LevelOutcome
  time_lost: number
  /** Ids of the first three questions answered wrongly. */
  lose1?: number
  lose2?: number
  lose3?: number
}

/** Answer of both level ends; 0 to 3. */
export type LevelStars = { starsCount: number }

// ---- Cinema

/** An entry of `get_afisha`. */
export type PosterRecord = { img: string; id_orvika: number }

/** Query of `insert_users_cinemas`. */
export type CinemaProgress = Record<`cinema_${1 | 2 | 3}_${'lvl' | 'kassa' | 'popcorn'}`, number>

/** Answer of `create_cinema`: address of the composed building. */
export type CinemaPicture = { url: string }

// ---- Card game reports

/** Body of `girls_end`. */
export type CardGameReport = {
  name_girl: string
  type_start: 'free' | 'coins' | 'ad' | ''
  start_order_id: ''
  level_end: number
  count_busted: number
  finish: 'lose' | 'won' | 'save'
  busteds: { num_level: number; type_exit: 'lose' | 'coins' | 'ad' }[]
  game_type?: 'popup'
}

/** Body of `girls_photos`. */
export type PhotoReport = {
  name_girl: string
  type_open: 'coins' | 'circle' | 'ad'
  num_photo: number
  part_photo: number
}

// ---- Remote configuration

/** `GET /remote-config`: the raw JSON text of each key. */
export type RemoteConfigTexts = Record<string, string>
