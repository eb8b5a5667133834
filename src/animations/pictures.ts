type Size = readonly [width: number, height: number]
/** A picture cut out of a drawing of the whole canvas also knows where its corner was. */
type Cut = readonly [width: number, height: number, left: number, top: number]

/** The pictures of the animation documents by file name without ending, in pixels. */
export const pictures = {
  // The logo: one sign, cut into the parts that light up on their own
  logo_sign: [520, 700, 0, 0],
  logo_ring: [480, 480, 20, -8],
  logo_reel: [190, 190, 31, 251],
  logo_film1: [356, 156, 106, 304],
  logo_film2: [220, 152, 249, 208],
  logo_film3: [124, 126, 169, 147],
  logo_film4: [100, 110, 165, 105],
  logo_star: [260, 236, 132, 0],
  logo_flash: [420, 420, 52, -92],
  logo_board: [520, 270, 0, 420],
  logo_bulbs1: [520, 270, 0, 420],
  logo_bulbs2: [520, 270, 0, 420],
  logo_letter1: [100, 190, 25, 460],
  logo_letter2: [100, 190, 78, 460],
  logo_letter3: [100, 190, 131, 460],
  logo_letter4: [100, 190, 183, 460],
  logo_letter5: [104, 190, 238, 460],
  logo_letter6: [104, 190, 297, 460],
  logo_letter7: [100, 190, 352, 460],
  logo_letter8: [100, 190, 398, 460],

  // Buttons and loading
  shine_shape: [229, 75],
  shine_light: [140, 232],
  spinner: [42, 42],
  loader_strip: [1000, 214],
  loader_fade: [750, 250],
  loader_gate: [304, 294],
  loader_rocket: [150, 150],
  loader_hat: [150, 150],
  loader_ghost: [150, 150],
  loader_heart: [150, 150],
  loader_lens: [150, 150],
  loader_mask: [150, 150],
  loader_dot: [28, 28],
  loader_ru: [330, 84],
  loader_en: [330, 84],
  loader_es: [330, 84],
  loader_id: [330, 84],

  // Stars and celebrations
  star_gold: [170, 170],
  star_gray: [170, 170],
  star_socket: [170, 170],
  star_burst: [240, 240],
  sparkle: [60, 60],
  lamps_off: [40, 700],
  lamps_first: [40, 700],
  lamps_second: [40, 700],
  lamps_third: [40, 700],
  firework_gold: [380, 380],
  firework_blue: [300, 300],
  firework_red: [300, 300],
  firework_sparks: [380, 380],
  firework_trail: [40, 200],

  // Hints of the quiz and what they do
  hint_rays: [200, 200],
  hint_bulb: [200, 200],
  hint_half_left: [200, 200],
  hint_half_right: [200, 200],
  hint_watch: [200, 200],
  hint_watch_hand: [24, 90],
  intro_stage: [690, 670],
  intro_plate: [300, 108],
  intro_plate_right: [320, 128],
  intro_bar: [580, 84],
  intro_bar_shape: [580, 84],
  intro_bar_fill: [580, 84],
  intro_arrow: [80, 130],

  // Answers, praise and pointers
  verdict_right: [150, 150],
  verdict_wrong: [150, 150],
  verdict_right_frame: [372, 668],
  verdict_wrong_frame: [372, 668],
  verdict_ring: [200, 200],
  praise_rays: [740, 740],
  praise_board: [440, 330],
  praise_arm: [440, 110],
  praise_confetti: [700, 500],
  arrow_red: [72, 54],
  tap_hand: [130, 150],
  tap_ring: [120, 120],
} satisfies Record<string, Size | Cut>

export type PictureName = keyof typeof pictures
export const pictureFrame = (name: PictureName): Size | Cut => pictures[name]
