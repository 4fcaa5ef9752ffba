import { Platform } from 'react-native';

import { widgetBaseURL } from '../config/endpoints';
import { Dimension } from './designFrame';

/** The score ticker floats this far below the top inset, and is so high while it shows. */
export const SCORE_TICKER_TOP_MARGIN = Platform.OS === 'ios' ? 44 : 56;
export const SCORE_TICKER_HEIGHT = 176;

export const HOME_PAGE_FETCH_COUNT = 8;
export const FANZONE_IMAGE_CELL_HEIGHT = Dimension.width / 4;

export const ImagePickerOptions = { cropping: false, compressImageQuality: 0.8 };

/** New items fade in and moved ones glide. Kept because it belongs to the app's motions: no page moves so. */
export const LockerRoomLayoutAnimation = {
  duration: 500,
  create: { type: 'easeInEaseOut', property: 'opacity' },
  update: { type: 'easeInEaseOut', property: 'opacity' },
} as const;

/** A post is shared as one text: this message, the address and the post's id. */
export const ShareMessage = { message: '  ', url: `${widgetBaseURL}post/` };

/** How the phone vibrates while a call rings, in milliseconds: a wait, the vibration, a rest. */
export const VIBRATION_PATTERN: [number, number, number] = [1000, 2000, 3000];

/** Some forms let only letters, digits and blanks into a name. */
export const NAME_REJX = /[^a-zA-Z0-9 ]/g;

/** Others keep out dingbats, signs of a font's own, and emoji: not every phone can draw them. */
export const ODD_SIGNS = /[\u2700-\u27bf\ue000-\uf8ff\u{10000}-\u{10ffff}]/gu;
