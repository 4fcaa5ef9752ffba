import { useEffect } from 'react';

import { plainPost } from '../api/call';
import { apiEndpoints } from '../config/endpoints';
import { log } from '../platform/log';
import { useSignedInStart } from '../screens/account/useSignedInStart';
import { useAuth } from '../services/auth';
import { setOnboardingVisited } from '../services/session';

const openSampleSession = plainPost(apiEndpoints.sampleSession);

const username = new URLSearchParams(location.search).get('as');
if (username) {
  // Whoever reloads the page later stays who they are by then.
  history.replaceState(null, '', location.pathname);
  setOnboardingVisited('true');
  showApp(false);
}

/** Until the person is in, one sees the splash that lies behind the app, which can take the focus already. */
function showApp(isShown: boolean) {
  const root = document.getElementById('root');
  if (root)
    Object.assign(root.style, {
      opacity: isShown ? '' : '0',
      pointerEvents: isShown ? '' : 'none',
    });
}

/**
 * Signs in the sample person whom the app's address names, as if they had logged in. No server but
 * the local one has a session to give.
 */
export function SampleSignIn() {
  const { signOut } = useAuth();
  const start = useSignedInStart();

  useEffect(() => {
    if (!username) return;
    openSampleSession({ username })
      .then(async ({ data }) => {
        await signOut();
        start(data.response);
      })
      .catch((failure) => log('Sample sign-in:', failure))
      .finally(() => showApp(true));
  }, [signOut, start]);

  return null;
}
