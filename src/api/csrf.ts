import { log } from '../platform/log';
import { saveCSRFToken } from '../services/session';
import { fetchCSRFTokenApi } from './account';

/** Log-in and registration send the token that this keeps. */
export async function handleCSRFToken() {
  try {
    const reply = await fetchCSRFTokenApi();
    const token = reply.data.data?.csrfToken;
    if (token) await saveCSRFToken(token);
    else log('The server gave no CSRF token.');
  } catch (failure) {
    log('No CSRF token:', failure);
  }
}
