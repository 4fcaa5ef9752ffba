import type { AuthTokens, Id, Role, SignedInUser } from '../records';

export type SignIn = { response: { token: AuthTokens; user: SignedInUser } };

export type LogInForm = {
  email: string;
  password: string;
  device_token?: string;
  device_type: string;
};

export type SocialLogIn = {
  email: string;
  name: string;
  platform: 'google' | 'facebook' | 'apple';
  device_token?: string;
  device_type: string;
  socialToken: string;
};

/** What Google, Facebook or Apple tells about a person who signs in there. */
export type SocialIdentity = Pick<SocialLogIn, 'name' | 'socialToken'> & { email?: string };

/** Asks a provider who the person is. A failed sign-in throws. */
export type SocialSignIn = (
  /** The person has answered; what follows only takes its time. */
  onAnswer: () => void,
) => Promise<SocialIdentity | 'cancelled' | 'in progress'>;

export type SignUpForm = {
  name: string;
  email: string;
  password: string;
  role: Exclude<Role, 'zazarazoveriz'>;
  /** "1" asks for the check that a page account needs. */
  verify: '0' | '1';
  display_name?: string;
  message?: string;
  sport?: Id;
};

export type PrivacySettings = Record<
  'general' | 'account' | 'gallery' | 'favourites' | 'timeline' | 'teammates' | 'sportshistory',
  'Public' | 'Private'
> & { commentsnofication: 'All' | 'Teammates' | 'None' };
