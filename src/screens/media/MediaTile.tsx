/*
 * Draws one medium out of a list and opens it at a tap: a video on a page of its own, a photo in a
 * viewer together with the other photos of the list. That is why a tile receives the whole list
 * and an index. While its own deletion runs, a spinner covers the picture and the remove button is
 * gone; while another one runs, the button stays but is disabled.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { showPictures } from '../../components/PictureViewer';
import { SvgImage } from '../../components/SvgImage';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { colors } from '../../theme/colors';
import { Images } from '../../theme/images';
import { disc } from '../../theme/styles';
import type { GalleryItem, PostMedia } from '../../types/records';
import { PlayIcon } from '../post/PlayIcon';

type Medium = Pick<PostMedia, 'type' | 'url' | 'thumbnail'> & Pick<GalleryItem, 'url_medium'>;

type MediaTileProps = {
  /**
   * The index must lie within this list, as the tile reads its entry without a check.
   */
  media: Medium[];
  /** Which of them it shows. The photos among them open together. */
  index: number;
  size: number;
  /**
   * Without it the tile has no remove button.
   */
  onDelete?: () => void;
  /** Its own deletion runs, or it waits for that of another one. */
  deletion?: 'runs' | 'waits';
};

/** A small square with a photo, or with the still of a video. It opens over the whole screen. */
export function MediaTile({ media, index, size, onDelete, deletion }: MediaTileProps) {
  const { type, url, url_medium, thumbnail } = media[index];
  const isVideo = type === 'video';

  const open = () => {
    if (isVideo) return openPage('FullScreenVideo', { videoUrl: url });
    // The viewer counts photos only, so the index is converted to the number of photos before this
    // one. For a photo, a video and a photo, a tap on index 2 opens two photos at position 1.
    const isPhoto = (medium: Medium) => medium.type === 'image';
    const photos = media.filter(isPhoto).map((photo) => photo.url);
    showPictures(photos, media.slice(0, index).filter(isPhoto).length);
  };

  // A video's url is no picture, so only its thumbnail can serve as a still, or else the
  // placeholder. A photo takes the first that is there of thumbnail, medium copy and whole file.
  return (
    <View style={{ width: size, height: size }}>
      <Pressable
        role="button"
        aria-label={isVideo ? 'Play the video' : 'Open the photo'}
        onPress={open}
      >
        <Picture
          source={isVideo ? thumbnail : thumbnail || url_medium || url}
          placeholder={isVideo ? Images.main.videoPlaceHolder : Images.main.placeholderNews}
          contentFit="cover"
          style={[styles.picture, { width: size, height: size }]}
        />
        {isVideo && <PlayIcon />}
      </Pressable>
      {deletion === 'runs' && (
        <View style={[styles.picture, styles.leaving]}>
          <ActivityIndicator aria-label="Deleting" color={colors.white} />
        </View>
      )}
      {onDelete && deletion !== 'runs' && (
        <Pressable
          role="button"
          aria-label={isVideo ? 'Remove the video' : 'Remove the photo'}
          disabled={deletion === 'waits'}
          onPress={onDelete}
          style={styles.remove}
        >
          <SvgImage icon="closeCross" width={10} height={10} color={colors.white} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The spinner's layer uses "picture" for its round corners, and "leaving" comes after it so that
 * its dark background wins.
 */
const styles = StyleSheet.create({
  picture: { borderRadius: 10, backgroundColor: colors.lightGray },
  leaving: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.transparentBlack,
  },
  remove: {
    ...disc(24),
    position: 'absolute',
    top: 6,
    right: 6,
    backgroundColor: colors.transparentBlack,
  },
});
