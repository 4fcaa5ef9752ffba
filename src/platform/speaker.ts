import type { Player } from './player';

/** Only one voice message speaks at a time. */
let speaker: Player | undefined;

/** For whatever else wants to be heard. The message goes on with the next press. */
export const pauseVoice = () => speaker?.pause();

export function speak(player: Player) {
  if (speaker !== player) pauseVoice();
  speaker = player;
  player.play();
}

/** Once its message is gone, a player has nothing to say any more. */
export function beSilent(player?: Player) {
  if (speaker === player) speaker = undefined;
}
