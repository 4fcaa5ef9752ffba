import AsyncStorage from '@react-native-async-storage/async-storage';

import { inPresentFolder } from '../platform/appFolder';
import { log } from '../platform/log';
import { onOtherWindows } from '../platform/otherWindows';
import type { Id } from '../types/records';
import { afterLastStep, unsentOf } from './session';
import { uniqueTime } from './uniqueTime';

/** So many of a kind outlive the app. A phone can't read back what has grown for years. */
const MOST = 200;
/** So long they wait for somebody who doesn't come back, in milliseconds. */
const LONGEST = 30 * 24 * 60 * 60 * 1000;

/** One that can't be read must not take the others along. */
function parse(text: string | null) {
  try {
    return JSON.parse(inPresentFolder(text || 'null'));
  } catch {
    return null;
  }
}

/**
 * What people have written and not sent, as the phone keeps it. Each entry lies by itself, under a key that
 * names its owner: the windows of a browser would write over each other's list. An entry that has changed is
 * another object.
 */
export function unsentStorage<Entry extends object>(
  kind: 'DRAFT' | 'MESSAGE',
  /** Where an earlier version kept them all in one text. */
  formerKey: 'DRAFTS' | 'UNSENT_MESSAGES',
) {
  /** Under which key the phone has what. */
  const keys = new Map<Entry, string>();
  let hasFormer = false;
  const isOfKind = (key: string) => key.startsWith('UNSENT ') && key.split(' ')[2] === kind;

  return {
    /** Of everybody who has used this phone, the newest first. */
    read: () =>
      afterLastStep(async () => {
        const viewer = await AsyncStorage.getItem('USER_ID');
        const former: Entry[] = parse(await AsyncStorage.getItem(formerKey)) ?? [];
        hasFormer = former.length > 0;

        const found = (await AsyncStorage.getAllKeys()).filter(isOfKind);
        const stored = (await AsyncStorage.multiGet(found))
          .map(([key, text]) => ({ key, ...parse(text) }))
          .filter(({ entry }) => entry)
          .sort((one, other) => other.savedAt - one.savedAt);
        const left = stored.filter(({ key, savedAt }, index) => {
          const isAwaited =
            savedAt > Date.now() - LONGEST || key.startsWith(unsentOf(viewer ?? ''));
          return index < MOST && isAwaited;
        });
        keys.clear();
        for (const { key, entry } of left) keys.set(entry, key);
        const kept = [...keys.values()];
        await AsyncStorage.multiRemove(found.filter((key) => !kept.includes(key)));
        return [...former, ...keys.keys()];
      }),

    /** All that is left of `owner`. Whoever has logged out leaves nothing behind. */
    save: (owner: Id, entries: Entry[]) =>
      afterLastStep(async () => {
        if (!owner || (await AsyncStorage.getItem('USER_ID')) !== owner) return;
        for (const entry of entries.filter((one) => !keys.has(one)).reverse()) {
          const savedAt = uniqueTime();
          const key = `${unsentOf(owner)}${kind} ${Math.random().toString(36).slice(2)}`;
          await AsyncStorage.setItem(key, JSON.stringify({ savedAt, entry }));
          keys.set(entry, key);
        }
        for (const [entry, key] of keys) {
          if (entries.includes(entry) || !key.startsWith(unsentOf(owner))) continue;
          keys.delete(entry);
          await AsyncStorage.removeItem(key);
        }
        if (hasFormer) await AsyncStorage.removeItem(formerKey);
        hasFormer = false;
      }).catch((failure) => log('What was written is not stored:', failure)),

    /** Another window has sent it, changed it or given it up. */
    onRemovedElsewhere: (listener: (entry: Entry) => void) =>
      onOtherWindows((changed, text) => {
        for (const [entry, key] of keys) if (key === changed && !text) listener(entry);
      }),
  };
}
