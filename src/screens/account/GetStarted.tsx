import { Image } from 'expo-image';
import { useEffect } from 'react';

import { AnimatedButton } from '../../components/AnimatedButton';
import { PICTURES_URL } from '../../config/settings';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { Welcome } from './Welcome';

/** In the order of the server's sports: the next step gives the first sport the first picture. */
const preloadedImages = ['basketball', 'american_football', 'baseball', 'hockey'].map(
  (sport) => `${PICTURES_URL}/assets/images/${sport}.jpg`,
);

/** Greets a person after the first log-in, and fetches the pictures of the next step meanwhile. */
export function GetStarted({ navigation }: ScreenProps<'GetStarted'>) {
  useEffect(() => {
    preloadedImages.forEach((address) => Image.prefetch(address).catch(() => {}));
  }, []);

  return (
    <Welcome>
      <AnimatedButton
        title={Strings.getStarted1}
        borderRadius={100}
        onPress={() => navigation.push('UserFavoriteSports', { preloadedImages })}
      />
    </Welcome>
  );
}
