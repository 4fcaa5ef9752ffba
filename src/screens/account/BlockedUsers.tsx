import { useCallback, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';

import { AnimatedButton } from '../../components/AnimatedButton';
import { Avatar } from '../../components/Avatar';
import { BetaAlertView, type BetaAlertHandle } from '../../components/BetaAlertView';
import { Failure } from '../../components/Failure';
import { ListEmptyComponent } from '../../components/ListEmptyComponent';
import { Text } from '../../components/Text';
import { log } from '../../platform/log';
import { unblockUsers } from '../../services/chatService';
import { getUserName } from '../../services/session';
import { SNACKBAR, sayWhy, showSnackbar } from '../../services/snackbar';
import { useAsk } from '../../store/hooks';
import { settingsActions } from '../../store/settings';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { UserRow } from '../../types/records';

export function BlockedUsers() {
  const ask = useAsk();
  const dialog = useRef<BetaAlertHandle>(null);
  const [users, setUsers] = useState<UserRow[]>();
  const [isLost, setIsLost] = useState(false);

  const getBlockedUsersList = useCallback(
    () =>
      getUserName()
        .then((user) => ask(settingsActions.getBlockedUsers, { user }))
        .then(
          (data) => (data?.result ? setUsers(data.result) : setIsLost(true)),
          (failure) => {
            sayWhy(failure);
            setIsLost(true);
          },
        ),
    [ask],
  );
  useEffect(() => void getBlockedUsersList(), [getBlockedUsersList]);

  const unblock = ({ _id, username }: UserRow) => {
    ask(settingsActions.unblockUsers, { user: _id }).then(() => {
      showSnackbar('User has been unblocked', { duration: SNACKBAR.long });
      getBlockedUsersList();
    }, sayWhy);
    unblockUsers([username]).catch((failure) => log('The chat service still blocks:', failure));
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
        renderItem={({ item }) => <BlockedUser user={item} onPress={() => confirm(item)} />}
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

const BlockedUser = ({ user, onPress }: { user: UserRow; onPress: () => void }) => (
  <View style={styles.user}>
    <Avatar
      title={user.display_name}
      source={{ uri: user.picture }}
      size={40}
      containerStyle={styles.avatar}
    />
    <Text numberOfLines={1} style={styles.name}>
      {user.display_name}
    </Text>
    <View style={styles.button}>
      <AnimatedButton
        title={Strings.unblock}
        btnType="secondary"
        btnColor={colors.white}
        borderColor={colors.secondary}
        height={25}
        borderRadius={30}
        textStyle={styles.unblock}
        onPress={onPress}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  wait: { flex: 1 },
  list: { flexGrow: 1, paddingTop: 30, paddingBottom: 40, paddingHorizontal: 20, gap: 18 },
  user: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { borderWidth: 2, borderColor: colors.white },
  name: {
    flex: 1,
    color: colors.black4,
    fontFamily: font.semiBold,
    fontSize: fontSize.average,
    textTransform: 'capitalize',
  },
  button: { width: 90 },
  unblock: { fontSize: fontSize.small },
});
