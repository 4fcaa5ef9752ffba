import { hideTicker, showTicker } from '../components/ticker/ticker';
import { navigationRef, pageInFront } from '../services/navigation';
import type { Dispatch } from '../store';

/** The live scores float over these pages, which begin with `ScoreCardPlaceHolder`, and over no other. */
const UNDER_THE_SCORES = [
  'HomePlate',
  'VarnoTourney',
  'PressBoxWidget',
  'PressBox',
  'SportsBook',
  'ZazarAzoveriz',
];

/** Shows or hides the scores, as the page in front wants them. */
export const tickerForPage = () =>
  UNDER_THE_SCORES.includes(navigationRef.getCurrentRoute()?.name ?? '')
    ? showTicker()
    : hideTicker();

let last: string | undefined;

/** Called at each step through the pages. The drawer, which is one, too, sees to itself. */
export function placeScores(dispatch: Dispatch) {
  const page = pageInFront();
  if (!page || page === last) return;
  last = page;
  dispatch(tickerForPage());
}
