import type { RelationsAction } from './relations';

/** Whether, where and how tall the ticker of live scores floats. */
export type ScoreTickerState = {
  visibility: boolean;
  /** Below the top inset. */
  marginTop: number;
  height: number;
  /** The ticker begins with the games of the favourites, so each change of them loads it again. */
  favouriteChanges: number;
};

type TickerPlace = [visibility: boolean, marginTop: number, height: number];
type TickerAction = { type: 'TOGGLE_SCORE_TICKER'; value: TickerPlace };

export const toggleScoreCardTicker = (value: TickerPlace) =>
  ({ type: 'TOGGLE_SCORE_TICKER', value }) satisfies TickerAction;

const hidden: ScoreTickerState = {
  visibility: false,
  marginTop: 0,
  height: 0,
  favouriteChanges: 0,
};

export function scoreCardTickerReducer(
  ticker = hidden,
  action: TickerAction | RelationsAction,
): ScoreTickerState {
  switch (action.type) {
    case 'TOGGLE_SCORE_TICKER': {
      const [visibility, marginTop, height] = action.value;
      return { ...ticker, visibility, marginTop, height };
    }
    case 'RELATION_CHANGED':
      return 'is_favourite' in action.flags
        ? { ...ticker, favouriteChanges: ticker.favouriteChanges + 1 }
        : ticker;
    default:
      return ticker;
  }
}
