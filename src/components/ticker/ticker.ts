import { toggleScoreCardTicker } from '../../store/scoreCardTicker';
import { SCORE_TICKER_HEIGHT, SCORE_TICKER_TOP_MARGIN } from '../../theme/constants';

export const showTicker = () =>
  toggleScoreCardTicker([true, SCORE_TICKER_TOP_MARGIN, SCORE_TICKER_HEIGHT]);
export const hideTicker = () => toggleScoreCardTicker([false, SCORE_TICKER_TOP_MARGIN, 0]);
