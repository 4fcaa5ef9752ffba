/** What requests send, and what replies hold under `data`, where more than one place names it. */

export type * from './lists';
export type * from './files';
export type * from './account';
export type * from './people';
export type * from './sports';
export type * from './posts';
export type * from './zones';
export type * from './news';
