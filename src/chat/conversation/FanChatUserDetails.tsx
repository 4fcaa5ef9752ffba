import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { ActionSheet } from '../../components/sheets/ActionSheet';
import { AlertView, type AlertHandle } from '../../components/sheets/AlertView';
import { PickerRow, PickerRows } from '../../components/sheets/PickerRows';
import { Text } from '../../components/Text';
import { useDelayedStep } from '../../components/useDelayedStep';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { ChatUser } from '../../types/chat';
import { useFeature } from '../features';
import { useOpenConversation } from '../openConversation';
import { chatTheme } from '../theme';
import { setBlocked } from './blocking';

/** A phone opens nothing beside a sheet that is still closing. In milliseconds. */
const SHEET_GONE = 500;

/** What can be done about the person whom one talks to. */
export function FanChatUserDetails({ user, isShown }: { user: ChatUser; isShown: boolean }) {
  const { showOver } = useOpenConversation();
  const canView = useFeature('isViewProfileEnabled') && Boolean(user.link);
  const canBlock = useFeature('isBlockUserEnabled');
  const dialog = useRef<AlertHandle>(null);
  const { after } = useDelayedStep();
  const close = () => showOver();

  const viewProfile = () => {
    close();
    after(SHEET_GONE, () => showOver({ shows: 'showProfile' }));
  };
  const changeBlock = () => {
    close();
    if (user.blockedByMe) setBlocked(user.uid, false);
    else after(SHEET_GONE, askWhetherToBlock);
  };
  const askWhetherToBlock = () =>
    dialog.current?.setValues(
      'alert',
      '',
      'Are you sure you want to block this user?',
      [
        {
          title: 'No, Cancel',
          textColor: colors.chatSecodary,
          borderColor: colors.chatSecodary,
          backgroundColor: colors.white,
        },
        {
          title: 'Yes, Block',
          textColor: colors.white,
          backgroundColor: colors.primary,
          onPress: () => void setBlocked(user.uid, true),
        },
      ],
      'block',
    );

  return (
    <>
      <ActionSheet isModalVisible={isShown} closeModal={close} title="">
        <PickerRows>
          {canView && (
            <>
              <Text style={styles.heading}>ACTIONS</Text>
              <PickerRow
                label="View Profile"
                isChosen={false}
                colour={colors.black}
                icon="individualChatIcon"
                iconColour={colors.black}
                onPress={viewProfile}
              />
            </>
          )}
          {canBlock && (
            <PickerRow
              label={user.blockedByMe ? 'Unblock User' : 'Block User'}
              isChosen={false}
              colour={colors.chatRed}
              icon="blockPost"
              iconColour={colors.chatRed}
              onPress={changeBlock}
            />
          )}
        </PickerRows>
      </ActionSheet>
      <AlertView ref={dialog} svgColor="transparent" />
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
