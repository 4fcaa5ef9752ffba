import { useEffect, useState, type ComponentType } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { AnimatedButton } from '../components/AnimatedButton';
import { firstScreenStands } from '../services/firstScreen';
import { colors } from '../theme/colors';
import type { laterPages } from './laterPages';

type Pages = typeof laterPages;

let pages: Pages | undefined;
let download: Promise<Pages> | undefined;

/** All pages but the first come in one piece: what two pieces shared would be loaded at the start. */
function loadLaterPages() {
  download ??= import('./laterPages').then(
    (module) => (pages = module.laterPages),
    (failure) => {
      download = undefined;
      throw failure;
    },
  );
  return download;
}

// Without a network it is asked for again when a page is opened.
firstScreenStands.then(loadLaterPages).catch(() => {});

/** Stands for a page until its code is there. */
export function later<Name extends keyof Pages>(name: Name): ComponentType<any> {
  return function LaterPage(props: object) {
    const [state, setState] = useState<'loading' | 'ready' | 'failed'>(pages ? 'ready' : 'loading');

    useEffect(() => {
      if (state !== 'loading') return;
      let isGone = false;
      loadLaterPages().then(
        () => isGone || setState('ready'),
        () => isGone || setState('failed'),
      );
      return () => void (isGone = true);
    }, [state]);

    const Page = pages?.[name] as ComponentType | undefined;
    if (Page) return <Page {...props} />;
    return (
      <View style={styles.page}>
        {state === 'failed' ? (
          <AnimatedButton title="Try again" onPress={() => setState('loading')} />
        ) : (
          <ActivityIndicator size="large" color={colors.primary} />
        )}
      </View>
    );
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 40, backgroundColor: colors.white },
});
