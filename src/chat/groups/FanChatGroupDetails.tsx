import { Loader } from '../../components/Loader';
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { blueCancel } from '../../components/sheets/cancelButtons';
import { PickerRow, PickerRows } from '../../components/sheets/PickerRows';
import { useQuestion } from '../../components/sheets/useQuestion';
import { useAsyncAction } from '../../components/useAsyncAction';
import { useDelayedLoading } from '../../components/useDelayedLoading';
import { chat } from '../../services/chatService';
import { openPage } from '../../services/navigation';
import { showSnackbar } from '../../services/snackbar';
import { colors } from '../../theme/colors';
import type { ChatGroup } from '../../types/chat';
import { useFeature } from '../features';
import { groupEvents } from '../groupEvents';
import { useOpenConversation } from '../openConversation';
import { unlessDone } from '../unlessDone';

/** Nothing, once it is gone. */
const find = (guid: string) =>
  chat.getGroup({ guid }).catch((failure: { code?: number }) => {
    if (failure.code !== 404) throw failure;
  });

/** The two ways out of a group. */
const ends = {
  leftGroup: {
    words: 'Are you sure you want to leave this group?',
    yes: 'Yes, Leave',
    send: (guid: string) =>
      unlessDone(chat.leaveGroup({ guid }), async () => !(await find(guid))?.hasJoined),
    done: 'Group left successfully',
  },
  groupDeleted: {
    words: 'Do you want to delete and exit this group ?',
    yes: 'Yes, Remove',
    send: (guid: string) => unlessDone(chat.deleteGroup({ guid }), async () => !(await find(guid))),
    done: 'Group deleted Successfully',
  },
};

/** What one may do with the group whose conversation lies below. */
export function FanChatGroupDetails({ group, isShown }: { group: ChatGroup; isShown: boolean }) {
  const { showOver } = useOpenConversation();
  const mayView = useFeature('isViewingGroupMembersEnabled');
  const mayAdd = useFeature('isAddingGroupMembersEnabled');
  const mayDelete = useFeature('isGroupDeletionEnabled');
  const mayLeave = useFeature('isJoinLeaveGroupsEnabled');
  const isAdmin = group.scope === 'admin';
  const { question, askLater } = useQuestion();
  const { run, isRunning } = useAsyncAction();
  const isLate = useDelayedLoading(isRunning);

  const close = () => showOver();
  const open = (page: 'EditGroup' | 'ViewGroupMembers' | 'AddMembersToGroup') => {
    close();
    openPage(page, { item: group });
  };
  const askWhether = (event: keyof typeof ends) => {
    close();
    const { words, yes, send, done } = ends[event];
    const leave = () =>
      run(async () => {
        await send(group.guid);
        showSnackbar(done);
        // The conversation hears of it, and closes.
        groupEvents.emit({ event, group });
      });
    askLater('', words, [
      { ...blueCancel, title: 'No, Cancel' },
      { title: yes, onPress: leave },
    ]);
  };

  return (
    <>
      <ActionSheet title="" isModalVisible={isShown} closeModal={close}>
        <PickerRows>
          {isAdmin && mayAdd && (
            <PickerRow
              label="Edit Group Details"
              icon="editPencil"
              onPress={() => open('EditGroup')}
            />
          )}
          {mayView && (
            <PickerRow
              label="View Members"
              icon="groupIcon"
              onPress={() => open('ViewGroupMembers')}
            />
          )}
          {isAdmin && mayAdd && (
            <PickerRow
              label="Add Members"
              icon="addCircle"
              onPress={() => open('AddMembersToGroup')}
            />
          )}
          {!isAdmin && mayLeave && (
            <End label="Leave group" onPress={() => askWhether('leftGroup')} />
          )}
          {isAdmin && mayAdd && mayDelete && (
            <End label="Delete and Exit" onPress={() => askWhether('groupDeleted')} />
          )}
        </PickerRows>
      </ActionSheet>
      {question}
      <Loader loading={isLate} />
    </>
  );
}

/** The way out. */
const End = (row: { label: string; onPress: () => void }) => (
  <PickerRow {...row} icon="logoutDoorIcon" colour={colors.chatRed} />
);
