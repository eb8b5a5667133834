declare module 'opentype.js' {
  class Path {
    static fromSVG(data: string, options?: { flipY?: boolean; flipYBase?: number }): Path
    extend(path: Path): void
  }
  class Glyph {
    constructor(options: { name: string; unicode?: number; advanceWidth: number; path: Path })
  }
  class Font {
    constructor(options: {
      familyName: string
      styleName: string
      unitsPerEm: number
      ascender: number
      descender: number
      glyphs: Glyph[]
    })
    toArrayBuffer(): ArrayBuffer
  }
  const opentype: { Path: typeof Path; Glyph: typeof Glyph; Font: typeof Font }
  export default opentype
}
