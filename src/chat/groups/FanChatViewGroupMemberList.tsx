import { Text } from '../../components/Text';
import type { ScreenProps } from '../../types/screens';
import { ChatPage } from '../parts/ChatPage';

/** Shows what it is about. What can be done here is still to come. */
export const FanChatViewGroupMemberList = ({ route }: ScreenProps<'ViewGroupMembers'>) => (
  <ChatPage title="Members">
    <Text>{route.params.item.name}</Text>
  </ChatPage>
);
