import { eventEmitter } from '../../services/eventEmitter';
import { optimisticUpdates } from '../../services/optimisticUpdates';
import type { Id, TvVideo } from '../../types/records';

type Update = (videos: TvVideo[]) => TvVideo[];

const lists = eventEmitter<Update>();
const updates = optimisticUpdates<TvVideo>();

/** For a page with short videos: puts into effect there what the viewer does to one on any page. */
export const useReelUpdates = lists.useListener;
/** Call it as videos are asked for. What it returns brings them up to date when they arrive. */
export const beginFetch = updates.beginFetch;

/** Says what a video becomes, not by how much it differs: the answer that comes may know it already. */
export function updateReel(id: Id, next: (reel: TvVideo) => TvVideo, request?: Promise<unknown>) {
  const update: Update = (reels) => reels.map((reel) => (reel._id === id ? next(reel) : reel));
  updates.add(update, request);
  lists.emit(update);
}
