import type { Delete, Get, GetOne, Patch, Post, PostOne } from '../../types/api';
import {
  API_HOST_LIVE,
  API_VERSION,
  API_VERSION_2,
  COUNTRY_LIST_API,
  VARNO_URL,
  bundleID,
} from '../settings';

export const baseURL = API_HOST_LIVE + API_VERSION;
export const widgetBaseURL = VARNO_URL;
export const WSS_URL = API_HOST_LIVE;
export const countryListApiUrl = COUNTRY_LIST_API;
export const appStoreItunesURL = `https://itunes.apple.com/lookup?bundleId=${bundleID}`;

export type Body = Record<string, unknown>;
export type Empty = Record<string, never>;

/** Each kind of address remembers in its type what is sent and what comes back under `data`. */
const addressesOf = (version: string) => ({
  get: <Data, Query = void>(path: string): Get<Data, Query> => version + path,
  getOne: <Data>(path: string): GetOne<Data> => version + path,
  post: <Sent = Body, Data = unknown>(path: string): Post<Sent, Data> => version + path,
  postOne: <Sent, Data = unknown>(path: string): PostOne<Sent, Data> => version + path,
  patch: <Sent, Data = unknown>(path: string): Patch<Sent, Data> => version + path,
  remove: (path: string): Delete => version + path,
});

export const v2 = addressesOf(API_HOST_LIVE + API_VERSION_2);
/** Without a host, which the HTTP client adds. */
export const v1 = addressesOf('');
