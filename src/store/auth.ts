import * as rest from '../api/account';
import type { Session } from '../services/auth';
import { envelope, payload, request, watchRequests } from './request';

/** Who is signed in. The root of the app follows every change of it. */
type AuthState = Session & {
  /** Until the stored session has been read. */
  isLoading: boolean;
  isRedirectedFromBranch: boolean;
  isOnboardingVisited: boolean | string;
  initialScreen: 'Home' | 'Login';
  isSignout?: boolean;
  /** Since the start of the app. A new number means a new session. */
  endedSessions: number;
};

type AuthAction =
  | { type: 'RESTORE_TOKEN'; session: Session; isOnboardingVisited: string }
  | { type: 'SIGN_IN'; session: Session }
  | { type: 'FIRST_LOGIN_DONE' }
  | { type: 'SIGN_OUT' }
  | { type: 'IS_REDIRECTED_FROM_BRANCH'; isRedirectedFromBranch: boolean }
  | { type: 'UPDATE_AUTH_TOKEN'; token: string }
  | {
      type: 'UPDATE_INITIAL_ONBOARDING_VISITED';
      isOnboardingVisited: boolean;
      initialScreen: 'Home' | 'Login';
    };

const signedOut: AuthState = {
  isLoading: true,
  initialLogin: 0,
  accountStatus: 0,
  userToken: '',
  userId: '',
  role: '',
  official_zone_id: '',
  isRedirectedFromBranch: false,
  isOnboardingVisited: false,
  initialScreen: 'Home',
  endedSessions: 0,
};

export function authReducer(auth = signedOut, action: AuthAction): AuthState {
  switch (action.type) {
    case 'RESTORE_TOKEN':
      return {
        ...auth,
        ...action.session,
        isOnboardingVisited: action.isOnboardingVisited,
        isLoading: false,
      };
    case 'SIGN_IN':
      return { ...auth, ...action.session, isSignout: false, initialScreen: 'Home' };
    case 'FIRST_LOGIN_DONE':
      return { ...auth, initialLogin: 0 };
    case 'SIGN_OUT':
      return {
        ...auth,
        isSignout: true,
        userToken: '',
        userId: '',
        role: '',
        official_zone_id: '',
        isRedirectedFromBranch: false,
        endedSessions: auth.endedSessions + 1,
      };
    case 'IS_REDIRECTED_FROM_BRANCH':
      return { ...auth, isRedirectedFromBranch: action.isRedirectedFromBranch };
    case 'UPDATE_AUTH_TOKEN':
      return { ...auth, userToken: action.token };
    case 'UPDATE_INITIAL_ONBOARDING_VISITED':
      return {
        ...auth,
        isOnboardingVisited: action.isOnboardingVisited,
        initialScreen: action.initialScreen,
      };
    default:
      return { ...auth };
  }
}

type LoginState = { data?: unknown; isLoading: boolean; isFetching?: boolean };

export function loginReducer(
  login: LoginState = { data: {}, isLoading: false },
  action: { type: string; data?: unknown },
): LoginState {
  switch (action.type) {
    case 'LOGIN':
      return { ...login, isFetching: true };
    case 'FETCHING_DATA_SUCCESS':
    case 'FETCHING_DATA_FAILURE':
      return { ...login, isLoading: false, data: action.data };
    default:
      return login;
  }
}

export const authActions = {
  loginAction: request('LOGIN', rest.loginAPI, { mapResult: (reply) => reply }),
  registerAction: request('REGISTER', rest.registerAPI, { mapResult: (reply) => reply }),
  onLogoutUser: request('USER_LOGOUT', rest.logoutAPI, { mapResult: envelope }),
  forgotPassword: request('FORGOT_PASSWORD', rest.forgotPassAPI, { mapResult: envelope }),
  checkUserNameExist: request('CHECK_USERNAME_EXIST', rest.checkUserNameAPI, {
    mapResult: payload,
    // Somebody may type on while a form waits for the answer to what it has sent.
    concurrent: true,
  }),
  checkEmailExist: request('CHECK_EMAIL_EXIST', rest.checkEmailExistsAPI, { mapResult: payload }),
  deactivateAccount: request('DEACTIVATE_ACCOUNT', rest.deactivateAccountAPI, {
    mapResult: envelope,
  }),
  deleteAccount: request('DELETE_ACCOUNT', rest.deleteAccountAPI, { mapResult: envelope }),
  reactivateAccount: request('REACTIVATE_ACCOUNT', rest.reactivateAccountAPI, {
    mapResult: envelope,
  }),
};
export const watchAuth = watchRequests(authActions);
