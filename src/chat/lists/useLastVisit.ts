import { useEffect, useReducer } from 'react';

import type { PagedRows } from '../../components/lists/usePagedList';
import type { ChatUser } from '../../types/chat';
import { useMe } from '../FanChatContext';
import { PER_PAGE, type ListManager } from './managers';

/** The first page of each list, by its manager. It is forgotten with the person's log-in. */
const visits = new WeakMap<ChatUser, WeakMap<object, unknown[]>>();

/**
 * Until its first page has come, a list shows what it held before, and what has changed since. A search
 * shows only what it finds.
 */
export function useLastVisit<Row>(
  manager: ListManager<Row>,
  list: PagedRows<Row>,
  isSearch: boolean,
): PagedRows<Row> {
  const me = useMe();
  const { rows, state } = list;
  useEffect(() => {
    if (state !== 'ready' || isSearch) return;
    if (!visits.has(me)) visits.set(me, new WeakMap());
    visits.get(me)?.set(manager, rows.slice(0, PER_PAGE));
  }, [me, manager, rows, state, isSearch]);

  const getKnown = () => visits.get(me)?.get(manager) as Row[] | undefined;
  const [, redraw] = useReducer((times: number) => times + 1, 0);
  const change: typeof list.change = (next) => {
    const before = getKnown();
    if (before) visits.get(me)?.set(manager, next(before));
    redraw();
    return list.change(next);
  };

  const known = getKnown();
  const isAwaited = state === 'loading' || state === 'failed';
  if (!isAwaited || isSearch || !known?.length) return { ...list, change };
  return { ...list, change, rows: known, state: 'ready' };
}
