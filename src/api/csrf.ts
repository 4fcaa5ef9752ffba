import { log } from '../platform/log';
import { saveCSRFToken } from '../services/session';
import { fetchCSRFTokenApi } from './account';

/** Log-in and registration send the token that this keeps. */
export async function handleCSRFToken() {
  try {
    const reply = await fetchCSRFTokenApi();
    await saveCSRFToken(reply.data.data.csrfToken);
  } catch (failure) {
    log('No CSRF token:', failure);
  }
}
