import { hideTicker, showTicker } from '../components/ticker/ticker';
import { navigationRef } from '../services/navigation';
import type { Dispatch } from '../store';

/** The live scores float over these pages, which begin with `ScoreCardPlaceHolder`, and over no other. */
const UNDER_THE_SCORES = ['HomePlate', 'VarnoTourney', 'PressBoxWidget', 'PressBox', 'SportsBook'];

let last: string | undefined;

/** Shows or hides the scores when another page has come to the front. */
export function placeScores(dispatch: Dispatch) {
  const page = navigationRef.getCurrentRoute();
  if (!page || page.key === last) return;
  last = page.key;
  dispatch(UNDER_THE_SCORES.includes(page.name) ? showTicker() : hideTicker());
}
