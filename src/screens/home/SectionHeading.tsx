/*
 * Draws a row with a section's title and, when there is a handler for it, a link to the whole
 * section. The link's spoken label includes the title, so a screen reader can tell the links of
 * several sections apart.
 */
import { StyleSheet } from 'react-native';

import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';

/**
 * Leaving out onViewAll leaves the title alone in the row.
 */
type SectionHeadingProps = { title: string; onViewAll?: () => void };

/** The name of a part of the home plate, and the way to all of it. */
export const SectionHeading = ({ title, onViewAll }: SectionHeadingProps) => (
  <Box style={styles.row}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {onViewAll && (
      <Text
        role="link"
        aria-label={`${Strings.viewAll}: ${title}`}
        onPress={onViewAll}
        style={styles.viewAll}
      >
        {Strings.viewAll}
      </Text>
    )}
  </Box>
);

/**
 * The fixed height keeps rows with and without a link equally tall. The link's padding enlarges
 * the area to touch.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 38,
    paddingHorizontal: 15,
  },
  title: { color: colors.black, fontFamily: font.bold, fontSize: fontSize.large },
  viewAll: {
    paddingVertical: 8,
    color: colors.blueDark,
    fontFamily: font.medium,
    fontSize: fontSize.small,
  },
});
