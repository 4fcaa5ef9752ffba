/*
 * Offers to view a person's profile and to block or unblock them. The sheet is shown by its parent
 * through isShown and closes by clearing over, so what follows it, the profile or the question
 * about blocking, is put off until the sheet has gone. Blocking and unblocking both run through
 * one async action, whose progress drives the loader.
 */
import { StyleSheet } from 'react-native';

import { Loader } from '../../components/Loader';
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { blueCancel } from '../../components/sheets/cancelButtons';
import { PickerRow, PickerRows } from '../../components/sheets/PickerRows';
import { useQuestion } from '../../components/sheets/useQuestion';
import { Text } from '../../components/Text';
import { useAsyncAction } from '../../components/useAsyncAction';
import { useDelayedLoading } from '../../components/useDelayedLoading';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { ChatUser } from '../../types/chat';
import { useFeature } from '../features';
import { useOpenConversation } from '../openConversation';
import { chatTheme } from '../theme';
import { setBlocked } from './blocking';

/** What can be done about the person whom one talks to. */
export function FanChatUserDetails({ user, isShown }: { user: ChatUser; isShown: boolean }) {
  const { showOver } = useOpenConversation();
  // Without a link there is no page to view, so the row is left out even if the feature is on.
  const canView = useFeature('isViewProfileEnabled') && Boolean(user.link);
  const canBlock = useFeature('isBlockUserEnabled');
  const { question, askLater, afterSheet } = useQuestion();
  const { run, isRunning } = useAsyncAction();
  // The loader follows this delayed value and not isRunning itself, so a quick answer needn't make
  // it flash.
  const isLate = useDelayedLoading(isRunning);
  const close = () => showOver();

  // The order matters: close() clears over, and afterSheet sets it again later. Setting it at once
  // would have one sheet open while the other is still closing.
  const viewProfile = () => {
    close();
    afterSheet(() => showOver({ shows: 'showProfile' }));
  };
  // The flag is the state wanted, not the present one: true blocks, false unblocks.
  const send = (isBlocked: boolean) => run(() => setBlocked(user.uid, isBlocked));
  // Unblocking happens at once, blocking only after a "Yes". The flag is read when the row is
  // pressed, just as the label was chosen by it.
  const changeBlock = () => {
    close();
    if (user.blockedByMe) return send(false);
    // The cancel button keeps its usual look and gets other words; it sends nothing.
    const buttons = [
      { ...blueCancel, title: 'No, Cancel' },
      { title: 'Yes, Block', onPress: () => send(true) },
    ];
    askLater('', 'Are you sure you want to block this user?', buttons, 'block');
  };

  return (
    <>
      <ActionSheet isModalVisible={isShown} closeModal={close} title="">
        <PickerRows>
          {canView && (
            <>
              <Text style={styles.heading}>ACTIONS</Text>
              <PickerRow
                label="View Profile"
                colour={colors.black}
                icon="individualChatIcon"
                onPress={viewProfile}
              />
            </>
          )}
          {canBlock && (
            <PickerRow
              label={user.blockedByMe ? 'Unblock User' : 'Block User'}
              colour={colors.chatRed}
              icon="blockPost"
              onPress={changeBlock}
            />
          )}
        </PickerRows>
      </ActionSheet>
      {question}
      <Loader loading={isLate} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: {
    marginHorizontal: 15,
    color: chatTheme.color.helpText,
    fontFamily: font.semiBold,
    fontSize: fontSize.small,
  },
});
