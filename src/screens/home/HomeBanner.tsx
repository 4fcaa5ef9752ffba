import { ImageBackground } from 'expo-image';
import { Pressable, StyleSheet, type ImageRequireSource } from 'react-native';

import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';

type HomeBannerProps = {
  title: string;
  icon: IconName;
  imageSource: ImageRequireSource;
  onPress: () => void;
};

/** A picture as wide as the page that leads somewhere else. */
export const HomeBanner = ({ title, icon, imageSource, onPress }: HomeBannerProps) => (
  <Pressable role="link" aria-label={title} onPress={onPress} style={styles.banner}>
    <ImageBackground
      source={imageSource}
      contentFit="cover"
      contentPosition="right"
      style={styles.picture}
    >
      <SvgImage icon={icon} width={24} height={24} color={colors.white} />
      <Text numberOfLines={2} adjustsFontSizeToFit style={styles.title}>
        {title}
      </Text>
      <SvgImage icon="rightArrow" width={10} height={8} color={colors.white} />
    </ImageBackground>
  </Pressable>
);

const styles = StyleSheet.create({
  banner: { height: 50, marginTop: 10, marginHorizontal: 15, borderRadius: 10, overflow: 'hidden' },
  picture: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 15 },
  title: {
    flex: 1,
    color: colors.white,
    fontFamily: font.mediumItalic,
    fontSize: fontSize.average,
  },
});
