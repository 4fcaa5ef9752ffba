import * as Sentry from '@sentry/react-native';

/** An address after its host: it may hold an e-mail address, a token or a signature. */
const PATH = /(https?:\/\/[^/\s"\\]+)[^\s"\\]*/g;

const withoutPaths = <Part>(part: Part): Part =>
  part && JSON.parse(JSON.stringify(part).replace(PATH, '$1'));

/** The error and its place in the code, without earlier requests and answers. */
const trimmed = ({ breadcrumbs, extra, request, ...event }: Sentry.ErrorEvent) => ({
  ...event,
  message: withoutPaths(event.message),
  exception: withoutPaths(event.exception),
});

export function startErrorReports(dsn: string) {
  if (!dsn) return;
  const options: Sentry.ReactNativeOptions = {
    dsn,
    beforeSend: trimmed,
    // The reports of a crash are sent by the phone's own part, which `beforeSend` doesn't see.
    beforeBreadcrumb: () => null,
  };
  // An iPhone notes the addresses of requests by itself. The type doesn't know how to forbid it.
  Sentry.init({ ...options, enableNetworkBreadcrumbs: false } as Sentry.ReactNativeOptions);
}
