/*
 * Offers the teams of the sports picked before, one league at a time, and saves the picked ones.
 * One hook loads the leagues and then their teams; another searches by name within the league on
 * show. The page prefers the search's trees to the loaded ones and gives them to the list. The
 * selection stands apart from both, so it outlasts a change of league or search.
 */
import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { searchgroupedTeams } from '../../api/sports';
import { Failure } from '../../components/Failure';
import { SearchBar } from '../../components/lists/SearchBars';
import { TabStrip } from '../../components/TabStrip';
import { useAsyncAction } from '../../components/useAsyncAction';
import { useSelection } from '../../components/useSelection';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { CANCELLED, useRequest } from '../../store/hooks';
import { onboardingActions } from '../../store/onboarding';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { Refusal } from '../../types/api';
import type { Id, LeagueTeamTree } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { useNavigateToSetupJersey } from './OnboardingHeader';
import { OnboardingPage } from './OnboardingPage';
import { TeamList, type LeagueTeam } from './TeamList';

/**
 * Shared by the loading and the search, so both ask for the first page with the same size. No
 * later page is requested.
 */
const FIRST_TEAMS = { role: 'team', page: 1, perPage: 12 } as const;

/** The second step: teams of the picked sports, found by league or by name. */
export function UserFavoriteTeams({ route, navigation }: ScreenProps<'UserFavoriteTeams'>) {
  const ask = useRequest();
  const { run, isRunning: isSaving } = useAsyncAction();
  const navigateToSetupJersey = useNavigateToSetupJersey();
  // The load depends on the identity of this array. It comes straight from the route's parameters;
  // an array built anew in each render would start the loading again and again.
  const { leagues, trees, isLost, tryAgain } = useLeagueTeams(route.params?.selectedSports);
  const [chosen, setChosen] = useState<string>();
  // Follows the first league until a tab is pressed, and is empty before the leagues arrive. With
  // leagues "nfl" and "ncaaf" and nothing chosen, it is "nfl".
  const league = chosen ?? leagues?.[0] ?? '';
  const [search, setSearch] = useState('');
  // Trimmed, so a search of blanks counts as none and typing a blank at the end sends no new
  // request.
  const found = useFoundTeams(search.trim(), league);
  // From any league.
  const { picked, toggle } = useSelection<LeagueTeam>(({ id }) => id);

  // An empty search result is still an array, so it stays and the list says that no teams were
  // found. Only undefined falls back to the loaded teams, and if those are undefined too, the
  // spinner shows.
  const shownTrees = found ?? trees?.filter((tree) => tree.league === league);

  // Sends the teams whole. A cancelled request ends without a message, while other failures show
  // theirs. Only status 1 gives run a way on.
  const save = async () => {
    try {
      const { status, message } = await ask(onboardingActions.addFavouriteTeams, {
        id: picked,
        type: 'Team',
      });
      if (status !== 1) return;
      showSnackbar(message ?? 'Added to favorites', { duration: SNACKBAR.long });
      return { here: navigateToSetupJersey };
    } catch (refusal) {
      if (refusal === CANCELLED) return;
      const { message } = refusal as Refusal;
      showSnackbar(`error =>${message}`, { duration: SNACKBAR.long });
    }
  };

  const goOn = () => {
    if (picked.length === 0) {
      showSnackbar(Strings.chooseTeams, { duration: SNACKBAR.long });
      return false;
    }
    run(save);
  };

  return (
    <OnboardingPage
      step={2}
      title={Strings.pickFavTeams}
      isLoading={isSaving}
      onNext={goOn}
      skipPress={navigateToSetupJersey}
      backPress={navigation.goBack}
    >
      {isLost ? (
        <Failure tryAgain={tryAgain} />
      ) : (
        <>
          <TabStrip
            tabs={(leagues ?? []).map((slug) => ({ value: slug, title: slug.toUpperCase() }))}
            chosen={league}
            onChoose={setChosen}
            scrolls
            colour="red"
            style={styles.leagues}
          />
          <View style={styles.search}>
            <SearchBar
              placeholder={Strings.searchForATeam}
              value={search}
              onChangeText={setSearch}
              onClear={() => setSearch('')}
            />
          </View>
          {shownTrees ? (
            <TeamList trees={shownTrees} picked={picked} onPress={toggle} />
          ) : (
            <ActivityIndicator size="large" color={colors.primary} style={styles.wait} />
          )}
        </>
      )}
    </OnboardingPage>
  );
}

/** The leagues of some sports, and then their teams. Both are undefined until they have come. */
function useLeagueTeams(sports?: Id[]) {
  const ask = useRequest();
  const [leagues, setLeagues] = useState<string[]>();
  const [trees, setTrees] = useState<LeagueTeamTree[]>();
  const [isLost, setIsLost] = useState(false);

  // The slugs are set before the teams are asked for, so the tabs appear while the list still
  // waits. Shorter slugs come first: "nfl" with 3 letters stands before "ncaaf" with 5. The last
  // then() takes the failures of both requests, but a cancelled one doesn't count as lost.
  const load = useCallback(
    () =>
      ask(onboardingActions.fetchLeagues, { sport: sports ?? [], type: [] })
        .then((records) => {
          const slugs = records.map(({ slug }) => slug).sort((a, b) => a.length - b.length);
          setLeagues(slugs);
          const teams = { ...FIRST_TEAMS, leagues: slugs, conferences: [] };
          return ask(onboardingActions.fetchTeam, teams);
        })
        .then(setTrees, (failure) => failure !== CANCELLED && setIsLost(true)),
    [ask, sports],
  );
  // The void drops the promise, because an effect may return nothing but a cleanup function.
  useEffect(() => void load(), [load]);

  // Clears the failure first, which brings back the tabs and the spinner while the new request
  // runs.
  const tryAgain = () => {
    setIsLost(false);
    load();
  };
  return { leagues, trees, isLost, tryAgain };
}

/** What a search in a league found; undefined before the first answer and without a search. */
function useFoundTeams(keyword: string, league: string) {
  // The league is kept beside its trees, so that after a change of tab the old league's result
  // isn't taken for the new one's.
  const [found, setFound] = useState<{ league: string; trees: LeagueTeamTree[] }>();

  // The cleanup runs before the next search and on leaving. It doesn't stop the request, but makes
  // its answer void, so a slow answer to "gu" can't replace the one to "gull".
  useEffect(() => {
    if (!keyword) return;
    let isCurrent = true;
    searchgroupedTeams({ ...FIRST_TEAMS, keyword, leagues: [league], leagueSelected: league }).then(
      ({ data }) => {
        // An answer without a result, like a failed request, leaves the last result in place.
        const trees = data.data?.result;
        if (!isCurrent || !trees) return;
        setFound({ league, trees: trees.filter((tree) => tree.league === league) });
      },
      () => {},
    );
    return () => void (isCurrent = false);
  }, [keyword, league]);

  // Tests the keyword as well, since clearing the search doesn't clear the state: the stored trees
  // are hidden and the loaded ones show again.
  return keyword && found?.league === league ? found.trees : undefined;
}

const styles = StyleSheet.create({
  wait: { flex: 1 },
  leagues: { marginHorizontal: 20, marginTop: 15 },
  search: { marginHorizontal: 20, marginTop: 12 },
});
