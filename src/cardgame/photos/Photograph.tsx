import { useState } from 'react'
import { Image, type ImageSourcePropType, type ImageStyle, StyleSheet, View } from 'react-native'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'

type Props = {
  partnerId: number
  photoId: number
  /** Parts that are uncovered, in their order. */
  openParts: number
  gender?: 'male'
  width: number
}

/** Height and width of every photograph. */
export const PHOTO_SHAPE = 412 / 273.5

/** In the order in which they open: the picture of the cover and the quarter on which it lies. */
const covers: { number: number; quarter: ImageStyle }[] = [
  { number: 1, quarter: { top: 0, right: 0 } },
  { number: 3, quarter: { bottom: 0, left: 0 } },
  { number: 4, quarter: { top: 0, left: 0 } },
  { number: 2, quarter: { bottom: 0, right: 0 } },
]

/** A partner's photograph below its covers. One that opens while it is shown fades away. */
export const Photograph = ({ partnerId, photoId, openParts, gender, width }: Props) => (
  <View style={[styles.frame, { width, height: width * PHOTO_SHAPE }]}>
    <Image source={images[`person${partnerId}Photo${photoId}`]} resizeMode="cover" style={styles.picture} />
    {covers.map(({ number, quarter }, part) => (
      <Cover
        key={number}
        picture={gender ? images[`photoCover${number}Men`] : images[`photoCover${number}`]}
        quarter={quarter}
        isOpen={part < openParts}
      />
    ))}
  </View>
)

const away = [{ opacity: 1 }, { opacity: 0 }]

type CoverProps = { picture: ImageSourcePropType | undefined; quarter: ImageStyle; isOpen: boolean }

function Cover({ picture, quarter, isOpen }: CoverProps) {
  const [wasOpen] = useState(isOpen)
  if (wasOpen) return null
  return (
    <Moving poses={isOpen ? away : []} duration={2000} pace="ease-in-out" style={[styles.quarter, quarter]}>
      <Image source={picture} resizeMode="stretch" style={styles.picture} />
    </Moving>
  )
}

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    borderWidth: 4,
    borderRadius: 6,
    borderColor: colors.white,
    backgroundColor: colors.darkBlue25,
  },
  picture: { width: '100%', height: '100%' },
  // A little more than a quarter: no seam shows what is below.
  quarter: { position: 'absolute', width: '50.3%', height: '50.3%' },
})
