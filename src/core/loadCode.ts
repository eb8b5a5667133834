const PAUSE = 1000

/** A browser fetches code when it is first needed, and a connection may fail for a moment. Phones have it all at hand. */
export async function loadCode<Module>(
  load: () => Promise<Module>,
  attempts = Number.POSITIVE_INFINITY,
): Promise<Module> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await load()
    } catch (error) {
      if (attempt >= attempts) throw error
      await new Promise(resolve => setTimeout(resolve, PAUSE))
    }
  }
}
