/** Whether, where and how tall the ticker of live scores floats, and which page asked for what. */
export type ScoreTickerState = {
  visibility: boolean;
  /** Below the top inset. */
  marginTop: number;
  height: number;
  pageName?: string;
  /** The page that opened the side drawer. */
  name: string;
};

type TickerPlace = [visibility: boolean, marginTop: number, height: number, pageName?: string];

type TickerAction =
  | { type: 'TOGGLE_SCORE_TICKER'; value: TickerPlace }
  | { type: 'PAGENAME_SCORE_TICKER'; value: string }
  | { type: 'CLEAR_PAGENAME_SCORE_TICKER'; value?: string };

export const toggleScoreCardTicker = (value: TickerPlace) =>
  ({ type: 'TOGGLE_SCORE_TICKER', value }) satisfies TickerAction;
export const setSelectedPageNameForScoreCard = (value: string) =>
  ({ type: 'PAGENAME_SCORE_TICKER', value }) satisfies TickerAction;
export const clearPageNameForScoreCard = (value?: string) =>
  ({ type: 'CLEAR_PAGENAME_SCORE_TICKER', value }) satisfies TickerAction;

const hidden: ScoreTickerState = {
  visibility: false,
  marginTop: 0,
  height: 0,
  pageName: '',
  name: '',
};

export function scoreCardTickerReducer(ticker = hidden, action: TickerAction): ScoreTickerState {
  switch (action.type) {
    case 'TOGGLE_SCORE_TICKER': {
      const [visibility, marginTop, height, pageName] = action.value;
      return { ...ticker, visibility, marginTop, height, pageName };
    }
    case 'PAGENAME_SCORE_TICKER':
      return { ...ticker, name: action.value };
    case 'CLEAR_PAGENAME_SCORE_TICKER':
      return { ...ticker, name: '' };
    default:
      return ticker;
  }
}
