import { useEffect, useImperativeHandle, useRef, type RefObject } from 'react';

import type { WebViewProps } from './webView';

/** In a browser a frame stands for the web view. */
export function WebView({ ref, url, title, onLoad, onFail, onMessage }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  useImperativeHandle(ref, () => ({
    reload: () => void (frame.current!.src = url),
    focus() {
      // The focus stays with whatever has it.
      if (document.activeElement !== document.body) return;
      frame.current?.focus();
      leaveOnScroll(frame);
    },
    run(script) {
      // A browser lets no script into a page of another host.
      if (ownDocument(frame.current)) Reflect.get(frame.current!.contentWindow!, 'eval')(script);
    },
  }));

  useEffect(() => {
    const receive = ({ source, origin, data }: MessageEvent) => {
      if (source && source === frame.current?.contentWindow && typeof data === 'string') {
        onMessage?.(data, origin);
      }
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage]);

  // The browser's own page for a failed load counts as loaded, but hides its document.
  const report = () => {
    const isOwn = new URL(url, location.href).origin === location.origin;
    const page = ownDocument(frame.current);
    if (isOwn && (!page || isRefusal(page))) onFail?.();
    else onLoad?.();
  };

  return (
    <iframe
      // Another address in the same frame would be a step for the browser's back button.
      key={url}
      ref={frame}
      src={url}
      title={title}
      onLoad={report}
      allow="autoplay; fullscreen"
      style={{ flex: 1, minHeight: 0, width: '100%', border: 0 }}
    />
  );
}

/**
 * Scrolling a list takes the focus from the frame. While the frame has it, React asks for its address at each
 * drawing, and a page of another site refuses: that took an eighth of all script while scrolling.
 */
function leaveOnScroll(frame: RefObject<HTMLIFrameElement | null>) {
  const left = new AbortController();
  const leave = ({ target }: Event) => {
    if (!(target instanceof Element) || target.scrollTop === 0) return;
    left.abort();
    frame.current?.blur();
  };
  document.addEventListener('scroll', leave, { capture: true, signal: left.signal });
}

const ownDocument = (frame: HTMLIFrameElement | null) => frame?.contentDocument;

/** An error page of the server counts as a page, too. */
function isRefusal({ defaultView }: Document) {
  const visits = defaultView?.performance.getEntriesByType('navigation') ?? [];
  return visits.some((visit) => (visit as PerformanceNavigationTiming).responseStatus >= 400);
}
