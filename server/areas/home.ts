/*
 * Serves the home feed to members and guests, and lets members make, fill and delete feeds of
 * their own. Those feeds live in `viewer.feeds`, each with its rows of accounts. The handlers that
 * change one find it through `feedOf`, while the home feed uses the accounts as a filter over the
 * shared `posts`.
 */
import { randomUUID } from 'node:crypto';

import { apiEndpoints } from '../../src/config/endpoints';
import type { Id } from '../../src/types/records';
import { memberRoutes, guestRoutes, pageOf, refuse, say } from '../http';
import { asPostcard, asRow, isListed, isOnHomePlate, seenPerson } from '../views';
import { posts, type Person } from '../world';

/** The feed of the home plate, and those that people put together from accounts of their choice. */

guestRoutes.post(
  apiEndpoints.listFeedv2,
  ({ feed, ...query }, viewer) => {
    // Guests, and requests whose feed isn't found, get no `accounts` and so no filter by author. A
    // feed with an empty list is another matter: the list still filters, and no post passes.
    const accounts = viewer?.feeds.find(({ _id }) => _id === feed)?.accounts;
    const shown = posts.filter(
      (post) =>
        isOnHomePlate(post) &&
        isListed(post, viewer) &&
        (!accounts || accounts.some(({ _id }) => _id === post.author)),
    );
    return { result: { data: pageOf(shown, query, asPostcard, viewer) } };
  },
  `${apiEndpoints.listFeed}-guest`,
);

/**
 * Returns the stored object and no copy, so callers can change the feed through it.
 */
const feedOf = (viewer: Person, feed: Id) =>
  viewer.feeds.find(({ _id }) => _id === feed) ?? refuse('This feed is gone.', 404);

memberRoutes.get(apiEndpoints.listCustomFeed, (_query, viewer) => ({ result: viewer.feeds }));

memberRoutes.post(apiEndpoints.newCustomFeed, ({ name }, viewer) => {
  if (!name?.trim()) refuse('Give your feed a name.');
  if (viewer.feeds.some((feed) => feed.name === name)) refuse('You have a feed of this name.');
  viewer.feeds.push({ _id: `feed-${randomUUID()}`, name, accounts: [] });
  return say('Your feed is ready.');
});

memberRoutes.post(apiEndpoints.deleteCustomFeed, ({ feed }, viewer) => {
  // `feedOf` refuses a missing feed before the splice. Otherwise `indexOf` would give -1, and the
  // last feed would go instead.
  viewer.feeds.splice(viewer.feeds.indexOf(feedOf(viewer, feed)), 1);
  return say('The feed has been deleted.');
});

memberRoutes.post(apiEndpoints.addCustomFeedUser, ({ feed, user }, viewer) => {
  const { name, accounts = [] } = feedOf(viewer, feed);
  const person = seenPerson(user, viewer);
  // Somebody who is in the feed already isn't put there twice, yet gets the same answer.
  if (!accounts.some(({ _id }) => _id === user)) accounts.push(asRow(person));
  return say(`${person.display_name} is in “${name}” now.`);
});

memberRoutes.post(apiEndpoints.removeUserCustomFeed, ({ feed, user }, viewer) => {
  const one = feedOf(viewer, feed);
  one.accounts = one.accounts?.filter(({ _id }) => _id !== user);
  return say('Taken out of the feed.');
});
