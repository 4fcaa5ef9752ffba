import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { toggleScoreCardTicker } from '../store/scoreCardTicker';
import { SCORE_TICKER_HEIGHT, SCORE_TICKER_TOP_MARGIN } from '../theme/constants';

export const showTicker = () =>
  toggleScoreCardTicker([true, SCORE_TICKER_TOP_MARGIN, SCORE_TICKER_HEIGHT]);

/** Shows the score ticker whenever the page comes to the front. It begins with `ScoreCardPlaceHolder`. */
export function useShownTicker() {
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(() => {
      const show = () => dispatch(showTicker());
      show();
      // A page that opens is told so before the one it covers, which may hide the ticker as it leaves.
      const again = setTimeout(show, 10);
      return () => clearTimeout(again);
    }, [dispatch]),
  );
}
