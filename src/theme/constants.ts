import { Platform } from 'react-native';

import { widgetBaseURL } from '../config/endpoints';
import { GETSTARTED_VIDEO, SHARE_APP_LINK } from '../config/settings';
import type { CustomFeed } from '../types/records';
import { Dimension } from './designFrame';

export { GETSTARTED_VIDEO };
export const shareAppLink = SHARE_APP_LINK;

/** The score ticker floats this far below the top inset, and is so high while it shows. */
export const SCORE_TICKER_TOP_MARGIN = Platform.OS === 'ios' ? 44 : 56;
export const SCORE_TICKER_HEIGHT = 176;

export const HOME_PAGE_FETCH_COUNT = 8;
export const FEED_IMAGE_WIDTH = 300;
export const FEED_IMAGE_HEIGHT = 300;
export const FANZONE_IMAGE_CELL_HEIGHT = Dimension.width / 4;

export const ImagePickerOptions = { cropping: false, compressImageQuality: 0.8 };

/** New items fade in and moved ones glide. */
export const LockerRoomLayoutAnimation = {
  duration: 500,
  create: { type: 'easeInEaseOut', property: 'opacity' },
  update: { type: 'easeInEaseOut', property: 'opacity' },
} as const;

/** A post is shared as one text: this message, the address and the post's id. */
export const ShareMessage = { Title: 'Post', message: '  ', url: `${widgetBaseURL}post/` };

// How the home plate's sheets start

export const postOptions = {
  title: '',
  postcard: '',
  postedUserId: '',
  visible: false,
  ownPost: false,
  type: 'normal',
};
export const actionSheet = { title: '', visible: false, type: 'sort' };
export const defaultCustomFeed: CustomFeed = { _id: '', name: 'Home Plate' };

/** How the phone vibrates while a call rings, in milliseconds. */
export const VIBRATION_PATTERN = [1000, 2000, 3000];

/** What may not stand in the name of a zone or a group. */
export const NAME_REJX = /[^a-zA-Z0-9 ]/g;

export const capitalizeFirstLetter = (text?: string | null) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';

export const getAcronym = (text: string) =>
  text
    .split(/\s/)
    .map((word) => word.charAt(0))
    .join('');

/** Drops the calls that come within `wait` milliseconds of the last one that went through. */
export function throttle<Args extends unknown[]>(action: (...args: Args) => void, wait: number) {
  let isResting = false;
  return (...args: Args) => {
    if (isResting) return;
    isResting = true;
    action(...args);
    setTimeout(() => (isResting = false), wait);
  };
}
