export const PHONE = { width: 390, height: 844 }

/** Hands out a bundle beside a back end of its own, and gives the address. */
export type Serve = (webDir: string) => Promise<string>
