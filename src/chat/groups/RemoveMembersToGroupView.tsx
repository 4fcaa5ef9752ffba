import { Text } from '../../components/Text';
import type { ScreenProps } from '../../types/screens';
import { ChatPage } from '../parts/ChatPage';

/** Shows what it is about. What can be done here is still to come. */
export const RemoveMembersToGroupView = ({ route }: ScreenProps<'RemoveMembersFromGroup'>) => (
  <ChatPage title="Remove Members">
    {route.params.memberList.map(({ uid, name }) => (
      <Text key={uid}>{name}</Text>
    ))}
  </ChatPage>
);
