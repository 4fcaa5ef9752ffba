import { showSnackbar } from '../../services/snackbar';
import { fanzoneActions } from '../../store/fanzone';
import { useRequest } from '../../store/hooks';
import type { NotificationItem } from '../../types/records';
import { useTeammate } from '../people/useTeammate';

type Answer = (operation: 'accept' | 'reject') => Promise<unknown>;

/** How the viewer answers whoever asks for something. Most notifications ask for nothing. */
export function useAnswer(item: NotificationItem, name: string): Answer | undefined {
  const ask = useRequest();
  const takeStep = useTeammate();
  const { created_user: user_id, context_id: request_id, zone_id = '' } = item;

  const answers: { [activity in string]?: Answer } = {
    request: (step) =>
      takeStep(step, {
        _id: user_id,
        username: item.created_user_name ?? '',
        display_name: name,
      }),
    'zone invitation': (operation) =>
      ask(fanzoneActions.respondToInvitation, { operation, request_id, user_id }),
    'zone request': async (operation) => {
      const answer = { operation, zone_id, user_id, request_id };
      showSnackbar(await ask(fanzoneActions.answerFollowRequest, answer));
    },
  };
  return answers[item.activity];
}
