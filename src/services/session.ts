import AsyncStorage from '@react-native-async-storage/async-storage';

import { inPresentFolder } from '../platform/appFolder';
import { saveLastCall } from '../platform/lastCall';
import { log } from '../platform/log';
import { onOtherWindows, startAnew } from '../platform/otherWindows';
import { readSecret, removeSecret, writeSecret } from '../platform/secrets';
import type { AuthTokens, Id, SignedInUser, UserProfile } from '../types/records';
import type { Session } from './auth';
import type { SessionEnd } from './endOfSession';

/**
 * The session as the phone keeps it from one run to the next: texts under fixed keys, by how long they are
 * kept. The README of this folder says the same of data in memory.
 */

/** Until the session ends, whatever ends it. */
const SECRETS = ['AUTH_TOKEN', 'REFRESH_TOKEN', 'CSRF_TOKEN'] as const;
const PLAIN = [
  'USER_ID',
  'USER_NAME',
  'DISPLAY_NAME',
  'USER_IMAGE',
  'USER_COUNTRY',
  'EMAIL',
  'NAME',
  'USER_ROLE',
  'ACCOUNT_STATUS',
  'INITIAL_LOGIN',
  'VERIFIED_USER',
  'NOTIFICATION_BLOCKED',
  'PUSHFLAG',
  'ZONE_ID',
  'ONBOARDING_STATUS',
  'ONBOARDING_STAGE',
  'IS_SOCIAL_LOGIN',
  'OWN_PAGE',
  'OPEN_CAMERA',
  'SKIN_TONE',
  // Earlier versions kept there what lies under the keys of `unsentOf` now.
  'UNSENT_MESSAGES',
  'DRAFTS',
] as const;
/**
 * Until a log-out: what `owner` has written and not sent. All of its keys begin with this. When their log-in has
 * merely run out, they find it at their next one.
 */
export const unsentOf = (owner: Id) => `UNSENT ${owner} `;
/** These belong to the phone and outlive every sign-out. */
type Kept = 'ONBOARDING_VISITED' | 'CONTACTS' | 'DEVICE_TOKEN';

type Key = (typeof SECRETS)[number] | (typeof PLAIN)[number] | Kept;

const isSecret = (key: Key) => (SECRETS as readonly Key[]).includes(key);

/** Two windows of one browser are one person: whoever comes or goes in one does so in the other. */
export const followOtherWindows = (onNewToken: (token: string) => void) =>
  onOtherWindows((key, text, before) => {
    // Who has chosen a user name in one must not be asked for it in the other.
    const isNamed = key === 'DISPLAY_NAME' && !before;
    if (key === 'USER_ID' || key === 'ACCOUNT_STATUS' || isNamed) startAnew();
    else if (key === 'AUTH_TOKEN' && text) onNewToken(text);
  });

// Two stores, one order: a screen that opens right after the log-in reads what the log-in
// is still writing.
let lastStep: Promise<unknown> = Promise.resolve();
export function afterLastStep<Result>(step: () => Promise<Result>): Promise<Result> {
  const result = lastStep.then(step);
  lastStep = result.catch(() => undefined);
  return result;
}

const stored = (key: Key) =>
  afterLastStep(() => (isSecret(key) ? readSecret(key) : AsyncStorage.getItem(key)));

const store = (key: Key, value: string) =>
  isSecret(key) ? writeSecret(key, value) : AsyncStorage.setItem(key, value);

/** What is known of `owner` is written only while that person is signed in. */
async function write(values: Partial<Record<Key, string>>, owner?: Id) {
  const entries = Object.entries(values) as [Key, string][];
  try {
    await afterLastStep(async () => {
      if (owner !== undefined && (await AsyncStorage.getItem('USER_ID')) !== owner) return;
      await Promise.all(entries.map(([key, value]) => store(key, value)));
    });
  } catch (failure) {
    log('The session was not stored:', failure);
  }
}

// Reading. Each family has its own value for "nothing stored".

const text = (key: Key) => async () => (await stored(key).catch(() => '')) ?? '';

/** An absent account status must not read as 0, which is a deactivated account. */
const number = (key: Key) => async () => {
  const value = await stored(key).catch(() => '');
  return value ? Number(value) : '';
};

const optionalText = (key: Key) => async () => (await stored(key).catch(() => '')) ?? undefined;

const nullableText = (key: Key) => () => stored(key).catch(() => null);

export const getAuthToken = text('AUTH_TOKEN');
export const getRefreshToken = text('REFRESH_TOKEN');
export const getEmail = text('EMAIL');
export const getUserId = text('USER_ID');
export const getUserName = text('USER_NAME');
export const getDisplayName = text('DISPLAY_NAME');
export const getIsOnboardingVisited = text('ONBOARDING_VISITED');
/** Why it was opened. */
export const getOpenCamera = text('OPEN_CAMERA');
export const getContactsFromAsyncStorage = async () => inPresentFolder(await text('CONTACTS')());
/** Of the emojis that the person reacts with. */
export const getSkinTone = number('SKIN_TONE');
export const getDeviceToken = optionalText('DEVICE_TOKEN');
export const getCSRFToken = optionalText('CSRF_TOKEN');
export const getIsSocialMediaLogin = nullableText('IS_SOCIAL_LOGIN');
export const getOnboardingStage = nullableText('ONBOARDING_STAGE');
export const getOnboardingStatus = () =>
  stored('ONBOARDING_STATUS').then(
    (status) => status ?? false,
    () => false,
  );
export const getNotificationBlockedStatus = optionalText('NOTIFICATION_BLOCKED');

const getInitialStatus = number('INITIAL_LOGIN');
const getAccountStatus = number('ACCOUNT_STATUS');
const getRole = text('USER_ROLE');
const getOfficialZoneID = text('ZONE_ID');

export const readSession = async (): Promise<Session> => ({
  userToken: await getAuthToken(),
  userId: await getUserId(),
  initialLogin: await getInitialStatus(),
  accountStatus: await getAccountStatus(),
  role: await getRole(),
  official_zone_id: await getOfficialZoneID(),
});

const USER_DATA = [
  'DISPLAY_NAME',
  'USER_COUNTRY',
  'USER_IMAGE',
  'VERIFIED_USER',
  'USER_ID',
] as const;

export type StoredUser = Record<(typeof USER_DATA)[number], string | null>;

export const getUserData = (): Promise<StoredUser | null> =>
  afterLastStep(
    async () => Object.fromEntries(await AsyncStorage.multiGet(USER_DATA)) as StoredUser,
  ).catch(() => null);

/** Whoever is signed in, as their own page showed them last. */
export const getOwnPage = async (): Promise<Partial<UserProfile>> =>
  JSON.parse((await nullableText('OWN_PAGE')()) || '{}');

// Writing. A failed write is ignored: the run goes on, and the next start asks again.

export const updateDisplayName = (name: string) => write({ DISPLAY_NAME: String(name) });
export const setAccountStatus = (status: number) => write({ ACCOUNT_STATUS: String(status) });
export const setInitialStatus = (flag: number) => write({ INITIAL_LOGIN: String(flag) });
export const setNotificationBlockedStatus = (blocked: boolean) =>
  write({ NOTIFICATION_BLOCKED: String(blocked) });
export const saveSkinTone = (tone?: number) => write({ SKIN_TONE: String(tone ?? '') });
export const setOnboardingVisited = (visited: string) => write({ ONBOARDING_VISITED: visited });
export const setOnboardingStatus = (status: unknown) =>
  write({ ONBOARDING_STATUS: JSON.stringify(status) });
export const setOnboardingStage = (stage: string) => write({ ONBOARDING_STAGE: stage });
export const setIsSocialMediaLogin = (social: string) => write({ IS_SOCIAL_LOGIN: social });
export const saveContactsInAsyncStorage = (contacts: string) => write({ CONTACTS: contacts });
export const saveOpenCamera = (camera: string) => write({ OPEN_CAMERA: camera });
export const saveDeviceToken = (token?: string | null) => write({ DEVICE_TOKEN: token ?? '' });

export async function saveCSRFToken(token?: string) {
  if (token) await write({ CSRF_TOKEN: token });
}

/** Where it is said which refresh token these replace, they need it to be there still: after a log-out it isn't. */
export const updateTokensInAyncStorage = (
  accessToken: string,
  refreshToken: string,
  replaced?: string,
) =>
  afterLastStep(async () => {
    if (replaced && (await readSecret('REFRESH_TOKEN')) !== replaced) return '';
    await writeSecret('AUTH_TOKEN', accessToken);
    await writeSecret('REFRESH_TOKEN', refreshToken);
    return 'success';
  }).catch(() => '');

export async function saveUserDetails(tokens?: AuthTokens, user?: SignedInUser) {
  if (!tokens || !user) return;
  await write({
    USER_ID: user.id || '',
    USER_NAME: user.username || '',
    DISPLAY_NAME: user.display_name || '',
    USER_IMAGE: user.picture || '',
    USER_COUNTRY: user.country || '',
    EMAIL: user.email || '',
    NAME: user.name || '',
    AUTH_TOKEN: tokens.accessToken || '',
    REFRESH_TOKEN: tokens.refreshToken || '',
    USER_ROLE: user.role || '0',
    ACCOUNT_STATUS: String(user.status ?? ''),
    INITIAL_LOGIN: String(user.first_time_login ?? ''),
    VERIFIED_USER: String(user.verified || '0'),
    ZONE_ID: user.official_zone_id || '',
  });
}

export async function saveUserProfileData(profile: UserProfile) {
  // Private fields stay with the server.
  const shown = { ...profile, email: undefined, dob: undefined, gender: undefined };
  const values = {
    OWN_PAGE: JSON.stringify(shown),
    USER_IMAGE: profile.picture || '',
    USER_COUNTRY: profile.country || '',
    // Nobody loses a name: without one they would have to choose it anew.
    ...(profile.display_name && { DISPLAY_NAME: profile.display_name }),
    // New tokens are given to the current address only.
    ...(profile.email && { EMAIL: profile.email }),
  };
  await write(values, profile._id);
}

/** Removes the session and resolves when it is gone; false when a token would not go. */
export const removeAllKeys = (how: SessionEnd = 'log-out') =>
  afterLastStep(async () => {
    await saveLastCall('');
    const plain = [...PLAIN, ...(how === 'log-out' ? await findUnsent().catch(() => []) : [])];
    const outcomes = await Promise.all([
      AsyncStorage.multiRemove(plain).then(
        () => true,
        () => removeOneByOne(plain, AsyncStorage.removeItem),
      ),
      removeOneByOne(SECRETS, removeSecret),
    ]);
    return outcomes.every(Boolean);
  });

/** The keys of what is unsent of whoever is signed in. */
async function findUnsent() {
  const owner = await AsyncStorage.getItem('USER_ID');
  const keys = await AsyncStorage.getAllKeys();
  return owner ? keys.filter((key) => key.startsWith(unsentOf(owner))) : [];
}

async function removeOneByOne(keys: readonly string[], remove: (key: string) => Promise<void>) {
  const outcomes = await Promise.all(
    keys.map((key) =>
      remove(key).then(
        () => true,
        // A token that stays would sign the person in again at the next start.
        () =>
          store(key as Key, '').then(
            () => true,
            () => false,
          ),
      ),
    ),
  );
  return outcomes.every(Boolean);
}
