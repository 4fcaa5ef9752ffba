/*
 * Holds the hand-written posts of the sample world as plain data: the shape of a sketch and one
 * array of them. Nothing runs here. The entries hang together, and with the other files, by
 * strings alone: a user name in `by`, a post's id in `shares`, a zone's id in `zone`. To the
 * compiler these are ordinary strings, so a misspelt one still builds. No sketch carries a time,
 * which leaves its place in the array as the only sign here of when it was written.
 */
import type { Postcard } from '../../src/types/records';

/**
 * What people posted, newest first, so that a post stands above the one it shares; `longTail.ts`
 * adds what came before. "@theo" mentions the person of that user name. Photos and clips are named as
 * in `media/photos` and `media/video`.
 */
export type PostSketch = Partial<Pick<Postcard, 'text' | 'location' | 'privacy'>> & {
  /** Only where something else refers to it. */
  id?: string;
  by: string;
  /**
   * One string for all the pictures, with a space between names and no folder or file ending.
   * `jersey-hanger ticket-stubs caps-wall foam-finger` stands for four photos, `trophy` for one. A
   * name therefore must not contain a space itself; its words are joined with hyphens. The same
   * photo may serve several posts, as `stadium-night` and `ticket-stubs` do.
   */
  photos?: string;
  /**
   * A single clip, unlike the list in `photos`. The two do not exclude each other: Kofi's post
   * about the couch has the photo `watch-party` and the clip `crowd`, so code that reads a sketch
   * has to cope with both at once. That clip's name has nothing to do with the field `crowd`,
   * which is a number.
   */
  video?: string;
  /** The text is the link. Its picture is one of `media/news`. */
  link?: { says: string; picture?: string };
  /**
   * The id of the post that this one passes on. The shared post may share another in turn: Iris
   * shares `post-skates`, which itself shares `post-dog`, so following the field once does not
   * always reach the end. Not every value is the `id` of a sketch in this array:
   * `post-puck-media-1` and `post-200` are not, and a check against these ids alone would wrongly
   * turn them down.
   */
  shares?: string;
  /**
   * The id of a news item, which a post refers to in place of another post. Benny's is the one
   * sketch that has it, with `news-stv`, so a change to how this field is handled shows up in his
   * post alone.
   */
  news?: string;
  /**
   * The id of the zone that the post belongs to, with its `zone-` in front, unlike the bare name
   * in `by`. The last two sketches have one; the others leave it out and so name no zone.
   * `zone-frostmere-choir` is also where `notifications.ts` has Maya let in, so the two spellings
   * must agree.
   */
  zone?: string;
  /** Reactions, comments and shares of people beyond the sample world. */
  crowd?: number;
};

/**
 * Order and ids both matter to `notifications.ts`. Its likes, shares and mentions name
 * `post-game-seven`, `post-stubs`, `post-skates`, `post-pretzel` and `post-hoop`, and their
 * minutes grow in the same order as the posts stand here: 3, 560, 1080, 1600, 3400. A post moved
 * up becomes newer and may end up younger than its own like. Texts differ on purpose-relevant
 * points: one holds HTML, some hold line breaks, and several are not in Latin letters. Quinn's is
 * the one private post, and the friendships in `people.ts` pair her with nobody.
 */
export const sketches: PostSketch[] = [
  { id: 'post-game-seven', by: 'maya', text: 'Game seven, here we come!' },
  {
    id: 'post-tip-off',
    by: 'kofi',
    text: 'Tip-off from the baseline. My watch asked whether I was exercising. I was sitting down. 💓',
    photos: 'tip-off',
    location: 'Neon Bay',
  },
  {
    by: 'walt',
    text: 'Sixty-one seasons and I still couldn’t tell you what a balk is. I nod when everybody else nods.',
  },
  {
    id: 'post-closet',
    by: 'amina',
    text: 'Cleaned out the closet today. Threw away nothing. Took pictures of everything.',
    photos: 'jersey-hanger ticket-stubs caps-wall foam-finger',
  },
  {
    by: 'omar',
    text: 'الليلة لا أحد ينام! من معنا حتى صافرة النهاية؟ 🏀🔥',
  },
  {
    id: 'post-cake',
    by: 'priya',
    text: 'Finally somebody explains it. @theo, I baked the cake.',
    shares: 'post-icing',
  },
  {
    by: 'sideline',
    text: 'https://sidelineweekly.varno.test/ice-driver-of-the-year',
    link: {
      says: 'He has driven 9,000 miles and never left the building: meet the resurfacer driver of the year',
      picture: 'hockey-goal',
    },
  },
  {
    id: 'post-icing',
    by: 'theo',
    text: 'For everyone who asked me at the party what icing is:\n\nYou stand behind the red line. You shoot the puck all the way down, past the other red line, and nobody touches it. The whistle blows. Everybody skates back. The players who did it are tired and may not leave the ice, which is the cruel part, and the reason why the coach is now the colour of the line.\n\nNo, it has nothing to do with cake.\n\nYes, I would like some cake.',
  },
  {
    id: 'post-dunk',
    by: 'deshawn',
    text: 'Filmed with one hand. The other one was hugging a stranger.',
    video: 'dunk',
  },
  {
    by: 'milo',
    text: '🐸🐸🐸🐸🐸 FROGS IN FIVE 🐸🐸🐸🐸🐸',
    photos: 'trophy',
  },
  {
    by: 'yuki',
    text: '延長十五回。声はもう出ないけど、となりのおじいさんと友だちになった。⚾️',
    photos: 'bat-swing',
  },
  {
    id: 'post-hank-sandwich',
    by: 'hank',
    text: 'Hot take: a hot dog is a sandwich, a sandwich is a taco, and the Bees’ bullpen is a picnic.',
  },
  {
    by: 'iris',
    text: 'I’d pay to see all three of them on the ice. @maya first.',
    shares: 'post-skates',
  },
  {
    by: 'holloway',
    text: 'Office hours: Sunday, 1 p.m. Bring a helmet.',
    photos: 'locker',
    location: 'Redwater',
  },
  {
    by: 'deshawn',
    text: 'Under-9s lost 14 to 2. At the end nobody knew the score but the parents. Orange slices were consumed, a snail was found, everyone wants to come back on Tuesday.',
    photos: 'kids',
  },
  {
    by: 'maximiliane',
    text: 'I only asked the stadium announcer where the bathrooms were. He had the microphone on.',
    photos: 'stadium-night',
    crowd: 12_345,
  },
  {
    by: 'arjun',
    text: 'https://numbers.varno.test/does-the-coin-know',
    link: { says: 'We looked at 4,096 coin tosses. The coin has no idea, either' },
  },
  {
    id: 'post-theo-rink',
    by: 'theo',
    text: 'First row, behind the glass. I duck every time. In nine years the glass has never needed my help.',
    photos: 'rink puck-ice',
  },
  {
    by: 'official',
    text: '<p><b>Gates open at 6</b><br/>The first 5,000 fans get a bobblehead of the other bobblehead. Parking: <a href="https://anchors.varno.test/parking">this page</a> knows more than we do.</p>',
    photos: 'stadium-night',
    location: 'Port Alder',
  },
  {
    by: 'elena',
    text: 'Вратарь сегодня стоял как стена. Стена с очень хорошей реакцией. 🧱🥅',
    photos: 'goalie',
  },
  {
    by: 'callum',
    text: 'The tuba weighs 28 pounds before the rain and 34 after. We played on. Somewhere in the second row is a very wet hero and it’s me.',
    photos: 'marching-band',
  },
  {
    by: 'kofi',
    text: 'The couch was new. The table was new. We’re old.',
    photos: 'watch-party',
    video: 'crowd',
  },
  {
    id: 'post-stubs',
    by: 'maya',
    text: 'Dad kept every stub since 1994. He also kept the parking tickets. “Same evening,” he says.',
    photos: 'ticket-stubs',
  },
  {
    by: 'benny',
    news: 'news-stv',
    text: 'It’s 4:10 a.m. here and I’ve woken the dog, the neighbours and the neighbours’ dog. Worth it, @hank.',
  },
  {
    by: 'fiona',
    text: 'Forty scarves knitted, three of them on television. The second from the left has a mistake in it. Don’t look.',
    photos: 'scarves',
  },
  {
    by: 'rafa',
    text: 'Mi abuela no entiende el fútbol americano, pero le grita al árbitro en el momento exacto. Siempre. 👵🏈',
  },
  {
    by: 'ruth',
    text: 'By day I tell people to be quiet. Last night, fourth quarter, third and long, I was the loudest person in Cedar Valley. A man in row G asked whether his books were overdue.',
  },
  {
    by: 'quinn',
    privacy: 'Private',
    text: 'For teammates only: I cried when the mascot retired. Tell no one.',
  },
  {
    by: 'dan',
    text: 'Run it again.',
    photos: 'play-board',
  },
  {
    by: 'kofi',
    text: 'Two courts, two towns, one very patient driver. Thank you, @amina.',
    photos: 'hoop-sunset tip-off',
  },
  {
    id: 'post-skates',
    by: 'theo',
    text: 'He can skate better than @maya. I said what I said.',
    shares: 'post-dog',
  },
  {
    id: 'post-dog',
    by: 'lucia',
    text: 'He has the jersey, the ball and the attitude. He doesn’t have the rules.',
    photos: 'dog-jersey',
  },
  {
    by: 'walt',
    text: 'Found my first glove. It still fits, if I don’t close the hand.',
    photos: 'first-glove',
  },
  {
    by: 'amina',
    text: 'The chance of that shot going in was 2.7 %. I checked it twice, then I hugged a stranger, and then I checked it again.',
  },
  {
    by: 'sideline',
    text: 'https://sidelineweekly.varno.test/mascots-ranked-by-handshake',
    link: { says: 'All 36 mascots, ranked by handshake', picture: 'mascot' },
  },
  {
    by: 'priya',
    text: 'Halftime shows, ranked:\n1. Dogs that catch things\n2. Marching band, dry\n3. Marching band, wet (sorry, @callum)\n4. T-shirt cannon\n5. The man who proposes',
  },
  {
    id: 'post-tailgate',
    by: 'hank',
    text: 'Some call it a parking lot. I call it lot C, the finest restaurant in Ironfield.',
    photos: 'tailgate football-grass',
    location: 'Ironfield',
  },
  {
    by: 'arjun',
    text: 'आज मीटिंग में मैंने “हाँ” कहा। किस बात पर, पता नहीं। स्कोर 3-3 था। 😬',
  },
  {
    id: 'post-pretzel',
    by: 'maya',
    text: 'To the person who held my place in the line for forty minutes and wanted nothing but a bite of my pretzel: I’d have given you the pretzel.',
  },
  {
    by: 'deshawn',
    text: 'A parent asked which position his daughter plays. Sir, she is eight. She plays near the ball.',
  },
  {
    by: 'omar',
    text: 'اشتريت قميصًا بالرقم 9 قبل أسبوع. باعوا اللاعب اليوم. أبحث عن أحد اسمه 9.',
  },
  {
    by: 'milo',
    text: 'My face paint doesn’t come off and I have a job interview tomorrow. At the bank. It’s green. Help.',
  },
  {
    by: 'iris',
    text: 'Clean sheet on Sunday! In fairness, their striker was at a wedding.',
  },
  {
    by: 'milo',
    text: 'It’s a cookie. I licked my phone to be sure.',
    shares: 'post-puck-media-1',
  },
  {
    by: 'holloway',
    text: 'Sourdough, day four. More patient than any coach I ever had.',
  },
  {
    by: 'yuki',
    text: '猫にユニフォームを着せた。三秒で退場。🐈',
  },
  {
    by: 'ruth',
    text: 'Somebody returned “How to Win at Everything” two years late. He paid the fine and said that the book is wrong.',
  },
  {
    by: 'theo',
    text: 'Three periods, two overtimes, one bathroom. Choose wisely.',
    location: 'Frostmere',
  },
  {
    by: 'fiona',
    text: 'Hail to the Goats, who were 22 points down and had the decency to make me miss my train.',
  },
  {
    by: 'benny',
    text: 'Time zones, a guide: your Sunday afternoon is my Monday morning, my Monday morning is a sick day, and my boss follows me here. Hello, Greg.',
  },
  {
    by: 'arjun',
    text: 'Our chance of winning at this moment: 4 %. My pulse: 160. Both are still in the spreadsheet.',
    photos: 'scoreboard',
  },
  {
    by: 'dan',
    text: 'Twelve laps. Not as a punishment. As a lifestyle.',
  },
  {
    by: 'elena',
    text: 'Тренер сказал: «Просто не пропускай». Спасибо, тренер. Записала.',
  },
  {
    by: 'callum',
    text: 'We practised the new song for six weeks. The team scored after eleven seconds and we had to play the old one.',
  },
  {
    by: 'walt',
    text: 'The boy next to me at the ballpark asked who I was texting. I was keeping score. With a pencil. He wanted to know where you charge it.',
  },
  {
    id: 'post-puck',
    by: 'lucia',
    text: 'Puck or cookie? The photo that divided my family.',
    photos: 'puck-ice',
  },
  {
    by: 'kofi',
    text: 'New episode: “We Had Them”. Forty minutes of us, saying we had them. https://overtime-sadly.varno.test/episodes/112',
  },
  {
    by: 'ruth',
    text: 'From the archive. It has only become truer.',
    shares: 'post-200',
  },
  {
    by: 'rafa',
    text: 'Gritar gol en un partido de béisbol: 10 de 10, lo volvería a hacer.',
  },
  {
    id: 'post-hoop',
    by: 'maya',
    text: 'Sunset, one hoop, no score. My favourite kind of game.',
    photos: 'hoop-sunset',
  },
  {
    by: 'priya',
    text: 'The salary cap, explained with a lunch box: you may bring any sandwich you like, as long as you sell your brother.',
  },
  {
    by: 'maya',
    zone: 'zone-kingsbridge-late',
    text: 'Who brings the drum on Friday? Last time we had three drums and no rhythm.',
  },
  {
    by: 'theo',
    zone: 'zone-frostmere-choir',
    text: 'Rehearsal of the goal song at seven. Bring the low notes, we have enough of the others.',
    photos: 'rink',
  },
];
