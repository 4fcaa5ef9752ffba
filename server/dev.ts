import type { SocketEvents } from '../src/types/records';
import { publishOwn } from './areas/write';
import { disconnectChats } from './chat/live';
import { resetChats } from './chat/sample';
import { refuse, server } from './http';
import { EVERYBODY, sendEvent } from './socket';
import { expireTokens, forgetExpiry } from './tokens';
import { news, people, resetWorld, zones } from './world';
import { makeZone } from './world/make';
import { makePerson } from './world/makePeople';
import { factsOf } from './world/makePosts';
import type { Sketch as PersonSketch } from './world/people';
import type { PostSketch } from './world/posts';
import type { ZoneSketch } from './world/zones';

/**
 * For tests of hard cases: POST /dev/… puts the world back or adds to it, delays or fails an address, expires
 * tokens and sends any live event.
 */

type MockResponse = {
  /** The end of an address, such as "/postcard/feeds-v2". */
  path: string;
  delay?: number;
  status?: number;
  body?: unknown;
  /** Without it, until the next reset. */
  times?: number;
};
let mockResponses: MockResponse[] = [];

server.addHook('preHandler', async ({ url }, reply) => {
  const path = url.split('?')[0];
  const mockResponse = mockResponses.find((one) => path.endsWith(one.path) && one.times !== 0);
  if (!mockResponse) return;
  if (mockResponse.times) mockResponse.times -= 1;
  const ofThisWorld = mockResponses;
  if (mockResponse.delay) await new Promise((resolve) => setTimeout(resolve, mockResponse.delay));
  // A request from before the reset must change nothing in the new world.
  if (mockResponses !== ofThisWorld) return reply.code(503).send();
  if (!mockResponse.status && !mockResponse.body) return;
  return reply
    .code(mockResponse.status ?? 200)
    .send(
      mockResponse.body ?? { status: 0, message: 'The server is taking a time-out.', data: {} },
    );
});

server.post('/dev/reset', () => {
  mockResponses = [];
  forgetExpiry();
  resetWorld();
  // Connections from before would be missing in the new world.
  disconnectChats();
  resetChats();
  return 'reset';
});

/** What a journey adds to the sample world, sketched like it. */
export type WorldSeed = { people?: PersonSketch[]; zones?: ZoneSketch[]; posts?: PostSketch[] };

server.post('/dev/seed', ({ body }) => {
  const seed = body as WorldSeed;
  people.push(...(seed.people ?? []).map(makePerson));
  zones.unshift(...(seed.zones ?? []).map((sketch) => makeZone(sketch, people)));
  for (const sketch of (seed.posts ?? []).reverse()) {
    const author = people.find(({ username }) => username === sketch.by);
    publishOwn(author ?? refuse(`${sketch.by} is not here.`), factsOf(sketch, people, news));
  }
  return 'here it is';
});

server.post('/dev/mock-response', ({ body }) => {
  const mockResponse = body as MockResponse;
  if (!mockResponse?.path) refuse('A mock response needs a path.');
  mockResponses.unshift(mockResponse);
  return 'mocked';
});

server.post('/dev/expire/:kind', ({ params }) => {
  const { kind } = params as { kind: string };
  if (kind !== 'access' && kind !== 'refresh') refuse('Only access and refresh tokens expire.');
  expireTokens(kind);
  return 'expired';
});

server.post('/dev/event', ({ body }) => {
  const { room = EVERYBODY, event, payload } = body as { room?: string } & LiveEvent;
  return { heardBy: sendEvent(room, event, payload) };
});

type LiveEvent = { event: keyof SocketEvents; payload: SocketEvents[keyof SocketEvents] };
