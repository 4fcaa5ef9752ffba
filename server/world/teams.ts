import type { League, Sport } from '../../src/types/records';
import crests from '../media/teams/teams.json';

export const sports: (Sport & { leagues: League[] })[] = [
  { _id: 'sport-basketball', name: 'Basketball', league: 'nba', leagues: ['nba', 'ncaamb'] },
  {
    _id: 'sport-football',
    name: 'American Football',
    league: 'nfl',
    leagues: ['nfl', 'ncaafb'],
  },
  { _id: 'sport-baseball', name: 'Baseball', league: 'mlb', leagues: ['mlb'] },
  { _id: 'sport-hockey', name: 'Hockey', league: 'nhl', leagues: ['nhl'] },
];

/** Each league's first three teams play on the coast, the others inland. */
export const conferences = ['Coast', 'Inland'].map((name) => ({
  id: `conference-${name.toLowerCase()}`,
  name: `${name} Conference`,
  division: `${name} Division`,
}));

const inLeague = (league: string) => crests.filter((team) => team.league === league);

export const teams = crests.map((team) => ({
  ...team,
  globalId: `global-${team.code.toLowerCase()}`,
  conference: conferences[inLeague(team.league).indexOf(team) < 3 ? 0 : 1],
}));

/** The college basketball teams among the best 25 of the country, and those that play in Division I. */
export const top25 = ['GRG', 'IVK', 'LFP'];
export const divisionOne = [...top25, 'HBR', 'JHK'];
