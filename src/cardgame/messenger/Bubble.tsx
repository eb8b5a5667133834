/*
 * Renders one entry of a chat, either a text or the photo with some of its parts open, inside a
 * wrapper that makes it pop up from the speaker's side. The wrapper is exported because the typing
 * sign in the log uses it too. Old entries skip both the pop and the delayed uncovering, so a chat
 * that is reopened stands still.
 */
import type { ReactNode } from 'react'
import { useEffect, useState } from 'react'
import { Image, StyleSheet, Text, View } from 'react-native'
import type { CardGamePerson, PersonPhoto } from '../../core/cinema/partners/partnersState'
import { t } from '../../core/language'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { texts } from '../../ui/texts'
import { Photograph } from '../photos/Photograph'
import type { Entry } from './conversation'
import { bubbleWidth, isLow } from './sizes'

type Props = {
  entry: Entry
  partner: CardGamePerson
  /**
   * Used when the entry is a photo; a text entry ignores it.
   */
  photo: PersonPhoto
  /** It has been there before, and does not pop up. */
  isOld: boolean
}

/** One thing that has been said or sent. */
export function Bubble({ entry, partner, photo, isOld }: Props) {
  // Returning here narrows the entry to a text, which is what allows the destructuring below.
  if (entry.from === 'photo')
    return (
      <Popping from="partner" isOld={isOld}>
        <PhotoBubble partner={partner} photo={photo} parts={entry.parts} isOld={isOld} />
      </Popping>
    )
  const { from, text, isWrong } = entry
  const isMine = from === 'player'
  return (
    <Popping from={from} isOld={isOld}>
      <Text style={[styles.name, isMine && styles.mine]}>{t(isMine ? 'me' : partner.name)}</Text>
      <View style={[styles.bubble, isMine && styles.myBubble, isWrong && styles.wrong]}>
        <Text style={[styles.text, isMine && styles.myText]}>{t(text)}</Text>
        {isWrong && <Image source={images.falseAnswer} style={styles.verdict} />}
      </View>
    </Popping>
  )
}

/**
 * The side is -1 or 1 and gives the direction: the partner's entries start 40 points to the left,
 * the player's 40 to the right. The last, empty pose is the resting place.
 */
const pop = (side: number) => [
  { x: 40 * side, y: 16, scale: 0.4, opacity: 0 },
  { at: 0.55, scale: 1.05 },
  { at: 0.8, scale: 0.99 },
  {},
]
/**
 * Built once, so that rendering does not make new poses.
 */
const pops = { partner: pop(-1), player: pop(1) }

export const Popping = ({
  from,
  isOld = false,
  children,
}: {
  from: 'partner' | 'player'
  isOld?: boolean
  children: ReactNode
}) => (
  <Moving
    poses={isOld ? [] : pops[from]}
    duration={340}
    pace="ease-out"
    style={[styles.entry, from === 'player' && styles.mine]}
  >
    {children}
  </Moving>
)

/** The photo arrives as it was; then another part of it is uncovered. */
function PhotoBubble({ partner, photo, parts, isOld }: Omit<Props, 'entry'> & { parts: number }) {
  // A new photo that stands at 3 parts starts with 2 open and shows the third after the timer; an
  // old one starts with all 3.
  const [openParts, setOpenParts] = useState(isOld ? parts : parts - 1)
  useEffect(() => {
    // The 400 ms outlast the 340 ms pop, so the new part opens when the bubble has come to rest.
    // For an old photo this sets the value it already has.
    const timer = setTimeout(() => setOpenParts(parts), 400)
    // Drops a pending uncovering when the bubble goes away or the number changes first.
    return () => clearTimeout(timer)
  }, [parts])
  return (
    <View style={styles.photo}>
      <Photograph
        partnerId={partner.id}
        photoId={photo.id}
        openParts={openParts}
        gender={partner.gender}
        width={bubbleWidth}
      />
    </View>
  )
}

/**
 * The sign is centred on the left edge of a wrong bubble. Its outer half, 17, is given room by the
 * margin; its inner half plus 6 of air, 23, by the padding. Changing the size here keeps all three
 * in step.
 */
const VERDICT = 34

const styles = StyleSheet.create({
  entry: { alignSelf: 'flex-start', maxWidth: '86%', marginBottom: 10 },
  mine: { alignSelf: 'flex-end' },
  name: { ...texts.caption, fontSize: 12.5, marginHorizontal: 10, marginBottom: 3 },
  bubble: {
    alignSelf: 'flex-start',
    paddingHorizontal: 13,
    paddingVertical: 8,
    borderRadius: 18,
    borderBottomLeftRadius: 5,
    backgroundColor: colors.white,
    boxShadow: `0 2px 5px ${colors.dark}40`,
  },
  myBubble: {
    alignSelf: 'flex-end',
    borderBottomLeftRadius: 18,
    borderBottomRightRadius: 5,
    backgroundColor: colors.lightBlue14,
    backgroundImage: `linear-gradient(${colors.lightBlue14}, ${colors.lightBlue27})`,
  },
  wrong: { marginLeft: VERDICT / 2, paddingLeft: VERDICT / 2 + 6 },
  text: {
    ...texts.label,
    fontSize: isLow ? 15 : 16,
    lineHeight: isLow ? 19 : 20.5,
    color: colors.darkBlue25,
    ...({ textWrapStyle: 'pretty' } as object),
  },
  myText: { color: colors.white },
  verdict: {
    position: 'absolute',
    left: -VERDICT / 2,
    top: '50%',
    marginTop: -VERDICT / 2 + 6,
    width: VERDICT,
    height: VERDICT,
  },
  photo: { borderRadius: 6, boxShadow: `0 4px 14px ${colors.dark}80` },
})
