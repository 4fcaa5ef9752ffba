import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { OverOfflineAlert } from '../../components/OfflineAlert';
import { useIsAppInFront } from '../../platform/appState';
import { muteAll } from '../../platform/audioFocus';
import { readLastCall, saveLastCall } from '../../platform/lastCall';
import { TopWindow } from '../../platform/topWindow';
import { getLoggedinUser } from '../../services/chatService';
import { getUserName } from '../../services/session';
import type { ChatUser } from '../../types/chat';
import { FanChatContext } from '../FanChatContext';
import { useFeature } from '../features';
import { ring } from '../parts/ChatSounds';
import { useChatEvents } from '../useChatEvents';
import { FanChatOutgoingCall, FanChatOutgoingDirectCall } from './CallScreen';
import { FanChatIncomingCall, FanChatIncomingDirectCall } from './IncomingCard';
import type { CallSession } from './callSession';
import { useCalls, type LastCall } from './useCalls';

type Login = { me: ChatUser; lastCall?: LastCall };

async function readLogin(): Promise<Login | undefined> {
  // Whoever has logged out in another window has left the call of this one.
  if (!(await getUserName())) await saveLastCall('');
  const [me, lastCall] = await Promise.all([getLoggedinUser(), readLastCall()]);
  return me && { me, lastCall: lastCall ? JSON.parse(lastCall) : undefined };
}

/** Stands once, at the root of the app, for whoever is logged in to chat. */
export function CallHost() {
  const [login, setLogin] = useState<Login>();
  const look = () => void readLogin().then(setLogin);
  useEffect(look, []);
  useChatEvents('login_', { onLogin: look, onLogout: () => setLogin(undefined) });
  return (
    login && (
      <FanChatContext key={login.me.uid} value={login.me}>
        <Calls lastCall={login.lastCall} />
      </FanChatContext>
    )
  );
}

/** What rings or runs lies over everything, whatever opens or closes below it. */
function Calls({ lastCall }: { lastCall?: LastCall }) {
  const { state, places, accept, decline, end, setIsOff } = useCalls(lastCall);
  const areCallsOn = useFeature('isCallActionMessagesEnabled');
  const isRinging = state.stage === 'rings' && places.length > 0 && areCallsOn;
  useRing('incomingCallAlert', useIsAppInFront() && isRinging);
  useRing('outgoingCallAlert', state.stage === 'calls' && state.isPlaced);

  const isShown = state.stage === 'rings' ? isRinging : state.stage !== 'idle';
  useEffect(() => (isShown ? muteAll() : undefined), [isShown]);

  // The page below hears of the end of a call, and of one's own that nobody has answered.
  const isCall = state.stage === 'calls' || (state.stage === 'runs' && state.since !== undefined);
  const running = isCall ? state.call : undefined;
  const last = useRef(running);
  const tellPage = useEffectEvent(({ partner }: CallSession) =>
    places.forEach((place) => place().onCallEnded?.(partner)),
  );
  useEffect(() => {
    if (!running && last.current?.isMeeting === false) tellPage(last.current);
    last.current = running;
  }, [running]);

  if (state.stage === 'idle' || !isShown) return null;
  const { call } = state;
  const Incoming = call.isMeeting ? FanChatIncomingDirectCall : FanChatIncomingCall;
  const Outgoing = call.isMeeting ? FanChatOutgoingDirectCall : FanChatOutgoingCall;
  return (
    <TopWindow aria-label={isRinging ? 'Incoming call' : 'Call'}>
      <OverOfflineAlert>
        {state.stage === 'rings' ? (
          <Incoming call={call} onDecline={() => decline(call)} onAccept={() => accept(call)} />
        ) : (
          <Outgoing state={state} onEnd={end} setIsOff={setIsOff} />
        )}
      </OverOfflineAlert>
    </TopWindow>
  );
}

function useRing(name: Parameters<typeof ring>[0], isOn: boolean) {
  useEffect(() => (isOn ? ring(name) : undefined), [name, isOn]);
}
