import { StyleSheet } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { Row } from '../../components/lists/Row';
import { Text } from '../../components/Text';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { ChatConversation, ChatGroup, ChatUser } from '../../types/chat';

type Press = { onPress: () => void };

const pictureOf = (partner: ChatUser | ChatGroup) => (
  <Avatar
    title={partner.name}
    source={{ uri: 'guid' in partner ? partner.icon : partner.avatar }}
  />
);

export const FanChatConversationListItem = ({
  conversationWith,
  lastMessage,
  unreadMessageCount,
  onPress,
}: ChatConversation & Press) => (
  <Row
    picture={pictureOf(conversationWith)}
    name={conversationWith.name}
    secondLine={lastMessage?.text ?? lastMessage?.message}
    end={
      unreadMessageCount > 0 && (
        <Text aria-label={`${unreadMessageCount} unread`} style={styles.unread}>
          {unreadMessageCount}
        </Text>
      )
    }
    onPress={onPress}
  />
);

export const FanChatUserListItem = ({ onPress, ...user }: ChatUser & Press) => (
  <Row picture={pictureOf(user)} name={user.name} secondLine={user.status} onPress={onPress} />
);

export const FanChatGroupListItem = ({ onPress, ...group }: ChatGroup & Press) => (
  <Row
    picture={pictureOf(group)}
    name={group.name}
    secondLine={`${group.membersCount} Members`}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  unread: {
    minWidth: 24,
    paddingHorizontal: 7,
    borderRadius: 12,
    textAlign: 'center',
    lineHeight: 24,
    fontFamily: font.semiBold,
    fontSize: fontSize.small,
    color: colors.white,
    backgroundColor: colors.primary,
  },
});
