/*
 * Ties the page name `PollBanner` to the screen that draws it.
 */
import { PollBannerScreen } from './PollBannerScreen';

export const votePages = { PollBanner: PollBannerScreen };
