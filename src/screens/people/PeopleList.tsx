import { useState, type ReactElement, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Avatar } from '../../components/Avatar';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { PagedList } from '../../components/lists/PagedList';
import { Row } from '../../components/lists/Row';
import { SearchBar } from '../../components/lists/SearchBars';
import { LockerRoomTeammates } from '../../components/lists/Shimmers';
import { Text } from '../../components/Text';
import { PRESS_THROTTLE, useThrottledPress } from '../../components/useThrottledPress';
import { PageAboveKeyboard, useIsKeyboardOpen } from '../../platform/keyboard';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { UserRow } from '../../types/records';
import { InviteButton, InvitePeople } from './Invite';
import { RelationSheet } from './RelationSheet';
import { useOpenPerson } from './useOpenPerson';
import type { usePeople } from './usePeople';

type PeopleListProps<Person extends UserRow> = ReturnType<typeof usePeople<Person>> & {
  /** What the search field says. Without it there is none. */
  searchFor?: string;
  /** The words of an empty list. */
  nobody: string;
  /** The words of a search that has found nobody. */
  nobodyFound?: string;
  /** Known already: they show until the list has come, and below a search that finds nobody. */
  known?: Person[];
  /** Offers to bring along somebody who isn't here yet. */
  canInvite?: boolean;
  /** Both of a person's names, where the viewer may not know them well. */
  hasBothNames?: boolean;
  /** Wide buttons stand below a long name, which they would cut. */
  hasWholeNames?: boolean;
  /** Their pages show the viewer's notifications, too. */
  hasBell?: boolean;
  placeholder?: ReactElement;
  /** What the viewer may do with a person. `openSheet` opens a `RelationSheet`. */
  renderEnd?: (person: Person, openSheet: () => void) => ReactNode;
};

/** People below each other, with what can be done with each of them. */
export function PeopleList<Person extends UserRow>({
  people,
  typed,
  search,
  keyword,
  searchFor,
  nobody,
  nobodyFound = Strings.noSearchResult,
  known = [],
  canInvite = false,
  hasBothNames = false,
  hasWholeNames = false,
  hasBell,
  placeholder = <LockerRoomTeammates />,
  renderEnd,
}: PeopleListProps<Person>) {
  const { bottom } = useSafeAreaInsets();
  const [chosen, setChosen] = useState<Person>();
  const openPerson = useOpenPerson();
  const openOnce = useThrottledPress(openPerson, PRESS_THROTTLE.page);
  const openSheet = (person: Person) => {
    Keyboard.dismiss();
    setChosen(person);
  };

  const isLocked = people.state === 'locked';
  const isAwaited = people.state === 'loading' || people.state === 'failed';
  const shown =
    isAwaited && keyword === '' && known.length > 0
      ? { ...people, rows: known, state: 'ready' as const }
      : people;
  // In a browser it would rise with the keyboard, and lie over whom one has just found.
  const isKeyboardOpen = useIsKeyboardOpen();
  const canInviteHere = canInvite && typed !== '' && shown.rows.length > 0 && !isKeyboardOpen;

  const renderPerson = (person: Person) => (
    // The list uses a row's place again for others: a button that turns doesn't come along.
    <Row
      key={person._id}
      picture={
        <Avatar hasShadow size={40} title={person.name} source={person.picture || undefined} />
      }
      name={hasBothNames ? person.name : person.display_name}
      secondLine={
        hasBothNames && person.display_name !== person.name ? person.display_name : undefined
      }
      isVerified={person.verified}
      isNameWhole={hasWholeNames}
      end={renderEnd?.(person, () => openSheet(person))}
      onPress={openPerson && (() => openOnce(person.username, hasBell))}
    />
  );

  return (
    <View style={styles.page}>
      <PageAboveKeyboard style={styles.list}>
        {searchFor && !isLocked && (
          <View style={styles.search}>
            <SearchBar
              placeholder={searchFor}
              value={typed}
              onChangeText={search}
              onClear={() => search('')}
            />
          </View>
        )}
        {canInvite && !isLocked && <InviteButton />}
        <PagedList
          {...shown}
          contentContainerStyle={{
            paddingTop: 10,
            paddingBottom: bottom + (canInviteHere ? 80 : 10),
          }}
          placeholder={placeholder}
          empty={
            <>
              <ListEmptyComponent
                icon="listEmptyTeammates"
                iconSize={{ width: 120, height: 120 }}
                title={keyword ? nobodyFound : nobody}
              />
              {canInvite && (
                <View style={styles.invitation}>
                  <InvitePeople />
                  <Text style={styles.promise}>{Strings.inviteFriendsSubtext}</Text>
                </View>
              )}
              {known.map(renderPerson)}
            </>
          }
          renderRow={renderPerson}
        />
      </PageAboveKeyboard>
      {canInviteHere && (
        <View style={[styles.floating, { bottom: bottom + 25 }]}>
          <InvitePeople />
        </View>
      )}
      <RelationSheet person={chosen} close={() => setChosen(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  search: { paddingHorizontal: 20, paddingTop: 10 },
  list: { flex: 1 },
  invitation: { gap: 10, paddingVertical: 15 },
  promise: {
    textAlign: 'center',
    fontFamily: font.regular,
    fontSize: fontSize.normal,
    color: colors.pickerLabel,
  },
  floating: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
});
