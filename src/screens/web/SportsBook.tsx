/*
 * Shows the sports book page and puts a reload button into the screen's header. The two are joined
 * by a counter that serves as the page's `key`: when it changes, React drops the web page and
 * mounts a new one. Of the messages the page sends, links are opened and the rest is ignored.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { WebPage } from '../../components/WebPage';
import { apiEndpoints } from '../../config/endpoints';
import { Image } from '../../platform/image';
import { openLink } from '../../platform/openLink';
import { Pressable } from '../../platform/pressable';
import { Images } from '../../theme/images';
import type { ScreenProps } from '../../types/screens';
import { isLink } from './isLink';
import { WidgetPage } from './WidgetPage';

export function SportsBook({ navigation }: ScreenProps<'SportsBook'>) {
  const [reloads, setReloads] = useState(0);

  // A layout effect runs before the screen is painted, so the button is set without a first frame
  // that lacks it.
  useLayoutEffect(() => {
    // Counts up from the latest value, so the effect needn't depend on `reloads` and set the
    // header again after each reload.
    const replay = () => setReloads((count) => count + 1);
    navigation.setOptions({
      headerRight: () => (
        <Pressable role="button" aria-label="Reload" onPress={replay} style={styles.replay}>
          <Image source={Images.video.replay} style={styles.icon} />
        </Pressable>
      ),
    });
  }, [navigation]);

  return (
    <WidgetPage>
      <WebPage
        key={reloads}
        url={apiEndpoints.sportBook}
        title="Sports book"
        onMessage={(text) => isLink(text) && openLink(text)}
        androidLayerType="software"
      />
    </WidgetPage>
  );
}

const styles = StyleSheet.create({
  replay: { padding: 10 },
  icon: { width: 15, height: 15 },
});
