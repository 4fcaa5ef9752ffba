import { apiEndpoints } from '../../src/config/endpoints';
import { onOrGuest, pageOf } from '../http';
import { asNews } from '../views';
import { news, people, type News, type Person } from '../world';

/** Breaking news, and the news of a league or a team. */

const teamsOf = (viewer?: Person) =>
  people
    .filter(({ _id, role }) => role === 'team' && viewer?.favourites.has(_id))
    .map((team) => team.sportsdata_team_code);

const isAbout =
  (codes: unknown[]) =>
  ({ team }: News) =>
    codes.includes(team);

onOrGuest.get(
  apiEndpoints.getBreakingNews,
  ({ sport, teamNames, teamCodes, initialLoading, ...query }, viewer) => {
    const league = [sport ?? []].flat().join().toLowerCase();
    const ofLeague = news.filter((item) => !league || item.league === league);
    const mine = ofLeague.filter(isAbout(teamsOf(viewer)));

    // At the first look, people without news of their own teams get everybody's.
    const isFirstLook = initialLoading === 'true' && mine.length === 0;
    const newsType = isFirstLook ? 'All Teams' : teamNames;
    const shown =
      newsType === 'My Teams'
        ? mine
        : ['All Teams', 'top_25', 'all_of_d1'].includes(newsType)
          ? ofLeague
          : ofLeague.filter(isAbout([teamCodes]));
    return { result: { news: pageOf(shown, query, asNews), newsType } };
  },
);

onOrGuest.post(apiEndpoints.getTeamNews, ({ league, channel_id, zoneType, ...query }, viewer) => {
  const team = people.find((one) => one.sportsdata_global_team_id === channel_id);
  const codes = team ? [team.sportsdata_team_code] : teamsOf(viewer);
  const shown = news
    .filter((item) => item.league === league.toLowerCase())
    .filter((item) => (team || zoneType === 'My Teams' ? isAbout(codes)(item) : true));
  return { result: pageOf(shown, query, asNews) };
});
