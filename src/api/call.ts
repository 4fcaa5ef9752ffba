import axios from 'axios';

import { getCSRFToken } from '../services/session';
import type { ApiEnvelope, Delete, Get, GetOne, Patch, Post, PostOne } from '../types/api';
import type { Id } from '../types/records';
import { ANSWER_IN_TIME, api, whileItMoves } from './client';

/** A call function sends one request to one address and hands on what the client answers. */

/** Text from outside as one segment of a path, so that it can't lead to another address. */
function segment(text: Id) {
  if (text === '.' || text === '..') throw new Error('This is no id.');
  return encodeURIComponent(text);
}

export const get =
  <Data, Query = void>(address: Get<Data, Query>) =>
  (params: Query) =>
    api.get<ApiEnvelope<Data>>(address, { params });

export const getOne =
  <Data>(address: GetOne<Data>) =>
  async (id: Id) =>
    api.get<ApiEnvelope<Data>>(address + segment(id));

export const post =
  <Sent, Data>(address: Post<Sent, Data>) =>
  (params: Sent) =>
    api.post<ApiEnvelope<Data>>(address, params, typeof params === 'string' ? AS_TEXT : undefined);

const AS_TEXT = { headers: { 'Content-Type': 'text/plain' } };

/** Sends its fields as a multipart form: a list as one part for each of its items. */
export const postForm =
  <Sent extends object, Data>(address: Post<Sent, Data>) =>
  (fields: Sent) => {
    const form = new FormData();
    for (const [name, value] of Object.entries(fields)) {
      for (const part of [value].flat()) if (part !== undefined) form.append(name, part);
    }
    return whileItMoves((signal, onUploadProgress) =>
      api.post<ApiEnvelope<Data>>(address, form, { timeout: 0, signal, onUploadProgress }),
    );
  };

export const postOne =
  <Sent, Data>(address: PostOne<Sent, Data>) =>
  async (params: Sent, id: Id) =>
    api.post<ApiEnvelope<Data>>(`${address}/${segment(id)}`, params);

export const patch =
  <Sent, Data>(address: Patch<Sent, Data>) =>
  async (params: Sent, id: Id) =>
    api.patch<ApiEnvelope<Data>>(`${address}/${segment(id)}`, params);

export const remove =
  <Data>(address: Delete<Data>) =>
  async ({ id }: { id: Id }) =>
    api.delete<ApiEnvelope<Data>>(address + segment(id));

// Some reads have an address of their own for people without an account.

let isSignedIn = () => false;
export const askWhetherSignedIn = (answer: () => boolean) => void (isSignedIn = answer);

export const postOrGuest =
  <Sent, Data>(address: Post<Sent, Data>, guestAddress: Post<Sent, Data> = `${address}-guest`) =>
  (params: Sent) =>
    api.post<ApiEnvelope<Data>>(isSignedIn() ? address : guestAddress, params);

export const getOrGuest =
  <Data, Query>(address: Get<Data, Query>) =>
  (params: Query) =>
    api.get<ApiEnvelope<Data>>(isSignedIn() ? address : `${address}-guest`, { params });

// Signing in and out goes without a bearer token, and a refusal starts no token refresh.
// These calls give the reply's body itself.

const AS_SCRIPT = { 'X-Requested-With': 'XMLHttpRequest' };

export const plainPost =
  <Sent, Data>(address: Post<Sent, Data>, { withCSRFToken = true } = {}) =>
  async (params: Sent) => {
    const headers = withCSRFToken ? await plainHeaders() : AS_SCRIPT;
    const options = { headers, ...ANSWER_IN_TIME };
    return (await axios.post<ApiEnvelope<Data>>(address, params, options)).data;
  };

async function plainHeaders(): Promise<Record<string, string>> {
  const token = await getCSRFToken();
  return token ? { ...AS_SCRIPT, 'X-CSRF-Token': token } : AS_SCRIPT;
}
