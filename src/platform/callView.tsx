import { useKeepAwake } from 'expo-keep-awake';
import type { ReactNode } from 'react';

import type { CallSignal, ChatUser } from '../types/chat';
import type { MediaKind } from './localMedia';

/** Carries the offers and answers by which the browsers in a call find each other. */
export type Signalling = {
  send: (signal: CallSignal) => void;
  /** Without a signal, the line is back after a cut: some may have got lost. What it gives ends the listening. */
  listen: (hear: (signal?: CallSignal & { uid: string }) => void) => () => void;
};

/** What the person has turned off: the microphone, the camera or both. */
export type TurnedOff = Partial<Record<MediaKind, boolean>>;

export type CallPicture = {
  /** Sound and picture. Who isn't drawn isn't heard. */
  view: ReactNode;
  isMuted: boolean;
  hasPicture: boolean;
};

export type CallMedia = {
  /** As the person wants it, though the browser may still be asking. */
  own: CallPicture;
  /** One for each phone that is connected: somebody may be in a meeting with two. */
  others: (CallPicture & { phone: string; uid: string })[];
  /** Refused by the person or the browser, or in use. */
  missing: ('microphone' | 'camera')[];
  /** Over any other address a browser gives neither. */
  needsHttps: boolean;
  toggleMicrophone: () => void;
  toggleCamera: () => void;
};

export type CallViewProps = {
  /** Whoever joins the same session sees and hears each other. */
  sessionId: string;
  hasPicture: boolean;
  /** Nobody is asked for a camera before the service has let them in. */
  hasBegun: boolean;
  others: ChatUser[];
  /** It stays off in the whole call, also when this view begins anew. */
  isOff: TurnedOff;
  setIsOff: (isOff: TurnedOff) => void;
  signalling: Signalling;
  /** Draws the call, with what there is to see and hear. */
  children: (media?: CallMedia) => ReactNode;
};

/**
 * Sound and picture of a running call. Phones lack them until the chat service's calling library can be had.
 * Its view must be drawn here once `hasBegun`, and told `sessionId`, `hasPicture` (without that, only sound is
 * sent) and what `isOff` from the start. Until then the screen says who is in the call.
 */
export function CallView({ children }: CallViewProps) {
  useKeepAwake(undefined, { suppressDeactivateWarnings: true });
  return children();
}
