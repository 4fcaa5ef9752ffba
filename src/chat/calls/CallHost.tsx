import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { OverOfflineAlert } from '../../components/OfflineAlert';
import { useIsAppInFront } from '../../platform/appState';
import { hush } from '../../platform/speaker';
import { TopWindow } from '../../platform/topWindow';
import { getLoggedinUser } from '../../services/chatService';
import type { ChatUser } from '../../types/chat';
import { FanChatContext } from '../FanChatContext';
import { useFeature } from '../features';
import { ring } from '../parts/ChatSounds';
import { useChatEvents } from '../useChatEvents';
import type { Talk } from './calls';
import { FanChatOutgoingCall, FanChatOutgoingDirectCall } from './CallScreen';
import { FanChatIncomingCall, FanChatIncomingDirectCall } from './IncomingCard';
import { useCalls } from './useCalls';

/** Stands once, at the root of the app, for whoever is logged in to chat. */
export function CallHost() {
  const [me, setMe] = useState<ChatUser>();
  const look = () => void getLoggedinUser().then(setMe);
  useEffect(look, []);
  useChatEvents('login_', { onLogin: look, onLogout: () => setMe(undefined) });
  return (
    me && (
      <FanChatContext key={me.uid} value={me}>
        <Calls />
      </FanChatContext>
    )
  );
}

/** What rings or runs lies over everything, whatever opens or closes below it. */
function Calls() {
  const { state, places, accept, decline, end } = useCalls();
  const areCallsOn = useFeature('isCallActionMessagesEnabled');
  const isRinging = state.stage === 'rings' && places.length > 0 && areCallsOn;
  useRing('incomingCallAlert', useIsAppInFront() && isRinging);
  useRing('outgoingCallAlert', state.stage === 'calls');

  const isShown = state.stage === 'rings' ? isRinging : state.stage !== 'idle';
  useEffect(() => (isShown ? hush() : undefined), [isShown]);

  // The page below hears of the end of a call.
  const call = state.stage === 'runs' && state.since ? state.talk : undefined;
  const last = useRef(call);
  const tellPage = useEffectEvent(({ partner }: Talk) =>
    places.forEach((place) => place().onCallEnded?.(partner)),
  );
  useEffect(() => {
    if (!call && last.current?.isMeeting === false) tellPage(last.current);
    last.current = call;
  }, [call]);

  if (state.stage === 'idle' || !isShown) return null;
  const { talk } = state;
  const Incoming = talk.isMeeting ? FanChatIncomingDirectCall : FanChatIncomingCall;
  const Outgoing = talk.isMeeting ? FanChatOutgoingDirectCall : FanChatOutgoingCall;
  return (
    <TopWindow aria-label={isRinging ? 'Incoming call' : 'Call'}>
      <OverOfflineAlert>
        {state.stage === 'rings' ? (
          <Incoming talk={talk} onDecline={() => decline(talk)} onAccept={() => accept(talk)} />
        ) : (
          <Outgoing state={state} onEnd={() => end(talk)} />
        )}
      </OverOfflineAlert>
    </TopWindow>
  );
}

function useRing(name: Parameters<typeof ring>[0], isOn: boolean) {
  useEffect(() => (isOn ? ring(name) : undefined), [name, isOn]);
}
