/** The file that holds the picture of a key, in `App/images/`. Most are named after their key. */
export function imageFile(key: string): string {
  for (const [pattern, name] of rules) {
    const found = key.match(pattern)
    if (found) return `${name(...found.slice(1).map(Number))}.png`
  }
  return `${renamed[key] ?? key}.png`
}

/** What goes along with a film still. */
export const copiesOf = (still: string) => ({
  small: still.replace(/(\d+)\.jpg$/, '$1s.jpg'),
  poster: still.replace(/(\d+)\.jpg$/, 'f$1.jpg'),
})

const rules: [RegExp, (...numbers: number[]) => string][] = [
  [/^confetti(\d+)$/, n => `confetti/confetti${n}`],
  [/^cinema(\d)_(\d+)$/, (cinema, level) => `cinema${cinema}-${level}`],
  [/^cinemaNext([23])_(\d+)$/, (cinema, level) => `cinemaNext${cinema}-${level}`],
  [/^boost(\d+)x$/, times => `Boostx${times}`],
  [/^constructorImage1_(\d+)_(\d)$/, (level, variant) => `Thumb-${level + 1}-${variant}`],
  [/^cinemaNew1_(9|1\d|2\d)_(\d)$/, (element, style) => `${element + 1}-${style}`],
  [
    /^cinemaNext1_(\d+)_(\d)$/,
    (level, style) => (style === 4 ? `${level + 1}-next-4` : `${level + 1}next-${style}`),
  ],
]

const renamed: Record<string, string> = {
  cinemaUpgradingScale: 'cinamaUpgradingScale',
  correctAnswer: 'correctAnswerShape',
  wrongAnswer: 'wrongAnswerShape',
  fbLogout: 'logout',
  oneStarFull: 'oneStar',
  safeClosed: 'Safe',
  manWithDollar: 'modalPushMan',
  manWithoutDollar: 'manWithoutDolar',
  modalBonusBg: 'modalBonusImg',
  upgradingRadiance: 'upgradingRadience',
  sliderBackground: 'backgroundSlider',
}
