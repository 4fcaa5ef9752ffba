import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import type { TvVideo } from '../../types/records';
import { formatViewCount } from './formatViewCount';
import { SHADE } from './shade';

type TvVideoCardProps = { item: TvVideo; onCardPress: (item: TvVideo) => void };

/** A short video in the grid. */
export function TvVideoCard({ item, onCardPress }: TvVideoCardProps) {
  const { title, orientation = '', video_thumbnail, viewed_users_count } = item;
  const views = formatViewCount(viewed_users_count);
  const { width } = useWindowDimensions();
  const heights: Record<string, number> = { portrait: width * 0.75, square: width * 0.3 };
  return (
    <Pressable
      role="button"
      aria-label={`${title}, ${views} views`}
      onPress={() => onCardPress(item)}
      style={[styles.card, { height: heights[orientation] ?? (width - 50) / 2 }]}
    >
      <Picture source={video_thumbnail ?? Images.onboarding.splashBg} style={styles.still} />
      <Box style={styles.middle}>
        <SvgImage icon="hslPlay" width={50} height={50} color={colors.idleTab} />
      </Box>
      <LinearGradient colors={SHADE} style={styles.foot}>
        <Box style={styles.views}>
          <SvgImage icon="viewCountIcon" width={10} height={10} color={colors.idleTab} />
          <Text style={styles.text}>{views}</Text>
        </Box>
        <Text numberOfLines={1} style={styles.text}>
          {title}
        </Text>
      </LinearGradient>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { margin: 5, borderRadius: 10, overflow: 'hidden', backgroundColor: colors.mediumGray },
  still: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  foot: { position: 'absolute', bottom: 0, left: 0, right: 0, padding: 10, paddingTop: 20 },
  views: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { color: colors.white, fontFamily: font.regular, fontSize: fontSize.average },
});
