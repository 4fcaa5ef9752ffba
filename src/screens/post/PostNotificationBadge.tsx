/*
 * Draws a floating pill with a message and passes a press on to its owner, who also decides when
 * it is there.
 */
import { StyleSheet } from 'react-native';

import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';

/** Floats over a feed when the person's new post is ready. A press brings it in. */
export const PostNotificationBadge = ({
  message,
  onPress,
}: {
  message: string;
  onPress: () => void;
}) => (
  <Pressable role="button" onPress={onPress} style={styles.pill}>
    <Text style={styles.text}>{message}</Text>
  </Pressable>
);

/**
 * Absolute placing keeps the pill from pushing the feed down, and zIndex lifts it over siblings
 * that would otherwise be drawn on top of it.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: 15,
    zIndex: 1,
    alignSelf: 'center',
    paddingHorizontal: 18,
    paddingVertical: 9,
    borderRadius: 20,
    backgroundColor: colors.secondary,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
  text: { color: colors.white, fontFamily: font.medium, fontSize: fontSize.small },
});
