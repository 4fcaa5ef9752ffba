/** Whether, where and how tall the ticker of live scores floats. */
export type ScoreTickerState = {
  visibility: boolean;
  /** Below the top inset. */
  marginTop: number;
  height: number;
};

type TickerPlace = [visibility: boolean, marginTop: number, height: number];
type TickerAction = { type: 'TOGGLE_SCORE_TICKER'; value: TickerPlace };

export const toggleScoreCardTicker = (value: TickerPlace) =>
  ({ type: 'TOGGLE_SCORE_TICKER', value }) satisfies TickerAction;

const hidden: ScoreTickerState = { visibility: false, marginTop: 0, height: 0 };

export function scoreCardTickerReducer(ticker = hidden, action: TickerAction): ScoreTickerState {
  if (action.type !== 'TOGGLE_SCORE_TICKER') return ticker;
  const [visibility, marginTop, height] = action.value;
  return { visibility, marginTop, height };
}
