import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { RowButton } from '../../components/RowButton';
import { BetaAlertView, type BetaAlertHandle } from '../../components/sheets/BetaAlertView';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { PagedList } from '../../components/lists/PagedList';
import { Row } from '../../components/lists/Row';
import { usePagedList } from '../../components/lists/usePagedList';
import { useAsyncAction } from '../../components/useAsyncAction';
import { log } from '../../platform/log';
import { chat } from '../../services/chatService';
import { getUserName } from '../../services/session';
import { SNACKBAR, showErrorMessage, showSnackbar } from '../../services/snackbar';
import { useRequest } from '../../store/hooks';
import { settingsActions } from '../../store/settings';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { Id, UserRow } from '../../types/records';

export function BlockedUsers() {
  const ask = useRequest();
  const dialog = useRef<BetaAlertHandle>(null);
  const { run, isRunning } = useAsyncAction();
  const [leaving, setLeaving] = useState<Id>();

  const users = usePagedList(
    async () => {
      try {
        const user = await getUserName();
        const { result } = await ask(settingsActions.getBlockedUsers, { user });
        return { rows: result, last: true };
      } catch (failure) {
        showErrorMessage(failure);
        throw failure;
      }
    },
    { renewOnFocus: true },
  );

  const unblock = ({ _id, username }: UserRow) => {
    setLeaving(_id);
    run(async () => {
      await ask(settingsActions.unblockUsers, { user: _id });
      showSnackbar('User has been unblocked', { duration: SNACKBAR.long });
      users.change((rows) => rows.filter((user) => user._id !== _id));
    });
    chat
      .unblockUsers({ uids: [username] })
      .catch((failure) => log('The chat service still blocks:', failure));
  };

  const confirm = (user: UserRow) =>
    dialog.current?.setValues(
      'lightBlue',
      '',
      `Are you sure you want to unblock ${user.display_name}?`,
      [
        { title: 'No, Cancel', textColor: colors.secondary, borderColor: colors.secondary },
        {
          title: 'Yes, Unblock',
          backgroundColor: colors.primary,
          borderColor: colors.primary,
          textColor: colors.white,
          onPress: () => unblock(user),
        },
      ],
      'unblock',
    );

  return (
    <>
      <PagedList
        {...users}
        contentContainerStyle={styles.list}
        renderRow={(user) => (
          // The list uses a row's place again for others: a button that turns doesn't come along.
          <Row
            key={user._id}
            picture={
              <Avatar
                title={user.display_name}
                source={{ uri: user.picture }}
                size={40}
                containerStyle={styles.avatar}
              />
            }
            name={user.display_name}
            nameStyle={styles.name}
            end={
              <RowButton
                title={Strings.unblock}
                height={25}
                isBusy={isRunning && leaving === user._id}
                disabled={isRunning}
                onPress={() => {
                  confirm(user);
                  return false;
                }}
              />
            }
          />
        )}
        empty={
          <ListEmptyComponent
            icon="blockEmpty"
            iconSize={{ width: 120, height: 120 }}
            iconColor="white"
            title={Strings.emptyMessage.noBlockedUsers}
            subTitle={Strings.emptyMessage.noBlockedUsersSub}
          />
        }
      />
      <BetaAlertView ref={dialog} svgSize={20} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingTop: 21, paddingBottom: 31 },
  avatar: { borderWidth: 2, borderColor: colors.white },
  name: { textTransform: 'capitalize' },
});
