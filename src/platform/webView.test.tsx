import { render } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';

import { WebView } from './webView';

let shown: WebViewProps;
jest.mock('react-native-webview', () => ({
  WebView(props: WebViewProps) {
    shown = props;
    return null;
  },
}));

type Request = Parameters<NonNullable<WebViewProps['onShouldStartLoadWithRequest']>>[0];

test.each([
  ['https://varno.test/next', true],
  ['about:blank', true],
  ['file:///data/data/com.varno.app/databases', false],
  ['tel:18005551234', false],
  ['intent://scan/#Intent;end', false],
])('a page may go on to %s: %s', (url, mayLoad) => {
  render(<WebView url="https://varno.test" title="Scores" />);
  expect(shown.onShouldStartLoadWithRequest!({ url } as Request)).toBe(mayLoad);
  // The library opens whatever this list leaves out, and logs its address.
  expect(shown.originWhitelist).toEqual(['*']);
});

test('a failed load is reported, and its address stays out of the log', () => {
  const warn = jest.spyOn(console, 'warn');
  const onFail = jest.fn();
  const preventDefault = jest.fn();
  render(<WebView url="https://varno.test/scores/secret-token" title="Scores" onFail={onFail} />);
  shown.onError!({ preventDefault } as never);
  expect(onFail).toHaveBeenCalled();
  // Otherwise the library draws its own page with the error's details.
  expect(preventDefault).toHaveBeenCalled();
  expect(warn).not.toHaveBeenCalled();
});

test('a page that the server refuses has failed, until it is there', () => {
  const told: string[] = [];
  const url = 'https://varno.test/scores';
  const load = (status: number, address = url) => {
    const nativeEvent = { url: address, statusCode: status };
    if (status >= 400) shown.onHttpError!({ nativeEvent } as never);
    shown.onLoad!({ nativeEvent } as never);
    return told.splice(0);
  };
  const tell = { onFail: () => told.push('failed'), onLoad: () => told.push('loaded') };
  render(<WebView url={url} title="Scores" {...tell} />);
  expect(load(502)).toEqual(['failed']);
  expect(load(502)).toEqual(['failed']);
  expect(load(200)).toEqual(['loaded']);
  // A link on the page led to nowhere: the site says so itself.
  expect(load(404, `${url}/old`)).toEqual(['loaded']);
});
