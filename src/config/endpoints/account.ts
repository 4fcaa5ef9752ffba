/*
 * Builds the address strings for signing in, the account's state and its settings, each typed with
 * what is sent and what comes back. Nothing is requested here. Most entries hand a path to `v2`,
 * which puts host and version in front, while the sample session, the CSRF token and the country
 * list join a base of their own and get their types by assertion.
 */
import type { Get, Post } from '../../types/api';
import type { AuthTokens, Id } from '../../types/records';
import type {
  LogInForm,
  PrivacySettings,
  Result,
  SignIn,
  SignUpForm,
  SocialLogIn,
} from '../../types/requests';
import { API_HOST_LIVE } from '../settings';
import { baseURL, countryListApiUrl, type Empty, v2 } from './address';

const { get, post } = v2;

/**
 * `countryListApiUrl` is joined to `all` with nothing between them, so that setting has to bring
 * its own separator. This group is spread first into `apiEndpoints`, so a later group with the
 * same key would replace the entry here.
 */
export const account = {
  refreshToken: post<void, { response: AuthTokens }>('/auth/refresh-token'),
  login: post<LogInForm, SignIn>('/auth/login'),
  register: post<SignUpForm>('/auth/register'),
  signupwithsocialmedia: post<SocialLogIn, Partial<SignIn>>('/auth/signupwithsocialmedia'),
  logout: post<{ user: Id; token?: string }>('/auth/logout'),
  /** The local server's alone: the session of one of its sample people. */
  sampleSession: `${API_HOST_LIVE}/dev/session` as Post<{ username: string }, SignIn>,
  fetchCSRFToken: `${baseURL}/csrf/token` as Get<{ csrfToken: string }>,
  emailExists: post<{ email: string }, Result<boolean>>('/users/emailavailable'),
  completeProfile: post<{ display_name: string; jersey_name: string; jersey_number: string }>(
    '/users/completeProfile',
  ),
  forgotPassword: post<{ email: string }>('/users/forgotpassword'),
  userNameAvailable: post<{ display_name: string }, Result<boolean>>('/users/displaynameavailable'),
  deactivateAccount: post<Empty>('/users/deactivate'),
  deleteAccount: post<Empty>('/users/deleteUser-mobile'),
  reactivateAccount: post<Empty>('/users/reactivate'),
  changePassword: post<{ oldPassword: string; newPassword: string }>('/users/updatepassword'),
  getNotificationStatusApi: get<Result<{ block: boolean }>>('/usersettings/blockstatus'),
  blockNotification: post<{ blockvalue: boolean }>('/usersettings/blockUnblockNotification'),
  getPrivacySettings: get<Result<PrivacySettings>>('/usersettings/privacy'),
  updatePrivacySettings: post<PrivacySettings>('/usersettings/privacyupdate'),
  countryList: `${countryListApiUrl}all` as Get<unknown[]>,
};
