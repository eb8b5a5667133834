import { createHmac, timingSafeEqual } from 'node:crypto'
import type { TokenPair } from '../src/core/protocol.ts'
import type { Bearer } from './player/playerStore.ts'

type Kind = 'access' | 'refresh' | 'social'

export type Tokens = ReturnType<typeof signedTokens>

/**
 * Tokens carry the player, an expiry and a signature, and are stored nowhere. Refresh tokens hold for
 * ever: a device that cannot refresh would be locked out of its player.
 */
export function signedTokens(secret: string, accessSeconds: number) {
  return {
    pairFor(bearer: Bearer, now = Date.now()): TokenPair {
      return {
        token: sign(secret, 'access', `${bearer.id}.${bearer.key}.${Math.floor(now / 1000) + accessSeconds}`),
        refresh_token: sign(secret, 'refresh', `${bearer.id}.${bearer.key}`),
      }
    },

    /** Undefined for a token that was forged, has expired or is none. */
    bearerOf(token: unknown, kind: 'access' | 'refresh', now = Date.now()): Bearer | undefined {
      const [id, key, expiry] = verify(secret, kind, token)?.split('.') ?? []
      if (!key || (kind === 'access' && Number(expiry) * 1000 <= now)) return undefined
      return { id: Number(id), key }
    },
  }
}

export function sign(secret: string, kind: Kind, content: string) {
  return `${content}.${signature(secret, kind, content)}`
}

/** The signed content, or undefined when the signature does not hold. */
export function verify(secret: string, kind: Kind, token: unknown) {
  if (typeof token !== 'string') return undefined
  const end = token.lastIndexOf('.')
  const content = token.slice(0, Math.max(0, end))
  const given = Buffer.from(token.slice(end + 1))
  const expected = Buffer.from(signature(secret, kind, content))
  return given.length === expected.length && timingSafeEqual(given, expected) ? content : undefined
}

const signature = (secret: string, kind: Kind, content: string) =>
  createHmac('sha256', secret).update(`${kind}:${content}`).digest('base64url')
