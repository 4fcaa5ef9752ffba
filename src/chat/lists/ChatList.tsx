import { useRef, type ReactElement } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { PagedList } from '../../components/lists/PagedList';
import { LockerRoomTeammates } from '../../components/lists/Shimmers';
import { usePagedList } from '../../components/lists/usePagedList';
import { Strings } from '../../theme/strings';
import { blockEvents } from '../conversation/blocking';
import { useMe } from '../FanChatContext';
import { groupEvents } from '../groupEvents';
import { outboxEvents } from '../outbox';
import { receiverOf } from '../partner';
import { useChatEvents } from '../useChatEvents';
import { PER_PAGE, type ListManager, type LiveRows } from './managers';
import { useLastVisit } from './useLastVisit';

type ChatListProps<Row> = {
  manager: ListManager<Row>;
  /** What is searched for. */
  keyword?: string;
  /** The words of an empty list. */
  nobody?: string;
  /** Stands below them. */
  advice?: string;
  /** The words of a search without a hit. */
  nobodyFound?: string;
  renderRow: (row: Row, change: LiveRows<Row>['change']) => ReactElement | null;
  onScrollBeginDrag?: () => void;
  /** In points, for what floats over the last row. */
  roomBelow?: number;
};

/** Conversations, teammates or groups: read page by page, kept live, and up to date at each visit. */
export function ChatList<Row>({
  manager,
  keyword = '',
  nobody = Strings.chatStrings.nochats,
  advice = Strings.chatStrings.connectFriends,
  nobodyFound = Strings.noSearchResult,
  renderRow,
  onScrollBeginDrag,
  roomBelow = 0,
}: ChatListProps<Row>) {
  const me = useMe();
  const { bottom } = useSafeAreaInsets();
  /** What each page of a search ended with: the next one begins after it. */
  const ends = useRef<Record<string, number | string | undefined>>({});
  const list = usePagedList<Row>(
    async (page) => {
      const after = ends.current[`${page - 1} ${keyword}`];
      const { rows, next } = await manager.read({ keyword, limit: PER_PAGE, after });
      ends.current[`${page} ${keyword}`] = next;
      return { rows, last: next === undefined };
    },
    { keyOf: manager.keyOf, filter: keyword, renewOnFocus: true },
  );
  const shown = useLastVisit(manager, list, keyword !== '');
  const { rows, renew } = list;
  const { change } = shown;

  const { onMessageSent, onGroupChanged, onUserBlocked, ...heard } = manager.hears(
    { rows, keyword, change, renew },
    me,
  );
  useChatEvents(manager.name, { ...heard, onConnected: renew });
  outboxEvents.useListener(({ event }) => {
    if (event[0] === 'messageSent' && event[1]) onMessageSent?.(event[1]);
  });
  blockEvents.useListener((user) => onUserBlocked?.(user));
  groupEvents.useListener(({ event, group }) => {
    if (event === 'groupCreated') return renew();
    if (event !== 'groupDeleted' && event !== 'leftGroup') return onGroupChanged?.(group);
    change((before) =>
      before.filter((row) => receiverOf(manager.partnerOf(row)).receiverId !== group.guid),
    );
  });

  return (
    <PagedList
      {...shown}
      renderRow={(row) => renderRow(row, change)}
      placeholder={<LockerRoomTeammates />}
      empty={
        <ListEmptyComponent
          icon="chatEmpty"
          iconSize={{ width: 100, height: 70 }}
          title={keyword ? nobodyFound : nobody}
          subTitle={keyword ? undefined : advice}
        />
      }
      onScrollBeginDrag={onScrollBeginDrag}
      contentContainerStyle={{ paddingBottom: bottom + roomBelow }}
    />
  );
}
