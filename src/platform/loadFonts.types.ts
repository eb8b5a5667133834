/** Files by family. Resolves when texts may be drawn; rejects when a file does not load. */
export type LoadFonts = (files: Record<string, number>) => Promise<void>
