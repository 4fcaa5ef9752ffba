import { FeedMediaFullView } from './FeedMediaFullView';

export const feedPages = {
  FeedMediaFullView,
};
