import type { ChatGroup } from '../chat';
import type { Id } from './id';
import type { UserRow } from './people';

export type FanZone = {
  _id: Id;
  name: string;
  privacy: 'Public' | 'Private';
  cover_picture?: string;
  is_official?: boolean;
  followers?: Id[];
  channel_name?: string;
  isFav?: boolean;
  description?: string;
  league?: string;
  owner_id?: Id;
  owner_name?: string;
  owner_uname?: string;
  owner_image?: string;
  follow_requests?: Id[];
  /** The zone's chat group, absent until it exists. */
  chat_info?: ChatGroup;
};

/** A zone of which no more than the id may be known. */
export type KnownZone = Partial<FanZone> & { _id: Id };

/** Somebody who asks to follow a private zone. */
export type ZoneFollowRequest = {
  _id: Id;
  zone_id: Id;
  req_user_id: Id;
  req_user_name: string;
  req_user_username: string;
  req_user_image?: string;
};

/** A teammate who can be invited into a zone. */
export type ZoneCandidate = UserRow & { is_member?: boolean; received_invite?: boolean };

/** The name and the picture of the zone come as one-element lists. */
export type ZoneInvitation = {
  _id: Id;
  zone_id: Id;
  zone_name: string[];
  zone_image?: string[];
  from_id: Id;
  from_name: string;
  status: 'Pending' | 'Accepted' | 'Rejected';
};
