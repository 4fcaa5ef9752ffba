import {
  FANCHAT_API_KEY,
  FANCHAT_APP_ID,
  WSS_URL,
  chatEndpoints,
  chatEvents,
} from '../config/endpoints';
import { log } from '../platform/log';
import { readSecret, removeSecret, writeSecret } from '../platform/secrets';
import type { ApiEnvelope, Post } from '../types/api';
import type { ChatMessageListener, ChatUser } from '../types/chat';
import { callAgain } from './callAgain';
import { firstScreenStands } from './firstScreen';

/**
 * The one door to the chat service. Its operations have the names of the service's own library, which
 * takes this module's place where it can be had; until then they talk to the local server.
 */

type ChatSession = { user: ChatUser; token: string };
type ConnectionListener = { onConnected?: () => void; onDisconnected?: () => void };

const SESSION = 'CHAT_SESSION';
let appId: string | undefined;
let session: ChatSession | undefined;
/** Counts who came and went: an answer that comes after the next change changes nothing. */
let changes = 0;
let socket: SocketIOClient.Socket | undefined;
const messageListeners = new Map<string, ChatMessageListener>();
const connectionListeners = new Map<string, ConnectionListener>();

async function ask<Sent, Data>(address: Post<Sent, Data>, params?: Sent) {
  const reply = await fetch(address, {
    method: 'POST',
    headers: {
      'content-type': 'application/json',
      ...(session && { authorization: `Bearer ${session.token}` }),
    },
    body: JSON.stringify(params ?? {}),
  });
  const { data, message }: ApiEnvelope<Data> = await reply.json();
  if (!reply.ok) throw Object.assign(new Error(message), { code: reply.status });
  return data;
}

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
  const next = await ask(chatEndpoints.login, { appId, uid, authKey });
  if (changes !== change) throw new Error('The person has left meanwhile.');
  session = next;
  await writeSecret(SESSION, JSON.stringify(next));
  announce();
  return next.user;
}

/** The phone forgets the person at once. The service is told, but not waited for. */
export async function logout() {
  changes += 1;
  const goodbye = session && ask(chatEndpoints.logout);
  session = undefined;
  announce();
  await Promise.all([removeSecret(SESSION), goodbye]);
}

export const blockUsers = (uids: string[]) => ask(chatEndpoints.blockUsers, { uids });
export const unblockUsers = (uids: string[]) => ask(chatEndpoints.unblockUsers, { uids });

export const getUnreadMessageCountForAllUsers = async () =>
  (await ask(chatEndpoints.unreadCounts)).users;
export const getUnreadMessageCountForAllGroups = async () =>
  (await ask(chatEndpoints.unreadCounts)).groups;

export const addMessageListener = (id: string, listener: ChatMessageListener) =>
  void messageListeners.set(id, listener);
export const removeMessageListener = (id: string) => void messageListeners.delete(id);
export const addConnectionListener = (id: string, listener: ConnectionListener) =>
  void connectionListeners.set(id, listener);

const connection = { path: chatEvents, transports: ['websocket'], forceNew: true };

/** Tells the live connection who is logged in now, or nobody. It lasts as long as the app. */
async function announce() {
  await firstScreenStands;
  const library = await import('socket.io-client').catch(() => undefined);
  if (socket) {
    socket.emit('login', session?.token);
    // For whoever comes after somebody else, the open connection is a new one.
    if (session && socket.connected) tellConnected();
  } else if (session && library) listenTo(library.default(WSS_URL, connection));
}

const tellConnected = () => connectionListeners.forEach((listener) => listener.onConnected?.());

function listenTo(next: SocketIOClient.Socket) {
  socket = next;
  callAgain(next);
  next.on('connect', () => {
    next.emit('login', session?.token);
    tellConnected();
  });
  next.on('disconnect', () =>
    connectionListeners.forEach((listener) => listener.onDisconnected?.()),
  );
  for (const event of ['onTextMessageReceived', 'onMediaMessageReceived'] as const) {
    next.on(event, (message: never) =>
      messageListeners.forEach((listener) => listener[event]?.(message)),
    );
  }
}

/**
 * Called at the start of the app. When it fails, the log-in and the chat pages try again. The service's
 * library wants to be told two things more: the region "us", and the presence of all users.
 */
export async function initFanChat() {
  try {
    await init(FANCHAT_APP_ID);
    addConnectionListener('XMPPConnectionListener', {
      onConnected: () => log('Chat is connected.'),
      onDisconnected: () => log('Chat is interrupted.'),
    });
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
