import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';
import { Platform } from 'react-native';

import { appStoreItunesURL } from '../config/endpoints';
import { STORE_LOOKUP_URL, bundleID } from '../config/settings';

export const installedVersion = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

export type Published = { version: string; page: string };

/** The version that the phone's store offers, and its page there. A browser has no store. */
export async function lookUpStore(): Promise<Published | undefined> {
  if (STORE_LOOKUP_URL) return askAppStore(STORE_LOOKUP_URL);
  if (Platform.OS === 'ios') return askAppStore(appStoreItunesURL);
  if (Platform.OS === 'android') return askPlayStore();
}

async function askAppStore(address: string) {
  const reply = await fetch(address);
  const { results }: { results: { version: string; trackViewUrl: string }[] } = await reply.json();
  return { version: results[0].version, page: results[0].trackViewUrl };
}

async function askPlayStore() {
  const page = `https://play.google.com/store/apps/details?id=${bundleID}`;
  const reply = await fetch(`${page}&hl=en`);
  return { version: versionOnPage(await reply.text()), page };
}

/** This store answers no question about a version, but the data in its page holds it. */
const versionOnPage = (markup: string) => markup.match(/\[\[\["(\d+(?:\.\d+)+)"\]\]/)?.[1] ?? '';
