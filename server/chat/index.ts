import type { ChatCalls } from '../../src/config/chatEndpoints';
import { FANCHAT_API_KEY, FANCHAT_APP_ID, chatAddress } from '../../src/config/endpoints';
import type { ChatEvents } from '../../src/types/chat';
import { publicRoutes, refuse, server } from '../http';
import { calls } from './answers/calls';
import { extensionCalls } from './answers/extensions';
import { groups } from './answers/groups';
import { lists } from './answers/lists';
import { messages } from './answers/messages';
import type { Answers } from './answers/types';
import './backend';
import { disconnectChats, tell } from './live';
import { resetChats } from './sample';
import { memberWhoAsks, tokenFor } from './tokens';
import { chatUser } from './world';

/** Stands in for the chat service: an answer for each of the app's calls, or this doesn't compile. */

const answers: Answers = {
  login({ appId, uid, authKey }) {
    if (appId !== FANCHAT_APP_ID || authKey !== FANCHAT_API_KEY)
      refuse('The key does not fit.', 401);
    return { user: chatUser(uid), token: tokenFor(uid) };
  },
  logout: () => {},
  isFeatureEnabled: () => true,
  isExtensionEnabled: () => true,
  ...lists,
  ...messages,
  ...extensionCalls,
  ...groups,
  ...calls,
};

const answer = (name: keyof ChatCalls, sent: unknown, viewer: string) =>
  answers[name](sent as never, viewer);

for (const name of Object.keys(answers) as (keyof ChatCalls)[]) {
  publicRoutes.post(chatAddress(name), (sent, _viewer, request) =>
    answer(name, sent, name === 'login' ? '' : memberWhoAsks(request)),
  );
}

/** For tests: somebody does anything that a person can do. */
server.post('/dev/chat', ({ body }) => {
  const { as, call, sent } = body as { as: string; call: keyof ChatCalls; sent?: unknown };
  return answer(call, sent ?? {}, as) ?? {};
});

/** … or any event arrives. */
server.post('/dev/chat-event', ({ body }) => {
  const { to, event, told } = body as { to: string; event: keyof ChatEvents; told: never };
  return { heardBy: tell([to], event, told) };
});

server.post('/dev/chat-cut', () => {
  disconnectChats();
  return 'cut';
});

resetChats();
