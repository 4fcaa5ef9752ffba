import { onLeaveApp } from '../../platform/appState';
import { log } from '../../platform/log';
import type { Picked } from '../../platform/pickMedia';
import { isStillThere } from '../../platform/uploadFile';
import { eventEmitter } from '../../services/eventEmitter';
import { getDrafts, getUserId, saveDrafts } from '../../services/session';
import type { Id } from '../../types/records';

export type Kept = {
  /** For which it is meant. */
  place: string;
  /** Empty for a guest. */
  author: Id;
  draft: unknown;
  /** As long as that takes, nobody finds it at its place. */
  isOnItsWay?: boolean;
};

/** What was written and hasn't arrived yet, the newest first. */
let drafts: Kept[] = [];

export function remove(kept?: Kept) {
  drafts = drafts.filter((one) => one !== kept);
  saveSoon();
}

export function putFirst(kept: Kept) {
  remove(kept);
  drafts = [kept, ...drafts];
}

/** Of several that have come back, the newest. It is the next to be sent. */
export function open(place: string, author: Id) {
  const found = drafts.find(
    (kept) => kept.place === place && !kept.isOnItsWay && (!kept.author || kept.author === author),
  );
  if (found) putFirst(found);
  return found;
}

/** Tells the open pages that a draft has come back, or at which place one is asked for. */
export const comeBack = eventEmitter<string | void>();

/** Brings one that waits before those that somebody has written there since, also on an open page. */
export function askFor(kept?: Kept) {
  if (!kept || !drafts.includes(kept)) return;
  putFirst(kept);
  comeBack.emit(kept.place);
}

/** Whoever writes pauses that long now and then, in milliseconds. */
const PAUSE = 500;
/** So many outlive the app. A phone can't read back a text that has grown for years. */
const MOST = 50;

const isWhole = ({ url, croppedUrl, thumbnail }: Partial<Picked>) =>
  [url, croppedUrl, thumbnail].every((file) => !file || isStillThere(file));

/** From the last run. A photo or video comes back only as long as it can be shown. */
async function restore() {
  const left: Kept[] = JSON.parse((await getDrafts()) || '[]', (_name, value) =>
    Array.isArray(value) ? value.filter(isWhole) : value,
  );
  drafts = [...drafts, ...left.map((kept) => ({ ...kept, isOnItsWay: false }))];
  comeBack.emit();
}
// What can't be read must not keep the next ones from being written.
const restored = restore().catch((failure) => log('The drafts are lost:', failure));

/** The phone keeps them until a log-out. A guest's it doesn't keep: the next one would find them. */
async function save() {
  await restored;
  const owner = await getUserId();
  if (!owner) return;
  const own = drafts.filter(({ author }) => author === owner).slice(0, MOST);
  await saveDrafts(JSON.stringify(own), owner);
}

let timer: ReturnType<typeof setTimeout>;
function saveSoon() {
  clearTimeout(timer);
  timer = setTimeout(save, PAUSE);
}
// The phone may end the app behind another one.
onLeaveApp(save);
