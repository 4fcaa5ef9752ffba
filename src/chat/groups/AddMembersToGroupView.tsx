import { useMemo } from 'react';

import { useAsyncAction } from '../../components/useAsyncAction';
import { useSelection } from '../../components/useSelection';
import { showSnackbar } from '../../services/snackbar';
import { Strings } from '../../theme/strings';
import type { ChatUser } from '../../types/chat';
import type { ScreenProps } from '../../types/screens';
import { groupEvents } from '../groupEvents';
import { UserListManager } from '../lists/managers';
import { MemberPicker } from './MemberPicker';
import { friendsOutside, letIn, membersWere, recount } from './members';

/** Lets friends into a group. */
export function AddMembersToGroupView({ route, navigation }: ScreenProps<'AddMembersToGroup'>) {
  const { guid, membersCount } = route.params.item;
  const friends = useMemo(() => friendsOutside(guid), [guid]);
  const picks = useSelection<ChatUser>(UserListManager.keyOf);
  const { run, isRunning } = useAsyncAction();

  const add = () =>
    run(async () => {
      const members = await letIn(guid, picks.picked);
      const size = membersCount && { membersCount: membersCount + members.length };
      const group = await recount({ guid, ...size });
      groupEvents.emit({ event: 'membersAdded', group, members });
      showSnackbar(`${membersWere(members)} added.`);
      return navigation.goBack;
    });

  return (
    <MemberPicker
      title="Add Members"
      caption={Strings.teammates}
      from={friends}
      picks={picks}
      nobody="No users to add"
      button="Add Members"
      isBusy={isRunning}
      onDone={add}
    />
  );
}
