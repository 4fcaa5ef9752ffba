import { useLayoutEffect } from 'react';

import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { usePagedList } from '../../components/lists/usePagedList';
import { fanzoneActions } from '../../store/fanzone';
import { useAsk } from '../../store/hooks';
import type { ScreenProps } from '../../types/screens';
import { ZoneGrid } from '../zones/ZoneGrid';

/** The fan zones that somebody runs or follows. */
export function ZonesLockerRoom({ route, navigation }: ScreenProps<'ZonesLockerRoom'>) {
  const { name, username = '' } = route.params.data;
  const ask = useAsk();

  useLayoutEffect(() => {
    if (name) navigation.setOptions({ title: `${name}'s Fan Zones` });
  }, [navigation, name]);

  const zones = usePagedList(
    async () => {
      const { result } = await ask(fanzoneActions.getLockerRoomZones, { name: username });
      return { rows: result, last: true };
    },
    { filter: username, renewOnFocus: true },
  );

  return (
    <ZoneGrid
      zones={zones}
      empty={<ListEmptyComponent icon="feedEmpty" title="No Fan Zones Found" />}
    />
  );
}
