/*
 * Offers the actions for a message held by a finger and carries them out. The conversation's over
 * state names the message, the features, the kind of partner, the sender and the reader's rank in
 * the group decide which rows appear, and each row either opens another page, replaces over, or
 * deletes. A deletion is sent to the service and then told as onMessageDeleted. The same event,
 * when it concerns the message that over carries, closes whatever is over the conversation.
 */
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { PickerRow, PickerRows } from '../../components/sheets/PickerRows';
import { useLastDefined } from '../../components/sheets/useLastDefined';
import { log } from '../../platform/log';
import { chat, tell } from '../../services/chatService';
import { openPage, pushPage } from '../../services/navigation';
import { showSnackbar } from '../../services/snackbar';
import { colors } from '../../theme/colors';
import { useMe } from '../FanChatContext';
import { useFeature } from '../features';
import { useOpenConversation, type Over } from '../openConversation';
import { isBy, isOutside } from '../partner';
import { unlessDone } from '../unlessDone';
import { useChatEvents } from '../useChatEvents';
import { findMessage } from './findMessage';

/** What can be done with a message that a finger has rested on. */
export function FanChatMessageActions({ over }: { over?: Over }) {
  const { partner, parentId, showOver } = useOpenConversation();
  const me = useMe();
  const canEdit = useFeature('isEditMessageEnabled');
  const hasThreads = useFeature('isThreadedMessagesEnabled');
  const canDelete = useFeature('isDeleteMessageEnabled');
  const canDeleteOthers = useFeature('isDeleteMemberMessageEnabled');
  const canWriteInPrivate = useFeature('isMessageInPrivateEnabled');

  // With another thing over the conversation this is undefined, which hides the sheet.
  const message = over?.shows === 'openMessageActions' ? over.message : undefined;
  // Visibility follows message but the rows follow shown, so the sheet keeps its content after
  // message has gone.
  const shown = useLastDefined(message);

  useChatEvents('messageactions_', {
    onMessageDeleted({ id }) {
      // The test is for any over that carries a message, so editing a message ends as well when
      // that message is deleted.
      if (!over || !('message' in over) || over.message.id !== id) return;
      showOver();
      showSnackbar('This message was deleted.');
    },
  });
  if (!shown) return null;

  const { id, category, type, sender, parentMessageId } = shown;
  const isOwn = isBy(shown, me);
  const isInGroup = partner.type === 'group';
  // A group without a scope counts as an empty one, which gives no moderator's rights.
  const isModerator = isInGroup && ['admin', 'moderator'].includes(partner.item.scope ?? '');
  const close = () => showOver();

  const rows = [
    {
      label: 'Send Message Privately',
      icon: 'comment',
      isOffered: !isOwn && isInGroup && canWriteInPrivate,
      onPress() {
        close();
        if (sender) pushPage('FanChatMessages', { type: 'user', item: sender });
      },
    },
    {
      label: 'Start Thread',
      icon: 'comment',
      // A thread has none of its own, and whoever is out of the group gets no replies.
      isOffered:
        category !== 'custom' &&
        !parentMessageId &&
        parentId === undefined &&
        !isOutside(partner) &&
        hasThreads,
      onPress() {
        close();
        openPage('FanChatMessageThread', { partner, message: shown });
      },
    },
    {
      label: 'Edit message',
      icon: 'editPencil',
      isOffered: isOwn && type === 'text' && canEdit,
      // No close() here: over changes straight to editMessage, which hides this sheet and lets the
      // composer show its edit bar.
      onPress: () => showOver({ shows: 'editMessage', message: shown }),
    },
    {
      label: 'Delete message',
      icon: 'trashIcon',
      colour: colors.chatRed,
      isOffered: isOwn ? isInGroup || canDelete : isModerator && canDeleteOthers,
      onPress() {
        close();
        // Tells whether the deletion has taken effect after all: the message can't be found, or it
        // is found with a deletedAt.
        const isGone = async () => {
          const found = await findMessage(partner, shown);
          return !found || found.deletedAt !== undefined;
        };
        // Whole seconds, not milliseconds: 1700000000900 becomes 1700000000.
        const deletion = { deletedAt: Math.floor(Date.now() / 1000), deletedBy: me.uid };
        // If the call yields no message, the one shown is told instead, with the deletion's time
        // and author added. A failure is logged and shows nothing to the user.
        unlessDone(chat.deleteMessage({ id }), isGone).then(
          (deleted) => tell('onMessageDeleted', deleted ?? { ...shown, ...deletion }),
          (failure) => log('Not deleted:', failure),
        );
      },
    },
  ] as const;
  // When no row is left, the sheet stays hidden even though over names a message.
  const offered = rows.filter(({ isOffered }) => isOffered);

  return (
    <ActionSheet
      title=""
      isModalVisible={message !== undefined && offered.length > 0}
      closeModal={close}
    >
      <PickerRows>
        {offered.map(({ isOffered: _isOffered, ...row }) => (
          <PickerRow key={row.label} {...row} />
        ))}
      </PickerRows>
    </ActionSheet>
  );
}
