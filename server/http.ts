import Fastify, { type FastifyReply, type FastifyRequest } from 'fastify';

import type { ApiEnvelope, Delete, Get, GetOne, Patch, Post, PostOne } from '../src/types/api';
import { personOf } from './tokens';
import type { Person } from './world';

/**
 * Routes take address, body and reply from the app's own endpoint table. A route gives what stands
 * under `data` of the envelope; `say` adds a message to it, and `refuse` ends it with a refusal.
 */

export const server = Fastify({
  bodyLimit: 100 * 1024 * 1024,
  routerOptions: { ignoreTrailingSlash: true },
});

export class Refusal extends Error {
  constructor(
    message: string,
    readonly status = 400,
  ) {
    super(message);
  }
}

export function refuse(message: string, status?: number): never {
  throw new Refusal(message, status);
}

class Said<Data> {
  constructor(
    readonly message: string,
    readonly data: Data,
  ) {}
}

/** A reply with words that the app shows to the person. */
export const say = <Data = object>(message: string, data = {} as Data) => new Said(message, data);

type Answer<Data> = Data | Said<Data>;
type Wanted<Data> = unknown extends Data ? unknown : NoInfer<Data>;

const envelope = (answer: unknown): ApiEnvelope =>
  answer instanceof Said
    ? { status: 1, message: answer.message, data: answer.data }
    : { status: 1, message: 'Success', data: answer ?? {} };

type Method = 'GET' | 'POST' | 'PATCH' | 'DELETE';

function route(method: Method, address: string, answer: (request: FastifyRequest) => unknown) {
  const url = new URL(address, 'http://localhost/api/v1/').pathname;
  server.route({
    method,
    url,
    handler: async (request, reply) => {
      await standIn(request, reply);
      if (!reply.sent) return envelope(await answer(request));
    },
  });
}

/** A test can have an address delayed or refused: see `dev.ts`. */
let standIn: (request: FastifyRequest, reply: FastifyReply) => Promise<void> = async () => {};
export const beforeEachAnswer = (next: typeof standIn) => void (standIn = next);

const signedIn = (request: FastifyRequest) =>
  personOf(request.headers.authorization) ?? refuse('Your session has expired.', 401);

const body = <Sent>(request: FastifyRequest) => (request.body ?? {}) as Sent;
const idOf = (request: FastifyRequest) => (request.params as { id: string }).id;

/** Routes for people with an account. Everybody else is refused. */
export const on = {
  get: <Data, Query>(
    address: Get<Data, Query>,
    answer: (query: Query, viewer: Person) => Answer<Wanted<Data>>,
  ) => route('GET', address, (request) => answer(request.query as Query, signedIn(request))),

  getOne: <Data>(
    address: GetOne<Data>,
    answer: (id: string, viewer: Person) => Answer<Wanted<Data>>,
  ) => route('GET', `${address}:id`, (request) => answer(idOf(request), signedIn(request))),

  post: <Sent, Data>(
    address: Post<Sent, Data>,
    answer: (sent: Sent, viewer: Person) => Answer<Wanted<Data>>,
  ) => route('POST', address, (request) => answer(body<Sent>(request), signedIn(request))),

  postOne: <Sent, Data>(
    address: PostOne<Sent, Data>,
    answer: (id: string, sent: Sent, viewer: Person) => Answer<Wanted<Data>>,
  ) =>
    route('POST', `${address}/:id`, (request) =>
      answer(idOf(request), body<Sent>(request), signedIn(request)),
    ),

  patch: <Sent, Data>(
    address: Patch<Sent, Data>,
    answer: (id: string, sent: Sent, viewer: Person) => Answer<Wanted<Data>>,
  ) =>
    route('PATCH', `${address}/:id`, (request) =>
      answer(idOf(request), body<Sent>(request), signedIn(request)),
    ),

  delete: <Data>(
    address: Delete<Data>,
    answer: (id: string, viewer: Person) => Answer<Wanted<Data>>,
  ) => route('DELETE', `${address}:id`, (request) => answer(idOf(request), signedIn(request))),
};

/** Routes that anybody may ask: the viewer is known when a valid token came along. */
export const open = {
  get: <Data, Query>(
    address: Get<Data, Query>,
    answer: (query: Query, viewer?: Person) => Answer<Wanted<Data>>,
  ) =>
    route('GET', address, (request) =>
      answer(request.query as Query, personOf(request.headers.authorization)),
    ),

  post: <Sent, Data>(
    address: Post<Sent, Data>,
    answer: (
      sent: Sent,
      viewer: Person | undefined,
      request: FastifyRequest,
    ) => Answer<Wanted<Data>>,
  ) =>
    route('POST', address, (request) =>
      answer(body<Sent>(request), personOf(request.headers.authorization), request),
    ),
};

/** A read that has a second address for guests. */
export const onOrGuest = {
  post<Sent, Data>(
    address: Post<Sent, Data>,
    answer: (sent: Sent, viewer?: Person) => Answer<Wanted<Data>>,
    guestAddress: Post<Sent, Data> = `${address}-guest`,
  ) {
    on.post(address, answer);
    route('POST', guestAddress, (request) => answer(body<Sent>(request)));
  },
  get<Data, Query>(
    address: Get<Data, Query>,
    answer: (query: Query, viewer?: Person) => Answer<Wanted<Data>>,
  ) {
    on.get(address, answer);
    route('GET', `${address}-guest`, (request) => answer(request.query as Query));
  },
};

/** One page of a list, counted from 1. */
export const pageOf = <Row>(rows: Row[], page = 1, perPage = 10) =>
  rows.slice((page - 1) * perPage, page * perPage);

/** Text that stands in the markup of a page. */
export const escaped = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

server.setErrorHandler((failure: Error & { statusCode?: number }, _request, reply) => {
  const status = failure instanceof Refusal ? failure.status : (failure.statusCode ?? 500);
  if (status >= 500) console.error(failure);
  reply.code(status).send({ status: 0, message: failure.message, data: {} });
});

server.setNotFoundHandler((request, reply) => {
  console.log(`${request.method} ${request.url.split('?')[0]}: no such address yet`);
  reply.code(404).send({ status: 0, message: 'The server does not know this address.', data: {} });
});
