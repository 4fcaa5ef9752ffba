import { apiEndpoints } from '../../src/config/endpoints';
import { guestRoutes, publicRoutes, pageOf } from '../http';
import { asNews } from '../views';
import { news, people, type News, type Person } from '../world';
import { divisionOne, top25 } from '../world/teams';

/** Breaking news, and the news of a league or a team. */

const teamsOf = (viewer?: Person) =>
  people
    .filter(({ _id, role }) => role === 'team' && viewer?.favourites.has(_id))
    .map((team) => team.sportsdata_team_code);

/** What there is about the teams that go by a common name; without one, about the team with the code. */
function newsAbout(items: News[], name: string, code?: string, viewer?: Person) {
  const groups: Record<string, unknown[]> = {
    'My Teams': teamsOf(viewer),
    top_25: top25,
    all_of_d1: divisionOne,
  };
  const codes = groups[name] ?? [code];
  return name === 'All Teams' ? items : items.filter(({ team }) => codes.includes(team));
}

guestRoutes.get(
  apiEndpoints.getBreakingNews,
  ({ sport, teamNames, teamCodes, initialLoading, ...query }, viewer) => {
    const league = [sport ?? []].flat().join().toLowerCase();
    const ofLeague = news.filter((item) => !league || item.league === league);
    const asked = newsAbout(ofLeague, teamNames, String(teamCodes), viewer);

    // At the first look, people without news of their own teams get everybody's.
    const isForAll = initialLoading === 'true' && asked.length === 0;
    return {
      result: {
        news: pageOf(isForAll ? ofLeague : asked, query, asNews),
        newsType: isForAll ? 'All Teams' : teamNames,
      },
    };
  },
);

guestRoutes.post(apiEndpoints.getTeamNews, ({ league, channel_id, zoneType, ...query }, viewer) => {
  const ofLeague = news.filter((item) => item.league === league.toLowerCase());
  const team = people.find((one) => one.sportsdata_global_team_id === channel_id);
  const name = zoneType || (team ? '' : 'All Teams');
  const shown = newsAbout(ofLeague, name, team?.sportsdata_team_code, viewer);
  return { result: pageOf(shown, query, asNews) };
});

publicRoutes.post(apiEndpoints.getNewsForUser, ({ sportLeague, ...query }) => ({
  result: pageOf(
    news.filter(({ league }) => league === sportLeague),
    query,
    asNews,
  ),
}));
