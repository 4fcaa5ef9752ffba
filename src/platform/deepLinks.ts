import { Linking } from 'react-native';
import branch from 'react-native-branch';

export type LinkParams = Record<string, unknown>;

/** The phone may report one link twice. Nobody opens the same one again so soon, in milliseconds. */
const ECHO = 1000;

/**
 * Reports every link that opens the app once, with its parameters. Gives the end of the subscription.
 * The link service is heard for its own links only: it tells of others late, with an earlier address,
 * or not at all.
 */
export function onLink(listener: (params: LinkParams) => void): () => void {
  const heard = new Map<string, number>();
  const report = (link: string, params: LinkParams) => {
    const isEcho = Date.now() - (heard.get(link) ?? 0) < ECHO;
    heard.set(link, Date.now());
    if (!isEcho) listener(params);
  };
  const open = (address: string | null) =>
    address && report(address, { '+non_branch_link': address });

  const whileRunning = Linking.addEventListener('url', ({ url }) => open(url));
  Linking.getInitialURL().then(open, () => {});
  const stopService = branch.subscribe(({ params }) => {
    if (params?.['+clicked_branch_link']) report('of the service', { ...params });
  });
  return () => {
    whileRunning.remove();
    stopService();
  };
}
