/*
 * Centres a play symbol on a dark disc over whatever box holds it.
 */
import { StyleSheet } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Box } from '../../platform/box';
import { colors } from '../../theme/colors';
import { disc } from '../../theme/styles';

/** Lies over the still of a video. */
export const PlayIcon = () => (
  <Box style={styles.still}>
    <Box style={styles.disc}>
      <SvgImage icon="playIcon" width={20} height={25} color={colors.white} />
    </Box>
  </Box>
);

/**
 * The layer fills its parent but takes no touches, so a tap on the symbol still reaches the
 * pressable still beneath it in MediaPreview.
 */
const styles = StyleSheet.create({
  still: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  disc: { ...disc(60), paddingLeft: 5, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
});
