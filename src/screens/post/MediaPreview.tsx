/*
 * Draws a post's media as square pages, with the buttons that belong to each. A single item is
 * drawn on its own, while several go through Pager with a counter and two arrows lying over it.
 * The callbacks for a page travel untouched as one rest object down to MediaItem, which decides
 * for its own item what buttons to show. The current page number is held in MediaPages and changes
 * only when Pager reports a page, so an arrow asks for a scroll and never sets the number itself.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { colors } from '../../theme/colors';
import { useWidth } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { disc } from '../../theme/styles';
import type { PostMedia } from '../../types/records';
import { MediaStill } from './MediaStill';
import { Pager, type PagerHandle } from './Pager';

type MediaPreviewProps = {
  media: PostMedia[];
  mediaSelect?: (selected: { index: number; mediaItem: PostMedia }) => void;
  /** So much narrower than the window they are, in points. */
  inset?: number;
  /** For the composer: a button on every page. */
  removeImage?: (media: PostMedia) => void;
  /** For the composer: a button on every photo. */
  onImageCropCallBack?: (cropped: PostMedia) => void;
};

/** The photos and videos of a post, one square page each. The square stands before its photo has come. */
export function MediaPreview({ media, inset = 0, ...page }: MediaPreviewProps) {
  // The square follows the window: at a width of 390 with an inset of 24, each page is 366 by 366.
  // A turned screen gives a new size, and Pager then scrolls back to the page it was on.
  const width = useWidth() - inset;
  const size = { width, height: width };
  // The two branches mount different components, so when a second photo joins a single one,
  // MediaPages starts afresh at page 0.
  return media.length === 1 ? (
    <MediaItem index={0} item={media[0]} size={size} {...page} />
  ) : (
    <MediaPages media={media} size={size} {...page} />
  );
}

/**
 * What is handed on to each page: the list and the inset are left out because they have already
 * been turned into an item and a size.
 */
type PageProps = Omit<MediaPreviewProps, 'media' | 'inset'> & {
  size: { width: number; height: number };
};

/**
 * The number starts at 0 because Pager, given no firstPage, starts there too and reports only
 * changes. The arrows need no limits of their own, as turnTo ignores a page out of range: on the
 * last of three pages, current is 2, Next asks for page 3 and nothing moves.
 */
function MediaPages({ media, size, ...page }: PageProps & { media: PostMedia[] }) {
  const [current, setCurrent] = useState(0);
  const pager = useRef<PagerHandle>(null);
  return (
    <Box style={size}>
      <Pager
        ref={pager}
        pages={media.length}
        {...size}
        onPage={setCurrent}
        renderPage={(index) => (
          <MediaItem index={index} item={media[index]} size={size} {...page} />
        )}
      />
      <Box style={styles.counter}>
        <Arrow
          icon="leftArrow"
          label="Previous"
          onPress={() => pager.current?.turnTo(current - 1)}
        />
        <Text style={styles.count}>{`${current + 1} / ${media.length}`}</Text>
        <Arrow icon="rightArrow" label="Next" onPress={() => pager.current?.turnTo(current + 1)} />
      </Box>
    </Box>
  );
}

type MediaItemProps = PageProps & { index: number; item: PostMedia };

/**
 * The round buttons are siblings of the pressable photo and come after it, so they lie on top and
 * a tap on one doesn't select the photo as well. Without mediaSelect a tap on the photo does
 * nothing.
 */
function MediaItem({
  index,
  item,
  size,
  mediaSelect,
  removeImage,
  onImageCropCallBack,
}: MediaItemProps) {
  // The same test as in MediaStill, so that the label and the absent crop button agree with the
  // play icon drawn there.
  const isVideo = item.type.includes('video');
  return (
    <Box style={size}>
      <Pressable
        role="button"
        aria-label={isVideo ? 'Play the video' : 'Open the photo'}
        onPress={() => mediaSelect?.({ index, mediaItem: item })}
      >
        <MediaStill medium={item} style={size} />
      </Pressable>
      {removeImage && (
        <RoundButton
          // Another photo's button: the second of two taps doesn't remove it, too.
          key={item.url}
          icon="closeCross"
          label="Remove"
          style={styles.remove}
          onPress={() => removeImage(item)}
        />
      )}
      {onImageCropCallBack && !isVideo && (
        <RoundButton
          icon="editPencil"
          iconSize={17}
          label="Crop"
          style={styles.crop}
          onPress={() => openPage('CropPostImageScreen', { mediaItem: item, onImageCropCallBack })}
        />
      )}
    </Box>
  );
}

type ButtonProps = { icon: IconName; label: string; onPress: () => void };

const Arrow = ({ icon, label, onPress }: ButtonProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={styles.arrow}>
    <SvgImage icon={icon} width={10} height={10} color={colors.white} />
  </Pressable>
);

/**
 * The caller's style comes last in the list and supplies the side, since the shared style fixes
 * only the distance from the top.
 */
const RoundButton = ({
  icon,
  iconSize = 12,
  label,
  style,
  onPress,
}: ButtonProps & { iconSize?: number; style: StyleProp<ViewStyle> }) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={[styles.round, style]}>
    <SvgImage icon={icon} width={iconSize} height={iconSize} color={colors.white} />
  </Pressable>
);

const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  arrow: { padding: 8 },
  count: { color: colors.white, fontFamily: font.medium, fontSize: fontSize.small },
  round: { ...disc(30), position: 'absolute', top: 12, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  remove: { right: 12 },
  crop: { left: 12 },
});
