import { createHmac } from 'node:crypto';

import type { AuthTokens } from '../src/types/records';
import { people } from './world';

/**
 * A token names its owner and the second it was made in, under a seal. So it outlives a restart
 * of the server, which a developer causes with every saved file.
 */

const ACCESS_SECONDS = 15 * 60;

const seal = (text: string) =>
  createHmac('sha256', 'only for development').update(text).digest('base64url').slice(0, 16);

let lastSecond = 0;
const now = () => Math.floor(Date.now() / 1000);

function makeToken(kind: 'access' | 'refresh', id: string) {
  // Two tokens of the same second would be identical.
  lastSecond = Math.max(now(), lastSecond + 1);
  const text = `${kind}.${id}.${lastSecond}`;
  return `${text}.${seal(text)}`;
}

export const makeTokens = (id: string): AuthTokens => ({
  accessToken: makeToken('access', id),
  refreshToken: makeToken('refresh', id),
});

/** Tokens up to this second are no longer good. */
const expired = { access: 0, refresh: 0 };

export function expireTokens(kind: 'access' | 'refresh') {
  lastSecond = Math.max(now(), lastSecond);
  expired[kind] = lastSecond;
}

export const forgetExpiry = () => void Object.assign(expired, { access: 0, refresh: 0 });

function ownerOf(kind: 'access' | 'refresh', token = '') {
  const [is, id, made, mark] = token.split('.');
  const isGenuine = is === kind && mark === seal(`${is}.${id}.${made}`);
  if (!isGenuine || Number(made) <= expired[kind]) return undefined;
  if (kind === 'access' && Number(made) + ACCESS_SECONDS < now()) return undefined;
  return people.find((person) => person._id === id);
}

export const personOf = (authorization = '') =>
  ownerOf('access', authorization.replace(/^Bearer ?/, ''));
export const ownerOfRefreshToken = (token?: string) => ownerOf('refresh', token);
