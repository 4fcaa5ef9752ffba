import {
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useIsAppInFront } from '../platform/appState';
import { WebView, type WebViewHandle, type WebViewProps } from '../platform/webView';
import { colors } from '../theme/colors';
import { Failure } from './Failure';
import { useOnReconnect } from './useOnReconnect';

export type WebFrameHandle = WebViewHandle;

type WebFrameProps = Omit<WebViewProps, 'onMessage' | 'onFail' | 'onEnd'> & {
  /** What the page posts. Texts of any other page that got loaded here are dropped. */
  onMessage?: (text: string) => void;
};

const originOf = (address: string) => address.match(/^https?:\/\/[^/?#]+/i)?.[0].toLowerCase();

/** A page that the phone ends again so soon can't live here. In milliseconds. */
const SOON = 60_000;

/**
 * A page of a web site inside the app. A page that failed loads when the network is back, and one that
 * the phone has ended when somebody looks at the app.
 */
export function WebFrame({ ref, url, onLoad, onMessage, ...look }: WebFrameProps) {
  const view = useRef<WebViewHandle>(null);
  const [state, setState] = useState<'loading' | 'ready' | 'failed' | 'ended'>('loading');

  const reload = useCallback(() => {
    if (state === 'loading' || state === 'ended') return;
    if (state === 'failed') setState('loading');
    view.current?.reload();
  }, [state]);

  useOnReconnect(state === 'failed', reload);

  const restartedAt = useRef(0);
  const restart = useEffectEvent(() => {
    const isHopeless = Date.now() - restartedAt.current < SOON;
    restartedAt.current = Date.now();
    setState(isHopeless ? 'failed' : 'loading');
    if (!isHopeless) view.current?.reload();
  });
  const isInFront = useIsAppInFront();
  const mustRestart = state === 'ended' && isInFront;
  useEffect(() => {
    if (mustRestart) restart();
  }, [mustRestart]);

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
        onEnd={() => setState('ended')}
        onMessage={receive}
      />
      {(state === 'loading' || state === 'ended') && (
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
