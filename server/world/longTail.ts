/*
 * Puts together as many post sketches as asked for, from stock lines, photo captions and the names
 * of teams. Each call of longTail sets up one seeded generator and several decks on it, then makes
 * the posts one by one: an author first, then a captioned photo or plain words, then perhaps a
 * place. Lines about a sport have marks in braces that are filled in for the author’s team; the
 * other texts go out as written. All draws share the generator, so adding, dropping or moving one
 * can change the posts after it. A set of the texts used so far keeps them distinct within a call.
 */
import photoFiles from '../media/photos/photos.json';
import type { Person } from '../world';
import { seededRandom } from './seededRandom';
import type { PostSketch } from './posts';

/** Older posts, put together from what fans say. {team} is one of the author's, {rival} another. */

const sports: Record<string, string[]> = {
  football: [
    'Third and long. In the stands and in my marriage. Go {team}!',
    'The {team} punted on second down. I have to lie down.',
    'If the {team} win on Sunday, I’ll apologise to the television.',
    'My son asked why the {team} kick it away when they want to have it. I’ve been thinking about that since Tuesday.',
    'A flea flicker! In the rain! Against the {rival}! I hugged the usher.',
    'Breaking: the {team} have found the end zone. It had been behind the {rival} all along.',
    'Who schedules {team} against {rival} on the day of my sister’s wedding? My sister, as it turns out.',
    'Four downs, they said. Plenty, they said. {team} fans know better.',
    'The {city} tailgate has a sommelier now. He recommends the mustard.',
    'Fun fact: the {team} kicker studied philosophy. That explains the pause.',
    'I’ve seen the replay from nine angles. From eight of them the {team} were robbed.',
    'The {rival} have a new quarterback, I have a new dartboard.',
    '{team} by three. Or the {rival} by thirty. It’s one of the two.',
  ],
  basketball: [
    'The {team} missed eleven free throws. They’re called free, gentlemen.',
    'Overtime again. My parking ticket costs more than my seat. Worth it, {team}.',
    'Traded my good seat for a bad one next to a man who shouts “soup!” at every shot. No regrets.',
    'The {rival} called a time-out to stop our run. We ran to the snack bar.',
    'Somebody in {city} dribbles under my window at midnight. His left hand is getting better.',
    'Buzzer beater from the logo! My neighbour downstairs knows, too.',
    'The {team} bench celebrates better than most teams play.',
    'Watched {team} against {rival} with the sound off and made up the whistles myself. We won.',
    'A dunk is worth two points and eleven phone calls to friends.',
    'Guard the corner three. Guard the corner three. Guard the… never mind.',
    'The {team} are in a rebuilding phase, like my kitchen. Both since 2019.',
    'He travelled. He had a suitcase. Ask anyone in {city}.',
    'Seven-footer in front of me at the cinema today. Turned out to be the {rival} centre. Nice man. No idea how the film ends.',
  ],
  hockey: [
    'Lost a tooth at beer-league practice. The {team} scout still hasn’t called.',
    'The {team} goalie talks to his posts. Tonight they answered. Twice.',
    'Every {city} child learns three words: mama, papa, forecheck.',
    'The {rival} play the trap. I fell asleep and woke up, and they still played the trap.',
    'Five for fighting, two for looking like it. Classic {team}.',
    'Power play! We pass, we pass, we pass, we pass, it’s over.',
    'Hats on the ice! One of them was mine, it was new, and I’d like it back, {team}.',
    'The organist at the {team} arena played a lullaby for the {rival} defence.',
    'Cold hands, cold seat, cold coffee, warm heart. {team} until the thaw.',
    'Somebody has to say it: the {rival} have the better nachos.',
    'I don’t see the puck either. I watch the faces.',
    'The {team} changed lines so fast that I clapped for the wrong man.',
    'Empty net, one second left, off the post. {city} will need a moment.',
  ],
  baseball: [
    'The {team} left the bases loaded. Somebody should check on them.',
    'Seventh-inning stretch: best exercise of my week.',
    'Caught a foul ball with my nachos. Kept both.',
    'The {rival} pitcher takes so long that I finished my taxes. I’m getting money back.',
    'It isn’t boring, it’s {team} baseball. It’s boring in a way we like.',
    'Rain delay in {city}. The grounds crew got the biggest cheer of the night.',
    'A bunt! In this economy!',
    'The {team} traded their shortstop for a player to be named later. I hope they name him something nice.',
    'Magic number: 3. Real number of nerves left: 1.',
    'My scorecard says 6-4-3. My daughter’s says “cloud, cloud, man fell”. Hers is better.',
    'The {rival} stole second. And third. We’ve counted the forks.',
    'Doubleheader: two games for the price of one back.',
    'The bullpen phone rang and I said “don’t pick up”. They picked up.',
  ],
};

/**
 * College leagues share the lines of the professional ones. The type lets any string through as a
 * sport, so the compiler won’t notice a misspelled one. A new league needs a row here, and its
 * sport a list above; otherwise aboutTheTeam finds no deck to call and throws.
 */
const sportOf: Record<string, keyof typeof sports> = {
  nfl: 'football',
  ncaafb: 'football',
  nba: 'basketball',
  ncaamb: 'basketball',
  nhl: 'hockey',
  mlb: 'baseball',
};

/**
 * These lines skip the filling in of names, so a {team} written here would reach the reader with
 * its braces.
 */
const anyDay = [
  'Lucky socks, week nine. The flat is lonely, the record is perfect.',
  'Asked for a day off “for religious reasons”. My boss wears the same scarf. Approved.',
  'My fantasy team is named after my ex. Both are doing better without me.',
  'If you leave in the fourth quarter to “beat the traffic”, you are the traffic.',
  'The wave reached our section and died with us. We’re a section of principles.',
  'Who else keeps standing, because it went well while standing?',
  'Grandma texted “DEFENCE”. Nothing else. She was right.',
  'Hot chocolate: 9 dollars. Spilled on me during the goal: free.',
  'The kiss cam found us. We’re cousins. We waved.',
  'Nobody:\nAbsolutely nobody:\nMe, in the supermarket: AND HE DRIVES TO THE BASKET',
  'I don’t cry at weddings. I cry at senior night.',
  'The referee lives in my street. Nice hedge. Terrible sight lines.',
  'My phone suggests “heartbreak” after the name of my team. It learns fast.',
  'Three things I can’t do quietly: eat chips, open a jacket, watch a replay.',
  'New rule at home: the remote control goes to whoever guessed the score. My wife has had it since April.',
  'Left my umbrella at the stadium in 2016. Saw it on television yesterday.',
  'Is there a word for missing a team you still have?',
  'The mascot high-fived me and whispered “long season”.',
  'Booked the restaurant for the third period. It’s called love. And a mistake.',
  'I said “we” about the team in front of my doctor. He asked how our knee is.',
  'He’s not out of form. He’s saving it.',
  'Moved the couch for better luck. Now it blocks the door. We’re winning, though.',
  'To whoever sang the anthem last night: I’m still up there with you.',
  'Lost my voice, found my seat neighbour. Second date on Saturday.',
  'Told my therapist about the last two minutes. She wants to bring in a colleague.',
  'Vuvuzela for sale. Offered by: everyone I live with.',
  'Day 1 of not talking about the play-offs.\n\nSo, the play-offs.',
  '🏟️🌧️🧥🙂',
  'Wer heute Abend anruft, ruft allein an. 📵',
  'Ce soir c’est non. Sauf si tu as des billets.',
  'Kto jeszcze ogląda powtórki, licząc na inny wynik?',
  'Χάσαμε, αλλά με στιλ. Κυρίως χάσαμε.',
  '오늘 야근 아닙니다. 경기 있습니다. ⚾',
];

/** Each photo has a caption of its own; these are further ones. */
const moreCaptions: Record<string, string[]> = {
  selfie: ['The one in the middle is me. The other two are new.'],
  'watch-party': ['Four friends, one couch, no survivors.'],
  'field-goal': ['It went in. I asked the man behind the posts.'],
  goalie: ['The ice is his. We may look.'],
  'crowd-panorama': ['Find me. I’m the one standing.'],
  'helmet-bench': ['Wet, patient, ready.'],
  'play-board': ['“Trust it!” it says. We did. It was a run.'],
  'bat-swing': ['I’m holding my breath until it lands. It hasn’t.'],
  kids: ['Nobody knows the score. Everybody won.'],
  dunk: ['The rim has asked for a day off.'],
  floodlights: ['They’re on. So are we.'],
  'stadium-night': [
    'You climb the last stairs, and there it is. Every time.',
    'Somewhere in this picture is my nephew. He’s the one with the hot dog.',
  ],
  'tip-off': ['Up!', 'Two players, one ball, nine thousand people who forgot to breathe.'],
  'jersey-hanger': ['He retired. The jersey hasn’t been told.'],
  'ticket-stubs': [
    'My autobiography.',
    'Other people collect stamps. Stamps never went to overtime.',
  ],
  'foam-finger': ['Useful, tasteful, mine.', 'It doesn’t fit in the overhead bin. I asked.'],
  'dog-jersey': ['Our new defensive coordinator.', 'Scout report: fast, loyal, eats the ball.'],
  'first-glove': ['Smells like 1987.'],
  tailgate: ['Brunch.', 'The game starts in five hours. We’re late.'],
  locker: ['They let me look. I didn’t touch anything. I touched one thing.'],
  trophy: [
    'It’s heavier than it looks. I’m told.',
    'One day. Until then I’ll keep the shelf free.',
  ],
  rink: ['You hear the skates before you see them.'],
  'diamond-dusk': ['Last inning of summer.', 'They should sell this light at the gate.'],
  'marching-band': ['Left, right, left, trombone.', 'Came for the drums.'],
  scoreboard: ['Read it. Read it again. Frame it.', 'I’d like this in my kitchen.'],
  scarves: ['Winter collection.', 'One for every mood, as long as the mood is hope.'],
  'puck-ice': ['Small, black, and in charge of my week.'],
  'football-grass': ['Sunday, getting ready.'],
  'hoop-sunset': ['Winner buys the lemonade.', 'Still in the air. Don’t tell me.'],
  'caps-wall': [
    'My wall. My rules. My landlord’s nails.',
    'Guess which one I wear. Correct: none.',
  ],
};

/**
 * One entry for each file, with the photo’s own caption first and the further ones after it.
 */
const photos = photoFiles.map(({ file, caption }) => {
  // The bare name is what moreCaptions is keyed by and what a post lists: dunk.jpg becomes “dunk”.
  const name = file.replace('.jpg', '');
  // A photo without further captions keeps just its own. A key in moreCaptions that matches no
  // file is never looked up, and nothing reports it.
  return { name, captions: [caption, ...(moreCaptions[name] ?? [])] };
});

/** What has been said before comes with a second thought. */
const secondThoughts = [
  'Yes, again.',
  'I stand by it.',
  'My brother said it first.',
  'Still true.',
  'Don’t tell my boss.',
  'That’s the post.',
  'Sorry, mum.',
  'And I’d do it again.',
  'Ask my neighbour.',
  'Good morning, by the way.',
  'Frame this.',
  'I feel better now.',
  '🤷',
  '🫡',
  '😅',
];

/**
 * Places to post from, two of them mere spots at a stadium. They have nothing to do with {city},
 * which comes from the team’s name.
 */
const cities = ['Port Alder', 'Kingsbridge', 'Frostmere', 'Maplewood', 'Lot C', 'Row C, seat 22'];

/** `about` is the team that all of them are fans of, if there is one. */
export function longTail(
  length: number,
  authors: Person[],
  teams: Person[],
  seed = 1994,
  about?: Person,
): PostSketch[] {
  // With the default seed, two calls with the same arguments tell the same posts. A second tail
  // that should differ needs a seed of its own.
  const { below, deck, happens } = seededRandom(seed);
  // A deck is a function that gives one item for each call. All decks are set up here, outside the
  // loop over the posts, so that they carry on from post to post instead of starting afresh.
  const author = deck(authors);
  // The same keys as in sports, but with a deck in place of each list: line.hockey() gives a
  // hockey line and leaves the football deck alone.
  const line = Object.fromEntries(
    Object.entries(sports).map(([sport, lines]) => [sport, deck(lines)]),
  );
  const thought = deck(anyDay);
  // One card for each caption, not for each photo. A trophy picture with its own caption and two
  // further ones is in the deck three times, a dunk with one further caption twice. Name and text
  // stay on one card, so a caption can’t end up under the wrong picture.
  const photo = deck(
    photos.flatMap(({ name, captions }) => captions.map((text) => ({ name, text }))),
  );
  // Names alone, each photo once, for additional pictures that bring no caption.
  const more = deck(photos.map(({ name }) => name));
  const secondThought = deck(secondThoughts);
  // Lives as long as one call. Texts of another call aren’t known here and may come again.
  const said = new Set<string>();
  // Gives the text back unchanged the first time. After that it adds second thoughts until the
  // result is new: a second “Brunch.” may become “Brunch. Still true.”, and if that has been said
  // as well, one more thought follows. The text grows with each round and the set is finite, so
  // this ends.
  const onlyOnce = (text: string): string => {
    if (said.has(text)) return onlyOnce(`${text} ${secondThought()}`);
    said.add(text);
    return text;
  };

  // Draws a line for the sport of the fan’s team and fills in the names. The finished text goes to
  // onlyOnce, so one line about two different teams counts as two texts.
  const aboutTheTeam = (fan: Person) => {
    const favourites = teams.filter(({ _id }) => fan.favourites.has(_id));
    // With `about` given, the fan’s favourites don’t matter and no number is drawn. Without it, an
    // author needs at least one favourite among `teams`; otherwise team is undefined and the next
    // step throws.
    const team = about ?? favourites[below(favourites.length)];
    // Rivals share the league, not just the sport: a professional team never meets a college team,
    // though both use the same lines. The team itself is left out by identity, so `about` has to
    // be the very object that is in `teams`, not a copy.
    const rivals = teams.filter(
      (other) => other !== team && other.sportsdata_league === team.sportsdata_league,
    );
    // A rival is drawn even if the line has no {rival}, so a team that is alone in its league
    // throws here. The city is the full name without the nickname: “Frostmere Foxes” with the
    // nickname “Foxes” would leave “Frostmere”.
    return line[sportOf[String(team.sportsdata_league)]]()
      .replaceAll('{team}', nickname(team))
      .replaceAll('{rival}', nickname(rivals[below(rivals.length)]))
      .replaceAll('{city}', team.name.replace(` ${nickname(team)}`, ''));
  };

  return Array.from({ length }, () => {
    const fan = author();
    const post: PostSketch = { by: fan.username };
    // About 35 posts in 100 have a photo. Of the other 65, six in ten are about a team, which
    // makes 39, and some 26 are everyday thoughts.
    if (happens(0.35)) {
      const { name, text } = photo();
      // A quarter of the photo posts get one to three more pictures, as below(3) gives 0, 1 or 2.
      const others = happens(0.25) ? Array.from({ length: 1 + below(3) }, more) : [];
      post.text = onlyOnce(text);
      // The further pictures may repeat the first or each other, and the set drops the repeats:
      // dunk, rink, dunk becomes “dunk rink”. It keeps the order, so the captioned photo stays in
      // front. Spaces separate the names, so a name can’t contain one.
      post.photos = [...new Set([name, ...others])].join(' ');
    } else {
      post.text = onlyOnce(happens(0.6) ? aboutTheTeam(fan) : thought());
    }
    // Some 12 in 100 say where they are; the others have no location at all.
    if (happens(0.12)) post.location = cities[below(cities.length)];
    return post;
  });
}

/**
 * For a team account this is the short name, while `name` is the full one.
 */
const nickname = ({ display_name }: Person) => display_name;
