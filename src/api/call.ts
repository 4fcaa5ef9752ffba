import axios from 'axios';

import { isRecord, withDefaults, type Defaults } from '../services/records';
import { getCSRFToken } from '../services/session';
import type {
  ApiEnvelope,
  Delete,
  Get,
  GetOne,
  HttpFailure,
  HttpReply,
  Patch,
  Post,
  PostOne,
} from '../types/api';
import type { Id } from '../types/records';
import { ANSWER_IN_TIME, api, withStallTimeout } from './client';

/**
 * A call function sends one request to one address and hands on the answer, with all that its type
 * promises: where something is read of an answer, defaults stand in for whatever is missing.
 */

type DefaultsOf<Data> = unknown extends Data ? [] : [defaults: Defaults<NoInfer<Data>>];

async function whole<Data>(
  answer: Promise<{ status: number; data: unknown }>,
  defaults?: Defaults<Data>,
): Promise<HttpReply<Data>> {
  const { status: httpStatus, data: body } = await answer;
  // An empty answer says at least that all went well.
  const { status = 1, message, data: sent } = (isRecord(body) ? body : {}) as Partial<ApiEnvelope>;
  const data = defaults === undefined ? sent : withDefaults<Data>(sent, defaults);
  const reply = { status: httpStatus, data: { status, message: message || undefined, data } };
  if (data !== undefined || defaults === undefined) return reply as HttpReply<Data>;
  if (status === 0) throw { message, response: reply } satisfies HttpFailure;
  throw new Error('The answer lacks what it is about.');
}

/** Text from outside as one segment of a path, so that it can't lead to another address. */
function segment(text: Id) {
  if (text === '.' || text === '..') throw new Error('This is no id.');
  return encodeURIComponent(text);
}

export const get =
  <Data, Query = void>(address: Get<Data, Query>, ...[defaults]: DefaultsOf<Data>) =>
  (params: Query) =>
    whole<Data>(api.get(address, { params }), defaults);

export const getOne =
  <Data>(address: GetOne<Data>, ...[defaults]: DefaultsOf<Data>) =>
  async (id: Id) =>
    whole<Data>(api.get(address + segment(id)), defaults);

export const post =
  <Sent, Data>(address: Post<Sent, Data>, ...[defaults]: DefaultsOf<Data>) =>
  (params: Sent) =>
    whole<Data>(
      api.post(address, params, typeof params === 'string' ? AS_TEXT : undefined),
      defaults,
    );

const AS_TEXT = { headers: { 'Content-Type': 'text/plain' } };

/** Sends its fields as a multipart form: a list as one part for each of its items. */
export const postForm =
  <Sent extends object, Data>(address: Post<Sent, Data>, ...[defaults]: DefaultsOf<Data>) =>
  (fields: Sent) => {
    const form = new FormData();
    for (const [name, value] of Object.entries(fields)) {
      for (const part of [value].flat()) if (part !== undefined) form.append(name, part);
    }
    const answer = withStallTimeout((signal, onUploadProgress) =>
      api.post(address, form, { timeout: 0, signal, onUploadProgress }),
    );
    return whole<Data>(answer, defaults);
  };

export const postOne =
  <Sent, Data>(address: PostOne<Sent, Data>, ...[defaults]: DefaultsOf<Data>) =>
  async (params: Sent, id: Id) =>
    whole<Data>(api.post(`${address}/${segment(id)}`, params), defaults);

export const patch =
  <Sent, Data>(address: Patch<Sent, Data>, ...[defaults]: DefaultsOf<Data>) =>
  async (params: Sent, id: Id) =>
    whole<Data>(api.patch(`${address}/${segment(id)}`, params), defaults);

export const remove =
  <Data>(address: Delete<Data>, ...[defaults]: DefaultsOf<Data>) =>
  async ({ id }: { id: Id }) =>
    whole<Data>(api.delete(address + segment(id)), defaults);

// Some reads have an address of their own for people without an account.

let isSignedIn = () => false;
export const askWhetherSignedIn = (answer: () => boolean) => void (isSignedIn = answer);

export const postOrGuest =
  <Sent, Data>(
    address: Post<Sent, Data>,
    defaults: Defaults<NoInfer<Data>>,
    guestAddress: Post<Sent, Data> = `${address}-guest`,
  ) =>
  (params: Sent) =>
    whole<Data>(api.post(isSignedIn() ? address : guestAddress, params), defaults);

export const getOrGuest =
  <Data, Query>(address: Get<Data, Query>, defaults: Defaults<NoInfer<Data>>) =>
  (params: Query) =>
    whole<Data>(api.get(isSignedIn() ? address : `${address}-guest`, { params }), defaults);

// Signing in and out goes without a bearer token, and a refusal starts no token refresh.
// These calls give the reply's body itself.

const AS_SCRIPT = { 'X-Requested-With': 'XMLHttpRequest' };

export const plainPost =
  <Sent, Data>(address: Post<Sent, Data>, { withCSRFToken = true } = {}) =>
  async (params: Sent) => {
    const headers = withCSRFToken ? await plainHeaders() : AS_SCRIPT;
    const options = { headers, ...ANSWER_IN_TIME };
    return (await whole<Data>(axios.post(address, params, options))).data;
  };

export const plainGet =
  <Data>(address: Get<Data>, ...[defaults]: DefaultsOf<Data>) =>
  async () => {
    const options = { headers: await plainHeaders(), ...ANSWER_IN_TIME };
    return (await whole<Data>(axios.get(address, options), defaults)).data;
  };

async function plainHeaders(): Promise<Record<string, string>> {
  const token = await getCSRFToken();
  return token ? { ...AS_SCRIPT, 'X-CSRF-Token': token } : AS_SCRIPT;
}
