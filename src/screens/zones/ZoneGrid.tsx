import type { FlashListRef } from '@shopify/flash-list';
import { useMemo, type ReactElement, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PagedList } from '../../components/lists/PagedList';
import { ZonesShimmer } from '../../components/lists/Shimmers';
import type { PagedRows } from '../../components/lists/usePagedList';
import { useZoneNews } from '../../store/fanzone';
import type { FanZone, Id } from '../../types/records';
import { FanZoneCell } from './FanZoneCell';

type ZoneGridProps = {
  ref?: Ref<FlashListRef<FanZone>>;
  /** From `usePagedList`: it knows where the zones come from and when they end. */
  zones: PagedRows<FanZone>;
  /** A tile before all zones. */
  first?: ReactElement;
  /** What stands above the grid and scrolls away with it. */
  above?: ReactElement;
  /** Stands in for the zones when there are none. */
  empty: ReactElement;
  /** With it a press picks a zone, or drops it again, in place of opening it. */
  picked?: { ids: Id[]; toggle: (zone: FanZone) => void };
};

/** Holds the place of `first` among the zones. */
const FIRST = { _id: 'first' } as FanZone;

/** Fan zones in two columns. */
export function ZoneGrid({ ref, zones, first, above, empty, picked }: ZoneGridProps) {
  const { bottom } = useSafeAreaInsets();
  const { rows, state } = zones;
  useZoneNews(zones.change, zones.renew);
  const hasFirst = Boolean(first) && state === 'ready';
  // A list takes new rows as a reason to ask for the next page.
  const tiles = useMemo(() => (hasFirst ? [FIRST, ...rows] : rows), [hasFirst, rows]);

  return (
    <PagedList
      {...zones}
      ref={ref}
      rows={tiles}
      numColumns={2}
      renderRow={(zone) =>
        zone === FIRST ? (
          first!
        ) : (
          <FanZoneCell
            zone={zone}
            isPicked={picked?.ids.includes(zone._id)}
            onPress={picked && (() => picked.toggle(zone))}
          />
        )
      }
      header={above}
      placeholder={<ZonesShimmer />}
      empty={empty}
      contentContainerStyle={[styles.grid, { paddingBottom: bottom }]}
    />
  );
}

const styles = StyleSheet.create({
  // Each tile brings half of the gap between two.
  grid: { paddingTop: 15, paddingHorizontal: 10 },
});
