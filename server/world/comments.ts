/** What people say under posts and short videos. "@theo" mentions the person of that user name. */

type Line = { by: string; text: string; replies?: Line[] };

/** Conversations under single posts, oldest first. */
export const conversations: Record<string, Line[]> = {
  'post-game-seven': [
    { by: 'theo', text: 'I have cleared my evening, my morning and my friendships.' },
    {
      by: 'walt',
      text: 'In my day there were only six. We went home and wondered.',
      replies: [
        { by: 'maya', text: 'Walt, there were always seven.' },
        { by: 'walt', text: 'Then I owe my wife an apology.' },
      ],
    },
    { by: 'amina', text: '58.3 % for us at home. I rounded up, out of love.' },
    { by: 'hank', text: 'Meteors in four. I know what I said.' },
    {
      by: 'kofi',
      text: 'If this goes to overtime, the podcast will be me breathing into a paper bag.',
      replies: [{ by: 'priya', text: 'Best episode yet.' }],
    },
    { by: 'deshawn', text: 'The under-9s made a banner. It says “GO METORS”. We’re keeping it.' },
    { by: 'milo', text: 'LETS GOOOOOOOO 🔥🔥🔥' },
    { by: 'omar', text: 'سأشجع بصوت عالٍ من هنا يا @maya' },
    { by: 'ruth', text: 'I’ve reserved the loud reading room.' },
    { by: 'benny', text: 'Kick-off at 4 a.m. here. I’ve already ironed my pyjamas.' },
    { by: 'dan', text: 'Hydrate.' },
    { by: 'fiona', text: 'Knitting faster.' },
    {
      by: 'theo',
      text: 'Update: I’ve also cleared the fridge.',
      replies: [
        { by: 'amina', text: 'Before the game? Rookie.' },
        { by: 'deshawn', text: 'I’ll bring slices.' },
        { by: 'maya', text: 'Orange?' },
        { by: 'deshawn', text: 'Always orange.' },
      ],
    },
  ],
  'reel-game-day': [
    { by: 'hank', text: 'Better footwork than our whole line.' },
    {
      by: 'ruth',
      text: 'Does he do autographs?',
      replies: [{ by: 'maya', text: 'Only on shoes.' }],
    },
    { by: 'walt', text: 'Number 1! I had a number 1 once. It was a parking ticket.' },
  ],
  'post-icing': [
    {
      by: 'maya',
      text: 'Thank you. I still think it should be about cake.',
      replies: [{ by: 'theo', text: 'Everything should be about cake.' }],
    },
    {
      by: 'elena',
      text: 'Now explain offside.',
      replies: [{ by: 'theo', text: 'I have the hall until ten.' }],
    },
    { by: 'lucia', text: 'Printed. On the fridge. Next to the other rule, about the fridge.' },
  ],
  'post-hank-sandwich': [
    { by: 'yuki', text: 'The Bees’ bullpen would like a word.' },
    { by: 'arjun', text: 'By volume, a hot dog is closer to a canoe.' },
    {
      by: 'ruth',
      text: 'We have eleven books about sandwiches. None of them agrees.',
      replies: [{ by: 'hank', text: 'Then I’ll write the twelfth.' }],
    },
  ],
};

/**
 * Stock comments that stand alone: bare strings without an author, replies or a post they belong
 * to, so whoever takes one has to supply the rest of a Line. A text added here should make sense
 * without knowing the post; none of these names a team or a person, and none has a mark to be
 * filled in. There is no @ in them, so by the rule for mentions nobody is mentioned. Some
 * neighbours read as a pair, such as “Respectfully: no.” and “Disrespectfully: yes.”, but each is
 * an entry of its own and has to work without the other.
 */
export const anyComment = [
  'I felt this in my knees.',
  'Saved, printed, laminated.',
  'My whole family has just been read this aloud.',
  'The ref saw nothing, as usual.',
  'This. This is why I pay for internet.',
  'Section 204 agrees.',
  'Can confirm, I was the seat.',
  'Respectfully: no.',
  'Disrespectfully: yes.',
  'Same time next year?',
  'My cat left the room.',
  'Put it in the museum.',
  'I laughed so loudly that the dentist had to stop.',
  'Who let you cook? Keep cooking.',
  'Ten out of ten, would lose again.',
  'Send this to the league office.',
  'We’ll get them next year. We say it every year, and every year is next year once.',
  'Nice picture! Which one is you?',
  'Here before it’s on the news.',
  'Counterpoint: pretzels.',
  'I have this as a tattoo now.',
  '😂😂😂',
  '🔥',
  '👏👏',
  'Take my like and go.',
  '¡Vamos! 💪',
  'Genau so.',
  'わかる。',
  'Очень жизненно.',
  'This has aged better than our defence.',
  'Is the seat next to you free?',
  'Read it twice. Cheered twice.',
];

export const anyReply = [
  'Thank you, I do weddings, too.',
  'You had to be there. You were there.',
  'Tell the cat I’m sorry.',
  'Noted. Ignored, but noted.',
  'That’s what my coach said.',
  'Ha!',
  'Bring snacks and we’ll talk.',
  'I’ll allow it.',
  'Deal.',
  '🙌',
  'Finally, somebody who gets it.',
  'My lawyer will hear of this. He’s in section 9.',
];
