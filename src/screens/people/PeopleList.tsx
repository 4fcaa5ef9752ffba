import { StackActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { PagedList } from '../../components/lists/PagedList';
import { Row } from '../../components/lists/Row';
import { SearchBar } from '../../components/lists/SearchBars';
import { LockerRoomTeammates } from '../../components/lists/Shimmers';
import { PRESS_PAUSE, usePressGuard } from '../../components/usePressGuard';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { UserRow } from '../../types/records';
import type { usePeople } from './usePeople';

type PeopleListProps<Person extends UserRow> = ReturnType<typeof usePeople<Person>> & {
  /** What the search field says. Without it there is none. */
  searchFor?: string;
  /** The words of an empty list. */
  nobody: string;
  /** What the viewer may do with a person. */
  renderEnd?: (person: Person) => ReactNode;
  /** Takes the place of opening the person's locker room. */
  openPerson?: (person: Person) => void;
};

/** People below each other, with what can be done with each of them. */
export function PeopleList<Person extends UserRow>({
  people,
  typed,
  search,
  searchFor,
  nobody,
  renderEnd,
  openPerson,
}: PeopleListProps<Person>) {
  const navigation = useNavigation();
  const openLockerRoom = ({ username: user }: Person) =>
    navigation.dispatch(StackActions.push('LockerRoom', { user, enableBack: true }));
  const open = usePressGuard(openPerson ?? openLockerRoom, PRESS_PAUSE.page);

  return (
    <View style={styles.page}>
      {searchFor && (
        <View style={styles.search}>
          <SearchBar
            placeholder={searchFor}
            value={typed}
            onChangeText={search}
            onClear={() => search('')}
          />
        </View>
      )}
      <PagedList
        {...people}
        contentContainerStyle={styles.list}
        placeholder={<LockerRoomTeammates />}
        empty={
          <ListEmptyComponent
            icon="listEmptyTeammates"
            iconSize={{ width: 120, height: 120 }}
            title={typed ? Strings.noSearchResult : nobody}
          />
        }
        renderRow={(person) => (
          // The list uses a row's place again for others: a button that turns doesn't come along.
          <Row
            key={person._id}
            picture={
              <Avatar
                hasShadow
                size={40}
                title={person.name}
                source={person.picture || undefined}
              />
            }
            name={person.display_name}
            isVerified={person.verified}
            end={renderEnd?.(person)}
            onPress={() => open(person)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  search: { paddingHorizontal: 20, paddingTop: 10 },
  list: { paddingVertical: 10 },
});
