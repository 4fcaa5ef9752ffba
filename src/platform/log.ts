/**
 * A line for the developer, with an error's code or status and never the error itself: errors of requests
 * hold headers and addresses, and some of these hold a token.
 */
export function log(what: string, failure?: unknown) {
  if (!__DEV__) return;
  console.log(failure === undefined ? what : `${what} ${reasonOf(failure)}`);
}

function reasonOf(failure: unknown) {
  const { response, code, name } = (failure ?? {}) as {
    response?: { status?: number };
    code?: string | number;
    name?: string;
  };
  return response?.status ?? code ?? name ?? typeof failure;
}
