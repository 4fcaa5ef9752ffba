import type { NextStep } from '../../components/useErrand';
import { pushPage } from '../../services/navigation';
import { useAsk } from '../../store/hooks';
import { notificationActions } from '../../store/notifications';
import type { NotificationItem } from '../../types/records';
import { useOpenPerson } from '../people/useOpenPerson';

/** Where things have happened. */
export function useWays() {
  const ask = useAsk();
  const openPerson = useOpenPerson();

  const openZone = ({ zone_id }: NotificationItem) =>
    zone_id && pushPage('FanzoneDetails', { fanzone: { _id: zone_id } });

  /** Only the server knows what a comment stands under. */
  const findComments = async (comment: string, from?: string) => {
    const { data } = await ask(notificationActions.fetchPostDetailsFromComment, comment);
    return () => pushPage('Comments', { postcard: data.result.post_id, from });
  };

  /** Gives the step that leads there. */
  const findWay = async (item: NotificationItem): Promise<NextStep> => {
    const { activity, context_type, context_id } = item;
    switch (context_type) {
      case 'post':
        return activity === 'comment'
          ? () => pushPage('Comments', { postcard: context_id })
          : () => pushPage('FeedExpanded', { itemData: { _id: context_id } });
      case 'comment':
        return findComments(context_id);
      case 'comment varnotv':
        return findComments(context_id, 'varnoTV');
      case 'request':
      case 'zone request':
      case 'zone invitation':
      case 'invite accept':
      case 'invite reject':
        return () => openPerson?.(item.created_user_name);
      case 'request accept':
      case 'request reject':
        return () => openZone(item);
      case 'user':
        return () => openPerson?.(item.created_username);
    }
  };

  /** Where nobody's page can be opened, only posts and comments lead on. */
  const leadsOn = ({ context_type }: NotificationItem) =>
    Boolean(openPerson) || /^(post|comment)/.test(context_type);

  return { openPerson, openZone, findWay, leadsOn };
}
