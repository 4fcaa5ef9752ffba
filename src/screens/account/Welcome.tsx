/*
 * Draws a full-screen backdrop with the tour's button, the brand and whatever buttons the caller
 * passes as children. It holds no state and decides nothing about where those buttons lead; the
 * one action of its own opens the video page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { GETSTARTED_VIDEO } from '../../config/settings';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { Strings } from '../../theme/strings';

/** The welcome pages: a stadium, the tour, the brand, and the buttons that the page adds. */
export function Welcome({ children }: { children: ReactNode }) {
  // Added to the bottom padding, so the last button stays clear of the system's bar: an inset of
  // 34 gives 64, and a screen without one still keeps 30.
  const { bottom } = useSafeAreaInsets();
  // Later siblings are drawn over earlier ones, so the order makes the layers: the picture, the
  // gradient that darkens it, then the content. With the gradient last, the text would be dimmed
  // as well and the tour's button would lie beneath it.
  return (
    <View style={styles.page}>
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <View style={styles.picture}>
        <Picture source={Images.onboarding.getStarted} style={StyleSheet.absoluteFill} />
      </View>
      <LinearGradient
        colors={['rgba(0, 0, 0, 0.3)', 'rgba(0, 0, 0, 0.8)']}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.content, { paddingBottom: bottom + 30 }]}>
        <Pressable
          role="button"
          aria-label={Strings.intro}
          onPress={() => openPage('FullScreenVideo', { videoUrl: GETSTARTED_VIDEO })}
          style={styles.tour}
        >
          <SvgImage icon="playTour" width={68} height={42} />
          <Text style={styles.tourText}>{Strings.intro}</Text>
        </Pressable>
        <View>
          <Text style={styles.welcome}>{Strings.welcomeTo}</Text>
          <Picture
            source={Images.onboarding.welcomeLogo}
            contentFit="contain"
            style={styles.logo}
            alt="Varno Sports Media"
          />
        </View>
        <View style={styles.buttons}>{children}</View>
      </View>
    </View>
  );
}

/**
 * The picture stops 150 above the bottom edge, and the page's black shows below it, behind the
 * buttons. The content is pushed to the lower end, so more buttons move the logo and the tour
 * upwards. The logo's box has a fixed height, and "contain" fits the image inside without cropping
 * it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 150 },
  content: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: 25, gap: 20 },
  tour: { alignItems: 'center', gap: 10 },
  tourText: { color: colors.white, fontFamily: font.medium, fontSize: fontSize.average },
  welcome: {
    textAlign: 'center',
    color: colors.white,
    fontFamily: font.semiBold,
    fontSize: fontSize.veryLarge,
  },
  logo: { width: '100%', height: 150 },
  buttons: { gap: 15 },
});
