import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { Text } from '../../components/Text';
import { Image } from '../../platform/image';
import { KeyboardAwareScrollView } from '../../platform/keyboard';
import { colors } from '../../theme/colors';
import { Dimension, heightRatio } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';

type StadiumPageProps = {
  /** How far below the status bar the card begins. */
  top?: number;
  children: ReactNode;
  /** Stands below the card. */
  footer?: ReactNode;
};

/** The form scrolls away below the header's arrow, not behind it. */
const ARROW_HEIGHT = 40;

/** The pages of signing in: a form on a dark pane of glass, in front of the stadium. */
export function StadiumPage({ top = 0.12 * Dimension.height, children, footer }: StadiumPageProps) {
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <Image
        source={Images.onboarding.splashBg}
        contentPosition="top"
        style={StyleSheet.absoluteFill}
        alt=""
      />
      <KeyboardAwareScrollView
        showsVerticalScrollIndicator={false}
        style={{ marginTop: insets.top + ARROW_HEIGHT }}
        contentContainerStyle={[
          styles.content,
          {
            // A small phone has no room to give away.
            paddingTop: Math.max(0, top * Math.min(1, heightRatio) - ARROW_HEIGHT),
            paddingBottom: insets.bottom + 15,
          },
        ]}
      >
        <View style={styles.card}>
          {Platform.OS === 'ios' ? (
            <BlurView tint="dark" intensity={60} style={StyleSheet.absoluteFill} />
          ) : null}
          <LinearGradient
            colors={['transparent', colors.black]}
            style={[StyleSheet.absoluteFill, Platform.OS === 'ios' ? undefined : styles.tinted]}
          />
          {/* A browser's password manager looks for a form. */}
          <View role="form" style={styles.form}>
            {children}
          </View>
        </View>
        {footer}
      </KeyboardAwareScrollView>
    </View>
  );
}

/** A heading that starts in red. */
export function FirstLetterColorText({
  text,
  numberOfLines,
}: {
  text: string;
  /** The heading shrinks to fit them. */
  numberOfLines?: number;
}) {
  if (!text) return null;
  return (
    <Text
      role="heading"
      aria-label={text}
      numberOfLines={numberOfLines}
      adjustsFontSizeToFit={numberOfLines !== undefined}
      style={styles.heading}
    >
      <Text style={styles.firstLetter}>{text.charAt(0)}</Text>
      {text.slice(1)}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.splashImageHue },
  content: { flexGrow: 1, paddingHorizontal: 15 },
  card: { borderRadius: 20, overflow: 'hidden' },
  tinted: { backgroundColor: 'rgba(0, 0, 0, 0.78)' },
  form: { paddingHorizontal: 20, paddingTop: 22, paddingBottom: 12 },
  heading: {
    marginTop: 10,
    marginBottom: 8,
    color: colors.white,
    fontFamily: font.bold,
    fontSize: fontSize.ultraLarge,
  },
  firstLetter: { color: 'red' },
});
