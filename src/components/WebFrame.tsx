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
import { useSiteAddress, type WebAddress } from './useSiteAddress';

export type WebFrameHandle = WebViewHandle;

type WebFrameProps = Omit<WebViewProps, 'url' | 'onMessage' | 'onFail' | 'onEnd'> & {
  url: WebAddress;
  /** Gets the page's messages, but none of another page that got loaded here. */
  onMessage?: (text: string) => void;
};

const originOf = (address: string) => address.match(/^https?:\/\/[^/?#]+/i)?.[0].toLowerCase();

/** A page that the phone ends again so soon stays closed. In milliseconds. */
const SOON = 60_000;

/**
 * A web page inside the app. One that failed loads again when the network is back, and one that the phone has
 * ended when the app is next in front.
 */
export function WebFrame({ ref, url, onLoad, onMessage, ...look }: WebFrameProps) {
  const view = useRef<WebViewHandle>(null);
  const { address, checkToken } = useSiteAddress(url);
  const [state, setState] = useState<'loading' | 'ready' | 'failed' | 'ended'>('loading');

  const reload = useCallback(async () => {
    if (state === 'loading' || state === 'ended') return;
    if (state === 'failed') setState('loading');
    // Another address loads by itself.
    if (await checkToken()) view.current?.reload();
  }, [state, checkToken]);

  useOnReconnect(state === 'failed', reload);

  const restartedAt = useRef(0);
  const restart = useEffectEvent(async () => {
    const isHopeless = Date.now() - restartedAt.current < SOON;
    restartedAt.current = Date.now();
    setState(isHopeless ? 'failed' : 'loading');
    if (!isHopeless && (await checkToken())) view.current?.reload();
  });
  const isInFront = useIsAppInFront();
  const mustRestart = state === 'ended' && isInFront;
  useEffect(() => {
    if (mustRestart) restart();
  }, [mustRestart]);

  const isOpen = address !== undefined;
  const isFocusDue = useRef(false);
  useEffect(() => {
    if (isOpen && isFocusDue.current) view.current?.focus();
    isFocusDue.current = false;
  }, [isOpen]);

  useImperativeHandle(
    ref,
    () => ({
      reload,
      focus() {
        isFocusDue.current = !view.current;
        view.current?.focus();
      },
      run: (script) => view.current?.run(script),
    }),
    [reload],
  );

  const receive = useCallback(
    (text: string, from: string) => {
      if (address && originOf(from) === originOf(address)) onMessage?.(text);
    },
    [address, onMessage],
  );

  return (
    <View style={styles.frame}>
      {isOpen && (
        <WebView
          {...look}
          ref={view}
          url={address}
          onLoad={() => {
            setState('ready');
            onLoad?.();
          }}
          onFail={() => setState('failed')}
          onEnd={() => setState('ended')}
          onMessage={receive}
        />
      )}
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
