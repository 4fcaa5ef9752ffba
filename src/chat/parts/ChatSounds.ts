import { loadSound } from '../../platform/sound';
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
