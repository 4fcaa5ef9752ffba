/*
 * Binds the addresses for sessions, accounts and settings to call functions, once, when the module
 * loads; a request leaves only when one of them is called. The plain ones go without a bearer
 * token and resolve to the body itself, the others go through the shared client and resolve to the
 * whole reply.
 */
import { apiEndpoints } from '../config/endpoints';
import { REQUIRED } from '../services/records';
import { get, plainGet, plainPost, post } from './call';

// Signing in and out

export const loginAPI = plainPost(apiEndpoints.login);
/**
 * Has no defaults, so a body with status 0 still resolves: look at `status` before taking it for a
 * success.
 */
export const registerAPI = plainPost(apiEndpoints.register);
export const signUpWithSocialMedia = post(apiEndpoints.signupwithsocialmedia, {});
export const forgotPassAPI = post(apiEndpoints.forgotPassword);
export const fetchCSRFTokenApi = get(apiEndpoints.fetchCSRFToken, { csrfToken: REQUIRED });
/**
 * Carries the session's token, so a 401 can lead to a token refresh and a second try.
 */
export const logoutAPI = post(apiEndpoints.logout);
/** Signs out a session that the server no longer accepts: without its token. */
export const userLogoutApi = plainPost(apiEndpoints.logout, { withCSRFToken: false });

// The account

export const checkEmailExistsAPI = post(apiEndpoints.emailExists, { result: REQUIRED });
export const checkUserNameAPI = post(apiEndpoints.userNameAvailable, { result: REQUIRED });
export const completeProfileApi = post(apiEndpoints.completeProfile);
export const changePassword = post(apiEndpoints.changePassword);
export const deactivateAccountAPI = post(apiEndpoints.deactivateAccount);
export const reactivateAccountAPI = post(apiEndpoints.reactivateAccount);
export const deleteAccountAPI = post(apiEndpoints.deleteAccount);

// Settings

export const getPrivacySettings = get(apiEndpoints.getPrivacySettings, { result: REQUIRED });
export const saveUserPrivacySettingsApi = post(apiEndpoints.updatePrivacySettings);
export const getNotificationStatusApi = get(apiEndpoints.getNotificationStatusApi, {
  result: { block: REQUIRED },
});
export const blockNotification = post(apiEndpoints.blockNotification);

// Kept because it is part of the service: no page sends this.

export const countryListApi = plainGet(apiEndpoints.countryList, []);
