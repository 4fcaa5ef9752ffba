/*
 * Shows one message with its replies, using the same page as a conversation but with the message's
 * id as parent. The parent message is followed separately, so that its deletion can end the thread
 * and lead back to the page before. The key on the message's id makes another thread start with
 * fresh state.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { showSnackbar } from '../../services/snackbar';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { ArrivedMessage } from '../../types/chat';
import type { MainPages } from '../../types/routes';
import type { ScreenProps } from '../../types/screens';
import { useMe } from '../FanChatContext';
import { ConversationPage, useConversationPage } from './ConversationPage';
import { StatusLine } from './StatusLine';
import { useParentMessage } from './useParentMessage';

/** A message and the replies to it: a conversation of its own, above the one that it belongs to. */
export const FanChatMessageThread = ({
  route: { params },
}: ScreenProps<'FanChatMessageThread'>) => <Thread key={params.message.id} {...params} />;

function Thread({ partner, message }: MainPages['FanChatMessageThread']) {
  // The second argument is what turns the conversation into a thread.
  const page = useConversationPage(partner, message.id);
  const parent = useParentMessage(partner, message);
  useEndWith(parent);

  const title = (
    <View style={styles.title}>
      <Text role="heading" style={styles.thread}>
        Thread
      </Text>
      <StatusLine words={page.partner.item.name} />
    </View>
  );
  return <ConversationPage {...page} title={title} parent={parent} />;
}

/** Without its message there is no thread. */
function useEndWith({ deletedAt, deletedBy }: ArrivedMessage) {
  const me = useMe();
  const { goBack } = useNavigation();
  const isInFront = useIsFocused();
  // Waits until this page is in front, because going back from behind another page could close
  // that one instead. Once the page has the focus again, the value turns true and the effect runs.
  const isOver = deletedAt !== undefined && isInFront;
  const isMine = deletedBy === me.uid;
  useEffect(() => {
    if (!isOver) return;
    // Whoever deleted the message knows it already, so the words are for the others.
    if (!isMine) showSnackbar('This message was deleted.');
    goBack();
  }, [isOver, isMine, goBack]);
}

const styles = StyleSheet.create({
  title: { flex: 1, minWidth: 0 },
  thread: { fontFamily: font.semiBold, fontSize: fontSize.average, color: colors.black },
});
