import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { onReturnToApp } from '../../platform/appState';
import { onceOnline } from '../../platform/network';
import { firstScreenReady } from '../../services/firstScreen';
import { openPage } from '../../services/navigation';
import { getDisplayName, getUserName } from '../../services/session';
import { showSnackbar } from '../../services/snackbar';
import { CANCELLED, useDispatch, useIsSignedIn } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { useLoadOwnProfile } from '../../store/ownProfile';
import { Strings } from '../../theme/strings';

/** Each visit of a member to the home plate renews their profile, which other pages read. */
export function useVisit() {
  const dispatch = useDispatch();
  const isSignedIn = useIsSignedIn();
  const loadOwnProfile = useLoadOwnProfile();

  useFocusEffect(
    useCallback(() => {
      if (!isSignedIn) return;
      let hasLeft = false;
      const visitAgain = () => void (hasLeft || visit());
      const onLost = (failure: unknown) => failure === CANCELLED || onceOnline(visitAgain);
      const visit = async () => {
        await firstScreenReady;
        // Of a broken session nothing but a token is left.
        if (!(await getUserName())) return;
        loadOwnProfile().catch(onLost);
        const name = await getDisplayName();
        if (name || hasLeft) return;
        openPage('PersonaliseAvatar');
        showSnackbar(Strings.usernameMandatory, { duration: 5000 });
      };
      visit();
      const stop = onReturnToApp(visitAgain);
      return () => {
        hasLeft = true;
        stop();
      };
    }, [isSignedIn, loadOwnProfile]),
  );

  useEffect(() => {
    if (!isSignedIn) return;
    firstScreenReady.then(() =>
      dispatch(lockerRoomActions.getTeammateSuggestionList({ page: 1, perPage: 10 })),
    );
  }, [dispatch, isSignedIn]);
}
