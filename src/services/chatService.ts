import type { ChatCalls } from '../config/chatEndpoints';
import {
  FANCHAT_API_KEY,
  FANCHAT_APP_ID,
  WSS_URL,
  chatAddress,
  chatEvents,
} from '../config/endpoints';
import { log } from '../platform/log';
import { readSecret, removeSecret, writeSecret } from '../platform/secrets';
import type { ApiEnvelope } from '../types/api';
import type { ChatListener, ChatUser } from '../types/chat';
import { callAgain } from './callAgain';
import { firstScreenStands } from './firstScreen';

/**
 * The one door to the chat service. Where the service's own library can be had, it takes the place of
 * what lies behind this module; until then the door talks to the local server.
 */

type ChatSession = { user: ChatUser; token: string };

const SESSION = 'CHAT_SESSION';
let appId: string | undefined;
let session: ChatSession | undefined;
/** Counts who came and went: an answer that comes after the next change changes nothing. */
let changes = 0;

// What it is asked

type ChatService = {
  [Name in keyof ChatCalls]: (
    ...sent: Parameters<ChatCalls[Name]>
  ) => Promise<ReturnType<ChatCalls[Name]>>;
};

async function ask(name: keyof ChatCalls, sent: unknown = {}) {
  const reply = await fetch(chatAddress(name), {
    method: 'POST',
    headers: {
      'content-type': 'application/json',
      ...(session && { authorization: `Bearer ${session.token}` }),
    },
    body: JSON.stringify(sent),
  });
  const { data, message }: ApiEnvelope = await reply.json();
  if (!reply.ok) throw Object.assign(new Error(message), { code: reply.status });
  return data;
}

/** A function for each row of `ChatCalls`: `chat.getGroup({ guid })`. */
export const chat = new Proxy({} as Record<keyof ChatCalls, unknown>, {
  get: (made, name: keyof ChatCalls) => (made[name] ??= (sent: unknown) => ask(name, sent)),
}) as ChatService;

// Who is logged in

/** Remembers the application, and who was logged in to chat when the app ended. */
export async function init(application: string) {
  const before = changes;
  const stored = await readSecret(SESSION);
  appId = application;
  if (!stored || changes !== before) return;
  session = JSON.parse(stored);
  announce();
}

export const isInitialized = async () => appId !== undefined;
export const getLoggedinUser = async () => session?.user;

export async function login(uid: string, authKey: string) {
  if (!appId) throw new Error('The chat service is not initialised.');
  const change = (changes += 1);
  const next = await chat.login({ appId, uid, authKey });
  if (changes !== change) throw new Error('The person has left meanwhile.');
  session = next;
  await writeSecret(SESSION, JSON.stringify(next));
  announce();
  return next.user;
}

/** The phone forgets the person at once. The service is told, but not waited for. */
export async function logout() {
  changes += 1;
  const goodbye = session && chat.logout();
  session = undefined;
  announce();
  await Promise.all([removeSecret(SESSION), goodbye]);
}

// What it tells

const listeners = new Map<string, () => ChatListener>();
let lastId = 0;

/** `useChatEvents` is for components. What comes back ends the listening. */
export function listen(name: string, listener: () => ChatListener) {
  // Two that begin in the same millisecond must not take each other's place.
  const id = name + (lastId = Math.max(Date.now(), lastId + 1));
  listeners.set(id, listener);
  return () => void listeners.delete(id);
}

function tell(event: keyof ChatListener, told?: unknown) {
  for (const [id, listener] of listeners) {
    try {
      (listener()[event] as ((told: unknown) => void) | undefined)?.(told);
    } catch (failure) {
      log(`${id} failed at ${event}:`, failure);
    }
  }
}

let socket: SocketIOClient.Socket | undefined;
const connection = { path: chatEvents, transports: ['websocket'], forceNew: true };

/** Tells the live connection who is logged in now, or nobody. It lasts as long as the app. */
async function announce() {
  await firstScreenStands;
  const library = await import('socket.io-client').catch(() => undefined);
  // For whoever comes after somebody else, the open connection is a new one.
  if (socket?.connected) introduce(socket);
  else if (!socket && session && library) listenTo(library.default(WSS_URL, connection));
}

/** What happens before the service has heard who listens is told to nobody. */
const introduce = (to: SocketIOClient.Socket) =>
  to.emit('login', session?.token, () => session && tell('onConnected'));

function listenTo(next: SocketIOClient.Socket) {
  socket = next;
  callAgain(next);
  next.on('connect', () => {
    log('Chat is connected.');
    introduce(next);
  });
  next.on('disconnect', () => {
    log('Chat is interrupted.');
    tell('onDisconnected');
  });
  next.on('event', ([event, told]: [keyof ChatListener, unknown]) => tell(event, told));
}

/**
 * Called at the start of the app. When it fails, the log-in and the chat pages try again. The service's
 * library wants to be told two things more: the region "us", and the presence of all users.
 */
export async function initFanChat() {
  try {
    await init(FANCHAT_APP_ID);
  } catch (failure) {
    log('Chat did not start:', failure);
  }
}

/** Called at each log-in to the app. Nobody waits for it. */
export async function startFanChat(username: string) {
  try {
    if (!appId) await init(FANCHAT_APP_ID);
    await login(username, FANCHAT_API_KEY);
  } catch (failure) {
    log('No log-in to chat:', failure);
  }
}
