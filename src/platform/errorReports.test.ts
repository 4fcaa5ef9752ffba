import * as Sentry from '@sentry/react-native';

import { startErrorReports } from './errorReports';

jest.mock('@sentry/react-native', () => {
  // A timer of its own would keep the test from ending.
  jest.useFakeTimers();
  const library = jest.requireActual('@sentry/react-native');
  jest.useRealTimers();
  return library;
});

test('a report tells what broke, and nothing of what was asked or told', async () => {
  const sent: string[] = [];
  global.fetch = jest.fn(async (_address, options) => {
    sent.push(String(options?.body));
    return { status: 200, headers: { get: () => null } } as unknown as Response;
  });
  startErrorReports('https://key@reports.varno.test/1');

  const secret = 'email=maya%40varno.test&refreshToken=secret';
  const address = `https://varno.test/api/v2/auth/refresh-token?${secret}`;
  Sentry.addBreadcrumb({ category: 'xhr', type: 'http', data: { url: address } });
  Sentry.captureException(new Error(`No way to ${address}`));
  Sentry.captureException({ message: 'refused', config: { url: address, data: secret } });
  await Sentry.close();

  expect(sent.join()).toContain('No way to https://varno.test');
  expect(sent.join()).not.toMatch(/maya|secret/);
});
