import { chatEnums } from '../../src/config/chatNames';
import type { ChatMessage, Receiver } from '../../src/types/chat';
import { zoneWith } from '../views';
import { people } from '../world';
import { openPoll, vote } from './answers/extensions';
import { friends } from './friends';
import { addGroup, chats, groupOfZone, keep, now } from './world';

/** The conversations of the sample people. Maya has thirty and more; Theo's goes back for weeks. */

const HOUR = 3600;
const DAY = 24 * HOUR;

const remarks = [
  'I have seen the replay. I have feelings.',
  'My sofa and I agree: that was in.',
  'The organist deserves the trophy.',
  'Who taught him to pass? I want to send flowers.',
  'I missed the goal because of a sneeze.',
  'Extra time is bad for my blood pressure and my dinner.',
  'The mascot waved at me. At me!',
  'Nobody touches the scarf until we lose.',
];

const opinions = [
  'The nachos were better than the defence.',
  'I parked so far away that I saw another stadium.',
  'Row C forgives nobody.',
  'Is it over? Can I open my eyes?',
];

type Line = Partial<ChatMessage>;

export function resetChats() {
  chats.messages = [];
  const { groups, readers, blocked, deaf, sessions, cleared, online, seenAt } = chats;
  for (const part of [groups, readers, blocked, deaf, sessions, cleared, online, seenAt])
    part.clear();
  for (const friend of friends) online.add(friend);

  /** A text that everybody has read, unless it says otherwise. */
  const say = (from: string, to: Receiver, ago: number, line: Line, isRead = true) => {
    const sentAt = now() - ago;
    const receipts = { deliveredAt: sentAt + 5, readAt: sentAt + 60 };
    const isKnown = isRead && to.receiverType === 'user';
    const message = { category: 'message', type: 'text', sentAt, ...to, ...line } as const;
    const stored = keep(from, { ...message, ...(isKnown && receipts) });
    if (isRead) for (const { username } of people) chats.readers.get(stored.id)?.add(username);
    return stored;
  };
  const user = (receiverId: string) => ({ receiverId, receiverType: 'user' }) as const;
  const group = (receiverId: string) => ({ receiverId, receiverType: 'group' }) as const;

  const fans = people.filter(({ role, status }) => role === 'user' && status === 1);
  fans.forEach(({ username }, index) => {
    if (!chats.seenAt.has(username)) chats.seenAt.set(username, now() - (index + 1) * HOUR);
  });

  const everybody = fans.map(({ username }) => username);
  const party = { guid: 'group-everybody', name: 'Watch party', owner: 'theo' };
  addGroup({ ...party, type: 'public' }, everybody);
  const snacks = { guid: 'group-snacks', name: 'Snack committee', owner: 'maya' };
  addGroup({ ...snacks, type: 'private' }, ['theo', 'amina', 'kofi']);
  const choir = groupOfZone(zoneWith('zone-frostmere-choir'));

  // Oldest first: ids rise with the time.
  const strangers = fans.filter(({ picture }) => !picture).slice(0, 32);
  strangers.forEach(({ username }, index) => {
    const text = `Hi from section ${101 + index}! ${opinions[index % opinions.length]}`;
    say(username, user('maya'), 40 * DAY - index * HOUR, { text });
  });
  for (let game = 1; game <= 36; game += 1) {
    const ago = (37 - game) * 12 * HOUR;
    const text = `Game ${game}: ${remarks[game % remarks.length]}`;
    say('theo', user('maya'), ago, { text });
    say('maya', user('theo'), ago - 300, { text: `${opinions[game % 4]} (Game ${game})` });
  }

  const doubts = [
    ['maximiliane', 'Ours or theirs?'],
    ['theo', 'We can’t be choosy.'],
    ['maximiliane', 'Then I shall bring my coat.'],
  ];
  const rehearsal = say('theo', group(choir.guid), 7 * HOUR, {
    text: 'Rehearsal after the next goal.',
    replyCount: doubts.length,
  });
  doubts.forEach(([from, text], index) =>
    say(from, group(choir.guid), 7 * HOUR - 60 * (index + 1), {
      text,
      parentMessageId: rehearsal.id,
    }),
  );
  say('elena', group(choir.guid), 6 * HOUR - 60, { text: 'So, in spring.' });
  const dips = say('theo', group('group-snacks'), 6 * HOUR, {
    category: 'custom',
    type: chatEnums.CUSTOM_TYPE_POLL,
  });
  openPoll(dips, 'What goes with pretzels?', ['Mustard', 'Cheese', 'More pretzels']);
  vote({ id: dips.id, vote: 3 }, 'amina');
  vote({ id: dips.id, vote: 1 }, 'kofi');
  say('theo', group('group-snacks'), 5 * HOUR, { text: 'Motion: more pretzels.' });
  const seconded = say('maya', group('group-snacks'), 5 * HOUR - 60, {
    text: 'Seconded. Salted?',
    replyCount: 1,
  });
  say('amina', group('group-snacks'), 5 * HOUR - 120, {
    text: 'Salted.',
    parentMessageId: seconded.id,
  });
  say('kofi', group('group-snacks'), 5 * HOUR - 140, {
    type: 'audio',
    data: { url: '/media/chat/organ.mp3' },
  });
  // Such a name would choose the folder, too, if one let it.
  say('kofi', group('group-snacks'), 5 * HOUR - 160, {
    type: 'file',
    data: { attachments: [{ url: '/media/chat/snacks.txt', name: '../../x.txt' }] },
  });
  say('theo', group('group-snacks'), 5 * HOUR - 170, {
    category: 'custom',
    type: chatEnums.CUSTOM_TYPE_MEETING,
    data: { customData: { sessionID: 'group-snacks', callType: 'video' } },
  });
  say('kofi', group('group-snacks'), 5 * HOUR - 180, {
    type: 'image',
    data: { url: '/media/news/season-tickets.jpg' },
  });
  say('amina', user('maya'), 4 * HOUR + 60, {
    category: 'custom',
    type: chatEnums.CUSTOM_TYPE_STICKER,
    data: {
      customData: {
        sticker_url: '/media/teams/port-alder-anchors.svg',
        sticker_name: 'port-alder-anchors',
      },
    },
  });
  const tickets = {
    url: 'https://anchors.varno.test/season-tickets',
    title: 'Season tickets are out',
    description: 'At the gate, and wherever there is a queue.',
    image: '/media/news/season-tickets.jpg',
  };
  say('amina', user('maya'), 4 * HOUR, {
    text: `Quick! ${tickets.url}`,
    metadata: { '@injected': { extensions: { 'link-preview': { links: [tickets] } } } },
  });
  say('amina', user('maya'), 4 * HOUR - 60, {
    type: 'video',
    data: { url: '/media/video/dunk.mp4' },
  });
  say('amina', user('maya'), 3 * HOUR, { text: 'Gate 4 or gate 5?' });
  say('maya', user('amina'), 3 * HOUR - 60, { text: 'The one with the pretzels.' });

  // News for Maya
  const answers = {
    reply_positive: 'I am in!',
    reply_neutral: 'When does it start?',
    reply_negative: 'Not this time.',
  };
  const invitation = {
    text: 'Who is in for the watch party?',
    metadata: { '@injected': { extensions: { 'smart-reply': answers } } },
  };
  say('theo', group('group-everybody'), 600, invitation, false);
  say('theo', user('maya'), 300, { text: 'Did you see that last play?' }, false);
  say('theo', user('maya'), 240, { text: 'I am still standing on the couch.' }, false);
}
