/*
 * Ties page names to the screens that draw them; `PressBoxWidget` stands under two names.
 */
import { PressBoxWidget } from './PressBoxWidget';
import { SportsBook } from './SportsBook';
import { LiveMatchTracker } from './LiveMatchTracker';
import { VarnoTourney } from './VarnoTourney';

export const webPages = {
  PressBox: PressBoxWidget,
  SportsBook,
  LiveMatchTracker,
  VarnoTourney,
  PressBoxWidget,
};
