export type ContentRecord = { line: number; value: Record<string, unknown> }
export type Problem = { line: number; message: string }

/**
 * The records of a JSON list, each with the line where it begins. A record that does not parse is a
 * problem of its own, so that one slip of an editor costs one record.
 */
export function readRecords(text: string) {
  const records: ContentRecord[] = []
  const problems: Problem[] = []
  let line = 1
  let depth = 0
  let inText = false
  let start = { at: 0, line: 1 }

  for (let at = 0; at < text.length; at++) {
    const sign = text[at]
    if (sign === '\n') {
      line++
      // No JSON text runs over a line's end: a forgotten quotation mark ends with its line.
      inText = false
    } else if (inText) {
      if (sign === '\\') at++
      else if (sign === '"') inText = false
    } else if (sign === '"') inText = true
    else if (sign === '{' && depth++ === 0) start = { at, line }
    else if (sign === '}' && --depth === 0) {
      try {
        records.push({ line: start.line, value: JSON.parse(text.slice(start.at, at + 1)) })
      } catch (error) {
        problems.push({ line: start.line, message: (error as Error).message })
      }
    }
  }
  if (depth !== 0) problems.push({ line: start.line, message: 'a record that begins here has no end' })
  return { records, problems }
}
