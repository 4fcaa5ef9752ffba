import { chatEnums } from '../../../src/config/chatNames';
import type { ChatExtensions, Receiver } from '../../../src/types/chat';
import { refuse } from '../../http';
import { tell } from '../live';
import { chatUser, isFor, readersOf, update, type Stored } from '../world';
import { messageWith, post } from './messages';
import type { Answers } from './types';

/** Adds to what extensions say about a message. Who did it hears of it, too: nothing else tells them. */
function inject(message: Stored, found: ChatExtensions) {
  // The merge is shallow: new reactions replace the old ones whole, while polls stay as they are.
  // So callers pass the complete new value, not a difference.
  const extensions = { ...message.metadata?.['@injected']?.extensions, ...found };
  update(message, { metadata: { ...message.metadata, '@injected': { extensions } } });
  const { uid } = message.sender;
  tell([uid, ...readersOf(message, uid)], 'onMessageEdited', message);
}
const extensionsOf = ({ metadata }: Stored) => metadata?.['@injected']?.extensions ?? {};

function seen(id: number, viewer: string) {
  const message = messageWith(id);
  // Whoever the message is not for gets the same 404 as for an id that doesn't exist.
  return isFor(viewer, message) ? message : refuse('There is no such message.', 404);
}

function react({ msgId, emoji }: { msgId: number; emoji: string }, viewer: string) {
  const message = seen(msgId, viewer);
  const { reactions = {} } = extensionsOf(message);
  // The same emoji sent again takes the reaction back. If maya and theo stand under it, maya's
  // second call leaves theo alone, while kofi's first makes three.
  const { [viewer]: mine, ...others } = reactions[emoji] ?? {};
  const { name, avatar } = chatUser(viewer);
  const people = mine ? others : { ...others, [viewer]: { name, avatar } };
  const changed = { ...reactions, [emoji]: people };
  if (Object.keys(people).length === 0) delete changed[emoji];
  inject(message, { reactions: changed });
}

type NewPoll = { question: string; options: string[] } & {
  receiver: string;
  receiverType: Receiver['receiverType'];
};

function createPoll({ question, options, receiver, receiverType }: NewPoll, viewer: string) {
  const to = { receiverId: receiver, receiverType };
  const data = { customData: { question, options } };
  const type = chatEnums.CUSTOM_TYPE_POLL;
  const poll = post(viewer, { ...to, category: 'custom', type, data });
  // This must follow post, since the poll takes the id of its stored message.
  openPoll(poll, question, options);
}

/** Nobody has voted yet. */
export function openPoll(poll: Stored, question: string, options: string[]) {
  // Options are numbered from 1, so ['Yes', 'No'] gets the keys 1 and 2, and a vote names one of
  // these.
  const empty = options.map((text, index) => [index + 1, { text, count: 0 }]);
  const results = { total: 0, options: Object.fromEntries(empty) };
  inject(poll, { polls: { id: poll.id, question, options, results } });
}

/** Each has one vote, which may move. */
export function vote({ id, vote }: { id: number; vote: number }, viewer: string) {
  const message = seen(id, viewer);
  const { polls } = extensionsOf(message);
  if (!polls?.results.options[vote]) refuse('There is no such option.');
  const options = Object.entries(polls.results.options).map(([number, { text, voters }]) => {
    // The viewer is taken out of each option before going into the chosen one. Moving from option
    // 1 to 2 turns counts of 1 and 0 into 0 and 1, and the total stays 1.
    const { [viewer]: _mine, ...others } = voters ?? {};
    const now = Number(number) === vote ? { ...others, [viewer]: chatUser(viewer) } : others;
    return [number, { text, count: Object.keys(now).length, voters: now }] as const;
  });
  const total = options.reduce((sum, [, { count }]) => sum + count, 0);
  inject(message, {
    polls: { ...polls, results: { total, options: Object.fromEntries(options) } },
  });
}

const stickers = () => ({
  customStickers: [],
  defaultStickers: ['port-alder-anchors', 'kingsbridge-meteors'].map((name, index) => ({
    stickerName: name,
    stickerOrder: index + 1,
    stickerSetName: 'Fans',
    stickerSetOrder: 1,
    stickerUrl: `/media/teams/${name}.svg`,
  })),
});

/**
 * With never as the body, handlers of different bodies fit into one record. The call below has to
 * cast for it.
 */
const extensions: Record<string, (body: never, viewer: string) => unknown> = {
  'reactions v1/react': react,
  'polls v2/create': createPoll,
  'polls v2/vote': vote,
  'stickers v1/fetch': stickers,
};

export const extensionCalls: Answers<'callExtension'> = {
  callExtension: ({ name, path, body }, viewer) =>
    (extensions[`${name} ${path}`] ?? refuse('There is no such extension.', 404))(
      body as never,
      viewer,
    ),
};
