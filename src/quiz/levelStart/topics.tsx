import { Fragment } from 'react'
import { Image, StyleSheet, Text, View } from 'react-native'
import type { Genre, Person } from '../../core/protocol'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import type { Genre as GenreAlias } from '../../resources/imageKeys'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { texts } from '../../ui/texts'
import { isSmall } from '../play/sizes'

/** What the films of a level have in common. */
export function Genres({ genres }: { genres: readonly Genre[] }) {
  // Three stand in a row; some levels have five.
  const size = GENRE * (genres.length > 3 ? 0.75 : 1)
  return (
    <View style={styles.genres}>
      {genres.map((genre, index) => (
        <Fragment key={genre.alias}>
          <GenreTile {...genre} size={size} />
          {index < genres.length - 1 && <Text style={[styles.plus, { lineHeight: size }]}>+</Text>}
        </Fragment>
      ))}
    </View>
  )
}

const GenreTile = ({ alias, title, size }: Genre & { size: number }) => (
  <View style={styles.genre}>
    <Image
      source={images.genresIcons[alias as GenreAlias]}
      resizeMode="contain"
      style={{ width: size, height: size }}
    />
    <FitText lines={/[ -]/.test(title) ? 2 : 1} style={styles.genreTitle}>
      {title.charAt(0).toUpperCase() + title.slice(1)}
    </FitText>
  </View>
)

/** Whom all films of the level have in common. */
export const Star = ({ profile_path, title }: Person) => (
  <View style={styles.person}>
    <Image source={{ uri: profile_path }} style={styles.portrait} />
    <FitText lines={2} style={styles.name}>
      {title}
    </FitText>
  </View>
)

const GENRE = isSmall ? 44 : 54
const PLUS = 14
const GENRES = metrics.width * 0.78

const styles = StyleSheet.create({
  genres: { width: GENRES, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 6 },
  genre: { width: (GENRES - 3 * PLUS) / 3, alignItems: 'center' },
  genreTitle: { ...texts.caption, fontSize: 13, lineHeight: 15, textAlign: 'center' },
  plus: {
    ...texts.label,
    width: PLUS,
    fontSize: isSmall ? 20 : 24,
    textAlign: 'center',
    color: colors.lightYellow1,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, maxWidth: '100%' },
  portrait: { width: 62, height: 62, borderRadius: 31, backgroundColor: colors.darkBlue16 },
  name: { ...texts.label, lineHeight: 22 },
})
