import { StyleSheet } from 'react-native';

import { Box } from '../platform/box';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import { Strings } from '../theme/strings';
import { Text } from './Text';

type SectionHeadingProps = { title: string; onViewAll?: () => void };

/** The name of a part of a page, and the way to all of it. */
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
