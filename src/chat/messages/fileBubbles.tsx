/*
 * Draws a file as its name beside an icon and downloads it at a tap, while a long press opens the
 * actions for the message. The download runs through useAsyncAction, whose state decides, with a
 * delay, whether the icon gives way to a spinner. Both sides share this content and differ in
 * colours and width.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { useAsyncAction } from '../../components/useAsyncAction';
import { useDelayedLoading } from '../../components/useDelayedLoading';
import { Box } from '../../platform/box';
import { Pressable } from '../../platform/pressable';
import { downloadFile, safeName } from '../../services/download';
import { font } from '../../theme/fonts';
import { useMessageActions } from '../openConversation';
import { chatTheme } from '../theme';
import { bubblesWith, type Content } from './bubbles';

/** The name of a file. A tap saves it on the phone. */
const FileContent: Content = ({ message, isOwn }) => {
  // Only the first attachment is shown and saved, even if there are more.
  const { url = '', name: given = '' } = message.data?.attachments?.[0] ?? {};
  // The cleaned name is used for the label, the text and the download alike, so what is read is
  // also what is passed on for saving.
  const name = safeName(given);
  const { run, isRunning } = useAsyncAction();
  // The spinner follows this value and not isRunning, so that a quick download need not make the
  // icon flicker.
  const isLate = useDelayedLoading(isRunning);
  const openActions = useMessageActions(message, isOwn);

  // These colours are declared further down, which works because this runs at render, when the
  // whole module has loaded.
  const color = isOwn ? white : blue;
  return (
    <Pressable
      role="button"
      aria-label={`Download ${name}`}
      onPress={() => run(() => downloadFile(url, name))}
      onLongPress={openActions}
      style={[styles.bubble, isOwn && styles.own]}
    >
      {/* The widest letters need so many until the ending shows. */}
      <Text numberOfLines={6} style={[styles.name, isOwn && styles.ownName]}>
        {name}
      </Text>
      <Box style={styles.icon}>
        {isLate ? (
          <ActivityIndicator aria-label="Loading" size="small" color={color} />
        ) : (
          <SvgImage icon="chatDownload" width={24} height={24} color={color} />
        )}
      </Box>
    </Pressable>
  );
};

export const [FanChatSenderFileMessageBubble, FanChatReceiverFileMessageBubble] =
  bubblesWith(FileContent);

/**
 * Has to stay above the styles, which read primary and white as soon as the module loads.
 */
const { primary, white, blue } = chatTheme.color;

/**
 * Percentages refer to the parent. Others' bubbles sit in a column that is already 81% wide and
 * may fill it; one's own sit in the full row and need their own limit of 65%. The icon's box has a
 * fixed size, so the name stays put when the spinner comes.
 */
const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: '100%',
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: chatTheme.backgroundColor.grey,
  },
  own: { maxWidth: '65%', backgroundColor: chatTheme.backgroundColor.blue },
  name: {
    flexShrink: 1,
    // Or a browser would never break a word.
    minWidth: 0,
    fontFamily: font.regular,
    fontSize: 15,
    lineHeight: 20,
    color: primary,
  },
  ownName: { color: white },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
