import type { League, PlayerFacts } from '../../src/types/records';
import { seededRandom } from './seededRandom';
import { teams } from './teams';

/** What is known about the athletes. It fits their sport. */

export type AthleteFacts = Omit<PlayerFacts, '_id' | 'name' | 'sportsdata_league'>;

/** Each place in a team, with the least jersey number, height in inches and weight in pounds. */
type Place = [position: string, jersey: number, inches: number, pounds: number];

const football: Place[] = [
  ['Quarterback', 10, 74, 212],
  ['Running Back', 20, 69, 203],
  ['Wide Receiver', 80, 71, 188],
  ['Linebacker', 50, 73, 230],
  ['Offensive Tackle', 70, 77, 305],
  ['Defensive End', 90, 75, 262],
  ['Cornerback', 30, 70, 184],
  ['Safety', 40, 71, 198],
  ['Center', 60, 74, 298],
  ['Tight End', 85, 76, 246],
  ['Kicker', 1, 70, 181],
];
const basketball: Place[] = [
  ['Point Guard', 10, 73, 182],
  ['Shooting Guard', 20, 76, 198],
  ['Small Forward', 30, 78, 212],
  ['Power Forward', 40, 80, 232],
  ['Center', 50, 83, 251],
];
const baseball: Place[] = [
  ['Pitcher', 40, 74, 202],
  ['Catcher', 20, 71, 205],
  ['Shortstop', 10, 71, 178],
  ['Center Fielder', 30, 72, 186],
];
const hockey: Place[] = [
  ['Goaltender', 30, 74, 198],
  ['Center', 10, 71, 190],
  ['Left Wing', 20, 72, 194],
  ['Defenseman', 40, 74, 212],
];
const places: Record<League, Place[]> = {
  nfl: football,
  ncaafb: football,
  nba: basketball,
  ncaamb: basketball,
  mlb: baseball,
  nhl: hockey,
};

const collegeYears = ['Freshman', 'Sophomore', 'Junior', 'Senior'];
const yearsLong = (years: number) => (years > 1 ? `${years} years` : years ? '1 year' : 'Rookie');

const { below } = seededRandom(31);

/** The n-th player of a team. */
function factsOf(team: (typeof teams)[number], n: number): AthleteFacts {
  const ofSport = places[team.league as League];
  const [position, jersey, inches, pounds] = ofSport[n % ofSport.length];
  const known = { sportsdata_team_name: team.fullName, position };
  // The eleventh signed this week: hardly anything is known yet.
  if (n === 10) return { ...known, jersey_number: '00' };

  const isCollege = team.league.startsWith('ncaa');
  const years = below(isCollege ? collegeYears.length : 13);
  const tall = inches + below(4);
  const born = new Date().getFullYear() - (isCollege ? 19 : 23) - years;
  const [month, day] = [1 + below(12), 1 + below(28)].map((part) => String(part).padStart(2, '0'));
  return {
    ...known,
    // Who plays in the same place of the same team has another number.
    jersey_number: String(jersey + below(3) + Math.floor(n / ofSport.length) * 3),
    dob: `${born}-${month}-${day}`,
    height: `${Math.floor(tall / 12)}' ${tall % 12}"`,
    weight: `${pounds + below(20)} lbs`,
    sportsdata_experience: isCollege ? collegeYears[years] : yearsLong(years),
  };
}

/** Everybody who plays, team after team. Two teams have a whole roster. */
export const rosters = teams.flatMap((team) =>
  Array.from({ length: ['KBM', 'PAA'].includes(team.code) ? 11 : 4 }, (_, n) => ({
    team,
    facts: factsOf(team, n),
  })),
);
