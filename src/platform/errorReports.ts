import * as Sentry from '@sentry/react-native';

export function startErrorReports(dsn: string) {
  if (dsn) Sentry.init({ dsn });
}
