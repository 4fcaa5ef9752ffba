import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { onReturnToApp } from '../../platform/appState';
import { onReconnect } from '../../platform/network';
import { Picture } from '../../platform/picture';
import { useStore } from '../../store/hooks';
import { SCORE_TICKER_HEIGHT } from '../../theme/constants';
import { Images } from '../../theme/images';
import { useFirstScreenReady } from '../useFirstScreenReady';
import type { WebAddress } from '../useSiteAddress';
import { WebFrame, type WebFrameHandle } from '../WebFrame';

/**
 * The strip of live scores that floats below the header. One page serves the whole app: hidden, it
 * takes no room and no touches, but stays loaded.
 */
export function ScoreCardTicker({ webUrl }: { webUrl: WebAddress }) {
  const isShown = useStore(({ scoreCardTicker }) => scoreCardTicker.visibility);
  const height = useStore(({ scoreCardTicker }) => scoreCardTicker.height);
  const changes = useStore(({ scoreCardTicker }) => scoreCardTicker.favouriteChanges);
  const page = useRef<WebFrameHandle>(null);
  const [returns, setReturns] = useState(0);
  const isDue = useFirstScreenReady();

  useEffect(() => onReturnToApp(() => setReturns((count) => count + 1)), []);
  useEffect(() => onReconnect(() => page.current?.reload()), []);

  // Once, as it appears: later it would take the focus from a field that is being typed in.
  const takesFocus = isDue && isShown;
  useEffect(() => {
    if (takesFocus) page.current?.focus();
  }, [takesFocus]);

  return (
    <View style={isShown ? [styles.strip, { height }] : styles.hidden}>
      {isDue && (
        <>
          <Picture source={Images.main.sponsorBanner} style={styles.banner} />
          <WebFrame
            key={`${returns} ${changes}`}
            ref={page}
            url={webUrl}
            title="Live scores"
            scrolls={false}
          />
        </>
      )}
    </View>
  );
}

/** Keeps the ticker's room at the top of a page that shows it, and is seen until the scores are there. */
export const ScoreCardPlaceHolder = () => (
  <Picture source={Images.main.scoreCardPlaceHolder} style={styles.placeHolder} />
);

const styles = StyleSheet.create({
  strip: { borderTopWidth: 0.5, borderBottomWidth: 1, borderColor: '#E8E8E8' },
  hidden: { display: 'none' },
  banner: { width: '100%', height: 40 },
  placeHolder: { width: '100%', height: SCORE_TICKER_HEIGHT },
});
