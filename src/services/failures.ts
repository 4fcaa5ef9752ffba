import type { HttpFailure, Refusal } from '../types/api';

export const NO_NETWORK = 'No Internet Connection';
export const UNKNOWN_ERROR = 'Unknown error. Please try again';
/** No error: the request isn't wanted any more. */
export const SESSION_ENDED = Symbol('the session has ended');
const OVERLOADED = 'Varno is busy right now. Please try again in a moment';

/** Error messages for answers that come from a proxy in place of the server. */
const wordsFor: Record<number, string | undefined> = {
  429: 'Too many requests. Please try again in a moment',
  502: OVERLOADED,
  503: OVERLOADED,
  504: OVERLOADED,
};

const isEnvelope = (answer: unknown): answer is Refusal => {
  const { status, message } = (answer ?? {}) as Partial<Refusal>;
  return typeof status === 'number' && Boolean(message) && !(answer instanceof Error);
};

/** The server's reason, or words for an answer without one. */
export function explain(failure: unknown): Refusal | undefined {
  if (isEnvelope(failure)) return failure;
  const { response, data } = (failure ?? {}) as HttpFailure & { data?: unknown };
  // Requests with a common error handler keep the server's answer under `data`.
  const said = [response?.data, data].find(isEnvelope);
  if (said) return said;
  const message = wordsFor[response?.status ?? 0];
  return message ? { status: 0, message, data: undefined } : undefined;
}

/** Whether the server has answered: what it refuses it hasn't done. */
export const isRefusal = (failure: unknown) =>
  isEnvelope(failure) || isEnvelope((failure as HttpFailure).response?.data);

/** Whether the server says so itself: the error page of a proxy doesn't count. */
export function isGone(failure: unknown) {
  const { status = 0 } = (failure as HttpFailure).response ?? {};
  return isRefusal(failure) && status >= 400 && status < 500 && ![401, 429].includes(status);
}

/** Any error as a refusal by the server, with words for the person. */
export const handleError = (failure: unknown): Refusal =>
  explain(failure) ?? { status: 0, message: UNKNOWN_ERROR, data: undefined };
