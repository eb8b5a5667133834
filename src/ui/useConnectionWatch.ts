import { useEffect } from 'react'
import { type AppThunk, useAppDispatch, useAppSelector } from '../core/store'
import { network } from '../platform/events'

/** Milliseconds between two looks for the server while it cannot be reached. */
const RETRY = 5000

/** Looks for the server at each change of the network, and again and again while it is away. */
export function useConnectionWatch(look: () => AppThunk<Promise<unknown>>) {
  const dispatch = useAppDispatch()
  const isOffline = useAppSelector(state => !state.app.connectionStatus)
  useEffect(() => network.watch(() => void dispatch(look())), [dispatch, look])
  // A server that was away comes back without any notice from the network.
  useEffect(() => {
    if (!isOffline) return
    let timer = setTimeout(lookAgain, RETRY)
    let hasEnded = false
    async function lookAgain() {
      await dispatch(look())
      if (!hasEnded) timer = setTimeout(lookAgain, RETRY)
    }
    return () => {
      hasEnded = true
      clearTimeout(timer)
    }
  }, [dispatch, look, isOffline])
}
