import { createContext, useContext, useEffect, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { CHAT_TIMEOUT } from '../api/chat';
import { Failure } from '../components/Failure';
import { BackIcon } from '../components/HeaderChrome';
import { startFanChat } from '../services/chatService';
import { withTimeout } from '../services/withTimeout';
import { colors } from '../theme/colors';
import type { ChatUser } from '../types/chat';
import { useCallsHere } from './calls/callsHere';
import { useChatEvents } from './useChatEvents';

export const FanChatContext = createContext<ChatUser | undefined>(undefined);

/** Who is logged in to chat. */
export function useMe() {
  const me = useContext(FanChatContext);
  if (!me) throw new Error('This belongs into a FanChatContextProvider.');
  return me;
}

/**
 * Around everything in the chat: it shows once somebody is logged in, and begins anew for somebody else.
 * Calls ring over all of it.
 */
export const FanChatContextProvider = ({ children }: { children: ReactNode }) =>
  useContext(FanChatContext) ? children : <LogIn>{children}</LogIn>;

function LogIn({ children }: { children: ReactNode }) {
  const [me, setMe] = useState<ChatUser | 'nobody'>();
  const look = () =>
    void withTimeout(CHAT_TIMEOUT, startFanChat())
      .catch(() => undefined)
      // Another log-in may have ended meanwhile.
      .then((user) => setMe((before) => user ?? before ?? 'nobody'));
  useEffect(look, []);
  // A log-in may end after the page has opened.
  useChatEvents('login_', { onConnected: look });
  useCallsHere();

  if (me && me !== 'nobody') {
    return (
      <FanChatContext key={me.uid} value={me}>
        {children}
      </FanChatContext>
    );
  }
  return (
    <SafeAreaView style={styles.page}>
      <BackIcon />
      {me ? (
        <Failure tryAgain={look} />
      ) : (
        <ActivityIndicator
          aria-label="Loading"
          size="large"
          color={colors.primary}
          style={styles.spinner}
        />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  spinner: { flex: 1 },
});
