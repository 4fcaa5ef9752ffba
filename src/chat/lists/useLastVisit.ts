import { useEffect } from 'react';

import type { PagedRows } from '../../components/lists/usePagedList';
import type { ChatUser } from '../../types/chat';
import { useMe } from '../FanChatContext';

/** What each list held, by its name. It is forgotten with the person's log-in. */
const visits = new WeakMap<ChatUser, Record<string, unknown[]>>();

/** Until its first page has come, a list shows what it held before. A search shows only what it finds. */
export function useLastVisit<Row>(name: string, list: PagedRows<Row>, isSearch: boolean) {
  const me = useMe();
  const { rows, state } = list;
  useEffect(() => {
    if (state === 'ready' && !isSearch) visits.set(me, { ...visits.get(me), [name]: rows });
  }, [me, name, rows, state, isSearch]);

  const known = (visits.get(me)?.[name] ?? []) as Row[];
  const isAwaited = state === 'loading' || state === 'failed';
  if (!isAwaited || isSearch || known.length === 0) return list;
  return { ...list, rows: known, state: 'ready' as const };
}
