import { useCallback, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { RowButton } from '../../components/RowButton';
import { BetaAlertView, type BetaAlertHandle } from '../../components/sheets/BetaAlertView';
import { Failure } from '../../components/Failure';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { Row } from '../../components/lists/Row';
import { useAsyncAction } from '../../components/useAsyncAction';
import { useRefetchAfterActions } from '../../components/useRefetchAfterActions';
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
  const [users, setUsers] = useState<UserRow[]>();
  const [isLost, setIsLost] = useState(false);
  const { run, isRunning } = useAsyncAction();
  const [leaving, setLeaving] = useState<Id>();

  const getBlockedUsersList = useCallback(
    () =>
      getUserName()
        .then((user) => ask(settingsActions.getBlockedUsers, { user }))
        .then(
          ({ result }) => setUsers(result),
          (failure) => {
            showErrorMessage(failure);
            setIsLost(true);
          },
        ),
    [ask],
  );
  useEffect(() => void getBlockedUsersList(), [getBlockedUsersList]);
  useRefetchAfterActions(getBlockedUsersList);

  const unblock = ({ _id, username }: UserRow) => {
    setLeaving(_id);
    run(async () => {
      await ask(settingsActions.unblockUsers, { user: _id });
      showSnackbar('User has been unblocked', { duration: SNACKBAR.long });
      await getBlockedUsersList();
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

  const tryAgain = () => {
    setIsLost(false);
    getBlockedUsersList();
  };

  if (!users && isLost) return <Failure tryAgain={tryAgain} />;
  if (!users) return <ActivityIndicator size="large" color={colors.primary} style={styles.wait} />;
  return (
    <>
      <FlatList
        data={users}
        keyExtractor={({ _id }) => _id}
        contentContainerStyle={styles.list}
        renderItem={({ item: user }) => (
          <Row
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
        ListEmptyComponent={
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
  wait: { flex: 1 },
  list: { flexGrow: 1, paddingTop: 21, paddingBottom: 31 },
  avatar: { borderWidth: 2, borderColor: colors.white },
  name: { textTransform: 'capitalize' },
});
