import type { Id } from '../types/records';

/** The latest request about each thing, until it has ended. */
const running = new Map<Id, Promise<unknown>>();

/**
 * Sends a request once the one before it about the same thing has ended. On a slow line a like and
 * its end could reach the server the other way round.
 */
export function inOrder<Reply>(about: Id, send: () => Promise<Reply>): Promise<Reply> {
  const request = (running.get(about) ?? Promise.resolve()).then(send, send);
  const end = () => running.get(about) === request && running.delete(about);
  running.set(about, request);
  request.then(end, end);
  return request;
}
