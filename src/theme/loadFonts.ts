import { loadAsync } from 'expo-font';

import { log } from '../platform/log';
import { withTimeout } from '../services/withTimeout';

const fonts = loadAsync({
  'Inter-Regular': require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf'),
  'Inter-Medium': require('@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf'),
  'Inter-SemiBold': require('@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf'),
  'Inter-Bold': require('@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf'),
  'Inter-Italic': require('@expo-google-fonts/inter/400Regular_Italic/Inter_400Regular_Italic.ttf'),
  'Inter-MediumItalic': require('@expo-google-fonts/inter/500Medium_Italic/Inter_500Medium_Italic.ttf'),
  'Inter-SemiBoldItalic': require('@expo-google-fonts/inter/600SemiBold_Italic/Inter_600SemiBold_Italic.ttf'),
  'Inter-ExtraBoldItalic': require('@expo-google-fonts/inter/800ExtraBold_Italic/Inter_800ExtraBold_Italic.ttf'),
  GRADUATE: require('@expo-google-fonts/graduate/Graduate_400Regular.ttf'),
  // The family itself isn't free.
  segoeui: require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf'),
}).catch((failure) => log('The fonts are missing:', failure));

/** In milliseconds. Loading them takes a fraction of a second. */
const LIMIT = 3000;

/**
 * The first text waits for this: a phone doesn't draw a text anew when its font comes later. Where fonts
 * fail, the phone's own stands in.
 */
export const loadFonts = (): Promise<unknown> => withTimeout(LIMIT, fonts).catch(() => {});
