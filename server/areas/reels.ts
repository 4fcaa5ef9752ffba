/*
 * Serves short videos to members and guests, counts views, and ties videos to the shared reaction
 * and comment routes. `reelOf` is the finder handed to both `reactionsTo` and `commentRoutes`, so
 * a video is looked up in the same way for either.
 */
import { apiEndpoints } from '../../src/config/endpoints';
import type { OneVideo } from '../../src/types/requests';
import { guestRoutes, publicRoutes, pageOf } from '../http';
import { notify } from '../notify';
import { asVideo, personWith, reelsFor, seenReel } from '../views';
import type { Person } from '../world';
import { commentRoutes } from './comments';
import { reactionsTo } from './feed';

/** Short videos, and what people say to them. */

guestRoutes.post(
  apiEndpoints.varnoTVContent,
  (query, viewer) => ({ result: pageOf(reelsFor(viewer), query, asVideo, viewer) }),
  `${apiEndpoints.varnoTVContent}guest-videos`,
);

/** From the chosen one on, once round. */
guestRoutes.post(apiEndpoints.varnoTVDetails, ({ varnoTv, ...query }, viewer) => {
  const reels = reelsFor(viewer);
  // Found by identity, so `reelsFor` and `seenReel` must give the same objects. With reels a, b,
  // c, d and c chosen, the index is 2 and the round is c, d, a, b.
  const chosen = reels.indexOf(seenReel(varnoTv, viewer));
  const round = [...reels.slice(chosen), ...reels.slice(0, chosen)];
  return { resultArray: pageOf(round, query, asVideo, viewer) };
});

// Counts calls and not people: the same viewer calling twice adds two.
publicRoutes.post(apiEndpoints.addViewer, ({ varnotvId }, viewer) => {
  seenReel(varnotvId, viewer).views += 1;
});

const reelOf = ({ varnoTv }: OneVideo, viewer?: Person) => seenReel(varnoTv, viewer);

// With two addresses each there are no lists of who reacted, and without a teller a like sends no
// notification from here.
reactionsTo(
  {
    like: [apiEndpoints.likeReel, apiEndpoints.unlikeReel],
    dislike: [apiEndpoints.dislikeReel, apiEndpoints.undoDislikeReel],
  },
  reelOf,
);

commentRoutes<OneVideo>(
  {
    list: apiEndpoints.listCommentAPIVarnoTV,
    add: apiEndpoints.addNewCommentAPIVarnoTV,
    reply: apiEndpoints.addNewReplyAPIVarnoTV,
    remove: apiEndpoints.deleteCommentVarnoTV,
  },
  reelOf,
  ({ author }, { _id }, viewer) => void notify(personWith(author), 'videoComment', viewer, _id),
);
