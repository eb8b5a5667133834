import { type ColorValue, type StyleProp, Text, type TextStyle } from 'react-native'
import iconSet from '../../resources/iconSet.json'

const codes = new Map(iconSet.icons.map(({ properties }) => [properties.name, properties.code]))

type Props = { name: 'femenine' | 'mars'; size: number; color: ColorValue; style?: StyleProp<TextStyle> }

/** A sign of the game's icon font. */
export const GlyphIcon = ({ name, size, color, style }: Props) => (
  <Text aria-hidden style={[{ fontFamily: 'icomoon', fontSize: size, color }, style]}>
    {String.fromCodePoint(codes.get(name) ?? 0x20)}
  </Text>
)
