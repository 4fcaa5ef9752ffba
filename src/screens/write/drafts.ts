import { onLeaveApp } from '../../platform/appState';
import { log } from '../../platform/log';
import type { Picked } from '../../platform/pickMedia';
import { isStillThere } from '../../platform/uploadFile';
import { sessionEnds } from '../../services/endOfSession';
import { eventEmitter } from '../../services/eventEmitter';
import { getUserId } from '../../services/session';
import { unsentStorage } from '../../services/unsentStorage';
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

const storage = unsentStorage<Kept>('DRAFT', 'DRAFTS');

const isWhole = ({ url, croppedUrl, thumbnail }: Partial<Picked>) =>
  [url, croppedUrl, thumbnail].every((file) => !file || isStillThere(file));

/** A photo or video comes back only as long as it can be shown. */
const withoutLostMedia = (draft: unknown) =>
  JSON.parse(JSON.stringify(draft), (_name, value) =>
    Array.isArray(value) ? value.filter(isWhole) : value,
  );

/** From the last run, and from people whose log-in had run out. */
async function restore() {
  for (const kept of await storage.read()) {
    drafts.push(Object.assign(kept, { draft: withoutLostMedia(kept.draft), isOnItsWay: false }));
  }
  comeBack.emit();
}
// What can't be read must not keep the next ones from being written.
const restoreSafely = () => restore().catch((failure) => log('The drafts are lost:', failure));
let restored = restoreSafely();

/** A guest's the phone doesn't keep: the next one would find them. */
async function save() {
  await restored;
  const owner = await getUserId();
  await storage.save(
    owner,
    drafts.filter(({ author }) => author === owner),
  );
}
restored.then(save);

storage.onRemovedElsewhere((gone) => void (drafts = drafts.filter((kept) => kept !== gone)));

sessionEnds.subscribe((how) =>
  // A form whose request the end has cancelled brings its texts back first.
  setTimeout(() => {
    // Nobody knows whose a guest's were.
    drafts = how === 'run out' ? drafts.filter(({ author }) => author) : [];
    // Those of others are still on the phone.
    if (how === 'log-out') restored = restoreSafely();
  }),
);

let timer: ReturnType<typeof setTimeout>;
function saveSoon() {
  clearTimeout(timer);
  timer = setTimeout(save, PAUSE);
}
// The phone may end the app behind another one.
onLeaveApp(save);
