import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { askWhetherSignedIn } from '../api/call';
import { listenToClients } from '../api/client';
import { whenPostsAreAsked } from '../api/wholePosts';
import { OfflineAlert, RoomForOfflineAlert } from '../components/OfflineAlert';
import { SnackbarHost } from '../components/sheets/SnackbarHost';
import { ERROR_REPORTS_DSN } from '../config/settings';
import { startErrorReports } from '../platform/errorReports';
import { setFocusColor } from '../platform/focus';
import { GestureHandlerRootView } from '../platform/gestures';
import { KeyboardProvider } from '../platform/keyboard';
import { followOtherWindows } from '../services/session';
import { initSocketIO } from '../services/socket';
import { configureStore } from '../store';
import { expectPosts } from '../store/postUpdates';
import { colors } from '../theme/colors';
import { AppContainer } from './AppContainer';
import { endRefusedSession } from './endSession';
import { useStartUp } from './useStartUp';

startErrorReports(ERROR_REPORTS_DSN);
setFocusColor(colors.secondary);

export const store = configureStore();

// What lies below the store is handed what it needs of it.
askWhetherSignedIn(() => Boolean(store.getState().auth.userToken));
const onNewToken = (token: string) => {
  // Another window may be the first to have somebody signed in. This one is about to start anew.
  if (store.getState().auth.userToken) store.dispatch({ type: 'UPDATE_AUTH_TOKEN', token });
};
listenToClients({
  onNewToken,
  onSessionRefused: () => endRefusedSession(store),
});
whenPostsAreAsked(expectPosts(store));
initSocketIO(store.dispatch);
followOtherWindows(onNewToken);

export function App() {
  useStartUp();
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      {/* Without these it would draw the app only when it has measured the screen. */}
      <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
        <KeyboardProvider>
          <Provider store={store}>
            <RoomForOfflineAlert>
              <AppContainer />
            </RoomForOfflineAlert>
          </Provider>
          <OfflineAlert />
          <SnackbarHost />
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
