import opentype from 'opentype.js'
import type iconSet from '../../src/resources/iconSet.json'

const { Font, Glyph, Path } = opentype

/** Makes a font file of an icon set: one glyph for each icon, at the code that the set gives it. */
export function iconFont({ icons, height, preferences }: typeof iconSet): Uint8Array {
  const { metadata, metrics } = preferences.fontPref
  const descent = (height * metrics.baseline) / 100
  const glyphs = icons.map(({ icon, properties }) => {
    const path = new Path()
    // Drawings run downwards from the top, glyphs upwards from their base line.
    for (const part of icon.paths)
      path.extend(Path.fromSVG(part, { flipY: true, flipYBase: height - descent }))
    return new Glyph({ name: properties.name, unicode: properties.code, advanceWidth: height, path })
  })
  const font = new Font({
    familyName: metadata.fontFamily,
    styleName: 'Regular',
    unitsPerEm: metrics.emSize,
    ascender: height - descent,
    descender: -descent,
    glyphs: [new Glyph({ name: '.notdef', advanceWidth: height, path: new Path() }), ...glyphs],
  })
  return new Uint8Array(font.toArrayBuffer())
}
