import { createContext, useContext } from 'react'

/**
 * Hands the models of a screen to every view on it: a provider that stands around them, and the hook by which they take
 * what it holds. `name` is what an error calls the models.
 */
export function createScreenContext<Models>(name: string) {
  const Context = createContext<Models | null>(null)
  function useModels(): Models {
    const models = useContext(Context)
    if (!models) throw new Error(`There is no ${name} around this view`)
    return models
  }
  return [Context, useModels] as const
}
