import { createContext, use } from 'react';

import type { Id } from '../types/records';
import type { Page } from '../types/routes';

/** Who is signed in, and as what: one record on the phone, in the store and from the log-in. */
export type Session = {
  /** The app counts as signed in while it has one; empty for guests. */
  userToken: string;
  userId: Id;
  /** 1 until the onboarding is done. */
  initialLogin: number | '';
  /** 0 is a deactivated account; empty when none is known. */
  accountStatus: number | '';
  role: string;
  official_zone_id: string;
};

type Auth = {
  signIn: (session: Session) => void;
  /** Ends the session everywhere on this phone, then opens a page of the app that is left. */
  signOut: (next?: Page) => Promise<void>;
};

export const AuthContext = createContext<Auth | undefined>(undefined);

export function useAuth() {
  const auth = use(AuthContext);
  if (!auth) throw new Error('This screen stands outside of the app container.');
  return auth;
}
