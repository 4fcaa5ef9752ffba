/*
 * Creates all accounts and ties them together. Sketched people, fans from the stands, teams and
 * athletes all pass through newPerson, which fills in what they leave out. makePeople then joins
 * them in one list and adds friendships, requests, a block, privacy and followings by changing the
 * new objects in place. Ids are built from user names and team codes, so records can refer to each
 * other before the list exists.
 */
import type { PrivacySettings } from '../../src/types/requests';
import type { Person } from '../world';
import { rosters } from './athletes';
import { seededRandom } from './seededRandom';
import {
  firstNames,
  friendships,
  lastNames,
  openRequests,
  rosterFirstNames,
  rosterLastNames,
  sketches,
  type Sketch,
} from './people';
import { teams } from './teams';

/**
 * Its keys also drive the loop that closes quinn’s account, so an area added here becomes private
 * there, too.
 */
const open: PrivacySettings = {
  general: 'Public',
  account: 'Public',
  gallery: 'Public',
  favourites: 'Public',
  timeline: 'Public',
  teammates: 'Public',
  sportshistory: 'Public',
  commentsnofication: 'All',
};

/**
 * The facts come last and win over the defaults, even over the _id, which team accounts rely on. A
 * key that is present but undefined wins as well. Sets, lists and the copy of `open` are new for
 * each person, so a change to one doesn’t reach the others.
 */
export function newPerson(facts: Partial<Person> & { username: string; name: string }): Person {
  return {
    _id: `user-${facts.username}`,
    email: `${facts.username}@varno.test`,
    password: 'Varno1!',
    display_name: facts.name,
    picture: '',
    country: '',
    role: 'user',
    status: 1,
    first_time_login: 0,
    verified: 0,
    privacy: { ...open },
    teammates: new Set(),
    asked: new Set(),
    following: new Set(),
    favourites: new Set(),
    blocked: new Set(),
    hiddenPosts: new Set(),
    feeds: [],
    notifications: [],
    unseen: 0,
    isLeftInPeace: false,
    ...facts,
  };
}

export const makePerson = ({ face, jersey, born, teams: codes = '', ...facts }: Sketch) =>
  newPerson({
    picture: face ? `/media/people/${String(face).padStart(2, '0')}.jpg` : '',
    jersey_name: jersey?.[0],
    jersey_number: jersey?.[1],
    dob: born && `${born}T00:00:00.000Z`,
    favourites: new Set(codes.split(' ').filter(Boolean).map(teamId)),
    ...facts,
  });

/**
 * Accounts and favourites both use this, so that they match: KBM gives team-kbm.
 */
const teamId = (code: string) => `team-${code.toLowerCase()}`;

const teamAccounts = () =>
  teams.map((team, index) =>
    newPerson({
      _id: teamId(team.code),
      username: team.file.replace('.svg', ''),
      name: team.fullName,
      display_name: team.name,
      picture: `/media/teams/${team.file}`,
      role: 'team',
      verified: 1,
      country: 'United States',
      sportsdata_global_team_id: team.globalId,
      sportsdata_league: team.league,
      sportsdata_team_code: team.code,
      sportsdata_sr_id: team.playsNobody ? null : `sr:team:${4100 + index}`,
    }),
  );

/** The n-th of all pairs of a first and a last name; neighbours share neither. */
const pair = (first: string[], last: string[], n: number) => [
  first[n % first.length],
  last[(n * 3 + Math.floor(n / first.length)) % last.length],
];

const athletes = () =>
  rosters.map(({ team, facts }, index) => {
    // The index counts through all rosters, not within a team. Index 0 takes the first name of
    // each list, index 1 the second first name and the fourth last name.
    const [first, last] = pair(rosterFirstNames, rosterLastNames, index);
    return newPerson({
      username: `${first}_${last}`.toLowerCase(),
      name: `${first} ${last}`,
      role: 'celebrity',
      verified: 1,
      country: 'United States',
      picture: `/media/jerseys/${first}_${last}.svg`.toLowerCase(),
      jersey_name: last.toUpperCase(),
      jersey_number: facts.jersey_number,
      favourites: new Set([teamId(team.code)]),
      sportsdata_league: team.league,
      sportsdata_player_id: `player-${index + 1}`,
      facts,
    });
  });

/** Fans without a story of their own, so that lists are long and counts are real. */
function stands() {
  const { below } = seededRandom(7);
  return Array.from({ length: 140 }, (_, index) => {
    const [first, last] = pair(firstNames, lastNames, index);
    // Both draws may hit the same team, which the set keeps once, so a fan has one or two
    // favourites.
    return newPerson({
      username: `${first}_${last}`.toLowerCase(),
      name: `${first} ${last}`,
      favourites: new Set([1, 2].map(() => teamId(teams[below(teams.length)].code))),
    });
  });
}

export function makePeople(): Person[] {
  const people = [...sketches.map(makePerson), ...stands(), ...teamAccounts(), ...athletes()];
  // If two people had the same user name, the later one would replace the earlier here, though
  // both stay in the list.
  const byName = new Map(people.map((person) => [person.username, person]));
  const named = (username: string) => byName.get(username) as Person;

  // Being teammates goes both ways; a request, below, is noted just with the one who asks.
  for (const [one, other] of friendships) {
    named(one).teammates.add(named(other)._id);
    named(other).teammates.add(named(one)._id);
  }
  for (const [one, other] of openRequests) named(one).asked.add(named(other)._id);
  named('iris').blocked.add(named('hank')._id);
  for (const area of Object.keys(open) as (keyof PrivacySettings)[]) {
    if (area !== 'commentsnofication') named('quinn').privacy[area] = 'Private';
  }

  const { happens } = seededRandom(11);
  // Picks the sketched people by position, so they have to stay first in the list.
  const known = people.slice(0, sketches.length).filter(({ status }) => status === 1);
  for (const person of people.filter(({ role }) => role === 'user')) {
    for (const other of known) {
      // Nobody follows themselves, and for that pair no number is drawn.
      if (other !== person && happens(0.3)) person.following.add(other._id);
    }
  }
  return people;
}
