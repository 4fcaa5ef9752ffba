import type { LinkParams } from './deepLinks';

/** In a browser the page's own address stands for the link: its query holds the parameters. */
export function onLink(listener: (params: LinkParams) => void): () => void {
  const params = Object.fromEntries(new URLSearchParams(location.search));
  if (Object.keys(params).length > 0) {
    listener(params);
    // A later reload must not open the link again.
    history.replaceState(history.state, '', location.pathname);
  }
  return () => {};
}
