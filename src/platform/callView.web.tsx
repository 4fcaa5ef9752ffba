import { useKeepAwake } from 'expo-keep-awake';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import type { CallMedia, CallViewProps } from './callView';
import { openLocalMedia, type MediaKind } from './localMedia';
import { connectPeers } from './peerConnections';

/** Browsers connect directly: everybody sends sound and picture to everybody else. */
export function CallView({ children, ...props }: CallViewProps) {
  const { sessionId, hasPicture, hasBegun, others } = props;
  useKeepAwake(undefined, { suppressDeactivateWarnings: true });
  const [media, setMedia] = useState<CallMedia>();
  const call = useRef<ReturnType<typeof openCallMedia>>(undefined);
  const join = useEffectEvent(() => openCallMedia(props, setMedia));
  // In time for the first picture: the buttons stand still, and no clock runs before others are heard.
  useLayoutEffect(() => {
    if (!hasBegun) return;
    const { leave } = (call.current = join());
    return () => {
      leave();
      setMedia(undefined);
    };
  }, [sessionId, hasPicture, hasBegun]);
  // Each time: the connections begin later than the call.
  useEffect(() => call.current?.setMembers(others.map(({ uid }) => uid)));
  return children(media);
}

/** In milliseconds. */
const PATIENCE = 1000;

function openCallMedia(
  { sessionId, hasPicture, isOff, setIsOff, signalling }: Omit<CallViewProps, 'children'>,
  tell: (media: CallMedia) => void,
) {
  const kinds: MediaKind[] = hasPicture ? ['audio', 'video'] : ['audio'];
  const over = new AbortController();
  let peers: ReturnType<typeof connectPeers> | undefined;

  const local = openLocalMedia(isOff, () => {
    peers?.sendMedia();
    update();
  });
  function update() {
    if (over.signal.aborted) return;
    tell({
      own: {
        view: <Live stream={local.stream} isOwn />,
        isMuted: !local.isWanted('audio'),
        hasPicture: hasPicture && local.isWanted('video'),
      },
      others: (peers?.connected() ?? []).map(({ phone, uid, stream, isOn }) => ({
        ...{ phone, uid },
        view: <Live stream={stream} />,
        isMuted: !isOn.audio,
        hasPicture: isOn.video,
      })),
      missing: [...local.missing].map((kind) => (kind === 'audio' ? 'microphone' : 'camera')),
      needsHttps: !isSecureContext,
      toggleMicrophone: () => setIsOff(local.toggle('audio')),
      toggleCamera: () => setIsOff(local.toggle('video')),
    });
  }
  update();

  async function start() {
    // Nobody is asked for a camera that is off.
    const isAnswered = isOff.video ? local.start('audio') : local.start(...kinds);
    // A browser that gives no microphone hides the address by which others find it best. But whoever leaves its
    // question open sees and hears the others meanwhile.
    await Promise.race([isAnswered, new Promise((next) => setTimeout(next, PATIENCE))]);
    if (over.signal.aborted) return;
    peers = connectPeers(sessionId, kinds, local, signalling, update);
    update();
  }
  start();

  const leave = () => {
    over.abort();
    local.close();
    peers?.close();
  };
  // Else the others would look at a still picture for some seconds.
  addEventListener('pagehide', leave, { signal: over.signal });
  return { leave, setMembers: (uids: string[]) => peers?.setMembers(uids) };
}

/** One's own picture is a mirror, and silent. */
function Live({ stream, isOwn }: { stream: MediaStream; isOwn?: boolean }) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const { current } = video;
    current!.srcObject = stream;
    return () => void (current!.srcObject = null);
  }, [stream]);
  return (
    <>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        style={{
          position: 'absolute',
          inset: 0,
          width: '100%',
          height: '100%',
          objectFit: 'cover',
          transform: isOwn ? 'scaleX(-1)' : undefined,
        }}
      />
      {!isOwn && <Sound stream={stream} />}
    </>
  );
}

/** By itself: together with a picture, it would wait until the camera is on. */
function Sound({ stream }: { stream: MediaStream }) {
  const audio = useRef<HTMLAudioElement>(null);
  useEffect(() => {
    const { current } = audio;
    current!.srcObject = new MediaStream(stream.getAudioTracks());
    const play = () => void current!.play().catch(() => {});
    play();
    // After a reload a browser may let nothing be heard before the first press.
    addEventListener('click', play);
    return () => {
      removeEventListener('click', play);
      current!.srcObject = null;
    };
  }, [stream]);
  return <audio ref={audio} />;
}
