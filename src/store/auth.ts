import * as rest from '../api/account';
import type { Session } from '../services/auth';
import { envelope, payload, request, watchRequests } from './request';

/** Who is signed in. The root of the app follows every change of it. */
type AuthState = Omit<Session, 'token'> & {
  /** Until the stored session has been read. */
  isLoading: boolean;
  userToken?: Session['token'];
  isRedirectedFromBranch: boolean;
  isOnboardingVisited: boolean | string;
  /** The page to open after the onboarding. */
  from?: string;
  initialScreen: 'Home' | 'Login';
  isSignout?: boolean;
  /** In this run. What belongs to a session starts anew with this number. */
  endedSessions: number;
};

export type AuthAction =
  | ({ type: 'RESTORE_TOKEN'; isOnboardingVisited: string } & Session)
  | ({ type: 'SIGN_IN'; from?: string } & Session)
  | { type: 'FIRST_LOGIN_DONE' }
  | { type: 'SIGN_OUT' }
  | { type: 'IS_REDIRECTED_FROM_BRANCH'; isRedirectedFromBranch: boolean }
  | { type: 'UPDATE_AUTH_TOKEN'; token: string }
  | { type: 'CLEAR_FROM' }
  | {
      type: 'UPDATE_INITIAL_ONBOARDING_VISITED';
      isOnboardingVisited: boolean;
      initialScreen: 'Home' | 'Login';
    };

const signedOut: AuthState = {
  isLoading: true,
  initialLogin: 0,
  accountStatus: 0,
  userToken: null,
  role: null,
  official_zone_id: null,
  isRedirectedFromBranch: false,
  isOnboardingVisited: false,
  from: '',
  initialScreen: 'Home',
  endedSessions: 0,
};

const sessionOf = ({ token, initialLogin, accountStatus, role, official_zone_id }: Session) => ({
  userToken: token,
  initialLogin,
  accountStatus,
  role,
  official_zone_id,
});

export function authReducer(auth = signedOut, action: AuthAction): AuthState {
  switch (action.type) {
    case 'RESTORE_TOKEN':
      return {
        ...auth,
        ...sessionOf(action),
        isOnboardingVisited: action.isOnboardingVisited,
        isLoading: false,
      };
    case 'SIGN_IN':
      return {
        ...auth,
        ...sessionOf(action),
        from: action.from,
        isSignout: false,
        initialScreen: 'Home',
      };
    case 'FIRST_LOGIN_DONE':
      return { ...auth, initialLogin: 0 };
    case 'SIGN_OUT':
      return {
        ...auth,
        isSignout: true,
        userToken: null,
        role: null,
        official_zone_id: null,
        isRedirectedFromBranch: false,
        endedSessions: auth.endedSessions + 1,
      };
    case 'IS_REDIRECTED_FROM_BRANCH':
      return { ...auth, isRedirectedFromBranch: action.isRedirectedFromBranch };
    case 'UPDATE_AUTH_TOKEN':
      return { ...auth, userToken: action.token };
    case 'CLEAR_FROM':
      return { ...auth, from: '' };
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
  loginAction: request('LOGIN', rest.loginAPI, { gives: (reply) => reply }),
  registerAction: request('REGISTER', rest.registerAPI, { gives: (reply) => reply }),
  onLogoutUser: request('USER_LOGOUT', rest.logoutAPI, { gives: envelope }),
  forgotPassword: request('FORGOT_PASSWORD', rest.forgotPassAPI, { gives: envelope }),
  checkUserNameExist: request('CHECK_USERNAME_EXIST', rest.checkUserNameAPI, { gives: payload }),
  checkEmailExist: request('CHECK_EMAIL_EXIST', rest.checkEmailExistsAPI, { gives: payload }),
  deactivateAccount: request('DEACTIVATE_ACCOUNT', rest.deactivateAccountAPI, { gives: envelope }),
  deleteAccount: request('DELETE_ACCOUNT', rest.deleteAccountAPI, { gives: envelope }),
  reactivateAccount: request('REACTIVATE_ACCOUNT', rest.reactivateAccountAPI, { gives: envelope }),
};
export const watchAuth = watchRequests(authActions);
