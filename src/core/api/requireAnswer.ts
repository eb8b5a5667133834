/**
 * While no access token is held, a request is never sent and resolves with nothing. Where the player is told of a
 * success, that counts as a failure.
 */
export async function requireAnswer<Body>(request: Promise<Body | undefined>): Promise<Body> {
  const answer = await request
  if (answer === undefined) throw new Error('Not sent: no access token is held')
  return answer
}
