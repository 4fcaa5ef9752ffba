import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { searchTermOf } from '../../components/lists/SearchBars';
import { TabStrip } from '../../components/TabStrip';
import { useRequest, useUserId } from '../../store/hooks';
import { lockerRoomActions as requests } from '../../store/lockerRoom';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { Id } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { PeopleList } from './PeopleList';
import { RelationButton, type RelationWord } from './RelationButton';
import { usePeople } from './usePeople';

const lists = {
  followers: {
    get: requests.followersList,
    find: requests.searchFollowersList,
    nobody: 'No followers found.',
  },
  following: {
    get: requests.followingList,
    find: requests.searchFollowingList,
    nobody: 'No followings found.',
  },
};
type Kind = keyof typeof lists;

/** Who follows a person, and whom that person follows. */
export function FollowFollowingList({ route, navigation }: ScreenProps<'FollowersList'>) {
  const { data, type, title, followerCount, followingCount } = route.params;
  const [kind, setKind] = useState<Kind>(type === 'following' ? 'following' : 'followers');
  const [counts, setCounts] = useState({ followers: followerCount, following: followingCount });
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <View style={styles.page}>
      <TabStrip
        tabs={[
          {
            value: 'followers',
            title: counts.followers === 1 ? Strings.follower : Strings.followers,
            count: counts.followers,
          },
          { value: 'following', title: Strings.following, count: counts.following },
        ]}
        chosen={kind}
        onChoose={setKind}
        style={styles.tabs}
      />
      <FollowList
        key={kind}
        kind={kind}
        user={data._id}
        onCount={(count) => setCounts((before) => ({ ...before, [kind]: count }))}
      />
    </View>
  );
}

const words: RelationWord[] = [
  { flag: 'is_followed', title: 'Following', colour: colors.secondary },
  { flag: 'is_teammate_request_sent', title: 'Request Sent', colour: colors.secondary },
  { flag: 'is_teammate', title: 'Teammates', colour: colors.secondary },
  { title: 'Add', colour: colors.secondary },
];

type FollowListProps = { kind: Kind; user: Id; onCount: (count?: number) => void };

function FollowList({ kind, user, onCount }: FollowListProps) {
  const ask = useRequest();
  const viewer = useUserId();
  const { get, find, nobody } = lists[kind];
  const list = usePeople(
    async (page, searchText) => {
      const query = { user, page, perPage: 20 };
      if (searchText) return { rows: await ask(find, { ...query, searchText }), last: false };
      const { data: rows, count } = await ask(get, query);
      onCount(count);
      return { rows, last: false };
    },
    { asks: searchTermOf },
  );
  return (
    <PeopleList
      {...list}
      searchFor={Strings.searchForPeople}
      nobody={nobody}
      nobodyFound={nobody}
      renderEnd={(person, openSheet) =>
        person._id !== viewer && (
          <RelationButton person={person} words={words} onPress={openSheet} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  tabs: { marginHorizontal: 20, marginTop: 10 },
});
