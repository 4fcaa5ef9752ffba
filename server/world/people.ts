import type { Person } from '../world';

/**
 * Who lives in the sample world. Everybody's address is `username@varno.test`. `teams` are codes of
 * the favourites; the picture is one of `media/people`.
 */
export type Sketch = Partial<Person> & {
  username: string;
  name: string;
  face?: number;
  jersey?: [name: string, number: string];
  teams?: string;
};

export const sketches: Sketch[] = [
  {
    username: 'maya',
    name: 'Maya Brooks',
    display_name: 'Maya',
    face: 3,
    cover_photo: '/media/covers/arena-court.jpg',
    country: 'United States',
    jersey: ['BROOKS', '7'],
    teams: 'KBM PAA MWA',
    bio: 'Section 110, row C, seat 22. I bring snacks and opinions.',
  },
  {
    username: 'theo',
    name: 'Theo Lindqvist',
    display_name: 'Theo',
    face: 4,
    cover_photo: '/media/covers/rink-wide.jpg',
    country: 'Sweden',
    jersey: ['LINDQVIST', '21'],
    teams: 'FRY KBM',
    bio: 'I explain icing at parties. I am invited to fewer parties.',
  },
  {
    username: 'newcomer',
    name: 'Nora Newcomer',
    display_name: '',
    first_time_login: 1,
  },
  { username: 'asleep', name: 'Sam Asleep', display_name: 'Sam', status: 0 },
  {
    username: 'official',
    name: 'Port Alder Anchors',
    display_name: 'Anchors Official',
    picture: '/media/teams/port-alder-anchors.svg',
    role: 'zazarazoveriz',
    official_zone_id: 'zone-anchor-deck',
    verified: 1,
    country: 'United States',
    teams: 'PAA',
  },
  {
    username: 'holloway',
    name: 'Malcolm Holloway',
    display_name: 'MHolloway52',
    face: 9,
    cover_photo: '/media/covers/stadium-sunset.jpg',
    role: 'celebrity',
    verified: 1,
    country: 'United States',
    jersey: ['HOLLOWAY', '52'],
    sportsdata_league: 'nfl',
    sportsdata_player_id: 'player-holloway',
    facts: {
      sportsdata_team_name: 'Redwater Boars',
      position: 'Linebacker',
      jersey_number: '52',
      dob: '1996-03-11',
      height: `6' 3"`,
      weight: '244 lbs',
      sportsdata_experience: '9 years',
    },
    teams: 'RWB',
    bio: 'Linebacker, Redwater Boars. Baker on Mondays.',
  },
  {
    username: 'sideline',
    name: 'Sideline Weekly',
    display_name: 'SidelineWeekly',
    role: 'media',
    verified: 1,
    country: 'Canada',
    bio: 'We were there, so you could sit down.',
  },
  {
    // Has blocked hank, and is the one to look at the list of blocked people with.
    username: 'iris',
    name: 'Iris Okafor',
    display_name: 'Iris',
    face: 21,
    country: 'Nigeria',
    jersey: ['OKAFOR', '1'],
    teams: 'NBM GCB',
    bio: 'Goalkeeper on Sundays, referee of family board games.',
  },
  {
    // Forty letters, and numbers to match.
    username: 'maximiliane',
    name: 'Maximiliane Featherstonehaugh-Montgomery',
    display_name: 'Maximiliane Featherstonehaugh-Montgomery',
    face: 20,
    verified: 1,
    country: 'Saint Vincent and the Grenadines',
    jersey: ['FEATHERSTONEHAUGH', '88'],
    teams: 'FRY WPS',
    bio: 'My jersey costs extra. They charge by the letter.',
  },
  {
    // Shows nothing to anybody but her teammates.
    username: 'quinn',
    name: 'Quinn Castellano',
    display_name: 'Quinn',
    face: 5,
    country: 'Italy',
    jersey: ['QC', '0'],
    teams: 'IVK',
    bio: 'Nothing to see here.',
  },
  {
    username: 'kofi',
    name: 'Kofi Mensah',
    display_name: 'KofiOnAir',
    face: 18,
    cover_photo: '/media/covers/crowd-lights.jpg',
    country: 'Ghana',
    jersey: ['ON AIR', '99'],
    teams: 'NBM LMF',
    bio: 'Host of "Overtime, Sadly". New episode whenever I get my voice back.',
  },
  {
    username: 'amina',
    name: 'Amina Yusuf',
    display_name: 'Amina',
    face: 12,
    country: 'Kenya',
    jersey: ['YUSUF', '10'],
    teams: 'KBM CHH',
    bio: 'Statistician. I know how likely this was.',
  },
  {
    username: 'walt',
    name: 'Walter Novak',
    display_name: 'Grandpa Walt',
    face: 8,
    country: 'United States',
    jersey: ['GRAMPS', '61'],
    teams: 'MWA MBM',
    bio: 'Scoring baseball games in pencil since 1963.',
  },
  {
    username: 'deshawn',
    name: 'Deshawn Porter',
    display_name: 'Deshawn',
    face: 16,
    country: 'United States',
    jersey: ['COACH D', '5'],
    teams: 'ASE KBM',
    bio: 'Under-9 coach. Undefeated at orange slices.',
  },
  {
    username: 'priya',
    name: 'Priya Raman',
    display_name: 'Priya',
    face: 14,
    country: 'India',
    jersey: ['RAMAN', '18'],
    teams: 'GBF LFP',
    bio: 'Came for the halftime show, stayed for the salary cap.',
  },
  {
    username: 'hank',
    name: 'Hank Delgado',
    display_name: 'HotTakeHank',
    face: 6,
    country: 'United States',
    jersey: ['HANK', '2'],
    teams: 'IRH SRB',
    bio: 'Wrong louder than you.',
  },
  {
    username: 'fiona',
    name: 'Fiona Kilbride',
    display_name: 'Fiona',
    face: 2,
    country: 'Ireland',
    jersey: ['FI', '11'],
    teams: 'GRG GFF',
    bio: 'I knit scarves for teams that lose. Business is good.',
  },
  {
    username: 'omar',
    name: 'Omar Haddad',
    display_name: 'Omar',
    face: 1,
    country: 'Jordan',
    jersey: ['عمر', '9'],
    teams: 'KBM SMC',
    bio: 'أشجع الفريق الخاسر، فهو يحتاجني أكثر.',
  },
  {
    username: 'yuki',
    name: 'Yuki Tanaka',
    display_name: 'Yuki',
    face: 10,
    country: 'Japan',
    jersey: ['TANAKA', '51'],
    teams: 'RGO SRB',
    bio: '野球と猫。猫は野球がきらい。',
  },
  {
    username: 'elena',
    name: 'Elena Petrova',
    display_name: 'Elena',
    face: 17,
    country: 'Bulgaria',
    jersey: ['ПЕТРОВА', '30'],
    teams: 'FRY NPM',
    bio: 'Вратарь. Всё, что вы забили, было вне игры.',
  },
  {
    username: 'rafa',
    name: 'Rafael Duarte',
    display_name: 'Rafa',
    face: 11,
    country: 'Mexico',
    jersey: ['RAFA', '14'],
    teams: 'SMC SCO',
    bio: 'Grito gol en todos los deportes.',
  },
  {
    username: 'callum',
    name: 'Callum Reid',
    display_name: 'Callum',
    face: 15,
    country: 'United Kingdom',
    jersey: ['REID', '4'],
    teams: 'CWW DMT',
    bio: 'Tuba, second row. The second row is the best row.',
  },
  {
    username: 'lucia',
    name: 'Lucía Ferrer',
    display_name: 'Lucia',
    face: 7,
    country: 'Spain',
    jersey: ['FERRER', '23'],
    teams: 'WPS GFF',
    bio: 'I wear the hat in July, too.',
  },
  {
    username: 'benny',
    name: 'Benny Walsh',
    display_name: 'JollyBenny',
    face: 13,
    country: 'Australia',
    jersey: ['BENNY', '13'],
    teams: 'STV HBR',
    bio: 'Wakes at 4 a.m. for kick-off. Time zones are my only opponent.',
  },
  {
    username: 'arjun',
    name: 'Arjun Mehta',
    display_name: 'Arjun',
    face: 19,
    country: 'India',
    jersey: ['MEHTA', '05'],
    teams: 'SCO GCB',
    bio: 'Spreadsheet with a person attached.',
  },
  {
    username: 'dan',
    name: 'Dan Kowalski',
    display_name: 'Coach Dan',
    face: 22,
    country: 'Poland',
    jersey: ['LAPS', '100'],
    teams: 'SBA BWB',
    bio: 'Run it again.',
  },
  {
    username: 'ruth',
    name: 'Ruth Abernathy',
    display_name: 'Ruth',
    face: 23,
    country: 'United States',
    jersey: ['SHHH', '8'],
    teams: 'JHK CVT',
    bio: 'Librarian. My outside voice has a season ticket.',
  },
  {
    username: 'milo',
    name: 'Milo Green',
    display_name: 'Mojo',
    face: 24,
    country: 'United States',
    jersey: ['MILO', '12'],
    teams: 'LMF MLS',
    bio: 'Face paint is skin care.',
  },
];

const pairs = (names: string) => names.split(' ').map((pair) => pair.split('+'));

export const friendships = pairs(
  'maya+theo maya+amina maya+deshawn maya+kofi maya+walt maya+omar maya+ruth maya+milo maya+yuki ' +
    'maya+fiona maya+dan maya+holloway theo+elena theo+lucia theo+amina theo+maximiliane ' +
    'theo+priya kofi+iris kofi+rafa callum+ruth callum+fiona benny+yuki arjun+amina hank+deshawn',
);

/** The first has asked the second to be teammates. */
export const openRequests = pairs('maya+priya callum+maya elena+maya benny+theo theo+arjun');

/** The rest of the stands: a name from each list makes one more fan. */
export const firstNames =
  'Ada Ben Carla Dmitri Esther Farid Greta Hugo Ines Jamal Kira Lars Mina Nils Olga Pedro Rosa Sven Tariq Uma Vera Wes Xenia Yara Zeke'.split(
    ' ',
  );
export const lastNames =
  'Acosta Baker Chen Dubois Eriksen Flores Grant Horvat Ito Jensen Khan Lopez Moreau Nkosi Olsen Park Quirk Rossi Silva Toth Unger Vargas Weber Yilmaz Zhang'.split(
    ' ',
  );

/** Athletes are named from here, so that nobody meets a real one. */
export const rosterFirstNames =
  'Ajax Bo Cassius Dash Ezra Flint Gus Huck Ike Jericho Knox Linus Moss Nash Otis Pike Quincy Rex Silas Thor Ulric Vince Wade York Ziggy'.split(
    ' ',
  );
export const rosterLastNames =
  'Archer Bramble Cobb Dunkley Easterday Fairweather Goodspeed Hammersmith Ironside Jumper Kettle Longstride Merriweather Nettles Overbay Puckett Quickley Rumbleton Swift Tallman Underhill Vaultier Wallop Yardley Zimm'.split(
    ' ',
  );
