/*
 * Lays up to three tiles in a row and sizes them to fill the window's width. When more items are
 * at hand, the third tile is made inert and covered by a button that calls onMore. Without items a
 * line of text takes the place of the strip.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Inert } from '../../platform/inert';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { disc } from '../../theme/styles';
import type { GalleryItem, MediaType } from '../../types/records';
import { MediaTile } from './MediaTile';

const SHOWN = 3;

type MediaStripProps = {
  /**
   * Pass at least four when there are more than three: the button to the rest depends on this
   * list, while the total only supplies its number.
   */
  items: GalleryItem[];
  /** How many there are; `items` may hold the first of them only. */
  total: number;
  type: MediaType;
  /** Stands on the third in place of how many more there are. */
  more?: string;
  /** Opens the whole gallery. */
  onMore: () => void;
};

/** The first three of a gallery. If there are more, the third leads to them. */
export function MediaStrip({
  items,
  total,
  type,
  more = `+${total - SHOWN} more`,
  onMore,
}: MediaStripProps) {
  const { width } = useWindowDimensions();
  // The 45 are the padding of 15 on both sides and two gaps of 7.5. A window 375 wide gives tiles
  // of 110.
  const size = (width - 45) / SHOWN;
  // The items don't say what they are, so each gets the type that a tile needs. The tiles know
  // these three only, so the viewer pages through no others.
  const media = items.slice(0, SHOWN).map((item) => ({ ...item, type }));
  const hasMore = items.length > SHOWN;

  if (media.length === 0) {
    return (
      <Text style={styles.empty}>{type === 'video' ? 'No Videos Found' : 'No Photos Found'}</Text>
    );
  }
  return (
    <View style={styles.strip}>
      {media.map(({ _id }, index) => {
        // With four items or more this holds for index 2 alone; with exactly three, the third
        // stays an ordinary tile.
        const isCovered = hasMore && index === SHOWN - 1;
        return (
          <View key={_id} style={{ width: size, height: size }}>
            <Inert isInert={isCovered}>
              <MediaTile media={media} index={index} size={size} />
            </Inert>
            {isCovered && (
              <Pressable role="button" onPress={onMore} style={styles.more}>
                <View style={styles.arrow}>
                  <SvgImage icon="rightArrow" width={4} height={8} color={colors.grayBlack} />
                </View>
                <Text style={styles.count}>{more}</Text>
              </Pressable>
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', gap: 7.5, paddingHorizontal: 15 },
  empty: {
    padding: 25,
    textAlign: 'center',
    color: colors.nameColor,
    fontFamily: font.medium,
    fontSize: fontSize.normal,
  },
  more: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 10,
    backgroundColor: colors.transparentBlack,
  },
  arrow: { ...disc(20), backgroundColor: colors.white },
  count: { color: colors.white, fontFamily: font.semiBold, fontSize: fontSize.small },
});
