/*
 * Searches users, athletes and teams by one keyword and shows the finds in three tabs. The
 * header's `Field` reports the text to `Search`, which trims it into the keyword for `Results`,
 * where `useSearch` supplies the rows of each tab. A press on a row opens the page for its role.
 * The dots put the row into `chosen` instead, which opens `FavouriteSheet` for athletes and teams
 * and `RelationSheet` for others.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Layer } from '../../components/Layer';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { PagedList } from '../../components/lists/PagedList';
import { Row } from '../../components/lists/Row';
import { CustomSearchBar } from '../../components/lists/SearchBars';
import { LockerRoomTeammates } from '../../components/lists/Shimmers';
import type { PagedRows } from '../../components/lists/usePagedList';
import { SvgImage } from '../../components/SvgImage';
import { TabStrip, withCount } from '../../components/TabStrip';
import { Text } from '../../components/Text';
import { PRESS_THROTTLE, useThrottledPress } from '../../components/useThrottledPress';
import { PageAboveKeyboard } from '../../platform/keyboard';
import { Pressable } from '../../platform/pressable';
import { pushPage } from '../../services/navigation';
import { useDispatch, useStore } from '../../store/hooks';
import { flushSearchResult } from '../../store/search';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { Player, Team, UserRow } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { AccountPicture } from '../sports/AccountPicture';
import { FavouriteSheet } from '../sports/FavouriteSheet';
import { RelationSheet } from './RelationSheet';
import { useSearch } from './useSearch';

const { placeholderSearchall, searchEmpty, noResult, noResultsub } = Strings.searchStrings;

/**
 * Each `value` is also a key into the `lists` of `useSearch`. `as const` keeps them literal, so
 * that `Tab` is 'user' | 'player' | 'team' and not any string.
 */
const tabs = [
  { value: 'user', title: 'Users' },
  { value: 'player', title: 'Celebrities' },
  { value: 'team', title: 'Teams' },
] as const;
type Tab = (typeof tabs)[number]['value'];

/**
 * The role on a row reads 'celebrity' where the tab's value is 'player', so a row's role can't be
 * compared with a `Tab`.
 */
const isAthlete = (row: UserRow): row is Player => row.role === 'celebrity';
const isTeam = (row: UserRow): row is Team => row.role === 'team';

/** Finds fans, athletes and teams. The field stands in the header. */
export function Search({ navigation }: ScreenProps<'Search'>) {
  const dispatch = useDispatch();
  const [typed, setTyped] = useState('');
  // Kept here and not in `Results`, which unmounts when the field is emptied: the next search
  // opens on the same tab.
  const [tab, setTab] = useState<Tab>('user');
  const [chosen, setChosen] = useState<UserRow>();
  const closeSheet = () => setChosen(undefined);
  // Spaces alone become an empty keyword and bring up the hint in place of results. Typing a space
  // after 'jo' leaves the keyword at 'jo'.
  const keyword = typed.trim();

  // React keeps `setTyped` the same for the life of the component, so it needn't be a dependency,
  // and the header isn't set again with each letter.
  useLayoutEffect(
    () => navigation.setOptions({ headerTitle: () => <Field onChange={setTyped} /> }),
    [navigation],
  );
  // What an earlier visit has found is old by now.
  useEffect(() => void dispatch(flushSearchResult()), [dispatch]);

  const openMenu = (row: UserRow) => {
    // The keyboard goes first, so that it doesn't share the screen with the sheet.
    Keyboard.dismiss();
    setChosen(row);
  };
  const open = (row: UserRow) => {
    Keyboard.dismiss();
    // Both checks also narrow the type of the row. The two profiles take the whole row, the locker
    // room only a username; whoever is neither athlete nor team ends up there, whatever the role
    // says.
    if (isAthlete(row)) pushPage('PlayerProfile', { playerProfileData: row });
    else if (isTeam(row)) pushPage('TeamProfile', { teamDetail: row });
    else pushPage('LockerRoom', { user: row.username, enableBack: true });
  };

  // At most one sheet gets somebody. For a team `account` is the row and `RelationSheet` gets
  // undefined; for a fan it is the other way round; with nobody chosen both get undefined and stay
  // closed.
  const account = chosen && (isAthlete(chosen) || isTeam(chosen)) ? chosen : undefined;
  return (
    <PageAboveKeyboard style={styles.page}>
      {keyword ? (
        <Results keyword={keyword} tab={tab} onChooseTab={setTab} open={open} openMenu={openMenu} />
      ) : (
        <ListEmptyComponent
          icon="searchEmpty"
          iconColor={colors.white}
          title={Strings.search}
          subTitle={searchEmpty}
        />
      )}
      <RelationSheet person={account ? undefined : chosen} close={closeSheet} />
      <FavouriteSheet account={account} close={closeSheet} />
    </PageAboveKeyboard>
  );
}

/**
 * Passes no value to the search bar: `Search` hears of each change but doesn't put a text into the
 * field.
 */
function Field({ onChange }: { onChange: (text: string) => void }) {
  // Read from the store here, because a flag passed down from `Search` would mean setting the
  // header's options again whenever loading starts or ends.
  const isLoading = useStore(({ search }) => search.isLoading);
  return (
    <CustomSearchBar
      placeholder={placeholderSearchall}
      isLoading={isLoading}
      onChangeText={onChange}
    />
  );
}

type ResultsProps = {
  /**
   * Trimmed and never empty, since `Search` shows the hint instead when there is none.
   */
  keyword: string;
  tab: Tab;
  onChooseTab: (tab: Tab) => void;
  open: (row: UserRow) => void;
  openMenu: (row: UserRow) => void;
};

function Results({ keyword, tab, onChooseTab, open, openMenu }: ResultsProps) {
  // `isWhole` settles what an empty list means in `countOf`. Seven rows count as 7 either way; no
  // rows count as 0 when it is true and as undefined when it isn't, so that a tab doesn't claim 0
  // too early.
  const { lists, isWhole } = useSearch(keyword);
  // One throttle serves all three tabs, so a double tap doesn't push the same page twice.
  // `openMenu` goes without: choosing the same row again changes nothing.
  const openOnce = useThrottledPress(open, PRESS_THROTTLE.page);

  // That there are none only the server can say.
  const countOf = (value: Tab) => lists[value].rows.length || (isWhole ? 0 : undefined);
  // All three lists are mounted at once and one of them is in front, so a tab keeps its scroll
  // position while another is looked at.
  return (
    <>
      <TabStrip
        tabs={tabs.map((one) => ({ ...one, count: countOf(one.value) }))}
        chosen={tab}
        onChoose={onChooseTab}
        style={styles.tabs}
      />
      <View style={styles.lists}>
        {tabs.map(({ value, title }) => (
          <Layer key={value} isInFront={value === tab}>
            <Found
              keyword={keyword}
              heading={`Search results for '${keyword}' in ${withCount(title, countOf(value))}`}
              rows={lists[value]}
              open={openOnce}
              openMenu={openMenu}
            />
          </Layer>
        ))}
      </View>
    </>
  );
}

type FoundProps = Pick<ResultsProps, 'keyword' | 'open' | 'openMenu'> & {
  heading: string;
  rows: PagedRows<UserRow>;
};

/** What one tab lists. Another keyword begins at its top. */
function Found({ keyword, heading, rows, open, openMenu }: FoundProps) {
  const list = useRef<FlashListRef<UserRow>>(null);
  // The list stays mounted from one keyword to the next and would keep its old offset. The jump
  // isn't animated, as the rows it would glide past belong to another search.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [keyword]);

  return (
    <PagedList
      {...rows}
      ref={list}
      header={
        <Text role="heading" style={styles.heading}>
          {heading}
        </Text>
      }
      placeholder={<LockerRoomTeammates />}
      empty={
        <ListEmptyComponent
          icon="searchEmpty"
          iconColor={colors.white}
          title={noResult}
          subTitle={noResultsub}
        />
      }
      onScrollBeginDrag={Keyboard.dismiss}
      renderRow={(row) => (
        <Row
          picture={<AccountPicture account={row} size={40} />}
          name={row.name}
          secondLine={row.display_name === row.name ? undefined : row.display_name}
          end={
            <Pressable role="button" aria-label="Options" onPress={() => openMenu(row)}>
              <SvgImage icon="dotMenu" width={25} height={15} color={colors.black} />
            </Pressable>
          }
          onPress={() => open(row)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  tabs: { margin: 12 },
  lists: { flex: 1 },
  heading: {
    marginHorizontal: 15,
    marginBottom: 4,
    color: colors.grayBlack,
    fontFamily: font.medium,
    fontSize: fontSize.small,
  },
});
