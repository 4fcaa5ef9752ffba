import * as first from './FirstIcons';
import type { laterIcons } from './laterIcons';

const firstIcons = {
  home: first.HOME_TAB,
  profile: first.USER_AVATAR,
  VarnoTourney: first.VarnoTourney,
  store: first.STORE_ICON,
  fanzone: first.FAN_ZONE_ICON,
  menu: first.MENU_ICON,
  search: first.SEARCH,
  chatIcon: first.CHAT_ICON,
  notification: first.NOTIFICATION,
  back: first.BACK_ARROW,
  rightArrow: first.RIGHT_ARROW,
  leftArrow: first.LEFT_ARROW,
  closeCross: first.CLOSE_CROSS,
  playTour: first.PLAY_TOUR,
  varnoTourney: first.VARNO_TOURNEY,
  cristalBall: first.CRISTAL_BALL,
  like: first.LIKE_ICON,
  likeFilled: first.LIKE_ICON_FILLED,
  dislike: first.DISLIKE_ICON,
  dislikeFilled: first.DISLIKE_ICON_FILLED,
  hottake: first.HOTTAKE_ICON,
  hottakeFilled: first.HOTTAKE_ICON_FILLED,
  comment: first.COMMENT_ICON,
  forward: first.FORWARD,
  backward: first.BACKWARD,
  flag: first.FLAG_ICON,
  share: first.SHARE_ICON,
  dotMenu: first.DOT_MENU_ICON,
  verifiedBadge: first.BADGE_VERIFIED,
  playIcon: first.PLAY_ICON,
  logoutDoorIcon: first.LOGOUT_DOOR_ICON,
};

export type IconName = keyof typeof firstIcons | keyof typeof laterIcons;

/** Every icon of the app by the name under which screens ask for it; at first only those of the first screens. */
export const svgIcons: Partial<Record<IconName, string>> = firstIcons;

let announce = () => {};
export const iconsAreComplete = new Promise<void>((resolve) => (announce = resolve));

/** The later pages bring theirs along. */
export function completeIcons(icons: typeof laterIcons) {
  Object.assign(svgIcons, icons);
  announce();
}
