/*
 * Draws a dashed cell with a plus disc above a title, and passes a press on to its caller. It
 * holds no state and decides nothing itself: where the press leads is up to `onPress`.
 */
import { StyleSheet, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { FANZONE_IMAGE_CELL_HEIGHT } from '../../theme/constants';
import { font, fontSize } from '../../theme/fonts';
import { disc } from '../../theme/styles';

type AddZoneCellProps = { title: string; onPress: () => void };

/** Stands before the viewer's fan zones, and leads to one more: a new one, or another favorite. */
export const AddZoneCell = ({ title, onPress }: AddZoneCellProps) => (
  <Pressable role="button" onPress={onPress} style={styles.cell}>
    <View style={styles.disc}>
      <SvgImage icon="addIcon" width={15} height={15} color={colors.white} />
    </View>
    <Text style={styles.words}>{title}</Text>
  </Pressable>
);

/**
 * The margins are those of the card in `FanZoneCell`, so both line up in one grid. The height is a
 * minimum, so a title that wraps can stretch the cell. If the parts below the cover change their
 * height there, the 53 here has to follow.
 */
const styles = StyleSheet.create({
  // As large as the `FanZoneCell` of a team.
  cell: {
    minHeight: FANZONE_IMAGE_CELL_HEIGHT + 53,
    marginHorizontal: 5,
    marginBottom: 10,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.primary,
    borderRadius: 6,
    backgroundColor: colors.lightRed,
  },
  disc: { ...disc(28), backgroundColor: colors.primary },
  words: {
    marginHorizontal: 10,
    textAlign: 'center',
    textTransform: 'capitalize',
    color: colors.black,
    fontFamily: font.medium,
    fontSize: fontSize.small,
  },
});
