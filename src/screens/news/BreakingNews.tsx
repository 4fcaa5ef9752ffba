/*
 * Shows breaking news under two filters, one for the league and one for teams. `useBreakingNews`
 * holds the choices and the paged rows; the filters only report to it, and the list draws what
 * comes back. A piece of news in the route's params is opened on its own page as well.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Choice } from '../../components/sheets/Choice';
import { openPage } from '../../services/navigation';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { SelectTeam } from '../sports/SelectTeam';
import { ALL_LEAGUES, leagues } from '../sports/TeamScope';
import { NewsList } from './NewsList';
import { useBreakingNews } from './useBreakingNews';

/**
 * `ALL_LEAGUES` comes first and is a value like the others, so it can be chosen again to lift the
 * filter.
 */
const options = [ALL_LEAGUES, ...leagues].map((value) => ({ value }));

/** All breaking news, to be narrowed down to a league and to teams. */
export function BreakingNews({ route }: ScreenProps<'BreakingNews'>) {
  const { news, league, scope, chooseLeague, chooseTeams } = useBreakingNews();

  const newsData = route.params?.newsData;
  // Tied to `newsData`, so that a redraw after a change of filter does not open the same article
  // again; another item in the params does.
  useEffect(() => {
    if (newsData) openPage('FullScreenNews', { shareData: newsData });
  }, [newsData]);

  return (
    <View style={styles.page}>
      <View style={styles.filters}>
        <Choice
          title={Strings.createFanZone.selectLeague}
          options={options}
          chosen={league}
          onChoose={chooseLeague}
          containerStyle={styles.filter}
        />
        <SelectTeam
          league={league}
          chosen={scope}
          onChoose={chooseTeams}
          containerStyle={styles.filter}
        />
      </View>
      <NewsList
        news={news}
        empty="Change the team or league to see their news. Add favorite teams from the locker room to get customized news."
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  filters: { flexDirection: 'row', gap: 10, padding: 10 },
  filter: { flex: 1, height: 40 },
});
