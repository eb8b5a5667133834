/** A photograph is uncovered in quarters, always in the same order. */
export const PARTS = 4
