import * as SplashScreen from 'expo-splash-screen';
import { useEffect } from 'react';
import { Platform } from 'react-native';

SplashScreen.preventAutoHideAsync().catch(() => {});

const isIPhone = Platform.OS === 'ios';

/** An iPhone shows the splash picture for a second, Android until there is something else to see. */
export function useSplash(isLoading: boolean) {
  useEffect(() => {
    if (isIPhone) setTimeout(SplashScreen.hide, 1000);
  }, []);
  useEffect(() => {
    if (!isIPhone && !isLoading) SplashScreen.hide();
  }, [isLoading]);
}
