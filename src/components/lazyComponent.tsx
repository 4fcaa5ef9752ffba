import { useEffect, useState, type ComponentType } from 'react';

import { firstScreenReady } from '../services/firstScreen';
import { ErrorBoundary } from './ErrorBoundary';

/**
 * All that the first screen doesn't need comes in one piece: pages, sheets and players. Two pieces would
 * bring all that they share into the start. The piece is loaded as soon as the first screen stands; from then
 * on everything opens without a network.
 */
type Parts = Record<string, ComponentType<any>>;

let parts: Parts | undefined;
let running: Promise<unknown> | undefined;
let download: () => Promise<Parts>;

/** The root names the parts: it alone knows them all. */
export function preloadComponents(from: typeof download) {
  download = from;
  firstScreenReady.then(load).catch(() => {});
}

const load = () =>
  (running ??= download().then(
    (loaded) => (parts = loaded),
    (failure) => {
      running = undefined;
      throw failure;
    },
  ));

type Wait = ComponentType<{ hasFailed: boolean; tryAgain: () => void }>;

/** Stands for a part until its code is there. A sheet, which shows nothing until then, can wait. */
export function lazyComponent<Part extends ComponentType<any>>(name: string, Wait?: Wait) {
  function LaterPart(props: object) {
    const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
    const isAwaited = state === 'loading';

    // After a failure each new showing of the part asks again.
    useEffect(() => {
      if (parts) return;
      let isGone = false;
      (Wait ? load() : firstScreenReady.then(load)).then(
        () => isGone || setState('ready'),
        () => isGone || setState('failed'),
      );
      return () => void (isGone = true);
    }, [props, isAwaited]);

    const Loaded = parts?.[name];
    if (Loaded) {
      const part = <Loaded {...props} />;
      // A sheet that can't be drawn stays away. A page says so itself.
      return Wait ? part : <ErrorBoundary of={props}>{part}</ErrorBoundary>;
    }
    return Wait && <Wait hasFailed={state === 'failed'} tryAgain={() => setState('loading')} />;
  }
  return LaterPart as ComponentType<any> as Part;
}
