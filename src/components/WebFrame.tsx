import { useCallback, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { WebView, type WebViewHandle, type WebViewProps } from '../platform/webView';
import { colors } from '../theme/colors';
import { Failure } from './Failure';
import { useOnReconnect } from './useOnReconnect';

export type WebFrameHandle = WebViewHandle;

type WebFrameProps = Omit<WebViewProps, 'onMessage' | 'onFail'> & {
  /** What the page posts. Texts of any other page that got loaded here are dropped. */
  onMessage?: (text: string) => void;
};

const originOf = (address: string) => address.match(/^https?:\/\/[^/?#]+/i)?.[0].toLowerCase();

/** A page of a web site inside the app. A page that failed loads when the network is back. */
export function WebFrame({ ref, url, onLoad, onMessage, ...look }: WebFrameProps) {
  const view = useRef<WebViewHandle>(null);
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');

  const reload = useCallback(() => {
    if (state === 'loading') return;
    if (state === 'failed') setState('loading');
    view.current?.reload();
  }, [state]);

  useOnReconnect(state === 'failed', reload);

  useImperativeHandle(
    ref,
    () => ({
      reload,
      focus: () => view.current?.focus(),
      run: (script) => view.current?.run(script),
    }),
    [reload],
  );

  const receive = useCallback(
    (text: string, from: string) => {
      if (originOf(from) === originOf(url)) onMessage?.(text);
    },
    [url, onMessage],
  );

  return (
    <View style={styles.frame}>
      <WebView
        {...look}
        ref={view}
        url={url}
        onLoad={() => {
          setState('ready');
          onLoad?.();
        }}
        onFail={() => setState('failed')}
        onMessage={receive}
      />
      {state === 'loading' && (
        <View style={styles.cover}>
          <ActivityIndicator aria-label="Loading" size="large" color={colors.primary} />
        </View>
      )}
      {state === 'failed' && (
        <View style={[styles.cover, styles.failed]}>
          <Failure title="This page could not be loaded." tryAgain={reload} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  failed: { backgroundColor: colors.white },
});
