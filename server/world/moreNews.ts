/** What else happened in each league: the team, a picture of `media/`, the headline, the text. */
const lines = `
PAA photos/field-goal | Anchors kick one from 61 yards, then look for the ball | It was found in a hot-dog stand. The hot-dog stand has kept it.
GBF news/quarterback | Foxes’ quarterback runs 80 yards, forgets why | “I saw grass,” he said. “I like grass.”
RWB photos/play-board | Boars hand the wrong playbook to the band | The band gained eleven yards. The coach is thinking about it.
SCO photos/stadium-night | Owls ask for later kickoffs, get midnight | The league calls it a trial. Summit City calls it breakfast.
STV photos/floodlights | New floodlights in Stormhaven can be seen from the next state | The next state has asked for a dimmer.
IRH news/training | Hammers lift a bus, and the bus driver’s mood | Pre-season in Ironfield is going well. The bus is going to the workshop.
PAA photos/jersey-hanger | Goodspeed’s jersey goes back to the laundry | Port Alder wanted to retire it. Goodspeed wanted to wear it once more.
GBF photos/helmet-bench | Rain stops play in Granite Bay, nobody tells the punter | He got off four good ones before somebody fetched him.
RWB photos/tailgate | Boars fans set a record for the longest grill | It reaches from gate A to gate F and is said to be visible from the blimp.
SCO news/tunnel | Owls take the field one by one, in order of height | It took nine minutes. The anthem was sung twice.
STV photos/scoreboard | Volts score twice in seven seconds | The man who went for nachos would like a replay of his own.
IRH photos/football-grass | Ironfield waters its pitch with a fire engine | The goalposts are now slightly further apart.
PAA photos/watch-party | Whole street in Port Alder watches on one television | The street won a block of cheese for the best cheer. It has been shared.
GBF news/mascot | Foxes’ mascot signs for two more years and a bone | Negotiations had broken down over the bone.
RWB photos/dog-jersey | Dog catches a pass in Redwater, gets a tryout | Four legs, soft hands. The scouts have seen worse.
SCO news/cup-field | Owls polish the cup before they’ve won it | “It’s about being ready,” says the kit manager of Summit City.
STV photos/crowd-panorama | Stormhaven sells out in the time it takes to read this | Those who read slowly can still get standing room.
IRH photos/locker | Hammers’ rookie finds his locker, his name, and a sandwich | The sandwich was from last season. So was the name.
PAA photos/marching-band | Halftime show runs long, second half starts with trombones | The Anchors recovered two fumbles and a piccolo.
GBF photos/kids | Eight-year-old corrects the Foxes’ offence from row D | She was right about the tight end. She has been invited to the film session.
RWB photos/trophy | Boars come first in the preseason, ask whether that counts | It doesn’t. The parade had already been booked.
SCO photos/scarves | Summit City knits a scarf as long as the field | A hundred yards of wool, and still nobody can find the end.

KBM photos/dunk | Jumper bends the rim, offers to pay | The Meteors have ordered three more, to be on the safe side.
SMC photos/tip-off | Cacti win the tip, the game and an argument about the heating | It was 88 degrees in Sand Mesa. The visitors had brought coats.
LMF photos/hoop-sunset | Frogs practise outdoors, lose two balls to the lake | A third one was returned by a man in a canoe.
HVB covers/arena-court | Harborview paints a lighthouse at centre court | Three passes have been thrown towards it so far.
NBM photos/selfie | Moons sign autographs until the arena turns off the lights | They went on in the car park, by the light of a phone.
CPC photos/trophy | Crowns put their trophy through airport security | It was searched twice. It holds four litres.
KBM photos/foam-finger | Kingsbridge bans foam fingers above two metres | The measuring tape is at gate C. So is the man with the saw.
SMC news/layup | Rookie of the Cacti makes his first basket, wrong end | “Good form, though,” said the coach, who has seen it eleven times.
LMF photos/locker | Frogs’ locker room gets a sauna and loses a rookie | He came out at half-time, relaxed, and scored nine.
HVB news/new-arena | New roof for the Beacons, now with windows | The windows face the sea. So do the substitutes.
NBM news/season-tickets | Neon Bay season tickets glow in the dark | It helps to find one’s seat and ruins the surprise at birthdays.
CPC covers/jersey-row | Crowns bring back the purple jerseys from 1984 | Some of the players weren’t born then. One of the jerseys wasn’t washed.
KBM covers/crowd-lights | Meteors fans cheer so loudly that the shot clock restarts | Officials added 24 seconds. Kingsbridge used three of them.
SMC photos/scoreboard | Cacti score 40 in a quarter, apologise | “We got carried away,” says Sand Mesa. The other team was carried, too.
LMF photos/kids | Lakemont’s youngest fan out-shoots the bench | Ten out of ten from the line. She’s six, and she’s free on Thursday.
HVB photos/dunk | Beacons’ centre dunks with his eyes closed | He opened them on the way down and wishes he hadn’t.
NBM photos/tip-off | Moons and Crowns need three overtimes and a snack | The snack was bananas. The difference was one point.
CPC news/layup | Copperton’s point guard passes to a cameraman | The cameraman hit from the corner. The basket didn’t count; the jersey is in the post.
KBM photos/ticket-stubs | Meteors fan has been to 1,000 games, seen 940 | He was buying peanuts for the rest, he says, and regrets nothing.
SMC photos/scarves | Scarf sales up in Sand Mesa, nobody knows why | The average temperature in March is 91 degrees.
LMF photos/watch-party | Frogs’ away game shown at the swimming pool | Every basket was followed by a splash. There were 51.
HVB photos/hoop-sunset | Harborview opens a court on the pier | Rebounds are for the brave.

NPM photos/goalie | Moose goalie scores from his own crease | He had been trying to clear his throat, and the puck.
FRY photos/rink | Yetis skate backwards against their juniors to make it fair | It ended four to six, and Frostmere is thinking it over.
GFF photos/puck-ice | Flurries freeze a puck from the first game ever played | It was frozen already, the museum points out.
WPS covers/rink-wide | Whitepeak opens the highest rink in the league | Visitors get oxygen, a blanket and no sympathy.
CWW news/hockey-goal | Walruses celebrate for so long that they’re penalised | Two minutes for delay, two more for the dance.
SBA photos/scarves | Steelbridge fans sing for 60 minutes, lose voices | The choir has been booked in Coldwater, too.
NPM photos/trophy | Moose lose the cup at a petrol station, find it again | It had been used as a plant pot. The plant may stay.
FRY photos/watch-party | Frostmere watches the Yetis from the sauna | The television lasted two periods.
GFF news/hockey-goal | Flurries send out a line that met on Tuesday | “We still don’t know each other’s names,” says the left one.
WPS photos/goalie | Summits’ goalie stops a puck with a sandwich | It was a legal save, the referee says, and a good sandwich.
CWW photos/rink | Zamboni driver gets the loudest cheer in Coldwater | He has asked for a number. He’ll get 00.
SBA photos/puck-ice | Anvils’ slap shot measured at 108 miles an hour | The device that measured it has been replaced.
NPM covers/crowd-lights | Northpoint stays dark for a minute for its old captain | He’s fine. He had asked for the lights to be saved.
FRY photos/kids | Yetis let the children’s team play the last minute | They held the puck and wanted to go on.
GFF photos/locker | Glacier Falls dries its gloves on the team bus | The driver has asked for a window that opens.
WPS photos/rink | Summits win a staring match that began yesterday | It was ended by a defender who wanted to go home.
CWW photos/foam-finger | Walruses sell foam tusks; nobody can see the game | Row 12 has been moved to row 1. Row 1 is not happy.
SBA news/hockey-goal | Steelbridge scores while the other team is doing up its skates | “Laces are part of the game,” says the coach.
NPM photos/selfie | Moose forward takes 400 photos with fans, and one puck | The puck was in his pocket during the whole second period.
FRY photos/puck-ice | Yetis lose a puck in the snow outside, find three | They’re from the seventies and still cold.
GFF photos/scoreboard | Scoreboard in Glacier Falls shows the time in another town | The third period ended at ten past four.
WPS photos/trophy | Whitepeak carries the trophy up a mountain, forgets the camera | The climb will be repeated on Sunday.

MWA photos/bat-swing | Acorns hit one out of the park and into a wedding | The bride threw it back. She has a better arm than the bullpen.
RGO photos/diamond-dusk | Otters play until sunset, then until sunrise | The 22nd inning was won by the team that had slept in the 9th.
GCB photos/caps-wall | Bells give away 10,000 caps, all of them small | Goldcrest looks taller today.
SRB news/pitcher | Bees’ new pitch drops, turns and comes back | Batters ask whether it may. The rule book is silent.
CHH photos/first-glove | Hares’ shortstop still plays with his first glove | His mother sewed it up twice. She’s on the coaching staff now.
MBM covers/ballpark-day | Millers mow the outfield in the shape of a cow | The cow is on the warning track and has an assist.
MWA photos/ticket-stubs | Maplewood pays out tickets from 1962 | It had rained. “We said we’d be back,” say the two sisters in row K.
RGO news/pitcher | Otters’ closer needs four pitches and a haircut | The haircut is a matter for the owner.
GCB photos/foam-finger | Bells fan catches three foul balls with one hand | In the other one he had his lunch, which is unharmed.
SRB photos/scoreboard | Sunridge runs out of numbers in the eighth | The zero was borrowed from a bakery.
CHH photos/bat-swing | Hares bunt eleven times in a row, because it works | Clover Hill calls it a strategy. Everybody else calls it Tuesday.
MBM photos/kids | Millers’ ball girl throws out a runner | The umpire counted it. He hadn’t seen anything better all night.
MWA photos/diamond-dusk | Acorns win under a pink sky, ask for it every Friday | The sky has not commented.
RGO news/new-signing | Otters sign a left-hander who has just found out | He’d been batting from the wrong side for nine years.
GCB photos/ticket-stubs | Goldcrest’s oldest fan renews for ten more seasons | She’s 96 and got the discount for early birds.
SRB covers/ballpark-day | Bees play a whole game without a single walk | Two batters jogged. It was investigated.
CHH news/mascot | Hares’ mascot steals home, is sent back | It was the fastest run of the season. The suit weighs 30 pounds.
MBM news/pitcher | Millers’ ace throws 98, answers his phone at 99 | It was his grandmother. She wanted him to keep his elbow up.
MWA photos/caps-wall | Rally caps banned in Maplewood after eight innings | The ban was lifted in the ninth, by popular demand.
RGO photos/first-glove | Otter found sleeping in first baseman’s glove | He used another one and made no errors.
GCB photos/bat-swing | Bells’ bat breaks in three, each piece gets a hit | The bat boy is in the books with a double.
SRB photos/tailgate | Sunridge bans potato salad from the clubhouse | The bullpen voted for it, all five of them, from bed.

ASE news/quarterback | Elks’ quarterback passes, also in history | Ashford’s dean called it the throw of the year and the essay of the week.
BWB photos/marching-band | Breakers’ tuba blocks a field goal | It was standing there anyway, says the tuba.
CVT photos/stadium-night | Torches sell out the student section twice | Both halves of it sat on the same seats and got along.
DMT news/training | Towers train on the stairs; lift repaired too late | Dunmore’s linemen now live on the ninth floor.
EMA photos/play-board | Arrows draw a play that nobody can read | It gained 40 yards. Elmstead has had the board framed.
FHG photos/helmet-bench | Gears polish helmets until the sun stops play | Fairhaven was asked to play in the shade.
ASE photos/crowd-panorama | Ashford’s crowd forms the word “ELSK” | Section 14 has been spoken to.
BWB news/cup-field | Breakers and Torches play for the bridge trophy, which is a bridge | It’s a small one. The winner may carry it across the big one.
CVT photos/football-grass | Grass is back in Cedar Valley, five weeks early | The Torches have promised to walk around it.
DMT covers/jersey-row | Towers run out of size XXL in the first round | The last two recruits will share.
EMA photos/field-goal | Arrows’ kicker hits the post, the other post, and through | “I was aiming for all of it,” he says.
FHG photos/tailgate | Professor of Fairhaven grades the tailgate | The ribs passed. The coleslaw may repeat the year.
ASE photos/foam-finger | Elks fans bring foam antlers, nobody sees a thing | It was a good game, says the radio.
BWB news/tunnel | Breakers come out of the wrong tunnel, onto a tennis court | They lost the first set.
CVT photos/trophy | Cedar Valley’s old rivals play for a lamp | It hasn’t worked since 1931. The winner has to pay the bill anyway.
DMT photos/scoreboard | Towers score with seven seconds left and no timeouts | Dunmore’s library reported noise for the first time.
EMA photos/dog-jersey | Elmstead’s mascot fetches the kicking tee, and the ball | The drive was resumed after a biscuit.
FHG news/quarterback | Gears start a freshman after four minutes on the bench | He threw well, and asked for his bench back.
ASE photos/locker | Elks find a 30-year-old exam in a locker | It has been graded. He passed.
BWB photos/scarves | Brightwater sings in the rain, then in the showers | The second concert was better.
CVT photos/watch-party | Dormitory in Cedar Valley bans cheering after midnight | The game ended at half past. The ban ended at 12:04.
DMT photos/floodlights | Towers practise in the dark after somebody saves energy | Nobody dropped a ball, or would admit to it.

GRG photos/tip-off | Goats jump higher after moving to the hill | Glenrock’s coach has asked for a bigger hill.
HBR photos/dunk | Raccoons steal the ball, the show and a mascot | The mascot has been returned, in a good mood.
IVK news/layup | Keys unlock the zone defence in four seconds | Ivybridge had a spare one under the mat.
JHK photos/hoop-sunset | Kites shoot free throws in the wind, for fun | Seven out of a hundred, and the best practice of the year.
LFP covers/arena-court | Pandas paint the court black and white | The referees had to change, too.
MLS news/press-room | Sailors’ coach answers every question with “aye” | It was his longest press conference so far.
GRG photos/kids | Glenrock’s freshmen look so young that they’re given balloons | They kept them, and the ball.
HBR photos/locker | Hollowbrook changes the locks, finds its own players inside | They’d been looking for the snacks.
IVK photos/scoreboard | Keys get one more point after a recount | It was done twice, with chalk, by a professor of mathematics.
JHK photos/trophy | Kites cut down the net, tie it to a kite | It was last seen above Juniper Hill, going east.
LFP photos/watch-party | Pandas’ game delayed by a nap | Larkfield’s starting five sends its regards.
MLS photos/selfie | Marlow’s whole fan club fits into one photo | The third one has just joined.
GRG photos/foam-finger | Student section of the Goats learns to bleat in tune | The visitors missed nine free throws and asked for the notes.
HBR photos/tip-off | Raccoons better at night, shy until eight o’clock | They’re looking for a way to be asleep at noon.
IVK photos/ticket-stubs | Ivybridge lets students in for a poem | The best one rhymes “rebound” with “re-found”. It will be hung up.
JHK news/layup | Kites’ walk-on scores 20, gets a chair of his own | Until now he’d been sitting on the cooler.
LFP photos/dunk | First dunk in Larkfield since 2009 | The town has asked its author to do it again, for those at work.
MLS photos/hoop-sunset | Sailors practise on deck, buy more balls | The sea has 31 of them. It’s the best-equipped team in the division.
GRG news/season-tickets | Goats’ tickets printed on edible paper | Four of them never reached the gate.
HBR covers/crowd-lights | Hollowbrook rushes the court, finds it full already | The other half of the town had come through the back door.
IVK photos/kids | Keys teach a school class to play zone | The class beat them in scrimmage and wants a bus.
JHK photos/scarves | Juniper Hill wins eleven in a row, washes nothing | The scarves are kept outside.
`;

/**
 * Runs once, when the module is loaded, and keeps the order of the lines. The trim takes off the
 * line breaks just inside the backticks, and \n+ treats the empty line between two leagues as part
 * of one separator. Without these, an empty line would become an entry with an empty team and no
 * title. An item has to stay on one line: even a \n escape inside the text would be a real line
 * break by the time it is split here, and would cut the item in two.
 */
export const moreNews = lines
  .trim()
  .split(/\n+/)
  .map((line) => {
    // The bar with a space on either side has to be split off first, as headlines and texts are
    // full of spaces; the first part is then split again at its own space. "KBM photos/dunk |
    // Jumper bends the rim, offers to pay | …" gives the team "KBM", the picture "photos/dunk" and
    // the headline as it stands. Nothing is checked: a line with a part too few leaves content
    // undefined, and whatever follows a third bar is dropped. The picture is a path without an
    // ending, written the same way as in the list of news.ts, and the entries have the same four
    // fields.
    const [about, title, content] = line.split(' | ');
    const [team, picture] = about.split(' ');
    return { team, picture, title, content };
  });
