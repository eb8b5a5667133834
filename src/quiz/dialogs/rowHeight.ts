/** Height of a row of the leaderboard with the room around it. */
export const rowHeight = (rank: number) => (rank <= 3 ? 68 : 58)

/** The same for the player's own row once he has landed in it. */
export const GROWN = 80
