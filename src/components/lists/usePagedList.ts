import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { log } from '../../platform/log';
import { flushOnlineCallbacks } from '../../platform/network';
import { optimisticUpdates } from '../../services/optimisticUpdates';
import { isLastPage } from '../../services/records';
import { showErrorMessage } from '../../services/snackbar';
import { uniqueBy, idOf, restBelow } from '../../store/pages';
import { actionEnds, useRefetchAfterActions } from '../useRefetchAfterActions';
import { useOnReconnect } from '../useOnReconnect';

export type Page<Row> = {
  /** Left out when the request has put them into a slice. */
  rows?: Row[];
  /** No page follows. An empty page is always the last. */
  last: boolean;
  /** The server keeps this list from the viewer. */
  isLocked?: boolean;
};

type Options<Row> = {
  /** The key of a row: its `_id` by default. */
  keyOf?: (row: Row) => string;
  /** All that selects the rows: a search text, a league, the account. Each one has its own list. */
  filter?: string;
  /** For rows that live in a slice: these and, where it knows better, how many pages of them stand there. */
  kept?: { rows: Row[]; page?: number };
  /**
   * Brings the list up to date whenever its page comes to the front again, and after actions that were still
   * on their way then.
   */
  renewOnFocus?: boolean;
};

/** The first page in place of all rows, the first page again below which the rest stays, or one page more. */
type Wanted = 'first' | 'renewed' | 'next';

/** The outcome of a request. A newer one may have replaced it. */
export type Outcome = 'arrived' | 'lost' | 'replaced';

type Request = {
  wanted: Wanted;
  /** The number of the page. */
  number: number;
  /** Rows have gone meanwhile, and the server's later ones may have moved up, past this page. */
  hasGone: boolean;
};

type List<Row> = {
  filter: string;
  rows: Row[];
  /** How many pages are shown. Removed rows leave a part of one. */
  page: number;
  hasMore: boolean;
  isLocked: boolean;
  /** Is on its way. */
  awaited?: Wanted;
  /** There were rows at that time. */
  hadRows: boolean;
  /** Has failed. */
  lost?: Wanted;
  /** Goes on at once, though nobody has reached its end: others have moved up to where rows have gone. */
  hasGap?: boolean;
};

const newList = <Row>(filter: string, hadRows: boolean): List<Row> => ({
  filter,
  rows: [],
  page: 0,
  hasMore: true,
  isLocked: false,
  awaited: 'first',
  hadRows,
});

/**
 * The rows of a list that comes page by page, for `PagedList` to show.
 * One page is on its way at a time, and a lost one is asked for again: at the next end of the list,
 * when the page comes to the front, and when the network returns.
 * A covered list asks for nothing more: its request could take the place of one that is waited for.
 * What has been changed since a page was asked for is changed in that page, too.
 * When rows have gone, pages come again that stand already, even the first: then `isMore` says that the
 * others stay.
 */
export function usePagedList<Row>(
  getPage: (page: number, isMore: boolean) => Promise<Page<Row>>,
  { keyOf = idOf, filter = '', kept, renewOnFocus = false }: Options<Row> = {},
) {
  const keptRows = kept?.rows;
  const start = () => newList<Row>(filter, Boolean(keptRows?.length));
  const [list, setList] = useState(start);
  if (list.filter !== filter) setList(start());

  const rows = useSteady(keptRows ?? list.rows);
  const page = kept?.page ?? list.page;
  // Removed rows let the server's later ones move up: a page that isn't whole is loaded again.
  const wholePages = Math.floor(page);
  const { hasMore } = list;

  const isInFront = useRef(false);
  const running = useRef<Request>(undefined);
  const newest = useRef<Promise<Outcome>>(undefined);
  /** When rows have gone, and when each page has come. */
  const goneAt = useRef(-Infinity);
  const cameAt = useRef<number[]>([]);
  const [updates] = useState(optimisticUpdates<Row>);
  const load = async (wanted: Wanted, isAskedFor = false): Promise<Outcome> => {
    const isRefresh = wanted === 'first' && rows.length > 0;
    const number = wanted === 'next' ? wholePages + 1 : 1;
    const request: Request = (running.current = { wanted, number, hasGone: false });
    const applyUpdates = updates.beginFetch();
    let arrived: Page<Row> | undefined;
    try {
      const { rows: sent, ...answer } = await getPage(number, wanted === 'next');
      const last = answer.last || (sent !== undefined && isLastPage(sent, 1));
      arrived = { ...answer, rows: sent && applyUpdates(sent), last };
      if (sent && arrived.rows!.length < sent.length) request.hasGone = true;
    } catch (failure) {
      log('A page of a list was lost:', failure);
      const isWaitedFor = isAskedFor && isInFront.current && running.current === request;
      // The old rows alone would look like an answer.
      if (isRefresh && isWaitedFor)
        showErrorMessage(failure, 'The latest couldn’t be loaded. Try again');
    }
    // Meanwhile the list may have been started anew.
    if (running.current !== request) return 'replaced';
    running.current = undefined;
    if (arrived) {
      if (wanted === 'first') cameAt.current = [];
      cameAt.current[number - 1] = performance.now();
    }
    // A refresh that failed leaves the rows as they stand. Later it would take one's place away.
    const lost = isRefresh ? undefined : wanted;
    setList((before) => {
      if (before.filter !== filter) return before;
      const change = arrived ? withPage(before, arrived, request, keyOf) : { lost };
      return { ...before, ...change, awaited: undefined };
    });
    return arrived ? 'arrived' : 'lost';
  };
  const ask = (wanted: Wanted) => {
    setList((before) => ({
      ...before,
      awaited: wanted,
      hadRows: rows.length > 0,
      lost: undefined,
      hasGap: false,
    }));
    return (newest.current = load(wanted, true));
  };

  const tryAgain = () => {
    if (!list.lost || running.current) return;
    flushOnlineCallbacks();
    ask(list.lost);
  };

  // A list reports the end of its rows once. That may be while it is covered or, for a page that doesn't
  // fill the screen, while its request still runs: rows of a slice are drawn a moment before it has ended.
  const endedRows = useRef<Row[]>(undefined);
  const goOn = () => {
    const isAtEnd = endedRows.current === rows || list.hasGap;
    if (!isInFront.current || running.current || list.lost || !isAtEnd) return;
    endedRows.current = undefined;
    if (hasMore) ask('next');
  };

  const isDue = useRef(false);
  const next = useRef<Promise<Outcome | undefined>>(undefined);
  // A later page gives way to the first one.
  const isRenewing = () => running.current && running.current.wanted !== 'next';
  const renew = (): Promise<Outcome | undefined> | undefined => {
    isDue.current = !isInFront.current;
    if (isDue.current) return;
    if (!isRenewing()) return ask('renewed');
    // Events may come faster than answers: the answer on its way is let in, then one more is asked for.
    next.current ??= newest.current?.then(() => {
      next.current = undefined;
      return latest.current.renew();
    });
    return next.current;
  };
  const comeBack = () => {
    if (isDue.current || (renewOnFocus && !isRenewing())) renew();
    else if (!renewOnFocus) tryAgain();
  };

  const latest = useRef({ load, ask, renew, goOn, comeBack });
  useEffect(() => void (latest.current = { load, ask, renew, goOn, comeBack }));

  useEffect(() => void (newest.current = latest.current.load('first')), [filter]);
  useRefetchAfterActions(() => void (renewOnFocus && renew()));
  useFocusEffect(
    useCallback(() => {
      isInFront.current = true;
      latest.current.comeBack();
      latest.current.goOn();
      return () => void (isInFront.current = false);
    }, []),
  );

  useOnReconnect(Boolean(list.lost), () => isInFront.current && tryAgain());

  useEffect(() => latest.current.goOn(), [list.awaited, list.lost, list.hasGap, hasMore, rows]);

  const changeShown = (change: (rows: Row[]) => Row[]) => {
    const left = rows.length > 0 ? Math.min(1, change(rows).length / rows.length) : 1;
    if (left < 1) {
      goneAt.current = performance.now();
      if (running.current) running.current.hasGone = true;
    }
    setList((before) => {
      const changed = change(before.rows);
      if (changed === before.rows && left === 1) return before;
      // Where nothing is left nobody can reach an end.
      const hasGap = before.hasGap || left === 0;
      return { ...before, rows: changed, page: before.page * left, hasGap };
    });
  };

  // An action has taken rows away. The server may have done so before it read a page that has come since the
  // action began: others have moved up, past that page.
  actionEnds.useListener((begunAt) => {
    if (goneAt.current < begunAt) return;
    if (running.current) running.current.hasGone = true;
    const sure = cameAt.current.filter((time) => time < begunAt);
    const unsure = cameAt.current.length - sure.length;
    if (unsure === 0) return;
    cameAt.current = sure;
    setList((before) => {
      const standing = Math.max(0, before.page - unsure);
      return { ...before, page: standing, hasMore: true, hasGap: true };
    });
  });

  return {
    rows,
    keyOf,
    state: stateOf(rows, list),
    hasMore,
    // The first rows of all are no refresh.
    isRefreshing: list.awaited === 'first' && list.hadRows && rows.length > 0,
    isLoadingMore: list.awaited === 'next',
    isMoreLost: list.lost === 'next',
    /** The list calls it whenever its end comes near. */
    loadMore: () => {
      if (running.current || !isInFront.current) endedRows.current = rows;
      else if (hasMore) ask('next');
    },
    // Who waits for an answer keeps these two, and may call them when the list has another filter.
    /** Starts the list anew. The rows stay until the first page has arrived, and when it is lost. */
    refresh: () => {
      flushOnlineCallbacks();
      return latest.current.ask('first');
    },
    /** Brings the first page up to date. Nothing else moves. A covered list waits until it is back. */
    renew: () => latest.current.renew(),
    tryAgain,
    /**
     * Changes the rows shown, as after an answer to one of them, and those on their way: so the change must be
     * idempotent. Rows of a slice change there.
     */
    change(change: (rows: Row[]) => Row[]) {
      updates.add(change);
      changeShown(change);
    },
    /** For rows that arrive with their optimistic updates, such as posts and comments. */
    changeShown,
  };
}

export type PagedRows<Row> = ReturnType<typeof usePagedList<Row>>;

/** `ready` also means that there are rows, though later ones have failed. */
type State = 'loading' | 'ready' | 'failed' | 'locked';

function stateOf(rows: unknown[], { isLocked, awaited, lost, page }: List<unknown>): State {
  if (isLocked) return 'locked';
  if (rows.length > 0) return 'ready';
  // Rows may still come.
  if (awaited && (awaited !== 'renewed' || page === 0)) return 'loading';
  return lost ? 'failed' : 'ready';
}

function withPage<Row>(
  before: List<Row>,
  { rows, last, isLocked = false }: Page<Row>,
  { wanted, number, hasGone }: Request,
  keyOf: (row: Row) => string,
): Partial<List<Row>> {
  const arrived = rows ?? [];
  // All that it held has gone meanwhile.
  const hasGap = rows?.length === 0 && !last;
  if (wanted === 'next') {
    if (hasGone) return { hasGap: true, isLocked };
    // An empty page doesn't count: later rows may still move up to its place.
    const page = last && arrived.length === 0 ? before.page : number;
    const all = uniqueBy([...before.rows, ...arrived], keyOf);
    return { rows: all, page, hasMore: !last, hasGap, isLocked };
  }
  const rest = (first: Row[]) => restBelow(first, before.rows, keyOf);
  // Below a first page that has changed, the rows stay that new ones have moved down.
  const hasLater = before.page > 1 || rest(arrived.slice(-1)).length > 0;
  const below = wanted === 'renewed' && !last && hasLater ? rest(arrived) : [];
  if (below.length > 0) return { rows: uniqueBy([...arrived, ...below], keyOf), isLocked };
  // Some lists ask for all that stands at once.
  const page = !rows || arrived.length < before.rows.length ? 1 : Math.max(1, before.page);
  return {
    rows: uniqueBy(arrived, keyOf),
    page: hasGone && !last ? page - 1 : page,
    hasMore: !last,
    hasGap,
    isLocked,
  };
}

/**
 * The list stays the same while its rows do. A new one reports its end at once, so a slice that
 * stores an empty page would have one page after the other asked for.
 */
function useSteady<Row>(next: Row[]) {
  const [rows, setRows] = useState(next);
  if (next.length === rows.length && next.every((row, index) => row === rows[index])) return rows;
  setRows(next);
  return next;
}
