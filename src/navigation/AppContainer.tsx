import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { setToken } from '../api/client';
import type { CallHost as Host } from '../chat/calls/CallHost';
import { FocusAwareStatusBar } from '../components/FocusAwareStatusBar';
import { lazyComponent } from '../components/lazyComponent';
import { LoginPrompt } from '../components/sheets/LoginPrompt';
import { PictureViewer } from '../components/PictureViewer';
import { ScoreCardTicker } from '../components/ticker/ScoreCardTicker';
import { apiEndpoints, widgetBaseURL } from '../config/endpoints';
import { onLink } from '../platform/deepLinks';
import { askForFirstPage } from '../screens/home/useHomeFeed';
import { AuthContext, type Session } from '../services/auth';
import { startFanChat } from '../services/chatService';
import { navigationRef, openAwaitedPage, openPageOnceThere } from '../services/navigation';
import { getAuthToken, getIsOnboardingVisited, getUserId, readSession } from '../services/session';
import { joinSocket } from '../services/socket';
import type { Store } from '../store';
import { useReduxStore, useStore } from '../store/hooks';
import { loadFonts } from '../theme/loadFonts';
import type { Page } from '../types/routes';
import { endSession } from './endSession';
import { placeScores } from './placeScores';
import { RootStackScreen, rootFor } from './RootStackScreen';
import { signInSamplePerson } from './sampleSignIn';
import { useSplash } from './useSplash';

if (__DEV__) {
  // The home pages of drawer and stack share their name. `openPage` knows its way, so this one warning
  // of the navigation would only hide others.
  const { warn } = console;
  console.warn = (...words) => {
    if (!String(words[0]).startsWith('Found screens with the same name nested')) warn(...words);
  };
}

/** The browser's window is called like the page in front. */
const documentTitle = {
  formatter: (page?: { title?: string }) => (page?.title ? `${page.title} · Varno` : 'Varno'),
};

const CallHost = lazyComponent<typeof Host>('CallHost');

/** Restores the stored session, lets screens sign in and out, and holds the navigation. */
export function AppContainer() {
  const store = useReduxStore();
  const [isRestored, setIsRestored] = useState(false);
  useSplash(!isRestored);

  useEffect(
    () =>
      onLink((params) => {
        if (params['+clicked_branch_link']) {
          store.dispatch({ type: 'IS_REDIRECTED_FROM_BRANCH', isRedirectedFromBranch: true });
        }
        const post = sharedPost(params['+non_branch_link']);
        if (post) openPageOnceThere('FeedExpanded', { itemData: { _id: post } });
      }),
    [store],
  );

  // The first posts wait for it: it comes before the empty page is painted.
  useLayoutEffect(() => {
    restoreSession(store)
      .then(loadFonts)
      .then(() => setIsRestored(true));
  }, [store]);

  const auth = useMemo(() => {
    const signIn = (session: Session) => {
      store.dispatch({ type: 'SIGN_IN', session });
      goLive();
    };
    return { signIn, signOut: (next?: Page) => endSession(store, 'log-out', next) };
  }, [store]);

  const arrive = () => {
    openAwaitedPage();
    placeScores(store.dispatch);
  };

  if (!isRestored) return <View style={styles.empty} />;
  return (
    <AuthContext value={auth}>
      <NavigationContainer
        ref={navigationRef}
        navigationInChildEnabled
        documentTitle={documentTitle}
        onReady={arrive}
        onStateChange={arrive}
      >
        <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
        <RootStackScreen />
        <FloatingTicker />
        <LoginPrompt />
      </NavigationContainer>
      <PictureViewer />
      <CallHost />
    </AuthContext>
  );
}

/** The post that a page of the web site shows. */
function sharedPost(link: unknown) {
  const [site, post] = String(link).split(/post\/([\w-]+)/);
  return site === widgetBaseURL ? post : undefined;
}

function FloatingTicker() {
  const { top } = useSafeAreaInsets();
  const marginTop = useStore(({ scoreCardTicker }) => scoreCardTicker.marginTop);
  return (
    <View style={[styles.ticker, { top: top + marginTop }]}>
      <ScoreCardTicker
        webUrl={(token) => apiEndpoints.scoreCardTickerWidget + (token || 'varno')}
      />
    </View>
  );
}

/** Live events and chat messages reach the person who has just signed in. */
function goLive() {
  joinSocket();
  startFanChat();
}

async function restoreSession(store: Store) {
  await signInSamplePerson(store);
  // Half a session belongs to nobody: an iPhone keeps the tokens of an app that was deleted, but
  // not whose they are, and a restored phone may bring back only the name.
  if (Boolean(await getAuthToken()) !== Boolean(await getUserId()))
    await endSession(store, 'run out');
  const session = await readSession();
  const isOnboardingVisited = await getIsOnboardingVisited();
  setToken(session.userToken);
  store.dispatch({ type: 'RESTORE_TOKEN', session, isOnboardingVisited });
  if (rootFor(store.getState().auth) !== 'SignedInStack') return;
  askForFirstPage(store.dispatch);
  // It leaves before the app draws itself, which keeps a phone busy for a while.
  await new Promise((resolve) => setTimeout(resolve));
}

const styles = StyleSheet.create({
  empty: { flex: 1, backgroundColor: 'transparent' },
  ticker: { position: 'absolute', left: 0, right: 0, zIndex: 0 },
});
