/*
 * Assembles the whole sample world in memory. The order follows what each step needs: people and
 * news come first, then zones, then the posts that refer to them, and the comments once the posts
 * exist. Maya’s notifications come last, because they look up people and zones and add an
 * invitation to the finished world. The other functions turn short sketches, which name users and
 * teams by user name and code, into full records with ids.
 */
import type { Id } from '../../src/types/records';
import type { Person, Post, World, Zone } from '../world';
import { makeAthletics, makeEntries, makeTasks } from './albums';
import { seededRandom } from './seededRandom';
import { makePeople } from './makePeople';
import { makePosts, makeComments, makeZonePosts, minutesAgo } from './makePosts';
import { moreNews } from './moreNews';
import { news } from './news';
import { happened, notificationOf, requestId, type NotificationKind } from './notifications';
import { makeReels } from './reels';
import { teams } from './teams';
import { sketches as zoneSketches, type ZoneSketch } from './zones';

/** The sample world at its start. Times are told from now, all else is always the same. */
export function makeWorld(): World {
  const people = makePeople();
  const newsItems = makeNews();
  const zones = makeZones(people);
  const ownPosts = makePosts(people, newsItems);
  const zonePosts = makeZonePosts(zones, people);
  const reels = makeReels();
  const world = {
    people,
    posts: [...ownPosts, ...zonePosts].sort(newestFirst),
    reels,
    news: newsItems,
    zones,
    allComments: [
      ...makeComments(people, 5, ownPosts.filter(isTalkedAbout)),
      ...makeComments(people, 8, zonePosts.filter(isTalkedAbout)),
      ...makeComments(people, 23, reels),
    ],
    invitations: [],
    entries: makeEntries(),
    athletics: makeAthletics(),
    tasks: makeTasks(),
  };
  tellMaya(world);
  return world;
}

/**
 * Compares the times as text, which is right as long as all of them are written in the same ISO
 * form.
 */
const newestFirst = (one: Post, other: Post) => other.createdAt.localeCompare(one.createdAt);

const isTalkedAbout = ({ crowd, partOf }: Post) => !crowd && !partOf;

/**
 * The fixed news keep their order in front, the others follow shuffled. The index runs through
 * both: the first item is 25 minutes old, the second 75, the third 125.
 */
const makeNews = (): World['news'] =>
  [...news, ...seededRandom(17).shuffled(moreNews)].map(
    ({ team: code, picture, title, content }, index) => {
      const team = teams.find((one) => one.code === code);
      if (!team) throw new Error(`There is no team ${code}.`);
      // Without a picture the image stays empty instead of becoming a path to nowhere.
      const image = picture && `/media/${picture}.jpg`;
      return {
        _id: `news-${index < news.length ? code.toLowerCase() : index}`,
        title,
        content,
        game: team.league,
        image,
        thumbnail_image: image,
        original_source: 'Field Level Media',
        time_ago: minutesAgo(25 + index * 50),
        team: code,
        league: team.league,
      };
    },
  );

/** Public zones get more followers from the stands. */
function makeZones(people: World['people']): Zone[] {
  const { happens } = seededRandom(9);
  return zoneSketches.map((sketch) => {
    const zone = makeZone(sketch, people);
    // The draw stands last, so it happens just for those who pass the other tests. Giving a fan a
    // picture or making a zone private therefore shifts the draws that follow.
    const fromTheStands = people.filter(
      ({ role, picture }) => role === 'user' && !picture && !sketch.isPrivate && happens(0.4),
    );
    return { ...zone, followers: [...zone.followers, ...fromTheStands.map(({ _id }) => _id)] };
  });
}

/**
 * “maya theo” becomes user-maya and user-theo, the form newPerson gives to ids. The filter drops
 * the empty string that split leaves, so no names make an empty list. Nobody checks that the users
 * exist.
 */
const ids = (usernames = '') =>
  usernames
    .split(' ')
    .filter(Boolean)
    .map((username) => `user-${username}`);

/**
 * An owner or team that isn’t found raises no error; its fields stay undefined. If there is a
 * team, its league wins over the one in the sketch.
 */
export function makeZone(sketch: ZoneSketch, people: World['people']): Zone {
  const owner = people.find(({ username }) => username === sketch.owner);
  const team = teams.find(({ code }) => code === sketch.team);
  return {
    _id: sketch._id,
    name: sketch.name,
    description: sketch.description,
    privacy: sketch.isPrivate ? 'Private' : 'Public',
    cover_picture: `/media/covers/${sketch.cover}.jpg`,
    is_official: owner?.role === 'zazarazoveriz',
    league: team?.league ?? sketch.league,
    channel_name: team?.fullName,
    channel_id: team?.globalId,
    owner_id: owner?._id,
    owner_uname: owner?.username,
    followers: ids(sketch.with),
    follow_requests: ids(sketch.asking),
    favouriteOf: new Set(ids(sketch.favouriteOf)),
    reports: [],
  };
}

/** The first five of her notifications are new to maya. */
function tellMaya({ people, zones, invitations }: World) {
  const named = (name: string) => people.find(({ username }) => username === name) as Person;
  const maya = named('maya');
  // Has to be set before the notifications are made, as `viewed` reads it: those at index 0 to 4
  // are new, the rest seen.
  maya.unseen = 5;
  maya.notifications = happened.map(([minutes, kind, username, what], index) => {
    const by = named(username);
    const zone = zones.find(({ _id }) => _id === what);
    const contexts: Partial<Record<NotificationKind, Id>> = {
      zoneInvitation: 'invitation-1',
      zoneRequest: requestId(what, by._id),
    };
    return {
      ...notificationOf(kind, by, contexts[kind] ?? what, zone, minutesAgo(minutes)),
      _id: `notification-${index + 1}`,
      viewed: index >= maya.unseen,
    };
  });

  const socks = zones.find(({ _id }) => _id === 'zone-lucky-socks') as Zone;
  // Adds to the world’s own list. The id must be the one that the zoneInvitation context above
  // refers to.
  invitations.push({
    _id: 'invitation-1',
    zone_id: socks._id,
    from_id: named('amina')._id,
    status: 'Pending',
    to: maya._id,
  });
}
