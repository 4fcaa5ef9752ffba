import { createContext, useContext, useEffect, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { CHAT_PATIENCE } from '../api/chat';
import { Failure } from '../components/Failure';
import { BackIcon } from '../components/HeaderChrome';
import { log } from '../platform/log';
import { getLoggedinUser, logout, startFanChat } from '../services/chatService';
import { getUserName } from '../services/session';
import { within } from '../services/within';
import { colors } from '../theme/colors';
import type { ChatUser } from '../types/chat';
import { useChatEvents } from './useChatEvents';

export const FanChatContext = createContext<ChatUser | undefined>(undefined);

/** Who is logged in to chat. */
export function useMe() {
  const me = useContext(FanChatContext);
  if (!me) throw new Error('This belongs into a FanChatContextProvider.');
  return me;
}

/** Around everything in the chat: it shows once somebody is logged in, and begins anew for somebody else. */
export const FanChatContextProvider = ({ children }: { children: ReactNode }) =>
  useContext(FanChatContext) ? children : <LogIn>{children}</LogIn>;

function LogIn({ children }: { children: ReactNode }) {
  const [me, setMe] = useState<ChatUser | 'nobody'>();
  const look = () =>
    void within(CHAT_PATIENCE, logInToChat()).then(
      (user) => setMe(user ?? 'nobody'),
      // Another log-in may have ended meanwhile.
      () => setMe((before) => before ?? 'nobody'),
    );
  useEffect(look, []);
  // A log-in may end after the page has opened.
  useChatEvents('login_', { onConnected: look });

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
        <ActivityIndicator size="large" color={colors.primary} style={styles.spinner} />
      )}
    </SafeAreaView>
  );
}

/** Whoever is signed in to the app. A log-out of the person before may have failed. */
async function logInToChat() {
  const [name, user] = await Promise.all([getUserName(), getLoggedinUser()]);
  if (user?.uid.toLowerCase() === name.toLowerCase()) return user;
  if (user) logout().catch((failure) => log('Chat log-out:', failure));
  if (name) await startFanChat(name);
  return getLoggedinUser();
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  spinner: { flex: 1 },
});
