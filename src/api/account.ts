import { apiEndpoints } from '../config/endpoints';
import { get, plainPost, post } from './call';

export const loginAPI = plainPost(apiEndpoints.login);
export const logoutAPI = post(apiEndpoints.logout);
/** Signs out a session that the server no longer accepts: without its token. */
export const userLogoutApi = plainPost(apiEndpoints.logout, { withCSRFToken: false });
export const reactivateAccountAPI = post(apiEndpoints.reactivateAccount);
export const fetchCSRFTokenApi = get(apiEndpoints.fetchCSRFToken);
