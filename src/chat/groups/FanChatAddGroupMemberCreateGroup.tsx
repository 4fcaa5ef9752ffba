import { useState } from 'react';

import { useSelection } from '../../components/useSelection';
import { Strings } from '../../theme/strings';
import type { ChatUser } from '../../types/chat';
import type { ScreenProps } from '../../types/screens';
import { UserListManager } from '../lists/managers';
import { MemberPicker } from './MemberPicker';

/** The first step to a new group: who is in it. */
export function FanChatAddGroupMemberCreateGroup({
  navigation,
}: ScreenProps<'AddMembersToCreateGroup'>) {
  const picks = useSelection<ChatUser>(UserListManager.keyOf);
  // Whoever tries again may have come back here in between.
  const [tries] = useState(() => new Map<string, string>());

  const goOn = () => {
    const updateMembers = (left: ChatUser[]) =>
      picks.keep(({ uid }) => left.some((user) => user.uid === uid));
    navigation.navigate('CreateGroup', { tries, selectedMembers: picks.picked, updateMembers });
    // Who comes straight back may go on at once.
    return false;
  };

  return (
    <MemberPicker
      title="Create New Group"
      caption="Add Members"
      from={UserListManager}
      picks={picks}
      nobody="No users found"
      hidesNone
      button={Strings.next}
      onDone={goOn}
    />
  );
}
