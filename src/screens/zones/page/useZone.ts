import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useRefetchAfterActions } from '../../../components/useRefetchAfterActions';
import { useOnReconnect } from '../../../components/useOnReconnect';
import { isGone } from '../../../services/failures';
import { fanzoneActions, useZoneNews } from '../../../store/fanzone';
import { CANCELLED, useActionListener, useRequest, useUserId } from '../../../store/hooks';
import type { onNewNotificationAction } from '../../../store/notifications';
import type { FanZone, KnownZone } from '../../../types/records';
import type { ZoneDetails } from '../../../types/requests';

type Notified = ReturnType<typeof onNewNotificationAction>;

/** A fan zone, and what the viewer is in it. Whoever opens its page may know no more than its id. */
export function useZone(link: KnownZone) {
  const { _id } = link;
  const ask = useRequest();
  const navigation = useNavigation();
  const viewer = useUserId();
  const [known, setKnown] = useState<FanZone>({ name: '', privacy: 'Private', ...link });
  const [details, setDetails] = useState<ZoneDetails>();
  const [failure, setFailure] = useState<'lost' | 'gone'>();
  useZoneNews((next) => setKnown((before) => next([before])[0]));

  const load = useCallback(async () => {
    setFailure(undefined);
    try {
      const { result } = await ask(fanzoneActions.getFanzoneDetails, _id);
      setDetails(result);
    } catch (reason) {
      if (reason !== CANCELLED) setFailure(isGone(reason) ? 'gone' : 'lost');
    }
  }, [ask, _id]);
  useFocusEffect(useCallback(() => void load(), [load]));
  useRefetchAfterActions(load);
  useOnReconnect(failure === 'lost', load);
  useActionListener((action) => {
    const isNews =
      // With a post its photos have gone.
      action.type === 'REMOVE_FEED_ITEM' ||
      // Somebody has come in, or asks to.
      (action.type === 'ON_NEW_NOTIFICATION' && (action as Notified).data.zone_id === _id);
    if (isNews && navigation.isFocused()) load();
  });

  const isOwner = viewer !== '' && known.owner_id === viewer;
  const isMember = isOwner || Boolean(known.followers?.includes(viewer));
  const isOpen = isMember || known.privacy === 'Public';
  return {
    /** Who stood before a closed door last time may have been let in: that is for the server to say. */
    zone: failure !== 'gone' && (isOpen || details) ? known : undefined,
    /** With the first of its photos and videos. */
    details,
    failure,
    load,
    isOwner,
    isMember,
    hasAsked: Boolean(known.follow_requests?.includes(viewer)),
    /** The viewer may see what is inside. */
    isOpen,
  };
}
