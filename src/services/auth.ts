import { createContext, use } from 'react';

import type { Id } from '../types/records';
import type { Page } from '../types/routes';

type Auth = {
  signIn: (
    token: string,
    initialLogin?: number,
    accountStatus?: number,
    role?: string | null,
    official_zone_id?: Id | null,
    from?: string,
  ) => void;
  signUp: (token: string) => void;
  /** Ends the session everywhere on this phone, then opens a page of the app that is left. */
  signOut: (next?: Page) => Promise<void>;
};

export const AuthContext = createContext<Auth | undefined>(undefined);

export function useAuth() {
  const auth = use(AuthContext);
  if (!auth) throw new Error('This screen stands outside of the app container.');
  return auth;
}
