/*
 * Holds fan zones as hand-written data, with a type for the shape of an entry. An entry takes its
 * id, name and description from the app's own zone record and adds who owns the zone, whom it is
 * for and who takes part. People, teams and leagues appear only as user names and codes, so
 * whoever reads the list has to know them already. Nothing here runs or checks an entry beyond its
 * type: a misspelt user name or team code still compiles.
 */
import type { FanZone } from '../../src/types/records';

/** Where fans meet. `team` is a code; without one the zone is for a whole league. */
export type ZoneSketch = Pick<FanZone, '_id' | 'name' | 'description'> & {
  /** Of `media/covers`. */
  cover: string;
  /**
   * One user name, or `official` as for the Anchor Deck. In the list the owner is not repeated in
   * `with`.
   */
  owner: string;
  /**
   * Three capital letters, such as `KBM`. The type allows both this and `league`, or neither; in
   * the list each zone has exactly one of the two.
   */
  team?: string;
  /**
   * In small letters, such as `nba`, unlike the codes of teams.
   */
  league?: string;
  /**
   * Left out for a public zone: no entry spells out `false`.
   */
  isPrivate?: boolean;
  /** User names. Public zones get more followers from the stands. */
  with?: string;
  /**
   * User names divided by spaces, as in `with`: `rafa priya` is two people. In the list only a
   * private zone has any, and nobody who asks is in its `with` already.
   */
  asking?: string;
  /**
   * Also divided by spaces. In the list each of these people owns the zone or is in its `with`,
   * which the type can't enforce.
   */
  favouriteOf?: string;
};

/**
 * Ids are unique, while covers may repeat, as `arena-court` does. What doesn't apply is left out
 * rather than left empty: the raccoons' zone has no `with`.
 */
export const sketches: ZoneSketch[] = [
  {
    _id: 'zone-anchor-deck',
    cover: 'stadium-blue',
    name: 'The Anchor Deck',
    description: 'The official home of Port Alder’s fans. Drop in, stay down.',
    owner: 'official',
    team: 'PAA',
    with: 'maya kofi',
    favouriteOf: 'maya',
  },
  {
    _id: 'zone-kingsbridge-late',
    cover: 'arena-court',
    name: 'Kingsbridge Late Night Crew',
    description: 'For all who watch until the lights go out, and then complain about the lights.',
    owner: 'maya',
    team: 'KBM',
    with: 'theo amina deshawn omar',
    favouriteOf: 'maya theo',
  },
  {
    _id: 'zone-front-row',
    cover: 'crowd-lights',
    name: 'Front Row Rumours',
    description: 'What the players say to the floor. Ask before you enter.',
    owner: 'maya',
    team: 'KBM',
    isPrivate: true,
    with: 'deshawn',
    asking: 'rafa priya',
  },
  {
    _id: 'zone-frostmere-choir',
    cover: 'rink-wide',
    name: 'Frostmere Goal Song Choir',
    description: 'We sing when we score. We rehearse more often than we sing.',
    owner: 'theo',
    team: 'FRY',
    with: 'maya elena maximiliane',
    favouriteOf: 'maya theo',
  },
  {
    _id: 'zone-pencils',
    cover: 'ballpark-day',
    name: 'Pencils Only',
    description: 'Score by hand or not at all. Erasers are for the weak.',
    owner: 'walt',
    team: 'MWA',
    with: 'maya yuki',
    favouriteOf: 'maya',
  },
  {
    _id: 'zone-lot-c',
    cover: 'stadium-sunset',
    name: 'Lot C Supper Club',
    description: 'Tailgating as fine dining. Address: wherever the smoke is.',
    owner: 'hank',
    team: 'IRH',
    with: 'deshawn priya',
  },
  {
    _id: 'zone-lucky-socks',
    cover: 'jersey-row',
    name: 'The Lucky Sock Drawer',
    description: 'Members only. We don’t talk about the socks. We don’t wash them, either.',
    owner: 'amina',
    league: 'nba',
    isPrivate: true,
    with: 'theo kofi',
  },
  {
    _id: 'zone-second-row',
    cover: 'pennants',
    name: 'Second Row Brass',
    description: 'Tubas, trombones and whoever carries them.',
    owner: 'callum',
    team: 'DMT',
    with: 'ruth fiona',
  },
  {
    _id: 'zone-lily-pad',
    cover: 'arena-court',
    name: 'The Lily Pad',
    description: 'Frogs fans. It’s loud in here after rain.',
    owner: 'milo',
    team: 'LMF',
    with: 'kofi',
  },
  {
    _id: 'zone-film-room',
    cover: 'yard-lines',
    name: 'Film Room, No Popcorn',
    description: 'Tape study. Bring slides.',
    owner: 'dan',
    league: 'ncaafb',
    isPrivate: true,
    with: 'deshawn arjun',
  },
  {
    _id: 'zone-wool',
    cover: 'pennants',
    name: 'Wool for Losers',
    description: 'We knit for teams in need. Current waiting list: the whole north.',
    owner: 'fiona',
    team: 'GFF',
    with: 'lucia ruth maximiliane',
  },
  {
    _id: 'zone-four-am',
    cover: 'crowd-lights',
    name: 'The 4 a.m. Club',
    description: 'Every game is in the middle of the night somewhere. Here, for example.',
    owner: 'benny',
    league: 'nfl',
    with: 'yuki arjun maya',
  },
  {
    _id: 'zone-bullpen-picnic',
    cover: 'ballpark-day',
    name: 'Bullpen Picnic Society',
    description: 'Not again the potato salad.',
    owner: 'yuki',
    team: 'SRB',
    with: 'walt hank',
  },
  {
    _id: 'zone-raccoons',
    cover: 'all-balls',
    name: 'Midnight at the Bins',
    description: 'Raccoons basketball. We steal wins and sandwiches.',
    owner: 'benny',
    team: 'HBR',
  },
  {
    _id: 'zone-crease',
    cover: 'rink-wide',
    name: 'People of the Crease',
    description: 'Goalies, their parents and their therapists.',
    owner: 'elena',
    league: 'nhl',
    with: 'theo iris',
  },
];
