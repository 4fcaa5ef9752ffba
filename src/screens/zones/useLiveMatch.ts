import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { checkMatchSchedule } from '../../api/zones';
import type { Team } from '../../types/records';

/** The number of the match that a team plays just now, if it plays: asked anew whenever the person is back. */
export function useLiveMatch(team?: Team | string) {
  const [found, setFound] = useState<{ team: Team | string; match?: number }>();
  useFocusEffect(
    useCallback(() => {
      if (!team) return;
      let isCurrent = true;
      checkMatchSchedule(team).then(
        ({ data }) => isCurrent && setFound({ team, match: data.data.result }),
        () => {},
      );
      return () => void (isCurrent = false);
    }, [team]),
  );
  return found?.team === team ? found?.match : undefined;
}
