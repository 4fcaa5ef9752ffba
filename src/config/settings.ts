/**
 * The build settings, each with its standard value. `.env.example` tells what they mean.
 * The bundler writes them into the app, so each is named in full where it is read.
 * The local server reads the same ones.
 */

class SettingError extends Error {
  constructor(name: string, problem: string) {
    super(`EXPO_PUBLIC_${name} ${problem}. Set it in the file .env (see .env.example).`);
    this.name = 'SettingError';
  }
}

function address(name: string, value: string | undefined, standard: string, ending = '') {
  const text = value || standard;
  if (!/^https?:\/\/[^\s/]+\S*$/.test(text)) {
    throw new SettingError(name, `is "${text}", which is no web address`);
  }
  const bare = text.replace(/\/+$/, '');
  return bare + ending;
}

function path(name: string, value: string | undefined, standard: string) {
  const text = value || standard;
  if (!/^(\/[\w.-]+)+$/.test(text)) {
    throw new SettingError(name, `is "${text}"; it has to look like "/api/v2"`);
  }
  return text;
}

// Phones have a `window`, too, but only a browser has a document with an address.
const pageOrigin = typeof document === 'undefined' ? undefined : document.location?.origin;

/** Where the local server listens on the developer's machine. */
export const LOCAL_SERVER = 'http://localhost:4100';

export const API_HOST_LIVE = address(
  'API_HOST_LIVE',
  process.env.EXPO_PUBLIC_API_HOST_LIVE,
  pageOrigin?.startsWith('http') ? pageOrigin : LOCAL_SERVER,
);
export const API_VERSION = path('API_VERSION', process.env.EXPO_PUBLIC_API_VERSION, '/api/v1');
export const API_VERSION_2 = path(
  'API_VERSION_2',
  process.env.EXPO_PUBLIC_API_VERSION_2,
  '/api/v2',
);
export const VARNO_URL = address(
  'VARNO_URL',
  process.env.EXPO_PUBLIC_VARNO_URL,
  `${API_HOST_LIVE}/site`,
  '/',
);
export const COUNTRY_LIST_API = address(
  'COUNTRY_LIST_API',
  process.env.EXPO_PUBLIC_COUNTRY_LIST_API,
  `${API_HOST_LIVE}/countries`,
  '/',
);
export const SPORTSBOOK_URL = address(
  'SPORTSBOOK_URL',
  process.env.EXPO_PUBLIC_SPORTSBOOK_URL,
  `${API_HOST_LIVE}/site/sportsbook-mobile`,
);
/** The match that the live match tracker shows when its opener names none. */
export const LIVE_MATCH_ID = Number(process.env.EXPO_PUBLIC_LIVE_MATCH_ID || 41972185);
export const GETSTARTED_VIDEO = address(
  'GETSTARTED_VIDEO',
  process.env.EXPO_PUBLIC_GETSTARTED_VIDEO,
  `${API_HOST_LIVE}/media/video/tour.mp4`,
);
/** The site that holds the sport pictures of the onboarding. */
export const PICTURES_URL = address(
  'PICTURES_URL',
  process.env.EXPO_PUBLIC_PICTURES_URL,
  `${API_HOST_LIVE}/site`,
);
export const SHARE_APP_LINK = address(
  'SHARE_APP_LINK',
  process.env.EXPO_PUBLIC_SHARE_APP_LINK,
  `${API_HOST_LIVE}/site/invite`,
);

/** The path segment of the chat addresses. */
export const CHAT_API_FAMILY = process.env.EXPO_PUBLIC_CHAT_API_FAMILY || 'fanchat';
export const FANCHAT_APP_ID_STAGING =
  process.env.EXPO_PUBLIC_FANCHAT_APP_ID_STAGING || 'varno-local';
export const FANCHAT_API_KEY_STAGING = process.env.EXPO_PUBLIC_FANCHAT_API_KEY_STAGING || '';

export const webClientId_live = process.env.EXPO_PUBLIC_webClientId_live || '';
export const iosClientId_live = process.env.EXPO_PUBLIC_iosClientId_live || '';

/** Only an iPhone app of such an account can sign in with Apple. */
export const PAID_APPLE_ACCOUNT = process.env.EXPO_PUBLIC_PAID_APPLE_ACCOUNT === 'true';
/** The registered names of the page on which Android signs in with Apple. */
export const APPLE_SERVICE_ID = process.env.EXPO_PUBLIC_APPLE_SERVICE_ID || '';
export const APPLE_REDIRECT_URL = process.env.EXPO_PUBLIC_APPLE_REDIRECT_URL || '';

export const bundleID = process.env.EXPO_PUBLIC_bundleID || 'com.varno.app';
/** Kept because it is one of the app's settings: the store is asked by the id above. */
export const appIDIOS = process.env.EXPO_PUBLIC_appIDIOS || '';
/** Takes the place of both stores, to try the notice of a newer version. */
export const STORE_LOOKUP_URL = process.env.EXPO_PUBLIC_STORE_LOOKUP_URL || '';

/** Empty: errors are reported to nobody. */
export const ERROR_REPORTS_DSN = process.env.EXPO_PUBLIC_ERROR_REPORTS_DSN || '';
