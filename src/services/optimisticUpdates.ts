import { endOfSession } from './endOfSession';

type Update<Row> = (rows: Row[]) => Row[];

/** No answer takes longer, in milliseconds. */
const LONGEST_FETCH = 60_000;

let latest = 0;
/** The time. It is never the same twice, so that it tells what came first. */
const now = () => (latest = Math.max(Date.now(), latest + 0.001));

/**
 * Optimistic updates: what somebody does shows before the server has confirmed it. An answer that was
 * asked for earlier doesn't know of it, and would take it back. So the update is applied to that, too.
 * It must be idempotent: some answers know of it already.
 */
export function optimisticUpdates<Row>() {
  /** A pending one will be confirmed some time. */
  let updates: { update: Update<Row>; confirmedAt: number; session: AbortSignal }[] = [];
  return {
    /** Pending until its request has succeeded, and dropped when that fails. Without one it is confirmed. */
    add(update: Update<Row>, request?: Promise<unknown>) {
      const added = { update, confirmedAt: request ? Infinity : now(), session: endOfSession() };
      const recent = updates.filter(({ confirmedAt }) => confirmedAt > now() - LONGEST_FETCH);
      updates = [...recent, added];
      request?.then(
        () => (added.confirmedAt = now()),
        () => (updates = updates.filter((one) => one !== added)),
      );
    },

    /** Call it as rows are asked for. What it returns applies the updates that they may lack. */
    beginFetch() {
      const askedAt = now();
      return (rows: Row[], { confirmedOnly = false } = {}) =>
        updates
          .filter(({ confirmedAt, session }) => confirmedAt >= askedAt && !session.aborted)
          .filter(({ confirmedAt }) => !confirmedOnly || confirmedAt < Infinity)
          .reduce((before, { update }) => update(before), rows);
    },
  };
}
