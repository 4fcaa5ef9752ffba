import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { PagedList } from '../../components/lists/PagedList';
import { NotificationShimmer } from '../../components/lists/Shimmers';
import { usePagedList } from '../../components/lists/usePagedList';
import { Text } from '../../components/Text';
import { useRequest, useDispatch, useReduxStore, useStore } from '../../store/hooks';
import {
  NOTIFICATIONS_PER_PAGE,
  clearAllNotifications,
  clearNotificationBadge,
  isEnd,
  notificationActions,
} from '../../store/notifications';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import { NotificationCard } from './NotificationCard';
import { SwitchRow } from './SwitchRow';
import { useBlocked } from './useBlocked';

/** What has happened to the viewer. Requests are answered right here. */
export function Notifications() {
  const list = useNotifications();
  const { isBlocked, toggle, isSaving } = useBlocked();
  useSeen();

  if (isBlocked === undefined) return <View style={styles.page} />;
  const isEmpty = list.state === 'ready' && list.rows.length === 0;
  return (
    <View style={styles.page}>
      <SwitchRow
        title={Strings.notification.showNotification}
        isOn={!isBlocked}
        disabled={isSaving}
        onPress={toggle}
      />
      {!isEmpty && <View style={styles.bar} />}
      {isBlocked && !isEmpty ? (
        <View style={styles.blocked}>
          <Text style={styles.blockedText}>{Strings.notification.youhaveBlockedNoti}</Text>
        </View>
      ) : (
        <PagedList
          {...list}
          placeholder={<NotificationShimmer />}
          empty={
            <ListEmptyComponent
              icon="feedEmpty"
              title="No Active Notifications"
              subTitle="No notifications found"
            />
          }
          renderRow={(item) => (
            // The list uses a row's place again for others: a button that turns doesn't come along.
            <NotificationCard key={item._id} item={item} renew={list.renew} />
          )}
          contentContainerStyle={styles.list}
        />
      )}
    </View>
  );
}

/** So many pages are read anew when the viewer returns. What stands below them stays. */
const MOST_AT_ONCE = 10;

/** The list lives in the store, where live events and answers given on other pages change it. */
function useNotifications() {
  const ask = useRequest();
  const dispatch = useDispatch();
  const store = useReduxStore();
  const rows = useStore(({ notifications }) => notifications.notificationData);
  const page = useStore(({ notifications }) => notifications.page);
  useEffect(() => () => void dispatch(clearAllNotifications()), [dispatch]);

  return usePagedList(
    async (number) => {
      // With the first page come the others that stand: any of them may have been answered meanwhile.
      const standing = Math.min(store.getState().notifications.page, MOST_AT_ONCE);
      const perPage = NOTIFICATIONS_PER_PAGE * (number === 1 ? Math.max(1, standing) : 1);
      const query = { page: number, perPage };
      return { last: isEnd(await ask(notificationActions.listAllNotifications, query)) };
    },
    // What has arrived while the page was closed waits for the others.
    { kept: { rows: page > 0 ? rows : [], page }, renewOnFocus: true },
  );
}

/** What arrives while the page is in front has been seen, too. */
function useSeen() {
  const dispatch = useDispatch();
  const isInFront = useIsFocused();
  const hasNew = useStore(({ notifications }) => notifications.badgeCount > 0);
  const isFirstLook = useRef(true);
  useEffect(() => {
    if (!isInFront || !(hasNew || isFirstLook.current)) return;
    isFirstLook.current = false;
    dispatch(clearNotificationBadge());
    dispatch(notificationActions.postNotificationBadge());
  }, [dispatch, isInFront, hasNew]);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  bar: { height: 4, backgroundColor: colors.lightBlue },
  list: { paddingBottom: 20 },
  blocked: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  blockedText: {
    textAlign: 'center',
    fontFamily: font.medium,
    fontSize: fontSize.medium,
    color: colors.black,
  },
});
