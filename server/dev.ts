import type { SocketEvents } from '../src/types/records';
import { publishOwn } from './areas/write';
import { cutLine } from './chat/live';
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
 * What the hard cases are tested with: POST /dev/… puts the world back or adds to it, delays or
 * fails an address, expires tokens and sends any live event.
 */

type StandIn = {
  /** The end of an address, such as "/postcard/feeds-v2". */
  path: string;
  delay?: number;
  status?: number;
  body?: unknown;
  /** Without it, until the next reset. */
  times?: number;
};
let standIns: StandIn[] = [];

server.addHook('preHandler', async ({ url }, reply) => {
  const path = url.split('?')[0];
  const standIn = standIns.find((one) => path.endsWith(one.path) && one.times !== 0);
  if (!standIn) return;
  if (standIn.times) standIn.times -= 1;
  const ofThisWorld = standIns;
  if (standIn.delay) await new Promise((resolve) => setTimeout(resolve, standIn.delay));
  // What was asked of the world before must change nothing in the new one.
  if (standIns !== ofThisWorld) return reply.code(503).send();
  if (!standIn.status && !standIn.body) return;
  return reply
    .code(standIn.status ?? 200)
    .send(standIn.body ?? { status: 0, message: 'The server is taking a time-out.', data: {} });
});

server.post('/dev/reset', () => {
  standIns = [];
  forgetExpiry();
  resetWorld();
  // Who hung on from the world before would be missed in the new one.
  cutLine();
  resetChats();
  return 'reset';
});

/** What a journey needs beside the sample world, sketched like it. */
export type WorldOrder = { people?: PersonSketch[]; zones?: ZoneSketch[]; posts?: PostSketch[] };

server.post('/dev/order', ({ body }) => {
  const order = body as WorldOrder;
  people.push(...(order.people ?? []).map(makePerson));
  zones.unshift(...(order.zones ?? []).map((sketch) => makeZone(sketch, people)));
  for (const sketch of (order.posts ?? []).reverse()) {
    const author = people.find(({ username }) => username === sketch.by);
    publishOwn(author ?? refuse(`${sketch.by} is not here.`), factsOf(sketch, people, news));
  }
  return 'here it is';
});

server.post('/dev/stand-in', ({ body }) => {
  const standIn = body as StandIn;
  if (!standIn?.path) refuse('A stand-in needs a path.');
  standIns.unshift(standIn);
  return 'standing in';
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
