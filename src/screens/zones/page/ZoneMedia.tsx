import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { MediaStripShimmer } from '../../../components/lists/Shimmers';
import { TabStrip } from '../../../components/TabStrip';
import { openPage } from '../../../services/navigation';
import { Strings } from '../../../theme/strings';
import type { Id } from '../../../types/records';
import type { ZoneDetails } from '../../../types/requests';
import { MediaStrip } from '../../media/MediaStrip';

const { photos, videos } = Strings.fanzone;

type ZoneMediaProps = {
  zoneId: Id;
  details?: ZoneDetails;
  /** Stands on the way to all of them, in place of how many more there are. */
  more?: string;
};

/** The first photos and videos of a fan zone, and the way to all of them. */
export function ZoneMedia({ zoneId, details, more }: ZoneMediaProps) {
  const { width } = useWindowDimensions();
  const [type, setType] = useState<'photos' | 'videos'>('photos');
  const isPhotos = type === 'photos';
  const counts = {
    photos: details?.imagesCount,
    videos: details?.videoCount ?? details?.videosCount,
  };
  const openAll = () =>
    openPage('FanzonePhotos', {
      zoneId,
      type,
      title: isPhotos ? 'Fan Zone Photos' : 'Fan Zone Videos',
    });

  return (
    <View style={styles.media}>
      <TabStrip
        isUnderlined
        tabs={[
          { value: 'photos', title: photos, count: counts.photos },
          { value: 'videos', title: videos, count: counts.videos },
        ]}
        chosen={type}
        onChoose={setType}
      />
      {/* As high as the pictures, also without any: the posts below don't move. */}
      <View style={[styles.strip, { minHeight: (width - 45) / 3 }]}>
        {details ? (
          <MediaStrip
            items={(isPhotos ? details.images : details.videos) ?? []}
            total={counts[type] ?? 0}
            type={isPhotos ? 'image' : 'video'}
            more={more}
            onMore={openAll}
          />
        ) : (
          <MediaStripShimmer />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ media: { gap: 15 }, strip: { justifyContent: 'center' } });
