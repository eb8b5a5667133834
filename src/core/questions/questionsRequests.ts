import { callApi } from '../api/apiCall'
import type {
  ActorQuestion,
  ActorsLevelEndReport,
  Answer,
  LevelEndReport,
  LevelStars,
  QuizQuestion,
} from '../protocol'

/** Resolves with the bare list of questions, in the order of play. */
export const getQuizQuestions = (params: { id_level: number }) =>
  callApi<QuizQuestion[]>({ endpoint: 'api/v1/levels/', method: 'post', options: { params } })

export const getActorsQuizQuestions = (params: { id_level: number }) =>
  callApi<ActorQuestion[]>({ endpoint: 'api/v1/one_levels_actors/', options: { params } })

export const finishQuizLevel = (params: LevelEndReport) =>
  callApi<Answer<LevelStars>>({ endpoint: 'api/v1/end_level/', method: 'post', options: { params } })

export const finishActorsQuizLevel = (params: ActorsLevelEndReport) =>
  callApi<Answer<LevelStars>>({
    endpoint: 'api/v1/end_level_actor/',
    method: 'post',
    options: { params },
  })
