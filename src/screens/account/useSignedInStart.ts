import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { setToken } from '../../api/client';
import { useAuth } from '../../services/auth';
import { openPage } from '../../services/navigation';
import {
  saveOfficialZoneID,
  saveUserDetails,
  setIsSocialMediaLogin,
  setOnboardingStage,
} from '../../services/session';
import { updateLoginnedUserInfo } from '../../store/lockerRoom';
import type { SignedInUser } from '../../types/records';
import type { SignIn } from '../../types/requests';
import type { Page, ReturnTo } from '../../types/routes';

/** The pages of a campaign: who signs up for one comes back to it without the long way round. */
export const isCampaign = (from?: string) => from === 'VarnoTourney' || from === 'PollBanner';

/** Opens the page from which a person was sent to log in, as it was. */
export function openReturnPage({ from = 'Home', postcard, fromParams }: ReturnTo = {}) {
  const params = postcard ? { ...fromParams, postcard } : fromParams;
  openPage(...([from, params] as unknown as Page));
}

/** What happens once the server has let a person in, whichever way they came. */
export function useSignedInStart() {
  const { signIn } = useAuth();
  const dispatch = useDispatch();

  return useCallback(
    async (
      { token, user }: SignIn['response'],
      returnTo: ReturnTo = {},
      { isSocial = false } = {},
    ) => {
      if (isSocial) setIsSocialMediaLogin('true');
      if (user.jersey_name && (isSocial || user.first_time_login === 0)) {
        await setOnboardingStage(user.jersey_name);
      }
      saveUserDetails(token, user);
      dispatch(updateLoginnedUserInfo(user));
      setToken(token.accessToken);
      if (user.official_zone_id) saveOfficialZoneID(user.official_zone_id);
      signIn(
        token.accessToken,
        user.first_time_login,
        user.status,
        user.role,
        user.official_zone_id,
      );
      openFirstPage(user, returnTo, isSocial);
    },
    [signIn, dispatch],
  );
}

function openFirstPage(user: SignedInUser, returnTo: ReturnTo, isSocial: boolean) {
  const isNew = user.first_time_login === 1;
  // The log-in page doesn't stay below: back from the first steps leads home.
  if (isNew || !isSocial) openPage('Home');
  if (!isNew) openReturnPage(returnTo);
  else if (isCampaign(returnTo.from) && !isSocial) openPage('PersonaliseAvatar', returnTo);
  else openPage('GetStarted');
}
