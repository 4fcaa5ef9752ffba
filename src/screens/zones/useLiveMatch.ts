import { useEffect, useState } from 'react';

import { checkMatchSchedule } from '../../api/zones';
import type { Team } from '../../types/records';

/** The number of the match that a team plays just now, if it plays. */
export function useLiveMatch(team?: Team | string) {
  const [match, setMatch] = useState<number>();
  useEffect(() => {
    if (!team) return;
    let isCurrent = true;
    checkMatchSchedule(team).then(
      ({ data }) => isCurrent && setMatch(data.data?.result),
      () => {},
    );
    return () => void (isCurrent = false);
  }, [team]);
  return match;
}
