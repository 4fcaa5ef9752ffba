/*
 * Serves sports, leagues, teams and players to choose from, and keeps what people chose. Teams and
 * players are accounts in `people`, told apart by their role, while the conferences come from
 * fixed tables and are joined to teams by team code. Requests name a team by its global id, but
 * `viewer.favourites` holds the `_id` of an account or the id of a sport, so adding and removing
 * both translate first.
 */
import { apiEndpoints } from '../../src/config/endpoints';
import type { Id, LeagueTeamTree, Player, Team } from '../../src/types/records';
import type { TeamSelection } from '../../src/types/requests';
import { memberRoutes, publicRoutes, pageOf, refuse, say } from '../http';
import { asPlayer, asRow, asTeam, hasWord, permissionsOf, personWith, seenPerson } from '../views';
import { people, type Person } from '../world';
import { conferences, sports, teams } from '../world/teams';
import { listPeople } from './people';

/** Sports, leagues and teams to choose from, and what people chose. */

publicRoutes.get(apiEndpoints.gamesList, () => ({
  result: sports.map(({ leagues, ...sport }) => sport),
}));

memberRoutes.post(apiEndpoints.topLeagues, ({ sport }) => ({
  result: sports
    .filter(({ _id }) => sport.includes(_id))
    .flatMap(({ leagues }) => leagues.map((slug) => ({ slug }))),
}));

/**
 * Undefined for a team whose code is not in the table. Such a team appears under no conference in
 * the trees.
 */
const conferenceOf = ({ sportsdata_team_code }: Person) =>
  teams.find(({ code }) => code === sportsdata_team_code)?.conference;

/** Leagues with their conferences, divisions and teams, as far as they hold a team that is wanted. */
function treesOf(leagues: string[] = [], isWanted: (team: Person) => boolean): LeagueTeamTree[] {
  const wanted = people.filter((person) => person.role === 'team' && isWanted(person));
  return leagues.flatMap((league) => {
    const branches = conferences.flatMap(({ id, name, division }) => {
      // A conference doesn't say which league it is in here. It shows up under each league that
      // has a wanted team in it.
      const members = wanted.filter(
        (team) => team.sportsdata_league === league && conferenceOf(team)?.id === id,
      );
      const rows = members.map((team) => ({
        id: String(team.sportsdata_global_team_id),
        name: team.name,
        logo: team.picture,
      }));
      // An empty array vanishes in `flatMap`, so a conference without a wanted team leaves no
      // empty branch. The league below is dropped in the same way.
      return rows.length ? { id, name, divisions: [{ name: division, teams: rows }] } : [];
    });
    return branches.length ? { _id: `league-${league}`, league, conferences: branches } : [];
  });
}

memberRoutes.post(apiEndpoints.topTeamsByLeagues, ({ leagues }) => ({
  result: treesOf(leagues, () => true),
}));
memberRoutes.post(apiEndpoints.searchgroupedTeams, ({ leagues, keyword }) => ({
  result: treesOf(leagues, (team) => hasWord(team, keyword)),
}));

// The way to a favourite: leagues of some sports, then teams of some leagues

memberRoutes.post(apiEndpoints.gamesbysportsSportradar, ({ sport }) => ({
  result: sports
    .filter(({ league }) => sport.includes(league))
    .flatMap(({ name, leagues }) =>
      leagues.map((league) => ({
        _id: `league-${league}`,
        league,
        league_name: league.startsWith('ncaa') ? `College ${name}` : name,
        league_alias: league.toUpperCase(),
        conferences: conferences.map(({ id, name }) => ({ id, name, alias: name.split(' ')[0] })),
      })),
    ),
}));

/** All teams of a league are wanted, unless some of its conferences are chosen. */
function selectedTeams({ leagues, conferences: chosen }: TeamSelection) {
  const isWanted = (team: Person) => {
    // Conferences narrow their own league alone. With leagues A and B and one conference chosen in
    // A, the result is that conference's teams from A and every team of B.
    const inLeague = chosen.filter(({ league }) => league === team.sportsdata_league);
    return inLeague.length === 0 || inLeague.some(({ id }) => id === conferenceOf(team)?.id);
  };
  return people.filter(
    (person) =>
      person.role === 'team' &&
      leagues.includes(person.sportsdata_league ?? '') &&
      isWanted(person),
  );
}
// List and count rest on the same selection, so the number fits the pages.
memberRoutes.post(apiEndpoints.listTeamsBasedOnSelection, (selection, viewer) => ({
  result: pageOf(selectedTeams(selection), selection, asTeam, viewer),
}));
memberRoutes.post(apiEndpoints.teamCount, (selection) => ({
  result: selectedTeams(selection).length,
}));

memberRoutes.post(apiEndpoints.search, ({ role, ...query }, viewer) => {
  const accounts = people.filter((person) => person.role === role);
  return {
    result: {
      data: listPeople<Team | Player>(accounts, query, role === 'team' ? asTeam : asPlayer, viewer),
    },
  };
});

// Teams of a league

publicRoutes.post(apiEndpoints.getLeagueTeams, ({ league, searchTerm, ...query }, viewer) => {
  // The league name is put into lower case before it is compared, and "All Leagues" skips that
  // test. The search term has to be part of the name, whatever its case.
  const found = people.filter(
    ({ role, name, sportsdata_league }) =>
      role === 'team' &&
      (league === 'All Leagues' || sportsdata_league === league.toLowerCase()) &&
      name.toLowerCase().includes(searchTerm.toLowerCase()),
  );
  return { result: pageOf(found, query, asTeam, viewer) };
});
publicRoutes.post(apiEndpoints.divisionList, () => ({
  result: conferences.map(({ id, division }) => ({ _id: id, name: division })),
}));

// Players

// `listPlayersBasedOnSelection` is the same address.
publicRoutes.post(apiEndpoints.getPlayersByTeam, (sent, viewer) => {
  const { teams: ids = [], excludes = [], sortOrder = 1, ...query } = sent;
  // Sorting goes by one of two fields. A `sortBy` other than "_id" falls back to the name.
  const field = sent.sortBy === '_id' ? '_id' : 'name';
  // Players carry the name of their team and not its id, so the ids are turned into names first.
  const names = people
    .filter(({ sportsdata_global_team_id: id }) => id && ids.includes(id))
    .map(({ name }) => name);
  // The first filter makes a new array, so the sort leaves `people` alone. A `sortOrder` of 1 goes
  // upwards, and -1 turns it round.
  const players = people
    .filter(({ facts }) => names.includes(facts?.sportsdata_team_name ?? ''))
    .filter(({ _id }) => !excludes.includes(_id))
    .sort((one, other) => sortOrder * one[field].localeCompare(other[field]));
  return { result: pageOf(players, query, asPlayer, viewer) };
});

// The league is the one from the request, unless the facts bring their own, as they are spread
// last. An unknown player gives an empty list.
publicRoutes.post(apiEndpoints.getPlayerDetails, ({ player, league: sportsdata_league }) => ({
  result: people
    .filter(({ sportsdata_player_id }) => sportsdata_player_id === player)
    .map(({ _id, name, facts }) => ({ _id, name, sportsdata_league, ...facts })),
}));

// What people chose. Teams go by their global id, everybody else by `_id`.

const accountWith = (id: Id) =>
  people.find((person) => person.sportsdata_global_team_id === id) ?? personWith(id);

const isSport = (id: Id) => sports.some(({ _id }) => _id === id);

for (const address of [apiEndpoints.addFavourites, apiEndpoints.addFavTeams]) {
  memberRoutes.post(address, ({ id }, viewer) => {
    // One id may come as plain text, several as rows that carry either `id` or `_id`.
    const picked =
      typeof id === 'string' ? [id] : id.map((row) => ('id' in row ? row.id : row._id));
    if (picked.length === 0) refuse('Choose a favourite first.');
    // A team with the global id "g1" and the `_id` "t1" is sent as "g1" and kept as "t1". Sports
    // have no account, so their id is kept as it came.
    for (const one of picked) viewer.favourites.add(isSport(one) ? one : accountWith(one)._id);
    return say('Added to your favorites.');
  });
}

for (const address of [apiEndpoints.removeFavourites, apiEndpoints.removeTeam]) {
  memberRoutes.post(address, ({ item }, viewer) => {
    // Translates just as adding does. Deleting "g1" itself would miss the "t1" that was stored.
    const isGone = viewer.favourites.delete(isSport(item) ? item : accountWith(item)._id);
    if (!isGone) refuse('This is none of your favorites.');
    return say('Removed from your favorites.');
  });
}

/**
 * Comes in the order of `people`, not in that of choosing.
 */
const favouritesOf = ({ favourites }: Person, role: Person['role']) =>
  people.filter((person) => person.role === role && favourites.has(person._id));

memberRoutes.post(apiEndpoints.listUserFavorites, ({ user, ...query }, viewer) => {
  const owner = seenPerson(user, viewer);
  const permission = permissionsOf(owner, viewer);
  // Both lists use the same query: page 2 is the second page of the teams and of the celebrities
  // alike. Private favourites give two empty lists.
  const rows = (role: Person['role']) =>
    permission.favourites ? pageOf(favouritesOf(owner, role), query, asRow, viewer) : [];
  return {
    result: { team: rows('team') as Team[], celebrity: rows('celebrity') as Player[] },
    permission,
  };
});

// A favourite team is in both lists, by its global id in the first and by its `_id` in the second.
// Sports are left out of both.
memberRoutes.post(apiEndpoints.getUserLatestData, (_sent, viewer) => ({
  userData: {
    favourite_teams: favouritesOf(viewer, 'team').map((team) =>
      String(team.sportsdata_global_team_id),
    ),
    favourites: [...viewer.favourites].filter((id) => !isSport(id)),
  },
}));
