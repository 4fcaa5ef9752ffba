import { chat } from '../../services/chatService';
import { receiverOf } from '../partner';
import { callSessionOf, type CallSession } from './callSession';

/** Gives the call or meeting as the service knows it. To ask once more does no harm. */
export async function joinCall(call: CallSession, me: string) {
  const { sessionId, isMeeting, isOwn } = call;
  if (isOwn) return callSessionOf(await place(call), me);
  await (isMeeting ? chat.joinMeeting({ sessionId }) : chat.acceptCall({ sessionId }));
  return call;
}

async function place(call: CallSession) {
  const type = call.hasPicture ? 'video' : 'audio';
  return (await placed(call)) ?? chat.initiateCall({ ...receiverOf(call.partner), type });
}

/** One's own call may stand though the answer to it got lost. */
async function placed({ partner }: CallSession) {
  const { receiverId } = receiverOf(partner);
  const { isIn } = await chat.activeCalls();
  return isIn.find(({ call }) => call?.receiverId === receiverId)?.call;
}

/** Hangs up, or says why one doesn't come. Whoever was on the way in may be in by now, and hangs up then. */
export async function leaveCall(
  call: CallSession,
  why?: 'busy' | 'rejected' | 'cancelled',
  wasOnTheWay = false,
) {
  const hasSession = call.sessionId !== receiverOf(call.partner).receiverId;
  const session = call.isOwn && !hasSession ? await placed(call) : call;
  if (!session) return;
  const { sessionId } = session;
  try {
    if (why) return void (await chat.rejectCall({ sessionId, status: why }));
  } catch (failure) {
    const isRefusal = (failure as { code?: number }).code! < 500;
    if (!isRefusal || !wasOnTheWay) throw failure;
  }
  await chat.endCall({ sessionId });
}
