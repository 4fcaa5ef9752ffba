import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Box } from '../../platform/box';
import type { ChatUser } from '../../types/chat';
import { useFeature } from '../features';

type PresenceProps = {
  status?: ChatUser['status'];
  borderWidth?: number;
  borderColor?: string;
  cornerRadius?: number;
  style?: StyleProp<ViewStyle>;
};

/** A dot at the corner of an avatar: green while the person is online. */
export function FanChatUserPresence({
  status,
  borderWidth,
  borderColor,
  cornerRadius,
  style,
}: PresenceProps) {
  const isShown = useFeature('isUserPresenceEnabled');
  if (!isShown) return null;
  const isOnline = status === 'online' || status === 'available';
  const ring = {
    borderWidth: borderWidth || 1,
    borderColor: borderColor || '#AAA',
    borderRadius: cornerRadius || 4.5,
  };
  return (
    <Box
      role="img"
      aria-label={isOnline ? 'Online' : 'Offline'}
      style={[styles.dot, isOnline && styles.online, style, ring]}
    />
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 30,
    right: 0,
    width: 12,
    height: 12,
    backgroundColor: 'rgb(85, 85, 85)',
  },
  online: { backgroundColor: '#14B319' },
});
