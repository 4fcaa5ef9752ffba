import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { RowButton } from '../../components/RowButton';
import { Text } from '../../components/Text';
import { useAsyncAction } from '../../components/useAsyncAction';
import { PRESS_THROTTLE, useThrottledPress } from '../../components/useThrottledPress';
import { Pressable } from '../../platform/pressable';
import { showErrorMessage } from '../../services/snackbar';
import { useRunningStep } from '../../store/relations';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { NotificationItem } from '../../types/records';
import { timeAgo } from '../post/TimeAgo';
import { useAnswer } from './useAnswer';
import { useWays } from './useWays';

type NotificationCardProps = {
  item: NotificationItem;
  /** Brings the list up to date. */
  renew: () => unknown;
};

/** Who did what, and when. A tap leads there; whoever asks for something gets an answer. */
export function NotificationCard({ item, renew }: NotificationCardProps) {
  const { ways, openPerson, openZone } = useWays();
  const way = ways[item.context_type];
  const action = useAsyncAction();
  const open = useThrottledPress(() => action.run(async () => way?.(item)), PRESS_THROTTLE.page);

  const sender = senderOf(item);
  const openSender =
    openPerson && (() => (sender.isZone ? openZone(item) : openPerson(item.created_user_name)));

  const answer = useAnswer(item, sender.name);
  const { run, isRunning } = useAsyncAction(undefined, item.context_id);
  // Whoever asks to be a teammate may get their answer on other pages, too.
  const step = useRunningStep({ _id: item.created_user });
  const isAnswering = isRunning || (item.activity === 'request' && step !== undefined);
  const give = (operation: 'accept' | 'reject') =>
    run(async () => {
      // What is refused has been answered on another phone, or taken back: the list will tell.
      await answer?.(operation).catch(showErrorMessage);
      return () => void renew();
    });

  const message = item.message?.trim() ?? '';
  const words = (
    <Text style={styles.message}>
      {!sender.isZone && (
        <>
          <Text onPress={openSender} style={styles.name}>
            {sender.name}
          </Text>{' '}
        </>
      )}
      {message} {/* The time keeps to one line. */}
      <Text style={styles.time}>{timeAgo(item.createdAt).replaceAll(' ', '\u00a0')}</Text>
    </Text>
  );
  return (
    <View
      role="group"
      aria-label={sender.isZone ? message : `${sender.name} ${message}`}
      style={[styles.card, !item.viewed && styles.new]}
    >
      <View style={styles.line}>
        <Avatar
          size={40}
          title={sender.name}
          source={sender.picture || undefined}
          onPress={openSender}
        />
        {way ? (
          <Pressable role="link" onPress={open} style={styles.words}>
            {words}
          </Pressable>
        ) : (
          <View style={styles.words}>{words}</View>
        )}
        {action.isRunning && <ActivityIndicator aria-label="Opening" color={colors.secondary} />}
      </View>
      {answer && (
        <View style={styles.buttons}>
          <RowButton
            title={Strings.rejectRequest}
            width={80}
            disabled={isAnswering}
            onPress={() => give('reject')}
          />
          <RowButton
            isFilled
            title={Strings.acceptRequest}
            width={80}
            disabled={isAnswering}
            onPress={() => give('accept')}
          />
        </View>
      )}
    </View>
  );
}

/** A fan zone answers in its own name. */
function senderOf(item: NotificationItem) {
  const isZone = ['request accept', 'request reject'].includes(item.activity);
  return isZone
    ? { isZone, name: item.zone_name ?? '', picture: item.zone_image }
    : {
        isZone,
        name: item.created_display_name || item.created_user_display_name || '',
        picture: item.created_user_image || item.picture,
      };
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightBlue,
    backgroundColor: colors.white,
  },
  new: { borderBottomColor: colors.white, backgroundColor: colors.lightBlue },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, justifyContent: 'center', minHeight: 60, paddingVertical: 10 },
  message: {
    fontFamily: font.regular,
    fontSize: fontSize.average,
    lineHeight: 20,
    color: colors.black,
  },
  name: { fontFamily: font.bold },
  // Lower than its line, which would grow otherwise.
  time: { fontSize: fontSize.small, lineHeight: 14, color: colors.pickerLabel },
  buttons: { flexDirection: 'row', gap: 10, marginLeft: 50, paddingBottom: 12 },
});
