import { Text } from '../../components/Text';
import type { ScreenProps } from '../../types/screens';
import { ChatPage } from '../parts/ChatPage';

/** Shows what it is about. What can be done here is still to come. */
export const FanChatEditGroup = ({ route }: ScreenProps<'EditGroup'>) => (
  <ChatPage title="Edit Group">
    <Text>{route.params.item.name}</Text>
  </ChatPage>
);
