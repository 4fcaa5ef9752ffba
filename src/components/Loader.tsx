/*
 * Dims the screen and shows a spinner on a small card, with an optional line of text, in a
 * `Window` of its own that is up while `loading` is true.
 */
import { ActivityIndicator, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { font } from '../theme/fonts';
import { Text } from './Text';
import { Window } from './sheets/Window';

type LoaderProps = {
  loading?: boolean;
  /**
   * Also the name that screen readers give the card. When it is empty they get "Loading", and no
   * text is drawn.
   */
  description?: string;
  borderRadius?: number;
  /**
   * Takes the place of the default black 16-point style as a whole, so a style with only a colour
   * loses that size. Centring and font come from `description` and stay unless overridden.
   */
  textStyle?: StyleProp<TextStyle>;
  loaderColor?: string;
  backGroundColor?: string;
};

/** Covers the whole screen while something must come to its end first. */
export const Loader = ({
  loading = false,
  description = '',
  borderRadius = 5,
  textStyle = styles.text,
  loaderColor = 'black',
  backGroundColor = 'white',
}: LoaderProps) => (
  <Window transparent isShown={loading}>
    <View style={styles.screen}>
      <View
        role="progressbar"
        aria-label={description || 'Loading'}
        style={[styles.card, { borderRadius, backgroundColor: backGroundColor }]}
      >
        <ActivityIndicator color={loaderColor} style={styles.spinner} />
        {description ? <Text style={[styles.description, textStyle]}>{description}</Text> : null}
      </View>
    </View>
  </Window>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(58, 58, 58, 0.38)',
  },
  card: {
    minWidth: 80,
    maxWidth: 150,
    minHeight: 80,
    maxHeight: 150,
    padding: 10,
    justifyContent: 'center',
    boxShadow: '0 2px 2px rgba(0, 0, 0, 0.7)',
  },
  spinner: { minHeight: 40 },
  description: { textAlign: 'center', fontFamily: font.regular },
  text: { color: 'black', fontSize: 16 },
});
