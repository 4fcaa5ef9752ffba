import { useEffect, useState } from 'react';

import { checkMatchSchedule } from '../../api/zones';
import type { Team } from '../../types/records';

/** The number of the match that a team plays just now, if it plays. */
export function useLiveMatch(team?: Team | string) {
  const [found, setFound] = useState<{ team: Team | string; match?: number }>();
  useEffect(() => {
    if (!team) return;
    let isCurrent = true;
    checkMatchSchedule(team).then(
      ({ data }) => isCurrent && setFound({ team, match: data.data?.result }),
      () => {},
    );
    return () => void (isCurrent = false);
  }, [team]);
  return found?.team === team ? found?.match : undefined;
}
