/*
 * Shows one of three lists of fan zones, picked by `which`, with a search bar and a team filter
 * over it. What is typed or ticked is kept apart from `query`: the bar and the sheet write `typed`
 * and `ticked`, and `start` copies them into `query`, from which the pages are asked. A new
 * `query` gives `usePagedList` a new filter string, and so a new list. Rows are also dropped on
 * the spot, by the list's own `belongs`, once something known of a zone says that the viewer has
 * left it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListEmptyComponent } from '../../../components/lists/ListEmptyComponent';
import { SearchBar, searchTermOf } from '../../../components/lists/SearchBars';
import { usePagedList } from '../../../components/lists/usePagedList';
import { PageAboveKeyboard } from '../../../platform/keyboard';
import { openPage } from '../../../services/navigation';
import { isLastPage } from '../../../services/records';
import { fanzoneActions } from '../../../store/fanzone';
import { useRequest, useUserId } from '../../../store/hooks';
import { colors } from '../../../theme/colors';
import { Strings } from '../../../theme/strings';
import type { FanZone, Id } from '../../../types/records';
import { AddZoneCell } from '../AddZoneCell';
import { useExplorePage } from '../useExplorePage';
import { ZoneGrid } from '../ZoneGrid';
import { ListBar, ListBarButton } from './ListBar';
import { ALL_TEAMS, ZoneFilter } from './ZoneFilter';

/**
 * The viewer's zones. `hint` says how there can be more of them, and `open` leads there. What is known
 * of a zone by now tells whether it still `belongs` into the list.
 */
const lists = {
  created: {
    getZones: fanzoneActions.getCreatedZones,
    getTeams: fanzoneActions.getCreatedChannels,
    none: '',
    hint: Strings.fanzone.createNewFanzone,
    open: () => openPage('CreateFanzone'),
    belongs: () => true,
  },
  followed: {
    getZones: fanzoneActions.getFollowingZones,
    getTeams: fanzoneActions.getFollowingChannels,
    none: 'No Following Fan Zones Found',
    hint: 'Follow Fan Zones',
    open: undefined,
    // Without `followers` nothing speaks against the zone, so it stays. With them it stays only
    // while the viewer is among them.
    belongs: ({ followers }: FanZone, viewer: Id) => followers?.includes(viewer) ?? true,
  },
  favourite: {
    getZones: fanzoneActions.getFavZones,
    getTeams: fanzoneActions.getFavChannels,
    none: 'No Favorite Fan Zones Found',
    hint: Strings.fanzone.addFavouriteZones,
    open: () => openPage('AddFavZones'),
    // A zone that doesn't say `isFav` counts as a favourite, since this list brought it. An
    // explicit false takes it out.
    belongs: ({ isFav = true }: FanZone) => isFav,
  },
};

/**
 * The request and the test for the last page must use the same number, or the list would stop too
 * early or ask on past its end.
 */
const PER_PAGE = 12;

type MyZonesProps = {
  which: keyof typeof lists;
  /** Without it there is room for something else in its place. */
  title?: string;
};

/** Some of the viewer's fan zones, to search and to narrow down. */
export function MyZones({ which, title }: MyZonesProps) {
  const explore = useExplorePage();
  // The default steps in where a list has `open: undefined`, which is the followed one: its
  // invitation leads to the explore page. The hook above runs for the other lists too, as hooks
  // can't depend on `which`.
  const { getZones, getTeams, none, hint, open = explore, belongs } = lists[which];
  const ask = useRequest();
  const [isSearching, setIsSearching] = useState(false);
  // Kept as typed for the bar to show, while `query` holds what `searchTermOf` makes of it.
  const [typed, setTyped] = useState('');
  const [isFiltering, setIsFiltering] = useState(false);
  const [ticked, setTicked] = useState(ALL_TEAMS);
  const [query, setQuery] = useState({ ...ALL_TEAMS, searchTerm: '' });

  // The values are joined in the order league, team, search term: league "nba" without a team and
  // a search for "bulls" give "nba||bulls". A field added to `query` becomes part of this string
  // by itself.
  const zones = usePagedList(
    async (page) => {
      const { result } = await ask(getZones, { ...query, page, perPage: PER_PAGE });
      return { rows: result, last: isLastPage(result, PER_PAGE) };
    },
    { filter: Object.values(query).join('|'), renewOnFocus: true },
  );

  // Coming back renews the first page only, but a zone may have been left further down.
  const viewer = useUserId();
  const isFocused = useIsFocused();
  // As an effect event it sees the latest rows, viewer and `belongs` without making the effect
  // below depend on them.
  const removeLeft = useEffectEvent(() =>
    zones.change((rows) => rows.filter((zone) => belongs(zone, viewer))),
  );
  // Runs on coming back and again whenever the rows change in view, so that a page fetched later
  // is sifted too. While another page is in front the rows are left alone.
  useEffect(() => {
    if (isFocused) removeLeft();
  }, [isFocused, zones.rows]);

  /** Whatever starts the list anew takes along what is ticked by then, applied or not. */
  const start = (change: Partial<typeof query> = {}) =>
    setQuery({ ...query, ...ticked, ...change });

  const search = (text: string) => {
    setTyped(text);
    // The term goes in as a change because `query` still holds the former one during this call.
    start({ searchTerm: searchTermOf(text) });
  };
  const closeFilter = () => setIsFiltering(false);
  const refresh = () => {
    // With nothing newly ticked this leaves the filter string as it was, so the list is also told
    // to refresh below.
    start();
    return zones.refresh();
  };

  // To the first favourite the empty page invites, to all others a tile.
  const hasTile = which === 'created' || (which === 'favourite' && zones.rows.length > 0);
  // Goes by `query`, not by `ticked`: the button lights up once a filter is in use, not while it
  // is still being chosen.
  const isFiltered = Boolean(query.league || query.channel_id);
  return (
    <PageAboveKeyboard style={styles.page}>
      <ListBar title={title}>
        <ListBarButton
          icon={isSearching ? 'closeCrossIcon' : 'searchIcon'}
          label={isSearching ? 'Close search' : Strings.fanzone.searchZone}
          onPress={() => setIsSearching(!isSearching)}
        />
        <ListBarButton
          icon="fanzoneFilter"
          label="Filters"
          isOn={isFiltered}
          onPress={() => setIsFiltering(true)}
        />
      </ListBar>
      {isSearching && (
        <View style={styles.search}>
          <SearchBar
            autoFocus
            placeholder={Strings.fanzone.searchZone}
            value={typed}
            onChangeText={search}
            onClear={() => search('')}
          />
        </View>
      )}
      <ZoneGrid
        zones={{ ...zones, refresh }}
        first={hasTile ? <AddZoneCell title={hint} onPress={open} /> : undefined}
        empty={
          <ListEmptyComponent
            icon="feedEmpty"
            title={none}
            subTitle={isFiltered || query.searchTerm ? '' : hint}
            onPress={open}
          />
        }
      />
      <ZoneFilter
        isOpen={isFiltering}
        close={closeFilter}
        getTeams={async () => (await ask(getTeams, {})).result}
        ticked={ticked}
        onTick={setTicked}
        apply={() => {
          start();
          closeFilter();
        }}
        clear={() => {
          setTicked(ALL_TEAMS);
          // `ticked` keeps its old value until the next render, and `start` would copy that into
          // `query`. Passing ALL_TEAMS as the change overrides it, while the search term stays.
          start(ALL_TEAMS);
          closeFilter();
        }}
      />
    </PageAboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  search: { paddingHorizontal: 15 },
});
