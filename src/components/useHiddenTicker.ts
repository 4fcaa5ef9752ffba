import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { toggleScoreCardTicker } from '../store/scoreCardTicker';
import { SCORE_TICKER_TOP_MARGIN } from '../theme/constants';

export const hideTicker = (pageName?: string) =>
  toggleScoreCardTicker([false, SCORE_TICKER_TOP_MARGIN, 0, pageName]);

/** Keeps the score ticker away from a page, whenever the page comes to the front. */
export function useHiddenTicker(pageName?: string) {
  const dispatch = useDispatch();
  useFocusEffect(useCallback(() => void dispatch(hideTicker(pageName)), [dispatch, pageName]));
}
