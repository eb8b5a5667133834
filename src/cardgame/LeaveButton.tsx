import { getPlatformSize } from '../core/platformSize'
import { CloseButton } from '../ui/widgets/CloseButton'

/** The red cross in the corner of a screen. */
export const LeaveButton = ({ onPress }: { onPress: () => void }) => (
  <CloseButton onPress={onPress} style={corner} />
)

const corner = { position: 'absolute', top: getPlatformSize(12, 12, 58), right: 10 } as const
