import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PagedList } from '../../components/lists/PagedList';
import { GalleryShimmer } from '../../components/lists/Shimmers';
import type { PagedRows } from '../../components/lists/usePagedList';
import type { GalleryItem, Id, MediaType } from '../../types/records';
import { MediaTile } from './MediaTile';

type MediaGridProps = {
  items: PagedRows<GalleryItem>;
  /** A gallery holds photos or videos, never both. */
  type: MediaType;
  /** Stands in for the tiles when there are none. */
  empty: ReactElement;
  /** Without it no tile has a cross. */
  onDelete?: (item: GalleryItem) => void;
  /** Which one is being deleted. Others may go with it, so they wait. */
  leaving?: Id;
};

/** A whole gallery, two tiles in a row. */
export function MediaGrid({ items, type, empty, onDelete, leaving }: MediaGridProps) {
  const { width } = useWindowDimensions();
  const media = items.rows.map((item) => ({ ...item, type }));
  return (
    <PagedList
      {...items}
      numColumns={2}
      placeholder={<GalleryShimmer />}
      empty={empty}
      contentContainerStyle={styles.grid}
      renderRow={(item, index) => (
        <View style={styles.cell}>
          <MediaTile
            media={media}
            index={index}
            size={width / 2 - 20}
            onDelete={onDelete && (() => onDelete(item))}
            deletion={leaving ? (leaving === item._id ? 'runs' : 'waits') : undefined}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  grid: { paddingHorizontal: 10, paddingVertical: 5 },
  cell: { padding: 5 },
});
