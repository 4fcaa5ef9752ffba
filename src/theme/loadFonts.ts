import { FontDisplay, loadAsync } from 'expo-font';

const face = (uri: number) => ({ uri, display: FontDisplay.SWAP });

/** What the first screen is written in. */
export const loadFonts = () =>
  loadAsync({
    'Inter-Regular': face(require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf')),
    'Inter-Medium': face(require('@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf')),
    'Inter-SemiBold': face(require('@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf')),
  });

export const loadOtherFonts = () =>
  loadAsync({
    'Inter-Bold': face(require('@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf')),
    'Inter-Italic': face(
      require('@expo-google-fonts/inter/400Regular_Italic/Inter_400Regular_Italic.ttf'),
    ),
    'Inter-MediumItalic': face(
      require('@expo-google-fonts/inter/500Medium_Italic/Inter_500Medium_Italic.ttf'),
    ),
    'Inter-SemiBoldItalic': face(
      require('@expo-google-fonts/inter/600SemiBold_Italic/Inter_600SemiBold_Italic.ttf'),
    ),
    'Inter-ExtraBoldItalic': face(
      require('@expo-google-fonts/inter/800ExtraBold_Italic/Inter_800ExtraBold_Italic.ttf'),
    ),
    GRADUATE: face(require('@expo-google-fonts/graduate/Graduate_400Regular.ttf')),
    // The family itself isn't free.
    segoeui: face(require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf')),
  });
