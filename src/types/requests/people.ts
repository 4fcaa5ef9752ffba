import type { Id, ProfilePermissions, UserProfile } from '../records';
import type { FilePart } from './files';
import type { PageOf, Result } from './lists';

export type OneUser = { user: Id };

/** A page of somebody's profile, with the areas that its owner shows to the viewer. */
export type OfProfile<Value> = Result<Value> & { permission: ProfilePermissions };

/** The edited fields. An empty picture removes the one that stands. */
export type ProfileEdit = Partial<
  Omit<UserProfile, '_id' | 'username' | 'role' | 'picture' | 'cover_photo'>
> & { profile?: ''; cover?: '' };

/** Travels as a multipart form. */
export type ProfilePicture = { profile: FilePart } | { cover_image: FilePart };

export type AccountSearch = PageOf & { role: 'team' | 'celebrity'; keyword: string };
