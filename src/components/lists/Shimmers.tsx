import { FANZONE_IMAGE_CELL_HEIGHT } from '../../theme/constants';
import { Dimension } from '../../theme/designFrame';
import { bar, disc, grey, lowered, menuDots, repeated, shimmer, type Shape } from './firstShimmers';

/** The skeletons of all pages but the first. */

const { width: W, height: H } = Dimension;

// Posts

export const FanzoneDetailsShimmer = shimmer(
  [
    bar(0, 0, W, 150, 0),
    bar(0, 160, W / 2, 50, 0),
    bar(W / 2 + 10, 160, W / 2 - 10, 50, 0),
    ...[disc(31, 31, 15), ...menuDots].map(lowered(210)),
    bar(58, 230, 140, 10, 2),
    bar(58, 245, 140, 10, 2),
    bar(-1, 270, W, 280, 2),
  ],
  grey,
);

// Grids of two columns

const CARD = W / 2 - 30;
export const FavPlayerShimmer = shimmer(
  repeated(3, CARD + 43, [bar(10, 0, CARD, CARD, 10), bar(W / 2, 0, CARD, CARD, 10)]),
);

const PICTURE = CARD / 1.5;
const album = (rows: number) => [
  bar(0, 0, W - 30, 40, 10),
  ...repeated(rows, PICTURE + 40, [
    bar(10, 50, CARD, PICTURE, 10),
    bar(W / 2 - 10, 50, CARD, PICTURE, 10),
  ]),
];
export const TrophyRoomShimmer = shimmer(repeated(3, 2 * PICTURE + 180, album(2)));
export const TrophyGalleryShimmer = shimmer(album(6));

const COVER = FANZONE_IMAGE_CELL_HEIGHT;
const zone = (left: number) => [bar(left, 0, W / 2 - 20, COVER, 6), bar(left, COVER + 9, W / 4, 8)];
export const ZonesShimmer = shimmer(
  repeated(6, COVER + 63, [...zone(5), ...zone(W / 2 - 5)]),
  grey,
);

const square = (left: number, top: number) => bar(left, top, W / 2 - 20, W / 2 - 20, 10);

export const GalleryShimmer = shimmer(
  repeated(6, W / 2 - 10, [square(5, 5), square(W / 2 - 5, 5)]),
  grey,
);

/** The first three of a gallery, side by side. */
const THIRD = (W - 45) / 3;
export const MediaStripShimmer = shimmer(
  [0, 1, 2].map((index) => bar(15 + index * (THIRD + 7.5), 0, THIRD, THIRD, 10)),
  { ...grey, height: THIRD },
);

export const VarnoTvShimmer = shimmer(
  [
    square(5, 5),
    square(W / 2 - 5, 5),
    square(5, W / 2 - 5),
    square(5, W - 15),
    { ...square(W / 2 - 5, W / 2 - 5), height: W / 2 + W / 4 },
  ],
  grey,
);

// Lists

export const NotificationShimmer = shimmer(
  repeated(10, 61, [disc(40, 30, 20), bar(70, 17, W - 90, 6, 3), bar(70, 37, 82, 6, 3)]),
  { base: '#d8d5d5', highlight: '#fffafa' },
);

export const CommentShimmer = shimmer(
  repeated(10, 92, [
    disc(28, 28, 13),
    bar(51, 18, 120, 8, 3),
    bar(51, 38, W - 90, 8, 3),
    bar(51, 58, 90, 8, 3),
  ]),
);

/** Pictures and names where `Row` has them, with the buttons at its end. */
const people = (nameWidth: number, ...buttons: Shape[]) =>
  repeated(10, 58, [disc(40, 29, 20), bar(72, 21, nameWidth, 16), ...buttons]);
const button = (left: number, width: number) => bar(left, 15, width, 28, 14);

export const FavTeamShimmer = shimmer(people(W / 2));
export const LockerRoomTeammates = shimmer(people(W / 2));
export const LockerRoomSendRequest = shimmer(people(W / 3, button(W - 130, 110)));
export const LockerRoomRecivedRequest = shimmer(
  people(W / 5, button(W - 160, 64), button(W - 84, 64)),
);

// Forms

export const ProfileEditShimmer = shimmer([
  bar(0, 0, W, H / 4.7, 0),
  ...repeated(8, 80, [bar(20, H / 4.7 + 50, W - 40, 60, 10)]),
]);
