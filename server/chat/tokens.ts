import type { FastifyRequest } from 'fastify';
import { createHmac } from 'node:crypto';

import { refuse } from '../http';
import { people } from '../world';

/** The chat service has log-ins of its own. A token names its owner, under a seal. */

const seal = (uid: string) =>
  createHmac('sha256', 'the chat of the local server').update(uid).digest('base64url');
export const tokenFor = (uid: string) => `${uid} ${seal(uid)}`;
export const ownerOf = (token = '') =>
  people.find(({ username }) => token === tokenFor(username))?.username;

export const memberWhoAsks = ({ headers }: FastifyRequest) =>
  ownerOf(headers.authorization?.replace(/^Bearer /, '')) ?? refuse('Log in to chat first.', 401);
