import { StackActions, useNavigation } from '@react-navigation/native';

import type { NextStep } from '../../components/useErrand';
import { useAsk } from '../../store/hooks';
import { notificationActions } from '../../store/notifications';
import type { NotificationItem } from '../../types/records';
import type { MainPages } from '../../types/routes';

/** Where things have happened. */
export function useWays() {
  const navigation = useNavigation();
  const ask = useAsk();

  /** An official account's app has few pages: to the others no way leads. */
  const open = <Name extends keyof MainPages>(name: Name, params: MainPages[Name]) => {
    const isThere = navigation.getState()?.routeNames.includes(name as never);
    if (isThere) navigation.dispatch(StackActions.push(name, params));
  };
  const openPerson = (user?: string) => user && open('LockerRoom', { user, enableBack: true });
  const openZone = ({ zone_id }: NotificationItem) =>
    zone_id && open('FanzoneDetails', { fanzone: { _id: zone_id } });

  /** Only the server knows what a comment stands under. */
  const findComments = async (comment: string, from?: string) => {
    const { data } = await ask(notificationActions.fetchPostDetailsFromComment, comment);
    return () => open('Comments', { postcard: data.result.post_id, from });
  };

  /** Gives the step that leads there. */
  const findWay = async (item: NotificationItem): Promise<NextStep> => {
    const { activity, context_type, context_id } = item;
    switch (context_type) {
      case 'post':
        return activity === 'comment'
          ? () => open('Comments', { postcard: context_id })
          : () => open('FeedExpanded', { itemData: { _id: context_id } });
      case 'comment':
        return findComments(context_id);
      case 'comment varnotv':
        return findComments(context_id, 'varnoTV');
      case 'request':
      case 'zone request':
      case 'zone invitation':
      case 'invite accept':
      case 'invite reject':
        return () => openPerson(item.created_user_name);
      case 'request accept':
      case 'request reject':
        return () => openZone(item);
      case 'user':
        return () => openPerson(item.created_username);
    }
  };

  return { openPerson, openZone, findWay };
}
