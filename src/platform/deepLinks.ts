import Constants from 'expo-constants';
import { Linking } from 'react-native';
import branch from 'react-native-branch';

export type LinkParams = Record<string, unknown>;
type Listener = (params: LinkParams) => void;

/** The phone may report one link twice. Nobody opens the same one again so soon, in milliseconds. */
const ECHO = 1000;
const heard = new Map<string, number>();

let isWatching = false;
let listener: Listener | undefined;
let newest: { params: LinkParams; toldAt: number } | undefined;

/** Reports every link that opens the app once, with its parameters. Gives the end of the subscription. */
export function onLink(listen: Listener): () => void {
  listener = listen;
  if (!isWatching) watch();
  // Nobody listened yet, or only the last window, which was about to close.
  if (newest && Date.now() - newest.toldAt < ECHO) tell(newest.params);
  return () => {
    if (listener === listen) listener = undefined;
  };
}

/**
 * Once for as long as the app runs. In the background the phone may take its window away; the next one
 * draws everything anew, and an iPhone would name the first link again.
 */
function watch() {
  isWatching = true;
  Linking.addEventListener('url', ({ url }) => open(url));
  Linking.getInitialURL().then(open, () => {});
  if (!Constants.expoConfig?.extra?.hasLinkService) return;
  // Only links of the service count here: others come late, with an earlier address, or not at all.
  branch.subscribe(({ params }) => {
    if (params?.['+clicked_branch_link']) report('of the service', { ...params });
  });
}

const open = (address: string | null) =>
  address && report(address, { '+non_branch_link': address });

function report(link: string, params: LinkParams) {
  const isEcho = Date.now() - (heard.get(link) ?? 0) < ECHO;
  heard.set(link, Date.now());
  if (!isEcho) tell(params);
}

function tell(params: LinkParams) {
  newest = { params, toldAt: listener ? Date.now() : Infinity };
  listener?.(params);
}
