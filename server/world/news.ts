/** The latest piece of news of each team, by its code. The pictures are those of `media/`; one has none. */
export const news: { team: string; picture?: string; title: string; content: string }[] = [
  {
    team: 'KBM',
    picture: 'news/season-tickets',
    title: 'Meteors force game seven with a shot from the parking lot side of the court',
    content:
      'Kingsbridge was down by two with a second to go when Linus Jumper let fly from 47 feet. “I was aiming for the clock,” said Jumper.\nThe two cities play seven games a season for a brass bell, and each has won three. Game seven is tonight. The city has asked everybody to nap first. Nobody has promised anything.',
  },
  {
    team: 'NBM',
    picture: 'news/tunnel',
    title: 'Moons lose lead, shoe and a bet with the mayor',
    content:
      'Neon Bay led by eleven, then by nothing. The mayor will wear a Meteors jersey for a week. The shoe is still missing; it’s a left one, size 17.',
  },
  {
    team: 'FRY',
    picture: 'photos/goalie',
    title: 'Yetis goalie stops 51 shots and one wedding proposal',
    content:
      'The proposal came over the loudspeaker in the second period. “I had the angle covered,” said the goalie. The couple will try again on Thursday.',
  },
  {
    team: 'PAA',
    picture: 'news/cup-field',
    title: 'Anchors sign a kicker who has never missed, or kicked',
    content:
      'He was spotted at a county fair, where he put eleven shoes over a barn. “His leg speaks for itself,” said the coach of Port Alder, “and it’s the only one of us who does.”',
  },
  {
    team: 'MWA',
    picture: 'news/pitcher',
    title: 'Acorns win in the 18th inning; the crowd sings a lullaby',
    content:
      'It was ten past two when the winning run strolled home. A thousand people were left in the stands, four hundred of them awake.',
  },
  {
    team: 'STV',
    picture: 'photos/floodlights',
    title: 'Power cut stops the Volts, of all teams',
    content:
      'The lights went out in Stormhaven with nine minutes to play. Fans lit the field with their phones until the grounds crew asked them to save their batteries for the ride home.',
  },
  {
    team: 'GRG',
    picture: 'photos/dunk',
    title: 'Goats come back from 22 down, eat the net',
    content:
      'Glenrock’s live mascot has been given a warning and a salad. The team has been given a parade.',
  },
  {
    team: 'RWB',
    picture: 'news/training',
    title: 'Holloway leads the league in tackles and in sourdough',
    content:
      'The Boars’ linebacker bakes for the whole defence on Mondays. “You can’t rush it,” he says of the dough. Of quarterbacks he says the opposite.',
  },
  {
    team: 'SRB',
    picture: 'news/mascot',
    title: 'Bees’ bullpen out for three weeks after a picnic',
    content:
      'Five relievers, one potato salad. Sunridge will pitch whoever can stand. The potato salad has been designated for assignment.',
  },
  {
    team: 'LMF',
    picture: 'news/layup',
    title: 'Frogs win five in a row and jump into the lake, as promised',
    content:
      'The water in Lakemont had 41 degrees. The coach had second thoughts, but not in time.',
  },
  {
    team: 'CWW',
    picture: 'news/hockey-goal',
    title: 'Walruses extend captain until he is done growing the moustache',
    content:
      'The contract runs for four years or eleven inches. Coldwater’s barbers have gone quiet.',
  },
  {
    team: 'ASE',
    picture: 'news/new-signing',
    title: 'Elks’ quarterback throws for 400 yards, is late for chemistry',
    content: 'His professor accepted a signed ball as an excuse, but not as an exam.',
  },
  {
    team: 'RGO',
    picture: 'photos/diamond-dusk',
    title: 'Otters hold hands during rain delay, social media melts',
    content:
      'Rivergate’s infield says that it was for warmth. The outfield says that it was invited.',
  },
  {
    team: 'GBF',
    picture: 'photos/football-grass',
    title: 'Foxes hide the ball so well that the game is paused',
    content:
      'It was found after six minutes, inside a jersey, in the fourth row. Officials in Granite Bay are reading the rule book, some of them for the first time.',
  },
  {
    team: 'HBR',
    picture: 'photos/tip-off',
    title: 'Raccoons steal the last seconds, again',
    content:
      'It’s the third time in a row in Hollowbrook. The opponents have asked for a clock with a lock.',
  },
  {
    team: 'SCO',
    picture: 'photos/stadium-night',
    title: 'Owls move practice to midnight, win at noon anyway',
    content: '“We see better,” said the coach, yawning at reporters in Summit City.',
  },
  {
    team: 'NPM',
    picture: 'photos/rink',
    title: 'A moose watches the Moose; both stay until the end',
    content:
      'It stood behind the glass doors of Northpoint’s arena. Security asked for a ticket once.',
  },
  {
    team: 'GCB',
    picture: 'covers/ballpark-day',
    title: 'Bells ring in a new stadium with an old pitcher',
    content:
      'In his twelfth season he threw seven clean innings in Goldcrest. “I’m not slower,” he said, “the plate is further away.”',
  },
  {
    team: 'HVB',
    picture: 'photos/scoreboard',
    title: 'Beacons light up the scoreboard, blow a fuse',
    content:
      'It showed 188 to 2 for a while. Harborview fans took pictures. The real score was closer.',
  },
  {
    team: 'CVT',
    picture: 'news/tunnel',
    title: 'Torches carry the flame, drop it, carry it again',
    content:
      'The opening ceremony in Cedar Valley took an hour longer. The grass is expected back in May.',
  },
  {
    team: 'WPS',
    picture: 'photos/trophy',
    title: 'Summits climb to first place and take a photo',
    content: 'The view from up there is fine, Whitepeak reports. Nobody looked down.',
  },
  {
    team: 'IRH',
    picture: 'photos/field-goal',
    title: 'Hammers hit the nail, the post and the team bus',
    content:
      'Ironfield’s kicking coach calls it a matter of geometry. The bus driver calls it a matter for the insurance.',
  },
  {
    team: 'JHK',
    picture: 'photos/hoop-sunset',
    title: 'Kites win in strong wind, indoors',
    content:
      'The ventilation in Juniper Hill is under review. So is the record for the longest three-pointer.',
  },
  {
    team: 'MBM',
    picture: 'news/pitcher',
    title: 'Millers grind out a win with fourteen pitchers',
    content: 'The game took four hours and two pots of coffee. Millbrook calls it a masterpiece.',
  },
  {
    team: 'SMC',
    picture: 'covers/arena-court',
    title: 'Cacti unbeaten at home; visitors complain about the seats',
    content: '“Standing is healthier,” says Sand Mesa’s arena manager.',
  },
  {
    team: 'GFF',
    picture: 'photos/puck-ice',
    title: 'Flurries call up a winger who still has homework',
    content: 'He scored on his first shift in Glacier Falls and handed in his essay on the second.',
  },
  {
    team: 'BWB',
    picture: 'photos/marching-band',
    title: 'Breakers’ band plays so loudly that both teams move',
    content: 'The fourth quarter in Brightwater was played between the 20 and the parking lot.',
  },
  {
    team: 'CPC',
    picture: 'covers/jersey-row',
    title: 'Crowns retire number 3, then number 33, out of habit',
    content: 'A player of Copperton who was in the shower learned of it from the applause.',
  },
  {
    team: 'LFP',
    picture: 'covers/arena-court',
    title: 'Pandas play the slowest game on record and enjoy it',
    content: 'Larkfield took 29 seconds for each attack and two hours for the way home.',
  },
  {
    team: 'SBA',
    picture: 'news/hockey-goal',
    title: 'Anvils’ defence lets nothing through, including the mail',
    content: 'Steelbridge’s goalie has a letterbox, and guards it. The postman hopes for a trade.',
  },
  {
    team: 'CHH',
    picture: 'photos/bat-swing',
    title: 'Hares steal eleven bases before the anthem ends',
    content: 'Umpires in Clover Hill gave nine of them back.',
  },
  {
    team: 'DMT',
    picture: 'news/quarterback',
    title: 'Towers recruit a 7-foot quarterback who can’t see the short routes',
    content: '“He sees next week’s opponent,” says the coach of Dunmore.',
  },
  {
    team: 'IVK',
    picture: 'photos/locker',
    title: 'Keys lose, then find them in the other jacket',
    content:
      'Ivybridge was locked out of its own gym for a half, and played the other one in coats.',
  },
  {
    team: 'EMA',
    picture: 'news/new-signing',
    title: 'Arrows straight to the top; Elmstead asks for directions home',
    content: 'Nine away games in a row, and the bus has still not been allowed to turn round.',
  },
  {
    team: 'MLS',
    picture: 'news/press-room',
    title: 'Sailors rename the free-throw line “the plank”',
    content: 'Since then nobody from Marlow has wanted to miss.',
  },
  {
    team: 'FHG',
    title: 'Gears change coach, then into third',
    content: 'Fairhaven has not stalled since the clutch was repaired.',
  },
];
