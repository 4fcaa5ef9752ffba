import type { ApiEnvelope, HttpFailure } from '../types/api';

const UNKNOWN_ERROR = 'Unknown error. Please try again';
const OVERLOADED = 'Varno is busy right now. Please try again in a moment';

/** What is said when not the server itself answers, but somebody on the way to it. */
const wordsFor: Record<number, string | undefined> = {
  429: 'Too many requests. Please try again in a moment',
  502: OVERLOADED,
  503: OVERLOADED,
  504: OVERLOADED,
};

const isEnvelope = (answer: unknown): answer is ApiEnvelope => {
  const { status, message } = (answer ?? {}) as Partial<ApiEnvelope>;
  return typeof status === 'number' && Boolean(message) && !(answer instanceof Error);
};

/** Whatever went wrong, as the server would put it: with words for the person. */
export function handleError(failure: unknown): ApiEnvelope {
  if (isEnvelope(failure)) return failure;
  const { response } = (failure ?? {}) as HttpFailure;
  if (isEnvelope(response?.data)) return response.data;
  const message = wordsFor[response?.status ?? 0] ?? UNKNOWN_ERROR;
  return { status: 0, message, data: undefined };
}
