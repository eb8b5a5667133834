import { createHmac, timingSafeEqual } from 'node:crypto'
import type { TokenPair } from '../src/core/protocol.ts'
import type { Bearer } from './player/playerStore.ts'
import { Recent } from './Recent.ts'

type Kind = 'access' | 'refresh' | 'social' | 'building'

export type Tokens = ReturnType<typeof signedTokens>

/**
 * Tokens carry the player, an expiry and a signature, and are stored nowhere. Refresh tokens hold for
 * ever: a device that cannot refresh would be locked out of its player.
 */
export function signedTokens(secret: string, accessSeconds: number) {
  // Every request brings its token; checking the signature anew would cost more than the rest of the check.
  const held = new Recent<string, { bearer: Bearer; until: number }>(10_000)

  return {
    pairFor(bearer: Bearer, now = Date.now()): TokenPair {
      return {
        token: sign(secret, 'access', `${bearer.id}.${bearer.key}.${Math.floor(now / 1000) + accessSeconds}`),
        refresh_token: sign(secret, 'refresh', `${bearer.id}.${bearer.key}`),
      }
    },

    /** Undefined for a token that was forged, has expired or is none. */
    accessOf(token: unknown, now = Date.now()): Bearer | undefined {
      if (typeof token !== 'string') return undefined
      let access = held.get(token)
      if (!access) {
        const [id, key, expiry] = verify(secret, 'access', token)?.split('.') ?? []
        if (!expiry) return undefined
        access = held.set(token, { bearer: { id: Number(id), key }, until: Number(expiry) * 1000 })
      }
      return now < access.until ? access.bearer : undefined
    },

    refreshOf(token: string): Bearer | undefined {
      const [id, key] = verify(secret, 'refresh', token)?.split('.') ?? []
      return key ? { id: Number(id), key } : undefined
    },
  }
}

export function sign(secret: string, kind: Kind, content: string) {
  return `${content}.${signature(secret, kind, content)}`
}

/** The signed content, or undefined when the signature does not hold. */
export function verify(secret: string, kind: Kind, token: string) {
  const end = token.lastIndexOf('.')
  const content = token.slice(0, Math.max(0, end))
  const given = Buffer.from(token.slice(end + 1))
  const expected = Buffer.from(signature(secret, kind, content))
  return given.length === expected.length && timingSafeEqual(given, expected) ? content : undefined
}

const signature = (secret: string, kind: Kind, content: string) =>
  createHmac('sha256', secret).update(`${kind}:${content}`).digest('base64url')
