import { Strings } from '../../theme/strings';

export type PostOption = 'shareVia' | 'hide' | 'block' | 'report' | 'delete' | 'flagReported';

type Place = {
  ownPost: PostOption[];
  othersPost: PostOption[];
  /** In place of the home plate's question. */
  askBeforeDeleting?: string;
  /** What is said after a deletion, if anything. */
  deleted?: (message?: string) => string;
  notDeleted?: string;
  /** What the option to report a post is called, if not "Report". */
  report?: string;
  /** In place of the server's words. */
  reported?: string;
  /** When a report is refused, the server's words say why. */
  saysWhyNotReported?: boolean;
  /** While the photos and videos of a new post go out, in place of how many have. */
  uploading?: string;
  /** Everybody may see who reported a post: a flag under it tells, in place of the share button. */
  hasFlag?: boolean;
};

const zone: Place = {
  ownPost: ['flagReported', 'delete'],
  othersPost: ['report'],
  report: Strings.homeplateStrings.reportPost,
  deleted: () => 'Post deleted successfully.',
  notDeleted: 'Failed to delete post',
  reported: 'Postcard has been reported successfully',
  saysWhyNotReported: true,
  hasFlag: true,
};

/** What can be done with a post, and what is said about it, differs from place to place. */
const postPlaces = {
  home: {
    ownPost: ['shareVia', 'delete', 'flagReported'],
    othersPost: ['shareVia', 'hide', 'block', 'report'],
  },
  lockerRoom: {
    ownPost: ['shareVia', 'delete', 'flagReported'],
    othersPost: ['shareVia', 'hide', 'block', 'report'],
    deleted: (message = 'Post deleted successfully') => message,
  },
  /** A page of its own. */
  single: {
    ownPost: ['shareVia', 'delete', 'flagReported'],
    othersPost: ['shareVia', 'block', 'report'],
    askBeforeDeleting: 'Are you sure you want to delete?',
    deleted: () => 'Post deleted successfully',
    notDeleted: 'Unfortunately post could not be deleted',
  },
  zone,
  official: { ...zone, uploading: 'Post Creation in progress...' },
} satisfies Record<string, Place>;

export type PostPlace = keyof typeof postPlaces;
export const placeOf = (name: PostPlace): Place => postPlaces[name];
