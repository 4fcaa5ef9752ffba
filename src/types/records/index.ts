/** The records that the server, the store and the screens share. Fields are spelled as the server spells them. */

export type * from './id';
export type * from './account';
export type * from './people';
export type * from './sports';
export type * from './posts';
export type * from './zones';
export type * from './news';
export type * from './notifications';
