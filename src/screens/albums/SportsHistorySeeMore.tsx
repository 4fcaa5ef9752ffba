/*
 * Lists the moments of the section named in the route, which also becomes the title of the page.
 * They are fetched in one request and again on focus, and for the owner also after a task is
 * ticked off.
 */
import { useLayoutEffect } from 'react';

import { PagedList } from '../../components/lists/PagedList';
import { usePagedList } from '../../components/lists/usePagedList';
import { useRequest, useUserId } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import type { ScreenProps } from '../../types/screens';
import { MomentRow, type Moment } from './MomentRow';

/**
 * One page of this size is the whole list, as the loader reports it as the last.
 */
const MOST = 100;

/** One section of a sports history in full. */
export function SportsHistorySeeMore({ route, navigation }: ScreenProps<'SportsHistorySeeMore'>) {
  const { screen, user } = route.params;
  const isOwn = useUserId() === user;
  const ask = useRequest();
  useLayoutEffect(() => navigation.setOptions({ title: screen }), [navigation, screen]);

  const query = { user, page: 1, perPage: MOST };
  // Functions, so that only the request of the chosen section is sent. The keys have to match the
  // section names used in the route.
  const requests = {
    Athletics: () => ask(lockerRoomActions.listAllAthletics, query),
    Fandom: () => ask(lockerRoomActions.listAllFandom, query),
    'Bucket List': () => ask(lockerRoomActions.listAllBucketList, query),
  };
  const moments = usePagedList<Moment>(
    async () => ({ rows: await requests[screen](), last: true }),
    { renewOnFocus: true },
  );

  return (
    <PagedList
      {...moments}
      renderRow={(moment) => (
        <MomentRow moment={moment} section={screen} onDone={isOwn ? moments.renew : undefined} />
      )}
    />
  );
}
