import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { setToken } from '../../api/client';
import { useAuth } from '../../services/auth';
import { openInNextRoot, openPage } from '../../services/navigation';
import { saveUserDetails, setIsSocialMediaLogin, setOnboardingStage } from '../../services/session';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { useReduxStore } from '../../store/hooks';
import { updateLoginnedUserInfo } from '../../store/lockerRoom';
import type { SignedInUser } from '../../types/records';
import type { SignIn } from '../../types/requests';
import type { Page, ReturnTo } from '../../types/routes';

const SOMEBODY_ELSE = 'Somebody else has just logged in here. Log out to use your own account.';

/** The pages of a campaign: who signs up for one comes back to it without the long way round. */
export const isCampaign = (from?: string) => from === 'VarnoTourney' || from === 'PollBanner';

/** The page from which a person was sent to log in, as it was. */
export function returnPage({ from = 'Home', postcard, fromParams }: ReturnTo = {}) {
  const params = postcard ? { ...fromParams, postcard } : fromParams;
  return [from, params] as unknown as Page;
}

/** Opens a page with only the tabs below it: back from there never leads to a log-in or a first step. */
export function openAboveTabs(...page: Page) {
  openPage('Home');
  // A second "Home" would be taken for the first of the tabs.
  if (page[0] !== 'Home') openPage(...page);
}

/**
 * What happens once the server has let a person in, whichever way they came. Of two log-ins at once
 * the first wins, and the other is told so. Who has left the page meanwhile stays where they are.
 */
export function useSignedInStart() {
  const { signIn } = useAuth();
  const { isFocused } = useNavigation();
  const { dispatch, getState } = useReduxStore();

  return useCallback(
    (
      response: Partial<SignIn['response']> | undefined,
      returnTo: ReturnTo = {},
      { isSocial = false } = {},
    ) => {
      const { token, user } = response ?? {};
      if (!token?.accessToken || !user) throw new Error('The server did not say who this is.');
      const { userToken, userId } = getState().auth;
      if (userToken) {
        // They have an account, and may have signed up for it just now.
        if (user.id !== userId) showSnackbar(SOMEBODY_ELSE, { duration: SNACKBAR.long });
        else if (isFocused()) openFirstPage(user, returnTo, isSocial);
        return;
      }

      saveUserDetails(token, user);
      if (isSocial) setIsSocialMediaLogin('true');
      if (user.jersey_name && (isSocial || user.first_time_login === 0)) {
        setOnboardingStage(user.jersey_name);
      }
      dispatch(updateLoginnedUserInfo(user));
      setToken(token.accessToken);
      signIn({
        userToken: token.accessToken,
        userId: user.id,
        initialLogin: user.first_time_login,
        accountStatus: user.status,
        role: user.role,
        official_zone_id: user.official_zone_id ?? '',
      });
      if (isFocused()) openFirstPage(user, returnTo, isSocial);
    },
    [signIn, isFocused, dispatch, getState],
  );
}

function openFirstPage(user: SignedInUser, returnTo: ReturnTo, isSocial: boolean) {
  // An official account has an app of its own, a deactivated one a page that leads back here. Either is
  // about to take the place of this app.
  if (user.role === 'zazarazoveriz' || user.status === 0) openInNextRoot(...returnPage(returnTo));
  else if (user.first_time_login !== 1) {
    // Other services lead straight back, and what lay below that page stays.
    (isSocial ? openPage : openAboveTabs)(...returnPage(returnTo));
  } else if (isCampaign(returnTo.from) && !isSocial) openAboveTabs('PersonaliseAvatar', returnTo);
  else openAboveTabs('GetStarted', returnTo);
}
