import { useMemo, useRef, useState } from 'react';

import { AlertView, type AlertHandle } from '../../components/sheets/AlertView';
import { useAsyncAction } from '../../components/useAsyncAction';
import { useSelection } from '../../components/useSelection';
import { chat } from '../../services/chatService';
import { showSnackbar } from '../../services/snackbar';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { ChatUser } from '../../types/chat';
import type { ScreenProps } from '../../types/screens';
import { groupEvents } from '../groupEvents';
import { UserListManager, type ListManager } from '../lists/managers';
import { unlessDone } from '../unlessDone';
import { MemberPicker } from './MemberPicker';
import { membersWere, recount, uidsIn } from './members';

/** Puts members out of a group. Nobody removes an admin. */
export function RemoveMembersToGroupView({
  route,
  navigation,
}: ScreenProps<'RemoveMembersFromGroup'>) {
  const { item, memberList } = route.params;
  const { guid, membersCount = memberList.length } = item;
  /** By a removal that was still on its way when the page was opened. */
  const [out] = useState(() => new Set<string>());
  groupEvents.useListener((news) => {
    if (news.event !== 'membersRemoved' || news.group.guid !== guid) return;
    news.members.forEach(({ uid }) => out.add(uid));
  });
  const members = useMemo(() => listed(memberList, out), [memberList, out]);
  const picks = useSelection<ChatUser>(UserListManager.keyOf);
  const { run, isRunning } = useAsyncAction();
  const question = useRef<AlertHandle>(null);

  /** Also by a try that failed later on. */
  const removed = useRef(new Map<string, ChatUser>());
  const remove = () =>
    run(async () => {
      for (const member of picks.picked) {
        const { uid } = member;
        const isOut = async () => !(await uidsIn(guid)).has(uid);
        await unlessDone(chat.kickGroupMember({ guid, uid }), isOut);
        removed.current.set(uid, member);
      }
      const gone = [...removed.current.values()];
      const group = await recount({ guid, membersCount: membersCount - gone.length });
      groupEvents.emit({ event: 'membersRemoved', group, members: gone });
      showSnackbar(`${membersWere(gone)} removed.`);
      // The next removal counts on from there.
      return () => navigation.popTo('ViewGroupMembers', { item: { ...item, ...group } });
    });

  const askWhether = () => {
    question.current?.setValues(
      'remove',
      '',
      'This action is irreversible. Are you sure you want to remove the selected members?',
      [
        { title: 'No, Cancel' },
        {
          title: 'Yes, Remove',
          backgroundColor: colors.primary,
          textColor: colors.white,
          onPress: remove,
        },
      ],
      'remove',
    );
    return false;
  };

  return (
    <>
      <MemberPicker
        title="Remove Members"
        caption={Strings.teammates}
        from={members}
        picks={picks}
        nobody="No users to remove"
        button="Remove Members"
        isBusy={isRunning}
        onDone={askWhether}
      />
      <AlertView ref={question} />
    </>
  );
}

/** People who are known already: one page, searched on the phone. */
const listed = (members: ChatUser[], out: Set<string>): ListManager<ChatUser> => ({
  ...UserListManager,
  async read({ keyword, after }) {
    const word = keyword.trim().toLowerCase();
    const found = members.filter(
      ({ uid, name, scope }) =>
        scope !== 'admin' && !out.has(uid) && name.toLowerCase().includes(word),
    );
    return { rows: after === undefined ? found : [], next: 'the end' };
  },
});
