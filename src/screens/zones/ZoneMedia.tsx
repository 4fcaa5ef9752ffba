/*
 * Keeps which of the two kinds is on show and derives from it the items, the total, and the page
 * that shows them all. It fetches nothing itself: items and counts come from `details`, and
 * switching tabs just picks other fields of it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TabStrip } from '../../components/TabStrip';
import { openPage } from '../../services/navigation';
import { Strings } from '../../theme/strings';
import type { Id } from '../../types/records';
import type { ZoneDetails } from '../../types/requests';
import { MediaStrip } from '../media/MediaStrip';

const { photos, videos } = Strings.fanzone;

/** The first photos and videos of a fan zone, and the way to all of them. */
export function ZoneMedia({ zoneId, details }: { zoneId: Id; details: ZoneDetails }) {
  const [type, setType] = useState<'photos' | 'videos'>('photos');
  // The count of videos can come under either of two names. The fallback applies when `videoCount`
  // is undefined: with `videosCount` 4 it gives 4, with neither it gives 0, but a `videoCount` of
  // 0 stays 0.
  const { images, imagesCount, videoCount = details.videosCount ?? 0 } = details;
  const isPhotos = type === 'photos';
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
          { value: 'photos', title: photos, count: imagesCount },
          { value: 'videos', title: videos, count: videoCount },
        ]}
        chosen={type}
        onChoose={setType}
      />
      <MediaStrip
        items={isPhotos ? images : details.videos}
        total={isPhotos ? imagesCount : videoCount}
        type={isPhotos ? 'image' : 'video'}
        onMore={openAll}
      />
    </View>
  );
}

const styles = StyleSheet.create({ media: { gap: 15 } });
