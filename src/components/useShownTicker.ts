import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { toggleScoreCardTicker } from '../store/scoreCardTicker';
import { SCORE_TICKER_HEIGHT, SCORE_TICKER_TOP_MARGIN } from '../theme/constants';

/** Shows the score ticker whenever the page comes to the front. It begins with `ScoreCardPlaceHolder`. */
export function useShownTicker() {
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(() => {
      const show = () =>
        dispatch(toggleScoreCardTicker([true, SCORE_TICKER_TOP_MARGIN, SCORE_TICKER_HEIGHT]));
      show();
      // A page that opens is told so before the one it covers, which may hide the ticker as it leaves.
      const again = setTimeout(show, 10);
      return () => clearTimeout(again);
    }, [dispatch]),
  );
}
