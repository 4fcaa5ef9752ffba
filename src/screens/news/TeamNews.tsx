/*
 * Lists the news of a league, narrowed by the team and zone in the route's params, and builds the
 * header title from the same params. `usePagedList` calls for pages by number, and each answer
 * says whether it was the last.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { usePagedList } from '../../components/lists/usePagedList';
import { isLastPage } from '../../services/records';
import { useRequest } from '../../store/hooks';
import { leagueTeamsActions } from '../../store/leagueTeams';
import { colors } from '../../theme/colors';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { NewsList } from './NewsList';

/**
 * Used both for asking and for telling the last page, which must agree or the list ends at the
 * wrong place.
 */
const PER_PAGE = 12;

/** The news of a league, or of some of its teams. */
export function TeamNews({ route, navigation }: ScreenProps<'TeamNews'>) {
  const { team = '', zoneType = '', heading, teamName } = route.params ?? {};
  // `||` makes an empty league fall back, too, not just a missing one.
  const league = route.params?.league || 'NFL';
  const ask = useRequest();
  const news = usePagedList(async (page) => {
    const { result: rows } = await ask(leagueTeamsActions.getTeamNews, {
      page,
      perPage: PER_PAGE,
      league: league.toLowerCase(),
      channel_id: team,
      zoneType,
    });
    return { rows, last: isLastPage(rows, PER_PAGE) };
  });

  // Missing and empty parts drop out: "NCAAMB", "Top 25" and no team name give "NCAAMB Top 25
  // News".
  const title = [league, heading, teamName, Strings.news].filter(Boolean).join(' ');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <View style={styles.page}>
      <NewsList news={news} empty="Change the league and the sports team for more news" />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
