import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Box } from '../platform/box';
import { ApplicationStyles } from '../theme/styles';
import { SvgImage } from './SvgImage';
import { Text } from './Text';

type NameTextProps = {
  name: string;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /** As the server says it: only the number 1 is a yes. */
  isVerified?: number | boolean | string;
};

/** A name, with its badge when the account is a verified one. */
export const NameText = ({ name, textStyle, numberOfLines, isVerified }: NameTextProps) => (
  <Box style={styles.row}>
    <Text
      numberOfLines={numberOfLines || 1}
      style={[ApplicationStyles.feeds.userName, styles.name, textStyle]}
    >
      {name}
    </Text>
    {isVerified === 1 && (
      <Box role="img" aria-label="Verified" style={styles.badge}>
        <SvgImage icon="verifiedBadge" width={12} height={12} />
      </Box>
    )}
  </Box>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // A long name makes room for the badge.
  name: { flexShrink: 1 },
  badge: { flexGrow: 1, marginLeft: 4, justifyContent: 'center' },
});
