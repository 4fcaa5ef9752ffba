import type { Id } from './id';
import type { Role } from './people';

export type AuthTokens = { accessToken: string; refreshToken: string };

/** The person a log-in answers with; fills the stored session. */
export type SignedInUser = {
  id: Id;
  username: string;
  name: string;
  display_name: string;
  email: string;
  picture: string;
  country: string;
  role: Role;
  /** 0 is a deactivated account. */
  status: number;
  verified: number;
  first_time_login: number;
  official_zone_id?: Id;
  jersey_name?: string;
};
