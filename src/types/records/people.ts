import type { Id } from './id';

export type Role = 'user' | 'team' | 'celebrity' | 'media' | 'zazarazoveriz';

/** How a person stands to the one who looks at them. */
export type RelationFlags = {
  is_teammate?: boolean;
  is_teammate_request_sent?: boolean;
  is_teammate_request_received?: boolean;
  is_favourite?: boolean;
  is_following?: boolean;
  is_followed?: boolean;
  /** The app's own: the server sends nobody whom the viewer has blocked. */
  is_blocked?: boolean;
};

/** A person as a row of a list. */
export type UserRow = RelationFlags & {
  _id: Id;
  username: string;
  display_name: string;
  name: string;
  picture: string;
  role: Role;
  /** 1 shows the badge. */
  verified?: number;
};

/** Somebody the viewer may know. The flags are seen from that person's side: the first counts. */
export type TeammateSuggestion = Omit<UserRow, keyof RelationFlags> & {
  is_teammate: boolean[];
  is_teammate_request_sent: boolean[];
  is_teammate_request_received: boolean[];
};

export type UserProfile = UserRow & {
  cover_photo?: string;
  email?: string;
  country?: string;
  jersey_name?: string;
  jersey_number?: string;
  gender?: string;
  dob?: string;
  bio?: string;
  /** An athlete's, for the facts about them. */
  sportsdata_player_id?: string;
};

/** The areas of a profile that its owner lets the viewer see. */
export type ProfilePermissions = {
  timeline: boolean;
  favourites: boolean;
  sportshistory: boolean;
  teammates: boolean;
  gallery: boolean;
};

export type GalleryItem = {
  _id: Id;
  url: string;
  /** A smaller copy of a photo. */
  url_medium?: string;
  thumbnail?: string;
};
