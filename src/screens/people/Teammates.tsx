/*
 * Lists a person's teammates and, on the viewer's own page, adds a search, an offer to invite and
 * a tab with the requests. `TeammateList` gives `usePeople` one function for two jobs: without a
 * keyword it pages through the owner's teammates, with one through a search among users at large.
 * While there is text in the field, each row ends in a `RelationButton`, which opens the sheet of
 * `PeopleList`.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TabStrip } from '../../components/TabStrip';
import { isLastPage } from '../../services/records';
import { useRequest, useUserId } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { Id } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { PeopleList } from './PeopleList';
import { RelationButton, type RelationWord } from './RelationButton';
import { TeammateRequests } from './TeammateRequests';
import { usePeople } from './usePeople';

const tabs = [
  { value: 'teammates', title: Strings.teammates },
  { value: 'requests', title: 'Requests' },
] as const;

/** The teammates of a person; or one's own, with those who want to be or are asked to be. */
export function Teammates({ route }: ScreenProps<'Teammates'>) {
  const viewer = useUserId();
  const [tab, setTab] = useState<(typeof tabs)[number]['value']>('teammates');
  // A route without an id means the viewer's own page.
  const owner = route.params.data._id ?? viewer;
  if (!owner) return null;
  // The `key` mounts the list anew for another owner, so that neither the rows nor `standing` of
  // the former one carry over.
  if (owner !== viewer) return <TeammateList key={owner} owner={owner} />;
  return (
    <View style={styles.page}>
      <TabStrip tabs={tabs} chosen={tab} onChoose={setTab} style={styles.tabs} />
      {tab === 'teammates' ? <TeammateList owner={owner} isOwn /> : <TeammateRequests />}
    </View>
  );
}

const PER_PAGE = 10;

/** One letter changes nothing: it is on its way to two, or to none. */
const notOneLetter = (typed: string) => (typed.length === 1 ? undefined : typed);

/**
 * Only the last entry has a colour, so a filled button marks somebody to whom none of the four
 * flags applies.
 */
const words: RelationWord[] = [
  { flag: 'is_teammate_request_received', title: 'Respond' },
  { flag: 'is_teammate', title: 'Teammate' },
  { flag: 'is_following', title: 'Following' },
  { flag: 'is_teammate_request_sent', title: 'Request Sent' },
  { title: '+  Add', colour: colors.primary },
];

/** Among one's own teammates one also finds those who aren't yet. */
function TeammateList({ owner, isOwn = false }: { owner: Id; isOwn?: boolean }) {
  const ask = useRequest();
  // The first page comes again together with all others that stand: who is new may belong there.
  const standing = useRef(1);

  const getTeammates = async (page: number) => {
    // Remembers the furthest page asked for and doesn't shrink while the list is mounted.
    standing.current = Math.max(standing.current, page);
    // After page 3 a renewal asks for page 1 with 10 * 3 = 30 rows, so the list doesn't fall back
    // to ten. Page 4 then asks for 10 again and still fits, because 30 rows come before it.
    const perPage = page === 1 ? PER_PAGE * standing.current : PER_PAGE;
    const { result, permission } = await ask(lockerRoomActions.searchUserTeammatesAndOtherUsers, {
      user: owner,
      page,
      perPage,
    });
    const rows = result.teammatesUsers;
    // Measured by the size that was asked for: 12 rows out of 30 are a short page, though they are
    // more than `PER_PAGE`.
    return { rows, last: isLastPage(rows, perPage), isLocked: !permission.teammates };
  };
  // Leaves `standing` alone, as the pages of a search say nothing about how many teammates are
  // listed.
  const find = async (keyword: string, page: number) => {
    const { result } = await ask(lockerRoomActions.searchGlobalTeammates, {
      keyword,
      role: 'user',
      filter: true,
      page,
      perPage: PER_PAGE,
    });
    const rows = result.data;
    return { rows, last: isLastPage(rows, PER_PAGE) };
  };
  // The `flag` names what the listed people are to the viewer. In somebody else's list they
  // needn't be the viewer's teammates, so none is given there.
  const list = usePeople((page, keyword) => (keyword ? find(keyword, page) : getTeammates(page)), {
    asks: notOneLetter,
    renewOnFocus: true,
    flag: isOwn ? 'is_teammate' : undefined,
  });

  return (
    <PeopleList
      {...list}
      searchFor={isOwn ? 'Search for a Teammate' : undefined}
      nobody={Strings.noTeammates}
      canInvite={isOwn}
      renderEnd={(person, openSheet) =>
        list.typed !== '' && <RelationButton person={person} words={words} onPress={openSheet} />
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  tabs: { marginHorizontal: 20, marginTop: 10 },
});
