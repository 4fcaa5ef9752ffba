/*
 * Turns a table of films into the list of reels, two for each film. `makeReels` walks the whole
 * table once for the first titles and once more for the second, then dates the joined list by
 * position. The view counts come from seeded dice, so they are the same at each call, while the
 * dates are reckoned by `minutesAgo`.
 */
import type { Id } from '../../src/types/records';
import type { Reel } from '../world';
import { seededRandom } from './seededRandom';
import { minutesAgo } from './makePosts';

/**
 * The short videos, named as in `media/reels`. Each film is shown twice, far apart, under another
 * title and with another still.
 */
type Sketch = {
  film: string;
  /**
   * Left out for upright films: `makeReels` then fills in `portrait`.
   */
  shape?: 'square' | 'landscape';
  /**
   * Needs two entries, though the type does not insist. With only one, the second round would take
   * apart `undefined` and throw; a third would not be read.
   */
  shown: [by: string, title: string][];
};

const sketches: Sketch[] = [
  {
    film: 'game-day',
    shown: [
      ['maya', 'He has been ready since Thursday'],
      ['hank', 'Our left tackle before his first coffee'],
    ],
  },
  {
    film: 'one-finger',
    shown: [
      ['kofi', 'Eight seconds on one finger. The other nine are jealous.'],
      ['deshawn', 'I told the under-9s it takes ten years. They asked for five.'],
    ],
  },
  {
    film: 'tailgate',
    shape: 'landscape',
    shown: [
      ['priya', 'Lot C, 9 a.m. Kick-off is at four.'],
      ['benny', 'The only warm-up I have ever finished'],
    ],
  },
  {
    film: 'goalie',
    shown: [
      ['theo', 'Thirty-eight saves, and one of them with his eyes open'],
      ['fiona', 'I knitted those pads. Well, I knitted during that game.'],
    ],
  },
  {
    film: 'champions',
    shown: [
      ['milo', 'CHAMPIONS!!! 🏆🐸'],
      [
        'walt',
        'Sixty-one seasons I have waited for this, so please let me hold it a little longer than the schedule says. My wife is watching. My wife’s sister is watching, too, and she said we would never see the day. Hello, Margaret.',
      ],
    ],
  },
  {
    film: 'bat-swing',
    shown: [
      ['yuki', 'あの音。もう一度。⚾️'],
      ['amina', 'Exit speed: 109. Launch angle: 28. Goosebumps: all of them.'],
    ],
  },
  {
    film: 'caps-wall',
    shape: 'square',
    shown: [
      ['amina', 'A tour of my savings'],
      ['lucia', 'Pick one. You can’t. Nobody can.'],
    ],
  },
  {
    film: 'field-goal',
    shown: [
      ['holloway', 'From 52 yards. I only held my breath.'],
      ['arjun', 'He makes this one 61 % of the time. He doesn’t know that.'],
    ],
  },
  {
    film: 'foam-finger',
    shown: [
      ['maximiliane', 'Yes, I took it to work'],
      ['dan', 'How to point at things'],
    ],
  },
  {
    film: 'stadium-night',
    shape: 'landscape',
    shown: [
      ['official', 'Lights on. Gates open at 6.'],
      ['omar', 'أجمل مكان في العالم'],
    ],
  },
  {
    film: 'kids',
    shown: [
      ['deshawn', 'Lost 14 to 2. Nobody told them.'],
      ['ruth', 'The loud reading group'],
    ],
  },
  {
    film: 'puck-ice',
    shape: 'square',
    shown: [
      ['fiona', 'Three ounces of trouble'],
      ['theo', 'What is icing? Part 1 of 14'],
    ],
  },
  {
    film: 'tip-off',
    shown: [
      ['kofi', 'Up!'],
      ['elena', 'My watch asked whether I was exercising'],
    ],
  },
  {
    film: 'marching-band',
    shape: 'landscape',
    shown: [
      ['lucia', 'Halftime belongs to the band'],
      ['rafa', 'Find the trombone that is late'],
    ],
  },
  {
    film: 'rink',
    shown: [
      ['theo', 'First row. I duck every time.'],
      ['callum', 'Number 19 has a plan'],
    ],
  },
  {
    film: 'first-glove',
    shown: [
      ['ruth', 'Her first glove. She slept with it under the pillow.'],
      ['walt', 'Mine is older than the league'],
    ],
  },
  {
    film: 'watch-party',
    shape: 'square',
    shown: [
      ['priya', 'Everybody sit exactly where you sat last week'],
      ['quinn', 'Nobody breathe'],
    ],
  },
  {
    film: 'hoop-sunset',
    shown: [
      ['elena', 'One more before dinner. Okay, ten more.'],
      ['milo', 'from downtown 🌇🏀'],
    ],
  },
  {
    film: 'helmet-bench',
    shape: 'square',
    shown: [
      ['hank', 'Rain delay. The helmet waits.'],
      ['sideline', 'The loneliest seat in the house'],
    ],
  },
  {
    film: 'selfie',
    shown: [
      ['iris', 'We said serious faces'],
      ['maya', 'Section 110, row C, seats 21 to 23'],
    ],
  },
];

export function makeReels(): Reel[] {
  // The dice are rolled in table order, so a film added or moved changes the numbers of those
  // after it.
  const { below } = seededRandom(17);
  const showing = (turn: 0 | 1) =>
    sketches.map(({ film, shape = 'portrait', shown }): Omit<Reel, 'createdAt'> => {
      const [by, title] = shown[turn];
      // Three digits from 100 to 999, times a power of ten from 1 to 10,000, so small and huge
      // counts are equally likely. Rolls of 250 and 2 give 350 * 100 = 35,000 views; a 6 for
      // `crowd` then gives 35,000 / 10 = 3,500.
      const views = (100 + below(900)) * 10 ** below(5);
      // The id is built from the film, so a film may stand in the table only once.
      // `notifications.ts` counts on `reel-game-day`.
      return {
        _id: `reel-${film}${turn ? '-again' : ''}`,
        author: `user-${by}` as Id,
        title,
        orientation: shape,
        output_video: `/media/reels/${film}/index.m3u8`,
        video_thumbnail: `/media/reels/${film}/still${turn ? 2 : ''}.jpg`,
        reactions: new Map(),
        views,
        crowd: Math.round(views / (4 + below(20))),
      };
    });
  // With twenty films, `game-day` gets 30 minutes and its repeat, at index 20, gets 4,030. The
  // first must stay above 22, the age of Hank's comment on it.
  return [...showing(0), ...showing(1)].map((reel, index) => ({
    ...reel,
    createdAt: minutesAgo(30 + index * 200),
  }));
}
