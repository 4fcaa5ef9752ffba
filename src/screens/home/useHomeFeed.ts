import { afterPaint } from '../../components/afterPaint';
import { usePagedList } from '../../components/lists/usePagedList';
import type { Dispatch } from '../../store';
import { useRequest, useIsSignedIn, useStore } from '../../store/hooks';
import { homeplateActions } from '../../store/homeplate';
import { HOME_PAGE_FETCH_COUNT } from '../../theme/constants';

const pageOf = (page: number) => ({ page, perPage: HOME_PAGE_FETCH_COUNT });

/** The first page of this run. */
let early: Promise<unknown> | undefined;

/** Asks for the first page while the app has yet to draw itself. */
export function askForFirstPage(dispatch: Dispatch) {
  early = new Promise((resolve, reject) =>
    dispatch(homeplateActions.listFeeds(pageOf(1), resolve, reject, () => reject())),
  );
  early.catch(() => {});
}

/** The home feed, page by page. It lives in the store, where live events and other pages change it. */
export function useHomeFeed() {
  const ask = useRequest();
  const rows = useStore(({ homeplate }) => homeplate.listFeeds);
  const isSignedIn = useIsSignedIn();
  const endedSessions = useStore(({ auth }) => auth.endedSessions);

  return usePagedList(
    async (number, isMore) => {
      const sent = early;
      early = undefined;
      await (sent ?? ask(homeplateActions.listFeeds, { ...pageOf(number), isMore }));
      // The posts are in the store, and about to be seen: the end of the request would draw the list once
      // more before that.
      if (sent) await new Promise<void>(afterPaint);
      // Fans post all day: the feed never says that it has ended.
      return { last: false };
    },
    // Whoever signs in or out gets a feed of their own.
    { filter: `${isSignedIn ? 'member' : 'guest'} ${endedSessions}`, kept: { rows } },
  );
}
