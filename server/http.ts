import Fastify, { type FastifyRequest } from 'fastify';

import { baseURL } from '../src/config/endpoints';
import type { ApiEnvelope, Delete, Get, GetOne, Patch, Post, PostOne } from '../src/types/api';
import { fullAddresses, storedAddresses } from './addresses';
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

export const origin = (request: FastifyRequest) => `${request.protocol}://${request.host}`;

const readJson = async (request: FastifyRequest, text: string) => {
  try {
    return JSON.parse(text || '{}', storedAddresses(origin(request)));
  } catch {
    refuse('This is no JSON.');
  }
};
server.addContentTypeParser<string>('application/json', { parseAs: 'string' }, readJson);

/** A form with files. A name that comes more than once holds a list. */
export async function readForm({ headers }: Pick<FastifyRequest, 'headers'>, bytes: Buffer) {
  const sent = new Response(new Uint8Array(bytes), {
    headers: { 'content-type': String(headers['content-type']) },
  });
  const form = await sent.formData().catch(() => refuse('This is no form.'));
  const fields: Record<string, unknown> = {};
  // The types know a phone's forms only, which can't be gone through.
  for (const [name, part] of form as unknown as Iterable<[string, unknown]>) {
    fields[name] = name in fields ? [fields[name], part].flat() : part;
  }
  return fields;
}
server.addContentTypeParser<Buffer>('multipart/form-data', { parseAs: 'buffer' }, readForm);

class Refusal extends Error {
  constructor(
    message: string,
    readonly status: number,
  ) {
    super(message);
  }
}

export function refuse(message: string, status = 400): never {
  throw new Refusal(message, status);
}

class Said {
  constructor(readonly message: string) {}
}

/** A reply with words that the app shows to the person. */
export const say = (message: string) => new Said(message);

/** Where the app reads nothing of a reply, the route may give anything. */
type Wanted<Data> = unknown extends Data ? unknown : NoInfer<Data>;
type Answer<Data> = Wanted<Data> | Said | Promise<Wanted<Data> | Said>;

const envelope = (answer: unknown): ApiEnvelope =>
  answer instanceof Said
    ? { status: 1, message: answer.message, data: {} }
    : { status: 1, message: 'Success', data: answer ?? {} };

type Method = 'GET' | 'POST' | 'PATCH' | 'DELETE';

function route(method: Method, address: string, answer: (request: FastifyRequest) => unknown) {
  server.route({
    method,
    // An address without a host is one of version 1.
    url: new URL(address.replace(/^\//, ''), `${baseURL}/`).pathname,
    handler: async (request, reply) => {
      reply.type('application/json');
      reply.serializer((body) => JSON.stringify(body, fullAddresses(origin(request))));
      return envelope(await answer(request));
    },
  });
}

const body = <Sent>(request: FastifyRequest) => (request.body ?? {}) as Sent;
const idOf = (request: FastifyRequest) => (request.params as { id: string }).id;

/** The kinds of endpoints, for everybody whom `admit` lets in. */
const routesFor = <Viewer>(admit: (request: FastifyRequest) => Viewer) => ({
  get: <Data, Query>(
    address: Get<Data, Query>,
    answer: (query: Query, viewer: Viewer) => Answer<Data>,
  ) => route('GET', address, (request) => answer(request.query as Query, admit(request))),

  getOne: <Data>(address: GetOne<Data>, answer: (id: string, viewer: Viewer) => Answer<Data>) =>
    route('GET', `${address}:id`, (request) => answer(idOf(request), admit(request))),

  post: <Sent, Data>(
    address: Post<Sent, Data>,
    answer: (sent: Sent, viewer: Viewer, request: FastifyRequest) => Answer<Data>,
  ) => route('POST', address, (request) => answer(body<Sent>(request), admit(request), request)),

  postOne: <Sent, Data>(
    address: PostOne<Sent, Data>,
    answer: (id: string, sent: Sent, viewer: Viewer) => Answer<Data>,
  ) =>
    route('POST', `${address}/:id`, (request) =>
      answer(idOf(request), body<Sent>(request), admit(request)),
    ),

  patch: <Sent, Data>(
    address: Patch<Sent, Data>,
    answer: (id: string, sent: Sent, viewer: Viewer) => Answer<Data>,
  ) =>
    route('PATCH', `${address}/:id`, (request) =>
      answer(idOf(request), body<Sent>(request), admit(request)),
    ),

  delete: <Data>(address: Delete<Data>, answer: (id: string, viewer: Viewer) => Answer<Data>) =>
    route('DELETE', `${address}:id`, (request) => answer(idOf(request), admit(request))),
});

function signedIn(request: FastifyRequest): Person {
  const person = personOf(request.headers.authorization);
  if (!person) refuse('Your session has expired.', 401);
  if (person.status === 0) refuse('Your account is deactivated.', 403);
  return person;
}

/** Routes for people with an account. Everybody else is refused. */
export const memberRoutes = routesFor(signedIn);

/** Routes that anybody may ask. The viewer is known when a token came along, which has to be valid. */
export const publicRoutes = routesFor(({ headers: { authorization = '' } }) => {
  const person = personOf(authorization);
  if (!person && authorization.startsWith('Bearer access.'))
    refuse('Your session has expired.', 401);
  return person;
});

const guests = routesFor((): undefined => undefined);

/** A read that has a second address for guests. */
export const guestRoutes = {
  post<Sent, Data>(
    address: Post<Sent, Data>,
    answer: (sent: Sent, viewer?: Person) => Answer<Data>,
    guestAddress: Post<Sent, Data> = `${address}-guest`,
  ) {
    memberRoutes.post(address, answer);
    guests.post(guestAddress, answer);
  },
  get<Data, Query>(
    address: Get<Data, Query>,
    answer: (query: Query, viewer?: Person) => Answer<Data>,
  ) {
    memberRoutes.get(address, answer);
    guests.get<Data, Query>(`${address}-guest`, answer);
  },
};

/**
 * One page of a list, counted from 1, as the viewer gets to see it. Numbers from the query of an
 * address come as texts, which will do.
 */
export const pageOf = <Row, Shown>(
  rows: Row[],
  { page = 1, perPage = 10 }: { page?: number; perPage?: number },
  show: (row: Row, viewer?: Person) => Shown,
  viewer?: Person,
) => rows.slice((page - 1) * perPage, page * perPage).map((row) => show(row, viewer));

/** Text that stands in the markup of a page. */
export const escaped = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

server.setErrorHandler((failure: Error & { statusCode?: number }, _request, reply) => {
  const status = failure instanceof Refusal ? failure.status : (failure.statusCode ?? 500);
  if (status >= 500) console.error(failure);
  const refusal = { status: 0, message: failure.message, data: {} };
  reply.code(status).type('application/json').send(refusal);
});

server.setNotFoundHandler((request, reply) => {
  console.log(`${request.method} ${request.url.split('?')[0]}: no such address yet`);
  reply.code(404).send({ status: 0, message: 'The server does not know this address.', data: {} });
});
