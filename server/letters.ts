import { attempt } from './attempt.ts'
import { readDatabase } from './database/openDatabase.ts'
import { readSettings } from './settings.ts'

// Prints the newest letters of players, also while the server runs: a hundred, or as many as asked for.
await attempt(async () => {
  const db = readDatabase(readSettings())
  const letters = await db
    .selectFrom('reports')
    .select(['player_id', 'content', 'created_at'])
    .where('kind', '=', 'support')
    .orderBy('created_at', 'desc')
    .limit(Number(process.argv[2] ?? 100))
    .execute()
    .finally(() => db.destroy())

  for (const { player_id, content, created_at } of letters.reverse()) {
    const { name, email, rating, text } = JSON.parse(content)
    const facts = [
      new Date(created_at).toISOString(),
      `player ${player_id}`,
      name,
      email,
      rating && `${rating} of 5`,
    ]
    // A letter must not steer the terminal.
    console.log(`${facts.filter(Boolean).join(', ')}\n${text}\n`.replace(/[^\P{Cc}\n\t]/gu, ''))
  }
})
