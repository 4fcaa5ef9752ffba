import { useRef, type ReactElement } from 'react';

import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { PagedList } from '../../components/lists/PagedList';
import { usePagedList } from '../../components/lists/usePagedList';
import { Strings } from '../../theme/strings';
import { useMe } from '../FanChatContext';
import { useChatEvents } from '../useChatEvents';
import type { ListManager } from './managers';

const PER_PAGE = 30;

type ChatListProps<Row> = {
  manager: ListManager<Row>;
  /** What is searched for. */
  keyword?: string;
  renderRow: (row: Row) => ReactElement;
  empty?: ReactElement;
};

const nobodyYet = (
  <ListEmptyComponent
    icon="chatEmpty"
    iconSize={{ width: 100, height: 70 }}
    title={Strings.chatStrings.nochats}
    subTitle={Strings.chatStrings.connectFriends}
  />
);

/** Conversations, teammates or groups: read page by page, kept live, and up to date at each visit. */
export function ChatList<Row>({
  manager,
  keyword = '',
  renderRow,
  empty = nobodyYet,
}: ChatListProps<Row>) {
  const me = useMe();
  /** What each page ended with: the next one begins after it. */
  const ends = useRef<Record<number, number | string | undefined>>({});
  const list = usePagedList<Row>(
    async (page) => {
      const after = ends.current[page - 1];
      const { rows, next } = await manager.read({ keyword, limit: PER_PAGE, after });
      ends.current[page] = next;
      return { rows, last: rows.length < PER_PAGE };
    },
    { keyOf: manager.keyOf, filter: keyword, renewOnFocus: true },
  );
  useChatEvents(manager.name, { ...manager.hears(list.change, me), onConnected: list.renew });
  return <PagedList {...list} renderRow={renderRow} empty={empty} />;
}
