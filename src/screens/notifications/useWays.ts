import type { NextStep } from '../../components/useAsyncAction';
import { pushPage } from '../../services/navigation';
import { useRequest } from '../../store/hooks';
import { notificationActions } from '../../store/notifications';
import type { NotificationItem } from '../../types/records';
import { useOpenPerson } from '../people/useOpenPerson';

type Way = (item: NotificationItem) => void | Promise<NextStep>;

/** Where things have happened. */
export function useWays() {
  const ask = useRequest();
  const openPerson = useOpenPerson();

  const openZone: Way = ({ zone_id }) => {
    if (zone_id) pushPage('FanzoneDetails', { fanzone: { _id: zone_id } });
  };
  const openSender: Way = (item) => void openPerson?.(item.created_user_name);

  /** Only the server knows what a comment stands under. */
  const findComments = async (comment: string, from?: string) => {
    const { data } = await ask(notificationActions.fetchPostDetailsFromComment, comment);
    return { here: () => pushPage('Comments', { postcard: data.result.post_id, from }) };
  };

  /** What a tap does, by `context_type`. */
  const ways: Record<string, Way | undefined> = {
    post: ({ activity, context_id }) =>
      activity === 'comment'
        ? pushPage('Comments', { postcard: context_id })
        : pushPage('FeedExpanded', { itemData: { _id: context_id } }),
    comment: ({ context_id }) => findComments(context_id),
    'comment varnotv': ({ context_id }) => findComments(context_id, 'varnoTV'),
    // Where nobody's page can be opened, only posts and comments lead on.
    ...(openPerson && {
      request: openSender,
      'zone request': openSender,
      'zone invitation': openSender,
      'invite accept': openSender,
      'invite reject': openSender,
      'request accept': openZone,
      'request reject': openZone,
      user: (item) => void openPerson(item.created_username),
    }),
  };
  return { ways, openPerson, openZone };
}
