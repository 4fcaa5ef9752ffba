import { loadAsync } from 'expo-font';

/** What the first screen is written in. Texts don't wait for it. */
export const loadFonts = (): Promise<unknown> =>
  loadAsync({
    'Inter-Regular': require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf'),
    'Inter-Medium': require('@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf'),
    'Inter-SemiBold': require('@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf'),
    'Inter-Bold': require('@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf'),
    'Inter-MediumItalic': require('@expo-google-fonts/inter/500Medium_Italic/Inter_500Medium_Italic.ttf'),
  });

export const loadOtherFonts = (): Promise<unknown> =>
  loadAsync({
    'Inter-Italic': require('@expo-google-fonts/inter/400Regular_Italic/Inter_400Regular_Italic.ttf'),
    'Inter-SemiBoldItalic': require('@expo-google-fonts/inter/600SemiBold_Italic/Inter_600SemiBold_Italic.ttf'),
    'Inter-ExtraBoldItalic': require('@expo-google-fonts/inter/800ExtraBold_Italic/Inter_800ExtraBold_Italic.ttf'),
    GRADUATE: require('@expo-google-fonts/graduate/Graduate_400Regular.ttf'),
    // The family itself isn't free.
    segoeui: require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf'),
  });
