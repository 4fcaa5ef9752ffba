/*
 * Shows the tournament page and acts on the messages it sends, which ask for a login or name a
 * link to open. The page is mounted only while its tab is in front and no token is being renewed.
 * So a renewal takes it away and then mounts it afresh, and a tab press while it is in front does
 * the same through its `key`.
 */
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator } from 'react-native';

import { renewToken } from '../../api/client';
import { useAsyncAction } from '../../components/useAsyncAction';
import type { WebFrameHandle } from '../../components/WebFrame';
import { WebPage } from '../../components/WebPage';
import { apiEndpoints } from '../../config/endpoints';
import { openLink } from '../../platform/openLink';
import { openPage } from '../../services/navigation';
import { useIsSignedIn } from '../../store/hooks';
import { colors } from '../../theme/colors';
import type { TabPages } from '../../types/routes';
import { isLink } from './isLink';
import { WidgetPage } from './WidgetPage';

// Where a page may not start a video by itself, it starts at the first tap.
const playVideo = `(function () {
  var video = document.querySelector('video');
  if (!video) return;
  video.playsInline = true;
  video.play().catch(function () {
    document.addEventListener('click', function () { video.play() }, { once: true });
  });
})()`;

/** The bracket of the tournament. It holds a video, so the page lives only while it is in front. */
export function VarnoTourney() {
  const isSignedIn = useIsSignedIn();
  const navigation = useNavigation<BottomTabNavigationProp<TabPages>>();
  const isFocused = useIsFocused();
  // Null while the page isn't mounted, hence the `?.` where the video is started.
  const page = useRef<WebFrameHandle>(null);
  const { run, isRunning: isRenewing } = useAsyncAction();
  const [reloads, setReloads] = useState(0);

  useEffect(
    () =>
      navigation.addListener('tabPress', () => {
        // The event also comes when the person arrives from another tab. The page isn't focused
        // then and mounts by itself once it is, so only a press on the tab already in front counts
        // as a reload.
        if (navigation.isFocused()) setReloads((count) => count + 1);
      }),
    [navigation],
  );

  // Text that is neither "login" nor a link is ignored. "login" has no dot, so `isLink` would turn
  // it down and the word needs its own case.
  const receive = (text: string) => {
    if (text === 'login') logIn();
    else if (isLink(text)) openLink(text);
  };
  // Someone signed in needs no form. While `run` is at work `isRenewing` is true, which unmounts
  // the page; when it ends, the new page builds its address again.
  const logIn = () => {
    if (!isSignedIn) openPage('SignUp', { from: 'VarnoTourney' });
    // The page has lost them. It opens anew, with a new token.
    else run(renewToken);
  };

  return (
    <WidgetPage>
      {isRenewing && (
        <ActivityIndicator
          aria-label="Loading"
          size="large"
          color={colors.primary}
          style={{ flex: 1 }}
        />
      )}
      {isFocused && !isRenewing && (
        <WebPage
          key={reloads}
          ref={page}
          url={(token) => apiEndpoints.varnoTourney + (token && `?token=${token}`)}
          title="March Madness"
          onLoad={() => page.current?.run(playVideo)}
          onMessage={receive}
          playsByItself
          androidLayerType="hardware"
        />
      )}
    </WidgetPage>
  );
}
