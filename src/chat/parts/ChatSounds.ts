import { loadLoop, loadSound } from '../../platform/sound';
import { startVibration, stopVibration } from '../../platform/vibration';
import { VIBRATION_PATTERN } from '../../theme/constants';
import { isFeatureOn } from '../features';

/** `scripts/renderChatSounds.sh` makes them. */
const ChatSounds = {
  incomingCallAlert: require('../../assets/audio/incomingcall.wav'),
  incomingMessageAlert: require('../../assets/audio/incomingmessage.wav'),
  incomingOtherMessageAlert: require('../../assets/audio/incomingothermessage.wav'),
  outgoingCallAlert: require('../../assets/audio/outgoingcall.wav'),
  outgoingMessageAlert: require('../../assets/audio/outgoingmessage.wav'),
};
type ChatSound = keyof typeof ChatSounds;

const players: Partial<Record<ChatSound, () => void>> = {};

/** Plays the sound of a message from its beginning, also while it still plays. */
export async function playSound(name: ChatSound) {
  if (!(await isFeatureOn('isMessagesSoundEnabled'))) return;
  const play = (players[name] ??= loadSound(ChatSounds[name]));
  play();
}

const rings: Partial<Record<ChatSound, ReturnType<typeof loadLoop>>> = {};

/** Rings and vibrates until it is told to stop. One's own call is heard, whatever the switch says. */
export function ring(name: 'incomingCallAlert' | 'outgoingCallAlert') {
  const sound = (rings[name] ??= loadLoop(ChatSounds[name]));
  let isOver = false;
  const start = (isOn: boolean) => {
    if (!isOn || isOver) return;
    sound.start();
    startVibration(VIBRATION_PATTERN);
  };
  if (name === 'outgoingCallAlert') start(true);
  else isFeatureOn('isCallsSoundEnabled').then(start);
  return () => {
    isOver = true;
    sound.stop();
    stopVibration();
  };
}
