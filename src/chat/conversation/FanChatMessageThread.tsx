import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { showSnackbar } from '../../services/snackbar';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { MainPages } from '../../types/routes';
import type { ScreenProps } from '../../types/screens';
import { useCallsHere } from '../calls/callsHere';
import { useMe } from '../FanChatContext';
import { FanChatMessageList } from '../messages/FanChatMessageList';
import { ConversationContext, type Over } from '../openConversation';
import { ChatPage } from '../parts/ChatPage';
import { chatTheme } from '../theme';
import { FanChatMessageActions } from './FanChatMessageActions';
import { FanChatMessageComposer } from './FanChatMessageComposer';
import { useConversation } from './useConversation';
import { useParentMessage } from './useParentMessage';
import { usePartner } from './usePartner';
import { useSmartReplies } from './useSmartReplies';

/** A message and the replies to it: a conversation of its own, above the one that it belongs to. */
export const FanChatMessageThread = ({
  route: { params },
}: ScreenProps<'FanChatMessageThread'>) => <Thread key={params.message.id} {...params} />;

function Thread({ partner: opened, message }: MainPages['FanChatMessageThread']) {
  const partner = usePartner(opened);
  const parent = useParentMessage(opened, message);
  const thread = useConversation(opened, message.id);
  const suggestions = useSmartReplies(partner, thread);
  const [over, showOver] = useState<Over>();
  const open = useMemo(() => ({ partner, parentId: message.id, showOver }), [partner, message.id]);
  useEndWith(parent);
  useCallsHere({ joinsNoMeetings: opened.type === 'user' });

  return (
    <ConversationContext value={open}>
      <ChatPage
        title={
          <View style={styles.title}>
            <Text role="heading" style={styles.thread}>
              Thread
            </Text>
            <Text numberOfLines={1} style={styles.name}>
              {partner.item.name}
            </Text>
          </View>
        }
      >
        <FanChatMessageList {...thread} parent={parent} foot={suggestions} />
        <FanChatMessageComposer {...thread} over={over} />
      </ChatPage>
      <FanChatMessageActions over={over} />
    </ConversationContext>
  );
}

/** Without its message there is no thread. */
function useEndWith({ deletedAt, sender }: MainPages['FanChatMessageThread']['message']) {
  const me = useMe();
  const { goBack } = useNavigation();
  const isInFront = useIsFocused();
  const isOver = deletedAt !== undefined && isInFront;
  const isMine = sender?.uid === me.uid;
  useEffect(() => {
    if (!isOver) return;
    if (!isMine) showSnackbar('This message was deleted.');
    goBack();
  }, [isOver, isMine, goBack]);
}

const styles = StyleSheet.create({
  title: { flex: 1, minWidth: 0 },
  thread: { fontFamily: font.semiBold, fontSize: fontSize.average, color: colors.black },
  name: { fontFamily: font.regular, fontSize: fontSize.small, color: chatTheme.color.helpText },
});
