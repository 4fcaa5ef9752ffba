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
import { startTimeout } from '../platform/timeout';
import type { ApiEnvelope } from '../types/api';
import type { ChatEvents, ChatListener, ChatUser } from '../types/chat';
import { reconnectWithBackoff } from './reconnectWithBackoff';
import { wholeAnswer, wholeEvent } from './chatRecords';
import { SESSION_ENDED } from './failures';
import { firstScreenReady } from './firstScreen';
import { getUserName } from './session';
import { retryWhile } from './retry';
import { uniqueTime } from './uniqueTime';
import { REQUEST_TIMEOUT } from './withTimeout';

/**
 * All that goes to the chat service passes through this module. The service's own library will stand behind
 * it one day; until then it talks to the local server.
 */

type ChatSession = { user: ChatUser; token: string };

const SESSION = 'CHAT_SESSION';
let appId: string | undefined;
let session: ChatSession | undefined;
/** Counts log-ins and log-outs: an answer from before the latest one changes nothing. */
let changes = 0;

// Requests

type ChatService = {
  [Name in keyof ChatCalls]: (
    ...sent: Parameters<ChatCalls[Name]>
  ) => Promise<ReturnType<ChatCalls[Name]>>;
};

async function post(name: keyof ChatCalls, sent: unknown) {
  const authorization = `Bearer ${session?.token ?? ''}`;
  const end = new AbortController();
  const stopTimeout = startTimeout(REQUEST_TIMEOUT, () => end.abort());
  try {
    const reply = await fetch(chatAddress(name), {
      method: 'POST',
      headers: { 'content-type': 'application/json', authorization },
      body: JSON.stringify(sent),
      signal: end.signal,
    });
    return { reply, answer: (await reply.json()) as ApiEnvelope };
  } finally {
    stopTimeout();
  }
}

async function send(name: keyof ChatCalls, sent: unknown = {}) {
  const asker = session?.user;
  const { reply, answer } = await post(name, sent);
  // An action of several steps ends with the session that began it.
  if (asker && asker.uid !== session?.user.uid && name !== 'logout') throw SESSION_ENDED;
  if (!reply.ok) {
    // `explain` finds the reason in the answer. An error of the service has none.
    const data = reply.status < 500 ? answer : undefined;
    throw Object.assign(new Error(answer.message), { code: reply.status, data });
  }
  return wholeAnswer(name, answer.data, sent, asker);
}

/** A token may run out during a session: the same person gets another one. */
async function ask(name: keyof ChatCalls, sent: unknown) {
  const asker = session;
  try {
    return await send(name, sent);
  } catch (failure) {
    if ((failure as { code?: number }).code !== 401 || !asker) throw failure;
    asker.token = '';
    if ((await startFanChat())?.uid !== asker.user.uid) throw failure;
    return send(name, sent);
  }
}

/** A function for each row of `ChatCalls`: `chat.getGroup({ guid })`. */
export const chat = new Proxy({} as Record<keyof ChatCalls, unknown>, {
  get: (made, name: keyof ChatCalls) => (made[name] ??= (sent: unknown) => ask(name, sent)),
}) as ChatService;

// Log-in

/** Remembers the application, and who was logged in to chat when the app ended. */
export async function init(application: string) {
  const before = changes;
  const [stored, name] = await Promise.all([readSecret(SESSION), getUserName()]);
  appId = application;
  if (!stored || changes !== before) return;
  const last: ChatSession = JSON.parse(stored);
  session = last;
  if (last.user.uid.toLowerCase() === name.toLowerCase()) announce();
  // The log-out of the person before had failed.
  else logout().catch((failure) => log('Chat log-out:', failure));
}

export const isInitialized = async () => appId !== undefined;
export const getLoggedinUser = async () => session?.user;

export async function login(uid: string, authKey: string) {
  if (!appId) throw new Error('The chat service is not initialised.');
  const change = (changes += 1);
  const next = (await send('login', { appId, uid, authKey })) as ChatSession;
  if (changes !== change) throw SESSION_ENDED;
  session = next;
  await writeSecret(SESSION, JSON.stringify(next));
  announce();
  return next.user;
}

/** The phone forgets the person at once. The service is told, but not waited for. */
export async function logout() {
  if (session) tell('onLogout');
  changes += 1;
  starting = undefined;
  const goodbye = session && send('logout');
  session = undefined;
  announce();
  await Promise.all([removeSecret(SESSION), goodbye]);
}

// Events

const listeners = new Map<string, () => ChatListener>();

/** Components have `useChatEvents`. Returns the end of the subscription. */
export function listen(name: string, listener: () => ChatListener) {
  const id = name + uniqueTime();
  listeners.set(id, listener);
  return () => void listeners.delete(id);
}

type Told<Event extends keyof ChatListener> = Parameters<NonNullable<ChatListener[Event]>>[0];

/** The service tells others what somebody does. Their own phone is told here, also without a line. */
export function tell<Event extends keyof ChatListener>(event: Event, told?: Told<Event>) {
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
  if (session) tell('onLogin');
  await firstScreenReady;
  const library = await retryWhile(
    () => import('socket.io-client'),
    () => session !== undefined,
  ).catch(() => undefined);
  // The connection stays open when somebody else logs in.
  if (socket?.connected) introduce(socket);
  else if (!socket && session && library) listenTo(library.default(WSS_URL, connection));
}

/** Events from before the service knows who listens reach nobody. */
const introduce = (to: SocketIOClient.Socket) =>
  to.emit('login', session?.token, () => session && tell('onConnected'));

function listenTo(next: SocketIOClient.Socket) {
  socket = next;
  reconnectWithBackoff(next);
  next.on('connect', () => introduce(next));
  next.on('disconnect', () => tell('onDisconnected'));
  next.on('event', ([event, told]: [keyof ChatEvents, unknown]) => {
    const whole = wholeEvent(event, told);
    if (whole) tell(event, whole as never);
  });
}

/**
 * Called at the start of the app. When it fails, the log-in tries again. The service's library wants to be
 * told two things more: the region "us", and the presence of all users.
 */
export const initFanChat = () =>
  init(FANCHAT_APP_ID).catch((failure) => log('Chat did not start:', failure));

let starting: Promise<ChatUser | undefined> | undefined;
let nextTry: ReturnType<typeof setTimeout> | undefined;
/** In milliseconds. */
const PAUSE = 15_000;

/**
 * Logs whoever is signed in to the app in to the chat, too. It may be called any number of times: a log-in
 * that has failed is tried again, and after a pause also by itself.
 */
export function startFanChat() {
  const start = (starting ??= logInToChat());
  return start.finally(() => {
    if (starting === start) starting = undefined;
  });
}

async function logInToChat() {
  try {
    if (!appId) await init(FANCHAT_APP_ID);
    const name = await getUserName();
    if (name && !session?.token) await login(name, FANCHAT_API_KEY);
  } catch (failure) {
    log('No log-in to chat:', failure);
    clearTimeout(nextTry);
    if (failure !== SESSION_ENDED) nextTry = setTimeout(startFanChat, PAUSE);
  }
  return session?.user;
}
