import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { WebView as SystemWebView } from 'react-native-webview';

import { isWebAddress } from './openLink';

export type WebViewHandle = {
  reload: () => void;
  focus: () => void;
  /** Runs a script in the page. */
  run: (script: string) => void;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  url: string;
  /** The page's name for screen readers. */
  title: string;
  onLoad?: () => void;
  onFail?: () => void;
  /** The phone has ended the page's process, mostly for want of memory. `reload` starts another one. */
  onEnd?: () => void;
  /** `from` is the address, or at least the origin, of the page that sent the text. */
  onMessage?: (text: string, from: string) => void;
  isCached?: boolean;
  scrolls?: boolean;
  /** Videos may start before the person has touched the page. */
  playsByItself?: boolean;
  androidLayerType?: 'none' | 'software' | 'hardware';
};

/** The phone's bare web view, kept to web pages. Screens use `WebFrame`. */
export function WebView({
  ref,
  url,
  title,
  onLoad,
  onFail,
  onEnd,
  onMessage,
  isCached = true,
  scrolls = true,
  playsByItself = false,
  androidLayerType,
}: WebViewProps) {
  const view = useRef<SystemWebView>(null);
  // An error page of the server counts as a page, too: it reports itself as loaded right after.
  const refused = useRef<string>(undefined);
  const [endedUrl, setEndedUrl] = useState<string>();
  const end = () => {
    setEndedUrl(url);
    onEnd?.();
  };
  useImperativeHandle(ref, () => ({
    reload() {
      refused.current = undefined;
      setEndedUrl(undefined);
      view.current?.reload();
    },
    focus: () => view.current?.requestFocus(),
    run: (script) => view.current?.injectJavaScript(`${script}; true`),
  }));
  // Android can't use this view again. Another address gets a new one.
  if (endedUrl === url) return null;
  return (
    <SystemWebView
      ref={view}
      source={{ uri: url }}
      accessibilityLabel={title}
      style={{ backgroundColor: 'transparent' }}
      // Any other address would go to the phone unasked.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) =>
        isWebAddress(request.url) || request.url.startsWith('about:')
      }
      allowFileAccess={false}
      allowFileAccessFromFileURLs={false}
      allowUniversalAccessFromFileURLs={false}
      onLoad={() => {
        if (refused.current !== url) onLoad?.();
        refused.current = undefined;
      }}
      onHttpError={({ nativeEvent }) => {
        // After a link, the site's own error page shows the way back.
        if (nativeEvent.url !== url) return;
        refused.current = url;
        onFail?.();
      }}
      // Without it the library writes the page's address to the log, token and all.
      onError={(event) => {
        event.preventDefault();
        onFail?.();
      }}
      onRenderProcessGone={end}
      onContentProcessDidTerminate={end}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      cacheEnabled={isCached}
      scrollEnabled={scrolls}
      bounces={scrolls}
      overScrollMode={scrolls ? 'always' : 'never'}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={!playsByItself}
      androidLayerType={androidLayerType}
    />
  );
}
