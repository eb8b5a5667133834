import { type ComponentType, useEffect, useState } from 'react'
import { completeTexts, i18n } from '../core/language'
import { loadCode } from '../core/loadCode'
import { Loader } from '../ui/widgets/Loader'

const fetches: (() => Promise<void>)[] = []

/** A screen that no start begins with. A browser fetches its code behind the first one; until then the loader shows. */
export function laterScreen<Name extends string, Props extends object>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType<Props>>>,
): ComponentType<Props> {
  let Screen: ComponentType<Props> | undefined
  const fetch = async () => {
    const [module] = await Promise.all([loadCode(load), loadCode(completeTexts)])
    Screen = module[name]
  }
  fetches.push(fetch)

  return function LaterScreen(props) {
    const [isHere, setIsHere] = useState(!!Screen)
    useEffect(() => {
      if (!isHere) fetch().then(() => setIsHere(true))
    }, [isHere])
    return isHere && Screen ? <Screen {...props} /> : <Loader locale={i18n.locale} />
  }
}

/** Fetches all of them in the order of their declaration, with time for the game in between. */
export async function fetchLaterScreens() {
  for (const fetch of fetches) {
    await fetch()
    await new Promise(resolve => setTimeout(resolve, 1000))
  }
}
