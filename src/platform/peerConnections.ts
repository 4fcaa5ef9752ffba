import type { CallSignal } from '../types/chat';
import type { Signalling } from './callView';
import type { LocalMedia, MediaKind } from './localMedia';
import { log } from './log';

/** For the browser's half of the call view. */

type Peer = {
  /** Somebody may be in a meeting with two phones. */
  phone: string;
  uid: string;
  /** Tells answers to an earlier offer from those to the last one. */
  offerId: string;
  connection: RTCPeerConnection;
  /** Tells what is on: a camera that is turned off raises no event on the other side. */
  channel: RTCDataChannel;
  stream: MediaStream;
  isOn: Record<MediaKind, boolean>;
};

const newId = () => String(Math.random());

/**
 * Connects this browser directly with each other one in the call. Whoever comes says hello, and all who are
 * there make an offer.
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

  const send = (signal?: Partial<CallSignal>) =>
    signalling.send({ sessionId, from: me, ...signal });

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
      if (connection.connectionState === 'failed') send({ to: phone });
      changed();
    };
    return peer;
  }

  function drop(peer: Peer) {
    peer.connection.close();
    if (peers.get(peer.phone) === peer) peers.delete(peer.phone);
    changed();
  }

  /** An offer or an answer goes out once it holds all ICE candidates: on one network there are few. */
  async function describe({ phone, offerId, connection }: Peer) {
    await connection.setLocalDescription();
    while (connection.iceGatheringState !== 'complete')
      await new Promise((next) =>
        connection.addEventListener('icegatheringstatechange', next, { once: true }),
      );
    send({ to: phone, offerId, description: connection.localDescription! });
  }

  async function hear({ from, uid, offerId, description }: CallSignal & { uid: string }) {
    const known = peers.get(from);
    const { connectionState, signalingState } = known?.connection ?? {};
    if (description?.type === 'answer') {
      if (offerId === known?.offerId) await known?.connection.setRemoteDescription(description);
      return;
    }
    // What works stays as it is, a signal may come twice, and of two offers that cross, one stands.
    const isInVain = description
      ? offerId === known?.offerId || (signalingState === 'have-local-offer' && me < from)
      : connectionState === 'connected';
    if (isInVain) return;

    const peer = connect(from, uid, offerId);
    const { connection } = peer;
    if (description) await connection.setRemoteDescription(description);
    else for (const kind of kinds) connection.addTransceiver(kind);
    for (const transceiver of connection.getTransceivers()) {
      transceiver.direction = 'sendrecv';
      // Lips and voice stay together.
      transceiver.sender.setStreams(local.stream);
    }
    sendMedia(peer);
    await describe(peer);
  }

  const stopListening = signalling.listen((signal) => {
    if (!signal) send();
    else if (signal.from !== me && (signal.to ?? me) === me)
      hear(signal).catch((failure) => log('No connection:', failure));
  });
  send();

  return {
    connected: () =>
      [...peers.values()].filter(({ connection }) => connection.connectionState === 'connected'),
    sendMedia: () => peers.forEach(sendMedia),
    /** Whoever has left or was put out of the call sees and hears nothing more from here. */
    setMembers(uids: string[]) {
      const gone = members.filter((uid) => !uids.includes(uid));
      members = uids;
      for (const peer of peers.values()) if (gone.includes(peer.uid)) drop(peer);
    },
    close() {
      stopListening();
      for (const { connection } of peers.values()) connection.close();
    },
  };
}
