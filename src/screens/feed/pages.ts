/*
 * Gathers two feed components in one object, under their own names.
 */
import { FeedExpanded } from './FeedExpanded';
import { FeedMediaFullView } from './FeedMediaFullView';

export const feedPages = {
  FeedExpanded,
  FeedMediaFullView,
};
