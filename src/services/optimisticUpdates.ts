import { endOfSession } from './endOfSession';
import { uniqueTime } from './uniqueTime';

type Update<Row> = (rows: Row[]) => Row[];

/** No answer takes longer, in milliseconds. */
const LONGEST_FETCH = 60_000;

/**
 * Optimistic updates: a change shows before the server has confirmed it. An answer that was asked for earlier
 * lacks it, and would take it back. So the change is applied to that answer, too. It must be idempotent: some
 * answers contain it already.
 */
export function optimisticUpdates<Row>() {
  /** Pending ones are confirmed at `Infinity`. */
  let updates: { update: Update<Row>; confirmedAt: number; session: AbortSignal }[] = [];
  return {
    /** Pending until its request has succeeded, and dropped when that fails. Without one it is confirmed. */
    add(update: Update<Row>, request?: Promise<unknown>) {
      const added = {
        update,
        confirmedAt: request ? Infinity : uniqueTime(),
        session: endOfSession(),
      };
      const recent = updates.filter(
        ({ confirmedAt }) => confirmedAt > uniqueTime() - LONGEST_FETCH,
      );
      updates = [...recent, added];
      request?.then(
        () => (added.confirmedAt = uniqueTime()),
        () => (updates = updates.filter((one) => one !== added)),
      );
    },

    /** Call it as rows are asked for. What it returns applies the updates that they may lack. */
    beginFetch() {
      const askedAt = uniqueTime();
      return (rows: Row[], { confirmedOnly = false } = {}) =>
        updates
          .filter(({ confirmedAt, session }) => confirmedAt >= askedAt && !session.aborted)
          .filter(({ confirmedAt }) => !confirmedOnly || confirmedAt < Infinity)
          .reduce((before, { update }) => update(before), rows);
    },
  };
}
