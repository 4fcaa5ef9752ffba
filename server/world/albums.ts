/*
 * Builds the starting contents of the trophy rooms, the athletic feats and the bucket lists as
 * plain rows, each with the id of its owner. The hand-written table and the short lists inside the
 * functions are the only source: no clock and no random number is used, so each call gives the
 * same ids and texts. Each call also makes new objects and arrays, so a change to a returned row
 * does not reach the table or a later call. Only types come from `../world`, because that module
 * runs `makeWorld` while it loads and its lists do not exist until that call is over.
 */
import type { AthleticsEntry, BucketListTask, Id } from '../../src/types/records';
import type { AlbumType } from '../../src/types/requests';
import type { Entry } from '../world';

/**
 * What people keep in their trophy rooms, by album and newest first: a title, what there is to say
 * about it, and one to four pictures, named as in `media`.
 */
type Sketch = [title: string, description: string, pictures: string];

/**
 * The outer key becomes part of the owner's id, so `theo` must match a person whose id is
 * `user-theo`. Position matters too: ids are numbered from the top of each album, so a sketch put
 * in front renumbers those below it. Put exactly one space between pictures, since a second one
 * would yield an empty name and the address `/media/.jpg`. Albums may be left out, and a person
 * without a key here gets no entries.
 */
const albums: Record<string, { [album in AlbumType]?: Sketch[] }> = {
  maya: {
    // Hall of fame
    1: [
      [
        'Office league champions',
        'Eleven people from accounting, one ball, and a cup that is bigger than our trophy cabinet. We don’t have a trophy cabinet.\n\nMy part in it: forty-one minutes on the bench and one very good speech.',
        'photos/trophy photos/tip-off photos/selfie',
      ],
      [
        'The half-court shot',
        'Halftime, one try, eighteen thousand people. It went in. They gave me a year of free car washes. I don’t have a car.',
        'photos/hoop-sunset covers/arena-court',
      ],
      [
        'On the big screen, twice',
        'Once while eating. We don’t talk about that one.',
        'photos/scoreboard photos/foam-finger',
      ],
      [
        'Loudest in section 110',
        'Measured by the usher, who asked me to stop.',
        'covers/crowd-lights',
      ],
      [
        'Caught it. With the hat.',
        'Thirty years of going to games, and the ball comes to the one seat where I’m sitting. The hat is in the washing machine. The ball is not for sale.',
        'photos/first-glove photos/diamond-dusk photos/caps-wall',
      ],
    ],
    // Family
    2: [
      [
        'Biscuit makes the team',
        'Left tackle. Hasn’t let anybody through since he was a puppy, above all not the mailman.',
        'photos/dog-jersey photos/football-grass',
      ],
      [
        'My niece’s first season',
        'They lost every game. She asked whether next year has more games.',
        'photos/kids news/training photos/first-glove',
      ],
      ['Grandma’s hot dogs', 'Lot C, since 1988. She has never seen a kickoff.', 'photos/tailgate'],
      [
        'Overtime at Uncle Ray’s',
        'Four hours, nine people, one couch. The couch didn’t make it.',
        'photos/watch-party',
      ],
    ],
    // GOATs
    3: [
      ['Number 14', 'He signed it, I framed it, and my mother washed it.', 'photos/jersey-hanger'],
      [
        'The dunk of ’19',
        'I was there when the rim shook. So did my phone, which is why I own no better picture of it.',
        'photos/dunk',
      ],
      [
        'Holloway, 52',
        'Linebacker on Sundays, baker on Mondays. Ask him about his sourdough and bring time.',
        'photos/locker news/press-room',
      ],
      [
        'The kicker nobody knew',
        'From 52 yards, in the wind. Now we all know him.',
        'photos/field-goal',
      ],
      ['Thirty-eight saves', 'And then he carried his own bag to the bus.', 'photos/goalie'],
      [
        'She threw the perfect game',
        'Twenty-seven up, twenty-seven down. I didn’t dare to go to the bathroom from the fourth inning on.',
        'news/pitcher photos/scoreboard',
      ],
      ['The quiet captain', 'Never raised his voice. Never had to.', 'photos/rink'],
      [
        'The quarterback who waved back',
        'Row C, seat 22. It was me he meant. Probably.',
        'news/quarterback',
      ],
      ['Home run number 600', 'You could tell by the sound.', 'photos/bat-swing'],
      [
        'The tuba player',
        'Rain, snow, double overtime. He has missed nothing.',
        'photos/marching-band',
      ],
      ['Barney the mascot', 'Twelve years in that suit. In August, too.', 'news/mascot'],
      [
        'The coach who drew this',
        'Nobody understood it. It worked.',
        'photos/play-board news/tunnel',
      ],
    ],
  },
  theo: {
    1: [
      [
        'Icing, explained 100 times',
        'Number one hundred said: “So it’s like offside?” I’m starting over.',
        'photos/puck-ice photos/rink',
      ],
    ],
    4: [
      [
        'The night the glass held',
        'I ducked. It held. We’ve been close ever since.',
        'photos/rink covers/rink-wide photos/goalie',
      ],
      [
        'Two in a row',
        'The second one bounced off his back. Ask him: it was planned.',
        'news/hockey-goal',
      ],
    ],
  },
  walt: {
    1: [
      [
        'Sixty seasons in pencil',
        'Every game since 1963. Two pencils a year, one eraser in all.',
        'photos/ticket-stubs covers/ballpark-day',
      ],
    ],
    2: [
      [
        'Her first glove',
        'She slept with it under the pillow. So did her mother, and it’s the same glove.',
        'photos/first-glove photos/kids',
      ],
    ],
  },
  // For her teammates only.
  quinn: { 4: [['Nothing to see here', 'I told you.', 'photos/floodlights']] },
};

/**
 * The two outer steps flatten people and then albums into one list, so the order is newest first
 * within an album, not across the whole list. For example, the second sketch in Theo's album 4 has
 * index 1 and becomes `entry-theo-4-2`, owned by `user-theo`, with the single picture
 * `/media/news/hockey-goal.jpg`. `Object.entries` gives the keys as plain strings, hence the cast
 * of `album`.
 */
export const makeEntries = (): Entry[] =>
  Object.entries(albums).flatMap(([username, kept]) =>
    Object.entries(kept).flatMap(([album, sketches]) =>
      sketches.map(([title, description, pictures], index) => ({
        _id: `entry-${username}-${album}-${index + 1}`,
        owner: `user-${username}`,
        album: album as AlbumType,
        title,
        description,
        medias: pictures.split(' ').map((name) => ({ url: `/media/${name}.jpg` })),
      })),
    ),
  );

/**
 * Matches the rows of `athletics` and `tasks` in `World`. `Entry` needs no such wrapper, as it has
 * an owner already.
 */
type Owned<Row> = Row & { owner: Id };

/**
 * The id follows from the place in the list: "Free throws" at index 1 is `athletics-2`. Append new
 * pairs to keep the present ids.
 */
export const makeAthletics = (): Owned<AthleticsEntry>[] =>
  [
    ['Half marathon', 'Two hours and nineteen minutes. The tuba player overtook me.'],
    ['Free throws', 'Fourteen in a row, in a driveway, with a witness.'],
  ].map(([title, description], index) => ({
    _id: `athletics-${index + 1}`,
    owner: 'user-maya',
    title,
    description,
  }));

/**
 * `performed` holds the words "Yes" and "No", not a boolean, so a bare truth test would take both
 * for done. The done task is picked by position: index 2, "Catch a foul ball", becomes `task-3`
 * with "Yes". Moving tasks around means changing that number as well.
 */
export const makeTasks = (): Owned<BucketListTask>[] =>
  ['See a game seven', 'Sit in all 30 arenas', 'Catch a foul ball'].map((task, index) => ({
    _id: `task-${index + 1}`,
    owner: 'user-maya',
    task,
    performed: index === 2 ? 'Yes' : 'No',
  }));
