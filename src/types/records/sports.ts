import type { Id } from './id';
import type { UserRow } from './people';

export type League = 'nfl' | 'nba' | 'nhl' | 'mlb' | 'ncaafb' | 'ncaamb';

export type Sport = { _id: Id; name: string; league: string; picture?: string };

export type Team = UserRow & {
  sportsdata_global_team_id: string;
  sportsdata_league: string;
  /** Null for a team without a schedule. */
  sportsdata_sr_id?: string | null;
  sportsdata_team_code?: string;
};

/** A league's teams as the onboarding offers them. */
export type LeagueTeamTree = {
  _id: Id;
  league: string;
  conferences: {
    id: Id;
    name: string;
    divisions: { name: string; teams: { id: Id; name: string; logo?: string }[] }[];
  }[];
};

export type LeagueConferences = {
  _id: Id;
  league: League;
  league_name: string;
  league_alias: string;
  /** Not every league has them. */
  conferences?: { id: Id; name: string; alias: string }[];
};

export type Player = UserRow & {
  sportsdata_league: string;
  fullname?: string;
};

export type PlayerFacts = {
  _id: Id;
  name: string;
  sportsdata_league: string;
  sportsdata_team_name?: string;
  position?: string;
  jersey_number?: string;
  dob?: string;
  weight?: string;
  height?: string;
  sportsdata_experience?: string;
};

// Sports history

export type AthleticsEntry = { _id: Id; title: string; description: string };

/** An entry of a trophy-room album. */
export type FandomEntry = {
  _id: Id;
  title: string;
  description: string;
  medias?: { url: string }[];
  /** Stands in for missing `medias`. */
  thumbnail_url?: string;
};

/** One of the four albums of a trophy room, and whose it is. */
export type TrophyAlbum = { type: '1' | '2' | '3' | '4'; _id: Id };

export type BucketListTask = { _id: Id; task: string; performed: 'Yes' | 'No' };

export type SportsHistory = {
  athletics?: AthleticsEntry[];
  fandom?: FandomEntry[];
  bucketlist?: BucketListTask[];
} & { [album in '1' | '2' | '3' | '4']?: { fandom: FandomEntry[] } };
