import { StyleSheet } from 'react-native';

import { Row } from '../../components/lists/Row';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { ChatConversation, ChatGroup, ChatUser } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { useFeature } from '../features';
import { FanChatBadgeCount } from '../parts/FanChatBadgeCount';
import { PartnerPicture } from '../parts/PartnerPicture';
import { summaryOf, timeOf } from './lastMessage';

type Press = { onPress: () => void };

export function FanChatConversationListItem({
  conversationWith,
  lastMessage,
  unreadMessageCount,
  onPress,
}: ChatConversation & Press) {
  const { uid } = useMe();
  const hidesDeleted = useFeature('isHideDeletedMessagesEnabled');
  const hasCounts = useFeature('isUnreadCountEnabled');
  const summary = lastMessage && summaryOf(lastMessage, uid, hidesDeleted);
  const isNew = unreadMessageCount > 0;
  return (
    <Row
      picture={<PartnerPicture partner={conversationWith} />}
      name={conversationWith.name}
      nameStyle={!isNew && styles.known}
      secondLine={summary}
      secondLineStyle={isNew && styles.new}
      note={
        summary && (
          <Box style={styles.note}>
            <Text style={styles.time}>{lastMessage?.sentAt && timeOf(lastMessage.sentAt)}</Text>
            {hasCounts && <FanChatBadgeCount count={unreadMessageCount} />}
          </Box>
        )
      }
      onPress={onPress}
    />
  );
}

export const FanChatUserListItem = ({ onPress, ...user }: ChatUser & Press) => (
  <Row picture={<PartnerPicture partner={user} />} name={user.name} onPress={onPress} />
);

/** A public group has none. */
const marks = { private: 'Private', password: 'Confidential' } as const;

export function FanChatGroupListItem({ onPress, ...group }: ChatGroup & Press) {
  const { type = 'public', membersCount = 0 } = group;
  return (
    <Row
      picture={<PartnerPicture partner={group} />}
      name={group.name}
      secondLine={`${membersCount} ${membersCount < 2 ? 'member' : 'members'}`}
      note={
        type !== 'public' && (
          <Box role="img" aria-label={type} style={styles.mark}>
            <SvgImage icon={marks[type]} width={18} height={18} />
          </Box>
        )
      }
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  known: { fontFamily: font.medium },
  new: { fontFamily: font.semiBold, color: colors.black },
  // The time stands on the line of the name, the count on the second one.
  note: { flex: 1, alignItems: 'flex-end', justifyContent: 'space-between', paddingTop: 5 },
  mark: { flex: 1, justifyContent: 'center' },
  time: { fontFamily: font.regular, fontSize: fontSize.small, color: colors.pickerLabel },
});
