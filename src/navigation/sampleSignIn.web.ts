import { plainPost } from '../api/call';
import { apiEndpoints } from '../config/endpoints';
import { log } from '../platform/log';
import { startFanChat } from '../services/chatService';
import { openInNextRoot } from '../services/navigation';
import { saveUserDetails, setOnboardingVisited } from '../services/session';
import type { Store } from '../store';
import { endSession } from './endSession';

const openSampleSession = plainPost(apiEndpoints.sampleSession);

/**
 * Gives the phone to the sample person whom the app's address names, before the app reads whose it is.
 * No server but the local one has a session to give.
 */
export async function signInSamplePerson(store: Store) {
  const username = new URLSearchParams(location.search).get('as');
  if (!username) return;
  // Whoever reloads the page later stays who they are by then.
  history.replaceState(null, '', location.pathname);
  try {
    const { data } = await openSampleSession({ username });
    const { token, user } = data.response;
    await endSession(store, 'log-out');
    await setOnboardingVisited('true');
    await saveUserDetails(token, user);
    if (user.first_time_login === 1) openInNextRoot('GetStarted', {});
    startFanChat();
  } catch (failure) {
    log('Sample sign-in:', failure);
  }
}
