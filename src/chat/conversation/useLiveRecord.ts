import { useRef, useState } from 'react';

import { optimisticUpdates } from '../../services/optimisticUpdates';

/**
 * A single record that is asked for at each visit, and changed by events in between. An answer that was asked
 * for before an event, or before another answer, never takes back what that has told.
 */
export function useLiveRecord<One>(opened: One) {
  const [record, setRecord] = useState(opened);
  const [updates] = useState(optimisticUpdates<One>);
  const fetches = useRef({ asked: 0, shown: 0 });
  return {
    record,
    change(update: (before: One) => One) {
      updates.add((records) => records.map(update));
      setRecord(update);
    },
    /** Call it as the record is asked for. What it returns takes the answer. */
    beginFetch() {
      const number = (fetches.current.asked += 1);
      const applyUpdates = updates.beginFetch();
      return (answer: One) => {
        if (number < fetches.current.shown) return;
        fetches.current.shown = number;
        setRecord(applyUpdates([answer])[0]);
      };
    },
  };
}
