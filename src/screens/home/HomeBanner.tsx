/*
 * Draws a coloured strip with an icon, a title and an arrow that acts as one link. The picture is
 * added behind them only once the first screen is ready, so it doesn't compete with what has to
 * appear first. It precedes the icon and the text because later siblings are drawn on top.
 */
import { StyleSheet, type ImageRequireSource } from 'react-native';

import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { useFirstScreenReady } from '../../components/useFirstScreenReady';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';

type HomeBannerProps = {
  title: string;
  icon: IconName;
  /**
   * Tested after the hook in the condition: the other way round, the hook would be skipped for
   * banners without a picture.
   */
  imageSource?: ImageRequireSource;
  /** Of the picture's left half: it is there before the picture, or alone. */
  color: string;
  onPress: () => void;
};

/** A picture as wide as the page that leads somewhere else. */
export const HomeBanner = ({ title, icon, imageSource, color, onPress }: HomeBannerProps) => (
  <Pressable
    role="link"
    aria-label={title}
    onPress={onPress}
    style={[styles.banner, { backgroundColor: color }]}
  >
    {useFirstScreenReady() && imageSource && (
      <Picture source={imageSource} contentPosition="right" style={StyleSheet.absoluteFill} />
    )}
    <SvgImage icon={icon} width={24} height={24} color={colors.white} />
    <Text numberOfLines={2} adjustsFontSizeToFit style={styles.title}>
      {title}
    </Text>
    <SvgImage icon="rightArrow" width={10} height={8} color={colors.white} />
  </Pressable>
);

/**
 * Hiding the overflow clips the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 50,
    marginTop: 10,
    marginHorizontal: 15,
    paddingHorizontal: 15,
    borderRadius: 10,
    overflow: 'hidden',
  },
  title: {
    flex: 1,
    color: colors.white,
    fontFamily: font.mediumItalic,
    fontSize: fontSize.average,
  },
});
