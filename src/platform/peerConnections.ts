import type { CallSignal } from '../types/chat';
import type { Signalling } from './callView';
import type { LocalMedia, MediaKind } from './localMedia';
import { log } from './log';

/** For the browser's half of the call view. */

type Peer = {
  /** Somebody may be in a meeting with two phones. */
  phone: string;
  uid: string;
  /** Tells the last offer, and the answer to it, from earlier ones. */
  offerId: string;
  connection: RTCPeerConnection;
  /** One's own offer until it is answered, or one's own answer until both are connected. */
  unconfirmed?: Partial<CallSignal>;
  /** Tells what is on: a camera that is turned off raises no event on the other side. */
  channel: RTCDataChannel;
  stream: MediaStream;
  isOn: Record<MediaKind, boolean>;
};

/** Rises with the time: what comes later has the greater one. */
const newId = () => `${Date.now()} ${Math.random()}`;

/** In milliseconds: after so long, a signal is sent again. The pauses grow, for some can't be reached at all. */
const PAUSE = { first: 1000, longest: 30_000 };
/** In milliseconds: a connection that hasn't come about by then begins again. */
const PATIENCE = 30_000;

/**
 * Connects this browser directly with each other one in the call. Whoever comes says hello. Of two, the one who was
 * there before makes an offer then, and the other one answers it. Each of these signals may get lost on the way, so
 * it is repeated until it has done its work (retransmission).
 */
export function connectPeers(
  sessionId: string,
  kinds: MediaKind[],
  local: LocalMedia,
  signalling: Signalling,
  changed: () => void,
) {
  const me = newId();
  const peers = new Map<string, Peer>();
  let members: string[] = [];

  const send = (signal: Partial<CallSignal>) => signalling.send({ sessionId, from: me, ...signal });
  /** To one phone, or to all. */
  const sayHello = (to?: string) => send({ to });

  /** Microphone and camera as they are now. */
  function sendMedia({ connection, channel }: Peer) {
    for (const { sender, receiver } of connection.getTransceivers())
      sender.replaceTrack(local.trackOf(receiver.track.kind) ?? null).catch(() => {});
    if (channel.readyState === 'open') channel.send(JSON.stringify(local.isOn()));
  }

  function connect(phone: string, uid: string, offerId = newId()) {
    peers.get(phone)?.connection.close();
    const connection = new RTCPeerConnection();
    const channel = connection.createDataChannel('isOn', { negotiated: true, id: 0 });
    const peer: Peer = {
      ...{ phone, uid, offerId, connection, channel },
      stream: new MediaStream(),
      isOn: { audio: true, video: false },
    };
    peers.set(phone, peer);
    channel.onopen = () => sendMedia(peer);
    channel.onmessage = ({ data }) => {
      peer.isOn = JSON.parse(data);
      changed();
    };
    // The other side has hung up or closed the page. This side stays open until it is closed, too.
    channel.onclose = () => drop(peer);
    connection.ontrack = ({ streams }) => void (peer.stream = streams[0]);
    connection.onconnectionstatechange = () => {
      if (connection.connectionState === 'connected') peer.unconfirmed = undefined;
      if (connection.connectionState === 'failed') drop(peer);
      else changed();
    };
    setTimeout(() => connection.connectionState !== 'connected' && drop(peer), PATIENCE);
    return peer;
  }

  /** Whoever is in the call still is looked for again soon. */
  function drop(peer: Peer) {
    peer.connection.close();
    if (peers.get(peer.phone) !== peer) return;
    peers.delete(peer.phone);
    startRepeating();
    changed();
  }

  /** Two offers that cross would undo each other, so whoever came later asks for one. */
  async function makeOffer(phone: string, uid: string) {
    if (me > phone) return sayHello(phone);
    const peer = connect(phone, uid);
    for (const kind of kinds) peer.connection.addTransceiver(kind);
    await describe(peer);
  }

  /** An offer or an answer goes out once it holds all ICE candidates: on one network there are few. */
  async function describe(peer: Peer) {
    const { phone, offerId, connection } = peer;
    for (const transceiver of connection.getTransceivers()) {
      transceiver.direction = 'sendrecv';
      // Lips and voice stay together.
      transceiver.sender.setStreams(local.stream);
    }
    sendMedia(peer);
    await connection.setLocalDescription();
    while (connection.iceGatheringState !== 'complete')
      await new Promise((next) =>
        connection.addEventListener('icegatheringstatechange', next, { once: true }),
      );
    peer.unconfirmed = { to: phone, offerId, description: connection.localDescription! };
    send(peer.unconfirmed);
  }

  async function hear({ from, uid, offerId, description }: CallSignal & { uid: string }) {
    const known = peers.get(from);
    if (description?.type === 'offer') {
      // It may come twice, or after a newer one.
      if (known && offerId! <= known.offerId) return;
      const peer = connect(from, uid, offerId);
      await peer.connection.setRemoteDescription(description);
      await describe(peer);
    } else if (description) {
      if (offerId !== known?.offerId || !known?.unconfirmed) return;
      known.unconfirmed = undefined;
      await known.connection.setRemoteDescription(description);
    } else if (known?.unconfirmed) send(known.unconfirmed);
    // What works, or is about to, stays as it is.
    else if (!known || known.connection.connectionState === 'disconnected')
      await makeOffer(from, uid);
  }

  const connected = () =>
    [...peers.values()].filter(({ connection }) => connection.connectionState === 'connected');

  const areAllAmong = (some: Peer[]) =>
    members.every((member) => some.some(({ uid }) => uid === member));
  let timer: ReturnType<typeof setTimeout>;
  function startRepeating(pause = PAUSE.first) {
    clearTimeout(timer);
    timer = setTimeout(() => {
      if (!areAllAmong([...peers.values()])) sayHello();
      for (const { unconfirmed } of peers.values()) if (unconfirmed) send(unconfirmed);
      const isDone = areAllAmong(connected());
      startRepeating(isDone ? PAUSE.first : Math.min(1.5 * pause, PAUSE.longest));
    }, pause);
  }

  const stopListening = signalling.listen((signal) => {
    if (!signal) sayHello();
    else if (signal.from !== me && (signal.to ?? me) === me)
      hear(signal).catch((failure) => log('No connection:', failure));
  });
  sayHello();
  startRepeating();

  return {
    connected,
    sendMedia: () => peers.forEach(sendMedia),
    /** Whoever has left or was put out of the call sees and hears nothing more from here. */
    setMembers(uids: string[]) {
      const gone = members.filter((uid) => !uids.includes(uid));
      members = uids;
      for (const peer of peers.values()) if (gone.includes(peer.uid)) drop(peer);
    },
    close() {
      clearTimeout(timer);
      stopListening();
      for (const { connection } of peers.values()) connection.close();
      // What is still to come of them starts nothing again.
      peers.clear();
    },
  };
}
